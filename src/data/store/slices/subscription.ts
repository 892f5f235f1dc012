import type { PlusOffer, PostponeLimits } from '@/data/api/operations/subscription';
import type { StoredSubscription, StoredSubscriptions } from '@/data/records/storedSubscription';
import { signIns } from '@/data/requests/session';
import * as requests from '@/data/requests/subscription';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface SubscriptionState {
  subscriptions: StoredSubscriptions | null;
  /** The one that the open screen works on. */
  subscription: StoredSubscription | null;
  postponeInvalidDates: Partial<PostponeLimits>;
  pvPlusInterstitialData: PlusOffer | null;
  isRenewSubscriptionWithCreditsEnabled?: boolean;
}

const MEMBERSHIPS = [
  'plenivoProPlusMembership',
  'plenivoPlusMembership',
  'plenivoColorPlusMembership',
  'plenivoProMembership',
] as const;

/** Puts what an edit brought back in its place: over a product subscription, into a membership. */
function merge(state: SubscriptionState, updated: Partial<StoredSubscription>) {
  const { id } = updated;
  if (id === undefined || id === null) return;
  const whole = updated as StoredSubscription;
  const { subscriptions } = state;

  const place = subscriptions?.active?.findIndex((held) => held.id === id) ?? -1;
  if (place >= 0) {
    subscriptions!.active[place] = whole;
    state.subscription = whole;
    return;
  }
  const membership = MEMBERSHIPS.find((name) => subscriptions?.[name]?.id === id);
  if (membership) {
    Object.assign(subscriptions![membership]!, updated);
    state.subscription = { ...state.subscription, ...whole };
    return;
  }
  if (state.subscription?.id === id) state.subscription = whole;
}

const initial: SubscriptionState = {
  subscriptions: null,
  subscription: null,
  postponeInvalidDates: {},
  pvPlusInterstitialData: null,
};

export const subscription: Slice<SubscriptionState> = {
  initial,
  signOut: 'reset',
  handlers: [
    // What a guest was told, that she has none, says nothing of the customer.
    on(signIns, () => initial),
    on(requests.getSubscriptions.success, (state, subscriptions) => {
      state.subscriptions = subscriptions;
    }),
    on([requests.getSubscriptionById.success, requests.setSubscription], (state, current) => {
      state.subscription = current;
    }),
    on(
      [
        requests.updateSubscription.success,
        requests.updateSubscriptionAddress.success,
        requests.updateSubscriptionProduct.success,
        requests.addToEveryShipment.success,
        requests.updateRefillCartItemQty.success,
        requests.removeRefillCartItem.success,
        requests.addSubscriptionPromoCode.success,
        requests.removeSubscriptionPromoCode.success,
        requests.reactivateSubscription.success,
      ],
      merge,
    ),
    on(requests.getPostponeInvalidDates.success, (state, limits) => {
      state.postponeInvalidDates = limits;
    }),
    on(requests.getPvPlusInterstitialData.success, (state, offer) => {
      state.pvPlusInterstitialData = offer;
    }),
    on(requests.getSubscriptionAutoRenewal.success, (state, { isRenewSubscriptionWithCreditsEnabled }) => {
      state.isRenewSubscriptionWithCreditsEnabled = isRenewSubscriptionWithCreditsEnabled;
    }),
    on(requests.setSubscriptionAutoRenewal, (state, isEnabled) => {
      state.isRenewSubscriptionWithCreditsEnabled = isEnabled;
    }),
  ],
};
