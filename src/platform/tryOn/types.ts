import type { Ref } from 'react';

export interface TryOnEffect {
  guid: string;
  productGuid?: string;
}

export interface TryOnProduct {
  guid: string;
  /** The SDK spells it so. */
  customerIndo?: string;
}

export interface TryOnManager {
  /** Whether this build can show a live picture at all. */
  isAvailable: () => boolean;
  getProducts: () => Promise<TryOnProduct[]>;
}

export interface CameraHandle {
  applyEffect: (effect: TryOnEffect) => void;
  removeAllEffects: () => void;
  takePhoto: () => void;
  /** For good: only a new view starts it again. */
  stopCamera: () => void;
}

export interface PerfectcorpCameraViewProps {
  ref: Ref<CameraHandle>;
  /** Leaves the left half of the picture as it is. */
  isComparatorPaneVisible: boolean;
  /** The browser's form tells when it can't go on, and whether it makes out any hair; the native view tells nothing. */
  onFailure: () => void;
  onLook: (isHairFound: boolean) => void;
}
