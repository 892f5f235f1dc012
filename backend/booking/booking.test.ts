/*
 * Checks booking prices and rules by calling the answers directly on a demo world, without a
 * server. A customer is an account picked by name together with a call function; her membership
 * and packages decide the expected amounts. The central rule is that quote, visit, ticket, receipt
 * and membership offer agree on a price. The answers change the very account object that the tests
 * hold, so packages and visits can be read from it after a call.
 */
import { placeOrder } from '../orders/checkout';
import { salonsAt } from '../salons/demo';
import type { ApiPath } from '../server/answer';
import { answers } from '../server/answers';
import { startWorld } from '../server/world';

/**
 * Prices depend on the date, so the clock is fixed: a Sunday, three days before the Wednesday of
 * VISIT.
 */
const NOW = new Date('2026-12-20T13:00:00Z');
/**
 * 1:00 pm lies outside the quiet morning, which keeps its 15 off from mixing into the other
 * amounts.
 */
const VISIT = { locationId: 11, serviceId: 101, date: 20261223, timeSlot: { time: '1:00 pm' } };
/**
 * The cart type 'evn' puts it in the bag that a booking sells from; tests that buy through the
 * shop override it with 'active'.
 */
const MEMBERSHIP = { productId: 711, qty: 1, subscription: 4, cartType: 'evn', locationId: 11 };

/**
 * Starts a world for each customer, so a test can book, pause or use up a package on its own
 * account.
 */
function customer(name: string) {
  const world = startWorld('booking', NOW);
  const account = world.findAccount(`${name}@velmora.example`)!;
  const call = (path: ApiPath, sent: Record<string, unknown> = {}) =>
    answers[path]({ world, account, isSignedIn: true, token: '', sent, query: {} }) as any;
  return { account, call };
}

// The refused booking must leave her without the membership. The second one buys it, so the offer
// is empty for a member and the bag has been emptied.
it('sells the membership with a booking, and only against a payment method', () => {
  const { account, call } = customer('subscriber');
  call('/addToCart', MEMBERSHIP);
  expect(() => call('/bookAppointment', VISIT)).toThrow('Please select a payment method');
  expect(account.profile.isPlenivoProPlus).toBe(false);

  const { paymentProfileId: paymentMethodId } = account.paymentMethods[0]!;
  expect(call('/bookAppointment', { ...VISIT, paymentMethodId }).proPlusUpsellData).toEqual({});
  expect(call('/getSubscriptions').plenivoProPlusMembership).toMatchObject({ status: 'active' });
  expect(call('/getCart', { cartType: 'evn' }).items).toEqual([]);
});

// Roots cost 85 and service 103 costs 125. On 5 January 'leaving' still gets 10% off, 112.5, and a
// day later pays in full. The quiet morning takes 15 off on Wednesday at 11:00 am, but not at noon
// or on Thursday. MIDWEEK5 takes 5 off on Wednesday and nothing on Sunday the 27th.
it.each([
  { name: 'pausing', date: '20261223', promoCodes: [], grandTotal: 0 },
  { name: 'pausing', date: '20270105', promoCodes: [], grandTotal: 85 },
  { name: 'leaving', date: '20270105', serviceId: 103, grandTotal: 112.5 },
  { name: 'leaving', date: '20270106', serviceId: 103, grandTotal: 125 },
  { name: 'exproplus', date: '20270106', grandTotal: 85 },
  { name: 'new', date: '20261223', startTime: '11:00 am', grandTotal: 70 },
  { name: 'new', date: '20261223', startTime: '12:00 pm', grandTotal: 85 },
  { name: 'new', date: '20261224', startTime: '11:00 am', grandTotal: 85 },
  { name: 'new', date: '20261223', promoCodes: ['MIDWEEK5'], grandTotal: 80 },
  { name: 'new', date: '20261227', promoCodes: ['MIDWEEK5'], grandTotal: 85 },
])('asks $name for $grandTotal on $date', ({ name, grandTotal, ...asked }) =>
  expect(customer(name).call('/calculateTotals', { ...VISIT, ...asked }).totals).toMatchObject({
    grandTotal,
  }),
);

