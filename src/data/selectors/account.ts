/*
 * Reads addresses and payment methods from the store. The plain selectors hand out what is stored,
 * while the derived lists go through createSelector: they are new arrays, and without its memory
 * each call would look like a change to its subscribers.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/data/store/state';

import { listedMethods } from './paymentPredicates';
import { thirdPartyPaymentsSettingsSelector } from './settings';

export const addressSelector = (state: RootState) => state.address;
export const defaultAddressSelector = (state: RootState) => state.address.defaultAddress;
export const paymentProfilesSelector = (state: RootState) => state.paymentProfiles.paymentProfiles;
export const paymentNeedsAttentionSelector = (state: RootState) =>
  state.paymentProfiles.paymentNeedsAttention;
export const billingStatesSelector = (state: RootState) => state.paymentProfiles.states;

/**
 * Until there are settings, listedMethods gets undefined for the Afterpay switch.
 */
export const listedPaymentMethodsSelector = createSelector(
  [paymentProfilesSelector, thirdPartyPaymentsSettingsSelector],
  (methods, { settings }) => listedMethods(methods, settings?.afterpayActiveMobile),
);

/** What any method pays, also one that isn't listed. */
export const linkedSubscriptionsSelector = createSelector([paymentProfilesSelector], (methods) =>
  methods.flatMap(({ subs = [] }) => subs),
);
