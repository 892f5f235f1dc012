/*
 * Sends requests to the back end and checks the try-on data: which shade a code leads to, how many
 * shades share its type and how they split over the hair families.
 */
import { TryHairColorData } from '@/data/records/tryOn';

import { createBackend } from '../server/app';

const backend = createBackend({ withControl: false });
const ask = (code: string) => backend.request(`/api/getTryHairColorData?originalProductCode=${code}`);

// The numbers follow the order of FAMILIES, and 6 + 3 + 2 + 1 adds up to the 12 kits.
it.each([
  { code: '9NGV', original: 'Linen Blonde', families: [6, 3, 2, 1], count: 12 },
  { code: '', original: 'Linen Blonde', families: [6, 3, 2, 1], count: 12 },
  { code: 'glintly-smoke', original: 'Glintly Smoke', families: [], count: 3 },
])('holds $count shades against "$code"', async ({ code, original, families, count }) => {
  const { originalProduct, products, colorTags } = TryHairColorData.parse(await (await ask(code)).json());
  expect(originalProduct.name).toBe(original);
  expect(products).toHaveLength(count);
  expect(colorTags.map((tag) => tag.products.length)).toEqual(families);
});

it.each(['nothing', 'color-cape'])('knows no shade "%s"', async (code) => {
  expect((await ask(code)).status).toBe(404);
});
