import type { StoredSubscription, SubscriptionItem } from '@/data/records/storedSubscription';
import { productIdOf, recurringItemsOf, shownItemsOf } from '@/data/selectors/shipment';

/** What the customer wants of one item. A quantity of 0 removes it. */
export interface ItemChange {
  productId: number;
  /** Whether the item comes with every shipment. */
  attachedToSubscription: boolean;
  qty: number;
}

const isChangedBy = (item: SubscriptionItem, change: ItemChange) =>
  productIdOf(item) === change.productId && item.attachedToSubscription === change.attachedToSubscription;

/** The items with the quantities that are on their way. What is being removed stays until it is gone. */
export const withPending = (items: SubscriptionItem[], pending: readonly ItemChange[]) =>
  items.map((item) => ({
    ...item,
    qty: pending.findLast((change) => isChangedBy(item, change))?.qty || item.qty,
  }));

/** All that recurs after a change, as the back end takes it. */
export const recurringAfter = (subscription: StoredSubscription, change: ItemChange) =>
  recurringItemsOf(subscription)
    .map((item) => ({
      product_id: productIdOf(item),
      qty: isChangedBy(item, change) ? change.qty : item.qty,
      isAttachment: item.isAttachment,
      attachedToSubscription: true,
    }))
    .filter(({ qty }) => qty > 0);

export const subtotalOf = (subscription: StoredSubscription) =>
  subscription.subTotal || shownItemsOf(subscription).reduce((sum, { qty, price }) => sum + qty * price, 0);
