/*
 * Example calls for the bag: a new customer adds a product, and the Plus member reads her bag and
 * its count.
 */
import { AddedToBag, Bag, BagCount } from '@/data/records/shop';

import { product } from '../demo/catalogue';

import type { CasesOf } from './case';

export const shopCases: CasesOf<'shop'> = {
  addToCart: {
    as: 'new',
    sends: { productId: product('silk-mask').id, qty: 2, subscription: 0 },
    gives: AddedToBag,
  },
  getCartItemsCount: { as: 'plus', gives: BagCount },
  getCart: { as: 'plus', gives: Bag },
};
