import { operations } from '@/data/api/operations';
import { ShopService } from '@/data/api/services';
import { queryCache } from '@/data/queries/queryCache';

/** The back end keeps a membership that is bought with a booking in a cart of its own. */
export const MEMBERSHIP_CART = 'evn';

/** Dropped rather than renewed: the review opts in whatever membership it finds in that cart, however old. */
export function forgetMembershipCart() {
  queryCache.resetQueries({ queryKey: [operations.shop.getCart.path, { cartType: MEMBERSHIP_CART }] });
  queryCache.resetQueries({ queryKey: [operations.booking.calculateTotals.path] });
}

/** Asks for the cart first: a booking that was left may have put a membership there, of which this one knows nothing. */
export async function emptyMembershipCart() {
  const cart = await ShopService.getCart({ cartType: MEMBERSHIP_CART });
  return cart.data.items?.length ? ShopService.removeFromCart({ index: 0, cartType: MEMBERSHIP_CART }) : cart;
}
