import type { AppliedPromo } from '@/data/records/promotion';

import { ApiError } from '../server/answer';
import { cents } from '../server/money';

/** The only way of shipping that a promotion pays for. */
export const STANDARD_SHIPPING = 'standard';

interface Promotion {
  id: number;
  code: string;
  displayName: string;
  /** Of every hundred dollars. */
  percent?: number;
  amount?: number;
  isFreeShipping?: boolean;
}

/** Codes that anybody can enter, wherever the app takes one. */
export const promotions: Promotion[] = [
  { id: 501, code: 'WELCOME10', displayName: '10% off your order', percent: 10 },
  { id: 502, code: 'GLOW5', displayName: '$5 off', amount: 5 },
  { id: 503, code: 'SHIPFREE', displayName: 'Free shipping', isFreeShipping: true },
];

/** For salon visits from Monday to Friday. */
export const WEEKDAY_PROMOTIONS: Promotion[] = [
  { id: 520, code: 'WEEKDAY15', displayName: '15% off on weekdays', percent: 15 },
  { id: 521, code: 'MIDWEEK5', displayName: '$5 off on weekdays', amount: 5 },
];

/** The house applies it, and the customer can't take it off. */
export const BIRTHDAY_TREAT: Promotion = {
  id: 516,
  code: 'BIRTHDAY',
  displayName: 'Birthday treat',
  amount: 3,
};

/** What a promotion takes off a sum, as it is shown where it applies. Free shipping shows as the shipping's price. */
export function applied(
  { id, code, displayName, ...offer }: Promotion,
  sum: number,
  shipping = 0,
): AppliedPromo {
  const amount = cents(Math.min(sum, offer.amount ?? (sum * (offer.percent ?? 0)) / 100));
  const displayAmount = offer.isFreeShipping ? shipping : amount;
  return {
    id,
    code,
    displayName,
    amount,
    displayAmount,
    agentCanRemove: true,
    asCredits: false,
    can_remove: id === BIRTHDAY_TREAT.id ? 0 : 1,
    hide_promo_code: 0,
    persist: false,
    offers: [
      {
        type: offer.isFreeShipping ? 'freeShipping' : 'amountOff',
        display_name: displayName,
        showOriginalPrice: 0,
        displayAmount,
        ...(offer.isFreeShipping && { shippingTypeCode: STANDARD_SHIPPING }),
      },
    ],
  };
}

/** Adds a code that a customer typed to the ids of the promotions in force. */
export function withPromotion(ids: number[], typed: unknown) {
  const code = String(typed ?? '')
    .trim()
    .toUpperCase();
  const promotion = promotions.find((one) => one.code === code);
  if (!promotion) throw new ApiError(400, 'PROMO_CODE_INVALID', 'Invalid promo code.');
  if (ids.includes(promotion.id)) {
    throw new ApiError(409, 'PROMO_EXCEEDS_CUSTOMER_LIMIT', 'This promotion has been fully redeemed.');
  }
  return [...ids, promotion.id];
}

export function withoutPromotion(ids: number[], promoId: unknown) {
  if (Number(promoId) === BIRTHDAY_TREAT.id)
    throw new ApiError(409, 'PROMO_FIXED', 'This promotion can not be removed.');
  return ids.filter((id) => id !== Number(promoId));
}

/** Comes with a visit by itself, without a code. */
export const QUIET_MORNING: Promotion = { id: 3895, code: '', displayName: 'Quiet morning', amount: 15 };

/** The amounts of these two depend on what is booked. */
export const MEMBER_PRICES = { id: 3894, code: '', displayName: 'Member prices' };
export const PREPAID_PACKAGE = { id: 3893, code: '' };

export const appliedTo = (sum: number, ids: number[], shipping = 0) =>
  [...promotions, ...WEEKDAY_PROMOTIONS, BIRTHDAY_TREAT, QUIET_MORNING]
    .filter(({ id }) => ids.includes(id))
    .map((promotion) => applied(promotion, sum, shipping));

export const paysShipping = ({ offers }: AppliedPromo) => offers.some(({ type }) => type === 'freeShipping');
