/*
 * Walks through booking a visit as a customer would, from salon to service, date, review and
 * confirmation, and through edits, reschedules, promo codes and the Pro+ membership. The helpers
 * of the booking page do the walking. The simulated world supplies the answers, fails on request
 * and records what was sent, so that a test can compare the screen with the requests. Failures and
 * waits have to be set up before the click that meets them. The dates and sums expected here hang
 * together with the fixed starting time and the world's prices.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import {
  chooseSalon,
  chooseService,
  chooseTime,
  confirmBooking,
  continueFromDate,
  continueWithAnyTime,
  dayOf,
  expectStep,
  flowOf,
  IN_NEW_YORK,
  manage,
  openDates,
  openFlow,
  openReview,
  openService,
  openServices,
  reviewRootsWithMembership,
  reviewService,
  SUNDAY_MORNING,
  times,
  totalOf,
} from './bookingPage';
import { exactButton, toast } from './controls';
import { bodiesOf, breakDown, cutOff, expect, holdBack, openAs, screenOf, test } from './world';

// These options hold for every test here. The two objects share no key, so neither overwrites a
// part of the other.
test.use({ ...IN_NEW_YORK, ...IN_THE_CITY });
// Each test begins on Sunday 20 December 2026, 08:00 in New York. Labels such as "DEC 20 - 26" and
// the days that are picked by name depend on it.
test.beforeEach(({ world }) => world.startAt(SUNDAY_MORNING));

/**
 * A name given as a string matches any part of the button's name. The bar marks where the
 * service's name ends, so a longer name that merely begins alike is not matched.
 */
const card = (page: Page, service: string) => page.getByRole('button', { name: `${service} |` });
const option = (page: Page, name: string) => page.getByRole('checkbox', { name });

/**
 * The query belongs to the address, so that holding back or breaking this cart is aimed at one
 * type of cart.
 */
const MEMBERSHIP_CART = '/getCart?cartType=evn';

/** Returns once the page before has slid out. */
async function goToStep(page: Page, title: string, gone: string) {
  // The text in `gone` has to be one that only the page being left shows. A count of zero is also
  // met by a text that was never there, so a misspelt one would wait for nothing.
  await exactButton(page, title).click();
  await expect(page.getByText(gone)).toHaveCount(0);
}

