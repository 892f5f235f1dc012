/*
 * Draws a square sample of hair in a shade's colour, with the strand's seed taken from the shade's
 * text.
 */
import type { Point } from './drawing';
import { picture, seedOf } from './drawing';
import { lock } from './hair';
import { hairColour } from './shades';

const SIZE = 240;

/** Falling hair that fills the whole picture. */
export function swatch(shade: string) {
  // Points are fractions of the size. With shifts of -0.15 and 1.3 the edges stay between x -84
  // and -24 and between 264 and 324, outside the picture, so no background shows at the sides.
  const edge = (shift: number) =>
    [
      [shift - 0.15, -0.1],
      [shift + 0.05, 0.3],
      [shift - 0.2, 0.65],
      [shift, 1.1],
    ].map(([x, y]): Point => [x! * SIZE, y! * SIZE]);
  const hair = lock({
    id: 'hair',
    left: edge(-0.15),
    right: edge(1.3),
    colour: hairColour(shade),
    count: 240,
    width: 1.9,
    seed: seedOf(shade),
    shine: [0.3, 0.75],
  });
  return picture(SIZE, SIZE, hair);
}
