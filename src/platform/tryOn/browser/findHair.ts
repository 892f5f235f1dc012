import type { Frame } from './frame';
import type { Size } from './grid';
import { blur, cellsWhere, cut, spread } from './grid';
import type { Color, Tone } from './tones';
import { distanceTo, lumaOf, paletteOf, ramp, toneOf } from './tones';

/** The part of a small picture that has hair in it, and what a shade has to know of that. */
export interface Hair extends Size {
  left: number;
  top: number;
  /** How much of a pixel is hair, from 0 to 1: `slope * luma + base`. So an edge runs along what is seen there. */
  slopes: Float32Array;
  bases: Float32Array;
  lumas: Float32Array;
  typicalLuma: number;
  /** What white looks like in the room's light, from 0 to 1. */
  light: Color;
}

interface Portrait extends Frame {
  /** How surely a person is there, from 0 to 1. */
  person: Float32Array;
}

/** In pixels. */
interface Head {
  top: number;
  middle: number;
  width: number;
}

/**
 * Estimates the hair of the person in a small picture: what hangs together with the crown and is closer to the crown's
 * colour than to the face's. Nothing where nobody is in sight, or where it can't tell hair from face: as with a hand in the
 * hair, whose colour would be taken for the hair's.
 */
export function findHair(frame: Frame, person: Float32Array): Hair | undefined {
  const { width, height, data } = frame;
  const picture = { width, height, data, person };
  const head = findHead(picture);
  if (!head) return undefined;

  const crown = crownOf(picture, head);
  const cheeks = cheeksOf(picture, head);
  const toneAt = (pixel: number) => toneOf(...colorAt(picture, pixel));
  const ofHair = paletteOf(crown.map(toneAt));
  // Hair falls into the face.
  const skin = cheeks.map(toneAt).filter((tone) => distanceTo(ofHair, tone) > 0.7);
  if (skin.length < (2 / 3) * cheeks.length) return undefined;

  const likeness = likenessOf(picture, head, ofHair, paletteOf(skin));
  const hair = withoutGaps(withoutTips(joinedWith(crown, likeness, picture), picture, head), picture, head);
  // A hand beside the hair can pass for some of it, and take the face along.
  if (cheeks.filter((pixel) => hair[pixel]).length > cheeks.length / 3) return undefined;

  const lumas = person.map((_, pixel) => lumaOf(...colorAt(frame, pixel)));
  const own = lumas.filter((_, pixel) => hair[pixel]);
  if (!own.length) return undefined;
  const area = areaOf(hair, frame);
  const { slopes, bases } = alongEdges(hair, lumas, frame);
  return {
    ...area,
    slopes: cut(slopes, frame, area),
    bases: cut(bases, frame, area),
    lumas: cut(lumas, frame, area),
    typicalLuma: own.sort()[own.length >> 1]!,
    light: lightOf(
      cellsWhere(frame, (_, __, pixel) => pixel % 7 === 0 && !hair[pixel]).map((pixel) =>
        colorAt(frame, pixel),
      ),
    ),
  };
}

const colorAt = ({ data }: Frame, pixel: number): Color => [
  data[pixel * 4]!,
  data[pixel * 4 + 1]!,
  data[pixel * 4 + 2]!,
];

/** The longest stretch of a row that lies inside the outline. */
function stretchIn({ width, person }: Portrait, row: number) {
  let longest = { middle: 0, width: 0 };
  for (let column = 0, length = 0; column < width; column += 1) {
    length = person[row * width + column]! > 0.6 ? length + 1 : 0;
    if (length > longest.width) longest = { middle: column - length / 2, width: length };
  }
  return longest;
}

/**
 * A head is round on top: it has its full width where it lies half that width below its top. One that the picture's edge
 * cuts off isn't, and shows its forehead in place of the crown.
 */
function findHead(picture: Portrait): Head | undefined {
  const least = Math.min(picture.width, picture.height) / 10;
  const stretches = Array.from({ length: picture.height }, (_, row) => stretchIn(picture, row));
  const top = stretches.findIndex(({ width }) => width > least);
  const widest = stretches.find(
    ({ width }, row) => top >= 0 && row > top + least / 2 && row - top >= width / 2,
  );
  const isWhole = widest && stretches[2]!.width < 0.8 * widest.width;
  return isWhole && widest.width > least ? { top, ...widest } : undefined;
}

/** A band just inside the outline, over the top of the head. */
function crownOf(picture: Portrait, { top, middle, width }: Head) {
  const depths = new Array<number>(picture.width).fill(0);
  return cellsWhere(picture, (column, row, pixel) => {
    if (row < top || row > top + 0.45 * width || picture.person[pixel]! < 0.85) return false;
    const depth = (depths[column]! += 1) / width;
    return Math.abs(column - middle) < 0.45 * width && depth > 0.02 && depth < 0.13;
  });
}

/** Between eyes and mouth, whose colours aren't the skin's. */
const cheeksOf = (picture: Portrait, { top, middle, width }: Head) =>
  cellsWhere(
    picture,
    (column, row, pixel) =>
      picture.person[pixel]! > 0.85 &&
      Math.hypot((column - middle) / 0.22, (row - top - 0.76 * width) / 0.12) < width,
  );

