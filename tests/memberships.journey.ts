import { IN_THE_CITY } from './bagPage';
import { button, site, toast } from './controls';
import { details, dialog, openMembership, pickCard, TODAY } from './membershipPage';
import { cutOff, expect, holdBack, screenOf, test } from './world';

test.use(IN_THE_CITY);
test.beforeEach(({ world }) => world.startAt(TODAY));

test('a Pro member changes her card and moves up', async ({ page, world }) => {
  await openMembership(page, 'pro', 'pro');
  await world.next({ path: '/updateSubscription', status: 500 });
  await button(page, 'UPDATE PAYMENT METHOD').click();
  await pickCard(page, '4444');
  await expect(toast(page)).toHaveText('Something went wrong');
  await expect(details(page)).toContainText('Payment Method: Visa 4242');

  await button(page, 'UPDATE PAYMENT METHOD').click();
  await pickCard(page, '4444');
  await expect(details(page)).toContainText('Payment Method: MasterCard 4444');

  await expect(details(page)).toContainText('For an additional $40 every 4 weeks');
  await button(page, 'SWITCH TO PRO+').click();
  await expect(screenOf(page, 'ShoppingBagScreen')).toContainText('Union Square');
});

test('a Pro+ member switches to Pro, and thinks better of it, each at the second try', async ({
  page,
  world,
}) => {
  const tryTwice = async (path: string, name: string | RegExp) => {
    await world.next({ path, status: 500 });
    await button(page, name).click();
    await expect(toast(page)).toHaveText('Something went wrong');
    await button(page, name).click();
    await expect(toast(page)).toBeHidden();
  };
  await openMembership(page, 'proplus', 'pro-plus');
  await button(page, 'Change Membership').click();
  await tryTwice('/downgradeMembership', /^Switch to Pro\s*\$35 monthly/);
  await expect(details(page)).toContainText('PLENIVO PRO MEMBERSHIP');

  await page.getByTestId('header-back').click();
  await page.getByRole('tab', { name: 'MEMBERSHIP' }).click();
  await screenOf(page, 'SubscriptionsScreen')
    .getByText(/^PLENIVO PRO/i)
    .click();
  await expect(details(page)).toContainText('Valid until 3/23/2031');
  await button(page, 'keep my current membership').click();
  await tryTwice('/cancelPvProPlusDowngrade', 'STAY WITH PRO+');
  await expect(details(page)).not.toContainText('Valid until');
});

test('what Apple Pay pays is not switched in the app', async ({ page, world }) => {
  await openMembership(page, 'appleproplus', 'pro-plus');
  await button(page, 'CANCEL MEMBERSHIP').click();
  await button(page, /^Switch to PRO/).click();
  await button(page, /^Switch to Pro/).click();
  await expect(page.getByText('WANT TO UPDATE YOUR SUBSCRIPTION?')).toBeVisible();
  expect(await world.calls('/downgradeMembership')).toEqual([]);
});

for (const customer of ['proplus', 'oldproplus']) {
  test(`${customer} pauses, at the second try, and resumes`, async ({ page, world }) => {
    await openMembership(page, customer, 'pro-plus');
    await cutOff(page, '/pauseMembership');
    await button(page, 'PAUSE MEMBERSHIP').click();
    await button(page, 'confirm pause').click();
    await expect(toast(page)).toBeVisible();
    await expect(details(page)).not.toContainText('You’ve Paused');

    await button(page, 'PAUSE MEMBERSHIP').click();
    await page.getByRole('radio', { name: '8 weeks' }).click();
    await expect(dialog(page)).toContainText('Your pause will end on May 18, 2031');
    await button(page, 'confirm pause').click();
    await expect(details(page)).toContainText('begins Mar 23. Your pause will end on May 18');
    await expect(details(page).getByText('You’ve Paused')).toBeInViewport();
    expect(await world.calls('/pauseMembership')).toMatchObject([
      { body: { skipCycles: 2, membershipType: 'plenivoProPlus' } },
    ]);

    await button(page, 'resume my membership').click();
    await button(page, 'Resume membership').click();
    await expect(details(page)).not.toContainText('You’ve Paused');
    await expect(details(page)).toContainText('Next Billing Date: Mar 23, 2031');
  });
}

for (const [customer, tier, isAskedFirst] of [
  ['pro', 'pro', true],
  ['proplus', 'pro-plus', true],
  ['oldproplus', 'pro-plus', true],
  ['pausing', 'pro-plus', false],
  ['plus', 'plus', false],
] as const) {
  test(`${customer} cancels on the website`, async ({ page }) => {
    await openMembership(page, customer, tier);
    await details(page).getByText('CANCEL MEMBERSHIP').click();
    if (isAskedFirst) await button(dialog(page), 'Cancel membership').click();
    await site(page).getByText('It costs too much').click();
    await expect(screenOf(page, 'SubscriptionsScreen')).toBeVisible();
  });
}

test('who has cancelled reactivates at the second try, with one request', async ({ page, world }) => {
  await openMembership(page, 'leaving', 'pro');
  await world.next({ path: '/reactivateSubscription', status: 500 });
  await button(page, 'REACTIVATE MEMBERSHIP').click();
  await expect(toast(page)).toHaveText('Something went wrong');

  const answer = await holdBack(page, '/reactivateSubscription');
  await button(page, 'REACTIVATE MEMBERSHIP').dblclick();
  answer();
  await expect(details(page)).not.toContainText('REACTIVATE MEMBERSHIP');
  expect(await world.calls('/reactivateSubscription')).toHaveLength(2);
});

test('perks lead to where they are used', async ({ page }) => {
  await openMembership(page, 'proplus', 'pro-plus');
  await button(page, 'Choose yours').click();
  await expect(dialog(page)).toContainText('Pick your free perk');
  await page.getByTestId('free-perk-close-button').click();
  await button(page, 'Book now').first().click();
  await expect(screenOf(page, 'BookingFlow')).toBeVisible();
});
