import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { getCartItemsCount } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';

/** Number of items in the bag, asked anew each time the screen gains the focus. */
export function useShopCartItemsCount() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(getCartItemsCount());
    }, [dispatch]),
  );
  return useSelector((state: RootState) => state.shop.cartItemsCount);
}
