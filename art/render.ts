/*
 * Starts one Chromium page and reuses it for each picture. Inside the page the SVG becomes an
 * image, is drawn on a canvas of the wanted size and comes back as base64 text, which Node turns
 * into a Buffer. Call close() after the last render.
 */
import { chromium } from '@playwright/test';

export type Size = readonly [width: number, height: number];

/** Turns vector pictures into files: WebP for scenes, PNG for small icons. */
export async function renderer() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  return {
    async render(svg: string, [width, height]: Size, type: 'png' | 'webp') {
      const data = await page.evaluate(
        async ({ svg, width, height, type }) => {
          const image = new Image();
          image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
          await image.decode();
          const canvas = Object.assign(document.createElement('canvas'), { width, height });
          canvas.getContext('2d')!.drawImage(image, 0, 0, width, height);
          // The 0.82 is the WebP quality; PNG is lossless and ignores it. Splitting at the comma
          // drops the data URL's header.
          return canvas.toDataURL(`image/${type}`, 0.82).split(',')[1]!;
        },
        { svg, width, height, type },
      );
      return Buffer.from(data, 'base64');
    },
    close: () => browser.close(),
  };
}
