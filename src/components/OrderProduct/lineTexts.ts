/*
 * Turns raw order line values into display text: a delivery interval into a recurrence label, a
 * price into a string, and a product into the picture that stands for it. The helpers are pure and
 * hold no state. Missing input gives an empty string or undefined instead of throwing.
 */
import { productTypes } from '@/text/constants';
import { strings } from '@/text/strings';

const texts = strings.ORDER_PRODUCT;
const MONTHLY_FROM_WEEKS = 4;
const YEARLY_FROM_WEEKS = 48;

export function getPriceRecurrencyText(frequency?: number | string | null) {
  // Null counts as 0 weeks and undefined or other text as NaN, so neither gets a label. "4" to
  // "47" read as monthly, 48 and above as yearly.
  const weeks = Number(frequency);
  if (weeks >= YEARLY_FROM_WEEKS) return texts.yearly;
  return weeks >= MONTHLY_FROM_WEEKS ? texts.monthly : undefined;
}

/** "24.00", "29.00/year" or "FREE": a line's price has no currency sign. */
export function linePriceText(price?: number, recurrence?: string) {
  if (typeof price !== 'number' || Number.isNaN(price)) return '';
  if (price === 0) return strings.FREE;
  return recurrence
    ? strings.formatString(texts.finalPriceWithRecurrency, price.toFixed(2), recurrence)
    : strings.formatString(texts.finalPrice, price.toFixed(2));
}

export interface PicturedProduct {
  product_type?: string;
  images?: { small?: string | null; pdp?: string | null; overrideImage?: string | null } | null;
}

/**
 * A gift card has no fallback: without its `pdp` picture the result is empty.
 */
export const linePicture = ({ product_type, images }: PicturedProduct) =>
  product_type === productTypes.GIFTCARD ? images?.pdp : images?.overrideImage || images?.small;
