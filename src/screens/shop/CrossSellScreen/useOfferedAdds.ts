import { useEffect, useEffectEvent, useState } from 'react';

import { useShowToast } from '@/components/Toast';
import { addToCart } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import { useStatus } from '@/data/store/requestStatus';
import { useOutcome } from '@/data/store/useOutcome';
import { useNavigationWithGuest } from '@/navigation/useNavigationWithGuest';
import { strings } from '@/text/strings';

import type { OfferedProduct } from './useOffers';

/** Adds offered products to the bag, and tells how each add is getting on: also the one that led here. */
export function useOfferedAdds(products: readonly OfferedProduct[]) {
  const dispatch = useAppDispatch();
  const { showToast } = useShowToast();
  const { status } = useStatus(addToCart);
  const isAdding = status === 'LOADING';
  const [isFirstDone, setIsFirstDone] = useState(!isAdding);
  const [pendingIds, setPendingIds] = useState<number[]>([]);
  const [isListProductAdded, setIsListProductAdded] = useState(false);

  const announce = () => {
    showToast({ message: strings.RECOMMENDED.addedMessage });
    dispatch(addToCart.reset());
  };
  useOutcome(addToCart, {
    onSuccess: () => {
      setIsFirstDone(true);
      announce();
    },
    onError: () => setIsFirstDone(true),
  });

  const announceEarlier = useEffectEvent(() => {
    // The add that led here was faster than this screen.
    if (status === 'SUCCESS') announce();
  });
  useEffect(() => announceEarlier(), []);

  // The session may have ended since the offers were made.
  const addToBag = useNavigationWithGuest(async (productId: number) => {
    setPendingIds((pending) => [...pending, productId]);
    const { status: outcome } = await dispatch(
      addToCart({ productId, qty: 1, subscription: 0, isBuyNow: true }),
    );
    setPendingIds((pending) => pending.filter((id) => id !== productId));
    if (outcome === 'SUCCESS' && products.some(({ id }) => id === productId)) setIsListProductAdded(true);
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
