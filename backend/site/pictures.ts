import { Hono } from 'hono';

import { backdrop, banner } from '../../art/banners';
import { upsellBanner } from '../../art/membership';
import { compared, figureOf, portraitOf, treated, worn } from '../../art/photos';
import { salonFront } from '../../art/places';
import { product } from '../../art/products';
import { swatch } from '../../art/swatch';

/**
 * The pictures that the API's records point to, drawn when asked for. A shade is a code ("5NN", "honey-blonde-7g"),
 * some words ("light_brown", "red-copper") or a colour ("a5231c").
 *
 * /site/pictures/product/TYPE/CODE.svg    square; a product by its type ("color_kit", "gloss", "giftcard") and code
 * /site/pictures/swatch/SHADE.svg         square; falling hair
 * /site/pictures/tone/SHADE.svg           square; the shade as worn
 * /site/pictures/compare/SHADE.svg       8 × 9; one head for all shades
 * /site/pictures/before/SHADE.svg         3 × 4; grown-out roots and dull lengths …
 * /site/pictures/after/SHADE.svg          3 × 4; … and the same hair coloured
 * /site/pictures/portrait/NAME.svg        4 × 5; one face for each name
 * /site/pictures/figure/NAME.svg          4 × 5; the same, cut out
 * /site/pictures/salon/NAME.svg           3 × 2; one salon front for each name
 * /site/pictures/banner/NAME.svg          12 × 5; color, gloss, salon, membership, gift or sale
 * /site/pictures/backdrop/SHADE.svg       12 × 5; hair on a dark ground, to write on in white
 * /site/pictures/upsell/TIER.svg          3 × 1; advertises plus or proPlus
 */
const KINDS: Record<string, (name: string, type: string) => string> = {
  product: (code, type) => product(type, code),
  swatch: (shade) => swatch(shade),
  tone: worn,
  compare: compared,
  before: (shade) => treated(shade, false),
  after: (shade) => treated(shade, true),
  portrait: portraitOf,
  figure: figureOf,
  salon: salonFront,
  banner,
  backdrop,
  upsell: upsellBanner,
};

/** Drawing takes a while, and the browser of every test asks anew. */
const drawn = new Map<string, string>();

export const pictures = new Hono();

pictures.get('/:kind/:path{.+\\.svg}', (context) => {
  const { kind, path } = context.req.param();
  const draw = Object.hasOwn(KINDS, kind) ? KINDS[kind] : undefined;
  if (!draw) return context.notFound();
  const address = `${kind}/${path}`;
  const [name = '', type = ''] = path.slice(0, -'.svg'.length).split('/').reverse();
  const svg = drawn.get(address) ?? draw(name, type);
  drawn.set(address, svg);
  return context.body(svg, 200, {
    'content-type': 'image/svg+xml',
    'cache-control': 'public, max-age=86400',
  });
});
