/*
 * Follows customers through the membership tab and the details of an auto-delivery, as they
 * change, pause, cancel or restart it or move a shipment into the bag. A test opens the app as a
 * customer whose data fits the case, acts, and then checks the toast, the state shown or the
 * recorded calls. open leads from the tab into the details, and reopen does so again once they
 * have been left. Failures and delays are set up before the step they are meant to hit.
 */
import type { Page } from '@playwright/test';

import { button, headerBack, site, toast } from './controls';
import { details } from './membershipPage';
import { breakDown, changeElsewhere, expect, holdBack, loseAnswer, openAs, screenOf, test } from './world';

const TAB = '/dashboard/subscriptions';
const DETAILS = '/dashboard/subscriptions/edit-subscription';

/**
 * A string name matches any part of the accessible name, so two lines of one product both match.
 * Tests with such lines pick one by first or last.
 */
const line = (page: Page, name: string) => details(page).getByRole('group', { name });
const quantityOf = (page: Page, name: string) => line(page, name).getByRole('combobox');

async function reopen(page: Page, row: string) {
  // Waits until the details are gone, so that the click opens the row anew and later checks cannot
  // read the old details.
  await expect(details(page)).toBeHidden();
  await button(page, row).click();
}

/** Opens a row of the membership tab. */
async function open(page: Page, customer: string, row: string) {
  await openAs(page, customer, TAB);
  // She is in a salon right now, and the toast that says so stays until it is closed.
  if (customer === 'applepay') await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await button(page, row).click();
  await expect(details(page).getByText('PAYMENT', { exact: true })).toBeVisible();
}

test.describe('the membership tab', () => {
  test('lists rewards and auto-deliveries, and keeps them when a later load fails', async ({
    page,
    world,
  }) => {
    await openAs(page, 'subscriber', TAB);
    await expect(page.getByText('Earn $10 for every $100 spent.')).toBeVisible();
    await expect(page.getByText('$62.50/$100')).toBeVisible();
    const rows = page.getByLabel(/^Subscription main product/);
    // An array demands exactly these two rows in this order, the running one before the canceled
    // one.
    await expect(rows).toHaveText([/Chestnut Brown.*2 ITEMS.*Next Ship Date: /, /Silk.*Canceled /]);

    await button(page, 'REWARDS BALANCE').click();
    await expect(page.getByText('Earn $10 for every $100 you spend.')).toBeVisible();
    await page.getByRole('button', { name: 'Close', exact: true }).click();

    await page.getByRole('tab', { name: 'SHOP' }).click();
    // Set while another tab is open, so that it meets the load on return. Nine times covers
    // repeated requests too, and the two rows loaded earlier must stay beside the alert.
    await world.next({ path: '/getSubscriptions', status: 500, times: 9 });
    await page.getByRole('tab', { name: 'MEMBERSHIP' }).click();
    await expect(page.getByRole('alert')).toBeVisible();
    await expect(rows).toHaveCount(2);
  });

  test('tells a list that failed from one that is empty', async ({ page }) => {
    // Broken before the app opens, so no list has been loaded yet. This customer has no
    // memberships, which is where a failure could pass for an empty list.
    const mend = await breakDown(page, '/getSubscriptions');
    await openAs(page, 'new', TAB);
    await expect(page.getByTestId('error-screen')).toBeVisible();
    await expect(page.getByText('NO MEMBERSHIPS YET')).toBeHidden();

    mend();
    await page.getByTestId('refresh-endpoint-button').click();
    await expect(page.getByText('NO MEMBERSHIPS YET')).toBeVisible();
    await expect(button(page, 'Find my perfect shade')).toBeVisible();
  });

  test('takes a membership up again, and says so when it cannot', async ({ page, world }) => {
    await openAs(page, 'leaving', TAB);
    // Applies to one call, so the second press succeeds.
    await world.next({ path: '/reactivateSubscription', status: 500 });
    await button(page, 'REACTIVATE MEMBERSHIP').click();
    await expect(page.getByRole('alert')).toBeVisible();

    await button(page, 'REACTIVATE MEMBERSHIP').click();
    await expect(toast(page)).toHaveText(
      /^Successfully reactivated membership\. .* your next billing date\.$/,
    );
    await expect(details(page)).toBeVisible();
  });
});

test("links open a membership by its code, but nobody else's subscription", async ({ page }) => {
  await openAs(page, 'pro', '/plenivo-pro-dashboard');
  await expect(page.getByText('MEMBERSHIPPlenivo Pro', { exact: true })).toBeVisible();
  await page.goto(`${DETAILS}?subscriptionId=12600`);
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
});

