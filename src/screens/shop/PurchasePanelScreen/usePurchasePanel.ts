import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { useShowToast } from '@/components/Toast';
import { getProduct } from '@/data/requests/product';
import { productSelector } from '@/data/selectors/shop';
import { useMembership } from '@/data/session/useMembership';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { go, goBack } from '@/navigation/go';
import { CHANGE_FREQUENCY_SCREEN } from '@/navigation/routes';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { productTypes, toastTypes } from '@/text/constants';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

import { useChangeShipmentPayment } from '../useChangeShipmentPayment';
import { usePurchase } from '../usePurchase';

import type { PurchaseOption } from './purchaseOptions';
import { BULK, cardsOf, optionsFor } from './purchaseOptions';
import { usePlusInterstitial } from './usePlusInterstitial';

const texts = strings.PURCHASE_PANEL;

interface Choice {
  option?: PurchaseOption;
  /** Between deliveries, where it is not what the product suggests. */
  weeks?: string;
}

interface Amount {
  product_id: number;
  qty: number;
}

/** All that comes with every order, with more of one product: a second line of it could not be changed by itself. */
function withMore(items: readonly Amount[], added: Amount) {
  const amounts = items.map(({ product_id, qty }) => ({ product_id, qty }));
  const held = amounts.find(({ product_id }) => product_id === added.product_id);
  if (!held) return [...amounts, added];
  held.qty += added.qty;
  return amounts;
}

/** The ways to buy a product, or to add it to a subscription, and what follows from the one that was chosen. */
export function usePurchasePanel(productCode: string, isBuyNow: boolean) {
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const entry = useSelector((state: RootState) => productSelector(state, null, productCode));
  const { qty = 1, subscriptionId, subscriptionItems, subscriptionPaymentProfile } = entry;
  const product = entry.selectedProduct ?? entry.product;
  const membership = useMembership();
  const decideOnInterstitial = usePlusInterstitial(product?.product_type, membership);
  const changePaymentMethod = useChangeShipmentPayment(productCode);
  const purchase = usePurchase({ code: productCode, product, isPanel: true });

  const [choice, setChoice] = useState<Choice>({});
  const [addExtraTube, setAddExtraTube] = useState(false);
  const [isAppleDisabledModalShown, setIsAppleDisabledModalShown] = useState(false);

  const { trackEvent } = useAnalytics();
  const about = { productCode, productId: product?.id, productName: product?.name };
  const trackView = useEffectEvent(() =>
    trackEvent({ eventName: 'SHOP_PURCHASE_PANEL_VIEWED', properties: about }),
  );
  useEffect(() => trackView(), [productCode, product?.id, product?.name]);

  const weeks = choice.weeks ?? product?.product_type_sub_frequency_default ?? '';
  const changeFrequency = (option: PurchaseOption) =>
    go(CHANGE_FREQUENCY_SCREEN, {
      frequency: weeks,
      frequencies: product?.product_type_sub_frequencies?.split(',') ?? [],
      onFrequencySelected: (chosen) => {
        goBack();
        setChoice({ option, weeks: chosen });
      },
    });

  const options = optionsFor({
    isBuyNow,
    hasBenefits: Boolean(product?.membershipBenefits),
    canBuyThree: membership.isPvmAvailable && product?.product_type === productTypes.COLOR_KIT,
  });
  const cards = product && cardsOf(product, { qty, weeks });
  const rows = cards
    ? options.map((option) => ({
        ...cards[option],
        selected: option === choice.option,
        onPress: () => setChoice({ option, weeks: option === 'buyThree' ? choice.weeks : undefined }),
        onPressCta: () => changeFrequency(option),
      }))
    : [];

  // The session may have ended since the panel opened.
  const handleAddToBag = useNavigationWithGuest(() => {
    if (!product) return;
    const productId = product.id;
    const { option } = choice;
    if (option === 'buyThree')
      return purchase.buyNow({ productId, subscription: 0, addExtraTube, qty: BULK.qty });

    if (isBuyNow || option === 'nextShipment') {
      const addition = isBuyNow
        ? { productId, subscription: option === 'oneTime' ? 0 : weeks, addExtraTube, qty }
        : { productId, subscription: 0, qty, subscriptionId: subscriptionId ?? undefined };
      if (decideOnInterstitial()) purchase.buyAndOfferPlus({ ...addition, isBuyNow });
      else if (isBuyNow) purchase.buyNow(addition);
      else purchase.addToNextShipment(addition);
    } else if (subscriptionPaymentProfile?.paymentGateway === PAYMENT_GATEWAYS.applepay) {
      setIsAppleDisabledModalShown(true);
    } else if (subscriptionId && subscriptionItems) {
      const products = withMore(subscriptionItems, { product_id: productId, qty });
      purchase.addToEveryShipment({ subscriptionId, changes: { products } });
    } else {
      // What is sent replaces the whole content, so it can't do without knowing it.
      showToast({ message: strings.COMMON.error, type: toastTypes.ERROR });
      dispatch(getProduct({ code: productCode }));
    }
  });

  return {
    screenTitle: isBuyNow && product?.membershipBenefits ? texts.saveWithMembership : texts.chooseOne,
    rows,
    handleAddToBag,
    addExtraTube,
    updateAddExtraTube: () => {
      setAddExtraTube(!addExtraTube);
      trackEvent({
        eventName: 'SHOP_EXTRA_TUBE_CHECKED',
        properties: { ...about, addExtraTube: !addExtraTube },
      });
    },
    product_type: product?.product_type,
    extraTubeText: product?.extraTubeText,
    hasChromelle: Boolean(product?.includesChromelle) && product?.includesChromelle !== 'NONE',
    isGetSubscriptionsLoading: membership.isLoading,
    isAppleDisabledModalShown,
    setIsAppleDisabledModalShown,
    changePaymentMethod,
  };
}
