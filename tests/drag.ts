import type { Locator } from '@playwright/test';

/** Drags with the mouse, from near the top of an element. */
export async function drag(from: Locator, { x = 0, y = 0 }) {
  const { mouse } = from.page();
  // Waits until it stands still.
  await from.scrollIntoViewIfNeeded();
  const box = (await from.boundingBox())!;
  const start = { x: box.x + box.width / 2, y: box.y + 10 };
  await mouse.move(start.x, start.y);
  await mouse.down();
  await mouse.move(start.x + x, start.y + y, { steps: 10 });
  await mouse.up();
}