test('books a visit from the salon to the confirmation, once, and starts the next one empty', async ({
  page,
  world,
}) => {
  await openFlow(page, 'new');
  await expect(flowOf(page).getByRole('heading')).toHaveText(['Closest to you', 'All regions']);
  // A later step can't be opened while the choices before it are missing, so the flow stays on the
  // salon.
  await exactButton(page, 'Review').click();
  await expectStep(page, 'Location');
  await expect(exactButton(page, 'Close')).toBeVisible();

  await exactButton(page, 'New York 3 Tressarys').first().click();
  // The second click of the pair must not fall through to the next page: the flow has to stop at
  // the services, with none chosen.
  await page.getByRole('group', { name: 'Union Square' }).getByRole('button').dblclick();
  await expect(card(page, 'All Over Color')).toContainText(/Non-Member \$125.*Members \$50/);
  await expectStep(page, 'Service');
  await expect(exactButton(page, 'BACK')).toBeVisible();
  await expect(exactButton(page, 'Enter promo code')).toBeHidden();

  await openService(page, 'Roots Only');
  await expect(option(page, 'Roots + Gloss')).toContainText(/\+15 min.*Non-Member \$20/);
  await exactButton(page, /^Highlights/).click();
  await expect(page.getByText('Select your highlights')).toBeVisible();
  await openService(page, 'All Over Color');
  await expect(option(page, 'Blowout')).toContainText(/\+30 min.*\$45/);
  await option(page, 'Blowout').check();
  await exactButton(page, 'CONTINUE').click();

  await expect(exactButton(page, 'DEC 20 - 26')).toBeVisible();
  await expect(exactButton(page, 'Previous week')).toBeDisabled();
  const starred = page
    .getByRole('radio', { name: 'December' })
    .filter({ has: page.getByTestId('variable-pricing-star') });
  // A list demands exactly these two days in this order, so a star on a third day would fail too.
  // Weekday and number adjoin without a space in the text.
  await expect(starred).toHaveText(['Tue22', 'Wed23']);
  await dayOf(page, '23 December').click();
  await expect(times(page)).toHaveCount(10);
  await exactButton(page, 'See more times').click();
  await expect(times(page)).toHaveCount(11);
  await chooseTime(page);
  // The wait starts before the click, or a quick answer could pass unseen. The key in the answer
  // has to return as `holdKey` in the booking.
  const held = page.waitForResponse('**/blockTimeslot');
  await exactButton(page, 'CONTINUE Wed, Dec 23, 1:00 pm').click();
  const { key } = await (await held).json();
  expect(await bodiesOf(world, '/blockTimeslot')).toMatchObject([{ date: '20261223', time: '1:00 pm' }]);

  await expect(page.getByText('Dec 23, 2026 - 1:00 pm')).toBeVisible();
  // All Over Color at $125 and Blowout at $45 make $170, the prices for somebody without a
  // membership.
  await expect(totalOf(page)).toContainText('$170.00');
  await page.getByTestId('phone-input').pressSequentially('5551234567');
  await expect(page.getByTestId('phone-input')).toHaveValue('(555) 123 4567');
  // Two quick clicks may send one booking only. The comparison below sees to that, since a list
  // with a second request would not match a list of one.
  await exactButton(page, 'Confirm Booking').dblclick();
  await expect(screenOf(page, 'AppointmentConfirmation')).toBeVisible();
  expect(await bodiesOf(world, '/bookAppointment')).toMatchObject([
    {
      locationId: 11,
      serviceId: 103,
      date: 20261223,
      addOnTreatments: [203],
      phoneMobile: '(555) 123 4567',
      holdKey: key,
    },
  ]);

  await exactButton(page, 'Returns to main screen').click();
  await expect(screenOf(page, 'VISIT_US_SCREEN').getByText('All Over Color').first()).toBeVisible();
  await screenOf(page, 'VISIT_US_SCREEN')
    .getByRole('button', { name: /^book another/i })
    .click();
  await expectStep(page, 'Location');
  await chooseSalon(page);
  await chooseService(page, 'All Over Color');
  // The new flow is back on the first day and has not kept the 23rd of the booking before.
  await expect(dayOf(page, '20 December')).toBeChecked();
  await dayOf(page, '23 December').click();
  // Eleven times less the booked one leave ten. That number alone proves little, because ten were
  // also shown before "See more times", so the absence of 1:00 pm is checked as well.
  await expect(times(page)).toHaveCount(10);
  await expect(times(page).filter({ hasText: /^1:00 pm/ })).toHaveCount(0);
});

test('keeps the review when a booking fails, and stays on it while one runs', async ({ page, world }) => {
  // Set before the flow opens, so that it meets the hold that is asked for on the way to the
  // review. A failed hold must not keep her from getting there.
  await world.next({ path: '/blockTimeslot', status: 500 });
  await openReview(page);
  await page.getByTestId('phone-input').fill('5551234567');
  await world.next({
    path: '/bookAppointment',
    status: 409,
    body: { err: { message: 'This time is gone' } },
  });
  await exactButton(page, 'Confirm Booking').click();
  await expect(toast(page)).toHaveText('This time is gone');
  await expect(page.getByTestId('phone-input')).toHaveValue('(555) 123 4567');

  // The refusal above brought its own message for the toast. A broken connection brings none, so
  // the general one is shown.
  await cutOff(page, '/bookAppointment');
  await exactButton(page, 'Confirm Booking').click();
  await expect(toast(page)).toHaveText('Network Error');

  // An answer without an appointment confirms none.
  await world.next({ path: '/bookAppointment', body: {} });
  await exactButton(page, 'Confirm Booking').click();
  await expect(toast(page)).toHaveText(/went wrong/i);

  await page.getByTestId('phone-input').fill('');
  // The booking hangs between here and `release()`, which gives time to try leaving the review
  // while it runs.
  const release = await holdBack(page, '/bookAppointment');
  await exactButton(page, 'Confirm Booking').click();
  await exactButton(page, 'BACK').click();
  // The event is sent directly, because an ordinary click first waits until the element can be
  // clicked and could wait in vain during a booking.
  await exactButton(page, 'Location').dispatchEvent('click');
  await expectStep(page, 'Review');
  release();
  await expect(screenOf(page, 'AppointmentConfirmation')).toBeVisible();
  // The attempts that failed earlier in this test are of no interest, so the last request is
  // taken. An emptied phone number has to be left out of it altogether.
  const booked = (await bodiesOf(world, '/bookAppointment')).at(-1);
  expect(booked).toMatchObject({ holdKey: '', addOnTreatments: [203] });
  expect(booked).not.toHaveProperty('phoneMobile');
});

