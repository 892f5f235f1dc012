import { images } from '@/assets/images';
import type { ImageSource } from '@/components/Image';
import type { MembershipPerk, StoredSubscription } from '@/data/records/storedSubscription';
import {
  getPVMNextBillingDate,
  isPlenivoColorPlusSubscription,
  isPlenivoProPlusSubscription,
  isPVMSubscription,
} from '@/data/selectors/subscriptionPredicates';
import type { AnalyticsEvent } from '@/integrations/analytics';
import { strings } from '@/text/strings';
import { PLENIVO_PLUS_PROMOS } from '@/text/subscriptionConstants';

import type { UpperTier } from '../changes/upperTiers';

/** Of the older form only the id is certain. */
export type Membership = Pick<StoredSubscription, 'id'> & Partial<StoredSubscription>;

interface Saving {
  name: string;
  total?: number;
}

export interface Tier {
  banner: ImageSource;
  name: string;
  /** Without a list there isn't even a title. */
  perks: (membership: Membership) => MembershipPerk[] | undefined;
  nextBillingDate: (membership: Membership) => string | undefined;
  events: { reactivate: AnalyticsEvent; reactivated?: AnalyticsEvent; changeCard?: AnalyticsEvent };
  /** For those that earn rewards. */
  savings?: (membership: Membership) => Saving[];
  /** For those that have a lower tier. */
  upperTier?: UpperTier;
  canUpgrade?: true;
  canPause?: true;
  /** Has a shade and an address. */
  isShipped?: true;
}

const texts = strings.SUBSCRIPTION;
const banners = images.MEMBERSHIP_BANNERS;

const listedPerks = ({ perks }: Membership) => (Array.isArray(perks) ? perks : undefined);
const newPerks = (membership: Membership) => membership.newPerks ?? [];
const next = (membership: Membership) => membership.next;
const perkDetails = (membership: Membership) => membership.membershipDetails?.perkDetails ?? [];

const PRO: Tier = {
  banner: banners.PLENIVO_PRO,
  name: texts.PvProMembership,
  perks: listedPerks,
  nextBillingDate: next,
  events: {
    reactivate: 'PVPRO_REACTIVATE_CTA',
    reactivated: 'PVPRO_REACTIVATED',
    changeCard: 'PVPRO_UPDATE_PAYMENT_CLICKED',
  },
  canUpgrade: true,
};

const PRO_PLUS: Tier = {
  banner: banners.PLENIVO_PRO_PLUS,
  name: texts.PvProPlusMembership,
  perks: newPerks,
  nextBillingDate: next,
  events: { reactivate: 'PVPRO_PLUS_REACTIVATE_CTA' },
  upperTier: 'plenivoProPlus',
  canPause: true,
};

const PLUS: Tier = {
  banner: banners.PLENIVO_PLUS,
  name: texts.PvPlusMembership,
  perks: newPerks,
  nextBillingDate: getPVMNextBillingDate,
  events: { reactivate: 'PVM_REACTIVATE_CTA' },
  // Every perk, also those that she hasn't used.
  savings: (membership) =>
    Object.entries(texts.PvPlusTotalSavings).map(([key, name]) => {
      const promoId = PLENIVO_PLUS_PROMOS[key as keyof typeof texts.PvPlusTotalSavings];
      return { name, total: perkDetails(membership).find(({ id }) => id === promoId)?.total };
    }),
};

const COLOR_PLUS: Tier = {
  banner: banners.PLENIVO_COLOR_PLUS,
  name: texts.PvColorPlusMembership,
  perks: listedPerks,
  nextBillingDate: next,
  events: { reactivate: 'COLOR_PLUS_REACTIVATE_CTA', reactivated: 'COLOR_PLUS_REACTIVATED' },
  savings: (membership) =>
    perkDetails(membership).map(({ shortDisplayName, name, total }) => ({
      name: shortDisplayName || name,
      total,
    })),
  upperTier: 'plenivoColorPlus',
  isShipped: true,
};

export function tierOf(membership: Membership) {
  if (isPlenivoProPlusSubscription(membership)) return PRO_PLUS;
  if (isPlenivoColorPlusSubscription(membership)) return COLOR_PLUS;
  return isPVMSubscription(membership) ? PLUS : PRO;
}
