/*
 * Keeps the state behind the purchase panel and turns it into rows to draw and one action to run.
 * The product's store entry, the membership and the shipment decide which options there are;
 * pressing a row just records a choice, and nothing is bought until handleAddToBag maps that
 * choice to a purchase call. The frequency screen reports back through a callback that sets the
 * same choice.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

import { productSelector } from '@/data/selectors/shop';
import { useMembership } from '@/data/session/useMembership';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { go, goBack } from '@/navigation/go';
import type { ParametersOf } from '@/navigation/parameters';
import type { PURCHASE_PANEL_SCREEN } from '@/navigation/routes';
import { CHANGE_FREQUENCY_SCREEN } from '@/navigation/routes';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { usePurchase } from '../usePurchase';
import { useShipment } from '../useShipment';

import type { PurchaseOption } from './purchaseOptions';
import { BULK, cardsOf, optionsFor } from './purchaseOptions';
import { usePlusInterstitial } from './usePlusInterstitial';

const texts = strings.PURCHASE_PANEL;

interface Choice {
  /**
   * Absent until a row is pressed, so the panel opens with no row selected.
   */
  option?: PurchaseOption;
  /** Between deliveries, where it is not what the product suggests. */
  weeks?: string;
}

/** The ways to buy a product, or to add it to a subscription, and what follows from the one that was chosen. */
export function usePurchasePanel({
  code: productCode,
  isBuyNow = false,
  subscriptionId: cameFrom,
}: ParametersOf<typeof PURCHASE_PANEL_SCREEN>) {
  const entry = useSelector((state: RootState) => productSelector(state, null, productCode));
  const { qty = 1 } = entry;
  const product = entry.selectedProduct ?? entry.product;
  const membership = useMembership();
  const decideOnInterstitial = usePlusInterstitial(product?.product_type, membership);
  const { subscriptionId, isPaidByApple, changePaymentMethod } = useShipment(productCode, cameFrom);
  const purchase = usePurchase({ code: productCode, product, isPanel: true });

  const [choice, setChoice] = useState<Choice>({});
  const [addExtraTube, setAddExtraTube] = useState(false);
  const [isAppleDisabledModalShown, setIsAppleDisabledModalShown] = useState(false);

  const { trackEvent } = useAnalytics();
  const about = { productCode, productId: product?.id, productName: product?.name };
  // As an effect event it reads the current details without being a dependency. The effect lists
  // the three values instead of the object, which is new at each render and would report a view
  // each time.
  const trackView = useEffectEvent(() =>
    trackEvent({ eventName: 'SHOP_PURCHASE_PANEL_VIEWED', properties: about }),
  );
  useEffect(() => trackView(), [productCode, product?.id, product?.name]);

  // A picked frequency wins over the product's default: with a default of '8' and a pick of '12'
  // the rows get '12', without a pick '8'.
  const weeks = choice.weeks ?? product?.product_type_sub_frequency_default ?? '';
  const changeFrequency = (option: PurchaseOption) =>
    go(CHANGE_FREQUENCY_SCREEN, {
      frequency: weeks,
      frequencies: product?.product_type_sub_frequencies?.split(',') ?? [],
      // Picking a frequency also selects the option whose row opened the picker, since both go
      // into one choice.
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
        // Pressing a row drops a picked frequency, except for buyThree. With a default of '8' and
        // a pick of '12', buyThree keeps '12', and a press on another row after that brings back
        // '8'.
        onPress: () => setChoice({ option, weeks: option === 'buyThree' ? choice.weeks : undefined }),
        onPressCta: () => changeFrequency(option),
      }))
    : [];

  // The session may have ended since the panel opened.
  const handleAddToBag = useNavigationWithGuest(() => {
    // The store entry may hold no product yet; the tap then does nothing.
    if (!product) return;
    const productId = product.id;
    const { option } = choice;
    // Handled first and left at once: the bulk quantity replaces the entry's, and the Plus offer
    // is not considered.
    if (option === 'buyThree')
      return purchase.buyNow({ productId, subscription: 0, addExtraTube, qty: BULK.qty });

    if (isBuyNow || option === 'nextShipment') {
      // A subscription of 0 means a single purchase, otherwise it carries the weeks between
      // deliveries. An addition to the next shipment is a single one too, and names the
      // subscription it travels with.
      const addition = isBuyNow
        ? { productId, subscription: option === 'oneTime' ? 0 : weeks, addExtraTube, qty }
        : { productId, subscription: 0, qty, subscriptionId };
      // Asking also stores the answer, so it is asked once for each add and the result steers all
      // three branches.
      if (decideOnInterstitial()) purchase.buyAndOfferPlus({ ...addition, isBuyNow });
      else if (isBuyNow) purchase.buyNow(addition);
      else purchase.addToNextShipment(addition);
    } else if (isPaidByApple) {
      // Reached for an every-shipment add to a subscription paid through Apple: the modal opens
      // and nothing is added.
      setIsAppleDisabledModalShown(true);
    } else if (subscriptionId) {
      purchase.addToEveryShipment({ subscriptionId, productId, qty });
    }
  });

  return {
    screenTitle: isBuyNow && product?.membershipBenefits ? texts.saveWithMembership : texts.chooseOne,
    rows,
    handleAddToBag,
    addExtraTube,
    updateAddExtraTube: () => {
      // The state still has its old value in this handler, so the event negates it again to report
      // the new one.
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
