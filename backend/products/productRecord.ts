/*
 * Turns a product's short row and the shared data of its type into the full record. productRecord
 * looks up the type, makes the pictures, sums up the reviews, and then lays the type's texts and
 * the row's own fields over the result. reviewsOfProduct yields the reviews behind that summary;
 * both take their number from reviewCount, so list and summary agree.
 */
import type { ProductDetails } from '@/data/records/shop';

import { productTypes } from './productTypes';
import type { ProductRow } from './products';
import { reviewsOf, summaryOf } from './reviews';

function image(mediaId: number, path: string) {
  return { alt_text: '', mediaId, url: `/site/pictures/${path}.svg`, file_type: 'image/svg+xml' };
}

const HAS_SHADE = ['color_kit', 'glintly', 'gloss', 'brevane', 'norvessa'];
const NEVER_REVIEWED = ['extra_tube', 'giftcard', 'haircare', 'fee', 'instructions'];

/** The server's record of a product, made from its row and its type. Each of ours has its pictures. */
export function productRecord(row: ProductRow): ProductDetails & Required<Pick<ProductDetails, 'imagery'>> {
  // A row without subPrice costs the same on subscription. Whatever stays in special is spread
  // last and wins over defaults and type texts: max_qty 1 in a membership row replaces the 4
  // below.
  const { id, code, name, type, price, subPrice = price, ...special } = row;
  const { displayName, category, frequencies = '', frequency = 0, ...texts } = productTypes[type]!;
  // Each product has ten picture ids to itself: 101 uses 1010 to 1012.
  const packaged = image(id * 10, `product/${type}/${code}`);
  const hasShade = HAS_SHADE.includes(type);
  const swatch = hasShade ? image(id * 10 + 1, `swatch/${code}`) : packaged;
  const worn = image(id * 10 + 2, `tone/${code}`);
  return {
    id,
    code,
    name,
    product_type: type,
    product_type_display_name: displayName,
    category,
    hierarchy: [{ name: category }, { name: displayName }],
    price,
    sub_price: subPrice,
    inventory_status: 'active',
    image_url: packaged.url,
    images: { small: packaged.url, pdp: packaged.url },
    imagery: {
      pdpCarouselLarge: hasShade ? [packaged, worn, swatch] : [packaged],
      toneSwatch: swatch,
      squareSwatch: swatch,
      small: packaged,
    },
    renewable: Boolean(frequencies),
    max_qty: 4,
    product_type_sub_frequencies: frequencies,
    product_type_sub_frequency_default: frequency,
    reviewInfo: summaryOf(reviewsOf(id, reviewCount(type))),
    urlKey: code,
    shareUrl: `https://www.velmora.example/product/${code}`,
    ...texts,
    ...special,
  };
}

function reviewCount(type: string) {
  // The substring covers omni_memb, color_plus_membership and trs_memb.
  if (NEVER_REVIEWED.includes(type) || type.includes('memb')) return 0;
  return type === 'color_kit' ? 24 : 14;
}

export const reviewsOfProduct = ({ id, product_type }: ProductDetails) =>
  reviewsOf(id, reviewCount(product_type));
