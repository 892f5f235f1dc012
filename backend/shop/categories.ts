import type { ShopItem } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import { catalogue, product, productsOfType } from '../products/catalogue';
import { productTypes } from '../products/productTypes';
import { bestShade } from '../quiz/demo';

const byCode = (code: string): ShopItem => {
  const { product_type: type, name, description, short_description, image_url, price } = product(code);
  return { code, type, name, description, short_description, image_url, price };
};

/** Stands for all products of a type: it has no code, and its price is that of the cheapest. */
const byType = (type: string, mediaId?: number): ShopItem => {
  const products = productsOfType(type);
  const { displayName, description, short_description } = productTypes[type]!;
  return {
    type,
    name: displayName,
    description,
    short_description,
    image_url: products[0]!.image_url,
    mediaId,
    price: Math.min(...products.map(({ price }) => price)),
  };
};

const everyColorKit = catalogue.filter(({ product_type }) => product_type === 'color_kit');

/** The rows of the shop tab, in order. Links know "Bundles + Sets" and "Treatment" by these names. */
const shopCategories: Record<string, ShopItem[]> = {
  'Hair Color': everyColorKit.map(({ code }) => byCode(code)),
  'Root Touch-Up': [byType('brevane', 1), byType('norvessa')],
  Treatment: [
    byType('gloss', 2),
    byCode('silk-mask'),
    byCode('everyday-shampoo'),
    byCode('cool-mask'),
    byCode('scalp-mask'),
  ],
  'Highlights + Play': [byCode('sheerflare-kit'), byType('glintly')],
  'Bundles + Sets': [
    { ...byType('tonelyx'), code: 'tonelyx' },
    byCode('color-and-gloss-set'),
    byCode('root-rescue-duo'),
  ],
  Tools: [byCode('detangling-brush'), byCode('color-cape')],
  Gifts: [byCode('gift-card')],
};

/** Who has found her match sees it first, with what keeps it fresh. */
export function categoriesFor({ profile }: Account) {
  const match = profile.isQuizComplete && bestShade(profile.quizAnswers.answers ?? {});
  if (!match) return shopCategories;
  return { 'Based on Color Quiz': [match, 'gloss-clear', 'vantrix-serum'].map(byCode), ...shopCategories };
}
