/** All demo salons keep the time of New York. Their visits begin early enough that it is the same day in Berlin. */
const clock = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/New_York',
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
});

const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
/** In minutes. */
export const NOON = 12 * 60;

/** What the salons' clocks show, written down as if it were UTC. */
function wallClock(instant: Date) {
  const parts = Object.fromEntries(clock.formatToParts(instant).map(({ type, value }) => [type, +value]));
  return new Date(Date.UTC(parts.year!, parts.month! - 1, parts.day, parts.hour, parts.minute));
}

const digits = (date: Date) => Number(date.toISOString().slice(0, 10).replaceAll('-', ''));
const utcDay = (day: number) =>
  Date.UTC(Math.floor(day / 10_000), (Math.floor(day / 100) % 100) - 1, day % 100);

/** A salon day as the number yyyyMMdd. */
export const salonDay = (instant: Date) => digits(wallClock(instant));
export const dayAfter = (day: number, days = 1) => digits(new Date(utcDay(day) + days * DAY));
export const weekdayOf = (day: number) => new Date(utcDay(day)).getUTCDay();
/** Noon UTC is the same day wherever the app runs; midnight or a bare day is not. */
export const dayText = (day: number) => new Date(utcDay(day) + 12 * HOUR).toISOString();

export function minutesIntoDay(instant: Date) {
  const time = wallClock(instant);
  return time.getUTCHours() * 60 + time.getUTCMinutes();
}

/** The moment when the salons' clocks show that many minutes after midnight. */
export function instantAt(day: number, minutes: number) {
  const asUtc = utcDay(day) + minutes * MINUTE;
  return new Date(asUtc + (asUtc - wallClock(new Date(asUtc)).getTime()));
}

export const after = (instant: Date, minutes: number) => new Date(instant.getTime() + minutes * MINUTE);

/** 630 as "10:30 am". */
export function timeText(minutes: number) {
  const hours = Math.floor(minutes / 60) % 24;
  return `${hours % 12 || 12}:${String(minutes % 60).padStart(2, '0')} ${hours < 12 ? 'am' : 'pm'}`;
}
