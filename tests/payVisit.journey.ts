import type { Page, Route } from '@playwright/test';

import { continueWithAnyTime } from './bookingPage';
import { button, site, toast } from './controls';
import { bodiesOf, expect, holdBack, intercept, loseAnswer, openAs, screenOf, test } from './world';

const PAY = '/payTicketForSelfCheckout';
const TICKET = '/createOrGetTicketForSelfCheckout';
const BROKEN = { status: 500, body: { err: { message: 'No luck' } } };

const total = (page: Page) => page.getByTestId('checkout-total');
const payButton = (page: Page) => page.getByTestId('confirm-checkout-button');

const openTicket = (page: Page, customer = 'proplus', id: number | string = 100401) =>
  openAs(page, customer, `/appointment/checkout?appointmentId=${id}`);

async function chooseMethod(page: Page, name: string) {
  await page.getByRole('group', { name: 'PAYMENT METHOD' }).getByRole('button').click();
  await screenOf(page, 'PaymentMethodsScreen').getByText(name).first().click();
  await expect(screenOf(page, 'PaymentMethodsScreen')).toBeHidden();
}

/** Steps are collected for a moment, however slowly a busy machine presses. */
async function stepTogether(page: Page, name: string, steps: number, then?: string) {
  await expect(payButton(page)).toBeEnabled();
  await button(page, name).evaluate(
    (plus: HTMLElement, [times, next]) => {
      for (let step = 0; step < times; step += 1) plus.click();
      if (next) document.querySelector<HTMLElement>(next)!.click();
    },
    [steps, then] as const,
  );
}

test('tips, splits the tip, pays what is on show once, and books the next visit', async ({ page, world }) => {
  await world.startAt('2027-03-02T15:00:00Z');
  await openAs(page, 'proplus', '/appointment?appointmentId=100401');
  await button(page, 'CHECKOUT').click();
  await expect(total(page)).toHaveText('$29.72 total');
  await expect(page.getByTestId('product-list-amount')).toHaveText('2 ITEMS');
  await expect(page.getByTestId('item-list-cell_101')).toHaveText('Roots Only + Gloss$115.00');
  const boxes = page.getByTestId('colorServiceTipSection').getByRole('button', { name: /%/ });
  await expect(boxes).toHaveText(['18%$ 20.70', '22%$ 25.30', '25%$ 28.75']);

  const bringTicket = await holdBack(page, TICKET);
  await button(page, '22%').click();
  await expect.poll(async () => (await world.calls('/setTipAmount'))[0]?.status).toBe(200);
  await expect(payButton(page)).toBeDisabled();
  bringTicket();
  await expect(total(page)).toHaveText('$55.02 total');
  await expect(page.getByRole('button', { pressed: true })).toHaveText('22%$ 25.30');

  await stepTogether(page, 'More for Leo', 3);
  await expect(total(page)).toHaveText('$56.52 total');
  expect(await bodiesOf(world, '/setTipAmount')).toMatchObject([
    { tip: 25.3 },
    { splitTips: { colorist: 25.3, assistant: 1.5 } },
  ]);

  const pay = await holdBack(page, PAY);
  await stepTogether(page, 'More for Maya', 1, '[data-testid=confirm-checkout-button]');
  await expect(page.getByText('Processing Payment...')).toBeVisible();
  pay();
  const thanks = screenOf(page, 'ThankYouScreen');
  await expect(thanks.getByText('Thank You, Olivia')).toBeVisible();
  await expect(thanks.getByTestId('payment-details-section')).toContainText(
    /TIP\$27\.30.*Total\$125\.00\$57\.02/,
  );
  expect(await bodiesOf(world, PAY)).toMatchObject([{ ticketId: 100401, paymentProfileId: 10040 }]);

  await expect(page.getByText('KEEP YOUR COLOR LOOKING FRESH', { exact: true })).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Book Now' }).click();
  await continueWithAnyTime(page);
  expect((await bodiesOf(world, '/calculateTotals')).at(-1)).toMatchObject({
    locationId: 11,
    serviceId: 101,
    addOnTreatments: [201],
  });
});

test('takes an amount of her own, codes, products and credits', async ({ page }) => {
  await openTicket(page);
  for (const { typed, box, sum } of [
    { typed: '12.50', box: 'Other$ 12.50', sum: '$42.22' },
    { typed: '3o0', box: 'Other$ 30.00', sum: '$59.72' },
    { typed: '', box: 'Other$ 0.00', sum: '$29.72' },
  ]) {
    await button(page, 'Other').click();
    await page.getByTestId('amount-input').clear();
    await page.getByTestId('amount-input').pressSequentially(typed);
    // The second press must not close the checkout as well.
    await button(page, 'Apply changes and go back').evaluate((done: HTMLElement) => {
      done.click();
      done.click();
    });
    await expect(page.getByTestId('amount-input')).toBeHidden();
    await expect(total(page)).toContainText(sum);
    await expect(button(page, 'Other')).toHaveText(box);
  }

  for (const { code, answer, sum, left } of [
    { code: 'NOPE', answer: 'Invalid promo code.', sum: '$29.72', left: 'NOPE' },
    { code: 'GLOW5', answer: 'Promo code was successfully added.', sum: '$24.72', left: '' },
  ]) {
    await page.getByTestId('promo-code-input').fill(code);
    await page.getByTestId('apply-promo-button').click();
    await expect(toast(page)).toHaveText(answer);
    await expect(total(page)).toContainText(sum);
    await expect(page.getByTestId('promo-code-input')).toHaveValue(left);
  }

  await button(page, 'Add to bag').nth(1).dblclick();
  await expect(toast(page)).toHaveText('Product successfully added to the ticket');
  await expect(total(page)).toContainText('$42.22');
  await page.getByTestId('checkout-payment-summary').getByText('$25.00').click();
  await expect(total(page)).toContainText('$17.22');
  await button(page, 'Remove Glass Gloss').click();
  await expect(toast(page)).toHaveText('Product successfully removed from the ticket');
});

