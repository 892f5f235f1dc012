/*
 * Shows one category of the shop as a grid. ShopCategories supplies the products by category and
 * the press handler to its child function, and this screen picks its own category from them and
 * reports the view to analytics.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@/integrations/analytics';
import type { ScreenProps } from '@/navigation/parameters';
import { SEE_ALL_PRODUCTS_CATEGORY_SCREEN } from '@/navigation/routes';

import { ProductGrid } from '../AllProductsByTypeScreen/ProductGrid';
import { ShopCategories } from '../ShopCategories';

/** All products of one category of the shop. */
export function AllProductsCategory({
  route: { params },
}: ScreenProps<typeof SEE_ALL_PRODUCTS_CATEGORY_SCREEN>) {
  const { category } = params;
  const { trackEvent } = useAnalytics();

  // As an effect event it may use the latest trackEvent without being a dependency, so the view is
  // reported again only when the category changes.
  const track = useEffectEvent(() =>
    trackEvent({ eventName: 'SHOP_PRODUCT_CATEGORY_VIEWED', properties: { category } }),
  );
  useEffect(() => track(), [category]);

  // A category that is not among the loaded ones gives an empty grid.
  return (
    <ShopCategories>
      {(categories, openItem) => (
        <ProductGrid
          screenId={SEE_ALL_PRODUCTS_CATEGORY_SCREEN}
          items={categories[category] ?? []}
          onItemPress={openItem}
        />
      )}
    </ShopCategories>
  );
}
