import { z } from 'zod';

import { StoredSubscription, StoredSubscriptions } from '@/data/records/storedSubscription';
import { SubscriptionDetails, Subscriptions } from '@/data/records/subscription';

import type { Account } from '../customers/accounts';
import { product } from '../products/catalogue';
import { all } from '../server/case';
import type { CasesOf } from '../server/case';

const as = 'subscriber';
const first = ({ subscriptions }: Account) => ({ subscriptionId: subscriptions[0]!.id });
const brush = product('detangling-brush').id;
const LoyaltyRule = z.object({ credit_reward: z.number(), spend_target: z.number() });

export const subscriptionCases: CasesOf<'subscription'> = {
  getSubscriptions: { as, gives: all(StoredSubscriptions, Subscriptions) },
  getSubscriptionById: { as, sends: first, gives: StoredSubscription },
  getPostponeDates: {
    as,
    sends: first,
    gives: z.object({ closeDates: z.array(z.string()), maxSkipDays: z.number() }),
  },
  shipRefillWithCart: { as, sends: first },
  updateSubscription: {
    as,
    sends: (account) => ({ ...first(account), changes: { frequency: 8 } }),
    gives: StoredSubscription,
  },
  updateRefillCartItemQty: {
    as: 'regular',
    sends: (account) => ({ ...first(account), product_id: brush, qty: 2 }),
    gives: StoredSubscription,
  },
  removeRefillCartItem: {
    as: 'regular',
    sends: (account) => ({ ...first(account), product_id: brush }),
    gives: StoredSubscription,
  },
  updateSubscriptionColor: {
    as,
    sends: (account) => ({ ...first(account), productId: product('copperleaf-6c').id }),
  },
  addSubscriptionPromoCode: {
    as,
    sends: (account) => ({ ...first(account), promoCode: 'GLOW5' }),
    gives: StoredSubscription,
  },
  removeSubscriptionPromoCode: {
    as,
    sends: (account) => ({ ...first(account), promoId: 502 }),
    gives: StoredSubscription,
  },
  reactivateSubscription: {
    as: 'leaving',
    sends: (account) => ({ ...first(account), includeAddress: false }),
    gives: StoredSubscription,
  },
  downgradeMembership: { as: 'proplus' },
  getPvPlusInterstitialData: {
    as,
    gives: z.object({
      loyaltyPrograms: z.object({ plenivoPlus: LoyaltyRule, premier: LoyaltyRule }),
      pvPlusProduct: z.object({ product: z.object({ price: z.number() }) }),
    }),
  },
  getIsSubscriptionAutoRenewalEnabled: {
    as,
    gives: z.object({ isRenewSubscriptionWithCreditsEnabled: z.boolean() }),
  },
  setSubscriptionRenewalWithCredits: { as, sends: true },
  setUseCreditsForRefillCart: { as, sends: (account) => ({ ...first(account), useCredits: true }) },
  getLoyaltyInfo: { as, gives: z.object({ loyaltyInfo: z.object({ balanceCredit: z.number() }) }) },
  getNextShipmentProductSubscription: {
    as,
    gives: z.object({ subscription: z.object({ id: z.number(), next: z.string() }) }),
  },
  getSubscriptionDetails: { as: 'proplus', sends: first, gives: SubscriptionDetails },
};
