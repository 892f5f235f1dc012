/*
 * Starts at the home tab's warning and replaces two failing cards in the wallet with a single new
 * one, until the next shipment is paid by it. The steps build on each other: the second moves a
 * payment to the card that the first has added. The locators at the top are looked up anew at each
 * use, so the same ones follow the wallet as it changes.
 */
import { answer, button } from '../accountPage';
import { toast } from '../controls';
import { askToRemove, enterBillingAddress, enterCard, MOVE } from '../paymentPage';
import { expect, openAs, screenOf, test } from '../world';

test("she follows the home tab's warning until no failing card pays anything", async ({ page, world }) => {
  const wallet = screenOf(page, 'PaymentMethodsScreen');
  const replaceButtons = wallet.getByRole('button', { name: 'REPLACE PAYMENT METHOD' });
  const newCard = button(page, /Last 4 numbers 1111/);

  await openAs(page, 'trouble');
  await expect(toast(page)).toContainText('is using an invalid payment method.');
  await button(page, 'TAP HERE TO RESOLVE').click();
  // One button for each failing card: the declined one and the expired one.
  await expect(replaceButtons).toHaveCount(2);

  await test.step('a new card takes over from the declined one', async () => {
    await replaceButtons.first().click();
    await page.getByRole('dialog').getByRole('button', { name: 'ADD PAYMENT METHOD' }).click();
    await enterCard(page);
    await enterBillingAddress(page);
    await button(page, 'Use this payment method').click();
    await answer(page, 'Confirm');
    await expect(toast(page)).toContainText('will be processed and shipped today.');
    await expect(newCard).toContainText('LINKED TO 1 RECURRING PAYMENT');
  });

  await test.step('and from the expired one, which she removes', async () => {
    await button(page, /Last 4 numbers 1117/).click();
    await askToRemove(page);
    // The card that takes over has to be picked before the replacement is confirmed.
    await page.getByRole('radio', { name: /1111/ }).click();
    await button(page, 'REPLACE PAYMENT METHOD').click();
    await expect(toast(page)).toHaveText('Card ended at 1117 was removed.');
    // One payment came over from the declined card and one from the expired card, which makes two.
    await expect(newCard).toContainText('LINKED TO 2 RECURRING PAYMENTS');
    await expect(replaceButtons).toHaveCount(0);
  });

  await test.step('her next shipment is paid by it', async () => {
    await page.goBack();
    await button(page, /^PREMIER MEMBER/).click();
    await page
      .getByLabel(/^Subscription main product/)
      .filter({ hasText: /Rosewood/i })
      .click();
    await expect(screenOf(page, 'SubscriptionScreen')).toContainText('1111');
    await expect(screenOf(page, 'SubscriptionScreen')).not.toContainText(/5454|1117/);
  });

  // The card was entered once and only reused after that, while payments were moved twice, once
  // from each failing card.
  expect(await world.calls('/addBillingInfo')).toHaveLength(1);
  expect(await world.calls(MOVE)).toHaveLength(2);
});
