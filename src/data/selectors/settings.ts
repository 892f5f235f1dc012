import type { RootState } from '@/data/store/state';

export const featureFlagsSelector = (state: RootState) => state.misc.featureFlags;
export const mediaObjectsSelector = (state: RootState) => state.media.mediaObjects;
