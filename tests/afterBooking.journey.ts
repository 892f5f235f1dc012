/*
 * Follows a customer from a confirmed booking onwards: notes, the membership offer, leaving the
 * screen, a follow-up visit and the waitlist. The tests start from the same Sunday morning and
 * mostly book the same visit, so the dates and prices in the expectations are fixed. Much of the
 * work is in failures, and three kinds are kept apart: a request refused with a status, one cut
 * off before it is recorded, and one that is carried out but whose answer is lost.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import {
  chooseSalon,
  chooseService,
  chooseTime,
  confirmBooking,
  continueFromDate,
  dayOf,
  expectStep,
  IN_NEW_YORK,
  openDates,
  openReview,
  openServices,
  SUNDAY_MORNING,
  totalOf,
  reviewRootsWithMembership,
} from './bookingPage';
import { exactButton, toast } from './controls';
import { bodiesOf, breakDown, cutOff, expect, holdBack, loseAnswer, screenOf, test } from './world';

test.use({ ...IN_NEW_YORK, ...IN_THE_CITY });
// The clock has to stand before a page opens, because the offered days and weeks are counted from
// it.
test.beforeEach(({ world }) => world.startAt(SUNDAY_MORNING));

const confirmationOf = (page: Page) => screenOf(page, 'AppointmentConfirmation');

async function book(page: Page) {
  await openReview(page);
  await confirmBooking(page);
}

async function expectWholeConfirmation(page: Page) {
  const confirmation = confirmationOf(page);
  // Texts of neighbouring elements run together without a space. The same holds below, where "Dec
  // 231:00 pm" is "Dec 23" followed by "1:00 pm".
  await expect(confirmation.getByTestId('service-name')).toHaveText(
    'Appointment ConfirmedAll Over Color + Blowout',
  );
  await expect(confirmation.getByTestId('date-time-section')).toContainText(
    'Wednesday, Dec 231:00 pm(Estimated 1 hr 45 min)',
  );
  await expect(confirmation.getByTestId('payment-details-section')).toContainText(
    'Estimated Total$170.00You will not be charged',
  );
}

async function expectNextBookingEmpty(page: Page) {
  await screenOf(page, 'VISIT_US_SCREEN')
    .getByRole('button', { name: /^book another/i })
    .click();
  await expectStep(page, 'Location');
  // With no salon chosen the Service step can't be entered. Had the last booking left its choices
  // behind, this press would move on.
  await exactButton(page, 'Service').click();
  await expectStep(page, 'Location');
}

test('confirms the booking, saves a note and puts the offer into the bag once', async ({ page, world }) => {
  await book(page);
  await expectWholeConfirmation(page);
  await expect(exactButton(page, 'GET DIRECTIONS')).toBeVisible();
  await expect(exactButton(page, 'CALL US (212) 555-0142')).toBeVisible();
  await expect(page.getByText("24 hours' notice")).toBeVisible();

  const notes = confirmationOf(page).getByRole('textbox');
  // The field holds 100 characters: of the 104 typed, "more" is cut off, and the request below
  // carries the same 100.
  const kept = 'n'.repeat(100);
  await notes.fill(`${kept}more`);
  // The server's own message must reach the toast, and the note must stay in the field for the
  // second press.
  await world.next({ path: '/updateReservationNotes', status: 500, body: { err: { message: 'Not now' } } });
  await exactButton(page, 'Apply Notes').click();
  await expect(toast(page)).toHaveText('Not now');
  await expect(notes).toHaveValue(kept);
  await exactButton(page, 'Apply Notes').click();
  await expect(toast(page)).toHaveText('Your appointment notes have been saved');
  expect((await world.calls('/updateReservationNotes')).at(-1)).toMatchObject({
    status: 200,
    body: { reservationId: 100101, notes: kept },
  });

  await expect(page.getByText('SAVE $84 ON THIS VISIT')).toBeVisible();
  await exactButton(page, 'Join for $75').dblclick();
  await expect(screenOf(page, 'ShoppingBagScreen').getByTestId('trs_memb-trs_memb')).toBeVisible();
  // The double click on the offer puts one membership into the bag, tied to the salon of the
  // booking.
  expect(await bodiesOf(world, '/addToCart')).toEqual([
    { productId: 711, subscription: 4, qty: 1, locationId: 11 },
  ]);
});

test('welcomes who joined with her booking, and sells her nothing the next time', async ({ page }) => {
  await openServices(page, 'subscriber');
  await reviewRootsWithMembership(page);
  await confirmBooking(page, 'pay and confirm booking');
  await expect(page.getByText('Welcome to Pro+!')).toBeVisible();
  // She has just joined and paid, so neither the offer nor the promise of no charge may be shown.
  await expect(confirmationOf(page)).not.toContainText(/Join for|You will not be charged/);
  // Her new membership covers the service: $85.00 is listed and taken off again, next to $75.00
  // for joining.
  await expect(confirmationOf(page).getByTestId('payment-details-section')).toContainText(
    /Roots Only\$85\.00Plenivo Pro\+\$75\.00.*-\$85\.00/,
  );
  await exactButton(page, 'My perks').click();
  await expect(screenOf(page, 'SubscriptionScreen').getByText('Roots as often as you like')).toBeVisible();

  await exactButton(page, /^Book now/i)
    .first()
    .click();
  await chooseSalon(page);
  await chooseService(page, 'Roots Only');
  await chooseTime(page, '23 December', '3:00 pm');
  await continueFromDate(page);
  // The next visit is free to her as a member, and the button no longer speaks of paying.
  await expect(totalOf(page)).toContainText('FREE');
  await expect(exactButton(page, 'Confirm Booking')).toBeVisible();
});

// Each way out becomes a test of its own, named after its key. Both must end on the salons' tab
// with an empty booking.
for (const [exit, leave] of Object.entries({
  '"No thanks"': (page: Page) => exactButton(page, 'No thanks').click(),
  "the browser's back button": (page: Page) => page.evaluate(() => history.back()),
})) {
  test(`${exit} leaves the confirmation for the salons' tab`, async ({ page }) => {
    await book(page);
    await leave(page);
    await expectNextBookingEmpty(page);
    await exactButton(page, 'Close').click();
    // The address that was opened is a way into the next booking, and not back to this one.
    await page.goBack();
    await expectStep(page, 'Location');
  });
}

test('books a follow-up, once, and keeps the choice when its time is taken', async ({ page, world }) => {
  await book(page);
  await exactButton(page, 'Book another appointment').click();
  // The visit is on December 23, so the first week on offer begins the day after.
  await expect(exactButton(page, 'DEC 24 - 30')).toBeVisible();
  // Looking at the follow-up and going back must leave the confirmation as it was.
  await page.goBack();
  await expectWholeConfirmation(page);

  await exactButton(page, 'Book another appointment').click();
  await expect(dayOf(page, '24 December')).toBeChecked();
  // Pressed before a time is chosen. The empty list of calls further down shows that this sent
  // nothing.
  await exactButton(page, 'book').click();
  await exactButton(page, 'DEC 24 - 30').click();
  await dayOf(page, '14 January').click();
  await exactButton(page, 'Select').click();
  // The week shown moves along with the day picked in the calendar: January 14 opens January 14 to
  // 20.
  await expect(exactButton(page, 'JAN 14 - 20')).toBeVisible();
  const time = page.getByRole('radio', { name: '2:00 pm', exact: true });
  await time.click();
  expect(await world.calls('/bookNextAppointment')).toEqual([]);

  const message = 'This time is no longer available';
  // Somebody else has taken the time. The day and the time stay chosen, so she can decide what to
  // change.
  await world.next({ path: '/bookNextAppointment', status: 409, body: { err: { message } } });
  await exactButton(page, 'book').click();
  await expect(toast(page)).toHaveText(message);
  await expect(dayOf(page, '14 January')).toBeChecked();
  await expect(time).toBeChecked();

  // Held back so that the progress text can be seen, and so that the second click falls while the
  // request is under way.
  const release = await holdBack(page, '/bookNextAppointment');
  await exactButton(page, 'book').dblclick();
  await expect(page.getByText('Booking your next appointment')).toBeVisible();
  release();
  await expect(screenOf(page, 'ScheduleNextAppointmentScreen')).toContainText(
    /YOU'RE ALL DONE.*WednesdayDecember 23.*ThursdayJanuary 142:00 pm/,
  );
  // The refused request and one more. The double click counts once.
  expect(await world.calls('/bookNextAppointment')).toHaveLength(2);
  await exactButton(page, "I'm done").click();
  await expect(screenOf(page, 'VISIT_US_SCREEN')).toBeVisible();
});

test('a booking and a follow-up whose answers were lost are hers all the same', async ({ page, world }) => {
  await openReview(page);
  // The booking is made, but the page sees only a network error.
  await loseAnswer(page, '/bookAppointment');
  // Her visits can't be read for a while: only her second try, which is refused, finds this one.
  const mend = await breakDown(page, '/getTressaryInitialData');
  await exactButton(page, 'Confirm Booking').click();
  await expect(toast(page)).toHaveText('Network Error');
  // Her visits can be read again before the second try, which needs them to find the booking
  // already made.
  mend();
  await confirmBooking(page);
  await expectWholeConfirmation(page);
  // The first try had succeeded, so the second is refused as a duplicate. The page still shows the
  // confirmation and no error.
  expect(await world.calls('/bookAppointment')).toMatchObject([{ status: 200 }, { status: 409 }]);

  await exactButton(page, 'Book another appointment').click();
  await chooseTime(page, '29 December', '3:00 pm');
  await loseAnswer(page, '/bookNextAppointment');
  await exactButton(page, 'book').click();
  // No second press is needed here: her visits can be read this time, and the page finds the
  // follow-up by itself.
  await expect(screenOf(page, 'ScheduleNextAppointmentScreen')).toContainText(
    /YOU'RE ALL DONE.*TuesdayDecember 293:00 pm.*Union Square/,
  );
  await exactButton(page, "I'm done").click();
  await page.getByRole('tab', { name: 'HOME' }).click();
  // Both visits are on the home tab, although neither first answer arrived.
  await expect(screenOf(page, 'DASHBOARD')).toContainText(/Upcoming Appointments.*12\/23.*12\/29/);
});

/**
 * The test id sits on a wrapper, so the select is looked up inside it and the option chosen by its
 * visible text.
 */
