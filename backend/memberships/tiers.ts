/*
 * Holds the fixed facts of the four memberships: catalogue code, link code, perks and demo
 * savings. Other modules look a tier up here to get its price, perks or records, and tierOf goes
 * the opposite way, from a product code to its tier. The perk objects are shared between accounts,
 * so whoever needs a customer's own version has to copy them.
 */
import type { MembershipPerk } from '@/data/records/storedSubscription';

import { REWARD } from '../dashboard/rewards';

/**
 * Adding a tier here makes the compiler demand an entry in memberships, which in turn lets tierOf
 * find it.
 */
export type Tier = 'plus' | 'pro' | 'proplus' | 'colorplus';

/**
 * The code links a tier to its product, both for its price and for recognizing it in a bag. No two
 * tiers may share one, since tierOf stops at the first match.
 */
interface Membership {
  /** In the catalogue. */
  code: string;
  /** As links name it. */
  linkCode: string;
  /**
   * Shown in this order. An entry without cta has no button.
   */
  perks: MembershipPerk[];
  /** What it has saved so far, by the id of each perk. */
  savings: { id: number | string; name: string; total: number }[];
}

/**
 * One object serves several perks, so changing it would change them all.
 */
const SHOP = { title: 'Shop now', deepLink: '/shop' };
/**
 * The first Pro perk needs an extra event and therefore spreads this into a new object, leaving
 * the other perks' button without it.
 */
const BOOK = { title: 'Book now', deepLink: '/tressary/booking' };

/** Shows each member how far her next reward is. */
export const REWARDS_PERK: MembershipPerk = {
  title: 'Rewards',
  subtitle: `Earn $${REWARD.creditReward} for every $${REWARD.spendTarget} that you spend`,
};
/**
 * The flag does more than open the modal: perksOf uses it to find the perk to mark as used once
 * the gift is taken. Leave it off any perk that isn't the free gift.
 */
const FREE_PERK = { title: 'Choose yours', showFreePerkModal: true };

/**
 * The savings are summed into the total that the dashboard record shows, so for Plus it is 20 + 18
 * + 20.85 = 58.85. Both lists that contain REWARDS_PERK refer to the same object, which perksOf
 * recognizes by identity to add the customer's balance.
 */
export const memberships: Record<Tier, Membership> = {
  plus: {
    code: 'plenivo_plus',
    linkCode: 'pvm',
    perks: [
      { title: '15% off color', subtitle: 'On auto-delivery, or on three kits at once', cta: SHOP },
      { title: 'Free shipping', subtitle: 'On every order, however small', cta: SHOP },
      REWARDS_PERK,
      {
        title: 'One free roots service',
        subtitle: 'At a salon, or a full-size product instead',
        cta: FREE_PERK,
      },
    ],
    savings: [
      { id: 'creditsEarned', name: 'Rewards earned', total: 20 },
      { id: 4068, name: 'Color kits', total: 18 },
      { id: 4070, name: 'Free shipping', total: 20.85 },
    ],
  },
  pro: {
    code: 'plenivo_pro_memb',
    linkCode: 'plenivo-pro',
    perks: [
      {
        title: 'One roots service',
        subtitle: 'Every 6 weeks, at your salon',
        cta: { ...BOOK, event: 'BOOK_APPOINTMENT' },
      },
      { title: '10% off all services', subtitle: 'For every visit', cta: BOOK },
      { title: '10% off products', subtitle: 'When you buy them with your visit', cta: BOOK },
    ],
    savings: [{ id: 4286, name: 'Roots services', total: 140 }],
  },
  proplus: {
    code: 'trs_memb-trs_memb',
    linkCode: 'plenivo-pro-plus',
    perks: [
      { title: 'Roots as often as you like', subtitle: 'At every salon', cta: BOOK },
      { title: '20% off all services', subtitle: 'For every visit', cta: BOOK },
      { title: 'Color to go', subtitle: 'A free kit when you cannot come in', cta: SHOP },
      {
        title: 'Welcome gift',
        subtitle: 'A roots service for a friend, or a full-size product',
        cta: FREE_PERK,
      },
      {
        title: 'Birthday gift',
        subtitle: '$10 to spend in your birthday month',
        footer: { title: 'Good to know', subtitle: 'Added on the first of the month' },
      },
    ],
    savings: [
      { id: 3894, name: 'Roots services', total: 420 },
      { id: 4297, name: 'Add-ons', total: 36 },
    ],
  },
  colorplus: {
    code: 'plenivo_color_plus',
    linkCode: 'plenivo-color-plus',
    perks: [
      { title: 'Your color, delivered', subtitle: 'Every eight weeks, all year' },
      {
        title: 'Care included',
        subtitle: 'A mask with every second kit',
        usedPerkCta: { title: 'Sent with your last kit' },
      },
      REWARDS_PERK,
      { title: '15% off more color', subtitle: 'On every other kit that comes by auto-delivery', cta: SHOP },
    ],
    savings: [{ id: 4501, name: 'Color kits', total: 54 }],
  },
};

/** The membership that a product is, if it is one. */
export const tierOf = (code: string) =>
  (Object.keys(memberships) as Tier[]).find((tier) => memberships[tier].code === code);
