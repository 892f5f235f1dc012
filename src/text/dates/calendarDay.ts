import { formatDate, type DateFormat } from './dateFormats';
import type { DateInput } from './readDate';

const DAY_DIGITS = /^\D*(\d{4})\D*(\d{2})\D*(\d{2})/;

/**
 * The local midnight of the day whose digits come first: 20250307, "20250307", "2025-03-07" and
 * "2025-03-07T23:30:00Z" are all 7 March, wherever the phone is.
 */
export function fromCalDate(day: string | number): Date {
  const [, year, month, dayOfMonth] = DAY_DIGITS.exec(String(day))?.map(Number) ?? [];
  if (!year || !month || !dayOfMonth) return new Date(NaN);
  const date = new Date(year, month - 1, dayOfMonth);
  return date.getMonth() === month - 1 ? date : new Date(NaN);
}

/** For days that the back end sends with a time and zone that mean nothing. */
export const formatDay = (day: DateInput, name: DateFormat) =>
  formatDate(typeof day === 'string' || typeof day === 'number' ? fromCalDate(day) : day, name);

/** The day as the back end takes it: "20250307". */
export const toCalDate = (date: Date) => formatDate(date, 'STANDARD_DATE_FORMAT');
