import { version } from '@mediapipe/selfie_segmentation/package.json';

import { newSheet } from './picture';

/** Where scripts/tryOnModel.js puts the model. */
const FOLDER = `${location.origin}/try-on/${version}/`;

/** What we use of the package, whose own types only know of pages. */
interface PersonModel {
  setOptions: (options: { modelSelection: 0; useCpuInference: true }) => void;
  onResults: (listener: (results: { image: ImageBitmap; segmentationMask: ImageBitmap }) => void) => void;
  initialize: () => Promise<void>;
  send: (input: { image: OffscreenCanvas }) => Promise<void>;
}

declare const SelfieSegmentation: new (options: { locateFile: (name: string) => string }) => PersonModel;
declare const importScripts: (address: string) => void;

/** Loads the model that outlines a person, in a worker. No picture leaves the device. */
export async function startPersonFinder() {
  pretendToBeAPage();
  const locateFile = (name: string) => FOLDER + name;
  importScripts(locateFile('selfie_segmentation.js'));
  // It reports its progress as warnings.
  console.warn = () => {};

  const sheet = newSheet();
  let person = new Float32Array();
  const model = new SelfieSegmentation({ locateFile });
  model.setOptions({ modelSelection: 0, useCpuInference: true });
  model.onResults(({ image, segmentationMask }) => {
    const { width, height } = image;
    Object.assign(sheet.canvas, { width, height });
    sheet.drawImage(segmentationMask, 0, 0, width, height);
    const { data } = sheet.getImageData(0, 0, width, height);
    person = Float32Array.from({ length: width * height }, (_, pixel) => data[pixel * 4 + 3]! / 255);
    image.close();
    segmentationMask.close();
  });
  await model.initialize();

  /** How surely a person is in each pixel, from 0 to 1. */
  return async (image: OffscreenCanvas) => {
    await model.send({ image });
    return person;
  };
}

/** The package only runs on a page. This is all that it needs of one: a canvas, and a way to load a script. */
function pretendToBeAPage() {
  const scriptTag = () =>
    Object.assign(new EventTarget(), {
      src: '',
      setAttribute(name: string, value: string) {
        Object.assign(this, { [name]: value });
      },
    });
  const document = {
    addEventListener() {},
    createElement: (tag: string) => (tag === 'canvas' ? new OffscreenCanvas(1, 1) : scriptTag()),
    body: {
      appendChild(script: ReturnType<typeof scriptTag>) {
        importScripts(script.src);
        script.dispatchEvent(new Event('load'));
      },
    },
  };
  Object.assign(self, { window: self, document });
}
