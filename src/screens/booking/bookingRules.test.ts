/*
 * Checks the rules behind the booking screens with small tables of cases: add-on prices, weeks,
 * nearby salons, membership pauses and the roots perk. Only the test of the previous week fixes
 * the clock.
 */
import { nearbySalons } from './BookingFlowScreen/DateStepView/nearbySalons';
import { isPausedOn, isRootsPerkRedeemed } from './BookingFlowScreen/ReviewStepView/memberRules';
import { getPriceForAddonCard } from './BookingFlowScreen/ServiceStepView/addonTerms';
import { getPreviousWeek, weekTitle } from './DateAndTimeSelector/weeks';

/**
 * Months count from zero, so 11 is December. The dates are in local time, which keeps the cases
 * the same in every time zone.
 */
const december = (day: number, hour = 0) => new Date(2026, 11, day, hour);

// Also runs after a failed test, so a fixed clock does not leak into the next one.
afterEach(() => jest.useRealTimers());

// The service costs 85, or 10 for members. A treatment shows its own price, other add-ons the
// difference: 105 - 85 = 20 and 30 - 10 = 20. 60 - 85 would be negative and shows as 0. A member
// price of 0 counts as none.
it.each([
  { price: 30, proPlusMemberPrice: 20, isAddOnTreatment: true, shown: { nonMembers: 30, members: 20 } },
  { price: 30, proPlusMemberPrice: 20, isAddOnTreatment: true, isMember: true, shown: 30 },
  { price: 30, proPlusMemberPrice: 0, isAddOnTreatment: true, shown: 30 },
  { price: 105, proPlusMemberPrice: 30, shown: { nonMembers: 20, members: 20 } },
  { price: 105, proPlusMemberPrice: 30, ofService: null, shown: 20 },
  { price: 60, shown: 0 },
])('prices an add-on of $price at $shown', ({ shown, isMember = false, ofService = 10, ...addon }) =>
  expect(getPriceForAddonCard(addon, { price: 85, proPlusMemberPrice: ofService }, isMember)).toEqual(shown),
);

// The last day is the first plus six, and the month is repeated only when it changes.
it.each([
  { start: december(3), title: 'Dec 3 - 9' },
  { start: december(27), title: 'Dec 27 - Jan 2' },
])('calls a week $title', ({ start, title }) => expect(weekTitle(start)).toBe(title));

// Seven days before the 30th is the 23rd. Before the 23rd it would be the 16th, so today's
// midnight takes its place.
it('never moves a week to before today', () => {
  jest.useFakeTimers({ now: december(20, 8) });
  expect([december(23), december(30)].map(getPreviousWeek)).toEqual([december(20), december(23)]);
});

// Salon 3 is the one to leave out, 4 is in another region, 5 is a mini bar and 6 is inactive. As
// text '10.5' would come before '9'. A missing distance goes last.
it('sorts the other salons of a region that take bookings by their distances as numbers', () => {
  const salons = [undefined, '10.5', '9', '0.1', '1', '2', '3'].map((distance, id) => ({
    id,
    distance,
    regionId: id === 4 ? 2 : 1,
    isMiniBar: id === 5,
    active: id !== 6,
  }));
  expect(nearbySalons(salons, 1, 3).map(({ id }) => id)).toEqual([2, 1, 0]);
});

// The pause starts and ends at noon, yet both days count in full.
it.each([
  { day: december(9, 23), isPaused: false },
  { day: december(10), isPaused: true },
  { day: december(20, 18), isPaused: true },
  { day: december(21), isPaused: false },
  { day: december(15), isPending: false, isPaused: false },
])('counts $day into a pause from the 10th to the 20th: $isPaused', ({ day, isPending = true, isPaused }) => {
  const pause = { isPending, isPaused: false, startsAt: december(10, 12), endsAt: december(20, 12) };
  expect(isPausedOn(pause, day)).toBe(isPaused);
});

// The windows share the 10th, which belongs to the second, so a use on the 3rd no longer counts
// that day.
it.each([
  { day: december(8), lastUsed: december(3), isRedeemed: true },
  { day: december(15), lastUsed: december(3), isRedeemed: false },
  { day: december(10), lastUsed: december(3), isRedeemed: false },
  { day: december(8), lastUsed: null, isRedeemed: false },
])('finds the roots perk redeemed on $day: $isRedeemed', ({ day, lastUsed, isRedeemed }) => {
  const windows = [
    { start: december(1), end: december(10) },
    { start: december(10), end: december(20) },
  ];
  expect(isRootsPerkRedeemed({ lastUsed, windows }, day)).toBe(isRedeemed);
});
