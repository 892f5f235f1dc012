/*
 * Classifies subscriptions by the products in them and by their status, and derives what is shown
 * about memberships: main product, billing date, credits and whether to offer reactivation. Small
 * kind checks are built from one lookup over the items, then paired with state checks to form the
 * combined predicates. The functions keep no state and accept null or undefined where data may not
 * have loaded yet; the combined predicates, however, need a real subscription.
 */
import { PRODUCT_CODES, productTypes } from '@/text/constants';
import { PVM } from '@/text/productConstants';
import { SUBSCRIPTION_STATUS } from '@/text/subscriptionConstants';

/** What tells one kind of subscription from another is only the products in it. A bag can be asked the same way. */
interface Holding {
  /**
   * An entry may be a single item or a group of them; itemsOf levels the two.
   */
  items?: readonly (Item | readonly Item[])[] | null;
}
interface Item {
  isAttachment?: boolean;
  product?: { code?: string; product_type?: string; product_type_display_name?: string } | null;
}
export interface SubscriptionLike extends Holding {
  status?: string;
  pending_cancelation?: boolean;
  perks?: unknown;
}
type Absent = null | undefined;

/**
 * Flattens one level, so [[a, b], c] becomes [a, b, c], and an absent holding becomes an empty
 * list.
 */
const itemsOf = (holding: Holding | Absent) => (holding?.items ?? []).flat() as Item[];
/**
 * One matching item is enough, so a holding with several products can be of more than one kind at
 * once. Items without a product are passed over.
 */
const holds = (key: 'code' | 'product_type', value: string) => (holding: Holding | Absent) =>
  itemsOf(holding).some(({ product }) => product?.[key] === value);

export const isPVMSubscription = holds('product_type', productTypes.PVM);
export const isPvProSubscription = holds('code', PRODUCT_CODES.PLENIVO_PRO);
export const isPlenivoProPlusSubscription = holds('code', PRODUCT_CODES.PLENIVO_PRO_PLUS);
export const isPlenivoColorPlusSubscription = holds('product_type', productTypes.COLOR_PLUS);
export const isGlintly = holds('product_type', productTypes.GLINTLY);

/** The Plus membership among the lines of a bag. */
export const cartContainsPvPlusMembership = <Line extends Item>(lines: readonly Line[] | Absent) =>
  lines?.find(({ product }) => product?.code === PVM.CODE);

/**
 * A new kind of membership has to be added here, or its subscriptions count as product
 * subscriptions too.
 */
const memberships = [
  isPVMSubscription,
  isPvProSubscription,
  isPlenivoProPlusSubscription,
  isPlenivoColorPlusSubscription,
];
/**
 * Defined by exclusion: whatever has no membership in it qualifies, and so does an empty or absent
 * holding.
 */
export const isProductSubscription = (holding: Holding | Absent) =>
  !memberships.some((isMembership) => isMembership(holding));

/**
 * An absent subscription is not canceled; callers that need to know whether there is one must ask
 * separately.
 */
export const isCanceledSubscription = (subscription: SubscriptionLike | Absent) =>
  subscription?.status === SUBSCRIPTION_STATUS.CANCELED;
const isActiveSubscription = ({ status }: SubscriptionLike) => status === SUBSCRIPTION_STATUS.ACTIVE;

type Predicate = (subscription: SubscriptionLike) => boolean;
/**
 * The kind is checked first, and the state only if the kind fits.
 */
const both =
  (isOfKind: Predicate, isInState: Predicate): Predicate =>
  (subscription) =>
    isOfKind(subscription) && isInState(subscription);

export const isActiveProductSubscription = both(isProductSubscription, isActiveSubscription);
export const isCanceledProductSubscription = both(isProductSubscription, isCanceledSubscription);
export const isActivePVMSubscription = both(isPVMSubscription, isActiveSubscription);
export const isCanceledPVMSubscription = both(isPVMSubscription, isCanceledSubscription);
export const isActiveColorPlusSubscription = both(isPlenivoColorPlusSubscription, isActiveSubscription);
export const isCanceledColorPlusSubscription = both(isPlenivoColorPlusSubscription, isCanceledSubscription);
export const isCanceledPvProSubscription = both(isPvProSubscription, isCanceledSubscription);
/**
 * Looks at the pending flag and not at the status, so a Pro that is still active but about to end
 * is found here.
 */
export const isPendingCancelPvProSubscription = both(isPvProSubscription, ({ pending_cancelation }) =>
  Boolean(pending_cancelation),
);
export const isCanceledPlenivoProPlusSubscription = both(
  isPlenivoProPlusSubscription,
  isCanceledSubscription,
);

