import { useEffect, useEffectEvent, useState } from 'react';

import { useShowToast } from '@/components/Toast';
import { addToCart } from '@/data/requests/bag';
import { useAppDispatch, useOutcome, useStatus } from '@/data/store/requestStatus';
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
  const [pendingId, setPendingId] = useState<number | null>(null);
  const [isListProductAdded, setIsListProductAdded] = useState(false);

  const announce = () => {
    showToast({ message: strings.RECOMMENDED.addedMessage });
    dispatch(addToCart.reset());
  };
  const end = () => {
    setIsFirstDone(true);
    setPendingId(null);
  };
  useOutcome(addToCart, {
    onSuccess: () => {
      if (products.some(({ id }) => id === pendingId)) setIsListProductAdded(true);
      end();
      announce();
    },
    onError: end,
  });

  const announceEarlier = useEffectEvent(() => {
    // The add that led here was faster than this screen.
    if (status === 'SUCCESS') announce();
  });
  useEffect(() => announceEarlier(), []);

  // The session may have ended since the offers were made.
  const addToBag = useNavigationWithGuest((productId: number) => {
    setPendingId(productId);
    dispatch(addToCart({ productId, qty: 1, subscription: 0, isBuyNow: true }));
  });

  return {
    addToBag,
    pendingId,
    isAdding,
    /** What led here is still on its way, and its answer brings the offers. */
    isAwaited: isAdding && !isFirstDone,
    isListProductAdded,
  };
}
