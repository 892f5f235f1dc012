/*
 * Writes text as SVG strokes, so that a picture looks the same whether or not a font is installed.
 * Each glyph has a width and a path in a grid ten units high. The line is laid out in that grid,
 * and one group then moves it into place and scales it to the wanted height.
 */
import { round } from './drawing';

/** Capitals drawn with one line, ten high: their width and path. Pictures can't count on a font. */
const LETTERS: Record<string, readonly [width: number, path: string]> = {
  A: [8, 'M0 10 4 0 8 10M1.3 6.8H6.7'],
  B: [6, 'M0 0V10H3.2A2.7 2.7 0 0 0 3.2 4.6H0M2.8 4.6A2.3 2.3 0 0 0 2.8 0H0'],
  C: [8.9, 'M8.9 1.9A5 5 0 1 0 8.9 8.1'],
  D: [8, 'M0 0V10H3A5 5 0 0 0 3 0Z'],
  E: [5.6, 'M5.6 0H0V10H5.6M0 4.8H4.8'],
  F: [5.4, 'M5.4 0H0V10M0 4.8H4.6'],
  G: [10, 'M8.9 1.9A5 5 0 1 0 10 5.4H6.2'],
  H: [7.4, 'M0 0V10M7.4 0V10M0 4.8H7.4'],
  I: [0, 'M0 0V10'],
  J: [4, 'M4 0V7.4A2.2 2.2 0 0 1 0 8.6'],
  K: [6.8, 'M0 0V10M6.4 0 0 6M2.4 3.8 6.8 10'],
  L: [5.2, 'M0 0V10H5.2'],
  M: [9.6, 'M0 10 1.2 0 4.8 7.6 8.4 0 9.6 10'],
  N: [7.4, 'M0 10V0L7.4 10V0'],
  O: [10, 'M5 0A5 5 0 1 0 5 10A5 5 0 1 0 5 0Z'],
  P: [5.8, 'M0 10V0H3A2.8 2.8 0 0 1 3 5.6H0'],
  Q: [10, 'M5 0A5 5 0 1 0 5 10A5 5 0 1 0 5 0ZM6.4 6.6 9.6 10'],
  R: [6.2, 'M0 10V0H3A2.8 2.8 0 0 1 3 5.6H0M2.8 5.6 6.2 10'],
  S: [
    6,
    'M5.6 1.7C4.9.5 3.9 0 2.9 0A2.5 2.5 0 0 0 .4 2.5C.4 5.6 6 4.4 6 7.4A2.6 2.6 0 0 1 3.2 10C2 10 .8 9.4 0 8.2',
  ],
  T: [6.8, 'M0 0H6.8M3.4 0V10'],
  U: [7, 'M0 0V6.5A3.5 3.5 0 0 0 7 6.5V0'],
  V: [8, 'M0 0 4 10 8 0'],
  W: [12, 'M0 0 2.8 10 6 1 9.2 10 12 0'],
  X: [7, 'M0 0 7 10M7 0 0 10'],
  Y: [7.4, 'M0 0 3.7 5 7.4 0M3.7 5V10'],
  Z: [6.8, 'M0 0H6.8L0 10H6.8'],
  0: [6.4, 'M3.2 0C5.4 0 6.4 2.4 6.4 5S5.4 10 3.2 10 0 7.6 0 5 1 0 3.2 0Z'],
  1: [2.4, 'M0 1.6 2.4 0V10'],
  2: [6, 'M.3 2.6A2.8 2.8 0 0 1 5.8 2.8C5.8 5 2.6 6.6 0 10H6'],
  3: [5.6, 'M.4 1.8A2.5 2.5 0 1 1 2.8 4.7A2.65 2.65 0 1 1 0 8'],
  4: [6.4, 'M4.6 10V0L0 7H6.4'],
  5: [6, 'M5.4 0H1.2L.6 4.5A3 3 0 1 1 0 8.3'],
  6: [6, 'M4.8 0 .7 5.2M3 10A3 3 0 1 0 3 4 3 3 0 1 0 3 10Z'],
  7: [6, 'M0 0H6L2 10'],
  8: [
    5.4,
    'M2.7 4.6A2.3 2.3 0 1 0 2.7 0 2.3 2.3 0 1 0 2.7 4.6ZM2.7 10A2.7 2.7 0 1 0 2.7 4.6 2.7 2.7 0 1 0 2.7 10Z',
  ],
  9: [6, 'M1.2 10 5.3 4.8M3 6A3 3 0 1 0 3 0 3 3 0 1 0 3 6Z'],
  '+': [6, 'M0 5H6M3 2V8'],
  '%': [8, 'M8 0 0 10M2 4A2 2 0 1 0 2 0 2 2 0 1 0 2 4ZM6 10A2 2 0 1 0 6 6 2 2 0 1 0 6 10Z'],
  $: [
    6,
    'M5.6 2.6C4.9 1.6 3.9 1.2 2.9 1.2A2 2 0 0 0 .4 3.2C.4 5.6 6 4.6 6 7A2.2 2.2 0 0 1 3.2 9C2 9 .8 8.6 0 7.6M3 0V10',
  ],
  ' ': [3, ''],
};

type Lettering = {
  /**
   * Height of the capitals in units of the drawing; the line's thickness adds a little outside it.
   */
  height: number;
  colour: string;
  /** Thickness of the line and room between letters, in tenths of the height. */
  weight?: number;
  spacing?: number;
  /** Which point of the line of text stands at x. */
  from?: 'start' | 'middle';
};

/** A line of capitals with its top left, or its top middle, at a point. */
export function lettering(
  text: string,
  x: number,
  y: number,
  { height, colour, weight = 0.9, spacing = 3, from = 'middle' }: Lettering,
) {
  // Small letters become capitals. A character without a glyph is left out and takes no room, so a
  // new sign must be added to the table before it can be used.
  const drawn = [...text.toUpperCase()].flatMap((letter) => (LETTERS[letter] ? [LETTERS[letter]] : []));
  // Starts at minus one spacing because there is one gap fewer than there are letters. "HI" with a
  // spacing of 3 is 7.4 + 3 + 0 = 10.4 wide.
  const total = drawn.reduce((sum, [width]) => sum + width + spacing, -spacing);
  const scale = height / 10;
  let at = 0;
  const paths = drawn.map(([width, path]) => {
    const place = at;
    at += width + spacing;
    // A space has an empty path and draws nothing, but its width and spacing have already moved
    // the next letter on.
    return path && `<path transform="translate(${round(place)} 0)" d="${path}"/>`;
  });
  // The total is in the grid's units and must be scaled before it is halved. "HI" at height 20,
  // centred on 100, starts at 100 - 10.4 × 2 / 2 = 89.6.
  const start = from === 'middle' ? x - (total * scale) / 2 : x;
  return `<g transform="translate(${round(start)} ${round(y)}) scale(${scale})" fill="none" stroke="${colour}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g>`;
}
