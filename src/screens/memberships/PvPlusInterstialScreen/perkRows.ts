import type { PlusOffer } from '@/data/api/operations/subscription';
import { strings } from '@/text/strings';

const texts = strings.PVPLUS_INTERSTITIAL;

/** A text, or whether the perk is included. */
export type Cell = string | boolean;
export interface PerkRow {
  title: string;
  desc: string;
  yourPlan: Cell;
  pvPlus: Cell;
}

interface Situation {
  hasSubscription: boolean;
  isOneTimePurchase: boolean;
  hasMembershipInBag: boolean;
}
type Programmes = Partial<PlusOffer['loyaltyPrograms']>;

const rewardText = (programme: Programmes['premier']) =>
  strings.formatString(texts.rewardText, programme?.credit_reward ?? 0, programme?.spend_target ?? 0);

/** What the customer has with her purchase as it is, beside what Plus would give her. */
export function perkRows(
  { hasSubscription, isOneTimePurchase, hasMembershipInBag }: Situation,
  { premier, plenivoPlus }: Programmes = {},
): PerkRow[] {
  const earnsRewards = hasSubscription || hasMembershipInBag || !isOneTimePurchase;
  const rows = texts.perkRows;
  return [
    {
      ...rows[0],
      yourPlan: earnsRewards && premier ? rewardText(premier) : texts.noRewardText,
      pvPlus: rewardText(plenivoPlus),
    },
    { ...rows[1], yourPlan: hasSubscription === isOneTimePurchase, pvPlus: true },
    { ...rows[2], yourPlan: false, pvPlus: true },
    { ...rows[3], yourPlan: false, pvPlus: true },
    { ...rows[4], yourPlan: false, pvPlus: true },
    { ...rows[5], yourPlan: !hasSubscription && !isOneTimePurchase, pvPlus: false },
    { ...rows[6], yourPlan: false, pvPlus: true },
  ];
}
