/*
 * Draws a picture covered by one lock of hair, whose two edges lie beyond the picture's sides and
 * whose colour and seed both come from the shade.
 */
import type { Point } from './drawing';
import { picture, seedOf } from './drawing';
import { hairColour, lock } from './hair';

/** Falling hair that fills the whole picture. */
export function swatch(shade: string, width = 240, height = 240) {
  // In fractions of the picture: the right edge comes in to 1.3 - 0.2 = 1.1 widths.
  const edge = (shift: number) =>
    [
      [shift - 0.15, -0.1],
      [shift + 0.05, 0.3],
      [shift - 0.2, 0.65],
      [shift, 1.1],
    ].map(([x, y]): Point => [x! * width, y! * height]);
  const hair = lock({
    id: 'hair',
    left: edge(-0.15),
    right: edge(1.3),
    colour: hairColour(shade),
    count: 240,
    width: width / 125,
    seed: seedOf(shade),
    shine: [0.3, 0.75],
  });
  return picture(width, height, hair);
}
