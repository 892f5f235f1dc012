/*
 * Builds the records that describe a membership to the client, in an older form and in two newer
 * ones for Pro and Pro+. All of them draw on the tier table for perks, on the catalogue for prices
 * and on the subscription for dates and pending changes. Nothing here alters the account or the
 * table: perks that depend on the customer are copied first. Placeholders such as {0} are left in
 * the texts unfilled.
 */
import type { MembershipPerk } from '@/data/records/storedSubscription';

import type { Account } from '../customers/accounts';
import { waysToPay } from '../payments/demo';
import { product } from '../products/catalogue';
import { sumOf } from '../server/money';
import type { Subscription } from '../subscriptions/demo';

import { isPaused, mayPause, MOST_PAUSED_CYCLES } from './changes';
import { memberships, REWARDS_PERK } from './tiers';
import type { Tier } from './tiers';

/**
 * The tier table holds no prices, only the code under which the catalogue lists the membership.
 */
export const membershipPrice = (tier: Tier) => product(memberships[tier].code).price;

/**
 * The difference between the two full prices. Both forms show it, so they can't disagree.
 */
const upgradePrice = () => membershipPrice('proplus') - membershipPrice('pro');
/** Of the gift there is one: once it is taken, the perk that led to it says so. */
const perksOf = ({ freeGift, rewardSpend }: Account, tier: Tier): MembershipPerk[] =>
  memberships[tier].perks.map((perk) => {
    // Compared by identity, so the tier table has to list the REWARDS_PERK object itself. An equal
    // copy would show no balance.
    if (perk === REWARDS_PERK) return { ...perk, balance: rewardSpend };
    // The modal flag is the only thing that marks the gift perk. A perk without a button is never
    // treated as used.
    const isUsed = freeGift === 'taken' && perk.cta?.showFreePerkModal;
    // Spreading makes a copy, because the perk object is shared by every account with this tier.
    return isUsed ? { ...perk, cta: undefined, usedPerkCta: { title: 'Used' } } : perk;
  });
const perkTitles = (tier: Tier) => memberships[tier].perks.map(({ title }) => title);

/**
 * Only Color+ has a full offer, to Plus. Every other tier gets just the price of Pro, even Plus
 * and Pro themselves.
 */
const downgradeOffer = (tier: Tier) =>
  tier === 'colorplus'
    ? {
        subName: 'PLUS',
        subType: 'plenivo-plus',
        price: membershipPrice('plus'),
        modalTitle: 'Coloring less often?\nSwitch from Color+ to Plus.',
        modalSubtitle: 'Order your color when you need it, and keep your rewards with Plenivo Plus.',
        perks: perkTitles('plus'),
        validUntil:
          'Your switch to Plenivo Plus goes into effect with your next billing date, {0}. Until then, your Plenivo Color+ perks stay yours.',
      }
    : { price: membershipPrice('pro') };

/** What a membership has beyond any subscription, in the older form. */
export function membershipFields(account: Account, membership: Subscription, tier: Tier) {
  // Without a scheduled pause, pauseStart falls back to the next billing date, which is when a
  // pause would begin.
  const { next, status, pending, pauseStart = next, frequency, locationId, dormantUntil } = membership;
  // The savings are fixed demo figures per tier, not sums over the account's orders. For Pro+ the
  // total is 420 + 36 = 456.
  const { savings } = memberships[tier];
  // Sent twice, as perks and newPerks, except that Plus has an object with its end date under
  // perks.
  const perks = perksOf(account, tier);
  return {
    perks: tier === 'plus' ? { directMembershipData: { end_date: next } } : perks,
    newPerks: perks,
    membershipDetails: {
      isActive: status === 'active' || Boolean(dormantUntil),
      dormant: Boolean(dormantUntil),
      endDate: dormantUntil ?? next,
      totalUsedPerks: sumOf(savings.map(({ total }) => total)),
      totalEarnedCredit: account.creditsEarned,
      totalUsedCredit: account.creditsEarned - account.credits,
      perkDetails: savings.map((saving) => ({ ...saving, shortDisplayName: saving.name })),
    },
    loyalty: { balance_credit: account.credits, total_credit: account.creditsEarned },
    isGrandfathered: false,
    isPendingDowngrade: pending === 'downgrade',
    isPendingPause: pending === 'pause',
    downgradeData: downgradeOffer(tier),
    pauseData: { pauseStart, frequency, maxCyclePauseCount: MOST_PAUSED_CYCLES },
    upgradeData: { delta: upgradePrice() },
    locationId,
  };
}

