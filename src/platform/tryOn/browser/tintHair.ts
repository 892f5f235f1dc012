import { findHair } from './findHair';
import type { Frame, Mask } from './frame';
import { lumaOf, median, ramp, toneOfSquare } from './tones';

export type Color = [red: number, green: number, blue: number];

/** The frame's pixels with the person's hair in a colour. Its light and shadow stay, so that the strands show. */
export function tintHair(frame: Frame, person: Mask, color: Color) {
  const { width, height, data } = frame;
  const tinted = data.slice();
  const hair = findHair(frame, person);
  const ownLuma = hair && typicalLuma(frame, hair.mask);
  if (!hair || ownLuma === undefined) return tinted;

  const light = lightOf(frame);
  const shades = shadesOf(color.map((part) => part * light) as Color, ownLuma);
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) {
      const rough = shareAt(hair.mask, (x + 0.5) / width, (y + 0.5) / height);
      if (rough < 0.05) continue;
      const at = (y * width + x) * 4;
      const share = rough > 0.95 ? 1 : shareAtEdge(rough, hair.likenessOf(toneAround(frame, x, y)));
      const shade = 3 * Math.round(lumaOf(data[at]!, data[at + 1]!, data[at + 2]!));
      for (let part = 0; part < 3; part += 1) {
        tinted[at + part] = data[at + part]! + (shades[shade + part]! - data[at + part]!) * share;
      }
    }
  }
  return tinted;
}

/** At the hair's edge, a pixel's own colour counts the more, the less sure the mask is. */
const shareAtEdge = (rough: number, likeness: number) =>
  Math.max(ramp(rough, 0.75, 0.95), ramp(rough, 0.05, 0.25) * ramp(likeness + 0.3 * rough, 0.5, 0.8));

/** With its neighbours, or a camera's noise would fray the edge. */
const toneAround = (frame: Frame, x: number, y: number) =>
  toneOfSquare(
    frame,
    Math.min(Math.max(x - 1, 0), frame.width - 3),
    Math.min(Math.max(y - 1, 0), frame.height - 3),
    3,
  );

function typicalLuma({ width, height, data }: Frame, hair: Mask) {
  const lumas: number[] = [];
  hair.data.forEach((share, cell) => {
    if (share < 200) return;
    const x = Math.floor((((cell % hair.width) + 0.5) * width) / hair.width);
    const y = Math.floor(((Math.floor(cell / hair.width) + 0.5) * height) / hair.height);
    const at = (y * width + x) * 4;
    lumas.push(lumaOf(data[at]!, data[at + 1]!, data[at + 2]!));
  });
  return lumas.length ? median(lumas) : undefined;
}

/** How well the room is lit, by its brightest parts: in a dim one, a shade as on the box would glow. */
function lightOf({ data }: Frame) {
  const lumas: number[] = [];
  for (let at = 0; at < data.length; at += 4 * 211)
    lumas.push(lumaOf(data[at]!, data[at + 1]!, data[at + 2]!));
  const bright = lumas.sort((one, other) => one - other)[Math.floor(lumas.length * 0.9)]!;
  return 0.5 + 0.5 * ramp(bright, 60, 220);
}

/** Keeps the noise in black hair from being blown up with it. */
const FLOOR = 22;

/** For each brightness of the own hair, what it becomes: the typical one is the colour itself. */
function shadesOf(color: Color, ownLuma: number) {
  const shades = new Uint8ClampedArray(256 * 3);
  // Dark hair shines more against its own colour than light hair does.
  const contrast = Math.min(1.7, Math.max(0.7, Math.sqrt((ownLuma + FLOOR) / (lumaOf(...color) + FLOOR))));
  for (let luma = 0; luma < 256; luma += 1) {
    const light = ((luma + FLOOR) / (ownLuma + FLOOR)) ** contrast;
    color.forEach((part, at) => {
      // Highlights run towards white without reaching it.
      shades[luma * 3 + at] =
        light < 1 ? part * light : 255 - (255 - part) * (1 - (part + 8) / 275) ** (light - 1);
    });
  }
  return shades;
}

/** Between the mask's cells, which makes its edges soft. Both places run from 0 to 1. */
function shareAt({ width, height, data }: Mask, across: number, down: number) {
  const x = Math.min(Math.max(across * width - 0.5, 0), width - 1.001);
  const y = Math.min(Math.max(down * height - 0.5, 0), height - 1.001);
  const at = (y | 0) * width + (x | 0);
  const right = x - (x | 0);
  const upper = data[at]! + (data[at + 1]! - data[at]!) * right;
  const lower = data[at + width]! + (data[at + width + 1]! - data[at + width]!) * right;
  return (upper + (lower - upper) * (y - (y | 0))) / 255;
}
