import { exactButton, press, tapBeside } from './controls';
import { drag } from './drag';
import { expect, test } from './world';

test.beforeEach(async ({ page }) => {
  await page.goto('/kit');
  await page.getByText('Overlays', { exact: true }).click();
});

test('shows one toast at a time, each for its own four seconds', async ({ page }) => {
  // Time stands still but for what the journey lets pass. It can only be stopped ahead of the clock, hence the minute.
  await page.clock.install({ time: 0 });
  await page.clock.pauseAt(60_000);
  const toast = page.getByTestId('toast-view');
  await press(page, 'Error');
  await page.clock.runFor(3000);
  await press(page, 'Success');
  await expect(toast).toHaveText('Changes were successfully saved.');
  await page.clock.runFor(3500);
  await expect(toast).toBeVisible();
  await page.clock.runFor(1000);
  await expect(toast).toBeHidden();

  await press(page, 'With body');
  await press(page, 'Read more');
  await page.clock.runFor(10_000);
  await expect(page.getByText('The first is due today')).toBeVisible();
  await press(page, 'With body');
  await expect(page.getByText('The first is due today')).toBeHidden();
  await press(page, 'Close');
  await expect(toast).toBeHidden();
});

test('a small control takes a touch beside it', async ({ page }) => {
  await press(page, 'Fixed warning');
  const cross = (await page.getByRole('button', { name: 'Close' }).boundingBox())!;
  await page.mouse.click(cross.x - 8, cross.y - 8);
  await expect(page.getByTestId('toast-view')).toBeHidden();
});

test.describe('bottom sheet', () => {
  test.use({ viewport: { width: 375, height: 800 } });

  test('closes by a drag of a third of its height', async ({ page }) => {
    await press(page, 'Sheet xsmall');
    const sheet = page.getByRole('dialog');
    const title = sheet.getByText('Rewards');
    const top = async () => Math.round((await title.boundingBox())?.y ?? 0);
    await expect.poll(top).toBe(600 + 16);

    await drag(title, { y: -100 });
    await drag(title, { y: 60 });
    await expect.poll(top).toBe(600 + 16);
    await drag(title, { y: 70 });
    await expect(sheet).toBeHidden();
  });

  test('keeps the keyboard inside and gives it back', async ({ page }) => {
    const opener = page.getByRole('button', { name: 'Options' });
    await opener.focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
    // Two options, then the browser's own controls, then the sheet again.
    for (let tabs = 0; tabs < 4; tabs++) await page.keyboard.press('Tab');
    await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(opener).toBeFocused();
  });
});

test('an alert that wants an answer waits for one', async ({ page }) => {
  const alert = page.getByRole('alertdialog');
  await press(page, 'Question');
  await page.mouse.click(10, 10);
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Alerts Cancel')).toBeVisible();

  await press(page, 'No way out');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  await press(page, 'Go to the store');
  await press(page, 'Notice');
  await page.mouse.click(10, 10);
  await expect(alert).toBeHidden();
});

for (const [name, title] of [
  ['Modal', 'Keep my membership'],
  ['Sheet small', 'Rewards'],
] as const) {
  test(`${name} closes by a tap beside it, not by one on it nor by the second on its button`, async ({
    page,
  }) => {
    const opener = exactButton(page, name);
    await opener.dblclick();
    const heading = page.getByText(title);
    await heading.click();
    await expect(heading).toBeVisible();
    await tapBeside(page, 180, 60);
    await expect(heading).toBeHidden();
    // What lay under the finger wasn't pressed.
    await expect(opener).toBeFocused();
  });
}
