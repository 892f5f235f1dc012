import { strings } from '@/text/strings';

import { formatDay } from './calendarDay';
import { formatDate, type DateFormat } from './dateFormats';
import { readDate, type DateInput } from './readDate';

const shownAs = (name: DateFormat) => (date: DateInput) => formatDate(date, name);

export const appointmentDayFormat = shownAs('DAY_MONTH_FORMAT');
export const pastAppointmentDateFormatter = shownAs('APPOINTMENT_DATE_FORMAT');
export const upcomingAppointmentCardFormat = shownAs('SEE_MY_COLOR_DATE_FORMAT');
export const upcomingAppointmentTimeFormatter = shownAs('TIME_FORMAT');

const dayShownAs = (name: DateFormat) => (day: DateInput) => formatDay(day, name);

export const pendingCancelationFormatter = dayShownAs('MONTH_DAY_YEAR_NUMBER_FORMAT');
export const appointmentDetailFormatter = dayShownAs('APPOINTMENT_DETAILS_FORMAT');
export const nextBillingDateFormatter = dayShownAs('NEXT_BILLING_DATE_FORMAT');
export const seeMyColorDateFormat = dayShownAs('SEE_MY_COLOR_DATE_FORMAT');

export function smsAppointmentFormatter(date: DateInput, time?: string | null) {
  const day = formatDate(date, 'MONTH_DAY_NUMBER_FORMAT');
  return `${day} at ${time ? time.toUpperCase() : formatDate(date, 'TIME_FORMAT_W_ZERO_UPPER')}`;
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How far away an appointment is, as a title. `day` is its start on the clock by which it is told. */
export function nextAppointmentDateFormatter(start: DateInput, end?: DateInput, day = start) {
  const now = Date.now();
  const startsAt = readDate(start).getTime();
  const wait = startsAt - now;
  if (wait >= DAY) return `ON ${formatDate(day, 'APPOINTMENT_DATE_FORMAT')}`;
  if (wait >= HOUR) return `IN ${Math.floor(wait / HOUR)} HOURS`;
  if (wait >= MINUTE) return `IN ${Math.floor(wait / MINUTE)} MINUTES`;
  const isRunning = startsAt < now && now < readDate(end).getTime();
  return isRunning ? strings.TRESSARY_SCREEN.happeningNowLabel : '';
}

/** "Mar 07 - 12", or "Feb 28 - Mar 03" over the end of a month. */
export function formatDateRange(start: DateInput, end: DateInput) {
  const [from, to] = [start, end].map((date) => formatDate(date, 'MONTH_FULL_DAY_FORMAT')) as [
    string,
    string,
  ];
  if (!from || !to) return from || to;
  const sameMonth = from.slice(0, 3) === to.slice(0, 3);
  return `${from} - ${sameMonth ? to.slice(4) : to}`;
}

/** Writes the slashes of a birthday while it is typed: "03151" becomes "03/15/1". */
export function birthdayFormatter(text?: string | null) {
  const digits = (text ?? '').replace(/\D/g, '').slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter(Boolean).join('/');
}
