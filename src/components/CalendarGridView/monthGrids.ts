import { eachDayOfInterval, eachMonthOfInterval, endOfMonth } from 'date-fns';

import { formatDate } from '@/text/dates';

export const DAYS_IN_WEEK = 7;

/** The weeks of a month, Sunday first; places before its first day are empty. */
type MonthGrid = (Date | undefined)[][];

function daysToGrid(firstDay: Date): MonthGrid {
  const places = [
    ...Array<undefined>(firstDay.getDay()).fill(undefined),
    ...eachDayOfInterval({ start: firstDay, end: endOfMonth(firstDay) }),
  ];
  return Array.from({ length: Math.ceil(places.length / DAYS_IN_WEEK) }, (_, week) =>
    places.slice(week * DAYS_IN_WEEK, (week + 1) * DAYS_IN_WEEK),
  );
}

/** One section of a list for each month from that of the first day to that of the last. */
export const getMonthDaysSections = (startDay: Date, endDay: Date) =>
  eachMonthOfInterval({ start: startDay, end: endDay }).map((month) => {
    const title = formatDate(month, 'CALENDAR_MONTH_FORMAT');
    return { key: title, title, data: [daysToGrid(month)] };
  });
