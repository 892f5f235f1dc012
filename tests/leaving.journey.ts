/*
 * Checks what happens when a customer goes back while a change of hers is still being saved or
 * paid. The tests hold the answer to one request back, start the change, try to leave, and then
 * let the answer go. After a success the screen closes and the change has to show elsewhere; after
 * a failure she stays with what she had. The order matters: the hold has to be in place before the
 * press that sends the request.
 */
import type { Page } from '@playwright/test';

import { exactButton, press, toast } from './controls';
import { TODAY, details, openMembership } from './membershipPage';
import { expect, holdBack, openAs, screenOf, test } from './world';

const PAY = '/payTicketForSelfCheckout';
const firstName = (page: Page) => page.getByRole('textbox', { name: 'First name' });

/** Its way back is taken a frame after the press. An answer that comes earlier no longer finds her leaving. */
async function startToLeave(page: Page, screen: string) {
  await press(page, 'Go back');
  await expect(screenOf(page, screen).getByRole('progressbar').last()).toBeVisible();
}

async function openTicket(page: Page) {
  await openAs(page, 'proplus', '/appointment?appointmentId=100401');
  await press(page, 'CHECKOUT');
  await expect(exactButton(page, 'PAY NOW')).toBeEnabled();
}

async function openDetails(page: Page) {
  await openAs(page, 'plus', '/dashboard/account');
  await press(page, 'ACCOUNT INFO');
  await firstName(page).fill('Pauline');
}

test.beforeEach(({ world }) => world.startAt(TODAY));

// Each row brings its own way to open a screen and start a change, and expectTruth, which looks
// for the result once the screen has gone.
for (const { change, path, screen, open, start, expectTruth } of [
  {
    change: 'a tip',
    path: '/setTipAmount',
    screen: 'SelfCheckoutScreen',
    open: openTicket,
    start: (page: Page) => page.getByRole('button', { name: '22%' }).click(),
    async expectTruth(page: Page) {
      await press(page, 'CHECKOUT');
      await expect(page.getByTestId('checkout-total')).toHaveText('$55.02 total');
    },
  },
  {
    change: 'a reactivated membership',
    path: '/reactivateSubscription',
    screen: 'SubscriptionScreen',
    open: (page: Page) => openMembership(page, 'leaving', 'pro'),
    start: (page: Page) => press(page, 'REACTIVATE MEMBERSHIP'),
    async expectTruth(page: Page) {
      await page.getByRole('button', { name: 'SEE DASHBOARD' }).click();
      await expect(details(page).getByText('BILLING INFORMATION')).toBeVisible();
      await expect(exactButton(page, 'REACTIVATE MEMBERSHIP')).toBeHidden();
    },
  },
  {
    change: 'changed details',
    path: '/modifyUserData',
    screen: 'MyDetailsScreen',
    open: openDetails,
    start: (page: Page) => press(page, 'Save'),
    async expectTruth(page: Page) {
      await expect(toast(page)).toHaveText('Changes were successfully saved.');
      await press(page, 'ACCOUNT INFO');
      await expect(firstName(page)).toHaveValue('Pauline');
    },
  },
]) {
  test(`leaving waits for ${change}`, async ({ page, world }) => {
    await open(page);
    const answer = await holdBack(page, path);
    await start(page);
    await startToLeave(page, screen);
    answer();
    await expect(screenOf(page, screen)).toBeHidden();
    await expectTruth(page);
    // Leaving must neither drop the request nor send it a second time.
    expect(await world.calls(path)).toHaveLength(1);
  });
}

test('who leaves while she pays is asked, learns of the decline, and may then go', async ({
  page,
  world,
}) => {
  await openTicket(page);
  await world.next({ path: PAY, status: 500, body: { err: { message: 'Card declined' } } });
  const answer = await holdBack(page, PAY);
  await press(page, 'PAY NOW');
  await expect(page.getByText('Processing Payment...')).toBeVisible();
  // Listens before the reload, which can't go on until the question is answered.
  const question = page.waitForEvent('dialog');
  // The timer lets evaluate return first. A reload within the call itself would stop at the
  // question while the test still waits for the call to end.
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await question).dismiss();
  // Goes back while the answer is still held. That PAY NOW can be pressed again after the decline
  // shows that this step didn't take her off the screen; the same step further down does.
  await page.goBack();
  answer();
  await expect(toast(page)).toHaveText('Card declined');
  await expect(exactButton(page, 'PAY NOW')).toBeEnabled();
  await page.goBack();
  await expect(screenOf(page, 'SelfCheckoutScreen')).toBeHidden();
  await expect(screenOf(page, 'AppointmentDetailsScreen')).toBeVisible();
  expect(await world.calls(PAY)).toHaveLength(1);
});

test('what she typed is still there when saving it failed behind her back', async ({ page, world }) => {
  await openDetails(page);
  await world.next({ path: '/modifyUserData', status: 500 });
  const answer = await holdBack(page, '/modifyUserData');
  await press(page, 'Save');
  await startToLeave(page, 'MyDetailsScreen');
  answer();
  await expect(toast(page)).toBeVisible();
  // Lets a second pass on the page's clock, so that a leave that was merely delayed would have
  // happened before the field is checked.
  await page.clock.runFor(1000);
  await expect(firstName(page)).toHaveValue('Pauline');
});
