import type { StoredSubscription, SubscriptionItem } from '@/data/records/storedSubscription';
import { productIdOf, shownItemsOf } from '@/data/selectors/shipment';

/** What the customer wants of one item. A quantity of 0 removes it. */
export interface ItemChange {
  productId: number;
  /** Whether the item comes with every shipment. */
  attachedToSubscription: boolean;
  /** Its place among the shown items. */
  index?: number;
  qty: number;
}

/** One product may have several lines: then it is the one at her place. An earlier change can have moved the others. */
function changedItem(items: SubscriptionItem[], { productId, attachedToSubscription, index }: ItemChange) {
  const isCandidate = (item?: SubscriptionItem) =>
    item && productIdOf(item) === productId && item.attachedToSubscription === attachedToSubscription;
  return [items[index ?? -1], ...items].find(isCandidate);
}

/** The items with the quantities that are on their way. What is being removed stays until it is gone. */
export const withPending = (items: SubscriptionItem[], pending: readonly ItemChange[]) =>
  items.map((item) => ({
    ...item,
    qty: pending.findLast((change) => changedItem(items, change) === item)?.qty || item.qty,
  }));

/** All that recurs after a change, as the back end takes it. */
export function recurringAfter(subscription: StoredSubscription, change: ItemChange) {
  const items = shownItemsOf(subscription);
  const changed = changedItem(items, change);
  return items
    .filter(({ attachedToSubscription }) => attachedToSubscription)
    .map((item) => ({
      product_id: productIdOf(item),
      qty: item === changed ? change.qty : item.qty,
      isAttachment: item.isAttachment,
      attachedToSubscription: true,
    }))
    .filter(({ qty }) => qty > 0);
}

export const subtotalOf = (subscription: StoredSubscription) =>
  subscription.subTotal || shownItemsOf(subscription).reduce((sum, { qty, price }) => sum + qty * price, 0);
