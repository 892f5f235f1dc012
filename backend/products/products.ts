/*
 * Lists the shop's products as compact rows, which productRecord widens with the defaults of their
 * type. Color kits, concealers and bundles are generated by small builders, the others are written
 * out, and productRows joins them into one list. Bundles come from crossing the three steps of
 * bundleSteps, with bundleCode giving each combination its code. Ids and codes have to stay
 * unique, since picture ids, review ids and picture paths are built from them.
 */
import type { ProductDetails } from '@/data/records/shop';

import { cents } from '../server/money';

/** One product: what it has of its own, and what it has otherwise than its type. */
export interface ProductRow extends Partial<Omit<ProductDetails, 'sub_price' | 'product_type'>> {
  /**
   * Decides more than identity: picture ids start at ten times this number, review ids at a
   * thousand times, and the reviews themselves are selected by it. A product that gets a new id
   * also gets other reviews.
   */
  id: number;
  code: string;
  name: string;
  /**
   * Has to be a key of productTypes, though the compiler sees just a string. It goes out as
   * product_type, which is omitted from the row's optional fields because the spread of those
   * would override it.
   */
  type: string;
  price: number;
  /** What each delivery of a subscription costs, where that is less. */
  subPrice?: number;
}

/**
 * Fills in what color kits share. The tone becomes short_description and so replaces the general
 * text of color_kit. special is spread last and can override anything before it, prices included;
 * chestnut-brown-5n uses it for an extraTubeText that its type doesn't have.
 */
const shade = (
  id: number,
  code: string,
  name: string,
  tone: string,
  special: Partial<ProductRow> = {},
): ProductRow => ({
  id,
  code,
  name,
  short_description: tone,
  type: 'color_kit',
  price: 39.99,
  subPrice: 33.99,
  ...special,
});

/**
 * Except for umber-brown-4n, these codes are repeated in the shades of quiz/demo.ts, from which
 * bestShade returns one. Rename a code in both places, along with its pictures under product,
 * swatch and tone.
 */
const colorKits = [
  shade(101, 'onyx-black-1n', 'Onyx Black', 'Deep neutral black'),
  shade(102, 'espresso-brown-3n', 'Espresso Brown', 'Darkest neutral brown'),
  shade(103, 'umber-brown-4n', 'Umber Brown', 'Dark neutral brown'),
  shade(104, 'mahogany-brown-4rm', 'Mahogany Brown', 'Dark brown with red depth'),
  shade(105, 'chestnut-brown-5n', 'Chestnut Brown', 'Medium neutral brown', {
    extraTubeText: 'Long or thick hair? Add an extra tube for $12',
  }),
  shade(106, 'truffle-brown-5a', 'Truffle Brown', 'Medium cool brown', { includesChromelle: 'ASH' }),
  shade(107, 'rosewood-5r', 'Rosewood', 'Medium rosy red'),
  shade(108, 'hazelnut-brown-6n', 'Hazelnut Brown', 'Light neutral brown'),
  shade(109, 'copperleaf-6c', 'Copperleaf', 'Light warm copper'),
  shade(110, 'honey-blonde-7g', 'Honey Blonde', 'Dark golden blonde'),
  shade(111, 'sandstone-blonde-8n', 'Sandstone Blonde', 'Medium beige blonde', { includesChromelle: 'ICE' }),
  shade(112, 'linen-blonde-9n', 'Linen Blonde', 'Light neutral blonde', {
    membershipBenefits: [
      '<span><b>15% off</b> every color kit</span>',
      '<span>Change or cancel at any time</span>',
      '<span>Delivered as often as your roots need it</span>',
    ],
  }),
];

/**
 * Ids follow the position, from 160 for ebony to 165 for blonde. Add new words at the end, or the
 * ids behind them shift; 166 to 169 are free before the brush at 170.
 */
const concealers = [
  ['ebony', 'Ebony'],
  ['darkbrown', 'Dark Brown'],
  ['brown', 'Brown'],
  ['lightbrown', 'Light Brown'],
  ['red', 'Red'],
  ['blonde', 'Blonde'],
].map(([word, name], index): ProductRow => ({
  id: 160 + index,
  code: `norvessa-${word}v2`,
  name: `Norvessa ${name}`,
  type: 'norvessa',
  price: 24,
  subPrice: 20.4,
  inventory_status: word === 'ebony' ? 'backordered' : 'active',
}));

/** The choices of the shade-matching bundle, step by step, as the app names them. */
export const bundleSteps = [
  { shampooconditioner: 'Shampoo + Conditioner', shampoo: 'Shampoo', conditioner: 'Conditioner' },
  {
    dailyMoisture: 'Daily Moisture',
    totalVolume: 'Total Volume',
    bondBuilding: 'Bond Building',
    frizzAway: 'Frizz Away',
  },
  { red: 'Red', brunette: 'Brunette', blonde: 'Blonde', none: '' },
] as const;

/**
 * Choices come in the order of bundleSteps: product, formula, color. The keys there are in camel
 * case, so lower-casing matters: shampoo, dailyMoisture and red give
 * tonelyx-shampoo-dailymoisture-red.
 */
export const bundleCode = (...choices: string[]) => ['tonelyx', ...choices].join('-').toLowerCase();

/** Not every formula is made of every product. */
export const isBundleMade = (product: string, formula: string) =>
  !(product === 'conditioner' && formula === 'frizzAway');

/**
 * Object.entries keeps the order in which these keys are written, and the ids below are counted
 * from it, so moving a key renumbers bundles.
 */
