import type { AppointmentSlice } from '@/data/store/slices/appointment';
import { readDate } from '@/text/dates';

const WINDOW_MS = 30 * 60_000;

/** Which appointment has begun within the last half hour, and how long it is until that may change. */
export function happeningNow(
  { upcoming, noToastApptIds }: Pick<AppointmentSlice, 'upcoming' | 'noToastApptIds'>,
  now: number,
): { appointmentId?: number; changesInMs?: number } {
  const [next] = upcoming
    .map(({ _id, startAt }) => ({ _id, start: readDate(startAt).getTime() }))
    .filter(({ _id, start }) => !noToastApptIds.includes(_id) && start + WINDOW_MS > now)
    .sort((one, other) => one.start - other.start);
  if (!next) return {};
  if (next.start > now) return { changesInMs: next.start - now };
  return { appointmentId: next._id, changesInMs: next.start + WINDOW_MS - now };
}