test('a whole tip drops a waiting split, a failed split stops the payment, and leaving sends it', async ({
  page,
  world,
}) => {
  await openTicket(page);
  await button(page, '18%').click();
  await stepTogether(page, 'More for Leo', 1, '[data-testid=colorServiceTipSection] button:nth-child(3)');
  await expect(total(page)).toContainText('$58.47');

  await world.next({ path: '/setTipAmount', ...BROKEN });
  await stepTogether(page, 'More for Maya', 1, '[data-testid=confirm-checkout-button]');
  await expect(toast(page)).toHaveText(/did not complete/);
  expect(await world.calls(PAY)).toEqual([]);

  await stepTogether(page, 'More for Leo', 2, '[data-testid=header-back]');
  await expect
    .poll(() => bodiesOf(world, '/setTipAmount'))
    .toMatchObject([
      { tip: 20.7 },
      { tip: 28.75 },
      { splitTips: { colorist: 29.25, assistant: 0 } },
      { splitTips: { colorist: 28.75, assistant: 1 } },
    ]);
});

test('keeps the chosen card over a failure, and notices a payment whose answer was cut', async ({
  page,
  world,
}) => {
  await openTicket(page);
  await chooseMethod(page, '4444');
  await world.next({ path: PAY, ...BROKEN, delayMs: 500 });
  await payButton(page).dblclick();
  await expect(toast(page)).toHaveText('Sorry, the transaction did not complete. Please try again.');

  await loseAnswer(page, PAY);
  await payButton(page).click();
  await expect(screenOf(page, 'ThankYouScreen').getByText('ending in 4444')).toBeVisible();
  // At once: within seconds the error would go by itself.
  expect(await toast(page).count()).toBe(0);
  expect(await bodiesOf(world, PAY)).toMatchObject([
    { paymentProfileId: 10041 },
    { paymentProfileId: 10041 },
  ]);

  await page.goBack();
  await expect(screenOf(page, 'ThankYouScreen')).toBeHidden();
  await expect(payButton(page)).toHaveCount(0);
  await page.goto('/appointment/checkout?appointmentId=100401');
  await expect(page.getByText('There’s nothing left to pay for this visit.')).toBeVisible();

  // The same visit unpaid, as after a ticket was opened again.
  await world.startAt(new Date(Date.now() + 20 * 60_000).toISOString());
  await openTicket(page);
  await expect(payButton(page)).toBeEnabled();
});

test('pays what is on show or nothing, and leaves no doubt without a network', async ({
  page,
  context,
  world,
}) => {
  await openTicket(page);
  await button(page, '18%').click();
  await expect(button(page, 'More for Leo')).toBeVisible();

  const otherTab = await context.newPage();
  await otherTab.goto('/appointment/checkout?appointmentId=100401');
  await button(otherTab, 'Add to bag').first().click();
  await expect(toast(otherTab)).toHaveText('Product successfully added to the ticket');
  await otherTab.close();

  const shown = await total(page).textContent();
  // Her own tip is no surprise, but the product is.
  await stepTogether(page, 'More for Leo', 1, '[data-testid=confirm-checkout-button]');
  await expect(toast(page)).toHaveText(/Your ticket has changed/);
  await expect(total(page)).not.toHaveText(shown!);
  await expect(page.getByTestId('product-list-amount')).toHaveText('2 ITEMS');

  await context.setOffline(true);
  await payButton(page).click();
  await expect(toast(page)).toHaveText(/did not complete/);
  expect(await world.calls(PAY)).toEqual([]);
  await context.setOffline(false);
  await payButton(page).click();
  await expect(page.getByText('Thank You, Olivia')).toBeVisible();
});

