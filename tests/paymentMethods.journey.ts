/*
 * Drives the wallet and the card picker of the product page, and checks both what the customer
 * sees and which requests went out. A test opens the app as a named customer and queues its
 * failures with world.next before the press that sends the request. At the end world.calls counts
 * what arrived, so a doubled press, a closed dialog or a failed try shows up as a wrong number
 * even when the screen looks right.
 */
import type { Page } from '@playwright/test';

import { answer, button, pressTwice } from './accountPage';
import { toast } from './controls';
import { askToRemove, enterBillingAddress, enterCard, MOVE } from './paymentPage';
import { bodiesOf, expect, holdBack, openAs, screenOf, test } from './world';

const DECLINED = /Last 4 numbers 5454/;
/**
 * Anchored at both ends, so the whole name has to match. 1111 are the last digits of the number
 * that enterCard types.
 */
const NEW_CARD = /^Credit card Visa - Last 4 numbers 1111$/;

const openWallet = (page: Page, customer = 'wallet') => openAs(page, customer, '/payment-methods');
const chooseVisa = (page: Page) => page.getByRole('radio', { name: /4242/ }).click();

test('a declined card is replaced by a stored one', async ({ page, world }) => {
  await openWallet(page);
  await expect(button(page, DECLINED)).toContainText(/LINKED TO 2 RECURRING PAYMENTS.*No longer valid/);
  await button(page, 'REPLACE PAYMENT METHOD').click();
  await chooseVisa(page);
  // The click on 4242 has already waited for the list, so a count of zero can't just mean that
  // nothing is drawn yet.
  await expect(page.getByRole('radio', { name: /5454|1117/ })).toHaveCount(0);

  // Escape gives up this first try. The two statuses at the end of the test show that it sent no
  // move.
  await button(page, 'UPDATE PAYMENT METHOD').click();
  await page.keyboard.press('Escape');
  // Queued only now, so that the confirmed try meets it. The try after that gets 200.
  await world.next({ path: MOVE, status: 500 });
  await button(page, 'UPDATE PAYMENT METHOD').click();
  await answer(page, 'Confirm');
  // Nothing that lies beneath a sheet can be pressed.
  await page.getByTestId('toast-view').getByRole('button', { name: 'Close' }).click();
  // The choice outlives the failure, which lets the next try start without choosing again.
  await expect(page.getByRole('radio', { name: /4242/ })).toBeChecked();

  await pressTwice(page, 'UPDATE PAYMENT METHOD');
  await answer(page, 'Confirm');
  await expect(toast(page)).toContainText('Your subscription order will be processed and shipped today.');
  await expect(button(page, /4242/)).toContainText('LINKED TO 2 RECURRING PAYMENTS');
  // One failed and one successful move: neither the doubled press nor the try ended by Escape has
  // added a third.
  expect((await world.calls(MOVE)).map(({ status }) => status)).toEqual([500, 200]);
});

test('a card is added once, and a later one that is given up leaves no trace', async ({ page, world }) => {
  await openWallet(page);
  await button(page, 'ADD PAYMENT METHOD').click();
  await page.getByTestId('card-number').press('Escape');
  // Waits until the first form is gone, so that the next press opens a fresh one.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'ADD PAYMENT METHOD').click();
  await enterCard(page);
  await enterBillingAddress(page);
  await pressTwice(page, 'SAVE');
  await expect(toast(page)).toHaveText('New payment method was added.');
  await button(page, 'NOT NOW').click();

  await button(page, DECLINED).click();
  await askToRemove(page);
  await button(page, 'ADD NEW PAYMENT METHOD').click();
  await enterCard(page);
  // Enter in enterCard has led on to the address step. Closing before this shows would test giving
  // up the card form instead.
  await expect(page.getByText('BILLING ADDRESS', { exact: true })).toBeVisible();
  await page.getByRole('dialog').getByText('Close').click();
  await expect(toast(page)).toHaveText('Card was not added - A billing address is required');
  await expect(toast(page)).toBeHidden();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Two cards were typed but only the first was saved: its doubled SAVE counts once, and the
  // second ended without an address.
  expect(await world.calls('/addBillingInfo')).toHaveLength(1);
  // The removal was given up along with the new card, so no subscription may have moved.
  expect(await world.calls(MOVE)).toEqual([]);
});

test('a PayPal account is added, and removed after one question', async ({ page, world }) => {
  await openWallet(page, 'new');
  await button(page, 'ADD PAYMENT METHOD').click();
  await button(page, 'CONTINUE WITH PAYPAL').click();
  await enterBillingAddress(page);
  await button(page, 'SAVE').click();
  await button(page, 'Paypal method').click();
  expect(await world.calls('/addPaypalInfo')).toHaveLength(1);

  await expect(page.getByText('ACCOUNT TYPE')).toBeVisible();
  // Here the answer to one question is enough, as no replacement is chosen before the toast.
  await askToRemove(page);
  await expect(toast(page)).toHaveText('Payment method was removed.');
  // Seeing this button first proves that the list is back. The check below would also pass on an
  // empty page.
  await expect(button(page, 'ADD PAYMENT METHOD')).toBeVisible();
  await expect(button(page, 'Paypal method')).toBeHidden();
});

