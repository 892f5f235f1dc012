/*
 * Makes a short silent film from four drawn scenes. The scenes are composed as SVG here and handed
 * to a headless Chromium page, which plays them on a canvas and records it in real time. The page
 * returns the MP4 as a list of bytes, and this process writes it to the file. Four scenes of four
 * seconds make about sixteen seconds.
 */
import { writeFileSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { inset, linear, picture } from './drawing';
import { iconAt } from './icons';
import { lettering } from './lettering';
import { figure } from './portrait';
import { rootKit, tutorial } from './scenes';
import { hairColour } from './shades';

/** How to touch up roots, for the player and the product page. Run with tsx; it takes as long as the film. */
const FILE = 'backend/site/videos/root-touch-up.mp4';
/**
 * Both the units of the scenes and the pixels of the film.
 */
const WIDTH = 640;
const HEIGHT = 360;
const PLUM = '#53284f';

/**
 * The content is painted before the pale band at the foot, so whatever reaches below 306 shows
 * only faintly behind the title.
 */
const scene = (title: string, content: string) =>
  picture(
    WIDTH,
    HEIGHT,
    `${linear('wall', [0, 0], [WIDTH, HEIGHT], [0, '#f8efe9'], [1, '#dfc4cd'])}
    <rect width="${WIDTH}" height="${HEIGHT}" fill="url(#wall)"/>${content}
    <rect y="306" width="${WIDTH}" height="54" fill="#fff" opacity=".82"/>
    ${lettering(title, WIDTH / 2, 325, { height: 16, colour: PLUM, weight: 1.1 })}`,
  );

/**
 * A figure of 400 by 500. Inset 350 wide it is 437.5 high, so its lower part runs past the frame
 * and is cut off.
 */
const customer = (style: 'bun' | 'long', dress: string) =>
  picture(400, 500, figure({ skin: '#f0c9b0', hair: hairColour('5NN'), style, dress, fine: 2, seed: 9 }));

const SCENES = [
  scene('Prepare and mix', inset(rootKit(), 130, 24, 380)),
  scene('Apply to the roots', inset(tutorial(), 0, 0, WIDTH)),
  scene(
    'Wait ten minutes',
    `${inset(customer('bun', '#f4ece4'), 20, -14, 350)}${iconAt('@phosphor-icons/core/light/clock-light.svg', 390, 70, 170, PLUM)}`,
  ),
  scene('Rinse', inset(customer('long', PLUM), 135, -20, 370)),
];

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  // The compiler names functions with a helper that the page doesn't have.
  await page.evaluate('globalThis.__name = (named) => named');
  // This function runs inside the page and can't see the constants of the module, so the scenes
  // and sizes go in as an argument.
  const film = await page.evaluate(
    async ({ scenes, width, height }) => {
      const SCENE = 4000;
      const FADE = 600;
      // Images are decoded before the recording starts, so that no frame waits for one. Twice the
      // film's size keeps them sharp while they grow.
      const images = await Promise.all(
        scenes.map(async (svg) => {
          const image = new Image();
          image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
          await image.decode();
          return createImageBitmap(image, { resizeWidth: 2 * width, resizeHeight: 2 * height });
        }),
      );
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const context = canvas.getContext('2d')!;
      const draw = (image: ImageBitmap, age: number, opacity: number) => {
        // A slow zoom from 1 to 1.04 over a scene. At the end a picture 640 wide is drawn 665.6
        // wide and starts at -12.8, so it stays centred.
        const scale = 1 + age / SCENE / 25;
        context.globalAlpha = opacity;
        context.drawImage(
          image,
          (width - width * scale) / 2,
          (height - height * scale) / 2,
          width * scale,
          height * scale,
        );
      };

      const recorder = new MediaRecorder(canvas.captureStream(24), {
        mimeType: 'video/mp4;codecs=avc1.42E01E',
        videoBitsPerSecond: 300_000,
      });
      // The recorder starts without an interval, so its data arrives when it stops.
      const pieces: Blob[] = [];
      recorder.ondataavailable = ({ data }) => pieces.push(data);
      const start = performance.now();
      recorder.start();
      await new Promise<void>((resolve) => {
        const next = () => {
          // The clock, not a count of frames, sets the pace: a slow machine drops frames but the
          // film keeps its length.
          const time = performance.now() - start;
          if (time >= SCENE * images.length) return resolve();
          const index = Math.floor(time / SCENE);
          const age = time % SCENE;
          draw(images[index]!, age, 1);
          const coming = images[(index + 1) % images.length]!;
          // The next scene fades in over the last 600 ms. At 7700 ms the second scene is 3700 ms
          // old and the third is drawn at opacity 0.5. It is drawn at age 0, so its zoom starts
          // without a jump. The last scene fades into the first, which suits a loop.
          if (age > SCENE - FADE) draw(coming, 0, (age - SCENE + FADE) / FADE);
          requestAnimationFrame(next);
        };
        next();
      });
      // The stop event comes after the last piece of data, so the film is complete once this
      // resolves.
      await new Promise((resolve) => {
        recorder.onstop = resolve;
        recorder.stop();
      });
      const bytes = new Uint8Array(await new Blob(pieces).arrayBuffer());
      // The result travels back from the page as serialised data, so the bytes go as a plain array
      // of numbers.
      return Array.from(bytes);
    },
    { scenes: SCENES, width: WIDTH, height: HEIGHT },
  );
  writeFileSync(FILE, Buffer.from(film));
  await browser.close();
}

void main();
