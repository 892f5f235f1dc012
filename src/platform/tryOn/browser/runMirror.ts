import type { Hair } from './findHair';
import type { TintQuestion } from './hairTinter.worker';
import type { Picture } from './picture';
import { pictureOf } from './picture';
import { startThread } from './thread';
import type { Color } from './tones';

/** Read anew for every picture. */
export interface Look {
  color?: Color;
  sparesLeftHalf?: boolean;
  /** Called once, when the canvas shows a picture as large as the camera's. */
  onFullSize?: () => void;
}

/** Hair that was lost is tinted again once it stays in sight: a hand that moves in it would make the shade flash. */
const STEADY_MS = 1000;
/** Rows or columns that a phone's screen needs of a picture, whichever are fewer. */
const PREVIEW_SIDE = 540;

/**
 * Shows the camera on a canvas until the signal ends it, or fails. Pictures never wait for the hair to be found: they are
 * tinted where it was last seen, moved along with the head.
 */
export async function runMirror(
  canvas: HTMLCanvasElement,
  look: Look,
  signal: AbortSignal,
  onLook: (isHairFound: boolean) => void,
) {
  const finder = startThread<{ picture: Picture }, Hair | undefined>(
    new Worker(require.unstable_resolveWorker('./hairFinder.worker')),
    signal,
  );
  const tinter = startThread<TintQuestion, ImageBitmap | undefined>(
    new Worker(require.unstable_resolveWorker('./hairTinter.worker')),
    signal,
  );
  const screen = canvas.getContext('bitmaprenderer')!;
  let hair: Hair | undefined;
  let lostAt = -Infinity;

  async function find(picture: Picture) {
    const found = await finder.ask({ picture });
    if (!found) lostAt = performance.now();
    hair = performance.now() - lostAt > STEADY_MS ? found : undefined;
    onLook(Boolean(hair));
  }

  async function show(picture: Picture) {
    const { color, sparesLeftHalf, onFullSize } = look;
    const scale = onFullSize ? 1 : Math.min(1, PREVIEW_SIDE / Math.min(picture.width, picture.height));
    const tinted = await tinter.ask({ picture, scale, hair, color, sparesLeftHalf });
    // Until the hair is found anew, a picture that stands is better than one with the shade beside the head.
    if (!tinted) return;
    const { width, height } = tinted;
    if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
    screen.transferFromImageBitmap(tinted);
    if (onFullSize) look.onFullSize = undefined;
    onFullSize?.();
  }

  async function run() {
    const video = await openCamera(signal);
    const keepOn = async (work: (picture: Picture) => Promise<void>) => {
      while (!signal.aborted) {
        if (!(video.srcObject as MediaStream).active) throw new Error('The camera is gone');
        const next = performance.now() + FRAME_MS;
        await work(await pictureOf(video));
        await new Promise((resolve) => setTimeout(resolve, next - performance.now()));
      }
    };
    await Promise.all([keepOn(find), keepOn(show)]);
  }
  await Promise.race([run(), finder.failure, tinter.failure]);
}

const FRAME_MS = 33;

async function openCamera(signal: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user', height: 720 } });
  const stop = () => stream.getTracks().forEach((track) => track.stop());
  // The customer may have left while the camera was starting.
  if (signal.aborted) stop();
  signal.throwIfAborted();
  signal.addEventListener('abort', stop);

  const video = Object.assign(document.createElement('video'), {
    srcObject: stream,
    muted: true,
    playsInline: true,
  });
  await video.play();
  return video;
}