/**
 * The order of the spread matters: a perk's own showFreePerkModal wins over the default false,
 * while the title comes last so that a missing one becomes an empty string. A perk without a
 * button keeps cta undefined.
 */
const perkRecord = ({ title, subtitle, cta, footer }: MembershipPerk) => ({
  title,
  subtitle,
  footer,
  cta: cta && { showFreePerkModal: false, ...cta, title: cta.title ?? '' },
});

/**
 * The tier is passed separately from the membership because proDetails describes Pro even when the
 * membership is still Pro+.
 */
function sharedDetails(account: Account, membership: Subscription, tier: Tier) {
  // A canceled Pro stays active with a pending "cancelation", so reactivate has to look at both
  // status and pending.
  const { id, next, status, pending, paymentProfileId } = membership;
  // May find nothing, for instance when an order paid without a method stored the id 0. The card
  // fields are then empty strings. A method with no ccType, such as Apple Pay, shows its
  // displayName as the brand.
  const method = waysToPay(account).find((one) => one.paymentProfileId === paymentProfileId);
  return {
    id,
    perks: perksOf(account, tier).map(perkRecord),
    billingInfo: {
      paymentProfileId,
      isChangePaymentProfileAvailable: status === 'active',
      cardBrand: method?.ccType ?? method?.displayName ?? '',
      cardLastDigits: method?.ccNum ?? '',
      paymentGateway: method?.paymentGateway ?? '',
      nextBillingDate: next,
    },
    reactivate: { isAvailable: status !== 'active' || pending === 'cancelation' },
  };
}

/** The newer form. It also shows what a Pro+ member is switching to, who has nothing to upgrade. */
export const proDetails = (account: Account, membership: Subscription) => ({
  ...sharedDetails(account, membership, 'pro'),
  type: 'plenivoPro' as const,
  locationId: membership.locationId ?? 0,
  pvProPlusUpgrade: {
    isAvailable: membership.tier === 'pro' && membership.status === 'active',
    price: upgradePrice(),
    currentMembershipPrice: membershipPrice('pro'),
  },
});

/**
 * Describes Pro+ together with its pause and downgrade. A downgrade is offered to an active member
 * with nothing pending, or with a pause that has already begun; a pause still to come blocks it.
 */
export function proPlusDetails(account: Account, membership: Subscription, now: Date) {
  // During a pause, next is the day it ends. With a frequency of 4, a pause of two cycles set when
  // March 23 was next gives startsAt March 23 and endsAt May 18.
  const { next, status, pending, pauseStart = next, frequency, noPauseUntil } = membership;
  // Asks the membership itself, not the pauseStart above, whose fallback could make a billing date
  // look like a pause. Since pending stays "pause" after the pause begins, this value is also what
  // tells isPending from isPaused.
  const isResting = isPaused(membership, now);
  return {
    ...sharedDetails(account, membership, 'proplus'),
    type: 'plenivoProPlus' as const,
    expiresAt: next,
    downgrade:
      status === 'active' && (!pending || isResting)
        ? {
            isAvailable: true as const,
            isPending: false,
            pvProPlusPrice: membershipPrice('proplus'),
            pvProPrice: membershipPrice('pro'),
            confirmationBottomSheet: {
              title: 'Switch to Plenivo Pro?',
              subtitle: 'From your next billing date you pay ${0} every 4 weeks.',
              perks: perkTitles('pro'),
              ctaTitle: 'Switch to Pro',
              ctaSubtitle: '${0} monthly',
            },
          }
        : { isAvailable: false as const, isPending: pending === 'downgrade' },
    pause: {
      isPending: pending === 'pause' && !isResting,
      isPaused: isResting,
      isAvailable: mayPause(membership, now),
      nextAvailablePause: noPauseUntil,
      startsAt: pauseStart,
      endsAt: next,
      bulletPoints: [
        'You can pause for one or two billing cycles.',
        'Your perks rest while you pause.',
        'Your membership resumes by itself.',
      ],
      topText: '',
      bottomText: '',
      dashboardBoxText: isResting ? 'Your pause began on {0}. Your membership resumes by itself on {1}.' : '',
      frequency,
      maxCyclePauseCount: MOST_PAUSED_CYCLES,
    },
  };
}
