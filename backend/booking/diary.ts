/*
 * Works out when a salon can take a visit. The constructor fixes the first bookable day, the quiet
 * weekdays and the starts already taken, so a visit booked afterwards shows only in a new Diary,
 * while the current time is read on each call. slotsOn lays out a day's slots and keeps the free
 * ones; describe and nextFreeDay both build on it.
 */
import type { BookingDayInfo } from '@/data/records/booking';
import type { TimeSlot } from '@/data/records/salon';

import { salonsAt } from '../salons/demo';
import {
  after,
  dayAfter,
  dayText,
  instantAt,
  NOON,
  salonDay,
  timeText,
  weekdayOf,
} from '../salons/salonTime';
import type { World } from '../server/world';
import type { Visit } from '../visits/demo';
import { LAST_START, OPENS, SLOT_MINUTES } from '../visits/demo';

const MONDAY = 1;
const SATURDAY = 6;
/** Cheaper visits, to fill quiet mornings. */
const QUIET_WEEKDAYS = [2, 3];
const ALWAYS_BUSY_SALON = 'coral-gables';
const SHORTEST_NOTICE = 30;

/**
 * The extra one keeps LAST_START itself in the list: opening at 540 with a last start of 600 and
 * slots of 30 would give 540, 570 and 600.
 */
const STARTS = Array.from(
  { length: (LAST_START - OPENS) / SLOT_MINUTES + 1 },
  (_, index) => OPENS + index * SLOT_MINUTES,
);

/** When one salon can take a customer. Days are numbers like 20270305. */
export class Diary {
  readonly quietWeekdays: number[];
  private readonly taken: number[];
  /** Never, for a salon that is closed or offers no services. */
  private readonly firstDay: number;

  constructor(
    private readonly world: World,
    private readonly salonId: number,
    /** A visit that is being changed: its time is free for the customer. */
    private readonly changed?: Visit,
  ) {
    const { code, active, isMiniBar, openingDate } = salonsAt(world.now()).find(
      ({ _id }) => _id === salonId,
    )!;
    this.quietWeekdays = code === ALWAYS_BUSY_SALON ? [] : QUIET_WEEKDAYS;
    // Infinity lies after every day, so slotsOn is always empty; 0 lies before every day, for a
    // salon without an opening date.
    this.firstDay = !active || isMiniBar ? Infinity : openingDate ? salonDay(openingDate) : 0;
    // Visits of all accounts count, not just the customer's own. They are kept as milliseconds
    // because includes would compare Date objects by identity.
    this.taken = world.accounts
      .flatMap(({ salonFile }) => salonFile.visits)
      .filter((visit) => visit.salonId === salonId && !visit.end)
      .map(({ startsAt }) => startsAt.getTime());
  }

  slotsOn(day: number): (TimeSlot & { startsAt: Date })[] {
    if (day < this.firstDay || weekdayOf(day) === MONDAY || this.isBookedOut(day)) return [];
    return STARTS.map((start, slotNum) => ({
      slotNum,
      time: timeText(start),
      endTime: timeText(start + SLOT_MINUTES),
      resourceId: 7,
      splitResourceId: null,
      splittable: false,
      match: 'full',
      isVariablePricingAvailable: this.isQuiet(day, timeText(start)),
      startsAt: instantAt(day, start),
    })).filter((slot) => this.isFree(slot, day));
  }

  isQuiet(day: number, time: unknown) {
    const isMorning = STARTS.some((start) => start < NOON && timeText(start) === time);
    return isMorning && this.quietWeekdays.includes(weekdayOf(day));
  }

  describe(day: number): BookingDayInfo {
    const timeSlots = this.slotsOn(day);
    const isWaitlisted =
      day >= this.firstDay && this.isBookedOut(day) && instantAt(day, OPENS) > this.world.now();
    return {
      day: new Date(dayText(day)),
      timeSlots,
      bookingStatus: timeSlots.length ? 'available' : isWaitlisted ? 'waitlistOnly' : 'unavailable',
      hasTRSVariablePricing: timeSlots.some(({ isVariablePricingAvailable }) => isVariablePricingAvailable),
    };
  }

  /**
   * A salon that never opens has to leave first, or the search would not end. Stepping needs
   * dayAfter, since 20270331 + 1 is no date.
   */
  nextFreeDay(from: number) {
    if (this.firstDay === Infinity) return undefined;
    let day = Math.max(from, this.firstDay);
    while (!this.slotsOn(day).length) day = dayAfter(day);
    return day;
  }

  /**
   * The changed visit's own start passes before the other checks, as it is among the taken times
   * and may be within the notice. For day 20270305 and salon 1 the sum leaves 2 when divided by 3,
   * so slots 1, 4, 7 and so on are taken.
   */
  private isFree({ startsAt, slotNum }: { startsAt: Date; slotNum: number }, day: number) {
    const time = startsAt.getTime();
    if (time === this.changed?.startsAt.getTime()) return true;
    // Some times are taken by customers nobody else hears of, always the same ones.
    const isTaken = (day + this.salonId + slotNum) % 3 === 0 || this.taken.includes(time);
    return !isTaken && startsAt > after(this.world.now(), SHORTEST_NOTICE);
  }

  /** Saturdays fill up early. */
  private isBookedOut(day: number) {
    // For an even salon id, Saturday 20270306 is booked out and 20270313 is not. The turns can
    // break at a month's end: 20270327 and 20270403 are both odd.
    return weekdayOf(day) === SATURDAY && (day + this.salonId) % 2 === 0;
  }
}
