/*
 * Works out when a salon can be booked, by arithmetic on the day and the salon id instead of
 * stored bookings, so the same question at the same moment gets the same answer. freeSlots is the
 * base: dayInfo sums up its result for a calendar, and nextFreeDay calls it day after day.
 */
import type { BookingDayInfo } from '@/data/records/booking';
import type { TimeSlot } from '@/data/records/salon';

import { after, dayAfter, dayText, instantAt, timeText, weekdayOf } from './salonTime';
import { LAST_START, OPENS, SLOT_MINUTES } from './visits';

const MONDAY = 1;
const SATURDAY = 6;
/** Cheaper visits, to fill quiet mornings. */
export const QUIET_WEEKDAYS = [2, 3];
/**
 * In minutes from midnight, like the start of each slot.
 */
const NOON = 12 * 60;

/** The free times of a salon on a day. Some are taken, always the same ones. */
export function freeSlots(day: number, salonId: number, now: Date): TimeSlot[] {
  if (weekdayOf(day) === MONDAY || isBookedOut(day, salonId)) return [];
  // The 1 includes LAST_START itself: from 600 to 660 in steps of 30 there are three starts, 600,
  // 630 and 660.
  const starts = Array.from(
    { length: (LAST_START - OPENS) / SLOT_MINUTES + 1 },
    (_, index) => OPENS + index * SLOT_MINUTES,
  );
  // Slots are numbered before the filter, so free ones keep their number and leave gaps. A slot is
  // taken when day, salon and number add up to a multiple of 3: if day and salon make 10, slots 2,
  // 5 and 8 go.
  return starts
    .map((start, slotNum) => ({
      start,
      slot: {
        slotNum,
        time: timeText(start),
        endTime: timeText(start + SLOT_MINUTES),
        resourceId: 7,
        splitResourceId: null,
        splittable: false,
        match: 'full',
        isVariablePricingAvailable: QUIET_WEEKDAYS.includes(weekdayOf(day)) && start < NOON,
      },
    }))
    .filter(
      ({ start, slot }) => (day + salonId + slot.slotNum) % 3 > 0 && instantAt(day, start) > after(now, 30),
    )
    .map(({ slot }) => slot);
}

/** Saturdays fill up early. */
const isBookedOut = (day: number, salonId: number) =>
  weekdayOf(day) === SATURDAY && (day + salonId) % 2 === 0;

export function dayInfo(day: number, salonId: number, now: Date): BookingDayInfo {
  const timeSlots = freeSlots(day, salonId, now);
  // Keeps the waitlist to full Saturdays that have yet to open; afterwards they are merely
  // unavailable.
  const isFuture = instantAt(day, OPENS) > now;
  return {
    day: new Date(dayText(day)),
    timeSlots,
    bookingStatus: timeSlots.length
      ? 'available'
      : isFuture && isBookedOut(day, salonId)
        ? 'waitlistOnly'
        : 'unavailable',
    hasTRSVariablePricing: timeSlots.some(({ isVariablePricingAvailable }) => isVariablePricingAvailable),
  };
}

export function nextFreeDay(day: number, salonId: number, now: Date) {
  let next = day;
  // Starts with the given day, which is returned itself if it has a free time.
  while (!freeSlots(next, salonId, now).length) next = dayAfter(next);
  return next;
}
