import type { Bag } from '@/data/records/shop';
import { PLENIVO_PRO_PLUS, PVM } from '@/text/productConstants';

import { isAvailable } from '../pickUp';

/** How the bag reaches the customer, and whether she has a say in that. */
export function fulfilmentOf({ items, bopisLocations, requiresShipping }: Partial<Bag>) {
  const lines = items ?? [];
  const available = bopisLocations?.filter(isAvailable) ?? [];
  const selected = available.find((salon) => salon.selected);
  const hasPaidLine = lines.some(({ product, price }) => product.code !== PVM.CODE && price !== 0);
  const isOnlyProPlus = lines.length === 1 && lines[0]!.product.code === PLENIVO_PRO_PLUS.CODE;
  return {
    isPickUp: Boolean(bopisLocations?.some((salon) => salon.selected)),
    /** Where she picks it up, or could. */
    salon: selected ?? available[0],
    hasPaidLine,
    hasChoice: Boolean(requiresShipping || selected) && hasPaidLine && !isOnlyProPlus,
  };
}
