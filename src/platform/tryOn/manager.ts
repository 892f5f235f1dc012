import { UIManager } from 'react-native';

import { nativeModule } from '../nativeModule';

import type { TryOnManager } from './types';

export const NATIVE_VIEW = 'PerfectcorpView';

const linked = () => nativeModule<Pick<TryOnManager, 'getProducts'>>('PerfectcorpManager');

/** Without the SDK there is no live try-on on a phone: the camera module hands out no frames to work on. */
export const PerfectcorpManager: TryOnManager = {
  isAvailable: () => Boolean(linked()) && UIManager.hasViewManagerConfig(NATIVE_VIEW),
  getProducts: async () => (await linked()?.getProducts()) ?? [],
};