const pickHour = (page: Page, list: string, label: string) =>
  page.getByTestId(list).locator('select').selectOption({ label });

test('joins the waitlist with hours and a note, which outlast a failure', async ({ page, world }) => {
  await openDates(page);
  await chooseTime(page);
  await exactButton(page, 'Join waitlist').click();
  const submit = exactButton(page, 'SUBMIT');
  // A form with neither hours nor "any time" is not sent; the press only disables the button.
  await submit.click();
  await expect(submit).toBeDisabled();

  // An end of 9 is set first, then a start of 10. The end must drop out of its list, since it
  // would lie before the start, and the form stays incomplete.
  await pickHour(page, 'morning_input_to', '09:00 AM');
  await pickHour(page, 'morning_input_from', '10:00 AM');
  await expect(page.getByTestId('morning_input_to')).not.toContainText('09:00 AM');
  await expect(submit).toBeDisabled();
  await pickHour(page, 'morning_input_from', '07:00 AM');
  await pickHour(page, 'morning_input_to', '11:00 AM');
  await pickHour(page, 'afternoon_input_from', '12:00 PM');
  await pickHour(page, 'afternoon_input_to', '07:00 PM');
  await page.getByTestId('notes_input').fill('Any stylist');
  // This request never gets through, so the second press has to send the hours and the note again.
  await cutOff(page, '/createWaitlistEntry');
  await submit.click();
  await expect(toast(page)).toHaveText('Oops, something went wrong');
  await submit.click();

  await expect(page.getByTestId('join-wait-list-confirmation')).toContainText(
    /YOU'RE ON THE WAITLIST!.*07:00 AM.*11:00 AM.*12:00 PM.*07:00 PM.*Any stylist/s,
  );
  await exactButton(page, 'BACK').click();
  // "any time" replaces the hours, and their fields disappear.
  await page.getByRole('checkbox', { name: 'any time' }).click();
  await expect(page.getByTestId('morning_input_from')).toBeHidden();
  await submit.click();
  await exactButton(page, 'Returns to main screen').click();
  await expect(exactButton(page, 'CONTINUE Wed, Dec 23, 1:00 pm')).toBeVisible();
  const visit = { locationId: 11, serviceId: 103, date: 20261223 };
  // Two entries for three complete submissions, as the one cut off isn't recorded. The second
  // carries neither the hours nor the note of the first.
  expect(await bodiesOf(world, '/createWaitlistEntry')).toEqual([
    { ...visit, selectedTimes: { am: ['7am', '11am'], pm: ['12pm', '7pm'] }, note: 'Any stylist' },
    { ...visit, selectedTimes: { allTimes: true } },
  ]);
});