test('takes, removes and drops promo codes', async ({ page }) => {
  await openReview(page);
  const sheet = page.getByRole('dialog');
  await exactButton(page, 'Enter promo code').click();
  await sheet.getByRole('textbox').fill('nope');
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(sheet.getByText('NOPE is not valid for this service')).toBeVisible();
  // Spaces around the code and small letters do no harm. Ten percent of $170.00 is $17.00, which
  // leaves $153.00.
  await sheet.getByRole('textbox').fill(' welcome10 ');
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(exactButton(page, '1 promo applied')).toBeVisible();
  await expect(page.getByText('-$17.00')).toBeVisible();
  await expect(totalOf(page)).toContainText('$153.00');
  await exactButton(page, 'remove').click();
  await expect(totalOf(page)).toContainText('$170.00');

  // The codes add up, each total building on the one before: 15 percent of $170.00 is $25.50,
  // leaving $144.50, and the second code takes another $5.00, leaving $139.50.
  for (const [code, total] of [
    ['weekday15', '$144.50'],
    ['midweek5', '$139.50'],
  ] as const) {
    await page.getByPlaceholder('Enter promo code...').fill(code);
    await exactButton(page, 'apply').click();
    await expect(totalOf(page)).toContainText(total);
  }
  await exactButton(page, 'Date').click();
  // The codes were accepted for a Wednesday. Going back brings a day that is no weekday, so both
  // are dropped and the review offers an empty entry again.
  await exactButton(page, 'Previous week').click();
  await expect(toast(page)).toHaveText(
    'WEEKDAY15 is only valid on weekdays; MIDWEEK5 is only valid on weekdays',
  );
  await expect(exactButton(page, 'Enter promo code')).toBeVisible();
});

test('finds a time through the calendar, the next free day and a nearby salon', async ({ page }) => {
  await openDates(page);
  await exactButton(page, 'DEC 20 - 26').click();
  const calendar = screenOf(page, 'AppointmentCalendar');
  await expect(calendar.getByRole('heading')).toHaveText([
    'December 2026',
    'January 2027',
    'February 2027',
    'March 2027',
  ]);
  // The week shown begins with the chosen day, not with a fixed weekday: 9 January gives "JAN 9 -
  // 15", and the jump to the 10th moves it on by one day.
  await dayOf(page, '09 January').click();
  await calendar.getByRole('button', { name: 'Select' }).dblclick();
  await expect(exactButton(page, 'JAN 9 - 15')).toBeVisible();
  await expect(page.getByText('The date you have selected is fully booked.')).toBeVisible();
  await exactButton(page, 'JUMP TO NEXT AVAILABLE TIME Sun, Jan, 10').click();
  await expect(exactButton(page, 'JAN 10 - 16')).toBeVisible();
  await dayOf(page, '12 January').click();
  await times(page).first().click();
  await expect(exactButton(page, /^CONTINUE/)).toBeVisible();

  // Changing the salon keeps the day and the week but drops the time, which was free at the other
  // salon. CONTINUE is therefore gone until a new time is chosen.
  await page.getByTestId('suggested-location-Upper West Side').getByRole('button').click();
  await expect(page.getByTestId('suggested-location-Union Square')).toBeAttached();
  await expect(dayOf(page, '12 January')).toBeChecked();
  await expect(exactButton(page, 'JAN 10 - 16')).toBeVisible();
  await expect(exactButton(page, /^CONTINUE/)).toBeHidden();
});

test('keeps what was put into the review, and a removed membership stays removed', async ({ page }) => {
  await openServices(page, 'wallet');
  await reviewRootsWithMembership(page);
  await expect(exactButton(page, 'pay and confirm booking')).toBeVisible();
  // This is the price of the membership alone. The roots cost $85.00 without it and add nothing
  // here.
  await expect(totalOf(page)).toContainText('$75.00');
  const method = page.getByRole('group', { name: 'PAYMENT METHOD' });
  // `method` is looked up anew at each use, so it still works after the review has been left and
  // opened again.
  await method.getByRole('button').click();
  const methods = screenOf(page, 'PaymentMethods');
  await expect(methods.getByText('Amazon Pay')).toBeVisible();
  await expect(methods.getByText('Afterpay')).toHaveCount(0);
  await methods.getByText('4242').click();
  await page.getByTestId('phone-input').fill('2125550147');
  await goToStep(page, 'Date', 'Total amount');
  await continueFromDate(page);
  await expect(method).toContainText('4242');
  await expect(page.getByTestId('phone-input')).toHaveValue('(212) 555 0147');

  // Without the membership the roots are charged, so the total rises from $75.00 to $85.00 and the
  // button no longer speaks of paying.
  await exactButton(page, 'remove').click();
  await expect(totalOf(page)).toContainText('$85.00');
  await goToStep(page, 'Date', 'Total amount');
  await continueFromDate(page);
  // The offer comes up again on the way back to the review, since she has no membership now.
  // Declining it must leave the total as it was.
  await page.getByTestId('pro-plus-cancel').click();
  await expect(totalOf(page)).toContainText('$85.00');
  await expect(exactButton(page, 'Confirm Booking')).toBeVisible();
});

