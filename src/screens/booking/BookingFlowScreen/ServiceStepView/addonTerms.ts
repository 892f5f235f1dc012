import type { TRSService, TRSServiceAddon } from '@/data/records/salonService';

/** One price, or one for members beside that for everybody else. */
export type Price = number | { members: number; nonMembers: number };

/** A treatment has a price of its own. A variant shows what it costs on top of its service. */
export function getPriceForAddonCard(
  addon: Pick<TRSServiceAddon, 'price' | 'proPlusMemberPrice' | 'isAddOnTreatment'>,
  service: Pick<TRSService, 'price' | 'proPlusMemberPrice'>,
  isMember: boolean,
): Price {
  const base = addon.isAddOnTreatment ? { price: 0, proPlusMemberPrice: 0 } : service;
  const nonMembers = Math.max(0, addon.price - base.price);
  if (isMember || !addon.proPlusMemberPrice || typeof base.proPlusMemberPrice !== 'number') return nonMembers;
  return { nonMembers, members: Math.max(0, addon.proPlusMemberPrice - base.proPlusMemberPrice) };
}

/** An add-on's own minutes include those of its service. */
export const getAddedTime = (addon: TRSServiceAddon, service: TRSService) =>
  Math.max(0, addon.requiredTimeInMinutes - service.requiredTimeInMinutes);
