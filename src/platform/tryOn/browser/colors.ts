import { z } from 'zod';

import { buildSettings } from '../../settings';

import type { Color } from './tones';

const Products = z.array(z.object({ guid: z.string(), color: z.string().regex(/^#[\da-f]{6}$/i) }));

let products: z.infer<typeof Products> = [];

/** The effects that this try-on knows, each with its colour. */
export async function loadColors() {
  const response = await fetch(buildSettings.TRY_ON_PRODUCTS_URL || '/site/try-on/products');
  products = Products.parse(await response.json());
  return products;
}

export function colorOf(guid: string) {
  const hex = products.find((product) => product.guid === guid)?.color;
  return hex ? ([1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16)) as Color) : undefined;
}