/**
 * Returns the whole item, not its product: the first that isn't marked as an attachment. It is
 * undefined if there are only attachments. Unlike the kind checks, it doesn't look into groups of
 * items.
 */
export const getSubscriptionMainProduct = <Held extends Item>(
  subscription: { items?: readonly Held[] | null } | Absent,
) => subscription?.items?.find(({ isAttachment }) => !isAttachment);

export const getSubscriptionDescription = (subscription: { items?: readonly Item[] | null } | Absent) =>
  getSubscriptionMainProduct(subscription)?.product?.product_type_display_name;

/**
 * The perks are untyped, so their shape is assumed by the cast, and each step tolerates a missing
 * part. The date is handed on as the stored string.
 */
export function getPVMNextBillingDate(subscription: SubscriptionLike | Absent) {
  const perks = subscription?.perks as { directMembershipData?: { end_date?: string } } | Absent;
  return perks?.directMembershipData?.end_date;
}

interface MembershipCredits {
  totalEarnedCredit?: number;
  totalUsedCredit?: number;
  totalUsedPerks?: number;
}

/**
 * Missing numbers count as 0. The balance is what was earned less what was used, but at least 0:
 * 120 earned and 45 used leave 75, while 10 earned and 15 used leave 0.
 */
export function getMembershipLoyaltyInfo(state: MembershipCredits | Absent) {
  const allTimeCredit = state?.totalEarnedCredit || 0;
  return {
    totalSavings: state?.totalUsedPerks || 0,
    allTimeCredit,
    balanceCredit: Math.max(0, allTimeCredit - (state?.totalUsedCredit || 0)),
  };
}

type LoyaltyNumbers = Partial<
  Record<'spend_target' | 'credit_reward' | 'total_credit' | 'balance_credit' | 'current_spend', number>
>;

/**
 * Renames the stored fields and fills gaps with 0. Here the balance is taken as it comes, not
 * computed. Progress is a fraction, not a percentage: 25 spent towards 100 gives 0.25. Without
 * target and spending, 0 / 0 is NaN, which the fallback turns into 0.
 */
export function getAllMembershipLoyaltyInfo(loyalty: LoyaltyNumbers | Absent) {
  const spendTarget = loyalty?.spend_target || 0;
  const currentSpend = loyalty?.current_spend || 0;
  return {
    spendTarget,
    creditReward: loyalty?.credit_reward || 0,
    allTimeCredit: loyalty?.total_credit || 0,
    balanceCredit: loyalty?.balance_credit || 0,
    currentSpend,
    spendProgress: currentSpend / spendTarget || 0,
  };
}

interface HeldMemberships {
  plenivoProMembership?: SubscriptionLike | null;
  plenivoProPlusMembership?: SubscriptionLike | null;
  membershipDetails?: Partial<Record<'colorPlus' | 'plenivoPlus' | 'premier', { isActive?: boolean }>> | null;
}

/**
 * One active membership is enough. Without details all three are undefined, which gives false.
 */
export function isLoyaltyInfoEnabled(subscriptions: HeldMemberships | Absent) {
  const { colorPlus, plenivoPlus, premier } = subscriptions?.membershipDetails ?? {};
  return [colorPlus, plenivoPlus, premier].some((membership) => membership?.isActive === true);
}

/** Whether a membership's row or card offers to take it up again. */
export function shouldShowReactivationForSubscription(
  subscription: SubscriptionLike | Absent,
  subscriptions: HeldMemberships | Absent,
) {
  if (!subscription || !subscriptions) return false;
  // These are the memberships that the customer holds, and their state decides below; the
  // subscription passed in mostly tells which row is asking.
  const { plenivoProMembership: pro, plenivoProPlusMembership: proPlus } = subscriptions;
  // A Pro counts as gone as soon as its cancelation is pending, whereas the other membership has
  // to be canceled outright.
  const isProGone =
    Boolean(pro) && (isCanceledPvProSubscription(pro!) || isPendingCancelPvProSubscription(pro!));
  const isProPlusGone = Boolean(proPlus) && isCanceledPlenivoProPlusSubscription(proPlus!);

  // With both gone the offer appears on whichever subscription is asked about, even one of another
  // kind.
  if (isProGone && isProPlusGone) return true;
  if (isCanceledColorPlusSubscription(subscription)) return true;
  // The case of both being gone is settled above, so a second membership found here isn't
  // canceled, and the offer is withheld.
  if (isPvProSubscription(subscription)) return isProGone && !proPlus;
  if (isPlenivoProPlusSubscription(subscription)) return isProPlusGone && !pro;
  return false;
}
