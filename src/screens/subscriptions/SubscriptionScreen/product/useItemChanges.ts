import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import {
  removeRefillCartItem,
  updateRefillCartItemQty,
  updateSubscriptionProduct,
} from '@/data/requests/subscription';
import { shownItemsOf } from '@/data/selectors/shipment';
import { holdOnScreen } from '@/data/store/holds';
import { useAction } from '@/data/store/useAction';
import { SUCCESS_MESSAGES } from '@/text/subscriptionConstants';

import type { ItemChange } from './shipment';
import { recurringAfter, withPending } from './shipment';

/** Until the picker or the question has closed. */
const CLOSING = 400;

/**
 * Changes the items of the next shipment. An update names all recurring items, so changes go out one at a time, each
 * built on what the one before brought back. The customer leaves when all of them are made: reopened, the screen would
 * build on what was before.
 */
export function useItemChanges(subscription: StoredSubscription) {
  const { key: screen } = useRoute();
  const report = useOutcomeToast();
  const setRecurring = useAction(updateSubscriptionProduct);
  const setOneTime = useAction(updateRefillCartItemQty);
  const removeOneTime = useAction(removeRefillCartItem);
  const [pending, setPending] = useState<ItemChange[]>([]);
  const lastChange = useRef(Promise.resolve());
  const saved = useRef(subscription);
  useLayoutEffect(() => {
    saved.current = subscription;
  }, [subscription]);

  const send = (change: ItemChange) => {
    const { id: subscriptionId } = subscription;
    const { productId: product_id, qty } = change;
    if (change.attachedToSubscription)
      return setRecurring.run({
        subscriptionId,
        changes: { products: recurringAfter(saved.current, change) },
      });
    return qty
      ? setOneTime.run({ subscriptionId, product_id, qty })
      : removeOneTime.run({ subscriptionId, product_id });
  };

  const changeItem = (change: ItemChange) => {
    const letGo = holdOnScreen(screen);
    setPending((changes) => [...changes, change]);
    const closed = new Promise((resolve) => setTimeout(resolve, CLOSING));
    lastChange.current = Promise.all([lastChange.current, closed]).then(async () => {
      const sending = send(change);
      // From here on that holds her.
      letGo(true);
      const outcome = await sending;
      saved.current = outcome.result ?? saved.current;
      setPending((changes) => changes.filter((other) => other !== change));
      report(outcome, change.qty ? SUCCESS_MESSAGES.itemQuantity : SUCCESS_MESSAGES.shippingDeleteItem);
    });
  };

  return {
    items: withPending(shownItemsOf(subscription), pending),
    changeItem,
    isUpdating: setRecurring.isRunning,
  };
}
