import type { ReactNode } from 'react';
import { useCallback, useDeferredValue, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { Colors } from '@/components/tokens';
import { useLasting } from '@/components/useLasting';
import type { ShopCategories as Categories } from '@/data/records/shop';
import { getCategories } from '@/data/requests/shop';
import { useAppDispatch } from '@/data/store/hooks';
import { useStatus } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { useNavigateShop } from '@/navigation/useNavigateShop';

interface ShopCategoriesProps {
  children: (categories: Categories, openItem: (code?: string, type?: string) => void) => ReactNode;
}

/** Draws the shop's categories once they are there. While a tapped item is looked up, a spinner covers them. */
export function ShopCategories({ children }: ShopCategoriesProps) {
  const dispatch = useAppDispatch();
  const categories = useSelector((state: RootState) => state.shop.categories);
  const { status, error: categoriesError } = useStatus(getCategories);
  const { handleOnItemPress, showLoading, hasFailed, error, retrySearch, forgetSearch } = useNavigateShop();

  const openItem = useLasting(handleOnItemPress);
  // The screen's frame answers the tap, and the products follow with the next picture.
  const isOpen = useDeferredValue(true, false);

  const fetchCategories = useCallback(() => void dispatch(getCategories()), [dispatch]);
  // Signing out takes them away while the shop stays open.
  const isMissing = !categories && status !== 'LOADING' && status !== 'ERROR';
  useEffect(() => {
    if (isMissing) fetchCategories();
  }, [isMissing, fetchCategories]);

  if (hasFailed) return <ErrorScreen error={error} onRetry={retrySearch} onBack={forgetSearch} />;
  if (!categories) {
    return status === 'ERROR' ? (
      <ErrorScreen error={categoriesError} onRetry={fetchCategories} />
    ) : (
      <Loader fullScreen />
    );
  }
  return (
    <>
      {isOpen && children(categories, openItem)}
      {showLoading && <Loader backgroundColor={Colors.uiColor11} style={StyleSheet.absoluteFill} />}
    </>
  );
}
