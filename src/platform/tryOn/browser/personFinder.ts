import { version } from '@mediapipe/selfie_segmentation/package.json';

import type { Mask } from './frame';

/** Where scripts/tryOnModel.js puts the model. */
const FOLDER = `/try-on/${version}/`;
/** The size that the model works at. */
const MASK_SIZE = 256;

/** The model gets a thread of its own, since one picture can take it a second. It answers each picture with a mask. */
const workerSource = (folder: string) => `
  const locateFile = (name) => ${JSON.stringify(folder)} + name;
  self.onunhandledrejection = (event) => {
    event.preventDefault();
    reportError(event.reason);
  };
  // The package only runs on a page. This is all that it needs of one: a canvas, and a way to load a script.
  const scriptTag = () => Object.assign(new EventTarget(), { setAttribute(name, value) { this[name] = value; } });
  self.window = self;
  self.document = {
    addEventListener() {},
    createElement: (tag) => (tag === 'canvas' ? new OffscreenCanvas(1, 1) : scriptTag()),
    body: {
      appendChild(script) {
        importScripts(script.src);
        script.dispatchEvent(new Event('load'));
      },
    },
  };
  importScripts(locateFile('selfie_segmentation.js'));

  // It reports its progress as warnings.
  console.warn = () => {};

  const sheet = new OffscreenCanvas(${MASK_SIZE}, ${MASK_SIZE}).getContext('2d', { willReadFrequently: true });
  const model = new SelfieSegmentation({ locateFile });
  model.setOptions({ modelSelection: 0, useCpuInference: true });
  model.onResults(({ image, segmentationMask }) => {
    sheet.globalCompositeOperation = 'copy';
    sheet.drawImage(segmentationMask, 0, 0, ${MASK_SIZE}, ${MASK_SIZE});
    image.close();
    segmentationMask.close();
    postMessage(sheet.getImageData(0, 0, ${MASK_SIZE}, ${MASK_SIZE}).data.filter((_, at) => at % 4 === 3));
  });
  const ready = model.initialize();
  self.onmessage = async ({ data: image }) => {
    await ready;
    await model.send({ image });
    image.close();
  };`;

/** Loads the model that outlines a person. It takes one picture at a time, and no picture leaves the device. */
export function startPersonFinder(signal: AbortSignal) {
  const source = new Blob([workerSource(new URL(FOLDER, location.origin).href)], { type: 'text/javascript' });
  const address = URL.createObjectURL(source);
  const worker = new Worker(address);
  let failure: Error | undefined;
  let reject = (_: Error) => {};

  worker.onerror = (event) => {
    event.preventDefault();
    reject((failure = new Error(event.message)));
  };
  signal.addEventListener('abort', () => {
    worker.terminate();
    URL.revokeObjectURL(address);
    reject((failure = signal.reason));
  });

  return (picture: ImageBitmap) =>
    new Promise<Mask>((resolve, fail) => {
      if (failure) return fail(failure);
      reject = fail;
      worker.onmessage = ({ data }) => resolve({ width: MASK_SIZE, height: MASK_SIZE, data });
      worker.postMessage(picture, [picture]);
    });
}
