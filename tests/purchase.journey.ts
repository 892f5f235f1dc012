/*
 * Buys products in the browser, from the press on BUY NOW to the lines in the bag. The chestnut
 * brown kit first opens a panel that asks how it is to be bought, and `openPanel` brings a test
 * that far; the cape and the brush are added by the press itself. Tests that look at the moment
 * between request and answer hold back `/addToCart` and let it go by calling the function they
 * got. That hold must be in place before the press that sends the request.
 */
import type { Page } from '@playwright/test';

import { button, toast } from './controls';
import { expect, holdBack, openAs, test } from './world';

/**
 * `toHaveText` with an array also checks the number of elements, so `[/^Quantity: 1/]` passes only
 * when the bag has exactly one line.
 */
const bagLines = (page: Page) => page.getByTestId('ShoppingBagScreen').getByTestId('quantity-selector');

async function openPanel(page: Page, customer: string) {
  await openAs(page, customer, '/product/chestnut-brown-5n');
  await button(page, /^BUY NOW/).click();
  return page.getByTestId('PurchasePanelScreen');
}

test('what goes with a product is offered while it is being added, on the way to the bag', async ({
  page,
}) => {
  await openAs(page, 'new', '/product/color-cape');
  const add = await holdBack(page, '/addToCart');
  await button(page, /^BUY NOW/).click();
  await expect(page.getByText('RECOMMENDED', { exact: true })).toBeVisible();
  // While the add is held back the offers have no tabs yet, so the tab that shows after `add()`
  // can only have come with the answer.
  await expect(page.getByRole('tab', { name: 'FEATURED' })).toBeHidden();

  add();
  await expect(page.getByRole('tab', { name: 'FEATURED' })).toHaveAttribute('aria-selected', 'true');
  await expect(toast(page)).toHaveText('Item has been added to your bag');
  await page.getByTestId('featured').getByRole('button', { name: 'No thanks' }).click();
  await expect(page.getByRole('tab', { name: 'PRODUCTS' })).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('products').getByRole('button', { name: 'No thanks' }).click();
  await expect(bagLines(page)).toHaveText([/^Quantity: 1/]);
});

test('without anything to offer, the bag opens directly', async ({ page }) => {
  await openAs(page, 'new', '/product/detangling-brush');
  await button(page, /^BUY NOW/).click();
  await expect(bagLines(page)).toHaveText([/^Quantity: 1/]);
});

test('auto-delivery is bought at the frequency that was chosen', async ({ page, world }) => {
  const panel = await openPanel(page, 'new');
  const add = panel.getByRole('button', { name: 'ADD TO BAG' });
  await expect(add).toBeDisabled();
  await panel.getByText('One Time Order').click();
  await expect(add).toBeEnabled();
  await panel.getByText('CHANGE FREQUENCY').click();
  await page.getByRole('radio', { name: '8 WEEKS' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();

  // One Time Order was chosen before, so this radio can be checked only because confirming a
  // frequency switched the order over.
  await expect(panel.getByRole('radio', { name: /Auto-Delivery/ })).toBeChecked();
  await expect(panel.getByText('Every 8 weeks')).toBeVisible();
  // The second press of the double click must not add a second time: `toMatchObject` compares
  // array lengths, so two calls would fail below. The calls are read once, without retrying, which
  // is why the FEATURED tab is awaited first.
  await add.dblclick();
  await expect(page.getByRole('tab', { name: 'FEATURED' })).toBeVisible();
  expect(await world.calls('/addToCart')).toMatchObject([{ body: { productId: 105, subscription: '8' } }]);
});

test('a Plus member saves on three kits', async ({ page }) => {
  const panel = await openPanel(page, 'plus');
  // 119.97 less 18 is 101.97, so the price, the struck-out price and the saving on the label have
  // to agree.
  await expect(panel.getByText('$101.97')).toBeVisible();
  await expect(panel.getByText('$119.97')).toHaveCSS('text-decoration-line', 'line-through');
  await panel.getByText('Buy 3, Save $18').click();
  await panel.getByRole('button', { name: 'ADD TO BAG' }).click();
  await page.getByTestId('featured').getByRole('button', { name: 'ADD TO BAG' }).click();
  await expect(page.getByTestId('featured').getByRole('button', { name: 'Added' })).toBeDisabled();
  await page.getByTestId('featured').getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('products').getByRole('button', { name: 'No thanks' }).click();
  // The exact text keeps this to the kits' own amount: the featured product that was added on the
  // way must not change it.
  await expect(page.getByTestId('ShoppingBagScreen').getByText('101.97', { exact: true })).toBeVisible();
});

test('who goes back while a product is being added still hears that it was', async ({ page }) => {
  const panel = await openPanel(page, 'new');
  await panel.getByText('One Time Order').click();
  const add = await holdBack(page, '/addToCart');
  await panel.getByRole('button', { name: 'ADD TO BAG' }).click();
  await expect(page.getByText('RECOMMENDED', { exact: true })).toBeVisible();
  // Going back happens while the add is still held, so the toast has to appear without the screen
  // that was waiting for it.
  await page.goBack();
  await expect(panel).toBeVisible();
  add();
  await expect(toast(page)).toHaveText('Item has been added to your bag');
  await expect(panel.getByRole('button', { name: 'ADD TO BAG' })).toBeEnabled();
});

test('an add that fails is reported once, and the product page keeps what was chosen', async ({
  page,
  world,
}) => {
  await openAs(page, 'new', '/product/color-cape');
  const quantity = page.getByTestId('product-change-quantity').getByRole('combobox');
  await quantity.selectOption('2');
  // Queued before the press, or the add would get its normal answer.
  await world.next({ path: '/addToCart', status: 500, body: { err: { message: 'Sold out' } } });
  await button(page, /^BUY NOW/).click();
  await expect(toast(page)).toHaveText('Sold out');
  await expect(page.getByText('YOUR BAG IS EMPTY')).toBeVisible();
  await page.getByRole('button', { name: 'Goes back to shop screen' }).click();
  // The 2 was selected before the failed press, so it must have outlasted the way to the empty bag
  // and back.
  await expect(quantity).toHaveAccessibleName('Selected quantity: 2');
});
