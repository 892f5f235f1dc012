import type { Reservation } from '@/data/records/appointment';
import { getDiffInMinutes } from '@/text/dates';

export const MINUTES_EARLY = 15;
const MINUTES_LATE = 10;

export type CheckInVerdict =
  { kind: 'notFound' | 'multiple' | 'tooEarly' | 'open' } | { kind: 'tooLate'; minutesAgo: number };

/** Whether somebody with these appointments of today may check in now. One without a start may. */
export function judgeCheckIn(appointments: Pick<Reservation, 'startsAt'>[] = []): CheckInVerdict {
  const [first, second] = appointments;
  if (!first) return { kind: 'notFound' };
  if (second) return { kind: 'multiple' };
  const minutesToStart = first.startsAt ? getDiffInMinutes(first.startsAt, new Date()) : 0;
  if (minutesToStart > MINUTES_EARLY) return { kind: 'tooEarly' };
  if (minutesToStart < -MINUTES_LATE) return { kind: 'tooLate', minutesAgo: -minutesToStart };
  return { kind: 'open' };
}
