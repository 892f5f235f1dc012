/*
 * Joins two dependent requests into one: the offer is reported until its settings are there, then
 * the products, and a retry starts again from the offer.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { getFreeGiftOptions } from '@/data/requests/settings';
import { getFreeProducts } from '@/data/requests/shop';
import { freeGiftOptionsSelector } from '@/data/selectors/settings';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';

const OFFER = getFreeGiftOptions();

/** Asks what is on offer, then for those products. */
export function useFreeProducts() {
  const offer = useOwnRequest(OFFER);
  const { settings } = useSelector(freeGiftOptionsSelector);
  const offered = offer.status === 'SUCCESS' ? settings : undefined;
  // Without the memo each render would make a new request object; undefined is passed until the
  // offer is known.
  const products = useOwnRequest(useMemo(() => offered && getFreeProducts(offered), [offered]));
  const freeProducts = useSelector((state: RootState) => state.shop.freeProducts);

  const request = { ...(offered ? products : offer), retry: offer.retry };
  // The store may still hold products from before, so they are kept back until this request
  // succeeds.
  return { request, freeProducts: request.status === 'SUCCESS' ? freeProducts : undefined };
}
