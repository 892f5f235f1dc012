/*
 * Leads one Pro member through upgrade, pause, resumption and cancellation, and after each change
 * looks at who pays for the same roots service on the same day. `reviewRoots` starts from the
 * membership's details and ends at the review, `expectRootsPaidBy` reads the payer there, and
 * `leaveBooking` clears the way for the next step. The steps share one customer and depend on
 * their order.
 */
import type { Page } from '@playwright/test';

import { amount, IN_THE_CITY } from '../bagPage';
import { chooseSalon, chooseService, continueFromDate, dayOf, flowOf, times, totalOf } from '../bookingPage';
import { button, headerBack, site, tab } from '../controls';
import { details, dialog, TODAY } from '../membershipPage';
import { expect, openAs, screenOf, test } from '../world';

test.use(IN_THE_CITY);

/** Pro+ that is bought today is billed next on 4 April: this day lies in a pause, and after a cancellation's end. */
const DAY = '15 April';
/**
 * Goes together with `DAY` and the day the test starts on: if one of them moves, this number of
 * presses may no longer reach the right week.
 */
const WEEKS_AHEAD = 5;
const PAUSE_WARNING = 'Your membership will be paused at the time of this appointment.';

const home = (page: Page) => screenOf(page, 'DASHBOARD');

/**
 * Ends on the home tab, and the steps after it rely on that.
 */
async function expectTabs(page: Page, onHome: string[], onVisitUs: string) {
  await tab(page, 'VISIT US').click();
  await expect(page.getByTestId('membership-title')).toHaveText(onVisitUs);
  await tab(page, 'HOME').click();
  // The array fixes the number of labels too, so an empty `onHome` means that no member label may
  // be left.
  await expect(home(page).getByText(/^PRO\+? MEMBER$/)).toHaveText(onHome);
}

/** From the membership's first perk to the review of a roots service on the day. */
async function reviewRoots(page: Page) {
  await button(details(page), 'Book now').first().click();
  await chooseSalon(page);
  await chooseService(page, 'Roots Only');
  for (let week = 0; week < WEEKS_AHEAD; week++) await button(page, 'Next week').click();
  await dayOf(page, DAY).click();
  await times(page).first().click();
  await continueFromDate(page);
}

/** Whenever her membership doesn't cover the roots, her prepaid package does. */
async function expectRootsPaidBy(page: Page, payer: 'membership' | 'package') {
  // The service is free in both cases, so the total can't tell who pays; the label checked next
  // does.
  await expect(totalOf(page)).toContainText('FREE');
  await expect(
    flowOf(page)
      .getByText(/^(Member prices|Roots Package)$/)
      .filter({ visible: true })
      .last(),
  ).toHaveText(payer === 'membership' ? 'Member prices' : 'Roots Package');
}

async function leaveBooking(page: Page) {
  // Goes back to the first step of the booking before closing it.
  await flowOf(page).getByRole('button', { name: 'Location', exact: true }).click();
  await button(page, /^Close$/).click();
  await expect(flowOf(page)).toBeHidden();
}

test('a Pro member upgrades, pauses, resumes and cancels, and the whole app follows', async ({
  page,
  world,
}) => {
  test.slow();
  await world.startAt(TODAY);
  await openAs(page, 'pro');
  await expectTabs(page, ['PRO MEMBER'], "You're a PRO member");
  await button(home(page), 'PRO MEMBER').click();

  await test.step('upgrades', async () => {
    await button(page, 'SWITCH TO PRO+').click();
    await expect(screenOf(page, 'ShoppingBagScreen')).toContainText('you’ll be charged $75 every 4 weeks');
    await expect(amount(page, 'Total')).toContainText('$75.00');
    await page.getByTestId('confirm-checkout-button').click();
    await button(page, 'CREDIT CARD').click();
    await site(page).getByRole('button', { name: 'Place order' }).click();
    await expect(details(page)).toContainText(/PLENIVO PRO PLUS MEMBERSHIP.*Apr 04, 2031/);
    await headerBack(page).click();
    await expectTabs(page, ['PRO+ MEMBER'], "You're a PRO+ member");
    // The membership was bought through the bag and must not stay in it afterwards.
    await button(page, 'Shopping bag').click();
    await expect(page.getByText('YOUR BAG IS EMPTY')).toBeVisible();
    await page.goBack();
    await button(home(page), 'PRO+ MEMBER').click();
    await reviewRoots(page);
    await expectRootsPaidBy(page, 'membership');
    await leaveBooking(page);
  });

  await test.step('pauses', async () => {
    await button(page, 'PAUSE MEMBERSHIP').click();
    await button(page, 'confirm pause').click();
    // Four weeks from 7 March is 4 April, and four more is 2 May. The 15th of April lies between
    // the two, so the membership can't pay on that day.
    await expect(details(page)).toContainText('begins Apr 04. Your pause will end on May 02');
    await reviewRoots(page);
    await expect(page.getByText(PAUSE_WARNING)).toBeVisible();
    await expectRootsPaidBy(page, 'package');
    await leaveBooking(page);
  });

  await test.step('resumes', async () => {
    await button(page, 'resume my membership').click();
    await button(page, 'Resume membership').click();
    await expect(details(page)).not.toContainText('You’ve Paused');
    await reviewRoots(page);
    await expectRootsPaidBy(page, 'membership');
    // Checked after the payer, when the review is known to be drawn; before that, a missing
    // warning would mean nothing.
    await expect(page.getByText(PAUSE_WARNING)).toBeHidden();
    await leaveBooking(page);
  });

  await test.step('cancels', async () => {
    await button(page, 'CANCEL MEMBERSHIP').click();
    await button(dialog(page), 'Cancel membership').click();
    await site(page).getByText('It costs too much').click();
    await expect(screenOf(page, 'SubscriptionsScreen')).toContainText('Canceled March 7, 2031');
    await expectTabs(page, [], 'Not a member yet?');
    // `reviewRoots` needs the details open, and with no member label left on the home tab the way
    // there is through this tab.
    await tab(page, 'MEMBERSHIP').click();
    await button(page, 'Plenivo Pro+').click();
    await reviewRoots(page);
    await expectRootsPaidBy(page, 'package');
  });
});
