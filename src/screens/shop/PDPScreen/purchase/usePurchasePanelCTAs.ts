import { useState } from 'react';
import { useSelector } from 'react-redux';

import { addToCart } from '@/data/requests/bag';
import { updateSubscriptionColor, updateSubscriptionProduct } from '@/data/requests/subscription';
import { productSelector } from '@/data/selectors/shop';
import { useAppDispatch, useAppStore } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { useLoading } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { go } from '@/navigation/go';
import type { Id } from '@/navigation/parameters';
import { PURCHASE_PANEL_SCREEN } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { productTypes } from '@/text/constants';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { useChangeShipmentPayment } from '../../useChangeShipmentPayment';

import { usePurchaseFollowUps } from './usePurchaseFollowUps';

const texts = strings.PDP_SCREEN.changeColorAlert;

/** What a customer can do with the product on show. Where that leads once it is done follows by itself. */
export function usePurchasePanelCTAs(
  code: string,
  subscriptionId?: Id,
  currentProductId?: Id,
  currentProductName?: string,
  fromMemberShipTab?: boolean,
) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const entry = useSelector((state: RootState) => productSelector(state, null, code));
  const { colorPlusSubscription, subscriptionAttachments, subscriptionPaymentProfile, qty = 1 } = entry;
  const product = entry.selectedProduct ?? entry.product;
  const held = entry.subscriptionOfProductType?.product;
  const currentName = currentProductName ?? held?.name;
  const targetId = subscriptionId ?? entry.subscriptionId ?? colorPlusSubscription?.subscriptionId;

  const [isAppleDisabledModalShown, setIsAppleDisabledModalShown] = useState(false);
  const changePaymentMethod = useChangeShipmentPayment(code);
  const isAdding = useLoading(addToCart);
  const isShipmentChanging = useLoading(updateSubscriptionProduct);
  const isBuyNow = useSelector(({ shop }: RootState) => Boolean(shop.addToCartIsBuyNow));

  usePurchaseFollowUps({ code, product, subscriptionId: targetId, fromMemberShipTab });

  /** A second press while the first is on its way sends nothing. */
  const send = <Argument>(action: RequestAction<Argument>, argument: Argument) => {
    const isRunning = store.getState().statusReducer[action.requestName]?.status === 'LOADING';
    if (!isRunning) dispatch(action(argument));
  };

  const onBuyNow = () => {
    if (!product) return;
    if (product.renewable) go(PURCHASE_PANEL_SCREEN, { code, isBuyNow: true });
    else send(addToCart, { isBuyNow: true, productId: product.id, subscription: 0, qty });
  };

  const onAddToOrder = () => {
    if (!product) return;
    if (subscriptionPaymentProfile?.paymentGateway === PAYMENT_GATEWAYS.applepay) {
      setIsAppleDisabledModalShown(true);
    } else if (subscriptionAttachments && !subscriptionAttachments.includes(product.product_type)) {
      send(addToCart, { productId: product.id, subscription: 0, qty, subscriptionId: targetId });
    } else {
      go(PURCHASE_PANEL_SCREEN, { code, isBuyNow: false });
    }
  };

  const changeColor = () => {
    if (!product || !targetId) return;
    const isColorPlus = Number(targetId) === Number(colorPlusSubscription?.subscriptionId);
    send(updateSubscriptionColor, {
      subscriptionId: targetId,
      productId: product.id,
      productCode: isColorPlus ? product.code : undefined,
    });
  };
  const onChangeColor = () =>
    showAlert({
      title: texts.title,
      message: currentName
        ? strings.formatString(texts.description, currentName, product?.name ?? '')
        : strings.formatString(texts.descriptionWithNoOriginalName, product?.name ?? ''),
      buttons: [
        { text: texts.cancel, style: 'cancel' },
        { text: texts.confirm, onPress: changeColor },
      ],
      isDismissible: false,
    });

  return {
    onBuyNow,
    onAddToOrder,
    onChangeColor,
    changePaymentMethod,
    isSubscribable: Boolean(product?.renewable),
    hasSubscription: Boolean(entry.subscriptionId),
    hasSubscriptionOfProductType:
      Boolean(held) ||
      (product?.product_type === productTypes.COLOR_KIT && Boolean(colorPlusSubscription?.membershipActive)),
    isCurrentProduct: Number(currentProductId ?? held?.id) === product?.id,
    isBuyNowProcessing: isAdding && isBuyNow,
    isAddToOrderProcessing: (isAdding || isShipmentChanging) && !isBuyNow,
    isChangeColorProcessing: useLoading(updateSubscriptionColor),
    isAppleDisabledModalShown,
    setIsAppleDisabledModalShown,
  };
}