test('frequency, address and card each show their change, and tell of it once', async ({ page }) => {
  await open(page, 'applepay', 'Chestnut Brown');
  // The card has to come first: while Apple Pay pays, a change of frequency is refused, as the
  // Apple Pay test below shows.
  await button(page, 'Change subscription payment method').click();
  await button(page, 'Visa - Last 4 numbers 4242').click();
  await expect(toast(page)).toHaveText('Payment method has been updated.');
  await expect(details(page).getByText('Visa ****4242')).toBeVisible();

  await expect(details(page).getByText('Current Frequency: 6 Weeks')).toBeVisible();
  await button(page, 'Change subscription frequency').click();
  await page.getByRole('radio', { name: '8 WEEKS' }).click();
  await button(page, 'Confirm').click();
  await expect(toast(page)).toHaveText('Shipping frequency has been updated.');
  await expect(details(page).getByText('Current Frequency: 8 Weeks')).toBeVisible();

  await button(page, 'Change subscription address').click();
  await page.getByRole('radio', { name: /Larkin St/ }).click();
  await button(page, 'Confirm').click();
  await expect(toast(page)).toHaveText('Shipping address has been updated.');
  await expect(details(page).getByText('2210 Larkin St, San Francisco, CA 94109')).toBeInViewport();

  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await headerBack(page).click();
  await reopen(page, 'Chestnut Brown');
  await expect(details(page).getByText('Current Frequency: 8 Weeks')).toBeVisible();
  // count looks once, without waiting. A retrying check would also pass if an old toast came up
  // again and then went away.
  expect(await toast(page).count()).toBe(0);
});

test('two quick changes of quantity both count, also for who leaves; one that fails is taken back', async ({
  page,
  world,
}) => {
  await open(page, 'subscriber', 'Chestnut Brown');
  await expect(page.getByText('MY NEXT SHIPMENT (2 ITEMS)')).toBeVisible();
  // The sums fit a kit at $33.99 and a gloss at $15.30: one of each makes $49.29, two kits and
  // three glosses $113.88. Were the first change overwritten by the second, the sum would be
  // $79.89.
  await expect(page.getByText('$49.29')).toBeVisible();

  const release = await holdBack(page, '/updateSubscription');
  // Both elements are fetched before either is changed, and both changes are made while answers
  // are held back. She then leaves, so the changes must arrive without the details being open.
  const [kit, gloss] = await details(page).locator('select').elementHandles();
  await kit!.selectOption({ label: '2' });
  await gloss!.selectOption({ label: '3' });
  await page.goBack();
  release();
  await reopen(page, 'Chestnut Brown');
  await expect(page.getByText('$113.88')).toBeVisible();
  // The first sum could still come from what the page remembers. After a reload it has to come
  // from what was saved.
  await page.reload();
  await expect(page.getByText('$113.88')).toBeVisible();

  await world.next({ path: '/updateSubscription', status: 500 });
  // Falls back to 2, the quantity saved last, and not to the 1 it began with.
  await quantityOf(page, 'Chestnut Brown').selectOption({ label: '4' });
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(quantityOf(page, 'Chestnut Brown')).toHaveAccessibleName('Selected quantity: 2');
});

test('what comes only once outlasts changes of what recurs', async ({ page }) => {
  await open(page, 'regular', 'Umber Brown');
  await expect(page.getByText('MY NEXT SHIPMENT (6 ITEMS)')).toBeVisible();
  await expect(quantityOf(page, 'Extra Tube')).toHaveCount(0);

  await line(page, 'Cocoa').getByRole('button', { name: 'remove' }).click();
  await expect(
    page.getByText(/^Are you sure you want to remove .*Cocoa from your subscription\?$/),
  ).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(toast(page)).toHaveText('Item was removed from next shipment.');
  await expect(page.getByText('MY NEXT SHIPMENT (5 ITEMS)')).toBeVisible();

  // A one-time item: that it is still there, with its new quantity, shows that neither removing
  // the recurring Cocoa nor the reload drops it.
  await quantityOf(page, 'Detangling Brush').selectOption({ label: '2' });
  await expect(toast(page)).toHaveText("Item's quantity has been edited.");
  await page.reload();
  await expect(line(page, 'Detangling Brush')).toContainText('One Time');
  await expect(quantityOf(page, 'Detangling Brush')).toHaveAccessibleName('Selected quantity: 2');

  await button(page, 'MY NEXT SHIPMENT').click();
  await expect(page.getByText('+1', { exact: true })).toBeVisible();
});

