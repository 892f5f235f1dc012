/*
 * Offers try-on in browsers that have both a camera interface and OffscreenCanvas, which the
 * workers draw on.
 */
import { loadColors } from './browser/colors';
import type { TryOnManager } from './types';

export const PerfectcorpManager: TryOnManager = {
  isAvailable: () => Boolean(navigator.mediaDevices) && typeof OffscreenCanvas !== 'undefined',
  getProducts: loadColors,
};
