/*
 * Reads the subscription state and works out which payment method pays a subscription. That last
 * step joins two parts of the store: the subscription's payment id and the customer's payment
 * profiles.
 */
import type { RootState } from '@/data/store/state';

import { paymentProfilesSelector } from './account';

export const subscriptionStateSelector = (state: RootState) => state.subscription;
export const subscriptionSelector = (state: RootState) => state.subscription.subscription;
export const subscriptionsSelector = (state: RootState) => state.subscription.subscriptions;
export const pvPlusInterstitialDataSelector = (state: RootState) => state.subscription.pvPlusInterstitialData;
export const getSubscriptionAutoRenewalSelector = (state: RootState) =>
  state.subscription.isRenewSubscriptionWithCreditsEnabled ?? false;

/** What pays a subscription, by default the one that is being worked on: its own method, else the customer's default. */
export function subscriptionPaymentProfileSelector(
  state: RootState,
  subscription = subscriptionSelector(state),
) {
  // With a payment id only that profile will do: if it isn't among the customer's, the default is
  // not taken, but the profile that the subscription itself carries. Without an id, the default is
  // looked up first.
  const paymentId = subscription?.payment_id;
  const profile = paymentProfilesSelector(state).find(({ paymentProfileId, is_default }) =>
    paymentId ? paymentProfileId === paymentId : is_default,
  );
  return profile ?? subscription?.paymentProfile;
}
