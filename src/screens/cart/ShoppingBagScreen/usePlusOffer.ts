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
  const { addToCartMutation, isAddToCartLoading } = useAddToCart();

  const add = async () => {
    const { status } = await addToCartMutation({
      productId: PVM.ID,
      cartType: 'active',
      qty: PVM.QTY,
      subscription: PVM.FREQ,
    });
    if (status !== 'SUCCESS') return;
    trackEvent({ eventName: 'CART_PLENIVO_PLUS_ADDED' });
    // The add's answer has the lines, but no totals.
    fetchCart();
  };

  return {
    isOffered: !userData?.isPlenivoPlus && !cartContainsPvPlusMembership(cart?.items),
    isAdding: isAddToCartLoading,
    add,
  };
}