const [bundleProducts, bundleFormulas, bundleColors] = bundleSteps.map((step) => Object.entries(step));
const bundles = bundleProducts!.flatMap(([product, productName], first) =>
  bundleFormulas!.flatMap(([formula, formulaName], second) =>
    bundleColors!.map(([color, colorName], third): ProductRow => {
      // The pair costs 38 and a single product 21; a color adds 7, which makes 45 or 28.
      const price = (product === 'shampooconditioner' ? 38 : 21) + (color === 'none' ? 0 : 7);
      // The factors 16 and 4 fit exactly four formulas and four colors, so the 48 bundles take ids
      // 300 to 347 without overlap; a fifth formula or color would make ids collide. Shampoo,
      // bondBuilding and blonde give 300 + 16 + 8 + 2 = 326, named Tonelyx Bond Building Shampoo
      // in Blonde. With none, the empty color name is filtered out and the name ends at the
      // product.
      return {
        id: 300 + first * 16 + second * 4 + third,
        code: bundleCode(product, formula, color),
        name: ['Tonelyx', formulaName, productName, colorName && `in ${colorName}`].filter(Boolean).join(' '),
        type: 'tonelyx',
        price,
        subPrice: cents(price * 0.9),
      };
    }),
  ),
);

export const productRows: ProductRow[] = [
  ...colorKits,
  { id: 120, code: 'brevane', name: 'Brevane', type: 'brevane', price: 22, subPrice: 18.7 },
  { id: 121, code: 'sheerflare-kit', name: 'Sheerflare', type: 'sheerflare', price: 45 },
  {
    id: 125,
    code: 'glintly-rose-gold',
    name: 'Glintly Rose Gold',
    type: 'glintly',
    price: 26,
    subPrice: 22.1,
  },
  {
    id: 126,
    code: 'glintly-copper',
    name: 'Glintly Copper',
    type: 'glintly',
    price: 26,
    subPrice: 22.1,
  },
  {
    id: 127,
    code: 'glintly-smoke',
    name: 'Glintly Smoke',
    type: 'glintly',
    price: 26,
    subPrice: 22.1,
  },
  {
    id: 130,
    code: 'gloss-clear',
    name: 'Glass Gloss Clear',
    type: 'gloss',
    price: 18,
    subPrice: 15.3,
  },
  {
    id: 131,
    code: 'gloss-caramel',
    name: 'Glass Gloss Caramel',
    type: 'gloss',
    price: 18,
    subPrice: 15.3,
  },
  {
    id: 132,
    code: 'gloss-cocoa',
    name: 'Glass Gloss Cocoa',
    type: 'gloss',
    price: 18,
    subPrice: 15.3,
  },
  {
    id: 140,
    code: 'silk-mask',
    name: 'Silk Repair Mask',
    type: 'hair_masks',
    price: 10,
    subPrice: 9,
  },
  {
    id: 141,
    code: 'cool-mask',
    name: 'Cool Tone Mask',
    type: 'hair_masks',
    price: 24,
    subPrice: 20.4,
  },
  { id: 142, code: 'scalp-mask', name: 'Scalp Reset Mask', type: 'hair_masks', price: 10 },
  { id: 150, code: 'vantrix-serum', name: 'Vantrix Bond Serum', type: 'vantrix', price: 7.5 },
  { id: 151, code: 'corvanta', name: 'Corvanta Repair Serum', type: 'vantrix', price: 18 },
  ...concealers,
  { id: 170, code: 'detangling-brush', name: 'Detangling Brush', type: 'tools', price: 14 },
  { id: 171, code: 'color-cape', name: 'Color Cape', type: 'tools', price: 16 },
  {
    id: 180,
    code: 'color-and-gloss-set',
    name: 'Color + Gloss Set',
    type: 'set',
    price: 52,
    subPrice: 46.8,
  },
  {
    id: 181,
    code: 'root-rescue-duo',
    name: 'Root Rescue Duo',
    type: 'set',
    price: 39,
    subPrice: 35.1,
  },
  {
    id: 189,
    code: 'scalp-oil',
    name: 'Calming Scalp Oil',
    type: 'scalp_oil',
    price: 22,
    inventory_status: 'backordered',
  },
  { id: 190, code: 'gift-card', name: 'Velmora Gift Card', type: 'giftcard', price: 50 },
  { id: 195, code: 'extra-tube', name: 'Extra Tube', type: 'extra_tube', price: 12 },
  { id: 194, code: 'color-instructions', name: 'How to Color', type: 'instructions', price: 0 },
  { id: 196, code: 'ts_cancel_fee', name: 'Late Cancellation', type: 'fee', price: 25 },
  { id: 197, code: 'roots-package', name: 'Roots Package', type: 'service_package', price: 175 },
  { id: 198, code: 'gloss-package', name: 'Gloss Package', type: 'service_package', price: 99 },
  {
    id: 200,
    code: 'everyday-shampoo',
    name: 'Everyday Shampoo',
    type: 'haircare',
    price: 16,
  },
  ...bundles,
  {
    id: 791,
    code: 'plenivo_plus',
    name: 'Plenivo Plus',
    type: 'omni_memb',
    price: 29,
    max_qty: 1,
  },
  {
    id: 710,
    code: 'plenivo_color_plus',
    name: 'Plenivo Color+',
    type: 'color_plus_membership',
    price: 120,
    max_qty: 1,
  },
  {
    id: 712,
    code: 'plenivo_pro_memb',
    name: 'Plenivo Pro',
    type: 'trs_memb',
    price: 35,
    max_qty: 1,
  },
  {
    id: 711,
    code: 'trs_memb-trs_memb',
    name: 'Plenivo Pro+',
    type: 'trs_memb',
    price: 75,
    max_qty: 1,
    foundingMemberDiscount: 20,
    foundingMembershipDaysAfterOpen: 60,
  },
];
