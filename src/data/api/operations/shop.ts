import type { AddedToBag, Bag, BagCount } from '@/data/records/shop';

import { get, gives, post, sends, sendsNothing } from '../operation';

export interface BagAddition {
  productId: number;
  qty: number;
  /** Weeks between deliveries, 0 for a one-time purchase. */
  subscription: number | string | null;
  cartType?: string;
  ctaSource?: string;
  locationId?: number;
  /** The shipment of this subscription takes the product along. */
  subscriptionId?: number | string;
  addExtraTube?: boolean;
}
export type BagQuery = Record<string, unknown> & { lat?: number; lon?: number; cartType?: string };

export const shopOperations = {
  addToCart: post('/addToCart', sends<BagAddition>, gives<AddedToBag>),
  getCartItemsCount: get('/getCartItemsCount', sendsNothing, gives<BagCount>),
  getCart: get('/getCart', sends<BagQuery | void>, gives<Bag>),
};
