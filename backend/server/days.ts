const DAY_MS = 24 * 60 * 60 * 1000;

/**
 * A day from now, as a date text. Noon UTC is the same day in New York and in Berlin; midnight or a bare day is not.
 */
export function noonIn(days: number, now: Date) {
  return `${new Date(now.getTime() + days * DAY_MS).toISOString().slice(0, 10)}T12:00:00Z`;
}
