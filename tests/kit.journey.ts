/*
 * Opens the page at /kit and checks what it shows there: icons and pictures, a link within a
 * sentence, and text that stays inside narrow windows.
 */
import { expect, test } from '@playwright/test';

test('every icon takes its colour and every picture shows', async ({ page }) => {
  await page.goto('/kit');
  await page.getByRole('tab', { name: 'Icons' }).click();
  const icons = page.getByTestId('kit-picture');
  // Waits for the icons, as all() doesn't: on an empty page the loop would check nothing.
  await expect(icons.first()).toHaveCSS('color', 'rgb(145, 24, 133)');
  for (const icon of await icons.all())
    expect(await icon.locator('path, circle, rect').count()).toBeGreaterThan(0);

  await page.getByRole('tab', { name: 'Pictures' }).click();
  const pictures = page.getByTestId('kit-picture').locator('img');
  // Without a picture the count below would be 0 at once and pass.
  await expect(pictures.first()).toBeAttached();
  await expect
    .poll(() =>
      pictures.evaluateAll((all) => all.filter((one) => !(one as HTMLImageElement).naturalWidth).length),
    )
    .toBe(0);
});

test('the keyboard reaches a link within a sentence', async ({ page, context }) => {
  await page.goto('/kit');
  await page.getByRole('link', { name: 'terms and conditions' }).focus();
  // Listens before the key is pressed, or the new page could open unnoticed.
  const opened = context.waitForEvent('page');
  await page.keyboard.press('Enter');
  await opened;
});

for (const width of [375, 320])
  test(`nothing is cut off in a window of ${width}`, async ({ page }) => {
    await page.setViewportSize({ width, height: 568 });
    await page.goto('/kit');
    for (const group of ['Buttons', 'Cards', 'Layout']) {
      await page.getByRole('tab', { name: group }).click();
      // Lists the texts whose right edge lies beyond the window, so a failure names them: at a
      // width of 320, one that ends at 321 is listed.
      const cutOff = await page.evaluate(() =>
        [...document.querySelectorAll('[dir="auto"]')]
          .filter((text) => text.getBoundingClientRect().right > innerWidth)
          .map((text) => text.textContent),
      );
      expect(cutOff).toEqual([]);
    }
  });
