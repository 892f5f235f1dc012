import type { AppointmentTotals } from '@/data/records/booking';

import type { Account } from '../customers/accounts';
import { salonDay, weekdayOf } from '../salons/salonTime';
import { cents, sumOf } from '../server/money';
import { bagOf } from '../shop/bag';
import { bagLines } from '../shop/pricing';
import { applied, MEMBER_PRICES, promotions, QUIET_MORNING, WEEKDAY_PROMOTIONS } from '../shop/promotions';

/** Holds the membership that is bought with a booking. */
export const MEMBERSHIP_BAG = 'evn';
const WEEKEND = [0, 6];

const bookingPromotions = [...promotions, ...WEEKDAY_PROMOTIONS];

/** Why a code doesn't hold for a visit on that day, if it doesn't. */
export function refusalOf(code: string, day: number) {
  if (!bookingPromotions.some((one) => one.code === code)) return `${code} is not valid for this service`;
  if (WEEKDAY_PROMOTIONS.some((one) => one.code === code) && WEEKEND.includes(weekdayOf(day))) {
    return `${code} is only valid on weekdays`;
  }
}

export const promotionsFor = (codes: string[], day: number) =>
  bookingPromotions.filter(({ code }) => codes.includes(code) && !refusalOf(code, day));

/** Perks rest during a pause, and end with the time that a canceled membership was paid for. */
function hasPerksOn({ profile, subscriptions }: Account, day: number) {
  const { pauseStart, dormantUntil, next = '' } = subscriptions.find(({ tier }) => tier === 'proplus') ?? {};
  const isPaused = pauseStart && salonDay(new Date(pauseStart)) <= day && day <= salonDay(new Date(next));
  const isOver = dormantUntil && salonDay(new Date(dormantUntil)) < day;
  return profile.isPlenivoProPlus && !isPaused && !isOver;
}

interface Priced {
  price: number;
  proPlusMemberPrice?: number | null;
}

/** Who buys the membership with her booking has its prices at once. */
export function memberSavingOn(account: Account, booked: Priced[], day: number) {
  const isMember = bagOf(account, MEMBERSHIP_BAG).lines.length > 0 || hasPerksOn(account, day);
  return isMember
    ? sumOf(booked.map(({ price, proPlusMemberPrice }) => price - (proPlusMemberPrice ?? price)))
    : 0;
}

/** Codes take nothing off the membership itself. */
export function bookingTotals(
  account: Account,
  booked: Priced[],
  codes: string[],
  day: number,
  isQuiet: boolean,
): AppointmentTotals {
  const memberships = bagLines(account, bagOf(account, MEMBERSHIP_BAG));
  const serviceTotal = sumOf(booked.map(({ price }) => price));
  const memberSaving = memberSavingOn(account, booked, day);
  const due = cents(serviceTotal - memberSaving);

  const perk = applied({ ...MEMBER_PRICES, amount: memberSaving }, serviceTotal);
  const saved = isQuiet ? applied(QUIET_MORNING, due) : undefined;
  const appliedPromos = [
    ...[perk, saved].flatMap((one) => (one?.amount ? [{ ...one, code: null, can_remove: 0 }] : [])),
    ...promotionsFor(codes, day).map((promotion) => applied(promotion, due)),
  ];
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