test('an item from a product page tells of higher instalments', async ({ page }) => {
  await openAs(page, 'regular', '/product/vantrix-serum?subscriptionId=12602');
  await button(page, /^ADD TO SHIPMENT/).click();
  await expect(toast(page)).toHaveText('Item has been added to next shipment');
  await expect(line(page, 'Vantrix')).toContainText('One Time');
  await expect(line(page, 'SUBTOTAL')).toContainText('$27.90');
  // $27.90 in four parts is 6.975 each, shown as $6.97: the half cent is dropped, not rounded up.
  await expect(page.getByText('now paying in 4 installments of $6.97')).toBeVisible();
  await expect(button(page, 'Change subscription payment method')).toBeHidden();

  // The product page lies beneath, and has no part in this change.
  await quantityOf(page, 'Cool Tone Mask').selectOption({ label: '2' });
  await expect(toast(page)).toHaveText("Item's quantity has been edited.");
});

test('a product joins the auto-delivery that led to it, once, also when the answer is lost', async ({
  page,
}) => {
  await open(page, 'regular', 'Cool Tone Mask');
  // Reaching the product through its picture must keep hold of the auto-delivery, as the test
  // names no subscription on the way.
  await button(page, 'Cool Tone Mask product image').click();
  await button(page, /^ADD TO SHIPMENT/).click();
  await page.getByRole('radio', { name: 'Ship with every order' }).click();
  // The change is made but its answer gets lost, so trying again must not add another piece: the
  // quantity is to be 2, not 3. The heading still says 1 item, because it counts lines and not
  // pieces.
  await loseAnswer(page, '/updateSubscription');
  await button(page, 'ADD TO BAG').click();
  await expect(toast(page)).toContainText('Item has been added to next shipment');
  await expect(details(page).getByText('MY NEXT SHIPMENT (1 ITEM)')).toBeVisible();
  await expect(quantityOf(page, 'Cool Tone Mask')).toHaveAccessibleName('Selected quantity: 2');
});

test('two lines of one product stay when another joins, and change one by one', async ({ page }) => {
  await openAs(page, 'subscriber', '/product/silk-mask');
  await button(page, /^ADD TO SHIPMENT/).click();
  // The product was opened before the auto-delivery is changed from outside. Joining must build on
  // the three lines now saved and add the mask as the fourth; an older copy of the list would undo
  // them.
  const [caramel, cocoa] = [131, 132];
  const products = [caramel, cocoa, cocoa].map((product_id) => ({ product_id, qty: 1 }));
  await changeElsewhere(page, '/updateSubscription', { subscriptionId: 10060, changes: { products } });
  await page.getByRole('radio', { name: 'Ship with every order' }).click();
  await button(page, 'ADD TO BAG').click();
  await expect(details(page).getByText('MY NEXT SHIPMENT (4 ITEMS)')).toBeVisible();

  // Both lines hold the same product, so the product number alone cannot tell which one to change.
  // Setting the last to 3 leaves the first at 1, and once the first is removed the remaining line
  // still says 3.
  await quantityOf(page, 'Cocoa').last().selectOption({ label: '3' });
  await expect(toast(page)).toHaveText("Item's quantity has been edited.");
  await expect(quantityOf(page, 'Cocoa').first()).toHaveAccessibleName('Selected quantity: 1');
  await line(page, 'Cocoa').first().getByRole('button', { name: 'remove' }).click();
  await button(page, 'Confirm').click();
  await expect(details(page).getByText('MY NEXT SHIPMENT (3 ITEMS)')).toBeVisible();
  await expect(quantityOf(page, 'Cocoa')).toHaveAccessibleName('Selected quantity: 3');
});

test('promo codes and the rewards switch', async ({ page }) => {
  await open(page, 'regular', 'Glintly');
  // The third value is what stays in the field: a rejected code is kept, an accepted one is
  // cleared.
  for (const [code, answer, left] of [
    ['NOPE', 'Invalid promo code.', 'NOPE'],
    ['GLOW5', 'Promo code was successfully added.', ''],
  ] as const) {
    await page.getByTestId('promo-code-input').fill(code);
    await page.getByTestId('apply-promo-button').click();
    await expect(toast(page)).toHaveText(answer);
    await expect(page.getByTestId('promo-code-input')).toHaveValue(left);
  }
  await button(page, 'remove').click();
  await expect(toast(page)).toHaveText('Promo code was successfully removed.');

  await expect(page.getByText('Rewards Balance: $12.50')).toBeVisible();
  // The request stays open until cut is called and is then aborted, which leaves time to see the
  // switch on before the failure turns it back. A promise runs its callback at once, so cut
  // already holds resolve when the route is set.
  let cut = () => {};
  const isCut = new Promise<void>((resolve) => (cut = resolve));
  await page.route('**/api/setSubscriptionRenewalWithCredits', (route) => isCut.then(() => route.abort()));
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).toBeChecked();
  cut();
  await expect(page.getByRole('switch')).not.toBeChecked();
});

