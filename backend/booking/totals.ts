/*
 * Prices a booking together with a membership bought along with it, and decides which promotion
 * codes hold on the day. bookingTotals takes the member's benefits off first, then works out the
 * quiet-morning discount and the codes from what is left. Codes that refusalOf turns down come
 * back as promoErrors instead of stopping the calculation.
 */
import type { AppointmentTotals } from '@/data/records/booking';

import type { Account } from '../customers/accounts';
import { weekdayOf } from '../salons/salonTime';
import { cents, sumOf } from '../server/money';
import { bagOf } from '../shop/bag';
import { bagLines } from '../shop/pricing';
import { applied, promotions, QUIET_MORNING, WEEKDAY_PROMOTIONS } from '../shop/promotions';
import { benefitLines, benefitsOn, partsOf } from '../visits/benefits';
import type { Visit } from '../visits/demo';

/** Holds the membership that is bought with a booking. */
export const MEMBERSHIP_BAG = 'evn';
const WEEKEND = [0, 6];

const bookingPromotions = [...promotions, ...WEEKDAY_PROMOTIONS];

/** Why a code doesn't hold for a visit on that day, if it doesn't. */
export function refusalOf(code: string, day: number) {
  // The unknown code is ruled out first, so the weekday message is given only for a code that
  // exists. Undefined means that the code holds.
  if (!bookingPromotions.some((one) => one.code === code)) return `${code} is not valid for this service`;
  if (WEEKDAY_PROMOTIONS.some((one) => one.code === code) && WEEKEND.includes(weekdayOf(day))) {
    return `${code} is only valid on weekdays`;
  }
}

/**
 * Filtering the promotions rather than the codes applies a promotion once even if its code is sent
 * twice.
 */
export const promotionsFor = (codes: string[], day: number) =>
  bookingPromotions.filter(({ code }) => codes.includes(code) && !refusalOf(code, day));

/** Codes take nothing off the membership itself. */
export function bookingTotals(
  account: Account,
  booked: Pick<Visit, 'serviceId' | 'addOnIds'>,
  codes: string[],
  day: number,
  isQuiet: boolean,
): AppointmentTotals {
  const memberships = bagLines(account, bagOf(account, MEMBERSHIP_BAG));
  const serviceTotal = sumOf(partsOf(booked).map(({ price }) => price));
  const benefits = benefitLines(benefitsOn(account, day, booked));
  const due = cents(serviceTotal - sumOf(benefits.map(({ amount }) => amount)));

  // Each promotion is worked out from the same due amount, not from what the one before it left.
  // With a service of 100 and benefits of 20, all of them start from 80.
  const appliedPromos = [
    ...benefits,
    ...(isQuiet && due ? [{ ...applied(QUIET_MORNING, due), code: null, can_remove: 0 }] : []),
    ...promotionsFor(codes, day).map((promotion) => applied(promotion, due)),
  ];
  // Promotions that add up to 110 on a service of 100 count as 100, so a membership of 50 in the
  // bag still leaves 50 to pay.
  const discount = Math.min(serviceTotal, sumOf(appliedPromos.map(({ amount }) => amount)));
  const displaySubtotal = sumOf([serviceTotal, ...memberships.map(({ price }) => price)]);
  const grandTotal = cents(displaySubtotal - discount);
  return {
    appliedPromos,
    bookingMessages: [],
    promoErrors: codes
      .map((code) => ({ code, message: refusalOf(code, day) }))
      .filter(({ message }) => message),
    totals: {
      serviceTotal,
      displaySubtotal,
      discount,
      grandTotal,
      totalAfterPayment: grandTotal,
      credits: 0,
      creditsBalance: account.credits,
      tip: 0,
      variableDiscountAmount: 0,
    },
  };
}
