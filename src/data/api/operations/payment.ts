/*
 * Describes the calls for payment profiles: listing, adding, assigning to subscriptions and
 * disabling. To add one, getBraintreeClientToken comes first, because Braintree's client needs
 * that token to produce the nonce that BillingInfo carries.
 */
import type { PaymentProfileRecord } from '@/data/records/payment';

import { get, gives, post, sends, sendsNothing } from '../operation';

export interface BillingInfo {
  is_default: boolean;
  address: {
    first_name: string;
    last_name: string;
    street_1: string;
    street_2?: string;
    city: string;
    post_code: string;
    region: string;
    isBillingAddress: boolean;
  };
  /**
   * Braintree accepts a nonce once, so another attempt after it was used needs a new one.
   */
  nonce: string;
  deviceData?: string;
}
/**
 * Not the Region of the salon records, which booking uses, so mind which one an import brings in.
 */
export interface Region {
  code: string;
  name?: string;
}
export interface ZipCodeInfo {
  city: string;
  state: string;
}
export interface SubscriptionPayment {
  paymentProfileId: number;
  /**
   * One call can move several subscriptions to the same profile.
   */
  subIds: (number | string)[];
  type?: string;
}

/**
 * Cards and PayPal send the same BillingInfo to different paths. getBillingStates asks
 * /getRegionsByCountry, so its country decides which regions come back.
 */
export const paymentOperations = {
  getPaymentProfiles: get('/getPaymentProfiles', sendsNothing, gives<PaymentProfileRecord[]>),
  getBraintreeClientToken: get(
    '/getBraintreeClientToken',
    sendsNothing,
    gives<{ braintreeClientToken: string }>,
  ),
  getBillingStates: get('/getRegionsByCountry', sends<{ country: string }>, gives<Region[]>),
  addBillingInfo: post('/addBillingInfo', sends<BillingInfo>, gives<PaymentProfileRecord>),
  addPayPalInfo: post('/addPaypalInfo', sends<BillingInfo>, gives<PaymentProfileRecord>),
  zipCodeValidation: post('/zipCodeValidation', sends<{ zip: string }>, gives<ZipCodeInfo>),
  updatePaymentProfileForSubscriptions: post(
    '/updatePaymentProfileForSubscriptions',
    sends<SubscriptionPayment>,
    gives<void>,
  ),
  disablePaymentProfile: post('/disablePaymentProfile', sends<{ paymentProfileId: number }>, gives<void>),
};
