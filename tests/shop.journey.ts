/*
 * Drives the shop through a real browser and checks what a customer sees on the shop tab, a
 * category grid, a type grid and a product page. `world` shapes the backend: failures are queued
 * and answers held before the step that sends the request, and the recorded calls are read
 * afterwards. The tests share nothing but the two locators below, which find product cards by test
 * id or by name.
 */
import type { Page } from '@playwright/test';

import { expect, holdBack, openAs, signOut, test } from './world';

/**
 * The test ids differ at the front and agree at the end, hence the suffix match. Cards that are in
 * the DOM but hidden stay out, so a count is of the screen in front.
 */
const cards = (page: Page) => page.locator('[data-testid$="-shop-item-component"]').filter({ visible: true });
/**
 * A string name matches part of the accessible name, so whatever a card says after the product's
 * name does not matter.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name: `Product: ${name} ` });

test('shows a few products a category, all of them on request, and none that is no longer sold', async ({
  page,
}) => {
  await page.goto('/shop');
  const hairColor = page.getByLabel('Hair Color product list');
  const treatment = page.getByLabel('Treatment product list');
  await expect(card(page, 'Onyx Black')).toBeVisible();
  // 9999 lies past the end and the browser clamps it, so the list lands on its last card whatever
  // its width.
  await hairColor.evaluate((list) => list.scrollTo({ left: 9999 }));
  await expect(hairColor.getByRole('button')).toHaveCount(8);
  await treatment.scrollIntoViewIfNeeded();
  await expect(treatment.getByText('SHAMPOO')).toHaveCount(0);

  await page.getByTestId('on-see-all-button').first().click();
  await expect(page.getByRole('heading', { name: 'Hair Color' })).toBeVisible();
  await page.getByTestId('AllProductsCategoryScreen').evaluate((list) => list.scrollTo({ top: 9999 }));
  await expect(card(page, 'Linen Blonde')).toBeVisible();
  // Playwright's visible does not mean inside the viewport, so cards scrolled out of sight count
  // towards the 12 as well.
  await expect(cards(page)).toHaveCount(12);
});

test('opens the page of a type with one product, and the grid of one with several', async ({ page }) => {
  await page.goto('/shop');
  await card(page, 'Root Touch-Up').click();
  await expect(page).toHaveURL(/\/product\//);
  await page.goBack();
  await card(page, 'Gray Concealer').click();
  await expect(page).toHaveURL(/\/shopping\/norvessa/);
  await expect(cards(page)).not.toHaveCount(1);
});

test('stays where the customer went while the products of a type were looked up', async ({ page, world }) => {
  await page.goto('/shop');
  // Held before the tap, the lookup is still open when the customer moves to her profile;
  // `answer()` then lets it through too late to matter.
  const answer = await holdBack(page, '/getProductsByType');
  await card(page, 'Gray Concealer').click();
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  answer();
  await expect.poll(async () => (await world.calls('/getProductsByType'))[0]?.status).toBe(200);
  // A navigation that must not happen gives nothing to wait for. The pause gives the late answer
  // time to do harm before the profile is checked.
  await page.waitForTimeout(300);
  await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
});

test('takes a double tap for one', async ({ page }) => {
  await page.goto('/shop');
  await page.getByText('SEE ALL').first().dblclick();
  await expect(page.getByRole('heading', { name: 'Hair Color' })).toBeVisible();
  // Leaves the second click time to open another screen, which the end-anchored address below
  // would then show.
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/\/shopping\/category\/Hair%20Color$/);
});

test('tries again after a failure', async ({ page, world }) => {
  // The app asks as it starts, and the shop again if that fails.
  await world.next({ path: '/getShopProducts', status: 500, times: 2 });
  await page.goto('/shop');
  await expect(page.getByText('This content is having a bad hair day.')).toBeVisible();
  // Going off and on again makes the browser report a restored connection. Both queued failures
  // are used up by then, so the next request succeeds without a button being pressed.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(card(page, 'Onyx Black')).toBeVisible();
});

test('has got over a failure when the customer comes back', async ({ page, world }) => {
  await world.next({ path: '/getShopProducts', status: 500, times: 2 });
  await page.goto('/shop');
  // No connection event helps here: leaving the tab and returning has to be enough to ask again.
  await page.getByRole('button', { name: 'HOME' }).click();
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect(card(page, 'Onyx Black')).toBeVisible();
});

test('says so when a link asks for products that cannot be had', async ({ page, world }) => {
  await world.next({ path: '/getProductsByType', status: 500 });
  await page.goto('/shopping/norvessa');
  await expect(page.getByText('This content is having a bad hair day.')).toBeVisible();
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(cards(page)).not.toHaveCount(0);
});

test('lists what a link asks for, two products in a row', async ({ page }) => {
  await page.goto('/shop/root-touch-up');
  const [left, right] = [card(page, 'Norvessa Ebony'), card(page, 'Norvessa Dark Brown')];
  // `boundingBox` reads the layout at once and does not wait for it, so the second card has to be
  // there first.
  await expect(right).toBeVisible();
  expect(await left.boundingBox()).toMatchObject({ x: 16, width: 167.5 });
  // The row adds up: 16 + 167.5 + a gap of 8 = 191.5, and 191.5 + 167.5 = 359, which leaves the
  // same margin of 16 on a width of 375.
  expect(await right.boundingBox()).toMatchObject({ x: 191.5, width: 167.5 });
});

test('still sells after a customer has signed out', async ({ page }) => {
  await openAs(page);
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect(card(page, 'Onyx Black')).toBeVisible();
  await signOut(page);
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect(card(page, 'Onyx Black')).toBeVisible();
});

test('leads who came by a link to sign-up before anything goes into a bag', async ({ page, world }) => {
  await page.goto('/product/silk-mask');
  await page.getByTestId('pdp-buy-now-button').click();
  await expect(page.getByRole('tab', { name: 'Sign Up', selected: true })).toBeVisible();
  // Read after the sign-up tab has opened, when the tap has had its effect.
  expect(await world.calls('/addToCart')).toEqual([]);
});
