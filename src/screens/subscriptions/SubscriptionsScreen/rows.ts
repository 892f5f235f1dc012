import type { StoredSubscription, StoredSubscriptions } from '@/data/records/storedSubscription';
import { shownItemsOf } from '@/data/selectors/shipment';
import * as is from '@/data/selectors/subscriptionPredicates';
import { formatDay } from '@/text/dates';
import { strings } from '@/text/strings';
import { SUBSCRIPTION_STATUS } from '@/text/subscriptionConstants';

import { PENDING_CANCELATION } from '../pendingCancelation';

const texts = strings.SUBSCRIPTION;

export interface Row {
  subscription: StoredSubscription;
  /** Where it isn't given, every membership that has ended offers it. */
  showSubscriptionReactivation?: boolean;
}

/** What the tab lists, in its order. */
export function rowsOf(list: StoredSubscriptions) {
  const {
    plenivoPlusMembership: plus,
    plenivoColorPlusMembership: colorPlus,
    plenivoProMembership: pro,
  } = list;
  const proPlus = list.plenivoProPlusMembership ?? list.perennisMembership;
  const salonRow = (subscription: StoredSubscription) => ({
    subscription,
    showSubscriptionReactivation: is.shouldShowReactivationForSubscription(subscription, list),
  });

  const products = [...(list.active ?? []), ...(list.canceled ?? [])];
  const memberships: Row[] = [
    ...(plus ? [{ subscription: plus }] : []),
    ...(colorPlus ? [{ subscription: colorPlus }] : []),
    ...(pro ? [salonRow(pro)] : []),
    ...(proPlus && shouldShowProPlusCard(proPlus) ? [salonRow(proPlus)] : []),
  ];
  return { products, memberships, isEmpty: !products.length && !plus && !colorPlus && !pro && !proPlus };
}

/** A canceled Pro+ stays as long as its perks do. */
const shouldShowProPlusCard = (record: StoredSubscription) =>
  record.status === SUBSCRIPTION_STATUS.ACTIVE ||
  (is.isCanceledSubscription(record) && Boolean(record.membershipDetails?.isActive));

export const nameOf = (record: StoredSubscription) =>
  is.isPlenivoColorPlusSubscription(record)
    ? texts.colorPlus
    : (is.getSubscriptionMainProduct(record)?.product?.name ?? '');

export function itemCountOf(record: StoredSubscription) {
  if (!is.isActiveProductSubscription(record)) return undefined;
  const count = shownItemsOf(record).length;
  return `${count} ${count === 1 ? texts.item : texts.items}`;
}

/** The dates that a row names, each with its label. A date that is missing leaves out its line. */
export function datesOf(record: StoredSubscription) {
  const lines = [
    [texts.nextBillingDate, nextBillingDateOf(record)],
    [texts.nextShipDate, is.isActiveProductSubscription(record) ? record.next : undefined],
    [texts.canceledDate, is.isCanceledSubscription(record) ? record.last_canceled_at : undefined],
    [
      PENDING_CANCELATION,
      is.isPendingCancelPvProSubscription(record) ? record.minimum_cancel_date : undefined,
    ],
  ];
  return lines.flatMap(([label, day]) => {
    const date = formatDay(day, 'SUBSCRIPTION_DATE_FORMAT');
    return date ? `${label} ${date}` : [];
  });
}

function nextBillingDateOf(record: StoredSubscription) {
  if (is.isActivePVMSubscription(record)) return is.getPVMNextBillingDate(record);
  const isSalonTier = is.isPlenivoProPlusSubscription(record) || is.isPvProSubscription(record);
  const goesOn = !is.isCanceledSubscription(record) && !is.isPendingCancelPvProSubscription(record);
  return (isSalonTier && goesOn) || is.isActiveColorPlusSubscription(record) ? record.next : undefined;
}

/** The events of taking a membership up again; none for what can't be taken up in the list. */
export function reactivationEventsOf(record: StoredSubscription) {
  if (is.isCanceledPvProSubscription(record) || is.isPendingCancelPvProSubscription(record))
    return { pressed: 'PVPRO_REACTIVATE_CTA', done: 'PVPRO_REACTIVATED' } as const;
  if (is.isCanceledPlenivoProPlusSubscription(record))
    return { pressed: 'PVPRO_PLUS_REACTIVATE_CTA', done: 'PVPRO_PLUS_REACTIVATED' } as const;
  if (is.isCanceledPVMSubscription(record))
    return { pressed: 'PVM_REACTIVATE_CTA', done: 'PVM_REACTIVATED' } as const;
  if (is.isCanceledColorPlusSubscription(record))
    return { pressed: 'COLOR_PLUS_REACTIVATE_CTA', done: 'COLOR_PLUS_REACTIVATED' } as const;
  return undefined;
}
