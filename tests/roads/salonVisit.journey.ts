/*
 * Follows one visit as a single long test: choosing the salon, booking, moving, check-in, payment
 * and the booking after it. The step that moves the visit returns the new id, which check-in and
 * checkout need, and the body of that booking supplies the salon for the check-in link and for the
 * last comparison. The steps therefore work only in this order.
 */
import { IN_THE_CITY } from '../bagPage';
import {
  chooseSalon,
  confirmBooking,
  continueWithAnyTime,
  dayOf,
  IN_NEW_YORK,
  manage,
  SUNDAY_MORNING,
  reviewRootsWithMembership,
} from '../bookingPage';
import { button, tab } from '../controls';
import { bodiesOf, expect, openAs, screenOf, test } from '../world';

// Later entries win where the spread objects share a key, and each single action gets 15 seconds.
test.use({ ...IN_NEW_YORK, ...IN_THE_CITY, actionTimeout: 15_000 });

test('a visit goes from the map to the chair, is paid, and leads to the next', async ({ page, world }) => {
  test.slow();
  const home = screenOf(page, 'DASHBOARD');
  const visitUs = screenOf(page, 'VISIT_US_SCREEN');
  await world.startAt(SUNDAY_MORNING);
  await openAs(page, 'subscriber');

  await test.step('she picks a salon on the map', async () => {
    await button(page, 'SELECT A STORE').click();
    const map = screenOf(page, 'TRSLocationsScreen');
    // Enter goes to the focused pin, so the press does not depend on the pin being free of other
    // elements at its middle, as a click would.
    await map.getByRole('button', { name: 'Show Tressary Union Square' }).press('Enter');
    const card = map.getByRole('group', { name: 'Tressary Union Square' });
    await expect(card).toBeInViewport({ ratio: 1 });
    await card.getByRole('button', { name: 'Select store' }).click();
    await expect(button(page, 'TRESSARY UNION SQUARE')).toBeVisible();
  });

  await test.step('books with the membership', async () => {
    await tab(page, 'VISIT US').click();
    await button(page, 'Book another appointment').click();
    await chooseSalon(page);
    await reviewRootsWithMembership(page);
    await confirmBooking(page, 'pay and confirm booking');
    await button(page, 'Returns to main screen').click();
  });

  const id = await test.step('finds the visit on both tabs, and moves it', async () => {
    await tab(page, 'HOME').click();
    await expect(home).toContainText(/Upcoming Appointments.*Union Square/);
    await tab(page, 'VISIT US').click();
    await expect(visitUs).toContainText(/Your Appointments.*Union Square/);
    await expect(page.getByTestId('membership-title')).toHaveText("You're a PRO+ member");
    const details = page.getByRole('button', { name: 'View Details' });
    // Every div around the card matches as well. Ancestors come before their descendants in
    // document order, so the last match is the innermost div that holds both the text and the
    // button.
    const card = visitUs.locator('div', { hasText: 'Union Square', has: details }).last();
    await card.locator(details).press('Enter');
    await manage(page, 'Reschedule');
    await dayOf(page, '22 December').click();
    await continueWithAnyTime(page);
    // Listening starts before the confirmation, since a response that came earlier would be
    // missed. The promise is awaited only afterwards.
    const answer = page.waitForResponse('**/api/bookAppointment*');
    await confirmBooking(page);
    // A moved visit is a new one, with an id of its own.
    return (await (await answer).json()).createOnlineAppointment._id as number;
  });
  // The list also holds the first booking; the last body is the move. Its numeric appointmentId
  // names the visit being moved, whereas the fresh booking at the end must send null.
  const moved = (await bodiesOf(world, '/bookAppointment')).at(-1)!;
  expect(moved).toMatchObject({ date: 20261222, appointmentId: expect.any(Number) });

  await test.step('checks in through the link at the salon’s door', async () => {
    // The visit was moved to 22 December; its start is set to 20 December before the check-in page
    // is opened.
    await world.moveVisit(id, { start: '2026-12-20T13:10:00Z' });
    await page.goto(`/self-check-in?locationId=${moved.locationId}`);
    await button(page, 'CHECK IN').click();
    await expect(page.getByText('Thank you for checking in!')).toBeVisible();
  });

  await test.step('pays with a tip, and books the next', async () => {
    // From the check-in to the end of the service.
    for (let states = 0; states < 5; states += 1) await world.moveVisit(id);
    await page.goto(`/appointment?appointmentId=${id}`);
    await button(page, 'CHECKOUT').click();
    // A tip of $18.70 at 22% means a base of $85.00, yet the total below must equal the tip alone.
    await page.getByRole('button', { name: '22%' }).click();
    // No name is given, so a second pressed button would fail the strict lookup: one tip is chosen
    // at a time.
    await expect(page.getByRole('button', { pressed: true })).toContainText('22%');
    await page.getByTestId('confirm-checkout-button').click();
    // The membership covers her roots, as the booking promised.
    await expect(screenOf(page, 'ThankYouScreen')).toContainText(
      /Thank You, Sophie.*TIP\$18\.70.*Total[$\d.]*\$18\.70/s,
    );
    expect(await world.calls('/payTicketForSelfCheckout')).toHaveLength(1);

    await page.getByRole('dialog').getByRole('button', { name: 'Book Now' }).click();
    await continueWithAnyTime(page);
    await confirmBooking(page);
    const next = (await bodiesOf(world, '/bookAppointment')).at(-1);
    expect(next).toMatchObject({ locationId: moved.locationId, serviceId: 101, appointmentId: null });
  });
});
