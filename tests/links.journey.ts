import type { Page } from '@playwright/test';

import { expect, signIn, signOut, test } from './world';

/** A screen that is still to come shows its route's name and parameters. */
const screen = (page: Page, name: string) =>
  page.getByTestId('placeholder').filter({ hasText: name, visible: true });

test.describe('a customer follows', () => {
  test.beforeEach(({ page }) => signIn(page));

  test('a link to the bundles, and goes back to the tabs', async ({ page }) => {
    const bundles = /\/shopping\/category\/Bundles%20%2B%20Sets$/;
    await page.goto('/shop/bundles');
    await expect(page).toHaveURL(bundles);
    await page.reload();
    await page.getByTestId('header-back').click();
    await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  });

  test('a link to an appointment', async ({ page }) => {
    await page.goto('/appointment?appointmentId=5');
    await expect(screen(page, 'AppointmentDetailsScreen')).toContainText('"appointmentId": "5"');
    await expect(screen(page, 'AppointmentDetailsScreen')).toContainText('"fromDeepLink": "true"');
  });

  test('a link that wants to run something', async ({ page }) => {
    await page.goto('/payment-methods?onPaymentProfileSelected=x&selectedPaymentId=7');
    await expect(screen(page, 'PaymentMethodsScreen')).toContainText('"selectedPaymentId": "7"');
    await expect(screen(page, 'PaymentMethodsScreen')).not.toContainText('onPaymentProfileSelected');
  });

  test('the link to their hair color, which opens the product that matches', async ({ page }) => {
    await page.goto('/shop/hair-color');
    await expect(page.getByText('Chestnut Brown').filter({ visible: true }).first()).toBeVisible();
    await expect(page).toHaveURL(/\/product\//);
  });

  for (const { answer, opens, shows } of [
    { answer: { body: {} }, opens: 'QuizScreen', shows: '"quizKey": "advisor_v2"' },
    { answer: { status: 500 }, opens: 'DASHBOARD', shows: '{}' },
  ])
    test(`the link to their hair color without a match, which opens ${opens}`, async ({ page, world }) => {
      await world.next({ path: '/getBestColorMatch', ...answer });
      await page.goto('/shop/hair-color');
      await expect(screen(page, opens)).toContainText(shows);
    });
});

test.describe('a guest', () => {
  test.beforeEach(async ({ page }) => {
    await signIn(page);
    await signOut(page);
  });

  test('has to sign in before the gift cards open', async ({ page }) => {
    await signIn(page, 'plus', '/shopping/giftcard');
    await expect(screen(page, 'GiftCardWebviewScreen')).toBeVisible();
    await page.reload();
    await expect(screen(page, 'GiftCardWebviewScreen')).toBeVisible();
  });

  test('reads the blog in the browser', async ({ page, context }) => {
    const opened = context.waitForEvent('page');
    await page.goto('/blog/some-post');
    await expect((await opened).getByRole('heading', { level: 1 })).toHaveText(
      'Five ways to keep your color',
    );
  });

  test('keeps the quiz after a reload', async ({ page }) => {
    await page.goto('/shop/hair-color');
    await expect(screen(page, 'QuizScreen')).toBeVisible();
    await page.reload();
    await expect(screen(page, 'QuizScreen')).toBeVisible();
  });
});
