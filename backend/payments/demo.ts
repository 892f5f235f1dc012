/*
 * Makes the payment methods that each persona starts with, and adds pay-later to them when asked
 * for ways to pay. Cards are written down with months left instead of dates, and
 * createPaymentMethods turns these into dates counted from now, so a demo card stays as fresh or
 * as expired as intended.
 */
import type { PaymentProfileRecord } from '@/data/records/payment';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import type { Persona } from '../customers/persona';

/** A payment method as the back end keeps it. What depends on the day or on subscriptions is added when it is asked for. */
export type PaymentMethod = Omit<
  PaymentProfileRecord,
  'subs' | 'expiresIn' | 'displayGoodThru' | 'address'
> & {
  /** First day after a card's last month. */
  expires?: Date;
  /**
   * Optional here: without one, profileRecord shows the account's first address.
   */
  address?: PaymentProfileRecord['address'];
};

type Method = Omit<PaymentMethod, 'paymentProfileId' | 'expires'> & { monthsLeft?: number };

/**
 * Counts the current month as one: a card with 1 left is good until the end of this month, and one
 * with 0 or less has expired. The special fields come last and can replace the others.
 */
const card = (ccType: string, ccNum: string, monthsLeft: number, special: Partial<Method> = {}): Method => ({
  paymentGateway: 'braintree',
  ccType,
  ccNum,
  displayName: `${ccType} ${ccNum}`,
  monthsLeft,
  ...special,
});

const VISA = card('Visa', '4242', 26);
/**
 * By persona name. A name that is not listed gets a single Visa, so a persona without any method
 * needs an empty list here.
 */
const METHODS: Record<string, Method[]> = {
  '': [],
  new: [],
  plus: [VISA, { paymentGateway: 'paypal', displayName: 'paula.lane@velmora.example' }],
  pro: [VISA, card('MasterCard', '4444', 19)],
  subscriber: [VISA, card('American Express', '1005', -3)],
  proplus: [VISA, card('MasterCard', '4444', 19)],
  applepay: [{ paymentGateway: 'apple pay', displayName: 'Apple Pay' }, VISA],
  wallet: [
    card('MasterCard', '5454', 14, { isDeclined: true }),
    VISA,
    { paymentGateway: 'paypal', displayName: 'wanda.ellis@velmora.example' },
    { paymentGateway: 'amazon', displayName: 'Amazon Pay' },
    card('JCB', '0505', 19),
    card('Discover', '1117', 1),
  ],
  trouble: [card('MasterCard', '5454', 14, { isDeclined: true }), card('Discover', '1117', -2)],
};

export function createPaymentMethods({ name }: Persona, customerId: number, now: Date): PaymentMethod[] {
  // Copies each entry, so accounts that share VISA do not share one object. Date.UTC carries
  // months over the year: November is 10, and with 14 months left the sum of 24 in 2030 becomes
  // January 2032. Negative sums go back in the same way.
  return (METHODS[name] ?? [VISA]).map(({ monthsLeft, ...method }, index) => ({
    ...method,
    paymentProfileId: customerId * 10 + index,
    is_default: index === 0,
    expires:
      monthsLeft === undefined
        ? undefined
        : new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + monthsLeft, 1)),
  }));
}

/** Whatever can pay a subscription: pay-later needs nothing stored. */
export const waysToPay = ({ paymentMethods }: { paymentMethods: PaymentMethod[] }): PaymentMethod[] => [
  ...paymentMethods,
  PAYMENT_PROFILE_AFTERPAY,
];