test('a membership that is declined is not bought, though it was left in the cart and sticks there once', async ({
  page,
  world,
}) => {
  await openFlow(page, 'plus', '?bookAgainReservationId=100205');
  // No step can be opened before its salon has come.
  await expect(times(page).first()).toBeVisible();
  await goToStep(page, 'Service', 'Union Square');
  await option(page, 'every 4 weeks').click();
  await expect(option(page, 'every 4 weeks')).toBeChecked();

  // Opening the link again abandons the first flow without a booking, while the membership ticked
  // in it is still in the cart.
  await openFlow(page, 'plus', '?bookAgainReservationId=100205');
  // One removal fails. The booking must go through all the same, and without a membership in it.
  await world.next({ path: '/removeItemFromCart', status: 500 });
  await continueWithAnyTime(page, { isProPlusOffered: true });
  await expect(totalOf(page)).toContainText('$25.00');
  await confirmBooking(page);
  await expect(page.getByText('Welcome to Pro+!')).toHaveCount(0);
});

test('a membership stays behind with the booking that it was ticked in, however late its cart answers', async ({
  page,
}) => {
  await openServices(page, 'subscriber');
  await openService(page, 'Roots Only');
  await option(page, 'every 4 weeks').click();
  await expect(option(page, 'every 4 weeks')).toBeChecked();

  // Set before the reload, so that the reloaded page waits for its cart. The answer is let go only
  // after another salon has been chosen, when it could wrongly bring the old tick into the new
  // booking.
  const release = await holdBack(page, MEMBERSHIP_CART);
  await page.reload();
  await chooseSalon(page, 'Upper West Side');
  release();
  await reviewService(page, 'All Over Color');
  // With a membership in the booking this button would read "pay and confirm booking".
  await expect(exactButton(page, 'Confirm Booking')).toBeVisible();
});

test('a membership cart that can’t be read holds back nothing but the booking itself', async ({
  page,
  world,
}) => {
  // The cart stays unreadable until `mend()` is called, so services, dates and review all have to
  // manage without it.
  const mend = await breakDown(page, MEMBERSHIP_CART);
  await openServices(page, 'new');
  await reviewService(page, 'Roots Only');
  await page.getByTestId('pro-plus-cancel').click();
  await expect(toast(page)).toHaveText(/^The membership could not be taken out/);
  await expect(totalOf(page)).toContainText('$85.00');
  await exactButton(page, 'Confirm Booking').click();
  await expect(toast(page)).toHaveText('Your booking could not be sent. Please try again.');
  // Checked after the toast, when the attempt is over. Looking earlier would find an empty list
  // even if a request were about to leave.
  expect(await world.calls('/bookAppointment')).toEqual([]);

  mend();
  await confirmBooking(page);
});

test('buys the membership that the review names, or sends nothing and shows the new review', async ({
  page,
  context,
  world,
}) => {
  await openServices(page, 'subscriber');
  await reviewRootsWithMembership(page);
  await expect(totalOf(page)).toContainText('$75.00');
  // Pages of one context share cookies and storage, so the second tab acts for the same customer
  // and on the same cart.
  const otherTab = await context.newPage();
  const emptied = otherTab.waitForResponse('**/api/removeItemFromCart');
  await otherTab.goto('/tressary/booking');
  await chooseSalon(otherTab);
  // The tab may close only when the membership is out of the cart. Otherwise the first tab could
  // still find it there and buy it.
  await emptied;
  await otherTab.close();

  // The review still names a membership that the cart has lost. Confirming must send nothing, not
  // even on the second click, and must bring the total from $75.00 to $85.00, which she can then
  // confirm.
  await exactButton(page, 'pay and confirm booking').dblclick();
  await expect(toast(page)).toHaveText(/Your booking has changed/);
  await expect(totalOf(page)).toContainText('$85.00');
  expect(await world.calls('/bookAppointment')).toEqual([]);
  await confirmBooking(page);
  await expect(page.getByTestId('payment-details-section')).not.toContainText('Pro+');
});

