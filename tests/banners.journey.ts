/*
 * Drives the rotating messages of the kit and shop pages in a browser. It covers their turns and
 * their reported taps, the buttons that a message carries, and the height that has to survive a
 * covering screen.
 */
import { bodiesOf, expect, openAs, test } from './world';

test('messages take turns, and a tap on a link is reported and opens it', async ({ page, world }) => {
  await openAs(page);
  // Installed before the page loads, so that the timers the page starts obey runFor and do not run
  // in real time.
  await page.clock.install();
  await page.goto('/kit');
  await page.getByRole('tab', { name: 'Messages' }).click();
  const banners = page.getByTestId('rotating-banners').first();
  const links = banners.getByRole('link');
  await expect(links.nth(0)).toBeInViewport();
  await expect(links.nth(1)).not.toBeInViewport();

  await page.clock.runFor(5000);
  await expect(links.nth(1)).toBeInViewport();
  await expect(links.nth(0)).not.toBeInViewport();
  await links.nth(1).click();
  // The report may arrive after the click returns, so the log is polled. The index counts from
  // zero: 1 is the second message.
  await expect
    .poll(async () => JSON.stringify(await bodiesOf(world, '/events')))
    .toMatch(/Banner - Clicked.*"bannerIndex":1/);

  // The tap has not stopped the turns, and after the second message comes the first again.
  await page.clock.runFor(5000);
  await expect(links.nth(0)).toBeInViewport();
});

test('a message has two buttons or none', async ({ page }) => {
  await page.goto('/kit');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await expect(page.getByRole('button', { name: 'Join' })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'More' })).toHaveCount(1);
  await expect(page.getByRole('button', { name: 'Never' })).toHaveCount(0);
});

test('messages keep their height while another screen covers them', async ({ page }) => {
  await page.goto('/shop');
  const banner = page.getByTestId('rotating-banners').first();
  const height = async () => (await banner.boundingBox())?.height;
  await expect.poll(height).toBe(60);
  await page.getByRole('button', { name: 'Shopping bag' }).click();
  await expect(banner).toBeHidden();
  await page.goBack();
  await expect(banner).toBeVisible();
  expect(await height()).toBe(60);
});
