import type { Page } from '@playwright/test';

import { amount, IN_THE_CITY, line } from './bagPage';
import { exactButton, site } from './controls';
import type { World } from './world';
import { changeElsewhere, eventsLike, expect, holdBack, openAs, screenOf, test } from './world';

test.use(IN_THE_CITY);

const placeOrder = (page: Page) => site(page).getByRole('button', { name: 'Place order' });
const thanks = (page: Page) => screenOf(page, 'CheckoutCompleteScreen');

async function checkOut(page: Page, method = 'CREDIT CARD') {
  await page.getByTestId('confirm-checkout-button').click();
  await exactButton(page, method).click();
  await expect(placeOrder(page)).toBeVisible();
}

async function fillIn(page: Page, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await site(page).getByLabel(label).fill(text);
}

const addElsewhere = (page: Page) =>
  changeElsewhere(page, '/addMultipleToCart', { products: [{ productKey: 'silk-mask' }] });

const purchases = (world: World) => eventsLike(world, /^Purchase$/);

test('a bag is paid once, confirmed, and empty afterwards', async ({ page, world }) => {
  await openAs(page, 'plus', '/cart');
  await checkOut(page);
  await expect(site(page).locator('form')).toContainText(/\$33\.99.*Total\s*\$52\.91/s);
  await placeOrder(page).dblclick();

  await expect(thanks(page)).toContainText(/THANKS FOR YOUR ORDER.*100205.*Chestnut Brown.*Silk Repair Mask/);
  await expect(thanks(page)).toContainText(
    'SUBTOTAL$53.99DISCOUNT$5.00ESTIMATED SHIPPING$0.00TAX$3.92ORDER TOTAL$52.91',
  );
  await expect.poll(() => purchases(world)).toHaveLength(1);

  await exactButton(page, 'Edits the Order').click();
  await expect(screenOf(page, 'OrderDetailsScreen')).toContainText('$52.91');
  await expect(page).toHaveURL(/100205/);
  await page.goBack();
  await expect(thanks(page)).toBeVisible();
  await page.goBack();
  await expect(page.getByText('YOUR BAG IS EMPTY')).toBeVisible();
});

test('an order costs what she saw, and is told to who would leave before its answer', async ({ page }) => {
  await openAs(page, 'plus', '/cart');
  const changeQuantity = await holdBack(page, '/updateItemQtyFromCart');
  await line(page, 'silk-mask').getByLabel('Selected quantity').selectOption({ label: '4' });
  await page.getByTestId('confirm-checkout-button').click();
  changeQuantity();
  await exactButton(page, 'CREDIT CARD').click();
  await expect(site(page).locator('form')).toContainText(/Total\s*\$74\.51/);

  await addElsewhere(page);
  await placeOrder(page).click();
  await expect(site(page).getByText('Your bag has changed.')).toBeVisible();
  const answer = await holdBack(page, '/visits/', '/site');
  const isSent = page.waitForRequest('**/site/visits');
  await placeOrder(page).click();
  await isSent;
  await page.goBack();
  await expect(screenOf(page, 'CheckoutWebviewScreen').getByRole('progressbar')).toBeVisible();
  answer();
  await expect(thanks(page)).toContainText('ORDER TOTAL$85.31');
  await page.goBack();
  await expect(page.getByText('YOUR BAG IS EMPTY')).toBeVisible();
});

test('free shipping counts as a discount; a second order never shows the first', async ({ page, world }) => {
  await openAs(page, 'subscriber', '/cart');
  await page.getByTestId('promo-code-input').fill('SHIPFREE');
  await page.keyboard.press('Enter');
  await expect(amount(page, 'Total')).toContainText('$19.44');
  await checkOut(page);
  await placeOrder(page).click();
  await expect(thanks(page)).toContainText('DISCOUNT$6.95ESTIMATED SHIPPINGFREETAX$1.44ORDER TOTAL$19.44');

  // The app still holds the first confirmation.
  await addElsewhere(page);
  await page.goBack();
  await checkOut(page);
  await site(page).getByLabel('Same-day delivery').check();
  await site(page).getByLabel('$4').check();
  const release = await holdBack(page, '/getCheckoutConfirmation');
  await placeOrder(page).click();
  await expect(thanks(page).getByRole('progressbar')).toBeVisible();
  await expect(page.getByText('100605')).toBeHidden();
  release();
  await expect(thanks(page)).toContainText(/100606.*SHIPPING METHOD.*TIP\$4\.00/);
  await expect.poll(() => purchases(world)).toHaveLength(2);
});

test('a new customer is told what is missing, and pays in four parts', async ({ page }) => {
  await openAs(page, 'new', '/cart?urlKey=sheerflare-kit');
  await page.getByTestId('confirm-checkout-button').click();
  await expect(page.getByTestId('payment-select-modal')).toContainText(
    'Pay in 4 interest-free payments of $13.89 by',
  );
  await exactButton(page, 'afterpay').click();
  await expect(site(page).locator('html')).toHaveAttribute('data-url', /\/checkout\?type=afterpay$/);
  await fillIn(page, { 'Street address': '1 Main St' });
  await placeOrder(page).click();
  await expect(site(page).getByText('Please enter your city.')).toBeVisible();

  await fillIn(page, { City: 'Boston', 'Zip code': '02108', Phone: '617 555 0100' });
  await site(page).getByLabel('State').selectOption('MA');
  await placeOrder(page).click();
  await expect(amount(page, 'ORDER TOTAL')).toContainText('$55.55');
});

