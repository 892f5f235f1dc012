import type { Mask } from './frame';
import { startPersonFinder } from './personFinder';
import type { Color } from './tintHair';
import { tintHair } from './tintHair';

/** Read anew for every frame. */
export interface Look {
  color?: Color;
  sparesLeftHalf?: boolean;
}

/** Rows of the picture: sharp enough for a phone's screen, and few enough to tint at the camera's pace. */
const MOST_ROWS = 540;

/**
 * Shows the camera on a canvas until the signal ends it, or fails. The picture never waits for the model: it is tinted
 * within the outline that was found last.
 */
export async function runMirror(
  canvas: HTMLCanvasElement,
  look: Look,
  signal: AbortSignal,
  onReady: () => void,
) {
  const findPerson = startPersonFinder(signal);
  const video = await openCamera(signal);
  const shape = canvas.clientWidth / canvas.clientHeight || 1;
  const frame = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true })!;
  const screen = canvas.getContext('2d')!;
  let person: Mask | undefined;

  function paint() {
    drawMirrored(video, frame, shape);
    const { width, height } = frame.canvas;
    if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
    if (!person || !look.color) return screen.drawImage(frame.canvas, 0, 0);
    if (look.sparesLeftHalf) screen.drawImage(frame.canvas, 0, 0);
    const pixels = frame.getImageData(0, 0, width, height);
    pixels.data.set(tintHair(pixels, person, look.color));
    const left = look.sparesLeftHalf ? Math.round(width / 2) : 0;
    screen.putImageData(pixels, 0, 0, left, 0, width - left, height);
  }

  const isOn = () => {
    if (!signal.aborted && !(video.srcObject as MediaStream).active) throw new Error('The camera is gone');
    return !signal.aborted;
  };
  const keepPainting = async () => {
    while (isOn()) await paced(paint);
  };
  const keepLooking = async () => {
    while (isOn()) {
      await paced(async () => {
        const isFirst = !person;
        person = await findPerson(await createImageBitmap(frame.canvas));
        if (isFirst) onReady();
      });
    }
  };
  await Promise.all([keepPainting(), keepLooking()]);
}

const FRAME_MS = 33;
const LONGEST_REST_MS = 1000;

/** Rests as long as the work took, so that a slow device keeps half its time for the controls. */
async function paced(work: () => void | Promise<void>) {
  const start = performance.now();
  await work();
  const took = performance.now() - start;
  await new Promise((resolve) =>
    setTimeout(resolve, Math.min(Math.max(took, FRAME_MS - took), LONGEST_REST_MS)),
  );
}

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

/** The middle of the camera's picture, cut to a shape (width by height). */
function drawMirrored(video: HTMLVideoElement, frame: OffscreenCanvasRenderingContext2D, shape: number) {
  const { videoWidth, videoHeight } = video;
  const rows = Math.min(videoHeight, videoWidth / shape) || 1;
  const scale = Math.min(1, MOST_ROWS / rows);
  const [width, height] = [Math.ceil(rows * shape * scale), Math.ceil(rows * scale)];
  if (frame.canvas.width !== width || frame.canvas.height !== height)
    Object.assign(frame.canvas, { width, height });
  frame.setTransform(-scale, 0, 0, scale, width / 2, height / 2);
  frame.drawImage(video, -videoWidth / 2, -videoHeight / 2);
}
