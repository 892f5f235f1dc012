import { Hono } from 'hono';

import { swatch } from '../scripts/art/swatch';

/**
 * The pictures that the API's records point to, drawn when asked for. A shade is a code ("5NN", "6RC")
 * or a colour ("a5231c").
 *
 * /site/pictures/product/TYPE/SHADE.svg   square; TYPE: color_kit, root_touch_up, gloss, hair_mask, glintly,
 *                                         sheerflare, toner, shampoo, conditioner, tools, gift_card, bundle
 * /site/pictures/swatch/SHADE.svg         square, falling hair
 * /site/pictures/tone/SHADE.svg           square, a head of hair seen from behind
 * /site/pictures/before/SHADE.svg         3 × 4, grown-out roots and dull lengths …
 * /site/pictures/after/SHADE.svg          3 × 4, … and the same hair coloured
 * /site/pictures/portrait/NAME.svg        4 × 5, one face for each name
 * /site/pictures/salon/NAME.svg           3 × 2, one salon front for each name
 * /site/pictures/banner/NAME.svg          12 × 5; NAME: color, gloss, salon, membership, gift, sale
 */
const KINDS: Record<string, (name: string, type: string) => string> = {
  product: (shade) => swatch(shade),
  swatch: (shade) => swatch(shade),
  tone: (shade) => swatch(shade),
  before: (shade) => swatch(shade, 300, 400),
  after: (shade) => swatch(shade, 300, 400),
  portrait: (name) => swatch(name, 320, 400),
  salon: (name) => swatch(name, 360, 240),
  banner: (name) => swatch(name, 480, 200),
};

export const pictures = new Hono();

pictures.get('/:kind/:path{.+\\.svg}', (context) => {
  const { kind, path } = context.req.param();
  const draw = Object.hasOwn(KINDS, kind) ? KINDS[kind] : undefined;
  if (!draw) return context.notFound();
  const [name = '', type = ''] = path.slice(0, -'.svg'.length).split('/').reverse();
  return context.body(draw(name, type), 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'public, max-age=86400',
  });
});
