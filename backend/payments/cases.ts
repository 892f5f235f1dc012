/*
 * Describes one sample call for each payment answer: which persona makes it, what is sent and the
 * shape expected back. Where ids differ by account, the input is a function that picks them from
 * the account.
 */
import { z } from 'zod';

import { PaymentProfileRecord } from '@/data/records/payment';

import type { CasesOf } from '../server/case';

/**
 * The nonce has the form that addBillingInfo takes apart. The PayPal case reuses the rest and
 * needs only some nonce that is not empty.
 */
const billingInfo = {
  is_default: true,
  address: {
    first_name: 'Paula',
    last_name: 'Lane',
    street_1: '48 Grove St',
    city: 'New York',
    post_code: '10014',
    region: 'NY',
    isBillingAddress: true,
  },
  nonce: 'card_Discover_1117_0930',
};

export const paymentCases: CasesOf<'payment'> = {
  getPaymentProfiles: { as: 'trouble', gives: z.array(PaymentProfileRecord).min(2) },
  getBraintreeClientToken: { as: 'plus', gives: z.object({ braintreeClientToken: z.string().min(1) }) },
  getBillingStates: {
    sends: { country: 'US' },
    gives: z.array(z.object({ code: z.string().length(2) })).min(50),
  },
  addBillingInfo: { as: 'plus', sends: billingInfo, gives: PaymentProfileRecord },
  addPayPalInfo: { as: 'plus', sends: { ...billingInfo, nonce: 'paypal' }, gives: PaymentProfileRecord },
  zipCodeValidation: { sends: { zip: '10014' }, gives: z.object({ city: z.string(), state: z.string() }) },
  updatePaymentProfileForSubscriptions: {
    as: 'subscriber',
    // The subscriber's second method is the American Express card, so the call names a method
    // other than the default.
    sends: ({ paymentMethods, subscriptions }) => ({
      paymentProfileId: paymentMethods[1]!.paymentProfileId,
      subIds: [subscriptions[0]!.id],
    }),
  },
  disablePaymentProfile: {
    as: 'plus',
    // Has to be a method that pays no running subscription, or the answer is a 409.
    sends: ({ paymentMethods }) => ({ paymentProfileId: paymentMethods[1]!.paymentProfileId }),
  },
};
