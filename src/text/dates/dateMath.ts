import { addDays, differenceInMilliseconds, eachDayOfInterval, getISODay, startOfDay } from 'date-fns';

import { formatDay } from './calendarDay';
import { readDate, type DateInput } from './readDate';

/** Days that the calendar greys out, by "2025-03-07". */
export type DisabledDays = Record<string, { disabled: true }>;

export const getCalendarDisabledDates = (dates?: DateInput[] | null): DisabledDays =>
  Object.fromEntries(
    (dates ?? []).map((date) => [formatDay(date, 'CALENDAR_DAY_FORMAT'), { disabled: true }]),
  );

/** Greys out weekdays (Monday 1 to Sunday 7) from the first day to the last. */
export function getCalendarDisabledDays(firstDay: DateInput, lastDay: DateInput, weekdays: number[]) {
  const start = startOfDay(readDate(firstDay));
  const end = startOfDay(readDate(lastDay));
  if (!weekdays.length || !(start <= end)) return {};
  return getCalendarDisabledDates(
    eachDayOfInterval({ start, end }).filter((day) => weekdays.includes(getISODay(day))),
  );
}

/** Counts today as the first day: 1 is now, 30 is in 29 days. */
export const getDateByDaysFromToday = (days: number) => addDays(new Date(), days - 1);

/** From b to a, to the nearest minute. */
export const getDiffInMinutes = (a: DateInput, b: DateInput) =>
  Math.round(differenceInMilliseconds(readDate(a), readDate(b)) / 60_000);

type Inclusivity = '()' | '[]' | '(]' | '[)';

/** Whether the date lies between the two; a square bracket lets the limit itself in. */
export function isBetween(
  date: DateInput,
  start: DateInput,
  end: DateInput,
  inclusivity: Inclusivity = '()',
) {
  if (!['()', '[]', '(]', '[)'].includes(inclusivity)) {
    throw new Error('Inclusivity parameter must be one of (), [], (], [)');
  }
  const [at, from, to] = [date, start, end].map((value) => readDate(value).getTime()) as [
    number,
    number,
    number,
  ];
  return (inclusivity[0] === '[' ? at >= from : at > from) && (inclusivity[1] === ']' ? at <= to : at < to);
}
