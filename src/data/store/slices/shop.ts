import type { Frequency } from '@/data/api/operations/shop';
import type { CheckoutConfirmation } from '@/data/records/order';
import type {
  AddedToBag,
  Bag,
  BundleMap,
  PickUpLocation,
  ShopCategories,
  ShopProduct,
} from '@/data/records/shop';
import * as bag from '@/data/requests/bag';
import { noteOrder } from '@/data/requests/checkout';
import * as requests from '@/data/requests/shop';

import type { ResultOf } from '../requestAction';
import type { Slice } from '../slice';
import { on } from '../slice';

export interface ShopState {
  categories: ShopCategories | null;
  /** What `productsByType` was asked for. */
  productType?: string;
  productsByType: ResultOf<typeof requests.getProductsByType>;
  bundleProductMaps: { tonelyx?: BundleMap };
  addToCartIsBuyNow?: boolean;
  addToCartFrequency?: Frequency;
  showPvPlusInterstitial: boolean;
  cartItemsCount: number | null;
  BOPIS: PickUpLocation[];
  /** Holds no more than the lines until the whole bag was loaded: see `isBagLoadedSelector`. */
  cart: Partial<Bag> | null;
  /** Offered with what was added last. */
  recommendedProducts: ShopProduct[] | null;
  featuredProduct: ShopProduct | null;
  /** Ids of the products in the bag after the last add. */
  cartItems?: number[];
  checkoutConfirmation: CheckoutConfirmation | null;
  freeProducts: ResultOf<typeof requests.getFreeProducts>;
}

/** A quiet add brings less. */
type Added = AddedToBag & { isBuyNow?: boolean; cartItems?: number[]; frequency?: Frequency };

export const shop: Slice<ShopState> = {
  initial: {
    categories: null,
    productsByType: [],
    bundleProductMaps: {},
    addToCartIsBuyNow: true,
    addToCartFrequency: null,
    showPvPlusInterstitial: false,
    cartItemsCount: null,
    BOPIS: [],
    cart: null,
    recommendedProducts: null,
    featuredProduct: null,
    cartItems: [],
    checkoutConfirmation: null,
    freeProducts: [],
  },
  signOut: 'reset',
  handlers: [
    on(requests.getCategories.success, (state, categories) => {
      state.categories = categories;
    }),
    on(requests.setProductType, (state, type) => {
      state.productType = type;
    }),
    on(requests.getProductsByType.success, (state, products) => {
      state.productsByType = products;
    }),
    on(requests.getTonelyxProductMap.success, (state, map) => {
      state.bundleProductMaps.tonelyx = map;
    }),
    on(requests.getFreeProducts.success, (state, products) => {
      state.freeProducts = products;
    }),
    on(requests.setShowPvPlusInterstitial, (state, isShown) => {
      state.showPvPlusInterstitial = isShown;
    }),
    on(bag.setAddToCartIsBuyNow, (state, isBuyNow) => {
      state.addToCartIsBuyNow = isBuyNow;
    }),
    on([bag.addToCart.success, bag.notifyAddToCartLegacy], (state, added: Added) => {
      state.addToCartIsBuyNow = added.isBuyNow;
      state.cartItems = added.cartItems;
      state.recommendedProducts = added.products ?? [];
      state.featuredProduct = added.featured ?? null;
      state.addToCartFrequency = added.frequency;
      state.cart = { ...state.cart, items: added.items };
    }),
    on(
      [
        bag.removeFromCart.success,
        bag.changeCartItemQuantity.success,
        bag.updateItemSubscription.success,
        bag.addCartPromoCode.success,
        bag.removeCartPromo.success,
        bag.setUseCredits.success,
      ],
      (state, { items, totals, requiresShipping }) => {
        state.cart = { ...state.cart, items, totals, requiresShipping };
      },
    ),
    on(bag.getCartItemsCount.success, (state, { count, items }) => {
      state.cartItemsCount = count;
      state.cart = { ...state.cart, items };
    }),
    on([bag.getCart.success, bag.renewCart.success, bag.updateCartLocation.success], (state, cart) => {
      state.cart = cart;
    }),
    on(bag.renewCart.error, (state) => {
      // What held before the last edit may hold no more.
      if (state.cart) state.cart.afterpayEligible = false;
    }),
    on(requests.getBopisProductsAvailability.success, (state, locations) => {
      state.BOPIS = locations;
    }),
    on(requests.getCheckoutConfirmation.success, (state, confirmation) => {
      state.checkoutConfirmation = confirmation;
    }),
    on(noteOrder.success, (state) => {
      state.cart = null;
      state.cartItemsCount = 0;
    }),
    on(requests.checkoutConfirmationReset, (state) => {
      state.checkoutConfirmation = null;
    }),
  ],
};
