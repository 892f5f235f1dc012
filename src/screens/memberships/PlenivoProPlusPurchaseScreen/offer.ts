import { addDays } from 'date-fns';

import type { Tressary } from '@/data/records/salon';
import { readDate } from '@/text/dates';

export type OfferSalon = Pick<
  Tressary,
  '_id' | 'thumb' | 'city' | 'state' | 'distance' | 'openingDate' | 'membershipPrices'
> & { neighborhood?: string | null };

interface FoundingTerms {
  foundingMemberDiscount?: number;
  foundingMembershipDaysAfterOpen?: number;
}

export interface Offer {
  /** The salon's own price, if it has one. */
  price?: number;
  /** While the salon is new, its price counts as lowered. */
  founding?: { discount: number; price: number; fullPrice: number };
}

const USUAL = { days: 60, discount: 20, price: 75 };

export function offerAt(
  salon: Pick<OfferSalon, 'openingDate' | 'membershipPrices'> | undefined,
  terms: FoundingTerms | undefined,
  now: Date,
): Offer {
  if (!salon) return {};
  const { openingDate = now, membershipPrices } = salon;
  const price = Number.isFinite(membershipPrices?.proPlus) ? membershipPrices?.proPlus : undefined;
  const isNew = now < addDays(readDate(openingDate), terms?.foundingMembershipDaysAfterOpen || USUAL.days);
  if (!isNew) return { price };

  const discount = Number(terms?.foundingMemberDiscount) || USUAL.discount;
  const lowered = price || USUAL.price;
  return { price, founding: { discount, price: lowered, fullPrice: lowered + discount } };
}

const FAR_MILES = 100;
export const isFarAway = ({ distance }: Pick<OfferSalon, 'distance'>) => Number(distance ?? 0) > FAR_MILES;
