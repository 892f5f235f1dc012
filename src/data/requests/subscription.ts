import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { SubscriptionChange } from '@/data/api/operations/subscription';
import { SubscriptionService } from '@/data/api/services';
import { queryCache, renewQueries } from '@/data/queries/queryCache';
import type { StoredSubscription } from '@/data/records/storedSubscription';
import type { SubscriptionDetails } from '@/data/records/subscription';
import { productIdOf, recurringItemsOf } from '@/data/selectors/shipment';
import type { RequestStore } from '@/data/store/requestAction';
import { dataOf, plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import { strings } from '@/text/strings';

import { getCartItemsCount } from './bag';

const { getSubscriptionDetails } = operations.subscription;

/** A change ends when the details show it. The list and the home tab follow in their own time. */
async function showChange({ dispatch, getState, letGo }: RequestStore) {
  letGo?.();
  renewQueries(operations.dashboard.getDashboardSections);
  if (getState().subscription.subscriptions !== null) dispatch(getSubscriptions());
  await renewQueries(getSubscriptionDetails);
}

/** Only the changed record is proof of a change. */
function changing<Argument>(operation: Parameters<typeof dataOf<Argument, StoredSubscription>>[0]) {
  return async (argument: Argument, store: RequestStore) => {
    const { data } = await operation(argument);
    if (data?.id) keepInDetails(data);
    await showChange(store);
    if (!data?.id) throw new Refusal(strings.COMMON.error);
    return data;
  };
}

/** The next change of items starts from this record: it must be the new one even if the details fail to load again. */
function keepInDetails(changed: StoredSubscription) {
  queryCache.setQueriesData<SubscriptionDetails>({ queryKey: [getSubscriptionDetails.path] }, (details) =>
    details?.type === 'subscriptionLegacy' && details.id === changed.id
      ? { ...details, subscription: { ...details.subscription, ...changed } }
      : undefined,
  );
}

export const getSubscriptions = requestAction('GET_SUBSCRIPTIONS', async () => {
  const { data } = await SubscriptionService.getSubscriptions();
  // Taken for a list, an empty answer would tell a member that she has no membership.
  if (!Object.keys(data ?? {}).length) throw new Refusal(strings.COMMON.error);
  return data;
});
export const getSubscriptionById = requestAction(
  'GET_SUBSCRIPTION_BY_ID',
  dataOf(SubscriptionService.getSubscriptionById),
);

/** What comes to her, when and where, and what pays for it. */
const SHIPS_OR_COSTS = { leavingWaits: true };

// One endpoint for four kinds of change: each has a status of its own, for the screen that makes it.
const update = changing(SubscriptionService.updateSubscription);
export const updateSubscription = requestAction('UPDATE_SUBSCRIPTION', update, SHIPS_OR_COSTS);
export const updateNextShippingDate = requestAction('UPDATE_NEXT_SHIPPING_DATE', update, SHIPS_OR_COSTS);
export const updateSubscriptionProduct = requestAction('UPDATE_SUBSCRIPTION_PRODUCT', update, SHIPS_OR_COSTS);

const readContent = dataOf(
  SubscriptionService.getSubscriptionById,
  z.object({ items: z.array(z.unknown()) }),
);
/** One product may have several lines. */
const recurringLines = (subscription: StoredSubscription) =>
  recurringItemsOf(subscription).map((item) => ({ product_id: productIdOf(item), qty: item.qty }));
const amountOf = (productId: number, lines: ReturnType<typeof recurringLines>) =>
  lines.reduce((sum, { product_id, qty }) => (product_id === productId ? sum + qty : sum), 0);

interface Addition extends Pick<SubscriptionChange, 'subscriptionId'> {
  productId: number;
  qty: number;
}
/** What is sent replaces all that comes with every shipment, so it starts from what that is now. */
export const addToEveryShipment = requestAction(
  'ADD_TO_EVERY_SHIPMENT',
  async ({ subscriptionId, productId, qty: added }: Addition, store) => {
    const products = recurringLines(await readContent({ subscriptionId }));
    const line = products.find(({ product_id }) => product_id === productId);
    if (line) line.qty += added;
    else products.push({ product_id: productId, qty: added });
    try {
      return await update({ subscriptionId, changes: { products } }, store);
    } catch (error) {
      // Only the answer may have been lost. Tried again, the product would be added twice.
      const held = await readContent({ subscriptionId }).catch(() => undefined);
      if (!held || amountOf(productId, recurringLines(held)) !== amountOf(productId, products)) throw error;
      await showChange(store);
      return held;
    }
  },
);
export const updateSubscriptionAddress = requestAction(
  'UPDATE_SUBSCRIPTION_ADDRESS',
  (
    { subscriptionId, addressId }: Pick<SubscriptionChange, 'subscriptionId'> & { addressId: number },
    store,
  ) => update({ subscriptionId, changes: { shipping_address_id: addressId } }, store),
  SHIPS_OR_COSTS,
);

export const downgradeMembership = requestAction(
  'DOWNGRADE_MEMBERSHIP',
  async () => {
    await SubscriptionService.downgradeMembership();
    // Not waited for: the screen may be about to turn to the lower tier.
    renewQueries(getSubscriptionDetails);
  },
  SHIPS_OR_COSTS,
);

export const getPostponeInvalidDates = requestAction(
  'GET_POSTPONE_INVALID_DATES',
  dataOf(SubscriptionService.getPostponeDates),
);
export const shipRefillWithCart = requestAction(
  'SHIP_REFILL_WITH_CART',
  async (shipment: Pick<SubscriptionChange, 'subscriptionId'>, { dispatch }) => {
    await SubscriptionService.shipRefillWithCart(shipment);
    dispatch(getCartItemsCount());
  },
);
export const updateRefillCartItemQty = requestAction(
  'UPDATE_REFILL_CART_ITEM_QTY',
  changing(SubscriptionService.updateRefillCartItemQty),
  SHIPS_OR_COSTS,
);
export const removeRefillCartItem = requestAction(
  'REMOVE_REFILL_CART_ITEM',
  changing(SubscriptionService.removeRefillCartItem),
  SHIPS_OR_COSTS,
);
export const updateSubscriptionColor = requestAction(
  'UPDATE_SUBSCRIPTION_COLOR',
  async (change: Parameters<typeof SubscriptionService.updateSubscriptionColor>[0], store) => {
    await SubscriptionService.updateSubscriptionColor(change);
    await showChange(store);
  },
  SHIPS_OR_COSTS,
);
export const addSubscriptionPromoCode = requestAction(
  'ADD_SUBSCRIPTION_PROMO_CODE',
  changing(SubscriptionService.addSubscriptionPromoCode),
);
export const removeSubscriptionPromoCode = requestAction(
  'REMOVE_SUBSCRIPTION_PROMO_CODE',
  changing(SubscriptionService.removeSubscriptionPromoCode),
);
export const reactivateSubscription = requestAction(
  'REACTIVATE_SUBSCRIPTION',
  changing(SubscriptionService.reactivateSubscription),
  SHIPS_OR_COSTS,
);
export const getPvPlusInterstitialData = requestAction(
  'GET_PVPLUS_INTERSTIAL_DATA',
  dataOf(SubscriptionService.getPvPlusInterstitialData),
);
export const setUseCreditsForRefillCart = requestAction(
  'SET_USE_CREDITS_FOR_REFILL_CART',
  dataOf(SubscriptionService.setUseCreditsForRefillCart),
);

export const getSubscriptionAutoRenewal = requestAction(
  'GET_SUBSCRIPTION_AUTO_RENEWAL',
  dataOf(SubscriptionService.getIsSubscriptionAutoRenewalEnabled),
);
export const setSubscriptionAutoRenewal = plainAction<boolean>('SET_SUBSCRIPTION_AUTO_RENEWAL');
/** The switch moves at once, and back when the back end refuses. */
export const setSubscriptionAutoRenewalAsync = requestAction(
  'SET_SUBSCRIPTION_AUTO_RENEWAL_ASYNC',
  async (isEnabled: boolean, { dispatch }) => {
    dispatch(setSubscriptionAutoRenewal(isEnabled));
    const isSaved = await SubscriptionService.setSubscriptionRenewalWithCredits(isEnabled).then(
      () => true,
      () => false,
    );
    // Also after a success: a screen that was opened meanwhile has read how it was before.
    dispatch(setSubscriptionAutoRenewal(isSaved === isEnabled));
  },
);

export const setSubscription = plainAction<StoredSubscription>('SET_SUBSCRIPTION');
