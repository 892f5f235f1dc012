/*
 * Books visits against a simulated back end and checks two promises of `bookAppointment`. A
 * booking that fails still counts as made when a matching visit that the store didn't know turns
 * up. And nothing is sent unless the membership in the cart agrees with the one that the review
 * has named.
 */
import type { Booking } from '@/data/api/operations/booking';
import { BookAppointmentService, SubscriptionService } from '@/data/api/services';
import { fillMembershipCart } from '@/data/booking/membershipCart';

import { storeOf } from '../../../tests/localStore';

import { bookAppointment } from './booking';
import { getTressaryInitialData } from './salon';

/**
 * `membership: null` says that the review named none; cases that need another value spread over
 * it.
 */
const at = (time: string, date = 20261223) => ({
  ...({ locationId: 11, serviceId: 103, date, timeSlot: { time } } as Booking),
  membership: null,
});

const PRO_PLUS = { price: 75 };

// The clock starts before the 23rd and 29th of December, so the visits lie ahead. `advanceTimers`
// keeps it running, or awaited delays would never end.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-20T13:00:00Z'), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

it.each([
  { visit: 'an unknown one at that time', asked: at('1:00 pm'), status: 'SUCCESS' },
  {
    visit: 'one whose membership has left the cart',
    asked: { ...at('1:00 pm'), membership: PRO_PLUS },
    status: 'SUCCESS',
  },
  { visit: 'one at another time', asked: at('3:00 pm'), status: 'ERROR' },
  { visit: 'one on another day', asked: at('1:00 pm', 20261229), status: 'ERROR' },
  { visit: 'one at another salon', asked: { ...at('1:00 pm'), locationId: 12 }, status: 'ERROR' },
  { visit: 'one that she knew of', asked: at('1:00 pm'), isKnown: true, status: 'ERROR' },
  { visit: 'the one that she is changing', asked: at('1:00 pm'), isChanged: true, status: 'ERROR' },
])(
  'a failed booking ends in $status when her visit is $visit',
  async ({ asked, isKnown, isChanged, status }) => {
    const { store, world } = await storeOf('new');
    // Booked past the store, as if an earlier attempt had worked but its answer had been lost.
    const { _id } = (await BookAppointmentService.bookAppointment(at('1:00 pm'))).data
      .createOnlineAppointment;
    // Loads the visit into the store, so it was known before the attempt and can't be its result.
    if (isKnown) await store.dispatch(getTressaryInitialData());

    // Set only now, so that it hits the attempt and not the booking above. In the membership case
    // the attempt is refused before it is sent, yet the visit is still looked for and found.
    world.interferences.push({ path: '/bookAppointment', query: [], timesLeft: 1, status: 502 });
    const outcome = await store.dispatch(
      bookAppointment({ ...asked, appointmentId: isChanged ? _id : null }),
    );
    expect(outcome.status).toBe(status);
    expect(store.getState().bookAppointment.recentlyBookedAppointment?._id).toBe(
      status === 'SUCCESS' ? _id : undefined,
    );
  },
);

it.each([
  { what: 'sends no booking while it can’t be taken out', isReadable: false, tries: ['ERROR', 'SUCCESS'] },
  { what: 'takes it out first', isReadable: true, tries: ['SUCCESS'] },
])('buys no membership that the review doesn’t name: $what', async ({ isReadable, tries }) => {
  const { store, world } = await storeOf('new');
  // In another tab.
  await fillMembershipCart(11);
  // With the cart unreadable, the first try ends before anything is sent; the second can read it
  // and take the membership out. Either way one booking goes out.
  if (!isReadable) world.interferences.push({ path: '/getCart', query: [], timesLeft: 1, status: 500 });

  for (const status of tries)
    expect(await store.dispatch(bookAppointment(at('1:00 pm')))).toMatchObject({ status });
  expect(world.calls.filter(({ path }) => path === '/bookAppointment')).toHaveLength(1);
  expect((await SubscriptionService.getSubscriptions()).data).not.toHaveProperty('plenivoProPlusMembership');
});

// `undefined` means that the review couldn't tell, unlike `null`. It passes only when the cart
// holds no membership. A price of 65 against the cart's 75 is refused just like a missing
// membership.
it.each([
  { review: 'names a membership that is gone', membership: PRO_PLUS, isInCart: false, isSent: false },
  { review: 'names it at another price', membership: { price: 65 }, isInCart: true, isSent: false },
  { review: 'could not tell that there is one', membership: undefined, isInCart: true, isSent: false },
  { review: 'could not tell, and there is none', membership: undefined, isInCart: false, isSent: true },
])('sends only what she has seen: a review that $review', async ({ membership, isInCart, isSent }) => {
  const { store, world } = await storeOf('new');
  if (isInCart) await fillMembershipCart(11);
  const { status } = await store.dispatch(bookAppointment({ ...at('1:00 pm'), membership }));
  expect(status).toBe(isSent ? 'SUCCESS' : 'ERROR');
  expect(world.calls.filter(({ path }) => path === '/bookAppointment')).toHaveLength(isSent ? 1 : 0);
});
