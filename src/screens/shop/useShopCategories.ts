/*
 * Gives the shop's categories from the store, with the status of their request and a way to start
 * it. Nothing is fetched until the caller asks.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { getCategories } from '@/data/requests/shop';
import { useAppDispatch, useStatus } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';

export function useShopCategories() {
  const dispatch = useAppDispatch();
  const categories = useSelector((state: RootState) => state.shop.categories);
  const { status, error } = useStatus(getCategories);
  // Keeps its identity between renders, so effects can depend on it. The promise is dropped: the
  // outcome shows in the status.
  const fetchCategories = useCallback(() => void dispatch(getCategories()), [dispatch]);
  return { categories, getCategoriesStatus: status, getCategoriesError: error, fetchCategories };
}
