import type { Account } from '../customers/accounts';
import { DAY } from '../salons/salonTime';
import { noonIn } from '../server/days';
import type { Subscription } from '../subscriptions/demo';

/** A Pro member has one roots service in each period. They are counted from her next billing date. */
const PERIOD_DAYS = 6 * 7;

const periodOf = ({ next }: Subscription, instant: Date) =>
  Math.floor((instant.getTime() - Date.parse(next)) / (PERIOD_DAYS * DAY));

const usesOf = ({ salonFile }: Account) =>
  salonFile.visits.flatMap(({ benefits, end, startsAt }) =>
    benefits?.isRootsPerk && end !== 'CANCELLED' ? startsAt : [],
  );

export const isRootsPerkDue = (account: Account, membership: Subscription, at: Date) =>
  !usesOf(account).some((use) => periodOf(membership, use) === periodOf(membership, at));

/** The present period and the next, and when she last had the service. */
export function rootsPerkUse(account: Account, membership: Subscription | undefined, now: Date) {
  if (!membership) return { windows: [] };
  const startOf = (period: number) => noonIn(period * PERIOD_DAYS, new Date(membership.next));
  return {
    lastUsed: usesOf(account)
      .filter((use) => use <= now)
      .sort((one, other) => one.getTime() - other.getTime())
      .at(-1),
    windows: [-1, 0].map((period) => ({ start: startOf(period), end: startOf(period + 1) })),
  };
}
