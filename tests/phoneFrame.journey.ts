/*
 * Checks that a wide window shows the app inside an iframe of phone size, and that address,
 * history and reload work across page and frame.
 */
import { expect, test } from './world';

test.use({ viewport: { width: 1280, height: 900 }, hasTouch: false });

test('stands in a phone-sized frame at the same address on a wide window, and runs only there', async ({
  page,
}) => {
  await page.goto('/kit?os=ios');
  const phone = page.frameLocator('iframe');
  await expect(phone.getByText('Buttons', { exact: true })).toBeVisible();
  // A search on the page doesn't look into iframes, so this proves that the app isn't drawn a
  // second time outside the frame.
  await expect(page.getByText('Buttons', { exact: true })).toBeHidden();
  // The first frame is the page itself, the second the iframe.
  expect(page.frames()[1]?.url()).toBe(page.url());
  expect(await page.locator('iframe').boundingBox()).toMatchObject({ width: 375, height: 812 });
});

test('stands in the frame on a low window too', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 560 });
  await page.goto('/');
  await expect(page.frameLocator('iframe').getByRole('tab', { name: 'HOME' })).toBeVisible();
  // The window is lower than 812, so the frame shrinks to its 560.
  expect(await page.locator('iframe').boundingBox()).toMatchObject({ width: 375, height: 560 });
});

test('shows in the window where she is, through back, forth and a reload', async ({ page }) => {
  // Finds a tab only while it is selected.
  const open = (name: string) => page.frameLocator('iframe').getByRole('tab', { name, selected: true });
  await page.goto('/');
  await page.frameLocator('iframe').getByRole('tab', { name: 'SHOP' }).click();
  await expect(page).toHaveURL('/shop');
  await page.goBack();
  await expect(open('HOME')).toBeVisible();
  await expect(page).toHaveURL('/');
  await page.goForward();
  await expect(open('SHOP')).toBeVisible();
  await page.reload();
  await expect(open('SHOP')).toBeVisible();
  await page.goBack();
  await expect(open('HOME')).toBeVisible();
  await expect(page).toHaveURL('/');
});
