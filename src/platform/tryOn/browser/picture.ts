import type { Size } from './grid';

/** What the camera sees, for a worker. */
export interface Picture extends Size {
  image: VideoFrame | ImageBitmap;
}

/** A video frame spares the page's own thread all work on it, but not all browsers have them. */
export const pictureOf = async (video: HTMLVideoElement): Promise<Picture> => ({
  image: typeof VideoFrame === 'undefined' ? await createImageBitmap(video) : new VideoFrame(video),
  width: video.videoWidth,
  height: video.videoHeight,
});

export const newSheet = () => new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true })!;

export function scaled({ width, height }: Size, scale: number) {
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** Enough to find hair by, and small enough to average a camera's noise and single strands away. */
const SMALL_SIDE = 256;

export const smallSizeOf = (size: Size) => scaled(size, SMALL_SIDE / Math.max(size.width, size.height));

export function drawMirrored(sheet: OffscreenCanvasRenderingContext2D, { image }: Picture, size: Size) {
  Object.assign(sheet.canvas, size);
  sheet.setTransform(-1, 0, 0, 1, size.width, 0);
  sheet.drawImage(image, 0, 0, size.width, size.height);
}
