import type { Hair } from './findHair';
import type { Frame } from './frame';
import { cellsWhere } from './grid';
import { lumaOf } from './tones';

/** Of the small picture's pixels. */
const FARTHEST = 16;

/** How far the hair has moved since it was found: to where the picture of then is most like that of now. */
export function movementOf(hair: Hair, now: Frame) {
  const marks = cellsWhere(
    hair,
    (column, row, pixel) => column % 4 === 0 && row % 4 === 0 && hair.bases[pixel] !== 0,
  );
  const lumas = Float32Array.from({ length: now.width * now.height }, (_, pixel) =>
    lumaOf(now.data[pixel * 4]!, now.data[pixel * 4 + 1]!, now.data[pixel * 4 + 2]!),
  );
  const places = marks.map((mark) => {
    const row = Math.floor(mark / hair.width) + hair.top;
    return row * now.width + (mark % hair.width) + hair.left;
  });
  let least = Infinity;
  let movement = [0, 0] as [right: number, down: number];
  for (let down = -FARTHEST; down <= FARTHEST; down += 1) {
    for (let right = -FARTHEST; right <= FARTHEST; right += 1) {
      const step = down * now.width + right;
      let difference = Math.hypot(right, down);
      for (let mark = 0; mark < marks.length && difference < least; mark += 1)
        difference += Math.abs((lumas[places[mark]! + step] ?? 0) - hair.lumas[marks[mark]!]!);
      if (difference < least) [least, movement] = [difference, [right, down]];
    }
  }
  return movement;
}