test('a Pro+ member is not sold her membership, even before her subscriptions have come', async ({
  page,
}) => {
  // The handler never answers, so her subscriptions stay pending for the whole test.
  await page.route('**/api/getSubscriptions', () => {});
  await openServices(page, 'proplus');
  // The pattern is tied to the end of the text: a single price with no label before it, where a
  // new customer reads one for non-members and one for members.
  await expect(card(page, 'All Over Color')).toContainText(/ends\$125$/);
  await reviewService(page, 'Roots Only');
  await expect(totalOf(page)).toContainText('FREE');
});

test('tells a Pro member that her roots service is used', async ({ page }) => {
  await openServices(page, 'pro');
  await reviewService(page, 'Roots Only');
  await page.getByTestId('pro-plus-cancel').click();
  await expect(page.getByText('(MEMBER ROOTS SERVICE ALREADY REDEEMED)')).toBeVisible();
});

test('warns a member whose pause begins on the day', async ({ page }) => {
  await openServices(page, 'pausing');
  await chooseService(page, 'Roots Only');
  // Two steps lead from 20 December to the week of 3 to 9 January, which contains the 5th.
  await exactButton(page, 'Next week').click();
  await exactButton(page, 'Next week').click();
  await dayOf(page, '05 January').click();
  await times(page).first().click();
  await continueFromDate(page);
  await expect(
    page.getByText('Your membership will be paused at the time of this appointment.'),
  ).toBeVisible();
});

test('a package brings neither the time nor the treatments of the service before', async ({
  page,
  world,
}) => {
  await openServices(page, 'plus');
  await chooseService(page, 'All Over Color', 'Blowout');
  await chooseTime(page);
  await exactButton(page, 'Service').click();
  const rootsPackage = page.getByRole('group', { name: 'Roots Package' });
  await expect(rootsPackage).toContainText('3 services remaining out of 5');
  await rootsPackage.getByRole('button').click();
  await expectStep(page, 'Date');
  // CONTINUE is there only while a time is chosen. Its absence shows that the time picked for All
  // Over Color has gone.
  await expect(exactButton(page, /^CONTINUE/)).toBeHidden();
  await chooseTime(page);
  await continueFromDate(page);
  await page.getByTestId('pro-plus-cancel').click();
  // Her package pays for the roots, and would leave a treatment to pay.
  await expect(totalOf(page)).toContainText('FREE');
  // The last request for totals belongs to the package. The empty list shows that Blowout was not
  // carried over.
  expect((await bodiesOf(world, '/calculateTotals')).at(-1)).toMatchObject({
    serviceId: 101,
    addOnTreatments: [],
  });
});

test('features the services that were chosen for a customer', async ({ page }) => {
  await openServices(page, 'colorplus');
  await page
    .getByRole('group', { name: 'Gloss Only' })
    .filter({ hasText: 'Picked for you' })
    .getByRole('button')
    .click();
  await expectStep(page, 'Date');
});

/**
 * A visit of the customer `plus`, on Tuesday 29 December at 9:00 am. The edit below relies on that
 * day and time.
 */
const VISIT_OF_THE_29TH = 100204;

async function manageVisit(page: Page, choice: string) {
  await openAs(page, 'plus', `/appointment?appointmentId=${VISIT_OF_THE_29TH}`);
  await manage(page, choice);
}

