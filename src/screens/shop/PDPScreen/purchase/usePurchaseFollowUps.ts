import { useNavigation, useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import { useShowToast } from '@/components/Toast';
import { addToCart } from '@/data/requests/bag';
import type { ShownProduct } from '@/data/requests/product';
import { getProduct } from '@/data/requests/product';
import {
  getSubscriptionById,
  updateSubscriptionColor,
  updateSubscriptionProduct,
} from '@/data/requests/subscription';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { runningRequest } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { useOutcome } from '@/data/store/useOutcome';
import { go, goInstead } from '@/navigation/go';
import { navigationRef } from '@/navigation/navigationRef';
import type { Id } from '@/navigation/parameters';
import {
  CROSS_SELL_SCREEN,
  PDP_SCREEN,
  PURCHASE_PANEL_SCREEN,
  PVPLUS_INTERSTITIAL_SCREEN,
  SHOP_SCREEN,
  SUBSCRIPTION_SCREEN,
} from '@/navigation/routes';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

/** The steps of a purchase that begins on a product page. What other screens add leads where they say. */
const STEPS: (string | undefined)[] = [
  PDP_SCREEN,
  PURCHASE_PANEL_SCREEN,
  CROSS_SELL_SCREEN,
  PVPLUS_INTERSTITIAL_SCREEN,
];

const currentRoute = () => navigationRef.getCurrentRoute()?.name;

interface Purchase {
  code: string;
  product?: ShownProduct;
  subscriptionId?: Id;
  fromMemberShipTab?: boolean;
}

/**
 * Leads on from the product page when something was bought. The purchase panel, which lies over the page, leaves that
 * to it too.
 */
export function usePurchaseFollowUps({ code, product, subscriptionId, fromMemberShipTab = false }: Purchase) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { showToast } = useShowToast();
  const isOnTop = useIsTopOfStack();
  const { addToCartIsBuyNow, showPvPlusInterstitial } = useSelector(({ shop }: RootState) => shop);
  const isOurs = () => isOnTop() && STEPS.includes(currentRoute());
  const added = { productId: product?.id ?? '', productName: product?.name };

  const confirm = (message: string, respectSafeArea = true) =>
    showToast({ message, type: toastTypes.SUCCESS, respectSafeArea });
  const showSubscription = () => {
    // The panel has done its work: back leads to the product.
    const show = currentRoute() === PURCHASE_PANEL_SCREEN ? goInstead : go;
    if (subscriptionId) show(SUBSCRIPTION_SCREEN, { subscriptionId });
    // What the page knows of the subscription has changed.
    dispatch(getProduct({ code }));
  };
  const failure = (action: RequestAction) => (error?: string) => {
    if (!isOnTop()) return;
    showToast({ message: error || strings.COMMON.somethingWentWrong, type: toastTypes.ERROR });
    dispatch(action.reset());
  };

  useOutcome(addToCart, {
    onStart: () => {
      if (!isOurs() || showPvPlusInterstitial) return;
      if (addToCartIsBuyNow) go(CROSS_SELL_SCREEN, added);
      else if (!subscriptionId) {
        go(SHOP_SCREEN);
        // This page is gone by then.
        runningRequest(store, addToCart).then(
          ({ status }) => status === 'SUCCESS' && confirm(strings.PURCHASE_PANEL.itemAdded),
        );
      }
    },
    onSuccess: () => {
      dispatch(addToCart.reset());
      if (!isOurs()) return;
      if (showPvPlusInterstitial) {
        if (currentRoute() === PVPLUS_INTERSTITIAL_SCREEN) return;
        goInstead(PVPLUS_INTERSTITIAL_SCREEN, {
          ppScreenParams: { code, isBuyNow: true },
          xsellParams: added,
        });
      } else if (addToCartIsBuyNow) {
        // Who went back while the product was being added sees no offers, which would tell.
        if (currentRoute() !== CROSS_SELL_SCREEN) confirm(strings.RECOMMENDED.addedMessage);
      } else if (subscriptionId) {
        showSubscription();
        confirm(strings.PURCHASE_PANEL.itemAdded);
      }
    },
  });

  useOutcome(updateSubscriptionProduct, {
    onSuccess: () => {
      if (!isOnTop()) return;
      showSubscription();
      confirm(strings.PURCHASE_PANEL.itemAdded);
      dispatch(updateSubscriptionProduct.reset());
    },
    onError: failure(updateSubscriptionProduct),
  });

  useOutcome(updateSubscriptionColor, {
    onSuccess: () => {
      if (!isOnTop()) return;
      dispatch(updateSubscriptionColor.reset());
      if (fromMemberShipTab && subscriptionId) dispatch(getSubscriptionById({ subscriptionId }));
      showSubscription();
      confirm(strings.PDP_SCREEN.changeColorAlert.success, !fromMemberShipTab);
    },
    onError: failure(updateSubscriptionColor),
  });
}

/** Of several product pages on each other only the upper one acts. */
function useIsTopOfStack() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const state = navigation.getState();
    return state?.routes[state.index]?.key === key;
  };
}