for (const timezoneId of ['Pacific/Honolulu', 'America/New_York'])
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('a shipment is paused until the day that was chosen', async ({ page, world }) => {
      // It is June 1 in both zones, 10:00 in Honolulu and 16:00 in New York. The closed day is
      // given as midnight UTC, when it is still July 3 in both, so reading it by local time would
      // close July 3 instead of July 4.
      await world.startAt('2027-06-01T20:00:00Z');
      await world.next({
        path: '/getPostponeDates',
        status: 200,
        body: { closeDates: ['2027-07-04T00:00:00Z'], maxSkipDays: 90 },
      });
      await open(page, 'subscriber', 'Chestnut Brown');
      await button(page, 'Pause subscription').click();
      const day = (date: string) => page.getByRole('button', { name: `${date}, 2027`, exact: true });
      // Counted from June 1, day 90 is August 30, the first closed day at the far end, and August
      // 29 is the last open one. At the near end June 17 is the first open day.
      for (const date of ['June 16', 'July 4', 'August 30']) await expect(day(date)).toBeDisabled();
      for (const date of ['June 17', 'July 3', 'August 29']) await expect(day(date)).toBeEnabled();

      await day('July 9').click();
      await button(page, 'Confirm').dblclick();
      await expect(page.getByText('Your next box will be shipped on:July 9, 2027')).toBeVisible();
      expect(await world.calls('/updateSubscription')).toHaveLength(1);
      await button(page, 'BACK TO SUBSCRIPTION').click();
      // Steps of 6 weeks, or 42 days, from the chosen day: July 9, August 20, October 1.
      await expect(details(page).getByText('July 9th | August 20th | October 1st')).toBeVisible();
    });
  });

test('the next shipment goes into the bag once, however often it is asked for', async ({ page, world }) => {
  await open(page, 'regular', 'Glintly');
  // With the answer held, the second click meets a request under way and must not start another.
  const release = await holdBack(page, '/shipRefillWithCart');
  await button(page, 'Ship now').dblclick();
  release();
  await expect(screenOf(page, 'CheckoutWebviewScreen')).toBeVisible();
  expect(await world.calls('/shipRefillWithCart')).toHaveLength(1);

  await headerBack(page).click();
  await button(page, 'Pick Up In Store').click();
  await expect(screenOf(page, 'BOPISScreen')).toBeVisible();
  await page.goto(TAB);
  // The shipment was asked for both to ship and to pick up, and still counts once.
  await expect(button(page, 'Shopping bag')).toHaveText('1');
});

test('what Apple Pay pays for cannot be changed', async ({ page, world }) => {
  await open(page, 'applepay', 'Chestnut Brown');
  await expect(page.getByTestId('promo-code-input')).toBeHidden();
  const notice = page.getByText('WANT TO UPDATE YOUR SUBSCRIPTION?');
  // Kept as functions, because an attempt can be made only after the notice of the one before is
  // closed.
  for (const change of [
    () => button(page, 'Change subscription frequency').click(),
    () => button(page, 'Pause subscription').click(),
    () => quantityOf(page, 'Chestnut Brown').selectOption({ label: '3' }),
    () => line(page, 'Caramel').getByRole('button', { name: 'remove' }).click(),
    () => page.getByRole('switch').click(),
  ]) {
    await change();
    await expect(notice).toBeVisible();
    await button(page, 'Close modal').click();
    await expect(notice).toBeHidden();
  }
  await expect(quantityOf(page, 'Chestnut Brown')).toHaveAccessibleName('Selected quantity: 1');
  await expect(page.getByRole('switch')).not.toBeChecked();
  expect(await world.calls('/updateSubscription')).toEqual([]);
});

test('a canceled auto-delivery starts again at her default address, or at the one chosen since', async ({
  page,
}) => {
  const moveToLarkin = async () => {
    await button(page, 'Change subscription address').click();
    await page.getByRole('radio', { name: /Larkin St/ }).click();
    await button(page, 'Confirm').click();
    await expect(toast(page)).toHaveText('Shipping address has been updated.');
  };
  await open(page, 'subscriber', 'Chestnut Brown');
  await moveToLarkin();
  await button(page, 'Cancel subscription').click();
  await site(page).getByRole('button').first().click();
  await expect(details(page).getByText('MEMBERSHIP HAS BEEN CANCELED')).toBeVisible();
  // The move to Larkin St made before the cancellation no longer counts: the default address is
  // back.
  await expect(details(page).getByText(/Grove St/)).toBeVisible();

  // Chosen after the cancellation, the address has to survive leaving the details and be used when
  // the auto-delivery starts again.
  await moveToLarkin();
  await page.goBack();
  await reopen(page, 'Chestnut Brown');
  await button(page, 'Reactivate subscription').click();
  await expect(toast(page)).toHaveText('Your subscription has been reactivated.');
  await expect(details(page).getByText('UPCOMING SHIPMENTS:')).toBeVisible();
  await expect(details(page).getByText(/^2210 Larkin St/)).toBeVisible();
});
