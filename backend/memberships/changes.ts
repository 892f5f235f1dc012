import { ApiError } from '../server/answer';
import { noonIn } from '../server/days';
import type { Subscription } from '../subscriptions/demo';

export const MOST_PAUSED_CYCLES = 2;

export const isPaused = ({ pauseStart }: Subscription, now: Date) =>
  Boolean(pauseStart && new Date(pauseStart) <= now);

export const mayPause = ({ status, pending, noPauseUntil }: Subscription, now: Date) =>
  status === 'active' && !pending && !(noPauseUntil && new Date(noPauseUntil) > now);

/** A pause begins with the next billing date, and moves that to its end. */
export function pause(membership: Subscription, cycles: number, now: Date) {
  if (!Number.isInteger(cycles) || cycles < 1 || cycles > MOST_PAUSED_CYCLES) {
    throw new ApiError(400, 'INVALID_PAUSE', 'Please choose how long to pause.');
  }
  if (!mayPause(membership, now))
    throw new ApiError(409, 'NO_PAUSE', 'This membership can not be paused now.');
  membership.pending = 'pause';
  membership.pauseStart = membership.next;
  membership.next = noonIn(cycles * membership.frequency * 7, new Date(membership.next));
}

/** Who resumes during her pause is charged today, and next a cycle later. */
export function resume(membership: Subscription, now: Date) {
  if (!membership.pauseStart) return;
  membership.next = isPaused(membership, now) ? noonIn(membership.frequency * 7, now) : membership.pauseStart;
  membership.pending = membership.pauseStart = undefined;
}

/** Any other change takes the place of a pause. */
function announce(membership: Subscription, pending: Subscription['pending']) {
  membership.pending = pending;
  membership.pauseStart = undefined;
}

export const downgrade = (membership: Subscription) => announce(membership, 'downgrade');

export function cancelDowngrade(membership: Subscription) {
  if (membership.pending === 'downgrade') membership.pending = undefined;
}

/** Pro runs on until its last payment. The others end at once, and their perks last as long as they are paid for. */
export function cancel(membership: Subscription, now: Date) {
  if (membership.tier === 'pro') return announce(membership, 'cancelation');
  if (membership.tier === 'proplus') membership.dormantUntil = membership.pauseStart ?? membership.next;
  // A pause that hasn't begun no longer puts the billing date off.
  if (!isPaused(membership, now)) resume(membership, now);
  announce(membership, undefined);
  membership.status = 'canceled';
  membership.canceledAt = now.toISOString();
}
