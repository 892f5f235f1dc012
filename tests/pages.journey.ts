import type { Locator } from '@playwright/test';

import { toast } from './controls';
import { drag, swipe } from './drag';
import { expect, test } from './world';

test.beforeEach(async ({ page }) => {
  await page.goto('/kit');
});

test('a product picture opens full screen where it was tapped', async ({ page }) => {
  await page.getByText('Pages', { exact: true }).click();
  await expect(page.getByText('1 PHOTO', { exact: true })).toBeVisible();
  const slider = page.getByTestId('image-slider').filter({ hasText: '3 PHOTOS' });
  await drag(slider, { x: -200 });
  await drag(slider, { x: -200 });
  // A drag is no tap.
  await expect(page.getByRole('dialog')).toBeHidden();
  await slider.getByRole('button', { name: '3/3' }).click();

  const viewer = page.getByRole('dialog');
  await expect(viewer.getByText('3/3')).toBeVisible();
  await drag(viewer.locator('img').last(), { x: 200 });
  await expect(viewer.getByText('2/3')).toBeVisible();
  await viewer.getByRole('button', { name: 'Close' }).click();
  await expect(viewer).toBeHidden();
});

test('a finger turns a page by the way or the speed of its swipe', async ({ page }) => {
  await page.getByText('Pages', { exact: true }).click();
  const slider = page.getByTestId('image-slider').filter({ hasText: '3 PHOTOS' });
  await slider.getByRole('button', { name: '1/3' }).click();
  const viewer = page.getByRole('dialog');
  await expect(viewer.getByText('1/3')).toBeVisible();

  const swipes = [
    // A busy browser reports moves in bursts.
    { x: -20, pauses: [11, 17, 14, 10, 10, 12, 13, 54, 2, 15], lift: 2, shown: '2/3' },
    // A short way counts if it was a flick, but not if the finger rested before it let go, or began by going down.
    { x: -20, pauses: [8, 8, 8, 8], lift: 300, shown: '2/3' },
    { x: -40, y: 40, pauses: [8, 8, 8, 8], lift: 2, shown: '2/3' },
    { x: 20, pauses: [8, 8, 8, 8], lift: 2, shown: '1/3' },
  ];
  for (const { shown, ...how } of swipes) {
    await swipe(page, { x: 250, y: 400 }, how);
    await expect(viewer.getByText(shown)).toBeVisible();
  }
});

test('a video opens over the screen and closes once', async ({ page }) => {
  await page.getByText('Pages', { exact: true }).click();
  for (const times of [1, 2]) {
    await page.getByRole('button', { name: 'Watch full tutorial' }).click();
    await expect(page.getByRole('dialog').locator('video')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText(`Watched ${times} times`)).toBeVisible();
  }
});

test('a carousel moves on by itself only where it is told to', async ({ page }) => {
  await page.clock.install();
  await page.getByText('Pages', { exact: true }).click();
  const moving = page.getByTestId('moving');
  const still = page.getByTestId('still');
  await still.scrollIntoViewIfNeeded();
  for (const card of ['Gloss', 'Blowout', 'Balayage']) {
    await page.clock.runFor(4500);
    await expect(moving.getByText(card)).toBeInViewport();
    await expect(still.getByText('Balayage')).toBeInViewport();
  }
  await drag(still, { x: -150 });
  await page.clock.runFor(500);
  await expect(still.getByText('Gloss')).toBeInViewport();
});

test('a carousel that the customer holds does not move on by itself', async ({ page }) => {
  await page.clock.install();
  await page.getByText('Pages', { exact: true }).click();
  const moving = page.getByTestId('moving');
  await moving.scrollIntoViewIfNeeded();
  const { x, y } = (await moving.boundingBox())!;
  await page.mouse.move(x + 200, y + 30);
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 30, { steps: 5 });
  await page.clock.runFor(4500);
  await page.mouse.move(x + 40, y + 30, { steps: 5 });
  await page.mouse.up();
  await page.clock.runFor(500);
  await expect(moving.getByText('Gloss')).toBeInViewport({ ratio: 1 });
});

test('a mouse pulls a list sideways without pressing its cards', async ({ page }) => {
  await page.getByText('Pages', { exact: true }).click();
  const card = page.getByText('Radiant Gloss').first();
  await drag(card, { x: -150 });
  await expect(page.getByText('Color Kit').first()).toBeInViewport();
  await expect(page.getByText('Tapped')).toBeHidden();
  await page.getByText('Color Kit').first().click();
  await expect(page.getByText('Tapped Color Kit')).toBeVisible();
});

test('a failed refresh ends, with one error', async ({ page, world }) => {
  await page.getByText('Screens', { exact: true }).click();
  const list = page.getByTestId('bound-to-request');
  await list.scrollIntoViewIfNeeded();
  await expect.poll(async () => (await world.calls('/getCartItemsCount')).length).toBe(1);

  await world.next({ path: '/getCartItemsCount', status: 500, body: { err: { message: 'Try later' } } });
  await drag(list, { y: 150 });
  await expect(toast(page)).toHaveText('Try later');
  const refresh = page.getByLabel('Refresh').first();
  await expect(refresh).toHaveAttribute('aria-busy', 'false');
  expect(await world.calls('/getCartItemsCount')).toHaveLength(2);

  await refresh.focus();
  await page.keyboard.press('Enter');
  await expect.poll(async () => (await world.calls('/getCartItemsCount')).length).toBe(3);
});

test('lists behind the tabs keep step with the visible one', async ({ page }) => {
  await page.getByText('Screens', { exact: true }).click();
  const products = page.getByTestId('list-products').first();
  const services = page.getByTestId('list-services').first();
  const offsetOf = (list: Locator) => list.evaluate((element) => element.scrollTop);
  await products.scrollIntoViewIfNeeded();
  const productsTab = page.getByRole('tab', { name: 'Products' }).first();
  await expect(productsTab).toHaveAttribute('aria-selected', 'true');
  // Nobody is read what lies behind another tab.
  const read = await page.getByText('Pull to refresh').locator('../..').ariaSnapshot();
  expect(read).toContain('Products Row 1');
  expect(read).not.toContain('Services Row 1');

  await products.evaluate((element) => (element.scrollTop = 120));
  await expect.poll(() => offsetOf(services)).toBe(120);
  await products.evaluate((element) => (element.scrollTop = 500));
  await expect.poll(() => offsetOf(services)).toBe(200);

  await page.getByRole('tab', { name: 'Services' }).first().click();
  await drag(services.getByText('Services Row 5', { exact: true }), { x: 200 });
  await expect(productsTab).toHaveAttribute('aria-selected', 'true');
  // The tab before it is disabled.
  await drag(products.getByText('Products Row 15', { exact: true }), { x: 200 });
  await expect(productsTab).toHaveAttribute('aria-selected', 'true');
});

test('a screen that failed tries again when the internet is back', async ({ page, context }) => {
  await page.getByText('Screens', { exact: true }).click();
  const retries = page.getByText(/retried \d times/);
  await expect(retries).toContainText('0');
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(retries).not.toContainText('0');
});
