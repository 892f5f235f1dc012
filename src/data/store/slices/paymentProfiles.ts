import type { Region, ZipCodeInfo } from '@/data/api/operations/payment';
import type { PaymentProfileRecord } from '@/data/records/payment';
import * as requests from '@/data/requests/payment';
import { needsAttention } from '@/data/selectors/paymentPredicates';
import { PAYMENT_GATEWAYS, PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface PaymentProfilesState {
  /** The billing regions of the chosen country. */
  states: Region[];
  paymentProfiles: PaymentProfileRecord[];
  zipCodeInfo: Partial<ZipCodeInfo>;
  /** A method that pays subscriptions is declined or expired. */
  paymentNeedsAttention: boolean;
}

const withAfterpayOption = (profiles: PaymentProfileRecord[]) =>
  profiles.some(({ paymentGateway }) => paymentGateway === PAYMENT_GATEWAYS.afterpay)
    ? profiles
    : [...profiles, PAYMENT_PROFILE_AFTERPAY];

const failsSubscriptions = (method: PaymentProfileRecord) =>
  needsAttention(method) && Boolean(method.subs?.length);

export const paymentProfiles: Slice<PaymentProfilesState> = {
  initial: {
    states: [],
    paymentProfiles: [],
    zipCodeInfo: {},
    paymentNeedsAttention: false,
  },
  stored: true,
  signOut: 'reset',
  handlers: [
    on(requests.getPaymentProfiles.success, (state, profiles = []) => {
      state.paymentProfiles = withAfterpayOption(profiles);
      state.paymentNeedsAttention = profiles.some(failsSubscriptions);
    }),
    on(requests.getBillingStates.success, (state, states) => {
      state.states = states;
    }),
    on(requests.zipCodeValidation.success, (state, info) => {
      state.zipCodeInfo = info;
    }),
    on(requests.addBillingInfo.success, (state, profile) => {
      if (profile.is_default) for (const other of state.paymentProfiles) other.is_default = false;
      state.paymentProfiles.push(profile);
    }),
    // Holds even when the list couldn't be read anew: whether a method may be removed depends on it.
    on(requests.updatePaymentProfileForSubscriptions.success, (state, { paymentProfileId, subIds }) => {
      const isMoved = ({ id }: { id: number }) => subIds.map(Number).includes(id);
      const moved = state.paymentProfiles.flatMap(({ subs = [] }) => subs.filter(isMoved));
      for (const method of state.paymentProfiles) {
        const kept = (method.subs ?? []).filter((subscription) => !isMoved(subscription));
        method.subs = method.paymentProfileId === paymentProfileId ? [...kept, ...moved] : kept;
      }
      state.paymentNeedsAttention = state.paymentProfiles.some(failsSubscriptions);
    }),
    on(requests.disablePaymentProfile.success, (state, { paymentProfileId }) => {
      state.paymentProfiles = state.paymentProfiles.filter(
        (each) => each.paymentProfileId !== paymentProfileId,
      );
    }),
  ],
};
