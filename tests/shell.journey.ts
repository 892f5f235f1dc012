/*
 * Checks the frame around the screens: tabs, header, browser history, messages and the loading of
 * screen code. Most tests open a product from the shop tab and then move on or back, comparing the
 * address with the selected tab. Where timing matters, a helper is set up before the action and
 * hands back a function that lets the held traffic through.
 */
import type { Page, Route } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import { button, headerBack } from './controls';
import { expect, fillInSignIn, holdBack, intercept, openAs, screenOf, test } from './world';

// The Visit us tab would ask for the position.
test.use(IN_THE_CITY);

// Else the try-on would ask for it.
test.use({ allowed: [['notifications', 'camera'], { scope: 'test' }] });

const COUNT = '**/api/getCartItemsCount*';

async function openProduct(page: Page) {
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await button(page, 'Product: Onyx Black ').first().click();
  // Waiting for the address makes sure that the product has its own history entry before a caller
  // goes back or reloads.
  await expect(page).toHaveURL(/\/product\//);
}

async function tryOn(page: Page) {
  await button(page, 'See More Colors').click();
  await expect(screenOf(page, 'TryHairColorScreen')).toBeVisible();
}

test('shows five tabs, and over three of them the logo and the bag', async ({ page }) => {
  await openAs(page);
  // Tabs visited before may stay in the document, so hidden logos are left out of the count.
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
    { count: 7, badge: '7' },
    { count: 0, badge: '' },
  ]) {
    // The second round adds another route for the same pattern. Playwright asks the newest one
    // first, so the count is then 0 and no longer 7.
    await page.route(COUNT, (route) => route.fulfill({ json: { count, items: [] } }));
    // Until the count has come the bag is without a badge anyway.
    await Promise.all([page.waitForResponse(COUNT), page.goto('/shop')]);
    // An empty string must match the whole text, so a badge showing "0" would fail.
    await expect(bag).toHaveText(badge);
  }
});

test('returns to the one tab bar from wherever the customer went', async ({ page, world }) => {
  await openAs(page);
  // The product cannot be loaded, which brings up the screen whose button leads home.
  await world.next({ path: '/getProductByCode', status: 500 });
  await openProduct(page);
  await page.getByTestId('back-home-button').filter({ visible: true }).click();
  await expect(page.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
  // A second tab bar would mean that home had been opened on top of the old one.
  await expect(page.getByRole('tablist')).toHaveCount(1);
  await expect(headerBack(page)).toHaveCount(0);
});

test('goes back and forth with the browser', async ({ page }) => {
  await openAs(page);
  await openProduct(page);
  await tryOn(page);
  await page.goBack();
  await expect(page).toHaveURL(/\/product\//);
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();
  await page.goForward();
  await expect(page).toHaveURL(/\/product\//);
  // The double click may go back one step only, from the product to the shop and not beyond it.
  await headerBack(page).dblclick();
  await expect(page).toHaveURL(/\/shop$/);
});

test('shows the page of the address after a reload, and over a sign-in and a sign-out', async ({ page }) => {
  const tab = (name: string) => page.getByRole('tab', { name, selected: true });
  await page.goto('/');
  await openProduct(page);
  await page.reload();
  await expect(screenOf(page, 'PDPScreen')).toBeVisible();
  // The reload must not lose the way back: the shop still lies before the product.
  await page.goBack();
  await expect(tab('SHOP')).toBeVisible();

  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'SIGN IN' }).click();
  await fillInSignIn(page);
  await expect(tab('HOME')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/\/dashboard\/account$/);
  // The account page is reached again through history and must show the state after the sign-in,
  // not the guest's button it had when it was left.
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();

  await page.goForward();
  await openProduct(page);
  // From the product, three steps lead back to the account page, where the log-out button is.
  for (let steps = 0; steps < 3; steps += 1) await page.goBack();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
  for (let steps = 0; steps < 3; steps += 1) await page.goForward();
  // Address and selected tab are checked together, since one could follow the history without the
  // other.
  await expect(page).toHaveURL(/\/shop$/);
  await expect(tab('SHOP')).toBeVisible();
});

test('says once that the bag could not be filled', async ({ page, world }) => {
  await openAs(page);
  await openProduct(page);
  // Two refusals are ordered, one for each use of failToAdd below.
  await world.next({ path: '/addToCart', status: 500, body: { err: {} }, times: 2 });
  const toast = page.getByRole('alert');
  /** The refusal arrives when the customer is back on the product page. */
  const failToAdd = async () => {
    // The hold must be in place before the item is added; otherwise the refusal could arrive while
    // the customer is still on the way back.
    const refuse = await holdBack(page, '/addToCart');
    await button(page, /^BUY NOW/).click();
    await screenOf(page, 'PurchasePanelScreen').getByText('One Time Order').click();
    await button(page, 'ADD TO BAG').click();
    await expect(screenOf(page, 'CrossSellScreen')).toBeVisible();
    await page.goBack();
    // Each step back is confirmed before the next, so that the refusal meets the product page and
    // not a screen in between.
    await expect(screenOf(page, 'PurchasePanelScreen')).toBeVisible();
    await page.goBack();
    await expect(button(page, 'See More Colors')).toBeVisible();
    refuse();
    await expect(toast).toHaveText(/There was an error adding the item to the bag/);
  };

  await failToAdd();
  await button(page, /^BUY NOW/).click();
  await expect(screenOf(page, 'PurchasePanelScreen')).toBeVisible();
  // The message must survive the opening of the purchase panel without appearing twice, and then
  // vanish by itself.
  await expect(toast).toHaveCount(1);
  await expect(toast).toHaveCount(0);

  await page.goBack();
  await failToAdd();
  await button(page, 'See More Colors').click();
  // One second is allowed here, so that the message has to go because of the new screen and not
  // merely because its time has run out.
  await expect(toast).toHaveCount(0, { timeout: 1000 });
});

test('asks a guest to sign in before buying, and lets everybody try colors on', async ({ page }) => {
  await page.goto('/');
  await openProduct(page);
  await button(page, 'TRY IT ON').click();
  await expect(page.getByRole('heading', { name: 'TRY IT ON' })).toBeVisible();
  await page.goBack();
  // Trying on worked without an account; buying must bring up the log-in first.
  await button(page, /^BUY NOW/).click();
  await page.getByRole('tab', { name: 'Log In' }).click();
  await fillInSignIn(page);
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
});

test('asks for the code of a screen again when it did not arrive', async ({ page }) => {
  let attempts = 0;
  const refuse = (route: Route) => {
    attempts += 1;
    return route.abort();
  };
  // Every request for the screen code is aborted, without limit, until letThrough is called.
  const letThrough = await intercept(page, '**/screens-*.js', refuse, Infinity);
  await page.goto('/login');
  await expect(page.getByText('No Internet Connection')).toBeVisible();
  // A slow start asks once more by itself, for later screens.
  expect(attempts).toBeLessThanOrEqual(2);

  // The code has to be reachable again before the button is pressed, as that press starts the new
  // attempt.
  letThrough();
  await page.getByRole('button', { name: 'HOME' }).click();
  await expect(page.getByText('No Internet Connection')).toBeHidden();
});
