/*
 * Gives one persona a long history by changing the account in place. The profile, a partly
 * answered quiz and a notification come first, then salon visits, then one order for each
 * situation that the order screens can meet. The visits must exist before the orders, because the
 * salon service order points to the newest visit. Visits and orders take their ids from the same
 * block of a hundred per profile, from different places in it.
 */
import type { Account } from '../customers/accounts';
import type { Persona } from '../customers/persona';
import { doneQuiz } from '../quiz/demo';
import { salonsAt } from '../salons/demo';
import { noonIn } from '../server/days';
import { cents, taxOn } from '../server/money';
import { appliedTo } from '../shop/promotions';
import { newVisit } from '../visits/demo';

import { SAME_DAY_SHIPPING } from './checkout';
import { placedOrder } from './demo';

const once = (...codes: string[]) => codes.map((code) => ({ code, qty: 1, frequency: 0 }));

/** Visits that were paid, so each has its photos. */
function giveVisits({ salonFile, profile }: Account, now: Date) {
  // Newest first: giveOrders takes the visit at index 0, which has to stay the one of 21 days ago.
  salonFile.visits = [
    { salonId: 11, serviceId: 101, addOnIds: [202], daysAgo: 21 },
    { salonId: 12, serviceId: 103, daysAgo: 70 },
    { salonId: 11, serviceId: 102, daysAgo: 126 },
  ].map(({ daysAgo, ...visit }, index) => {
    // setUTCHours returns milliseconds, not a Date, so the outer constructor wraps them again.
    const startsAt = new Date(new Date(noonIn(-daysAgo, now)).setUTCHours(17));
    const states = [{ state: 'SERVICE-COMPLETE' as const, since: startsAt }];
    // Profile 1290 gets the visit ids 129001 to 129003. daysAgo was taken out above and does not
    // reach the visit.
    return newVisit({ ...visit, id: profile.id * 100 + index + 1, startsAt, states, end: 'CHARGED' }, now);
  });
}

/** One of each kind. */
function giveOrders(account: Account, now: Date) {
  // Counts down with each order made, so orders must be made from newest to oldest for newer ones
  // to get higher ids. For profile 1290 the eight orders run from 129020 down to 129013, clear of
  // the visit ids.
  let id = account.profile.id * 100 + 20;
  const order = (
    daysAgo: number,
    lines: ReturnType<typeof once>,
    status = 'delivered',
    shippingStatus = status,
  ) => placedOrder({ lines, daysAgo, status, shippingStatus }, id--, account.addresses[0], now);
  // The address is set after the spread, so it replaces the one that placedOrder was given.
  const unshipped = (daysAgo: number, code: string) => ({
    ...order(daysAgo, once(code), 'completed', 'no_shipping_required'),
    shippingAddress: undefined,
  });

  const pickUp = order(0, once('gloss-clear'), 'processing', 'bopis_pending');
  const { name, address1, city, state, zip } = salonsAt(now)[0]!;
  Object.assign(pickUp, { isBopis: true, shippingAddress: undefined });
  pickUp.invoice.locationData = { name, address1, city, state, zip };

  const large = order(
    6,
    once(
      'chestnut-brown-5n',
      'gloss-caramel',
      'silk-mask',
      'cool-mask',
      'everyday-shampoo',
      'extra-tube',
      'color-cape',
    ),
  );
  // Index 5 is 'extra-tube', the sixth code above. Adding or moving a code before it would hide
  // another item.
  large.items[5]!.visible = false;

  const sameDay = order(14, once('rosewood-5r'));
  sameDay.shippingMethod.code = SAME_DAY_SHIPPING;

  // Both lie 21 days back, so the order falls on the day of its visit.
  const service = { ...unshipped(21, 'roots-package'), appointment_id: account.salonFile.visits[0]!.id };
  service.items[0]!.bundle_name = 'Roots Only';

  const reduced = order(35, once('scalp-mask', 'detangling-brush'));
  // The promotion needs the subtotal, so it can be worked out only once the order is placed. The
  // invoice is then brought in line with it: with a subtotal of 50 and a discount of 10, the tax
  // is worked out on 40 and the total is 40 plus that tax.
  reduced.promos = appliedTo(reduced.invoice.subtotal, [502]);
  const { subtotal } = reduced.invoice;
  const discount = reduced.promos[0]!.amount;
  const tax = taxOn(subtotal, subtotal - discount);
  Object.assign(reduced.invoice, { discount, tax, total: cents(subtotal - discount + tax) });

  account.orders = [
    pickUp,
    large,
    sameDay,
    service,
    reduced,
    unshipped(60, 'gift-card'),
    order(90, once('ts_cancel_fee', 'gloss-cocoa')),
    unshipped(400, 'plenivo_plus'),
  ];
}

export const orderPersonas: Persona[] = [
  {
    id: 1290,
    name: 'longtime',
    firstName: 'Lorna',
    lastName: 'Whitfield',
    about: 'years of orders of every kind, salon photos, and a quiz that she never finished',
    prepare(account, now) {
      const { profile, notifications } = account;
      Object.assign(profile, {
        phoneMobile: '+14155550142',
        birthday: '1978-03-01T00:00:00.000Z',
        formattedBirthday: '03/01/1978',
      });
      // Keeps the first two answers of a finished quiz, in the order of its keys.
      profile.quizAnswers.answers = Object.fromEntries(Object.entries(doneQuiz).slice(0, 2));
      account.shareTitle = 'SHARE THE LOVE';
      notifications.unshift({
        id: 'thanks',
        title: 'Thank you, Lorna',
        message: 'Another year of beautiful color together. We are glad to have you.',
        sentAt: now.toISOString(),
        expiresAt: noonIn(30, now),
      });
      giveVisits(account, now);
      giveOrders(account, now);
    },
  },
];
