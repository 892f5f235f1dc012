/*
 * Drives the buying side of the product page: price and quantity, stock, sign-up, subscriptions
 * and loading. Pages open either directly as a guest or through openAs as a certain customer,
 * whose state decides which button is offered. What was bought or changed is read from the
 * recorded calls, where an empty list shows that nothing was sent.
 */
import type { Page } from '@playwright/test';

import { button, toast } from './controls';
import { bodiesOf, expect, holdBack, openAs, test } from './world';

const quantity = (page: Page) => page.getByTestId('product-change-quantity').getByRole('combobox');

test('the price follows the quantity, and says what a subscription saves', async ({ page }) => {
  await page.goto('/product/silk-mask');
  await expect(button(page, 'BUY NOW - From $9.00')).toBeVisible();
  await quantity(page).selectOption('3');
  // Three pieces at 9.00 make 27.00, on the button as well as beside the name.
  await expect(button(page, 'BUY NOW - From $27.00')).toBeVisible();
  await expect(page.getByTestId('product-price')).toHaveText('From $27.00');

  // A visit starts with one piece again.
  await page.reload();
  await expect(button(page, 'BUY NOW - From $9.00')).toBeVisible();
  await page.goto('/product/scalp-mask');
  // No “From” here, unlike on the mask above: this product has one price.
  await expect(button(page, 'BUY NOW - $10.00')).toBeVisible();
});

test('a product out of stock comes back with a shade that is there', async ({ page }) => {
  await openAs(page, 'plus', '/product/norvessa-ebonyv2');
  await expect(toast(page)).toHaveText('This product is out of stock');
  await expect(page.getByText('*This product is out of stock')).toBeVisible();
  await expect(button(page, /BUY NOW/)).toBeHidden();
  // The notice leaves it free.
  await button(page, 'Share').click({ trial: true });
  // The choice of a shade in stock has to clear the notice, change the name and bring back the
  // button to buy.
  await page.getByRole('button', { name: 'Brown', exact: true }).click();
  await expect(page.getByText('This product is out of stock')).toBeHidden();
  await expect(page.getByTestId('product-name')).toHaveText('Norvessa Brown');
  await expect(button(page, 'BUY NOW - From $20.40')).toBeVisible();
});

test('a link to a retired product ends on the tabs', async ({ page }) => {
  await page.goto('/product/everyday-shampoo');
  // The link must not leave the visitor on an empty page or an error.
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
});

test('a guest signs up before buying', async ({ page, world }) => {
  await page.goto('/product/detangling-brush');
  await button(page, 'BUY NOW - $14.00').click();
  await expect(page.getByLabel('Email')).toBeVisible();
  // Checked once the form is there, so the press has had its effect.
  expect(await world.calls('/addToCart')).toEqual([]);
});

test('a double press buys once, and what follows opens while the add runs', async ({ page, world }) => {
  await openAs(page, 'plus', '/product/color-cape');
  await quantity(page).selectOption('2');
  // The add stays unanswered until add is called below, which shows that the app doesn't wait for
  // it.
  const add = await holdBack(page, '/addToCart');
  await button(page, 'BUY NOW - $32.00').dblclick();
  // Has to hold while the request is still held back, so it must stand before the release.
  await expect(page).not.toHaveURL(/product/);
  add();
  // A single entry for two presses, with the quantity of 2 that makes 32.00 out of 16.00 each.
  await expect
    .poll(() => bodiesOf(world, '/addToCart'))
    .toEqual([{ productId: 171, qty: 2, subscription: 0 }]);
});

test('a subscription paid by Apple Pay takes nothing along', async ({ page, world }) => {
  await openAs(page, 'applepay', '/product/silk-mask');
  await button(page, 'ADD TO SHIPMENT - From $9.00').click();
  await expect(page.getByText('WANT TO UPDATE YOUR SUBSCRIPTION?')).toBeVisible();
  // The question comes in place of the request: nothing may be added before it is answered.
  expect(await world.calls('/addToCart')).toEqual([]);
});

test('a subscriber changes her color, after a question', async ({ page, world }) => {
  await openAs(page, 'subscriber', '/product/rosewood-5r');
  await button(page, 'CHANGE YOUR COLOR').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('changed from Chestnut Brown to Rosewood');
  // Cancel closes the question without a request; the same steps with Confirm then send exactly
  // one.
  await question.getByRole('button', { name: 'Cancel' }).click();
  expect(await world.calls('/updateSubscriptionColor')).toEqual([]);

  await button(page, 'CHANGE YOUR COLOR').click();
  await question.getByRole('button', { name: 'Confirm' }).click();
  await expect(toast(page)).toHaveText('Subscription color has been updated.');
  expect(await world.calls('/updateSubscriptionColor')).toHaveLength(1);
  await page.goBack();
  // The color of this page is now her own, so there is nothing left to change to.
  await expect(button(page, 'CHANGE YOUR COLOR')).toBeDisabled();
});

test('a page that could not load does so when the internet is back', async ({ page, world }) => {
  // Fails the first load alone, so a second attempt succeeds.
  await world.next({ path: '/getProductByURLKey', status: 500, body: { err: { message: 'Try later' } } });
  await page.goto('/product/silk-mask');
  await expect(page.getByText('Try later')).toBeVisible();
  // Going offline and back makes the browser report the connection. The page has to load again
  // from that, without a press or a reload.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(page.getByTestId('product-name')).toHaveText('Silk Repair Mask');
});

test('the shade-matching bundle waits for the map of its products', async ({ page, world }) => {
  // The map arrives half a second late, and the page has to end with the full name of the bundle
  // in spite of that.
  await world.next({ path: '/getTonelyxProductMap', delayMs: 500 });
  await page.goto('/product/tonelyx');
  await expect(page.getByTestId('product-name')).toHaveText('Tonelyx Daily Moisture Shampoo + Conditioner');
});
