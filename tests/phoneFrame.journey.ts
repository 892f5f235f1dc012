import { expect, test } from '@playwright/test';

test.use({ viewport: { width: 1280, height: 900 } });

test('stands in a phone-sized frame at the same address on a wide window, and runs only there', async ({
  page,
}) => {
  await page.goto('/kit?os=ios');
  const phone = page.frameLocator('iframe');
  await expect(phone.getByText('Buttons', { exact: true })).toBeVisible();
  await expect(page.getByText('Buttons', { exact: true })).toBeHidden();
  expect(page.frames()[1]?.url()).toBe(page.url());
  expect(await page.locator('iframe').boundingBox()).toMatchObject({ width: 375, height: 812 });
});
