/*
 * Describes the calls that pause, resume or downgrade a membership, take a downgrade back, and
 * fetch upsell banners.
 */
import type { MembershipUpsellBanners } from '@/data/records/subscription';

import { get, gives, post, sends, sendsNothing } from '../operation';

/**
 * A plain string, so the compiler does not catch a misspelled type.
 */
interface OfMembership {
  membershipType: string;
}

/**
 * Both cancel calls have keys that differ from their paths, and they answer with text, where
 * downgradeColorPlus answers with a boolean.
 */
export const membershipOperations = {
  pauseMembership: post('/pauseMembership', sends<OfMembership & { skipCycles: number }>, gives<void>),
  unpauseMembership: post('/unpauseMembership', sends<OfMembership>, gives<void>),
  downgradeColorPlus: post('/downgradeColorPlus', sendsNothing, gives<boolean>),
  cancelPlenivoProPlusDowngrade: post('/cancelPvProPlusDowngrade', sendsNothing, gives<string>),
  cancelPlenivoColorPlusDowngrade: post('/cancelColorPlusDowngrade', sendsNothing, gives<string>),
  getMembershipUpsellBanners: get(
    '/getMembershipUpsellBanners',
    sendsNothing,
    gives<MembershipUpsellBanners>,
  ),
};
