import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { SubscriptionDetails } from '@/data/records/subscription';
import { MembershipUpsellBanners } from '@/data/records/subscription';

import { freshAnswers } from './queryCache';
import { typedMutation, typedQuery } from './typedQuery';

const { membership, subscription } = operations;
const CHANGES_DETAILS = { renews: [subscription.getSubscriptionDetails], leavingWaits: true } as const;

/** Whether a pause is booked or running; undefined for a record that doesn't tell. */
function hasPause(details: SubscriptionDetails): boolean | undefined {
  if (details.type === 'subscriptionLegacy') return details.subscription?.isPendingPause;
  return 'pause' in details ? details.pause.isPending || details.pause.isPaused : undefined;
}

const changesPause = (wanted: boolean) => ({
  ...CHANGES_DETAILS,
  wasIgnored() {
    const pauses = freshAnswers<SubscriptionDetails>(subscription.getSubscriptionDetails).map(hasPause);
    return pauses.includes(!wanted) && !pauses.includes(wanted);
  },
});

export const usePauseMembership = typedMutation(membership.pauseMembership, z.unknown(), changesPause(true));
export const useUnpauseMembership = typedMutation(
  membership.unpauseMembership,
  z.unknown(),
  changesPause(false),
);
export const useDowngradeColorPlus = typedMutation(
  membership.downgradeColorPlus,
  z.boolean(),
  CHANGES_DETAILS,
);
export const useCancelPlenivoProPlusDowngrade = typedMutation(
  membership.cancelPlenivoProPlusDowngrade,
  z.string().nullish(),
  CHANGES_DETAILS,
);
export const useCancelPlenivoColorPlusDowngrade = typedMutation(
  membership.cancelPlenivoColorPlusDowngrade,
  z.string().nullish(),
  CHANGES_DETAILS,
);

export const useMembershipUpsellBanners = typedQuery(
  membership.getMembershipUpsellBanners,
  MembershipUpsellBanners,
);
