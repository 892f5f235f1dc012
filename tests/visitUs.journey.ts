/*
 * Goes through the visit-us tab as a guest and as customers with different histories: booking and
 * rebooking, memberships, packages, failures and links from outside. `openAs` picks the customer
 * and `world` supplies the clock, the queued answers and the records of calls and events. Where
 * the date matters it is set before the app is opened. Text is often matched with one pattern
 * across the whole screen, which checks the order of the sections as well as their presence.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import { chooseSalon, confirmBooking, expectStep, reviewService, SUNDAY_MORNING, times } from './bookingPage';
import { button, headerBack, site, tab } from './controls';
import { drag } from './drag';
import { eventsLike, expect, holdBack, leaveAndReturn, openAs, screenOf, signOut, test } from './world';

const SECTIONS = '/getTRSDashboardSections';
test.use(IN_THE_CITY);

const visitUs = (page: Page) => screenOf(page, 'VISIT_US_SCREEN');
const packageNamed = (page: Page, name: string) => page.getByRole('group', { name });

test('a guest is invited, and signs in to book', async ({ page, world }) => {
  await page.goto('/tressary');
  // The parts have to appear in this order, since `.*` runs forward through the joined text of the
  // screen.
  await expect(visitUs(page)).toContainText(
    /New hours: open until 7 pm on weekdays\..*Tressary.*Explore our Tressarys/,
  );
  // Checked after the content has come; on an empty screen a count of zero would prove nothing.
  await expect(button(page, 'Notifications')).toHaveCount(0);
  // An array of one also asserts that the sections were asked for once. The position arrives as
  // text because it travels in the query.
  expect(await world.calls(SECTIONS)).toMatchObject([
    { query: { version: '2', lat: '40.7484', lon: '-73.9857' } },
  ]);
  await button(page, 'Book an appointment').click();
  await expect(screenOf(page, 'AuthenticationScreen')).toBeVisible();
});

test('the last visit is booked again, once, with all that it had', async ({ page, world }) => {
  await world.startAt(SUNDAY_MORNING);
  await openAs(page, 'leaving', '/tressary');
  await expect(visitUs(page)).toContainText(
    /Your Last Appointment.*Tressary Union Square.*Roots Only.*Save \$15/,
  );
  // The double click must start one booking, which the single event below confirms.
  await button(page, 'RE-book this appointment').dblclick();
  // Salon and service come from the last visit, so the date is the first thing left to choose.
  await expectStep(page, 'Date');
  await expect.poll(() => eventsLike(world, /rebook appointment pressed/)).toHaveLength(1);
  // No step can be opened before its salon has come.
  await expect(times(page).first()).toBeVisible();
  // Anchored, so that buttons whose names merely contain the word are not taken.
  await button(page, /^Service$/).click();
  await expect(page.getByRole('checkbox', { name: 'Deep Conditioning' })).toBeChecked();
});

test('a visit that is booked from the tab is on both tabs afterwards', async ({ page, world }) => {
  await world.startAt(SUNDAY_MORNING);
  await openAs(page, 'new');
  // The home tab has loaded before the visit is booked, so what it shows has to be renewed
  // afterwards to include it.
  await expect(page.getByText('Hi, Nora')).toBeVisible();
  await tab(page, 'VISIT US').click();
  await expect(visitUs(page)).toContainText(
    /Explore our Tressarys.*Save \$15 on Tuesday and Wednesday mornings/,
  );
  await button(page, 'Book an appointment').click();
  await chooseSalon(page);
  await reviewService(page, 'All Over Color', 'Blowout');
  await confirmBooking(page);
  await button(page, 'Returns to main screen').click();

  await tab(page, 'HOME').click();
  await expect(screenOf(page, 'DASHBOARD')).toContainText(/Upcoming Appointments.*All Over Color \+ Blowout/);
  await tab(page, 'VISIT US').click();
  await expect(visitUs(page)).toContainText(/Your Appointments.*All Over Color \+ Blowout/);
  await button(page, 'Book another appointment').click();
  // A fresh booking begins with the salon, unlike booking a past visit again, which begins with
  // the date.
  await expectStep(page, 'Location');
});

test('the address offers directions and the services of its salon', async ({ page }) => {
  await openAs(page, 'switching', '/tressary');
  await button(page, '28 E 17th St').click();
  // Started without `await` before the click that opens the window; awaiting it here would block
  // the test before that click.
  const opened = page.waitForEvent('popup');
  await button(page, 'Get Directions').click();
  // The `s` flag lets `.*` cross line breaks in the page that opened.
  await expect((await opened).locator('body')).toContainText(/Tressary Union Square.*40\.7369,-73\.9903/s);
  // The salon is known from the address, so the booking skips to the service.
  await button(page, 'Book at this Location').click();
  await expectStep(page, 'Service');
  await expect(button(page, 'Get Directions')).toHaveCount(0);
});

// `as const` keeps the names as literals instead of widening them to `string`, so they can be
// checked against the parameters they are passed to.
for (const [customer, title, press, route] of [
  ['plus', 'Not a member yet?', 'Become a member', 'PlenivoMembershipsLandingScreen'],
  ['pro', "You're a PRO member", 'Take me to my dashboard', 'SubscriptionScreen'],
  ['subscriber', 'Sophie, take a seat', 'See the memberships', 'PlenivoMembershipsLandingScreen'],
] as const) {
  test(`${customer} reads "${title}"`, async ({ page }) => {
    await openAs(page, customer, '/shop');
    await tab(page, 'VISIT US').click();
    await expect(page.getByTestId('membership-title')).toHaveText(title);
    await button(page, press).click();
    await expect(screenOf(page, route)).toBeVisible();
  });
}

test('a package is bought again, and shows on the tab', async ({ page, world }) => {
  // This lies between the two expiry dates below: Mar 3rd has passed, Jun 21st is still to come.
  await world.startAt('2026-03-23T15:00:00Z');
  await openAs(page, 'proplus', '/tressary');
  // The figures belong together: 5 in total less 2 used leaves 3, and what remains can be booked
  // rather than bought.
  await expect(packageNamed(page, 'Roots Package')).toHaveText(
    'Expires in Jun 21stRoots Package5total2used3remainingBook',
  );
  await expect(packageNamed(page, 'Gloss Package')).toHaveText(/^Expired in Mar 3rd.*Buy Again$/);
  // Starting with the name shows that no expiry line stands above it, yet this package is offered
  // for sale again too.
  await expect(packageNamed(page, 'All Over Package')).toHaveText(/^All Over Package.*Buy Again$/);

  // Pressed by keyboard, so the button has to work without a pointer.
  await packageNamed(page, 'Gloss Package').getByRole('button').press('Enter');
  await site(page).getByRole('button', { name: 'Add to bag' }).last().click();
  await expect(screenOf(page, 'ShoppingBagScreen')).toContainText('Gloss Package');
  await headerBack(page).click();
  // Back from the bag leads to the tab itself, not to the page on which the package was added.
  await expect(page).toHaveURL(/\/tressary$/);

  await page.goto('/cart');
  await page.getByTestId('confirm-checkout-button').click();
  await button(page, 'CREDIT CARD').click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(screenOf(page, 'CheckoutCompleteScreen')).toBeVisible();
  await page.goto('/tressary');
  // Tells the new package from the expired one of the same name: nothing of it has been used.
  await expect(packageNamed(page, 'Gloss Package').filter({ hasText: '0used' })).toBeAttached();
});

test('the sections shared with home report as this tab', async ({ page, world }) => {
  await openAs(page, 'pro', '/tressary');
  await expect(button(page, 'View Details')).toHaveCount(3);
  await expect(visitUs(page)).not.toContainText('Based on your recent order history');
  await button(page, 'Silk Repair Mask').click();
  await expect(screenOf(page, 'PDPScreen')).toBeVisible();
  await page.goBack();
  await button(page, 'Same-Day Delivery').click();
  await expect(page).toHaveURL(/\/shop$/);
  await tab(page, 'VISIT US').click();
  await button(page, 'Book at your Tressary').click();
  await expectStep(page, 'Service');
  // Takes events of either tab on purpose. A shared section that still reported as the home screen
  // would add an entry, and the exact list would fail.
  await expect
    .poll(() => eventsLike(world, /^(Visit us|Home screen)/))
    .toEqual([
      'Visit us must-haves carousel - item clicked',
      'Visit us screen your color your way - same day delivery selected',
      'Visit us screen your color your way - Booking selected',
    ]);
});

test('a failure leaves the banners, and an empty answer the invitation', async ({ page, world }) => {
  // Two failures, so that asking a second time does not hide the error.
  await world.next({ path: SECTIONS, status: 500, times: 2 });
  await openAs(page, 'pro', '/tressary');
  await expect(visitUs(page)).toContainText(/New hours.*Oops, something went wrong/);
  await world.next({ path: SECTIONS, body: [] });
  // Holding the empty answer leaves time to see that the error stays next to the progress bar
  // until something replaces it.
  const answer = await holdBack(page, SECTIONS);
  await button(page, 'Refresh').click();
  await expect(visitUs(page).getByRole('progressbar')).toBeVisible();
  await expect(visitUs(page)).toContainText('Oops, something went wrong');
  answer();
  // An empty list is a valid answer: the error goes, and the heading of the screen and the
  // invitation are what remains.
  await expect(visitUs(page).getByRole('heading')).toHaveText(['Tressary', 'Explore our Tressarys']);
});

test('both tabs outlast a new day without network, until she pulls', async ({ page, context, world }) => {
  await world.startAt(SUNDAY_MORNING);
  await openAs(page, 'plus');
  await expect(page.getByText('Hi, Paula')).toBeVisible();
  // Both tabs are opened while there is a network, so that each has something to keep.
  await tab(page, 'VISIT US').click();
  await expect(visitUs(page)).toContainText('Your Appointments');
  await tab(page, 'HOME').click();

  await context.setOffline(true);
  await page.clock.setSystemTime('2026-12-21T13:00:00Z');
  // The request is held so that the busy state can be seen. Letting it go while offline makes it
  // fail, hence the name.
  const failHome = await holdBack(page, '/getDashboardSections');
  await leaveAndReturn(page);
  const renewal = button(page, 'Refresh');
  await expect(renewal).toHaveAttribute('aria-busy', 'true');
  failHome();
  await expect(renewal).not.toHaveAttribute('aria-busy', 'true');
  // A renewal that nobody asked for may fail quietly and leaves the old content in place.
  await expect(page.getByText('Hi, Paula')).toBeVisible();
  const failVisitUs = await holdBack(page, SECTIONS);
  await tab(page, 'VISIT US').click();
  await expect(visitUs(page).getByRole('progressbar')).toBeVisible();
  failVisitUs();
  await expect(visitUs(page).getByRole('progressbar')).toBeHidden();
  await expect(visitUs(page)).toContainText('Your Appointments');

  await tab(page, 'HOME').click();
  // Pulling is her own request, so here the failure is shown instead of the old content.
  await drag(page.getByText('Hi, Paula'), { y: 200 });
  await expect(screenOf(page, 'DASHBOARD')).toContainText('Oops, something went wrong');
  // The returning connection is enough; she does not have to pull again.
  await context.setOffline(false);
  await expect(page.getByText('Hi, Paula')).toBeVisible();
});

test('a live activity books a visit again, and a reload repeats nothing', async ({ page, world }) => {
  await openAs(page, 'plus', '/tressary?liveActivityEvent=book-now&appointmentId=100205');
  await expectStep(page, 'Date');
  await button(page, /^Location$/).click();
  await button(page, 'Close').click();
  // The end of the address matters: the event is gone from it, so the reload below has nothing
  // left to repeat.
  await expect(page).toHaveURL(/\/tressary$/);
  await expect.poll(() => eventsLike(world, /Live Activity/)).toHaveLength(1);
  await page.reload();
  await expect(visitUs(page)).toContainText('Your Appointments');

  await page.goto('/tressary?liveActivityEvent=dance&appointmentId=100205');
  await expect(visitUs(page)).toContainText('Your Appointments');
  // Still the one call from the first link: neither the reload nor the unknown event `dance`
  // looked up the visit.
  expect(await world.calls('/getAppointmentById')).toHaveLength(1);
  await expect
    .poll(() => eventsLike(world, /Live Activity/))
    .toEqual(['Appointment Live Activity - Book again notification clicked']);

  await page.goto('/tressary?liveActivityEvent=book-now&appointmentId=999');
  // Index 1 is the second lookup, the one for 999. A defined status means it has been answered,
  // whatever the answer was, and the tab must still stand.
  await expect.poll(async () => (await world.calls('/getAppointmentById'))[1]?.status).toBeDefined();
  await expect(visitUs(page)).toContainText('Your Appointments');
});

test('nothing of a customer stays after she has signed out', async ({ page }) => {
  await openAs(page, 'pro', '/tressary');
  await expect(visitUs(page)).toContainText('Your Appointments');
  // Held before she signs out, so the tab is seen while the guest's sections are still on their
  // way. Leftovers of hers would show in that gap.
  const release = await holdBack(page, SECTIONS);
  await signOut(page);
  await tab(page, 'VISIT US').click();
  await expect(visitUs(page).getByRole('progressbar')).toBeVisible();
  await expect(visitUs(page)).not.toContainText(/Your Appointments|PRO member/);
  release();
  await expect(visitUs(page)).toContainText('Explore our Tressarys');
});
