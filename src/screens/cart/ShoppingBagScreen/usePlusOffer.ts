import { useEffect, useEffectEvent } from 'react';

import { useUserData } from '@/data/queries/customer';
import { cartContainsPvPlusMembership } from '@/data/selectors/subscriptionPredicates';
import { useAnalytics } from '@/integrations/analytics';
import { PVM } from '@/text/productConstants';

import { useAddToCart } from '../useAddToCart';
import type { ShoppingBag } from '../useShoppingBag';

/** The offer of the Plus membership. The screen holds this, since the box goes the moment that its line comes. */
export function usePlusOffer({ cart, fetchCart }: ShoppingBag) {
  const { userData } = useUserData();
  const { trackEvent } = useAnalytics();
  const { addToCartMutation, isAddToCartLoading, isAddToCartSuccess, resetAddToCart } = useAddToCart();

  const followAdd = useEffectEvent(() => {
    resetAddToCart();
    trackEvent({ eventName: 'CART_PLENIVO_PLUS_ADDED' });
    // The add's answer has the lines, but no totals.
    fetchCart();
  });
  useEffect(() => {
    if (isAddToCartSuccess) followAdd();
  }, [isAddToCartSuccess]);

  return {
    isOffered: !userData?.isPlenivoPlus && !cartContainsPvPlusMembership(cart?.items),
    isAdding: isAddToCartLoading,
    add: () =>
      addToCartMutation({ productId: PVM.ID, cartType: 'active', qty: PVM.QTY, subscription: PVM.FREQ }),
  };
}