describe('a ticket', () => {
  // As an object of names and amounts, the discounts can be compared whole, so one too many fails
  // as surely as one missing.
  const savings = (promos: { displayName: string; amount: number }[]) =>
    Object.fromEntries(promos.map(({ displayName, amount }) => [displayName, amount]));

  // The package is the live object of the account, so its count follows later calls. An account
  // without packages leaves it undefined in spite of the type.
  function salonCustomer(name: string) {
    const { call, account } = customer(name);
    return {
      call,
      roots: account.salonFile.packages[0]!,
      // Returns the id of the new visit, which after a move replaces the old id in later calls.
      book: (changes = {}) => call('/bookAppointment', { ...VISIT, ...changes }).createOnlineAppointment._id,
      quoted: (asked = {}) => savings(call('/calculateTotals', { ...VISIT, ...asked }).appliedPromos),
      billed: (appointmentId: number) =>
        savings(call('/createOrGetTicketForSelfCheckout', { appointmentId }).paymentInfo.appliedPromos),
    };
  }

  // Roots cost 85 and add-on 201 costs 30. Pro takes 10% of 115, which is 11.5, and the package
  // pays the other 76.5 of the roots. Pro+ takes off the 85 and 10 of the add-on. The package
  // falls from 3 to 2 only where it pays.
  it.each([
    { name: 'new', saved: {} },
    { name: 'plus', saved: { 'Roots Package': 85 }, remaining: 2 },
    { name: 'plus', serviceId: 104, saved: {}, remaining: 3 },
    { name: 'plus', date: 20270331, saved: {}, remaining: 3 },
    { name: 'pro', saved: { 'Member prices': 11.5, 'Roots Package': 76.5 }, remaining: 2 },
    { name: 'proplus', saved: { 'Member prices': 95 }, remaining: 3 },
  ])('of $name takes off $saved, as her quote did', ({ name, saved, remaining, ...asked }) => {
    const { book, quoted, billed, roots } = salonCustomer(name);
    // Quoted before booking, because the booking may use up a package service. The final count
    // also shows that the quote used none.
    expect(quoted({ ...asked, addOnTreatments: [201] })).toEqual(saved);
    expect(billed(book({ ...asked, addOnTreatmentsIds: [201] }))).toEqual(saved);
    expect(roots?.remaining).toBe(remaining);
  });

  it('has the members’ prices on a demo visit, and a quiet morning’s too on its follow-up', () => {
    const { call, billed } = salonCustomer('proplus');
    expect(billed(100402)).toEqual({ 'Member prices': 84 });
    const { nextAppointment } = call('/bookNextAppointment', {
      reservationId: 100402,
      nextAppointmentDate: 20261223,
      nextAppointmentTimeSlot: { time: '11:00 am' },
    });
    // The follow-up keeps the 84 of the original and gains 15 for its Wednesday morning.
    expect(billed(nextAppointment.id)).toEqual({ 'Member prices': 84, 'Quiet morning': 15 });
  });

  it('holds a package’s last service through a move, and gives it back when called off', () => {
    const { call, book, quoted, billed, roots } = salonCustomer('plus');
    // With a single service left, the move only works if the old visit gives it back before the
    // new one takes it.
    roots.remaining = 1;
    const appointmentId = book();
    // Naming the visit frees the service it holds for this quote. Without the id, as further down,
    // the quote is for a second visit and finds nothing left.
    expect(quoted({ appointmentId })).toEqual({ 'Roots Package': 85 });
    const moved = book({ appointmentId, date: 20261224 });
    expect(billed(moved)).toEqual({ 'Roots Package': 85 });
    expect(roots).toMatchObject({ remaining: 0, status: 'consumed' });
    expect(quoted()).toEqual({});

    call('/cancelAppointment', { reservationId: moved });
    // Calling off also turns a consumed package active again.
    expect(roots).toMatchObject({ remaining: 1, status: 'active' });
  });

  it('of a visit that is booked already follows a pause of her membership', () => {
    const { call, book, billed, roots } = salonCustomer('proplus');
    const appointmentId = book({ date: 20270106 });
    call('/pauseMembership', { skipCycles: 1 });
    // The bill is not frozen at booking: during the pause the 85 moves to the package, 3 to 2, and
    // afterwards back to the membership, 2 to 3.
    expect(billed(appointmentId)).toEqual({ 'Roots Package': 85 });
    expect(roots.remaining).toBe(2);
    call('/unpauseMembership');
    expect(billed(appointmentId)).toEqual({ 'Member prices': 85 });
    expect(roots.remaining).toBe(3);
  });

  it('has the roots service that Pro includes once in six weeks, without a package', () => {
    const { call, book, quoted, billed, roots } = salonCustomer('pro');
    const free = { 'Member prices': 85 };
    // From 6 January, 10 February is five weeks away and still in the same period; 17 February is
    // six weeks away and has a free service again.
    const [used, next, sameWeeks, later] = [20261223, 20270106, 20270210, 20270217];
    // The visit of today was this period's.
    expect(quoted({ date: used })).toEqual({ 'Member prices': 8.5, 'Roots Package': 76.5 });

    expect(quoted({ date: next })).toEqual(free);
    const appointmentId = book({ date: next });
    expect(billed(appointmentId)).toEqual(free);
    expect(quoted({ date: sameWeeks })).not.toEqual(free);
    // The booked visit is what used up the period, so a quote for moving that visit is free again.
    expect(quoted({ date: sameWeeks, appointmentId })).toEqual(free);
    expect(quoted({ date: later })).toEqual(free);
    // Neither the quotes nor the free visit took a service from the package.
    expect(roots.remaining).toBe(3);

    call('/cancelAppointment', { reservationId: appointmentId });
    expect(quoted({ date: sameWeeks })).toEqual(free);
  });
});