test('pay-later is offered by what the bag holds now, and a card at once', async ({ page }) => {
  await openAs(page, 'shopper', '/cart');
  await exactButton(line(page, 'chestnut-brown-5n'), 'REMOVE').click();
  const read = await holdBack(page, '/getCart?');
  await exactButton(page, 'Confirm').click();
  await page.getByTestId('confirm-checkout-button').click();
  await exactButton(page, 'afterpay').click();
  await expect(exactButton(page, 'CREDIT CARD')).toBeVisible();
  read();
  await expect(exactButton(page, 'afterpay')).toBeHidden();
  await exactButton(page, 'CREDIT CARD').click();
  await expect(placeOrder(page)).toBeVisible();
});

test('a declined card orders nothing, and the bag is as it was', async ({ page }) => {
  await openAs(page, 'trouble', '/cart?urlKey=silk-mask');
  await page.getByTestId('confirm-checkout-button').click();
  await expect(page.getByTestId('payment-select-modal')).toHaveText(
    'Please select your payment methodCREDIT CARDBACK',
  );
  await page.keyboard.press('Escape');
  await exactButton(page, 'BACK').click();

  await checkOut(page);
  await placeOrder(page).click();
  await expect(site(page).getByText('Your card was declined.')).toBeVisible();
  await page.goBack();
  await expect(line(page, 'silk-mask')).toBeVisible();
});

test('a checkout that gets no web session says so', async ({ page, world }) => {
  await world.next({ path: '/getSessionIdForWebview', body: {} });
  await openAs(page, 'plus', '/cart');
  await page.getByTestId('confirm-checkout-button').click();
  await exactButton(page, 'CREDIT CARD').click();
  await expect(page.getByTestId('error-screen')).toBeVisible();
});

test('who buys Plus lands on her membership, above its tab, and is offered it no more', async ({ page }) => {
  await openAs(page, 'new', '/cart?urlKey=plenivo_plus');
  await checkOut(page);
  await fillIn(page, { 'Card number': '4242 4242 4242 4242', Expiration: '1299', 'Security code': '123' });
  await placeOrder(page).click();
  await expect(screenOf(page, 'SubscriptionScreen')).toBeVisible();
  await page.goBack();
  await expect(screenOf(page, 'SubscriptionsScreen')).toBeVisible();

  await page.goto('/cart?urlKey=silk-mask');
  await expect(amount(page, 'Total')).toBeVisible();
  await expect(page.getByText('Add plenivo plus')).toBeHidden();
});

test('a membership that has not begun yet leads to the tab', async ({ page, world }) => {
  const items = [{ product: { code: 'plenivo_plus' } }];
  await world.next({ path: '/getCheckoutConfirmation', body: { id: 1, items } });
  await openAs(page, 'subscriber', '/cart');
  await checkOut(page);
  await placeOrder(page).click();
  await expect(page.getByText('Welcome to your new membership!')).toBeVisible();
  await expect(screenOf(page, 'SubscriptionsScreen')).toBeVisible();
});

for (const answer of [{ status: 500 }, { body: {} }]) {
  test(`a confirmation answered with ${JSON.stringify(answer)} shows the way home`, async ({
    page,
    world,
  }) => {
    await world.next({ path: '/getCheckoutConfirmation', ...answer });
    await openAs(page, 'plus', '/cart');
    await checkOut(page);
    await placeOrder(page).click();
    await exactButton(thanks(page), 'HOME').click();
    await expect(screenOf(page, 'DASHBOARD')).toBeVisible();
    if (answer.status) expect(await purchases(world)).toEqual([]);
  });
}

test('after a purchase the shop asks once how she likes the app', async ({ page, world }) => {
  await openAs(page, 'plus', '/cart');
  await checkOut(page);
  await placeOrder(page).click();
  await exactButton(thanks(page), 'Continue').click();
  await page.getByText('KEEP SHOPPING').click();
  await expect(page.getByText('Enjoying the app?')).toBeVisible();
  await page.mouse.click(20, 20);
  await exactButton(page, "Don't love it").click();

  const field = page.getByRole('textbox', { name: 'How can we improve' });
  await field.fill('More reds');
  await world.next({ path: '/sendReview', status: 500, body: { err: { message: 'No luck' } } });
  await exactButton(page, 'Send').click();
  await expect(page.getByText('No luck')).toBeVisible();
  await exactButton(page, 'Send').click();
  await expect(page.getByText('Thank you for your feedback!')).toBeVisible();
  expect((await world.calls('/sendReview')).at(-1)!.body).toMatchObject({
    feedback: 'More reds',
    type: 'app',
  });
  await exactButton(page, 'Continue').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page).toHaveURL(/\/shop$/);
});
