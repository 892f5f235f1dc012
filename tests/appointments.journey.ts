/*
 * Covers an appointment after it is booked: moving, cancelling, notes, check-in, the visit itself,
 * its receipt and the notice shown while it is happening. The tests open a visit by its number
 * under a clock fixed to one morning, so a visit's number also settles how far away it is.
 * Failures are queued or routed before the step that meets them, and world.moveVisit changes a
 * visit on the server while the page is left to find out by itself.
 */
import type { Locator, Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import { confirmBooking, continueWithAnyTime, dayOf, expectStep, manage, openManage } from './bookingPage';
import { exactButton, site, toast } from './controls';
import { bodiesOf, cutOff, expect, holdBack, intercept, openAs, screenOf, test } from './world';

/** Late morning in the salons. */
const NOW = '2027-03-02T15:00:00Z';
const LOAD = '/getAppointmentById';
/**
 * Spread into world.next together with a path. The page is expected to show this message as it
 * stands.
 */
const BROKEN = { status: 500, body: { err: { message: 'No luck' } } };

const openVisit = (page: Page, customer: string, id: number | string) =>
  openAs(page, customer, `/appointment?appointmentId=${id}`);

test.use(IN_THE_CITY);
test.beforeEach(({ world }) => world.startAt(NOW));

// Three visits at different distances: under 48 hours with a highlights service, under 24 hours,
// and nine days ahead.
test('warns before a late move, and not before an early one', async ({ page, world }) => {
  await openVisit(page, 'plus', 100203);
  await manage(page, 'Reschedule');
  await expect(page.getByRole('dialog', { name: 'LATE RESCHEDULING' })).toContainText(
    /less than 48 hours away.*Highlights Appointments/,
  );
  await page.getByText('NOT NOW').click();
  await expect(page.getByText('LATE RESCHEDULING')).toBeHidden();

  await page.goto('/appointment?appointmentId=100202');
  await openManage(page);
  // So close to the visit its service can't be changed any more, while moving it only takes a
  // confirmation.
  await expect(exactButton(page, 'Edit Service')).toBeHidden();
  await exactButton(page, 'Reschedule').click();
  await expect(page.getByText('less than 24 hours away')).toBeVisible();
  await exactButton(page, 'Confirm').click();
  await expectStep(page, 'Date');

  await page.goto('/appointment?appointmentId=100204');
  await expect(page.getByText('ON March 11, 2027')).toBeVisible();
  await expect(page.getByText('Estimated Total')).toBeVisible();
  await openManage(page);
  // March 11 is far enough from March 2 for editing the service, and Reschedule leads straight to
  // the days, with no warning between.
  await expect(exactButton(page, 'Edit Service')).toBeVisible();
  await exactButton(page, 'Reschedule').click();
  await dayOf(page, '4 March').click();
  await continueWithAnyTime(page, { isProPlusOffered: true });
  await confirmBooking(page);
  // Polled, as the request may be recorded a moment later. The appointment's number in the body
  // shows that the visit is moved and not booked a second time.
  await expect
    .poll(() => world.calls('/bookAppointment'))
    .toMatchObject([{ body: { appointmentId: 100204, locationId: 13 }, status: 200 }]);
});

test('saves notes, and keeps what was typed when that fails', async ({ page, world }) => {
  await openVisit(page, 'plus', 100204);
  const notes = page.getByRole('textbox');
  await notes.fill('No mint, please');
  // Three rounds of the same press: saved, failed, saved again. The text must outlast each of
  // them.
  for (const answer of [
    'Your appointment notes have been saved',
    'No luck',
    'Your appointment notes have been saved',
  ]) {
    // Queued just before the middle press, or the first round would use it up.
    if (answer === 'No luck') await world.next({ path: '/updateReservationNotes', ...BROKEN });
    await exactButton(page, 'Apply Notes').click();
    await expect(toast(page)).toHaveText(answer);
    await expect(notes).toHaveValue('No mint, please');
  }
  // Only a fresh load tells the saved note from one that merely stayed in the field.
  await page.reload();
  await expect(notes).toHaveValue('No mint, please');
});

test('cancels once, and only with a reason', async ({ page, world }) => {
  await openVisit(page, 'plus', 100204);
  await manage(page, 'Cancel Appointment');
  const confirm = exactButton(page, 'CONFIRM');
  // Pressing without a reason brings up the error and sends nothing.
  await confirm.click();
  await expect(page.getByText('Required')).toBeVisible();
  await page.getByText('Other...').click();
  const reason = page.getByLabel('Tell reasons for canceling...');
  // Two spaces are no reason either, so the button stays disabled.
  await reason.fill('  ');
  await expect(confirm).toBeDisabled();
  await expect(exactButton(page, 'Confirm')).toBeDisabled();

  await reason.fill('Moving away');
  // The first try is cut off. The reason has to survive for the second.
  await cutOff(page, '/cancelAppointment');
  await confirm.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(reason).toHaveValue('Moving away');

  // Keeps the second try open long enough to see the progress text and to let both clicks fall.
  const letThrough = await holdBack(page, '/cancelAppointment');
  await exactButton(page, 'Confirm').dblclick();
  await expect(page.getByText('Processing Request')).toBeVisible();
  letThrough();
  await expect(page.getByRole('heading', { name: 'APPOINTMENT CANCELED' })).toBeVisible();
  // At once: within seconds the error of the first try would go by itself.
  expect(await page.getByRole('alert').count()).toBe(0);
  // An array has to match in length as well, so this means one cancellation. The try that was cut
  // off isn't recorded.
  expect(await world.calls('/cancelAppointment')).toMatchObject([
    { body: { reservationId: 100204, reason: 'Moving away' } },
  ]);
  await exactButton(page, 'Done').click();
  await expect(page.getByRole('tab', { name: 'HOME', selected: true })).toBeVisible();
});

test('tells of a check-in that fails, and tries again', async ({ page, world }) => {
  // Both failures are spent by the time "Try again" is pressed, so that press finds the
  // appointment.
  await world.next({ path: '/getAppointmentsByLocationToday', status: 500, times: 2 });
  await openAs(page, 'plus', '/self-check-in?locationId=11');
  await expect(page.getByText('Failed to get appointment data. Please try again')).toBeVisible();
  await exactButton(page, 'Try again').click();
  // A check-in that fails leaves its button in place for another press.
  await world.next({ path: '/checkInAppointment', status: 500 });
  await exactButton(page, 'CHECK IN').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await exactButton(page, 'CHECK IN').click();
  await expect(page.getByText('Thank you for checking in!')).toBeVisible();
});

test('checks in once, and says why that isn’t possible elsewhere', async ({ page, world }) => {
  await openAs(page, 'plus', '/self-check-in?locationId=11');
  // The page has to have found the appointment before its check-in can be held back and pressed.
  await page.getByText('Ready for gorgeous hair color?').waitFor();
  const letThrough = await holdBack(page, '/checkInAppointment');
  await exactButton(page, 'CHECK IN').dblclick();
  letThrough();
  await expect(page.getByText('Thank you for checking in!')).toBeVisible();
  expect(await world.calls('/checkInAppointment')).toMatchObject([{ body: { reservationId: 100201 } }]);
  await exactButton(page, 'EXPLORE OUR PRODUCTS').click();
  await expect(page.getByRole('tab', { name: 'SHOP', selected: true })).toBeVisible();

  // She has no visit to check in for at this salon, which is told apart from a failed request.
  await page.goto('/self-check-in?locationId=13');
  await page.getByText('We couldn’t find your appointment.').waitFor();

  // An answer of null counts as no appointment. It must not break the page or show up as an error.
  await intercept(page, '**/api/getAppointmentsByLocationToday*', (route) => route.fulfill({ body: 'null' }));
  await page.goto('/self-check-in?locationId=11');
  await page.getByText('We couldn’t find your appointment.').waitFor();

  // Another customer who is too early: she gets an explanation and no button to check in.
  await openAs(page, 'visitor', '/self-check-in?locationId=12');
  await page.getByText('Thank you for arriving early!').waitFor();
  await expect(exactButton(page, 'CHECK IN')).toBeHidden();
  await exactButton(page, 'GOT IT').click();
  // The event may be sent after the screen has changed, hence the polling. Other events in the
  // list don't matter.
  await expect
    .poll(() => bodiesOf(world, '/events'))
    .toContainEqual(expect.objectContaining({ name: 'Self check in failed - too early' }));
});

test('follows a visit from the countdown to the checkout', async ({ page, world }) => {
  // 65 seconds are one minute and five seconds. The digits of hours, minutes and seconds run
  // together, giving "000105" below.
  await world.moveVisit(100301, { timer: { secondsLeft: 65, isPaused: true } });
  await openVisit(page, 'pro', 100301);
  const timer = page.getByRole('timer');
  await expect(timer).toContainText('000105');
  await expect(exactButton(page, 'CHECKOUT')).toBeDisabled();
  // Three seconds pass on the page's clock, but a paused countdown has to stand still.
  await page.clock.runFor(3000);
  await expect(timer).toContainText('000105');

  await expect(page.getByText('Estimated Total')).toBeHidden();
  await exactButton(page, 'APPOINTMENT DETAILS').click();
  await expect(page.getByTestId('OngoingAppointmentDetailsScreen')).toContainText(
    /1 hr\s15 min.*Union Square.*Estimated Total/,
  );

  // The countdown is running now, with two seconds left. The jump of half a minute carries the
  // page past its end.
  await world.moveVisit(100301, { timer: { secondsLeft: 2 } });
  await page.clock.fastForward(30_000);
  await expect(page.getByText('You are almost done')).toBeVisible();

  // Moved on twice before the clock jumps, so the page goes straight to the last stage without
  // having seen the one between.
  await world.moveVisit(100301);
  await world.moveVisit(100301);
  await page.clock.fastForward(30_000);
  await expect(page.getByTestId('headerSection')).toContainText(/ALL DONE.*Ready for checkout/);
  await expect(exactButton(page, 'CHECKOUT')).toBeEnabled();
});

test('asks the colorist for a product, and listens to an episode', async ({ page, world }) => {
  await openVisit(page, 'pro', 100301);
  await screenOf(page, 'AppointmentDetailsScreen').getByText('Vantrix Bond Serum').click();
  await page.getByText('ADD TO PURCHASE $7.5', { exact: true }).click();
  await expect(toast(page)).toHaveText('Requested 1 product to colorist.');
  // The request names both the visit and the product, and is sent once.
  expect(await world.calls('/askColoristToAddProduct')).toMatchObject([
    { body: { appointmentId: 100301, productId: 150 } },
  ]);
  await page.goBack();

  await exactButton(page, 'LISTEN NOW').click();
  const episode = site(page);
  await expect(episode.getByRole('heading', { level: 1 })).toHaveText('A salon for everyone');
  // Following a link out of the episode closes the player and leads back to the visit.
  await episode.getByRole('link', { name: 'More from our blog' }).click();
  await expect(screenOf(page, 'PodcastWebviewScreen')).toBeHidden();
  await expect(page.getByText('HAPPENING NOW')).toBeVisible();
});

test('shows the photos and the receipt of a past visit, and books it again', async ({ page, world }) => {
  await openVisit(page, 'plus', 100205);
  await exactButton(page, 'After').click();
  await expect(page.getByRole('heading', { name: 'After' })).toBeVisible();
  await exactButton(page, 'Close').click();
  await expect(page.getByText('Shades used')).toBeVisible();
  await expect(page.getByTestId('payment-details-section')).toContainText(/Cool Tone Mask x 2\s*\$48\.00/);
  await exactButton(page, 'Book again').click();
  await continueWithAnyTime(page, { isProPlusOffered: true });
  // Booking again takes over the salon, the service and the extra treatment. Totals may be asked
  // for several times, so only the last request counts.
  expect((await bodiesOf(world, '/calculateTotals')).at(-1)).toMatchObject({
    locationId: 11,
    serviceId: 101,
    addOnTreatments: [202],
  });

  await openVisit(page, 'visitor', 124008);
  // Waits for the loaded visit first. Without that, the two checks for hidden elements would also
  // pass on an empty page.
  await expect(exactButton(page, 'Book again')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(page.getByTestId('backies-photos')).toBeHidden();
});

test('tells on every tab that an appointment is happening, until that is closed', async ({ page }) => {
  await openAs(page, 'applepay', '/shop');
  const notice = page.getByText('Your Tressary appointment is happening now');
  await exactButton(page, 'TAP HERE').click();
  await expect(page.getByText('Just sit back & relax')).toBeVisible();
  // On the page of the visit itself the notice would say nothing new.
  await expect(notice).toBeHidden();
  await page.goBack();
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  // It returns on another tab, because opening the visit is not the same as closing the notice.
  await expect(notice).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'SHOP' }).click();
  // Waits for the other tab to be drawn, so that the missing notice is not just a page still
  // loading.
  await expect(screenOf(page, 'ShopScreen')).toBeVisible();
  await expect(notice).toBeHidden();
});

