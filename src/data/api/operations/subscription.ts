/*
 * Describes the calls on subscriptions: reading them, changing the next shipment and its products,
 * promo codes, reactivating, and paying with credits. Nearly all edits carry the subscriptionId of
 * OfSubscription, and many answer with the updated StoredSubscription, which can replace the
 * caller's copy. Those that give nothing back leave the caller to fetch the new state.
 */
import type { StoredSubscription, StoredSubscriptions } from '@/data/records/storedSubscription';
import type { SubscriptionDetails } from '@/data/records/subscription';

import { get, gives, post, sends, sendsNothing } from '../operation';

type Id = number | string;
interface OfSubscription {
  subscriptionId: Id;
}
/**
 * Each change is optional, so send just what differs. The products are the exception, being the
 * full list: for a subscription with products 11 and 12, sending 12 alone drops 11. To change one
 * product, updateRefillCartItemQty and removeRefillCartItem need no list.
 */
export interface SubscriptionChange extends OfSubscription {
  changes: {
    payment_id?: number;
    frequency?: Id;
    shipping_address_id?: number;
    status?: string;
    /** yyyy-MM-dd */
    next?: string;
    /** All that the subscription holds from now on. */
    products?: {
      /**
       * Snake case here and in the refill cart calls, but updateSubscriptionColor takes
       * `productId`.
       */
      product_id: number;
      qty: number;
      isAttachment?: boolean;
      attachedToSubscription?: boolean;
    }[];
  };
}
/**
 * Both limits matter when offering a new date, as closeDates lists single days and maxSkipDays
 * bounds the distance.
 */
export interface PostponeLimits {
  closeDates: string[];
  /** How far ahead a shipment can be moved. */
  maxSkipDays: number;
}
interface LoyaltyRule {
  credit_reward: number;
  spend_target: number;
}
/**
 * Both programmes follow the same rule shape, so they can be compared field by field. The price
 * lies two levels down, at `pvPlusProduct.product.price`.
 */
export interface PlusOffer {
  loyaltyPrograms: { plenivoPlus: LoyaltyRule; premier: LoyaltyRule };
  pvPlusProduct: { product: { price: number } };
}
/**
 * Arrives wrapped: the balance is at `loyaltyInfo.balanceCredit` of the answer.
 */
export interface LoyaltyInfo {
  balanceCredit: number;
}

/**
 * Makes a missing value an explicit false. JSON drops undefined fields, so without Boolean the
 * request could arrive with no setting in it.
 */
const isOn = (enabled?: boolean) => ({ enableRenewSubscriptionWithCredits: Boolean(enabled) });

/**
 * getIsSubscriptionAutoRenewalEnabled reads the setting that setSubscriptionRenewalWithCredits
 * writes, under another field name: isRenewSubscriptionWithCreditsEnabled comes back,
 * enableRenewSubscriptionWithCredits goes out. Both fields of getSubscriptionDetails are optional,
 * so the compiler accepts an empty query and the caller must supply an id or a code.
 */
export const subscriptionOperations = {
  getSubscriptions: get('/getSubscriptions', sendsNothing, gives<StoredSubscriptions>),
  getSubscriptionById: get('/getSubscriptionById', sends<OfSubscription>, gives<StoredSubscription>),
  getPostponeDates: get('/getPostponeDates', sends<OfSubscription>, gives<PostponeLimits>),
  shipRefillWithCart: post('/shipRefillWithCart', sends<OfSubscription>, gives<void>),
  updateSubscription: post('/updateSubscription', sends<SubscriptionChange>, gives<StoredSubscription>),
  updateRefillCartItemQty: post(
    '/updateRefillCartItemQty',
    sends<OfSubscription & { qty: number; product_id: number }>,
    gives<StoredSubscription>,
  ),
  removeRefillCartItem: post(
    '/removeRefillCartItem',
    sends<OfSubscription & { product_id: number }>,
    gives<StoredSubscription>,
  ),
  updateSubscriptionColor: post(
    '/updateSubscriptionColor',
    sends<OfSubscription & { productId: number; productCode?: string }>,
    gives<void>,
  ),
  addSubscriptionPromoCode: post(
    '/addSubscriptionPromoCode',
    sends<OfSubscription & { promoCode: string }>,
    gives<StoredSubscription>,
  ),
  removeSubscriptionPromoCode: post(
    '/removeSubscriptionPromoCode',
    sends<OfSubscription & { promoId: number }>,
    gives<StoredSubscription>,
  ),
  reactivateSubscription: post(
    '/reactivateSubscription',
    sends<OfSubscription & { includeAddress: boolean }>,
    gives<StoredSubscription>,
  ),
  downgradeMembership: post('/downgradeMembership', sendsNothing, gives<void>),
  getPvPlusInterstitialData: get('/getPvPlusInterstitialData', sendsNothing, gives<PlusOffer>),
  getIsSubscriptionAutoRenewalEnabled: get(
    '/getSubscriptionRenewalWithCredits',
    sendsNothing,
    gives<{ isRenewSubscriptionWithCreditsEnabled: boolean }>,
  ),
  setSubscriptionRenewalWithCredits: post('/setSubscriptionRenewalWithCredits', isOn, gives<void>),
  setUseCreditsForRefillCart: post(
    '/setUseRewardsCreditsForRefillCart',
    sends<OfSubscription & { useCredits: boolean }>,
    gives<void>,
  ),
  getLoyaltyInfo: get('/getLoyaltyInfo', sendsNothing, gives<{ loyaltyInfo: LoyaltyInfo }>),
  getNextShipmentProductSubscription: get(
    '/getNextShipmentProductSubscription',
    sendsNothing,
    gives<{ subscription?: { id: number; next: string } }>,
  ),
  /** By id or, from a link, by the code of a membership. */
  getSubscriptionDetails: get(
    '/getSubscriptionDetails',
    sends<{ subscriptionId?: Id; subscriptionCode?: string }>,
    gives<SubscriptionDetails>,
  ),
};
