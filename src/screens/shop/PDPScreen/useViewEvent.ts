/*
 * Sends a view event on mount and again when the id of the product or of the selected one changes.
 * The flag picks one of two events, each with its own fields.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@/integrations/analytics';

import type { LoadedProduct } from './loadedProduct';

/** Reports which product is looked at, each shade anew. */
export function useViewEvent({ product, selectedProduct }: LoadedProduct, isRecommendation: boolean) {
  const { trackEvent } = useAnalytics();
  const track = useEffectEvent(() => {
    const { id, name, product_type: category } = selectedProduct;
    if (isRecommendation)
      trackEvent({ eventName: 'SHOP_PRODUCT_VIEWED', properties: { name, category, id } });
    else {
      trackEvent({
        eventName: 'SHOP_PDP_VIEWED',
        properties: {
          contentType: 'product',
          contentName: product.name,
          contentCategory: product.product_type,
          contentIds: [product.id],
        },
      });
    }
  });
  // Only the ids count: a reloaded product with the same ids isn't reported again.
  useEffect(() => track(), [product.id, selectedProduct.id]);
}
