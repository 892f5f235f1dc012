/*
 * Sets out a sample call for each membership request: the account that makes it, what it sends
 * and, where an answer is expected, the schema that it has to fit.
 */
import { z } from 'zod';

import { MembershipUpsellBanners } from '@/data/records/subscription';

import type { CasesOf } from '../server/case';

/**
 * Shared by both pause calls.
 */
const membershipType = 'plenivoProPlus';

export const membershipCases: CasesOf<'membership'> = {
  pauseMembership: { as: 'proplus', sends: { membershipType, skipCycles: 2 } },
  unpauseMembership: { as: 'pausing', sends: { membershipType } },
  downgradeColorPlus: { as: 'colorplus', gives: z.boolean() },
  cancelPlenivoProPlusDowngrade: { as: 'switching', gives: z.string() },
  cancelPlenivoColorPlusDowngrade: { as: 'colorplus', gives: z.string() },
  getMembershipUpsellBanners: { as: 'new', gives: MembershipUpsellBanners },
};
