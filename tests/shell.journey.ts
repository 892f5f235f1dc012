import type { Page } from '@playwright/test';

import { expect, fillInSignIn, signIn, signOut, test } from './world';

const placeholder = (page: Page) => page.getByTestId('placeholder').filter({ visible: true });
const press = (page: Page, move: string) => placeholder(page).getByText(move, { exact: true }).click();

test('shows five tabs, and over three of them the logo and the bag', async ({ page, world }) => {
  await signIn(page);
  const logo = page.getByTestId('header-logo-title').filter({ visible: true });
  for (const [tab, hasHeader] of [
    ['HOME', false],
    ['VISIT US', false],
    ['MEMBERSHIP', true],
    ['SHOP', true],
    ['PROFILE', true],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await expect(page.getByRole('tab', { name: tab })).toHaveAttribute('aria-selected', 'true');
    await expect(logo).toHaveCount(hasHeader ? 1 : 0);
  }

  const bag = page.getByRole('button', { name: 'Shopping bag' }).filter({ visible: true });
  for (const { count, badge } of [
    { count: 3, badge: '3' },
    { count: 0, badge: '' },
  ]) {
    await world.next({ path: '/getCartItemsCount', body: { count }, times: 9 });
    await page.goto('/shop');
    await expect(bag).toHaveText(badge);
  }
});

test('returns to the one tab bar from wherever the customer went', async ({ page }) => {
  await signIn(page);
  await press(page, 'Quiz');
  await expect(page).toHaveURL(/\/quiz\//);
  await press(page, 'Shop');
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();
  await expect(page.getByRole('tablist')).toHaveCount(1);
  await expect(page.getByTestId('header-back').filter({ visible: true })).toHaveCount(0);
});

test('goes back and forth with the browser', async ({ page }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'VISIT US' }).click();
  await press(page, 'Quiz');
  await press(page, 'Try on');
  await expect(placeholder(page)).toContainText('TryHairColorScreen');
  await page.goBack();
  await expect(page).toHaveURL(/\/quiz\//);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'VISIT US', selected: true })).toBeVisible();
  await page.goForward();
  await expect(page).toHaveURL(/\/quiz\//);
  await page.getByTestId('header-back').filter({ visible: true }).dblclick();
  await expect(page).toHaveURL(/\/tressary$/);
});

test('shows the page of the address after a reload, and over a sign-in and a sign-out', async ({ page }) => {
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  await page.goto('/');
  await press(page, 'Quiz');
  await page.reload();
  await expect(placeholder(page)).toContainText('QuizScreen');
  await page.goBack();
  await expect(tab('HOME')).toBeVisible();

  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'SIGN IN' }).click();
  await fillInSignIn(page);
  await expect(tab('HOME')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/dashboard\/account$/);
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();

  await page.goForward();
  await press(page, 'Quiz');
  await expect(page).toHaveURL(/\/quiz\//);
  await page.goBack();
  await page.goBack();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
  await page.goForward();
  await page.goForward();
  await expect(page).toHaveURL(/:\d+\/$/);
  await expect(tab('HOME')).toBeVisible();
});

test('says once that the bag could not be filled', async ({ page, world }) => {
  await signIn(page);
  await world.next({ path: '/addToCart', status: 500, body: { err: {} }, times: 2 });
  const toast = page.getByRole('alert');
  await press(page, 'Add to bag');
  await expect(toast).toHaveText(/There was an error adding the item to the bag/);
  await press(page, 'Quiz');
  await expect(placeholder(page)).toContainText('QuizScreen');
  await expect(toast).toHaveCount(1);
  await expect(toast).toHaveCount(0);

  await press(page, 'Add to bag');
  await expect(toast).toHaveCount(1);
  await press(page, 'Try on');
  await expect(toast).toHaveCount(0, { timeout: 1000 });
});

test('asks a guest to sign in before booking, and lets everybody try colors on', async ({ page }) => {
  await signIn(page);
  await signOut(page);
  await page.getByRole('tab', { name: 'HOME' }).click();
  await press(page, 'Try on');
  await expect(page.getByRole('heading', { name: 'TRY IT ON' })).toBeVisible();
  await press(page, 'Book');
  await page.getByRole('tab', { name: 'Log In' }).click();
  await fillInSignIn(page);
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
});

test('asks for the code of a screen again when it did not arrive', async ({ page }) => {
  const code = '**/screens-*.js';
  let attempts = 0;
  await page.route(code, (route) => {
    attempts += 1;
    return route.abort();
  });
  await page.goto('/login');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  expect(attempts).toBe(1);

  await page.unroute(code);
  await page.getByRole('button', { name: 'HOME' }).click();
  await expect(page.getByText('No Internet Connection')).toBeHidden();
});
