import type { StoredSubscription, SubscriptionItem } from '@/data/records/storedSubscription';
import { productTypes } from '@/text/constants';

/** Whichever of the two the record has. */
export const productIdOf = (item: SubscriptionItem) => item.product.product_id ?? item.product_id;

/** The items that the customer sees and can change: a leaflet is none. One that doesn't say otherwise recurs. */
export const shownItemsOf = ({ items = [] }: Pick<StoredSubscription, 'items'>): SubscriptionItem[] =>
  items
    .filter(({ product }) => product.product_type !== productTypes.INSTRUCTIONS)
    .map((item) => ({ ...item, attachedToSubscription: item.attachedToSubscription ?? true }));

export const recurringItemsOf = (subscription: Pick<StoredSubscription, 'items'>) =>
  shownItemsOf(subscription).filter(({ attachedToSubscription }) => attachedToSubscription);
