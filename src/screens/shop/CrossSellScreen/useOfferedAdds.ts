import { useState } from 'react';

import { useShowToast } from '@/components/Toast';
import { addToCart } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import { useLoading } from '@/data/store/requestStatus';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { strings } from '@/text/strings';

import type { OfferedProduct } from './useOffers';

/** Adds offered products to the bag, and tells how each add is getting on: also the one that led here. */
export function useOfferedAdds(products: readonly OfferedProduct[]) {
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const isAdding = useLoading(addToCart);
  const [isFirstDone, setIsFirstDone] = useState(!isAdding);
  if (!isAdding && !isFirstDone) setIsFirstDone(true);
  const [pendingIds, setPendingIds] = useState<number[]>([]);
  const [isListProductAdded, setIsListProductAdded] = useState(false);

  // The session may have ended since the offers were made.
  const addToBag = useNavigationWithGuest(async (productId: number) => {
    setPendingIds((pending) => [...pending, productId]);
    const { status } = await dispatch(addToCart({ productId, qty: 1, subscription: 0, isBuyNow: true }));
    setPendingIds((pending) => pending.filter((id) => id !== productId));
    if (status !== 'SUCCESS') return;
    showToast({ message: strings.RECOMMENDED.addedMessage });
    if (products.some(({ id }) => id === productId)) setIsListProductAdded(true);
  });

  return {
    addToBag,
    /** Each offer rests until its own add has ended. */
    pendingIds,
    isAdding,
    /** What led here is still on its way, and its answer brings the offers. */
    isAwaited: isAdding && !isFirstDone,
    isListProductAdded,
  };
}
