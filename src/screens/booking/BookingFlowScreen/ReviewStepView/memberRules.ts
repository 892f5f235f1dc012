import { startOfDay } from 'date-fns';

import type { PlenivoProPlusDetails } from '@/data/records/subscription';
import { isBetween } from '@/text/dates';

interface UsageWindow {
  lastUsed?: Date | null;
  windows?: { start: Date; end: Date }[];
}

/** Whether the one roots service of the period that holds the day has been had. */
export function isRootsPerkRedeemed({ lastUsed, windows }: UsageWindow = {}, day: Date) {
  const window = windows?.find(({ start, end }) => isBetween(day, start, end));
  return Boolean(window && lastUsed && isBetween(lastUsed, window.start, window.end));
}

type Pause = Pick<PlenivoProPlusDetails['pause'], 'isPending' | 'isPaused' | 'startsAt' | 'endsAt'>;

/** The first and the last day of a pause count whole. */
export const isPausedOn = (pause: Pause | undefined, day: Date) =>
  Boolean(pause?.isPending || pause?.isPaused) &&
  isBetween(startOfDay(day), startOfDay(pause!.startsAt), startOfDay(pause!.endsAt), '[]');