test('the notice that an appointment is happening stands between headers and page', async ({ page }) => {
  // The parent of the alert, so that the whole strip is measured and not only its inner part.
  const notice = page.getByRole('alert').locator('..');
  // Passes when the lower element starts where the upper one ends or further down: with a top of
  // 100 and a height of 40, at 140 or more. It is tried again until the layout has settled, and a
  // missing box counts as one more failed try.
  const expectBelow = (upper: Locator, lower: Locator) =>
    expect(async () => {
      // Hidden copies are left out, since a box can be measured for a single element only.
      const [above, below] = [
        await upper.filter({ visible: true }).boundingBox(),
        await lower.filter({ visible: true }).boundingBox(),
      ];
      expect(below!.y).toBeGreaterThanOrEqual(above!.y + above!.height);
    }).toPass();

  await openAs(page, 'applepay');
  await expectBelow(notice, page.getByText('SELECT A STORE'));
  await page.getByRole('tab', { name: 'VISIT US' }).click();
  await expectBelow(notice, page.getByRole('heading', { name: 'Tressary', exact: true }));
  await page.goto('/product/silk-mask');
  // On a product page the notice belongs under the header and above the content, so both sides are
  // checked.
  await expectBelow(screenOf(page, 'PDPStack').getByTestId('header-back'), notice);
  await expectBelow(notice, exactButton(page, 'Share'));
});

test('says why an appointment can’t be shown', async ({ page, world }) => {
  await openVisit(page, 'visitor', 'abc');
  await expect(page.getByTestId('error-screen')).toBeVisible();
  // "abc" can't be the number of an appointment, so the page shows its error without asking the
  // server.
  expect(await world.calls(LOAD)).toEqual([]);

  await page.goto('/appointment?appointmentId=124005');
  await expect(page.getByText('This appointment does not have a colorist associated')).toBeVisible();

  // A single failure is enough: the server's message goes to the toast, and the error screen takes
  // the place of the visit.
  await world.next({ path: LOAD, ...BROKEN });
  await page.goto('/appointment?appointmentId=124007');
  await expect(toast(page)).toHaveText('No luck');
  await expect(page.getByTestId('error-screen')).toBeVisible();
});
