import type { Page } from '@playwright/test';

import { expect, openAs, screenOf, test } from './world';

const focused = (page: Page) => page.locator(':focus');

test('a password is reset by keyboard alone, and the covered form is out of its way', async ({
  page,
  world,
}) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'Forgot Password?' }).press('Enter');
  const sheet = screenOf(page, 'ForgotPasswordScreen');
  await expect(sheet.getByLabel('Email')).toBeVisible();
  await expect(sheet.and(focused(page)).or(sheet.locator(':focus'))).toHaveCount(1);

  for (let step = 0; step < 6; step += 1) {
    await page.keyboard.press('Tab');
    await expect(screenOf(page, 'AuthenticationScreen').locator(':focus')).toHaveCount(0);
  }
  await sheet.getByLabel('Email').fill('plus@velmora.example');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/has been sent/)).toBeVisible();
  expect(await world.calls('/forgotPassword')).toHaveLength(1);
});

test('the focus follows to a new screen, and comes back to the control that opened it', async ({ page }) => {
  await openAs(page, 'new', '/shop');
  const seeAll = page.getByRole('button', { name: /see all/i }).first();
  await seeAll.press('Enter');
  await expect(screenOf(page, 'AllProductsCategoryScreen')).toBeFocused();
  await page.goBack();
  await expect(seeAll).toBeFocused();
});

test('labels keep inside their controls at twice the text size', async ({ page }) => {
  const overflowing = (selector: string) =>
    page.locator(selector).evaluateAll((controls) =>
      controls.flatMap((control) => {
        const text = [...control.querySelectorAll<HTMLElement>('[dir="auto"]')].at(-1)!;
        const { fontSize, lineHeight } = getComputedStyle(text);
        text.style.fontSize = `calc(2 * ${fontSize})`;
        text.style.lineHeight = `calc(2 * ${lineHeight})`;
        const [inner, outer] = [text.getBoundingClientRect(), text.parentElement!.getBoundingClientRect()];
        const fits =
          text.scrollWidth <= text.clientWidth + 1 && inner.bottom <= Math.min(outer.bottom, innerHeight) + 1;
        return fits ? [] : [text.textContent];
      }),
    );
  await page.goto('/login');
  await expect(page.getByRole('tab', { name: 'Sign Up' })).toBeVisible();
  expect(await overflowing('[role="tab"]')).toEqual([]);

  await openAs(page, 'plus', '/shop');
  const bag = page.getByRole('button', { name: /bag: 3/i });
  await expect(bag).toBeVisible();
  expect(await overflowing('[role="tab"], [role="button"][aria-label$=": 3"]')).toEqual([]);
});
