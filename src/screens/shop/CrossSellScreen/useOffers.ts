import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { ListedProduct } from '@/components/ShopItem';
import { shopSelector } from '@/data/selectors/shop';
import { CrossSellSelectors, useDYProductRecommendations } from '@/integrations/personalisation';

export type OfferedProduct = ListedProduct & { id: number };

const NOTHING: never[] = [];

/** What goes with the last product that was added. A list made for the customer wins over the general one. */
export function useOffers() {
  const { featuredProduct, recommendedProducts, cartItems } = useSelector(shopSelector);
  const { dyProductRecommendations } = useDYProductRecommendations({
    selector: CrossSellSelectors.RECOMMENDED_PRODUCTS,
  });
  const personal = useMemo(
    () => dyProductRecommendations.map((product): OfferedProduct => ({ ...product, id: Number(product.id) })),
    [dyProductRecommendations],
  );
  return {
    featuredProduct,
    products: personal.length ? personal : ((recommendedProducts ?? NOTHING) as OfferedProduct[]),
    /** Ids of what the bag holds. */
    bag: cartItems ?? NOTHING,
  };
}
