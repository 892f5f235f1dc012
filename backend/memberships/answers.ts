/*
 * Answers the membership requests by finding the account's active membership of the tier concerned
 * and handing it to the functions in changes, which alter it in place. A missing membership or a
 * refused change is thrown as an ApiError, so nothing after it runs.
 */
import type { Account } from '../customers/accounts';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { settleOpenVisits } from '../visits/benefits';

import { cancelDowngrade, downgrade, pause, resume } from './changes';
import type { Tier } from './tiers';

const BANNERS: { tier: Tier; picture: string; deepLink: string }[] = [
  { tier: 'plus', picture: 'plus', deepLink: 'velmora://plenivo-plus' },
  { tier: 'proplus', picture: 'proPlus', deepLink: 'velmora://tressary/memberships/plenivo-pro-plus' },
];

/**
 * A canceled membership doesn't count here, even while its perks last, so its holder gets the 409
 * below and sees the upsell banner again.
 */
const held = ({ subscriptions }: Account, wanted: Tier) =>
  subscriptions.find(({ tier, status }) => tier === wanted && status === 'active');

export function membershipOf(account: Account, tier: Tier) {
  const membership = held(account, tier);
  if (!membership) throw new ApiError(409, 'NO_MEMBERSHIP', 'There is no membership to change.');
  return membership;
}

export const membershipAnswers: AnswersOf<'membership'> = {
  '/pauseMembership': ({ account, world, sent }) => {
    // A missing or unreadable count becomes NaN, which pause refuses just as it does 0 or 3.
    pause(membershipOf(account, 'proplus'), Number(sent.skipCycles), world.now());
    // Must follow the change, so that the visits are settled against the membership's new dates.
    settleOpenVisits(account);
  },
  '/unpauseMembership': ({ account, world }) => {
    resume(membershipOf(account, 'proplus'), world.now());
    settleOpenVisits(account);
  },
  '/downgradeColorPlus': ({ account }) => {
    downgrade(membershipOf(account, 'colorplus'));
    return true;
  },
  '/cancelPvProPlusDowngrade': ({ account }) => {
    cancelDowngrade(membershipOf(account, 'proplus'));
    return 'OK';
  },
  '/cancelColorPlusDowngrade': ({ account }) => {
    cancelDowngrade(membershipOf(account, 'colorplus'));
    return 'OK';
  },
  '/getMembershipUpsellBanners': ({ account }) => ({
    membershipUpsellBanners: BANNERS.filter(({ tier }) => !held(account, tier)).map(
      ({ picture, deepLink }) => ({
        imageUrl: `/site/pictures/upsell/${picture}.svg`,
        deepLink,
      }),
    ),
  }),
};
