import type { Bag, BagLine, ShopProduct } from '@/data/records/shop';
import * as bag from '@/data/requests/bag';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface ShopState {
  addToCartIsBuyNow?: boolean;
  /** Weeks between deliveries of what was added last, 0 for a one-time purchase. */
  addToCartFrequency?: number | string | null;
  cartItemsCount: number | null;
  /** Holds no more than the lines until the whole bag was loaded: ask `isBagLoaded`. */
  cart: Partial<Bag> | null;
  recommendedProducts: ShopProduct[] | null;
  featuredProduct: ShopProduct | null;
  /** Ids of the products in the bag after the last add. */
  cartItems?: number[];
}

interface BagContent {
  items: BagLine[];
  products?: ShopProduct[];
  featured?: ShopProduct | null;
  isBuyNow?: boolean;
  cartItems?: number[];
  frequency?: number | string | null;
}

export const shop: Slice<ShopState> = {
  initial: {
    addToCartIsBuyNow: true,
    addToCartFrequency: null,
    cartItemsCount: null,
    cart: null,
    recommendedProducts: null,
    featuredProduct: null,
    cartItems: [],
  },
  signOut: 'reset',
  handlers: [
    on(bag.setAddToCartIsBuyNow, (state, isBuyNow) => {
      state.addToCartIsBuyNow = isBuyNow;
    }),
    on([bag.addToCart.success, bag.notifyAddToCartLegacy.success], (state, added: BagContent) => {
      state.addToCartIsBuyNow = added.isBuyNow;
      state.cartItems = added.cartItems;
      state.recommendedProducts = added.products ?? [];
      state.featuredProduct = added.featured ?? null;
      state.addToCartFrequency = added.frequency;
      state.cart = { ...state.cart, items: added.items };
    }),
    on(bag.getCartItemsCount.success, (state, { count, items }) => {
      state.cartItemsCount = count;
      state.cart = { ...state.cart, items };
    }),
    on(bag.getCart.success, (state, cart) => {
      state.cart = cart;
    }),
  ],
};
