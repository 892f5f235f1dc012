import type { Locator, Page } from '@playwright/test';
import { expect } from '@playwright/test';

/** Drags with the mouse, from near the top of an element. */
export async function drag(from: Locator, { x = 0, y = 0 }) {
  const { mouse } = from.page();
  await from.scrollIntoViewIfNeeded();
  // On a page that is about to slide in, it stands still too.
  await expect(from).toBeInViewport();
  // Waits until it stands still.
  await from.scrollIntoViewIfNeeded();
  const box = (await from.boundingBox())!;
  const start = { x: box.x + box.width / 2, y: box.y + 10 };
  await mouse.move(start.x, start.y);
  await mouse.down();
  await mouse.move(start.x + x, start.y + y, { steps: 10 });
  await mouse.up();
}

interface Swipe {
  /** Of each step. */
  x: number;
  y?: number;
  /** Milliseconds before each step, and before the finger lets go. The page is told these times, however long it takes. */
  pauses: number[];
  lift: number;
}

export async function swipe(page: Page, from: { x: number; y: number }, { x, y = 0, pauses, lift }: Swipe) {
  const devTools = await page.context().newCDPSession(page);
  let now = Date.now();
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', pause: number, steps?: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      timestamp: (now += pause) / 1000,
      touchPoints: steps === undefined ? [] : [{ x: from.x + steps * x, y: from.y + steps * y }],
    });
  await touch('touchStart', 0, 0);
  for (const [step, pause] of pauses.entries()) await touch('touchMove', pause, step + 1);
  await touch('touchEnd', lift);
}
