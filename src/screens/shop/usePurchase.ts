import { useNavigation } from '@react-navigation/native';

import { useOutcomeToast, useShowToast } from '@/components/Toast';
import type { BagAddition } from '@/data/api/operations/shop';
import { addToCart } from '@/data/requests/bag';
import type { ShownProduct } from '@/data/requests/product';
import { getProduct } from '@/data/requests/product';
import * as subscriptions from '@/data/requests/subscription';
import { useAppStore } from '@/data/store/hooks';
import { useSingleRun } from '@/data/store/useSingleRun';
import { go, goInstead } from '@/navigation/go';
import type { Id } from '@/navigation/parameters';
import {
  CROSS_SELL_SCREEN,
  PVPLUS_INTERSTITIAL_SCREEN,
  SHOP_SCREEN,
  SUBSCRIPTION_SCREEN,
} from '@/navigation/routes';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

interface Place {
  code: string;
  product?: ShownProduct;
  /** The purchase panel gives way to what follows it, so that back leads to the product. */
  isPanel?: boolean;
}

/**
 * The ways to buy from a product's page or its purchase panel, one at a time, each with where it leads. Who has left by
 * the time of the answer is told of it and not called back. (A failed add has its toast in the main navigator.)
 */
export function usePurchase({ code, product, isPanel = false }: Place) {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const { showToast } = useShowToast();
  const bought = { productId: product?.id ?? '', productName: product?.name };

  const confirm = (message: string) => showToast({ message, type: toastTypes.SUCCESS });
  const hasSucceeded = useOutcomeToast();

  const add = async (addition: BagAddition & { isBuyNow?: boolean }) =>
    (await dispatch(addToCart(addition))).status === 'SUCCESS';

  function showSubscription(subscriptionId: Id, { hasNewItem }: { hasNewItem: boolean }) {
    // What the page knows of the subscription has changed.
    dispatch(getProduct({ code: getState().product.activeProductCode ?? code }));
    if (navigation.isFocused()) {
      (isPanel ? goInstead : go)(SUBSCRIPTION_SCREEN, { subscriptionId, showItemAddedToast: hasNewItem });
    } else if (hasNewItem) confirm(strings.PURCHASE_PANEL.itemAdded);
  }

  /** The offers open at once: nobody waits for the answer. */
  async function buyNow(addition: BagAddition) {
    const adding = add({ ...addition, isBuyNow: true });
    go(CROSS_SELL_SCREEN, bought);
    if (await adding) confirm(strings.RECOMMENDED.addedMessage);
  }

  async function buyAndOfferPlus(addition: BagAddition & { isBuyNow: boolean }) {
    if (!(await add(addition))) return;
    if (!navigation.isFocused()) return confirm(strings.RECOMMENDED.addedMessage);
    goInstead(PVPLUS_INTERSTITIAL_SCREEN, { ppScreenParams: { code, isBuyNow: true }, xsellParams: bought });
  }

  async function addToNextShipment(addition: BagAddition) {
    const { subscriptionId } = addition;
    const adding = add(addition);
    if (!subscriptionId) go(SHOP_SCREEN);
    if (!(await adding)) return;
    if (subscriptionId) showSubscription(subscriptionId, { hasNewItem: true });
    else confirm(strings.PURCHASE_PANEL.itemAdded);
  }

  async function addToEveryShipment(addition: Parameters<typeof subscriptions.addToEveryShipment>[0]) {
    if (hasSucceeded(await dispatch(subscriptions.addToEveryShipment(addition))))
      showSubscription(addition.subscriptionId, { hasNewItem: true });
  }

  async function changeColor(change: Parameters<typeof subscriptions.updateSubscriptionColor>[0]) {
    if (!hasSucceeded(await dispatch(subscriptions.updateSubscriptionColor(change)))) return;
    showSubscription(change.subscriptionId, { hasNewItem: false });
    confirm(strings.PDP_SCREEN.changeColorAlert.success);
  }

  const { run } = useSingleRun(async (purchase: () => Promise<void>) => ({
    status: 'SUCCESS',
    result: await purchase(),
  }));
  const alone =
    <Argument>(purchase: (argument: Argument) => Promise<void>) =>
    (argument: Argument) =>
      void run(() => purchase(argument));

  return {
    buyNow: alone(buyNow),
    buyAndOfferPlus: alone(buyAndOfferPlus),
    addToNextShipment: alone(addToNextShipment),
    addToEveryShipment: alone(addToEveryShipment),
    changeColor: alone(changeColor),
  };
}
