import type { Size } from './grid';

/** Red, green, blue and alpha of each pixel. */
export interface Frame extends Size {
  data: Uint8ClampedArray;
}
