import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { addToCart } from '@/data/requests/bag';
import { addToEveryShipment, updateSubscriptionColor } from '@/data/requests/subscription';
import { useLoading } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { go } from '@/navigation/go';
import type { ForSubscription } from '@/navigation/parameters';
import { PURCHASE_PANEL_SCREEN } from '@/navigation/routes';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { confirm } from '@/platform/confirm';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { usePurchase } from '../../usePurchase';
import { useShipment } from '../../useShipment';
import type { LoadedProduct } from '../loadedProduct';

const texts = strings.PDP_SCREEN.changeColorAlert;

/** The kind of add that is under way. Beneath the purchase panel the page isn't drawn again for it; a return looks anew. */
function useAddInSight() {
  const navigation = useNavigation();
  return useSelector(({ shop, statusReducer }: RootState) => {
    if (statusReducer[addToCart.requestName]?.status !== 'LOADING' || !navigation.isFocused())
      return undefined;
    return shop.addToCartIsBuyNow ? 'buyNow' : 'toOrder';
  });
}

/** What a customer can do with the product on show. */
export function usePurchasePanelCTAs(entry: LoadedProduct, opened: ForSubscription) {
  const { selectedProduct: product, colorPlusSubscription, subscriptionAttachments, qty } = entry;
  const { code } = entry.product;
  const held = entry.subscriptionOfProductType?.product;
  const purchase = usePurchase({ code, product });
  const shipment = useShipment(code, opened.subscriptionId);
  const [isAppleDisabledModalShown, setIsAppleDisabledModalShown] = useState(false);
  const adding = useAddInSight();
  const isShipmentChanging = useLoading(addToEveryShipment);

  const onBuyNow = () => {
    if (product.renewable) go(PURCHASE_PANEL_SCREEN, { code, isBuyNow: true });
    else purchase.buyNow({ productId: product.id, subscription: 0, qty });
  };

  /** Takes the id of an add-on, which is bought on its own. Without one the product joins the customer's shipment. */
  const onAddToOrder = (addOnId?: number) => {
    if (shipment.isPaidByApple) setIsAppleDisabledModalShown(true);
    else if (addOnId) purchase.buyNow({ productId: addOnId, subscription: 0, qty: 1 });
    else if (subscriptionAttachments?.includes(product.product_type) === false) {
      const { subscriptionId } = shipment;
      purchase.addToNextShipment({ productId: product.id, subscription: 0, qty, subscriptionId });
    } else go(PURCHASE_PANEL_SCREEN, { code, isBuyNow: false, subscriptionId: opened.subscriptionId });
  };

  const onChangeColor = async () => {
    const recoloredId =
      opened.subscriptionId ?? entry.subscriptionId ?? colorPlusSubscription?.subscriptionId;
    const currentName = opened.currentProductName ?? held?.name;
    const message = currentName
      ? strings.formatString(texts.description, currentName, product.name)
      : strings.formatString(texts.descriptionWithNoOriginalName, product.name);
    if (
      !recoloredId ||
      !(await confirm({ title: texts.title, message, no: texts.cancel, yes: texts.confirm }))
    )
      return;
    const isColorPlus = Number(recoloredId) === Number(colorPlusSubscription?.subscriptionId);
    purchase.changeColor({
      subscriptionId: recoloredId,
      productId: product.id,
      productCode: isColorPlus ? product.code : undefined,
    });
  };

  return {
    onAddToOrder: useNavigationWithGuest(onAddToOrder),
    changeColor: purchase.changeColor,
    /** For `FooterWithCTAs`. */
    buttons: {
      onBuyNowPress: useNavigationWithGuest(onBuyNow),
      onAddToOrderPress: () => onAddToOrder(),
      onChangeColorPress: onChangeColor,
      hasSubscription: Boolean(entry.subscriptionId),
      hasSubscriptionOfProductType:
        Boolean(held) ||
        (product.product_type === productTypes.COLOR_KIT && Boolean(colorPlusSubscription?.membershipActive)),
      isCurrentProduct: Number(opened.currentProductId ?? held?.id) === product.id,
      isBuyNowProcessing: adding === 'buyNow',
      isAddToOrderProcessing: adding === 'toOrder' || isShipmentChanging,
      isChangeColorProcessing: useLoading(updateSubscriptionColor),
    },
    /** For `ApplePayDisabledModal`. */
    appleNotice: {
      showModal: isAppleDisabledModalShown,
      onButtonPress: shipment.changePaymentMethod,
      onCloseModal: () => setIsAppleDisabledModalShown(false),
    },
  };
}
