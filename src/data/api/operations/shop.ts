/*
 * Describes the calls of the shop: browsing products, filling and editing the bag, promo codes,
 * pick-up and checkout confirmation. Most edits of a bag answer with a BagEdit, while getCart and
 * updateCartLocation answer with the whole Bag. Lines already in the bag are addressed through
 * LineEdit, new ones through BagAddition.
 */
import type { CheckoutConfirmation } from '@/data/records/order';
import type {
  AddedToBag,
  Bag,
  BagCount,
  BagEdit,
  BundleMap,
  PickUpLocation,
  ShopCategories,
  ShopProduct,
} from '@/data/records/shop';
import type { Position } from '@/platform/location';

import { get, gives, post, sends, sendsNothing } from '../operation';

import { positionQuery } from './salon';

/** Weeks between deliveries, 0 for a one-time purchase. */
export type Frequency = number | string | null;

export interface BagAddition {
  productId: number;
  qty: number;
  /**
   * Has to be given even for a one-time purchase, which is 0 and not a missing field.
   */
  subscription: Frequency;
  cartType?: string;
  ctaSource?: string;
  locationId?: number;
  /** The next shipment of this subscription takes the product along. */
  subscriptionId?: number | string;
  addExtraTube?: boolean;
}
export interface LineEdit {
  /**
   * The line is named by index and not by product id, so take it from the bag as it stands now.
   */
  index: number;
  cartType?: string;
}
/**
 * Here ctaSource is required, while BagAddition lets it be left out.
 */
export interface FrequencyEdit extends LineEdit {
  subscription: Frequency;
  ctaSource: string;
}
/**
 * The record is open, so a misspelled key such as `long` compiles. The coordinates are spelled as
 * positionQuery gives them, so its result can be spread in here.
 */
export type BagQuery = Record<string, unknown> & { lat?: number; lon?: number; cartType?: string };

/**
 * Several keys differ from their paths, such as getCategories and /getShopProducts; a local back
 * end has to answer the path. updateCartLocation splits its argument: one function takes just the
 * locationId, and a second turns the position into a query, so neither carries the other's field.
 * cancelOrder renames its argument, so 42 becomes { invoice_id: 42 }. getProductsByTypes takes its
 * types as one string but gives a list of lists.
 */
export const shopOperations = {
  getCategories: get('/getShopProducts', sendsNothing, gives<ShopCategories>),
  getProductsByType: get('/getProductsByType', sends<{ productType: string }>, gives<ShopProduct[]>),
  getProductsByTypes: get('/getProductsByTypes', sends<{ productTypes: string }>, gives<ShopProduct[][]>),
  getProductsByCodes: get('/getProductsByCodes', sends<{ codes: string | string[] }>, gives<ShopProduct[]>),
  getTonelyxProductMap: get('/getTonelyxProductMap', sendsNothing, gives<BundleMap>),
  addToCart: post('/addToCart', sends<BagAddition>, gives<AddedToBag>),
  addMultipleToCart: post(
    '/addMultipleToCart',
    sends<{ products: { productKey: string; qty: number; subscriptionId?: number | string }[] }>,
    gives<void>,
  ),
  removeFromCart: post('/removeItemFromCart', sends<LineEdit>, gives<BagEdit>),
  changeCartItemQuantity: post('/updateItemQtyFromCart', sends<LineEdit & { qty: number }>, gives<BagEdit>),
  updateItemSubscription: post('/updateItemSubscription', sends<FrequencyEdit>, gives<BagEdit>),
  getCartItemsCount: get('/getCartItemsCount', sendsNothing, gives<BagCount>),
  getBopisProductsAvailability: get(
    '/getBopisProductsAvailability',
    sends<{ zipCode: string }>,
    gives<PickUpLocation[]>,
  ),
  getCart: get('/getCart', sends<BagQuery | void>, gives<Bag>),
  addCartPromoCode: post('/addPromoToCart', sends<{ promoCode: string }>, gives<BagEdit>),
  removeCartPromo: post('/removePromoFromCart', sends<{ promoId: number }>, gives<BagEdit>),
  /** Without a salon the order is shipped. */
  updateCartLocation: post(
    '/updateCartLocation',
    ({ locationId }: { locationId: number | null; position?: Position | null }) => ({ locationId }),
    gives<Bag>,
    ({ position }) => positionQuery(position),
  ),
  getCheckoutConfirmation: get('/getCheckoutConfirmation', sendsNothing, gives<CheckoutConfirmation>),
  cancelOrder: post('/cancelOrder', (orderId: number) => ({ invoice_id: orderId }), gives<void>),
  setUseCredits: post('/setUseCredits', sends<{ useCredits: boolean }>, gives<BagEdit>),
};
