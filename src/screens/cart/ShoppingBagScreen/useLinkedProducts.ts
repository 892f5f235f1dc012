import { useEffect, useEffectEvent } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import { addMultipleToCart } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import { useLoading } from '@/data/store/requestStatus';
import type { ScreenProps } from '@/navigation/parameters';
import type { SHOPPING_BAG_SCREEN } from '@/navigation/routes';

/** Adds the products that a link names, once. Tells whether that is under way. */
export function useLinkedProducts(
  { route, navigation }: ScreenProps<typeof SHOPPING_BAG_SCREEN>,
  onEnded: () => void,
) {
  const dispatch = useAppDispatch();
  const tell = useOutcomeToast();
  const keys = route.params?.urlKey ?? route.params?.urlkey;

  const add = useEffectEvent(async (productKeys: string[]) => {
    // In the browser's address they would be added again at every reload.
    navigation.setParams({ urlKey: undefined, urlkey: undefined });
    const products = productKeys.map((productKey) => ({ productKey, qty: 1, subscriptionId: 0 }));
    if (!products.length) return;
    tell(await dispatch(addMultipleToCart({ products })));
    onEnded();
  });
  useEffect(() => {
    if (keys) add(String(keys).split(',').filter(Boolean));
  }, [keys]);

  return useLoading(addMultipleToCart);
}