test('a new card stays when the move to it fails', async ({ page, world }) => {
  await openWallet(page);
  await button(page, 'REPLACE PAYMENT METHOD').click();
  await button(page, 'ADD PAYMENT METHOD').click();
  await enterCard(page);
  await enterBillingAddress(page);
  // Covers nine requests rather than one, so that a repeated move fails as well.
  await world.next({ path: MOVE, drop: true, times: 9 });
  // Has to stand before Enter is pressed: the move then stays under way while the form is sent a
  // second time below.
  const release = await holdBack(page, MOVE);
  // The street was filled last and still has the focus, so Enter sends the address form.
  await page.keyboard.press('Enter');
  await answer(page, 'Confirm');
  await page.getByTestId('street-1-input').press('Enter');
  release();
  await expect(page.getByRole('alert')).toContainText('Network Error');
  await expect(page.getByText('RESOLVE PAYMENT ISSUE')).toBeHidden();
  await expect(button(page, NEW_CARD)).toBeVisible();
  // Neither the second Enter nor the failed move has saved the card again.
  expect(await world.calls('/addBillingInfo')).toHaveLength(1);
});

test('a card in use goes after its subscriptions have moved, also at the second try', async ({
  page,
  world,
}) => {
  await openWallet(page);
  await button(page, DECLINED).click();
  await askToRemove(page);
  await expect(page.getByRole('dialog')).toContainText('Glass Gloss Caramel');
  await chooseVisa(page);
  // Both failures hit what follows the move: reading the cards anew and removing the old one. The
  // move itself succeeds.
  await world.next({ path: '/getPaymentProfiles', status: 500 });
  await world.next({ path: '/disablePaymentProfile', status: 500 });
  await pressTwice(page, 'REPLACE PAYMENT METHOD');
  await expect(page.getByRole('alert')).toBeVisible();

  // The second try asks for no replacement, since nothing is linked to the card any more. That is
  // why only one move is counted below.
  await askToRemove(page);
  await expect(toast(page)).toHaveText('Card ended at 5454 was removed.');
  await expect(button(page, /4242/)).toContainText('LINKED TO 2 RECURRING PAYMENTS');
  expect(await world.calls(MOVE)).toHaveLength(1);
});

test('a card stays for as long as a new one has not taken all that it pays', async ({ page, world }) => {
  // One round of removal that adds a card and picks a single subscription for it. The declined
  // card pays for two, so it takes two rounds: after the first, one payment is left and nothing is
  // removed; after the second, the card goes.
  async function moveToNewCard(subscription: RegExp) {
    await askToRemove(page);
    await button(page, 'ADD NEW PAYMENT METHOD').click();
    await enterCard(page);
    await enterBillingAddress(page);
    await button(page, 'SAVE').click();
    await page.getByRole('checkbox', { name: subscription }).click();
    await button(page, 'REPLACE PAYMENT METHOD').click();
  }
  await openWallet(page);
  await button(page, DECLINED).click();
  await moveToNewCard(/Chestnut Brown/);
  await expect(page.getByText('USED ON 1 RECURRING PAYMENT', { exact: true })).toBeVisible();
  // The sheet must be closed before the next round can press the button beneath it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await world.calls('/disablePaymentProfile')).toEqual([]);

  await moveToNewCard(/Cool Tone Mask/);
  await expect(toast(page)).toHaveText('Card ended at 5454 was removed.');
});

for (const isNew of [false, true]) {
  test(`the picker gives the product page ${isNew ? 'a new' : 'a stored'} card`, async ({ page, world }) => {
    await openAs(page, 'applepay', '/product/silk-mask');
    await button(page, /^ADD TO SHIPMENT/).click();
    await button(page, /ADD NEW PAYMENT METHOD/i).click();
    const picker = screenOf(page, 'PaymentMethodsScreen');
    await expect(picker.getByText('XXXX 4242')).toBeVisible();
    await expect(picker.getByText('Apple Pay')).toBeHidden();
    if (isNew) {
      await button(page, 'ADD PAYMENT METHOD').click();
      await enterCard(page);
      await enterBillingAddress(page);
    }
    // A stored card is chosen by pressing it, a new one by saving it. Both are pressed twice to
    // show that the choice is sent once.
    await pressTwice(page, isNew ? 'SAVE' : /4242/);
    // Polls because the request may go out after the press returns. The list must match in length
    // too, so a second update would fail the test.
    await expect
      .poll(() => bodiesOf(world, '/updateSubscription'))
      .toMatchObject([{ changes: { payment_id: isNew ? 10072 : 10071 } }]);
    await expect(screenOf(page, 'PDPScreen')).toBeVisible();
  });
}
