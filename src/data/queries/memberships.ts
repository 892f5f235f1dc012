import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { MembershipUpsellBanners } from '@/data/records/subscription';

import { typedMutation, typedQuery } from './typedQuery';

const { membership, subscription } = operations;
const CHANGES_DETAILS = { renews: [subscription.getSubscriptionDetails] };

export const usePauseMembership = typedMutation(membership.pauseMembership, z.unknown(), CHANGES_DETAILS);
export const useUnpauseMembership = typedMutation(membership.unpauseMembership, z.unknown(), CHANGES_DETAILS);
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
