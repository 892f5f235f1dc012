import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { getCartItemsCount } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

/** Number of items in the bag, asked anew each time the screen gains the focus or somebody else has signed in. */
export function useShopCartItemsCount() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const sessionNumber = useSelector((state: RootState) => state.session.sessionNumber);
  useEffect(() => {
    if (isFocused) dispatch(getCartItemsCount());
  }, [dispatch, isFocused, sessionNumber]);
  return useSelector((state: RootState) => state.shop.cartItemsCount);
}
