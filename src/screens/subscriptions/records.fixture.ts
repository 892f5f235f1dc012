import type { StoredSubscription } from '@/data/records/storedSubscription';
import { PRODUCT_CODES, productTypes } from '@/text/constants';

const PRODUCTS = {
  kit: { product_type: productTypes.COLOR_KIT },
  glintly: { product_type: productTypes.GLINTLY },
  plus: { product_type: productTypes.PVM },
  colorPlus: { product_type: productTypes.COLOR_PLUS },
  pro: { code: PRODUCT_CODES.PLENIVO_PRO },
  proPlus: { code: PRODUCT_CODES.PLENIVO_PRO_PLUS },
};
export type Kind = keyof typeof PRODUCTS;

/** An active subscription of a kind, with nothing but what tells the kinds apart. */
export const held = (kind: Kind, special: object = {}) =>
  ({
    id: 1,
    status: 'active',
    items: [{ product: { name: kind, ...PRODUCTS[kind] } }],
    ...special,
  }) as StoredSubscription;
