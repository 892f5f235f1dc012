/*
 * Shows the products of the category named in the route as a grid, and loads the shop's categories
 * first if the store has none. The categories come from the store through useShopCategories, while
 * a press on a product goes through useNavigateShop. That hook's loading and failure states are
 * drawn here too, over or instead of the grid.
 */
import { useEffect, useMemo } from 'react';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useAnalytics } from '@/integrations/analytics';
import type { ScreenProps } from '@/navigation/parameters';
import { SEE_ALL_PRODUCTS_CATEGORY_SCREEN } from '@/navigation/routes';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';

import { useShopCategories } from '../useShopCategories';

import { ProductGrid } from './ProductGrid';

/** All products of one category of the shop. */
export default function AllProductsCategoryScreen({
  route: { params },
}: ScreenProps<typeof SEE_ALL_PRODUCTS_CATEGORY_SCREEN>) {
  const { category } = params;
  const { trackEvent } = useAnalytics();
  const { categories, getCategoriesStatus, getCategoriesError, fetchCategories } = useShopCategories();
  const { handleOnItemPress, showLoading, hasFailed, error, retrySearch, forgetSearch } = useNavigateShop();

  useSetNavigationOptions(useMemo(() => ({ title: category }), [category]));
  // A failed fetch changes neither dependency, so it is not repeated by itself: the retry button
  // of the error page does that.
  useEffect(() => {
    // A link opens this page before the shop tab has loaded anything.
    if (!categories) fetchCategories();
  }, [categories, fetchCategories]);
  useEffect(() => {
    trackEvent({ eventName: 'SHOP_PRODUCT_CATEGORY_VIEWED', properties: { category } });
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once a category
  }, [category]);

  if (hasFailed) return <ErrorScreen error={error} onRetry={retrySearch} onBack={forgetSearch} />;
  // The status is read only while there are no categories, so a later failure does not hide a grid
  // that can be shown. A category that the store does not know gives an empty grid.
  if (!categories) {
    return getCategoriesStatus === 'ERROR' ? (
      <ErrorScreen error={getCategoriesError} onRetry={fetchCategories} />
    ) : (
      <Loader fullScreen />
    );
  }
  return (
    <>
      <ProductGrid
        screenId={SEE_ALL_PRODUCTS_CATEGORY_SCREEN}
        items={categories[category] ?? []}
        onItemPress={handleOnItemPress}
      />
      {showLoading && <Loader fullScreen />}
    </>
  );
}