test('asks nobody to pay again while the visit still reads as before the payment', async ({
  page,
  context,
  world,
}) => {
  const records = new Map<string, Buffer>();
  const answerAsBefore = async (route: Route) => {
    const url = route.request().url();
    if (!records.has(url)) records.set(url, await (await route.fetch()).body());
    await route.fulfill({ contentType: 'application/json', body: records.get(url) });
  };
  const catchUp = await intercept(context, '**/api/getAppointmentById*', answerAsBefore, Infinity);
  await page.clock.install();
  await openAs(page, 'proplus', '/appointment?appointmentId=100401');
  const otherTab = await context.newPage();
  await otherTab.goto('/appointment/checkout?appointmentId=100401');
  await expect(payButton(otherTab)).toBeEnabled();
  await button(page, 'CHECKOUT').click();
  await payButton(page).click();
  await expect(payButton(otherTab)).toHaveCount(0);
  await otherTab.close();

  const doubt = page.getByText('Please don’t pay again');
  const expectDoubt = async () => {
    await expect(page.getByText('Processing Payment...')).toBeVisible();
    await page.clock.fastForward('00:10');
    await expect(doubt).toBeVisible();
    await expect(payButton(page)).toHaveCount(0);
  };
  await expectDoubt();
  await page.goBack();
  await button(page, 'CHECKOUT').click();
  await expectDoubt();
  await page.reload();
  await expectDoubt();

  catchUp();
  await button(page, 'Refresh').click();
  await expect(page.getByText('Thank You, Olivia')).toBeVisible();
  expect(await world.calls(PAY)).toHaveLength(1);
});

test('takes no other payment from who leaves and comes back while hers is looked for', async ({ page }) => {
  await openAs(page, 'proplus', '/appointment?appointmentId=100401');
  await button(page, 'CHECKOUT').click();
  await expect(payButton(page)).toBeEnabled();
  let bringVisit = () => {};
  await intercept(page, `**/api${PAY}*`, async (route) => {
    bringVisit = await holdBack(page, '/getAppointmentById');
    await route.abort();
  });
  await payButton(page).click();
  await page.goBack();
  await button(page, 'CHECKOUT').click();
  await expect(page.getByText('please don’t pay again')).toBeVisible();
  bringVisit();
});

test('waits for the end of the service, and says that a card was declined', async ({ page, world }) => {
  await openTicket(page, 'trouble', 100801);
  await expect(
    page.getByText('*Checkout will be available once the tressary service is complete.'),
  ).toBeVisible();
  await expect(button(page, '18%')).toBeDisabled();
  await expect(payButton(page)).toBeDisabled();

  for (let states = 0; states < 4; states += 1) await world.moveVisit(100801);
  await page.reload();
  await payButton(page).click();
  await expect(toast(page)).toHaveText('Your card was declined.');
  await expect(payButton(page)).toBeEnabled();
});

test('asks for the address of an auto-delivery, and pays with it', async ({ page, world }) => {
  await openTicket(page, 'payer', 125001);
  await payButton(page).click();
  await expect(toast(page)).toHaveText('Please add a shipping address.');
  const form = screenOf(page, 'AddAddressScreen');
  await form.getByTestId('address-name').first().fill('Petra');
  await form.getByTestId('address-name').last().fill('Vale');
  await form.getByTestId('address-street').fill('12 Elm St');
  await form.getByTestId('address-zipcode').fill('10003');
  await form.getByTestId('address-phone').fill('2125550147');
  await expect(form.getByTestId('address-city')).toHaveValue('New York');
  await button(page, 'Save').click();
  await expect(page.getByRole('group', { name: 'SHIPPING ADDRESS' })).toContainText('12 Elm St');
  await payButton(page).click();
  await expect(page.getByText('Thank You, Petra')).toBeVisible();
  expect((await bodiesOf(world, PAY)).at(-1)).toMatchObject({ shippingAddressId: expect.any(Number) });
});

test('pays later only at the press after the vendor’s consent', async ({ page, world }) => {
  await openTicket(page);
  await chooseMethod(page, 'Afterpay');
  await expect(payButton(page)).toHaveText('CONTINUE');
  await payButton(page).click();
  await button(page, 'Cancel').click();
  await expect(payButton(page)).toHaveText('CONTINUE');

  await payButton(page).click();
  await button(page, 'APPROVE').click();
  await expect(site(page).getByText('$7.43')).toHaveCount(4);
  expect(await world.calls(PAY)).toEqual([]);
  await payButton(page).click();
  await expect(screenOf(page, 'ThankYouScreen').getByText('Afterpay')).toBeVisible();
  expect(await bodiesOf(world, PAY)).toMatchObject([{ paymentProfileId: 901004 }]);
});

test('offers no payment without a ticket that is up to date', async ({ page, world }) => {
  await openTicket(page, 'proplus', 'abc');
  await expect(page.getByTestId('error-screen')).toBeVisible();
  expect(await world.calls(TICKET)).toEqual([]);

  await world.next({ path: TICKET, ...BROKEN, times: 2 });
  await page.goto('/appointment/checkout?appointmentId=100401');
  await button(page, 'Refresh').click();
  await expect(total(page)).toContainText('$29.72');

  await world.next({ path: TICKET, ...BROKEN, times: 2 });
  await button(page, '22%').click();
  await expect(page.getByTestId('error-screen')).toBeVisible();
  await expect(payButton(page)).toBeHidden();
  await button(page, 'Refresh').click();
  await expect(total(page)).toContainText('$55.02');
});
