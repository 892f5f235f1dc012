/*
 * Asks the backend for drawn pictures and checks that they are well-formed, then checks that
 * different spellings of a shade lead to one color.
 */
import { colourIn } from '../../art/shades';
import { createBackend } from '../server/app';

const get = (path: string) => createBackend({ withControl: false }).request(`/site/pictures/${path}`);

test.each([
  'product/color_kit/5NN.svg',
  'swatch/a5231c.svg',
  'tone/8N.svg',
  'before/5NN.svg',
  'after/6RC.svg',
  'portrait/Nora.svg',
  'salon/Plano%20East.svg',
  'banner/gloss.svg',
  'backdrop/c4559f.svg',
])('%s is a vector picture with finite numbers', async (path) => {
  const response = await get(path);
  expect(response.headers.get('content-type')).toBe('image/svg+xml');
  const svg = await response.text();
  expect(svg).toMatch(/^<svg [^>]*viewBox="0 0 \d+ \d+">.*<\/svg>$/s);
  // Arithmetic on a missing number would leave one of these words in a coordinate.
  expect(svg).not.toMatch(/NaN|undefined|Infinity/);
});

test('text from the address never becomes markup, and an unknown kind is not found', async () => {
  expect(await (await get('product/color_kit/%3Cscript%3E.svg')).text()).not.toContain('<script');
  // Every object inherits a constructor, so a plain lookup by kind would find one; only the
  // table's own keys may count.
  expect((await get('constructor/5NN.svg')).status).toBe(404);
});

test.each([
  ['honey-blonde-7g', '7G'],
  ['A5231C', 'a5231c'],
  ['norvessa-darkbrownv2', 'dark_brown'],
])('%s is the color of %s', (one, other) => {
  // Without this line, two unknown names would pass as equal, both being undefined.
  expect(colourIn(one)).toBeDefined();
  expect(colourIn(one)).toBe(colourIn(other));
});

test('a text that names no color has none', () => {
  expect(colourIn('silk-mask')).toBeUndefined();
});
