/*
 * Reads app settings and media objects from the store, with an empty object in place of gift
 * options, payment settings or feature flags that aren't set.
 */
import type { RootState } from '@/data/store/state';

/**
 * Shared by the selectors below, so that repeated reads of an unset value return the same
 * reference.
 */
const NOT_SET = {};

export const hideLocationPermSelector = (state: RootState) => state.misc.hideLocationPerm;
export const freeGiftOptionsSelector = (state: RootState) => state.misc.freeGiftOptions ?? NOT_SET;
export const thirdPartyPaymentsSettingsSelector = (state: RootState) =>
  state.misc.thirdPartyPaymentsSettings ?? NOT_SET;
export const featureFlagsSelector = (state: RootState) => state.misc.featureFlags ?? NOT_SET;

export const mediaObjectsSelector = (state: RootState) => state.media.mediaObjects;
