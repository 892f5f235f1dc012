/*
 * Walks a signed-in customer through the account area: profile, personal details, order history,
 * referral link, account deletion and notifications. A test opens the page as a named customer,
 * queues a failure or a made-up answer with world.next, and only then makes the press or load that
 * sends the request. Checks on the screen are paired with world.calls, which shows how many
 * requests went out and how they ended. That order matters, since an answer queued too late would
 * miss its request.
 */
import type { Page } from '@playwright/test';

import { answer, button, openFromProfile, pressTwice } from './accountPage';
import { site, toast } from './controls';
import { expect, fillInSignIn, holdBack, openAs, screenOf, test } from './world';

const orderCards = (page: Page) => page.getByRole('group', { name: 'Order history - Order' });
/**
 * A string given to hasText matches part of the card's text and ignores case. When several cards
 * match, the topmost is opened.
 */
const openOrder = (page: Page, text: string | RegExp) =>
  orderCards(page).filter({ hasText: text }).first().getByRole('button', { name: 'View details' }).click();

test('the hair profile is that of whoever signs in', async ({ page, world }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  const profile = screenOf(page, 'ProfileScreen');
  // An array makes toHaveText compare number and order too, so a fifth button on the signed-out
  // profile would fail here.
  await expect(profile.getByRole('button')).toHaveText([
    'SUPPORT & FAQ',
    'SIGN IN',
    'TERMS & CONDITIONS',
    'PRIVACY POLICY',
  ]);
  await button(page, 'SIGN IN').click();
  await fillInSignIn(page, 'plus');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(profile.getByText(/^Cover my grays\nAdd shine$/)).toBeVisible();

  // Queued before the press: the page has to sign her out even though the logout request is
  // dropped.
  await world.next({ path: '/logout', drop: true });
  await button(page, 'LOG OUT').click();
  await expect(button(page, 'SIGN IN')).toBeVisible();
  // The reload proves that she stays signed out. A session that survived it would leave no SIGN IN
  // button to press.
  await page.reload();
  await button(page, 'SIGN IN').click();
  await fillInSignIn(page, 'new');
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  // The second customer must see her own state, with nothing of the first one's hair profile left
  // over.
  await expect(profile.getByText('BEST. HAIR COLOR. EVER.')).toBeVisible();
});

test('details are checked, kept over a failure and saved; the birthday is then locked', async ({
  page,
  world,
}) => {
  await openFromProfile(page, 'plus', 'ACCOUNT INFO');
  const [firstName, phone, birthday] = ['First name', 'Phone (optional)', 'Birthday'].map((name) =>
    page.getByRole('textbox', { name }),
  );
  // One wrong value for each field: nothing at all, five digits of a phone number, and February
  // 31.
  await firstName!.fill('');
  await phone!.fill('41555');
  await birthday!.fill('02311990');
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toHaveText([
    'Required',
    'Phone is not valid',
    'Birthday is not valid',
  ]);
  // Save stays shut while the errors stand, so the fields have to be corrected before the next
  // press.
  await expect(button(page, 'Save')).toBeDisabled();

  await firstName!.fill('Pauline');
  await phone!.fill('4155550100');
  await birthday!.fill('07/14/1990');
  // Fails one request only. The same press further down then goes through with the values still in
  // the form.
  await world.next({ path: '/modifyUserData', status: 500 });
  await button(page, 'Save').click();
  await expect(toast(page)).toBeVisible();
  await expect(firstName!).toHaveValue('Pauline');

  await button(page, 'Save').click();
  await expect(toast(page)).toHaveText('Changes were successfully saved.');
  await expect(screenOf(page, 'MyDetailsScreen')).toBeHidden();
  // One failed and one successful save. The press with invalid fields sent nothing, or there would
  // be three.
  expect(await world.calls('/modifyUserData')).toHaveLength(2);
  await button(page, 'ACCOUNT INFO').click();
  // The details are opened again, so these are the saved values: 4155550100 comes back as (415)
  // 555 0100.
  await expect(phone!).toHaveValue('(415) 555 0100');
  await expect(birthday!).toHaveValue('07/14/1990');
  await expect(birthday!).not.toBeEditable();
});

test('a history that failed to load is not an empty one', async ({ page, world }) => {
  // Two requests in a row fail, and later ones are answered as usual.
  await world.next({ path: '/getOrders', status: 500, times: 2 });
  await openAs(page, 'new', '/dashboard/orders');
  const history = screenOf(page, 'OrderHistoryScreen');
  await expect(history.getByText(/bad hair day/)).toBeVisible();
  await history.getByRole('button', { name: /try again|refresh/i }).click();
  // The wording for an empty history may appear only after an answer has really arrived.
  await expect(history.getByText("You haven't placed any orders yet")).toBeVisible();
});

test('a pending order is cancelled after a question', async ({ page, world }) => {
  await openAs(page, 'plus', '/dashboard/orders');
  // Waits for the whole list, so that the filter below doesn't choose from a half-drawn one.
  await expect(orderCards(page)).toHaveCount(3);
  await openOrder(page, 'PROCESSING');
  await button(page, 'Cancel order').click();
  await answer(page, 'Nevermind');
  // Queued after "Nevermind", so it is meant for the confirmed cancellation that follows.
  await world.next({ path: '/cancelOrder', status: 500 });
  await button(page, 'Cancel order').click();
  await answer(page, 'Cancel order');
  await expect(toast(page)).toBeVisible();
  // The details are still open after the failure, which allows a second try from the same place.
  await expect(page.getByText('PAYMENT SUMMARY')).toBeVisible();

  await button(page, 'Cancel order').click();
  await answer(page, 'Cancel order');
  await expect(toast(page)).toHaveText('Order canceled');
  await expect(orderCards(page).first()).toContainText('CANCELED');
  // Two entries for three questions: the one answered with "Nevermind" never reached the server.
  expect((await world.calls('/cancelOrder')).map(({ status }) => status)).toEqual([500, 200]);
});