test('an edit keeps its time where it can, and asks before it moves to another day', async ({
  page,
  world,
}) => {
  await manageVisit(page, 'Edit Service');
  await expect(flowOf(page).getByText('Current')).toBeVisible();
  await expect(flowOf(page).getByText('Tuesday, Dec 29th')).toBeVisible();
  await chooseService(page, 'All Over Color');
  // The review follows the service directly, with no stop at the date, because the visit's time
  // can also be kept for this service.
  await expect(page.getByText('Dec 29, 2026 - 9:00 am')).toBeVisible();
  await expect(exactButton(page, 'confirm changes')).toBeVisible();

  await goToStep(page, 'Service', 'Total amount');
  await exactButton(page, /^Highlights/).click();
  // The wait is prepared before the choice that leads to the request. An answer that comes during
  // the choice still counts when it is awaited.
  const visit = page.waitForResponse('**/getAppointmentById?*v2=true');
  await chooseService(page, 'Full Highlights');
  // She is asked only once it is known which day the visit is on.
  await visit;
  await dayOf(page, '30 December').click();
  await times(page).first().click();
  await continueFromDate(page);
  await expect(page.getByRole('dialog')).toContainText(/Create a new\s+appointment\?/);
  await exactButton(page, 'Continue with new appointment').click();
  await confirmBooking(page, 'confirm changes');
  // The visit keeps its number although the dialog speaks of a new appointment, so it is changed
  // and not doubled. The phone number is sent though none was typed here.
  expect(await bodiesOf(world, '/bookAppointment')).toMatchObject([
    { appointmentId: VISIT_OF_THE_29TH, serviceId: 112, date: 20261230, phoneMobile: '+12125550187' },
  ]);
});

test('a reschedule has the date and the review alone, and needs a time', async ({ page, world }) => {
  await manageVisit(page, 'Reschedule');
  await expectStep(page, 'Date');
  // Neither click may have an effect, since salon and service are fixed in a reschedule.
  await exactButton(page, 'Location').click();
  await exactButton(page, 'Service').click();
  await expectStep(page, 'Date');
  // The review can be opened without a time, but confirming there leads back to the date and sends
  // nothing.
  await exactButton(page, 'Review').click();
  await exactButton(page, 'Confirm Booking').click();
  await expectStep(page, 'Date');
  expect(await world.calls('/bookAppointment')).toEqual([]);

  // What the closed flow held is gone from the next.
  await exactButton(page, 'Close').click();
  await manage(page, 'Edit Service');
  await expect(flowOf(page).getByText('Current')).toBeVisible();
});

test('a visit without a service is rescheduled by the choice of one', async ({ page }) => {
  await openAs(page, 'visitor', '/appointment?appointmentId=124007');
  await manage(page, 'Reschedule');
  // Services can be chosen right after "Reschedule", where a visit that has a service would open
  // on the date.
  await chooseService(page, 'Roots Only');
  await expectStep(page, 'Date');
});

test('links lead to the step that can be shown', async ({ page, world }) => {
  await openFlow(page, 'plus', '?bookAgainReservationId=100205');
  await expect(exactButton(page, 'DEC 20 - 26')).toBeVisible();
  // Reads the log afresh at each poll. Events other than screens turn into an empty list, which
  // flattening removes, and the comparison ignores order and further names.
  const steps = async () =>
    (await bodiesOf(world, '/events')).flatMap(({ call, name }) => (call === 'screen' ? name : []));
  await expect.poll(steps).toEqual(expect.arrayContaining(['RegionSelectionScreen', 'DateLocationScreen']));
  await openFlow(page, 'plus', '?currentStep=date');
  await expect(page.getByText('Oops, this step is not ready yet.')).toBeVisible();
  // An unknown step and a visit number that is no number are both passed over, and the flow begins
  // with the salon.
  await openFlow(page, 'plus', '?currentStep=x&bookAgainReservationId=abc');
  await expect(page.getByText('All regions')).toBeVisible();
});

test('recovers from failing regions, services and totals', async ({ page, world }) => {
  // Each is tried twice.
  for (const path of ['/getTRSRegions', '/getServicesForBookingFlowV2', '/calculateTotals']) {
    // Two failures use up both tries, so the error becomes visible. After a single one the second
    // try would succeed and hide it.
    await world.next({ path, status: 500, times: 2 });
  }
  await openFlow(page, 'new');
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  await exactButton(page, 'Refresh').click();
  // Done by hand, because `chooseSalon` ends by waiting for the list of services, which fails to
  // load here until "Refresh" is clicked.
  await page.getByRole('button', { name: 'New York' }).first().click();
  await page.getByRole('group', { name: 'Union Square' }).getByRole('button').click();
  await exactButton(page, 'Refresh').click();
  await reviewService(page, 'All Over Color', 'Blowout');
  await expect(page.getByTestId('error-screen')).toBeVisible();
  // The totals are asked for again by leaving the review and returning from the date. The text
  // waited for belongs to the error screen.
  await goToStep(page, 'Date', 'bad hair day');
  await continueFromDate(page);
  await expect(totalOf(page)).toContainText('$170.00');
});
