import type { StoredSubscription, SubscriptionItem } from '@/data/records/storedSubscription';
import { productIdOf, shownItemsOf } from '@/data/selectors/shipment';

/** What the customer wants of one item. A quantity of 0 removes it. */
export interface ItemChange {
  productId: number;
  /** Whether the item comes with every shipment. */
  attachedToSubscription: boolean;
  /** Its place among the lines of this product. */
  index?: number;
  qty: number;
}

const linesOf = (items: SubscriptionItem[], productId: number, attachedToSubscription: boolean) =>
  items.filter(
    (item) => productIdOf(item) === productId && item.attachedToSubscription === attachedToSubscription,
  );

/** Counted among the lines of its product alone, since an earlier change can move the others. */
export const placeOf = (items: SubscriptionItem[], item: SubscriptionItem) =>
  linesOf(items, productIdOf(item), item.attachedToSubscription).indexOf(item);

function changedItem(
  items: SubscriptionItem[],
  { productId, attachedToSubscription, index = 0 }: ItemChange,
) {
  const lines = linesOf(items, productId, attachedToSubscription);
  return lines[index] ?? lines[0];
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