test('an open order follows its status, and outlasts a failed poll', async ({ page, world }) => {
  await world.startAt('2026-03-10T17:00:00Z');
  await openAs(page, 'plus', '/dashboard/orders');
  await openOrder(page, 'SHIPPED');
  const status = page.getByTestId('order-status');
  // toHaveText minds the case, unlike the filter that found the card by "SHIPPED".
  await expect(status).toHaveText('shipped');
  await expect(button(page, 'Cancel order')).toBeHidden();

  await world.next({ path: '/getOrderById', status: 500, times: 2 });
  // Jumps over the polling interval without waiting for it. The failed poll may raise a toast, but
  // the order already shown has to stay.
  await page.clock.fastForward(30_000);
  await expect(toast(page)).toBeVisible();
  await expect(page.getByText('SHIPPING ADDRESS')).toBeVisible();

  const trackingUrl = 'https://www.velmora.example/track/1Z999';
  // The next poll brings a new status and a tracking address, which the button below must then
  // use.
  await world.next({
    path: '/getOrderById',
    body: { items: [], invoice: { order_status: 'delivered' }, trackingUrl },
  });
  await page.clock.fastForward(30_000);
  await expect(status).toHaveText('delivered');
  await button(page, 'Track order').click();
  await expect(site(page).getByRole('heading', { name: 'Your parcel is on its way' })).toBeVisible();
});

test('a link to an unknown order shows the error screen', async ({ page }) => {
  await openAs(page, 'plus', '/dashboard/orders/order-details/7');
  await expect(screenOf(page, 'OrderDetailsScreen').getByText(/bad hair day/)).toBeVisible();
});

test('the referral link is copied, and nothing is claimed without one', async ({ page, context, world }) => {
  // Without these permissions the page could neither write the clipboard nor let the test read it
  // back.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await world.next({ path: '/getShareableLinks', status: 500 });
  await openAs(page, 'longtime', '/refer');
  // The failed load has raised a toast of its own. It is closed first, so that the check after the
  // press can only be about the copying.
  await page.getByTestId('toast-view').getByRole('button', { name: 'Close' }).click();
  await button(page, 'Copy').click();
  await expect(toast(page)).toBeHidden();

  // That press has asked for it again.
  await expect(button(page, 'SHARE THE LOVE')).toBeVisible();
  await button(page, 'Copy').click();
  await expect(toast(page)).toHaveText('Copied to clipboard!');
  // Reads the clipboard itself, because the toast alone would not prove that the link got there.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    'https://www.velmora.example/r/1290',
  );
});

test('a deletion counts as received only once it is', async ({ page, world }) => {
  await openFromProfile(page, 'plus', 'ACCOUNT INFO');
  await button(page, 'DELETE ACCOUNT').click();
  await button(page, 'Delete my account').click();
  // Backing out of the dialog must send nothing. The list of statuses at the end has no entry for
  // it.
  await page.getByRole('dialog').getByRole('button', { name: 'Go Back' }).click();
  await world.next({ path: '/deleteUserAccount', status: 500 });
  await button(page, 'Delete my account').click();
  await button(page, 'Confirm deleting your account').click();
  await expect(toast(page)).toBeVisible();

  // Keeps the request waiting until release is called, which leaves time to see the progress bar.
  const release = await holdBack(page, '/deleteUserAccount');
  await button(page, 'Delete my account').click();
  await pressTwice(page, 'Confirm deleting your account');
  await expect(screenOf(page, 'DeleteAccountScreen').getByRole('progressbar')).toBeVisible();
  release();
  await button(page, 'Log out').click();
  await expect(button(page, 'SIGN IN')).toBeVisible();
  // The two presses within one drawing of the page add a single 200 to the earlier 500.
  expect((await world.calls('/deleteUserAccount')).map(({ status }) => status)).toEqual([500, 200]);
});

test('an unread notification is marked once, and the bell follows', async ({ page, world }) => {
  await openAs(page, 'longtime', '/');
  await button(page, /^Notifications.*2/).click();
  await expect(button(page, /^Thank you, Lorna Unread/)).toBeVisible();
  // Of two unread notifications one is left, and both presses together may send only one request.
  await pressTwice(page, /^Thank you, Lorna/);
  await expect(page.getByRole('img', { name: 'Unread' })).toHaveCount(1);
  expect(await world.calls('/markNotificationsAsRead')).toHaveLength(1);
  await button(page, 'BACK').click();
  await expect(button(page, /^Notifications.*1/)).toBeVisible();
});

test('a notification cannot run a script', async ({ page, world }) => {
  const sentAt = '2026-03-05T17:00:00Z';
  const message = { id: 'odd', title: 'Odd', message: 'Tap me', sentAt, expiresAt: sentAt, readAt: sentAt };
  // Repeated many times over, so that a further load of the list can't replace the message with
  // the usual ones.
  await world.next({
    path: '/getNotifications',
    body: [{ ...message, deepLink: 'javascript:alert(1)' }],
    times: 99,
  });
  await openAs(page, 'plus', '/');
  await button(page, /^Notifications/).click();
  await button(page, /Tap me/).click();
  // The tap has to end in the error toast instead of following the script address.
  await expect(toast(page)).toHaveText('Oops, something went wrong');
});