// Add-ons 201 and 203 cost 30 and 45, so without a membership it is 85 + 75 = 160. For 'plus' and
// 'pro' the package covers the roots, and Pro pays 45 less 10%, 40.5. Pro+ pays 30 less 10.
it.each([
  { name: 'subscriber', addOnTreatments: [201, 203], price: 160 },
  { name: 'plus', addOnTreatments: [], price: 0 },
  { name: 'pro', addOnTreatments: [203], price: 40.5 },
  { name: 'proplus', addOnTreatments: [201], price: 20 },
])('costs $name $price in quote, visit, ticket and receipt', ({ name, addOnTreatments, price }) => {
  const { account, call } = customer(name);
  expect(call('/calculateTotals', { ...VISIT, addOnTreatments }).totals.grandTotal).toBe(price);
  const { _id: appointmentId } = call('/bookAppointment', {
    ...VISIT,
    addOnTreatmentsIds: addOnTreatments,
  }).createOnlineAppointment;
  const visitTotal = () => call('/getAppointmentById', { appointmentId }).paymentDetails.totals.total;
  expect(visitTotal()).toBe(price);

  // A booking appends its visit, so the last one is the visit just made.
  const visit = account.salonFile.visits.at(-1)!;
  visit.states.push({ state: 'SERVICE-COMPLETE', since: NOW });
  const ticket = call('/createOrGetTicketForSelfCheckout', { appointmentId });
  expect(ticket.paymentInfo.totals.total).toBe(price);
  const { paymentProfileId } = account.paymentMethods[0]!;
  call('/payTicketForSelfCheckout', { appointmentId, paymentProfileId });
  expect(visit.end).toBe('CHARGED');
  // Asked again after payment, because charging the visit must not change its price.
  expect(visitTotal()).toBe(price);
});

// For 'plus' the package already pays for the roots, so joining saves only the 10 on the add-on,
// or nothing without one. The title then has no {0} to fill in.
it.each([
  { name: 'new', saved: 85 },
  { name: 'new', serviceId: 103, addOnTreatmentsIds: [201], promos: ['WELCOME10'], saved: 76.5 },
  { name: 'plus', addOnTreatmentsIds: [201], saved: 10 },
  { name: 'plus', saved: 0 },
])('saves $name $saved on her visit once she joins, as the offer said', ({ name, saved, ...booking }) => {
  const { account, call } = customer(name);
  const answer = call('/bookAppointment', { ...VISIT, ...booking });
  const { savedTotal, title } = answer.proPlusUpsellData;
  expect([savedTotal, title.includes('{0}')]).toEqual([saved, saved > 0]);

  const appointmentId = answer.createOnlineAppointment._id;
  const price = () => call('/getAppointmentById', { appointmentId }).paymentDetails.totals.total;
  const before = price();
  // She joins through the shop after the visit is booked, so this also shows that an existing
  // visit takes the new prices.
  call('/addToCart', { ...MEMBERSHIP, cartType: 'active' });
  placeOrder(account, {}, NOW);
  // toBeCloseTo allows for the rounding of binary fractions in the subtraction.
  expect(before - price()).toBeCloseTo(saved);
});

it('sells Pro+ for the same in a booking and in the bag', () => {
  const { call } = customer('new');
  call('/addToCart', MEMBERSHIP);
  // Roots cost a Pro+ member nothing, so the 75 is the membership alone and must match the shop's
  // bag.
  expect(call('/calculateTotals', VISIT).totals.grandTotal).toBe(75);
  call('/addToCart', { ...MEMBERSHIP, cartType: 'active' });
  expect(call('/getCart').totals.grandTotal).toBe(75);
});

it.each(salonsAt(NOW).filter(({ active, isMiniBar }) => !active || isMiniBar))(
  '$name takes no bookings',
  ({ _id }) => {
    // The calendar reports such a salon as unavailable with no next date, whereas booking there
    // throws.
    const { call } = customer('new');
    expect(
      call('/getBookingDaysInfo', { trsId: _id, startCalDate: 20261223, endCalDate: 20261223 }),
    ).toMatchObject({
      bookingDaysInfo: [{ bookingStatus: 'unavailable' }],
      nextAvailableDate: undefined,
    });
    expect(() => call('/bookAppointment', { ...VISIT, locationId: _id })).toThrow('takes no bookings');
  },
);

it('refuses a waitlist entry without times', () =>
  expect(() => customer('new').call('/createWaitlistEntry', { ...VISIT, selectedTimes: {} })).toThrow(
    'when you could come',
  ));

it('leads on from a day that is booked out, not back to the start of its week', () => {
  // The next free date may lie outside the days that were asked for: here it is the day after the
  // week ends.
  const week = { trsId: 11, startCalDate: 20270103, endCalDate: 20270109 };
  expect(customer('new').call('/getBookingDaysInfo', week).nextAvailableDate).toBe(20270110);
});
