import type { RootState } from '@/data/store/state';

export const addressSelector = (state: RootState) => state.address;
export const defaultAddressSelector = (state: RootState) => state.address.defaultAddress;
export const paymentProfilesSelector = (state: RootState) => state.paymentProfiles.paymentProfiles;
export const paymentNeedsAttentionSelector = (state: RootState) =>
  state.paymentProfiles.paymentNeedsAttention;
