/*
 * Pairs the names of the bundle's option pictures with a size and a function that draws them.
 * Products and swatches come from their own modules, and the plain signs are drawn here as lines
 * on a coloured ground.
 */
import { picture } from './drawing';
import { product } from './products';
import { swatch } from './swatch';

/**
 * Returns a function, so an emblem is drawn when its picture is wanted, just like the products and
 * swatches beside it. Its lines must fit a square of 70 and inherit the stroke from the group.
 */
const emblem = (ground: string, lines: string) => () =>
  picture(
    70,
    70,
    `<rect width="70" height="70" fill="${ground}"/><g fill="none" stroke="#53284f" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${lines}</g>`,
  );

/**
 * The keys become file names without their extension, so renaming one renames the picture that is
 * written.
 */
const DRAWINGS: Record<string, () => string> = {
  'shampoo-conditioner': () => product('tonelyx', 'tonelyx-shampooconditioner-dailymoisture-none'),
  shampoo: () => product('tonelyx', 'tonelyx-shampoo-dailymoisture-none'),
  conditioner: () => product('tonelyx', 'tonelyx-conditioner-dailymoisture-none'),
  'daily-moisture-bg': emblem(
    '#dce9f2',
    '<path d="M35 18c6 9 12 14 12 22a12 12 0 0 1-24 0c0-8 6-13 12-22z"/><path d="M29 41a6 6 0 0 0 5 5"/>',
  ),
  'total-volume-bg': emblem(
    '#f3e2d3',
    '<path d="M35 52V18M32 52c0-14-3-25-13-28M38 52c0-14 3-25 13-28M28 52c-1-7-4-12-10-14M42 52c1-7 4-12 10-14"/>',
  ),
  'bond-building-bg': emblem('#e6dcef', '<circle cx="28" cy="35" r="11"/><circle cx="42" cy="35" r="11"/>'),
  'frizz-away-bg': emblem(
    '#dfeadb',
    '<path d="M27 19c-7 11 5 21-2 32M36 19c-7 11 5 21-2 32M45 19c-7 11 5 21-2 32"/>',
  ),
  'red-2x': () => swatch('red'),
  'brunette-2x': () => swatch('brown'),
  'blonde-2x': () => swatch('blonde'),
  'none-bg': emblem('#efe9e7', '<circle cx="35" cy="35" r="14"/><path d="M25 45l20-20"/>'),
};

/** The options of the shade-matching bundle, as the maker's image service has them. */
export const bundleOptions = Object.fromEntries(
  Object.entries(DRAWINGS).map(([name, draw]) => [name, { size: [70, 70] as [number, number], draw }]),
);
