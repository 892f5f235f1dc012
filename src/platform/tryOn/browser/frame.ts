/** Red, green, blue and alpha of each pixel. */
export interface Frame {
  width: number;
  height: number;
  data: Uint8ClampedArray;
}

/** One number a pixel, from 0 to 255. It covers a whole frame, whatever its own size. */
export type Mask = Frame;
