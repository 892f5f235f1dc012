/*
 * Chooses the words for one payment method: card type and last digits for a card, a fixed text for
 * PayPal, the display name for the rest.
 */
import type { PaymentProfileRecord } from '@/data/records/payment';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';
import { strings } from '@/text/strings';

const texts = strings.PAYMENT_METHODS_SCREEN;

/** What a screen reader calls a payment method. */
export function spokenName({ ccType, ccNum = '', paymentGateway, displayName }: PaymentProfileRecord) {
  // The card type decides, before the gateway is looked at. A missing number counts as '' and a
  // number of fewer than four digits is used whole.
  if (ccType) return strings.formatString(texts.creditCardAccessibilityLabel, ccType, ccNum.slice(-4));
  return paymentGateway === PAYMENT_GATEWAYS.paypal ? texts.payPalAccessibilityLabel : displayName;
}
