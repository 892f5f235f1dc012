import { readDate, type DateInput } from './readDate';

const CLOCK_TIME = /^(\d{1,2}):(\d{2}) ?([ap])m$/i;
const HALF_A_DAY = 12 * 60;

/**
 * Day and time of a visit as the salon's own clock shows them, wherever the phone is. Records name no time zone, but the
 * moment and the time that the salon gives for it ("4:30 pm") tell how far its clock is from Greenwich.
 */
export function onSalonClock(moment: DateInput, startTime?: string | null): Date {
  const date = readDate(moment);
  const [, hours, minutes, half] = CLOCK_TIME.exec(startTime?.trim() ?? '') ?? [];
  if (!half) return date;
  const there = (Number(hours) % 12) * 60 + Number(minutes) + (half.toLowerCase() === 'p' ? HALF_A_DAY : 0);
  const inGreenwich = date.getUTCHours() * 60 + date.getUTCMinutes();
  // The shorter way round: a salon's clock is never half a day off.
  const shift = ((there - inGreenwich + 3 * HALF_A_DAY) % (2 * HALF_A_DAY)) - HALF_A_DAY;
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate(), 0, inGreenwich + shift);
}
