import type { Region, ZipCodeInfo } from '@/data/api/operations/payment';
import type { PaymentProfileRecord } from '@/data/records/payment';
import * as requests from '@/data/requests/payment';
import type { DropInResult } from '@/platform/cardDropIn';
import { PAYMENT_GATEWAYS, PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface PaymentProfilesState {
  /** The billing regions of the chosen country. */
  states: Region[];
  paymentProfiles: PaymentProfileRecord[];
  /** What the customer entered, while its billing address is still to come. */
  braintreePaymentMethodInfo: Partial<DropInResult>;
  zipCodeInfo: Partial<ZipCodeInfo>;
  /** A method that pays subscriptions is declined or expired. */
  paymentNeedsAttention: boolean;
  lastPaymentProfile: PaymentProfileRecord | null;
}

const withAfterpayOption = (profiles: PaymentProfileRecord[]) =>
  profiles.some(({ paymentGateway }) => paymentGateway === PAYMENT_GATEWAYS.afterpay)
    ? profiles
    : [...profiles, PAYMENT_PROFILE_AFTERPAY];

const failsSubscriptions = ({ isDeclined, expiresIn, subs }: PaymentProfileRecord) =>
  (isDeclined === true || (expiresIn ?? 0) < 0) && Boolean(subs?.length);

export const paymentProfiles: Slice<PaymentProfilesState> = {
  initial: {
    states: [],
    paymentProfiles: [],
    braintreePaymentMethodInfo: {},
    zipCodeInfo: {},
    paymentNeedsAttention: false,
    lastPaymentProfile: null,
  },
  // The drop-in's result is as good as the card itself.
  stored: { except: ['braintreePaymentMethodInfo'] },
  signOut: 'reset',
  handlers: [
    on(requests.getPaymentProfiles.success, (state, profiles = []) => {
      state.paymentProfiles = withAfterpayOption(profiles);
      state.paymentNeedsAttention = profiles.some(failsSubscriptions);
    }),
    on(requests.getBillingStates.success, (state, states) => {
      state.states = states;
    }),
    on(requests.addPaymentMethod.success, (state, result) => {
      state.braintreePaymentMethodInfo = result;
    }),
    on(requests.resetBraintreePaymentMethodInfo, (state) => {
      state.braintreePaymentMethodInfo = {};
    }),
    on(requests.zipCodeValidation.success, (state, info) => {
      state.zipCodeInfo = info;
    }),
    on(requests.addBillingInfo.success, (state, profile) => {
      state.lastPaymentProfile = profile;
      state.paymentProfiles.push(profile);
      state.braintreePaymentMethodInfo = {};
    }),
    on(requests.updatePaymentProfileForSubscriptions.success, (state) => {
      state.paymentNeedsAttention = false;
    }),
    on(requests.resetLastPaymentProfile, (state) => {
      state.lastPaymentProfile = null;
    }),
  ],
};
