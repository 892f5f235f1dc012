import { addDays, isSameMonth, max, startOfDay, startOfToday } from 'date-fns';

import { formatDate } from '@/text/dates';

// A week is seven days from whatever day it was started on, and is named by that day.
const DAYS = 7;

export const daysOfWeek = (start: Date) =>
  Array.from({ length: DAYS }, (_, day) => addDays(startOfDay(start), day));

export const lastDayOfWeek = (start: Date) => addDays(startOfDay(start), DAYS - 1);

export const getNextWeek = (start: Date) => addDays(startOfDay(start), DAYS);

/** Never before today, even where it then overlaps this one. */
export const getPreviousWeek = (start: Date) => max([addDays(startOfDay(start), -DAYS), startOfToday()]);

export const hasPreviousWeek = (start: Date) => startOfDay(start) > startOfToday();

/** "Dec 20 - 26", or "Dec 27 - Jan 2". */
export function weekTitle(start: Date) {
  const end = lastDayOfWeek(start);
  const last = formatDate(end, isSameMonth(start, end) ? 'DAY_OF_MONTH_NUMBER_FORMAT' : 'MONTH_DAY_FORMAT');
  return `${formatDate(start, 'MONTH_DAY_FORMAT')} - ${last}`;
}
