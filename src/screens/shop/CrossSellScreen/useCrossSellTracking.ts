import { useEffect, useEffectEvent } from 'react';

import type { ShopProduct } from '@/data/records/shop';
import { useAnalytics } from '@/integrations/analytics';
import type { ParametersOf } from '@/navigation/parameters';
import type { CROSS_SELL_SCREEN } from '@/navigation/routes';

type Added = ParametersOf<typeof CROSS_SELL_SCREEN>;

/** Reports what the offers belong to, and each product that is featured. */
export function useCrossSellTracking({ productId, productName }: Added, featured: ShopProduct | null) {
  const { trackEvent } = useAnalytics();
  const added = { productAddedId: productId, productAddedName: productName };

  const trackRequest = useEffectEvent(() =>
    trackEvent({ eventName: 'SHOP_CROSS_SELL_REQUESTED', properties: added }),
  );
  useEffect(() => trackRequest(), [productId, productName]);

  const trackFeatured = useEffectEvent(() => {
    if (!featured) return;
    trackEvent({
      eventName: 'SHOP_CROSS_SELL_VIEWED',
      properties: { ...added, bundleProductId: featured.id, bundleProductName: featured.name },
    });
  });
  // Every add brings the same product as a new record.
  useEffect(() => trackFeatured(), [featured?.id]);
}
