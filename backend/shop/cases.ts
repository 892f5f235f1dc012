/*
 * Lists a sample call for each shop request: as whom it is made, what it sends, and the schema
 * that its answer has to fit. A case without a schema says nothing about its answer. What is sent
 * is either a fixed value or a function of the account, for ids that are known only from the
 * account's data.
 */
import type { ZodType } from 'zod';
import { z } from 'zod';

import { CheckoutConfirmation } from '@/data/records/order';
import { Cart } from '@/data/records/product';
import type { BundleMap } from '@/data/records/shop';
import {
  AddedToBag,
  Bag,
  BagCount,
  BagEdit,
  PickUpLocation,
  ShopCategories,
  ShopProduct,
} from '@/data/records/shop';

import { product } from '../products/catalogue';
import { all } from '../server/case';
import type { CasesOf } from '../server/case';

/**
 * Three levels of free keys lead to an object with a code. The cast only satisfies the compiler:
 * at run time the schema checks the nesting and the code, not the key names that BundleMap may ask
 * for.
 */
const BundleLevel = z.record(
  z.string(),
  z.record(z.string(), z.record(z.string(), z.object({ code: z.string() }))),
) as ZodType<BundleMap>;

/**
 * The indexes 0 and 1 fit the two lines that createBag gives to 'plus', so a shorter demo bag
 * would break these cases.
 */
export const shopCases: CasesOf<'shop'> = {
  getCategories: { gives: ShopCategories },
  getProductsByType: { sends: { productType: 'gloss' }, gives: z.array(ShopProduct).min(2) },
  getProductsByTypes: {
    sends: { productTypes: 'gloss,hair_masks' },
    gives: z.array(z.array(ShopProduct).min(1)).length(2),
  },
  getProductsByCodes: { sends: { codes: 'gloss-clear,silk-mask' }, gives: z.array(ShopProduct).length(2) },
  getTonelyxProductMap: { gives: BundleLevel },
  addToCart: {
    as: 'new',
    sends: { productId: product('silk-mask').id, qty: 2, subscription: 0 },
    gives: AddedToBag,
  },
  addMultipleToCart: { as: 'new', sends: { products: [{ productKey: 'gloss-clear', qty: 1 }] } },
  removeFromCart: { as: 'plus', sends: { index: 0 }, gives: BagEdit },
  changeCartItemQuantity: { as: 'plus', sends: { index: 1, qty: 3 }, gives: BagEdit },
  updateItemSubscription: {
    as: 'plus',
    sends: { index: 0, subscription: 8, cartType: 'active', ctaSource: 'mobile-app-cart' },
    gives: BagEdit,
  },
  getCartItemsCount: { as: 'plus', gives: BagCount },
  getBopisProductsAvailability: { sends: { zipCode: '10003' }, gives: z.array(PickUpLocation).min(1) },
  getCart: { as: 'plus', gives: all(Bag, Cart) },
  addCartPromoCode: { as: 'plus', sends: { promoCode: 'welcome10' }, gives: BagEdit },
  removeCartPromo: {
    as: 'plus',
    // Read from the account when the case runs. The bag needs a promotion by then (createBag gives
    // 'plus' 502), or promoId is undefined.
    sends: (account) => ({ promoId: account.bags.active!.promotions[0]! }),
    gives: BagEdit,
  },
  updateCartLocation: {
    as: 'plus',
    sends: { locationId: 11, position: { lat: 40.7, long: -74 } },
    gives: Bag,
  },
  getCheckoutConfirmation: { as: 'plus', gives: CheckoutConfirmation },
  cancelOrder: { as: 'plus', sends: (account) => account.orders[0]!.id },
  setUseCredits: { as: 'plus', sends: { useCredits: true }, gives: BagEdit },
};
