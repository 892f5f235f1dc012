import { parseISO } from 'date-fns';

/** A date, an ISO text or milliseconds. */
export type DateInput = Date | string | number | null | undefined;

/** Unlike `new Date`, takes a text without a time for a day here, not for midnight in Greenwich. */
export function readDate(value: DateInput): Date {
  if (value instanceof Date) return value;
  return typeof value === 'string' ? parseISO(value) : new Date(value ?? NaN);
}
