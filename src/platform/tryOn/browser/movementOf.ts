import type { Hair } from './findHair';
import type { Frame } from './frame';
import { cellsWhere } from './grid';
import { lumaOf } from './tones';

/** In the small picture's pixels: far in wide steps, then close by in single ones. */
const SEARCHES = [
  { reach: 48, step: 4 },
  { reach: 3, step: 1 },
];
/** In brightness, of 255. Beyond it, the head has turned or is somewhere else. */
const MOST_DIFFERENCE = 25;

/**
 * How far the hair has moved since it was found: to where the picture of then is most like that of now. Nothing where it
 * is like it nowhere.
 */
export function movementOf(hair: Hair, { width, height, data }: Frame) {
  const marks = cellsWhere(
    hair,
    (column, row, pixel) => column % 4 === 0 && row % 4 === 0 && hair.bases[pixel] !== 0,
  );
  const now = Float32Array.from({ length: width * height }, (_, pixel) =>
    lumaOf(data[pixel * 4]!, data[pixel * 4 + 1]!, data[pixel * 4 + 2]!),
  );
  const places = marks.map(
    (mark) => (Math.floor(mark / hair.width) + hair.top) * width + (mark % hair.width) + hair.left,
  );

  let least = Infinity;
  let movement = { right: 0, down: 0 };
  for (const { reach, step } of SEARCHES) {
    const from = movement;
    for (let down = from.down - reach; down <= from.down + reach; down += step) {
      for (let right = from.right - reach; right <= from.right + reach; right += step) {
        // Of places that are alike, the nearest.
        let difference = Math.hypot(right, down);
        for (let at = 0; at < marks.length && difference < least; at += 1)
          difference += Math.abs((now[places[at]! + down * width + right] ?? 0) - hair.lumas[marks[at]!]!);
        if (difference < least) {
          least = difference;
          movement = { right, down };
        }
      }
    }
  }
  return least < MOST_DIFFERENCE * marks.length ? movement : undefined;
}