const surroundingsOf = (picture: Portrait, { top, middle, width }: Head) =>
  cellsWhere(
    picture,
    (column, row, pixel) =>
      pixel % 5 === 0 &&
      picture.person[pixel]! < 0.05 &&
      Math.hypot(column - middle, row - top - width / 2) < 0.8 * width,
  );

/** How much each pixel is like the hair, from 0 to 1. */
function likenessOf(picture: Portrait, head: Head, hair: Tone[], skin: Tone[]) {
  const toneAt = (pixel: number) => toneOf(...colorAt(picture, pixel));
  const backdrop = paletteOf(surroundingsOf(picture, head).map(toneAt));
  const jaw = (head.top + 0.9 * head.width) * picture.width;

  return picture.person.map((inside, pixel) => {
    if (inside < 0.2) return 0;
    const tone = toneAt(pixel);
    const away = distanceTo(hair, tone);
    // Down to the jaw, what isn't skin is hair, however deep its shadow. Below, it may be clothes.
    const isHairy = Math.max(ramp(away, 2.3, 1.6), pixel < jaw ? ramp(inside, 0.8, 1) : 0);
    // The outline now and then takes in some of the backdrop.
    const isOwn = ramp(distanceTo(backdrop, tone) - away, -2, -1);
    return isHairy * isOwn * ramp(distanceTo(skin, tone) - away, -0.15, 0.25) * ramp(inside, 0.2, 0.8);
  });
}

function joinedWith(crown: number[], likeness: Float32Array, picture: Portrait) {
  // Blurred, so that a thin bridge such as a brow or a shadow's edge joins nothing.
  const solid = blur(likeness, picture, 1);
  const joined = new Uint8Array(likeness.length);
  spread(crown, picture, joined, (pixel) => solid[pixel]! > 0.5);
  return joined;
}

/** What is thin, as a brow or the shadow along a jaw, is no hair. */
function withoutTips(hair: Uint8Array, picture: Portrait, head: Head) {
  const reach = Math.round(0.035 * head.width);
  const hairAround = blur(Float32Array.from(hair), picture, reach);
  const personAround = blur(picture.person, picture, reach);
  // Outside the person only half counts, or the hair's own outline would go too.
  return hair.map((_, pixel) => (hairAround[pixel]! > (1 + personAround[pixel]!) / 4 ? 1 : 0));
}

/** Small gaps in the hair, or between it and the outline, are its highlights and partings. */
function withoutGaps(hair: Uint8Array, picture: Portrait, head: Head) {
  const filled = new Uint8Array(hair);
  const seen = hair.map((isHair, pixel) => (isHair || picture.person[pixel]! < 0.5 ? 1 : 0));
  for (let pixel = seen.indexOf(0); pixel >= 0; pixel = seen.indexOf(0, pixel)) {
    const gap = spread([pixel], picture, seen, () => true);
    const isInHair = gap.some((inGap) => hair[inGap - 1] || hair[inGap + 1]);
    if (isInHair && gap.length < 0.015 * head.width ** 2) gap.forEach((inGap) => (filled[inGap] = 1));
  }
  return filled;
}

/** Finds for each place how hair and brightness go together there, which tells strands from what is behind them. */
function alongEdges(hair: Uint8Array, lumas: Float32Array, size: Size) {
  const around = (values: Float32Array) => blur(values, size, 1);
  const share = around(Float32Array.from(hair));
  const light = around(lumas);
  const lightOfHair = around(lumas.map((luma, pixel) => luma * hair[pixel]!));
  const squares = around(lumas.map((luma) => luma ** 2));
  const slopes = light.map(
    (luma, pixel) => (lightOfHair[pixel]! - luma * share[pixel]!) / (squares[pixel]! - luma ** 2 + 65),
  );
  const bases = slopes.map((slope, pixel) => share[pixel]! - slope * light[pixel]!);
  return { slopes: around(slopes), bases: around(bases) };
}

/** With a margin for its edges. */
function areaOf(hair: Uint8Array, size: Size) {
  const cells = cellsWhere(size, (_, __, pixel) => hair[pixel] === 1);
  const columns = cells.map((pixel) => pixel % size.width);
  const left = Math.max(0, columns.reduce((least, column) => Math.min(least, column)) - 3);
  const right = Math.min(size.width, columns.reduce((most, column) => Math.max(most, column)) + 4);
  const top = Math.max(0, Math.floor(cells[0]! / size.width) - 3);
  const bottom = Math.min(size.height, Math.floor(cells.at(-1)! / size.width) + 4);
  return { left, top, width: right - left, height: bottom - top };
}

/** By the brightest parts of the room: a shade as on the box would glow in a dim one, and look grey in a warm one. */
function lightOf(colors: Color[]) {
  const sorted = colors.sort((one, other) => lumaOf(...other) - lumaOf(...one));
  const bright = sorted.slice(0, Math.ceil(sorted.length / 5));
  const mean = [0, 1, 2].map((part) => bright.reduce((sum, color) => sum + color[part]!, 1) / bright.length);
  const luma = lumaOf(...(mean as Color));
  // Walls have colours too, so only some of it counts.
  return mean.map((part) => Math.min(1, Math.max(0.4, luma / 200)) * (part / luma) ** 0.6) as Color;
}
