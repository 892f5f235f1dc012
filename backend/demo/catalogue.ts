/*
 * Builds the whole product list once, when the module loads, and offers ways to look products up.
 * Each short row is widened by describe with the facts of its product type, and three maps index
 * the result by id, code and URL key. The productWith functions answer undefined for an unknown
 * key, while product throws, so a wrong code in demo data shows at once.
 */
import type { ProductDetails, ShopProduct } from '@/data/records/shop';

import { productTypes } from './productTypes';
import { productRows } from './products';
import type { ProductRow } from './products';

/** Every product that the maker sells or sold. Bags, subscriptions, orders and the shop all take theirs from here. */
export const catalogue: ProductDetails[] = productRows.map(describe);

/**
 * If two rows shared an id, the map would keep the later one while the list kept both; the same
 * goes for the two maps below.
 */
const byId = new Map(catalogue.map((product) => [product.id, product]));
const byCode = new Map(catalogue.map((product) => [product.code, product]));
const byUrlKey = new Map(catalogue.map((product) => [product.urlKey, product]));

/**
 * Takes unknown and converts it, so the text "12" from a request finds product 12. What isn't a
 * number becomes NaN and finds nothing.
 */
export const productWithId = (id: unknown) => byId.get(Number(id));
export const productWithCode = (code: unknown) => byCode.get(String(code));
export const productWithUrlKey = (key: unknown) => byUrlKey.get(String(key));
/**
 * An unknown type gives an empty list.
 */
export const productsOfType = (type: string) => catalogue.filter(({ product_type }) => product_type === type);

/** The product of that code, which must exist: for demo data that names products. */
export function product(code: string) {
  const found = byCode.get(code);
  if (!found) throw new Error(`The catalogue has no ${code}`);
  return found;
}

function picture(id: number, kind: string, code: string) {
  return {
    alt_text: '',
    mediaId: id,
    url: `/site/pictures/${kind}/${code}.svg`,
    file_type: 'image/svg+xml',
  };
}

function describe(row: ProductRow): ProductDetails {
  // Without a subscription price of its own a product costs the same either way. Whatever else the
  // row holds ends up in special.
  const { id, code, name, type, price, subPrice = price, ...special } = row;
  // The type must be in productTypes, or this throws while the module loads. A type without
  // frequencies gets empty text, which makes renewable false below.
  const { displayName, category, frequencies = '', frequency = 0, ...texts } = productTypes[type]!;
  // Each product has two media ids, ten times its own and the next: 12 gives 120 for the bottle
  // and 121 for the swatch.
  const bottle = picture(id * 10, 'products', code);
  const swatch = picture(id * 10 + 1, 'swatches', code);
  // The order of the spreads counts: the texts of the type replace the defaults above them, and
  // the row's own fields, coming last, replace both.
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
    image_url: bottle.url,
    images: { small: bottle.url, pdp: bottle.url },
    imagery: {
      pdpCarouselLarge: [bottle, swatch],
      toneSwatch: swatch,
      squareSwatch: swatch,
      small: bottle,
    },
    renewable: Boolean(frequencies),
    max_qty: 4,
    product_type_sub_frequencies: frequencies,
    product_type_sub_frequency_default: frequency,
    reviewInfo: { count: 0, average: 0, rating: {} },
    urlKey: code,
    shareUrl: `https://www.velmora.example/product/${code}`,
    ...texts,
    ...special,
  };
}

/** What lists and offers carry of a product. */
export function listed(item: ProductDetails): ShopProduct {
  // Picks the fields by name, so a field added to ProductDetails stays out of lists until it is
  // named here too. Images and hierarchy are shared with the catalogue's entry, not copied.
  const { id, code, name, description, short_description, category, product_type, price, sub_price } = item;
  const { product_type_display_name, inventory_status, image_url, images, imagery, hierarchy } = item;
  return {
    id,
    code,
    name,
    description,
    short_description,
    category,
    product_type,
    product_type_display_name,
    price,
    sub_price,
    inventory_status,
    image_url,
    images,
    imagery,
    hierarchy,
  };
}
