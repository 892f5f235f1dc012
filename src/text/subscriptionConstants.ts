import { strings } from './strings';

export const SUBSCRIPTION_STATUS = {
  ACTIVE: 'active',
  CANCELED: 'canceled',
  CC_DECLINED: 'cc_declined',
} as const;

/** Ids of perks, in the order in which a membership lists what they saved. */
export const PLENIVO_PLUS_PROMOS = {
  creditsEarned: 'creditsEarned',
  bulkIncentive: 4065,
  hairColorDiscounts: 4068,
  freeRootsService: 4069,
  freeShipping: 4070,
  trsOffer: 4067,
  retailPurchaseOff: 4357,
  welcomeGift: 4066,
} as const;

/** @unshown Only Plus and Color+ list their savings by promotion. */
export const PLENIVO_PRO_PROMOS = {
  freeRoots: 4286,
  addonDiscount: 4287,
  birthdayGift: 4289,
  welcomeGift: 4291,
  retailPurchaseOff: 4293,
  allOverCredit: 4340,
} as const;

/** @unshown Only Plus and Color+ list their savings by promotion. */
export const getPlenivoProPlusPromos = (isGrandfathered = false) => ({
  freeRoots: 3894,
  addonDiscount: isGrandfathered ? 3876 : 4297,
  birthdayGift: 3878,
  welcomeGift: 3874,
  retailPurchaseOff: 3877,
  allOverCredit: isGrandfathered ? 4325 : 4339,
});

const texts = strings.SUCCESS_MESSAGES;
/** What the subscription screens say after a change. */
export const SUCCESS_MESSAGES = {
  itemQuantity: texts.editItemQuantitySuccess,
  reactivateSubscription: texts.reactivateSubscriptionSuccess,
  shippingAddress: texts.editShippingAddressSuccess,
  shippingDeleteItem: texts.shippingDeleteItemSuccess,
  shippingFrequency: texts.editShippingFrequencySuccess,
  shippingPaymentMethod: texts.editShippingPaymentSuccess,
} as const;
