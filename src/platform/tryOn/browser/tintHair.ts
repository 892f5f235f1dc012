import type { Hair } from './findHair';
import type { Frame } from './frame';
import type { Color } from './tones';
import { lumaOf } from './tones';

/** Gives the hair in a picture a colour. Its light and shadow stay, so that the strands show. */
export function tintHair({ width, height, data }: Frame, hair: Hair, color: Color) {
  const shades = shadesOf(color.map((part, at) => part * hair.light[at]!) as Color, hair.typicalLuma);
  const [columnStep, rowStep] = [hair.width / width, hair.height / height];
  for (let y = 0; y < height; y += 1) {
    const row = Math.min(Math.max((y + 0.5) * rowStep - 0.5, 0), hair.height - 1.001);
    for (let x = 0; x < width; x += 1) {
      const column = Math.min(Math.max((x + 0.5) * columnStep - 0.5, 0), hair.width - 1.001);
      const at = (y * width + x) * 4;
      const luma = lumaOf(data[at]!, data[at + 1]!, data[at + 2]!);
      const share = Math.min(
        1,
        between(hair.slopes, hair.width, column, row) * luma + between(hair.bases, hair.width, column, row),
      );
      if (share < 0.01) continue;
      const shade = 3 * Math.round(luma);
      for (let part = 0; part < 3; part += 1)
        data[at + part]! += (shades[shade + part]! - data[at + part]!) * share;
    }
  }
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
    const half = Math.sqrt(light);
    color.forEach((full, at) => {
      const part = Math.min(full, 245);
      // Light passes through hair: its shadows are deeper in colour, not just darker. Highlights run towards white.
      shades[luma * 3 + at] =
        light < 1
          ? 255 * half * (part / 255) ** (1 / half)
          : 255 - (255 - part) * (1 - (part + 8) / 275) ** (light - 1);
    });
  }
  return shades;
}

/** Between the values of four neighbours, which makes soft what is coarse. */
function between(values: Float32Array, width: number, column: number, row: number) {
  const at = Math.floor(row) * width + Math.floor(column);
  const right = column % 1;
  const upper = values[at]! + (values[at + 1]! - values[at]!) * right;
  const lower = values[at + width]! + (values[at + width + 1]! - values[at + width]!) * right;
  return upper + (lower - upper) * (row % 1);
}
