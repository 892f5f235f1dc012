/*
 * Joins the bag in the store with the requests that load and change it, and returns one object for
 * the screen. Loading goes through useCartLoading and promo codes through usePromoCodes, while the
 * other edits are dispatched directly. What the screen shows of the bag is read from the store,
 * not from an edit's return value. Failed edits come back through useFailureToast, which also
 * drives the signal that sets controls back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { useRefreshControls } from '@/components/PullToRefreshScrollView';
import { useOutcomeToast, useToastError } from '@/components/Toast';
import { useUserData } from '@/data/queries/customer';
import * as requests from '@/data/requests/bag';
import { isBagLoadedSelector } from '@/data/selectors/shop';
import { isPlenivoProPlusSubscription, isProductSubscription } from '@/data/selectors/subscriptionPredicates';
import { useSession } from '@/data/session/useSession';
import { useAppDispatch } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { useLoading, useStatus } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { useAction } from '@/data/store/useAction';
import { useOutcome } from '@/data/store/useOutcome';
import { strings } from '@/text/strings';

const texts = strings.SHOPPING_BAG;
/** What nobody waits for once the screen is gone. */
const EDITS = [requests.removeFromCart, requests.changeCartItemQuantity, requests.updateItemSubscription];

/** The customer's bag, asked for each time that the screen gets the focus, and what can be done to it. */
export function useShoppingBag() {
  const dispatch = useAppDispatch();
  const cart = useSelector((state: RootState) => state.shop.cart);
  const { userData } = useUserData();

  // Both flags last only as long as the status is ERROR, and the toast resets that status. So
  // resetToDefaultValue goes true and then false again, and a second failure can signal anew.
  const hasRemovalFailed = useFailureToast(requests.removeFromCart, texts.removeItemError);
  const hasQuantityFailed = useFailureToast(requests.changeCartItemQuantity, texts.changeItemQtyError);
  useFailureToast(requests.updateItemSubscription, texts.updateItemSubscriptionError);
  // The inner function is the effect's cleanup and runs at unmount, so that a failure left in the
  // status can't raise its toast on the next visit.
  useEffect(() => () => EDITS.forEach((edit) => void dispatch(edit.reset())), [dispatch]);

  return {
    cart,
    ...useCartLoading(),

    removeItemFromCart: (line: Parameters<typeof requests.removeFromCart>[0]) =>
      dispatch(requests.removeFromCart(line)),
    changeQuantity: (change: Parameters<typeof requests.changeCartItemQuantity>[0]) =>
      dispatch(requests.changeCartItemQuantity(change)),
    changeFrequency: (change: Parameters<typeof requests.updateItemSubscription>[0]) =>
      dispatch(requests.updateItemSubscription(change)),
    /** Controls that already show what was asked for go back to what the bag holds. */
    resetToDefaultValue: hasRemovalFailed || hasQuantityFailed,

    ...usePromoCodes(),
    changeUseCredits: (useCredits: boolean) => dispatch(requests.setUseCredits({ useCredits })),
    isSetUseCreditsLoading: useLoading(requests.setUseCredits),

    isUpgradingFromPro: Boolean(userData?.isPlenivoPro) && isPlenivoProPlusSubscription(cart),
    /** True when there is a membership in the bag, whatever the name says. */
    noMembershipOrSubInCart: !isProductSubscription(cart),
  };
}

export type ShoppingBag = ReturnType<typeof useShoppingBag>;

function usePromoCodes() {
  const addition = useAction(requests.addCartPromoCode);
  const removal = useAction(requests.removeCartPromo);
  const tell = useOutcomeToast();
  // An addition's error would hide a removal's. Since each action resets the other before it runs,
  // the one message shown belongs to the latest attempt.
  const message = addition.outcome?.error ?? removal.outcome?.error;

  return {
    /** The payment summary also names the codes that are there. */
    addPromoCode: async (_codes: unknown, promoCode?: string) => {
      // An empty or missing code ends here, before the reset, so an error that is already showing
      // stays.
      if (!promoCode) return;
      removal.reset();
      const outcome = await addition.run({ promoCode });
      // Only success gets a toast. A failure reaches the screen through promoCodeErrors instead.
      if (outcome.status === 'SUCCESS') tell(outcome, strings.COMMON.promoToastAdded);
    },
    removePromoCode: async (promoId: number) => {
      addition.reset();
      const outcome = await removal.run({ promoId });
      if (outcome.status === 'SUCCESS') tell(outcome, strings.COMMON.promoToastRemoved);
    },
    isPromoCodeLoading: addition.isRunning || removal.isRunning,
    promoCodeErrors: message ? [{ message }] : [],
  };
}

function useCartLoading() {
  const dispatch = useAppDispatch();
  const utmParams = useSession((session) => session.utmParams);
  const isBagLoaded = useSelector(isBagLoadedSelector);
  const isLoading = useLoading(requests.getCart);
  // The toast resets the status, and without a bag to show the screen must still know.
  const [failure, setFailure] = useState<{ error?: string }>();
  // The failure is kept until a load succeeds, not cleared when a new one starts. During another
  // attempt getCartError therefore still holds the old text, and isCartError is held back by
  // isLoading.
  useOutcome(requests.getCart, {
    onSuccess: () => setFailure(undefined),
    onError: (error) => setFailure({ error }),
  });

  // Memoised because useFocusEffect runs again, while the screen has the focus, whenever its
  // callback changes. A new function at each render would ask for the bag at each render.
  const fetchCart = useCallback(() => {
    dispatch(requests.getCart({ ...utmParams }));
  }, [dispatch, utmParams]);
  useFocusEffect(fetchCart);
  const { refreshing, onRefresh } = useRefreshControls(requests.getCart);

  // Before the first request has started there is neither a bag nor a failure, and that counts as
  // loading too. If the first load fails, showLoader turns false and isCartError true. If a later
  // one fails, isBagLoaded keeps isCartError false and the old bag stays in view. A pull to
  // refresh shows its own sign, so the loader keeps out of its way.
  return {
    fetchCart,
    refreshing,
    onRefresh,
    showLoader: isLoading ? !refreshing : !isBagLoaded && !failure,
    isCartError: Boolean(failure) && !isBagLoaded && !isLoading,
    getCartError: failure?.error,
  };
}

/** Tells whether the edit has just failed. */
function useFailureToast(edit: RequestAction, message: string) {
  // Read from the status at each render rather than kept in state, so it falls back to false with
  // the reset.
  const hasFailed = useStatus(edit).status === 'ERROR';
  useToastError(hasFailed && message, edit);
  return hasFailed;
}
