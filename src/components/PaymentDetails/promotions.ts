import { strings } from '@/text/strings';

/** What the summary reads of a promotion, be it on a bag, an order, a subscription or a salon visit. */
export interface ShownPromo {
  id: number;
  code?: string | null;
  displayName?: string | null;
  displayAmount?: number | null;
  amount?: number | null;
  can_remove?: number | boolean | null;
  offers?: readonly { type?: string | null; amount?: number | string | null }[] | null;
}

export interface PromoError {
  code?: string | null;
  message?: string | null;
}

const shippingOffers = ({ offers }: ShownPromo) =>
  offers?.filter(({ type }) => type === 'freeShipping') ?? [];

export const hasFreeShipping = (promo: ShownPromo) => shippingOffers(promo).length > 0;

/** What a promotion takes off the products. Its free shipping shows on the shipping row instead. */
export function promoAmount(promo: ShownPromo, shipping: number) {
  const freeShipping = shippingOffers(promo).reduce(
    (sum, { amount }) => sum + (Number(amount) || shipping),
    0,
  );
  const amount = Math.abs(promo.displayAmount || promo.amount || 0) - freeShipping;
  return Math.max(0, Math.round(amount * 100) / 100);
}

const knownErrors = new Map(Object.entries(strings.PAYMENT_DETAILS.promoErrors));

export const promoErrorText = (error?: PromoError) => error?.message || knownErrors.get(error?.code ?? '');
