/*
 * Decides which ways of buying are offered and what the card of each says. `optionsFor` gives the
 * options in order, and `cardsOf` builds texts and prices for every option, offered or not. Both
 * are pure functions joined by the option names, so a new name needs a card before the record type
 * checks.
 */
import type { RadioButtonCardProps } from '@/components/RadioButtonCard';
import type { ShownProduct } from '@/data/requests/product';
import { strings } from '@/text/strings';

const texts = strings.PURCHASE_PANEL;
const { formatString } = strings;

/** Ways to buy a product, alone or with a subscription. */
export type PurchaseOption =
  'membership' | 'oneTime' | 'autoDelivery' | 'buyThree' | 'nextShipment' | 'everyShipment';

/**
 * The saving is taken once from the total of three, not from each piece.
 */
export const BULK = { qty: 3, saving: 18 } as const;

interface Offer {
  isBuyNow: boolean;
  hasBenefits: boolean;
  canBuyThree: boolean;
}

/**
 * Without `isBuyNow` the other two flags don't matter. With all three set the result is
 * membership, oneTime, buyThree: benefits replace automatic delivery and put the subscribed price
 * first.
 */
export function optionsFor({ isBuyNow, hasBenefits, canBuyThree }: Offer): PurchaseOption[] {
  if (!isBuyNow) return ['nextShipment', 'everyShipment'];
  return [
    ...(hasBenefits ? (['membership', 'oneTime'] as const) : (['oneTime', 'autoDelivery'] as const)),
    ...(canBuyThree ? (['buyThree'] as const) : []),
  ];
}

type CardTexts = Omit<RadioButtonCardProps, 'onPress' | 'selected'>;

/** What the card of each option says. */
export function cardsOf(
  { name, price, sub_price, membershipBenefits }: ShownProduct,
  { qty, weeks }: { qty: number; weeks: number | string },
): Record<PurchaseOption, CardTexts> {
  // Multiplied first and rounded last, so that no remainder of the floating-point product shows:
  // 39.99 twice gives "79.98". The results are strings without a currency sign.
  const priceOnce = (price * qty).toFixed(2);
  const priceSubscribed = (sub_price * qty).toFixed(2);
  return {
    membership: {
      title: texts.membershipTitle,
      description: name,
      descriptionRows: membershipBenefits,
      disclaimer: formatString(texts.frequencyDisclaimer, weeks),
      ctaTitle: texts.changeFrequency,
      footerToTheLeft: true,
      price: priceSubscribed,
    },
    oneTime: { title: texts.oneTimeOrderTitle, description: name, price: priceOnce },
    autoDelivery: {
      title: texts.autoDeliveryTitle,
      description: formatString(texts.autoDeliveryDescription, weeks),
      ctaTitle: texts.changeFrequency,
      price: priceSubscribed,
    },
    // Always three, whatever quantity was chosen before.
    buyThree: {
      title: formatString(texts.buyNSaveN, BULK.qty, BULK.saving),
      description: formatString(texts.stockAndSave, name),
      price: (price * BULK.qty - BULK.saving).toFixed(2),
      priceOrigin: (price * BULK.qty).toFixed(2),
    },
    nextShipment: { title: texts.shipWithNextOrderTitle, description: '', price: priceOnce },
    everyShipment: {
      title: texts.shipWithEveryOrderTitle,
      description: texts.shipWithEveryOrderDescription,
      price: priceSubscribed,
    },
  };
}
