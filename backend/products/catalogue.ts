import type { ProductDetails, ShopProduct } from '@/data/records/shop';

import { productRecord } from './productRecord';
import { productRows } from './products';

/** Every product that the maker sells or sold. Bags, subscriptions, orders and the shop all take theirs from here. */
export const catalogue = productRows.map(productRecord);

const byId = new Map(catalogue.map((product) => [product.id, product]));
const byCode = new Map(catalogue.map((product) => [product.code, product]));
const byUrlKey = new Map(catalogue.map((product) => [product.urlKey, product]));

export const productWithId = (id: unknown) => byId.get(Number(id));
export const productWithCode = (code: unknown) => byCode.get(String(code));
export const productWithUrlKey = (key: unknown) => byUrlKey.get(String(key));
export const productsOfType = (type: string) => catalogue.filter(({ product_type }) => product_type === type);

/** The product of that code, which must exist: for demo data that names products. */
export function product(code: string) {
  const found = byCode.get(code);
  if (!found) throw new Error(`The catalogue has no ${code}`);
  return found;
}

const NEVER_SHIPPED = [
  'giftcard',
  'omni_memb',
  'color_plus_membership',
  'trs_memb',
  'service_package',
  'fee',
];

/** Whether there is something to put into a parcel. */
export const isShipped = ({ product_type }: { product_type: string }) =>
  !NEVER_SHIPPED.includes(product_type);

/** What lines of bags, orders and subscriptions carry of their product. */
export function lineProduct(item: ProductDetails) {
  const { id, code, name, images, product_type, product_type_display_name } = item;
  const { product_type_sub_frequencies, inventory_status } = item;
  return {
    product_id: id,
    code,
    name,
    images,
    product_type,
    product_type_display_name,
    product_type_sub_frequencies,
    inventory_status,
    doorDashEligible: isShipped(item),
  };
}

/** What lists and offers carry of a product. */
export function listed(item: ProductDetails): ShopProduct {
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
