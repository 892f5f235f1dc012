import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { ShopService } from '@/data/api/services';
import { queryCache } from '@/data/queries/queryCache';
import { dataOf } from '@/data/store/requestAction';
import { PLENIVO_PRO_PLUS } from '@/text/productConstants';

/** The back end keeps a membership that is bought with a booking in a cart of its own. */
export const MEMBERSHIP_CART = { cartType: 'evn' };

/** An answer without the cart has changed nothing, and doesn't say that it is empty. */
const AnyCart = z.object({ items: z.array(z.unknown()) });
const read = dataOf(ShopService.getCart, AnyCart);
const add = dataOf(ShopService.addToCart, AnyCart);
const remove = dataOf(ShopService.removeFromCart, AnyCart);

/** Dropped rather than renewed: the review opts in whatever membership it finds in that cart, however old. */
export function forgetMembershipCart() {
  queryCache.resetQueries({ queryKey: [operations.shop.getCart.path, MEMBERSHIP_CART] });
  queryCache.resetQueries({ queryKey: [operations.booking.calculateTotals.path] });
}

/** What the membership costs is up to the salon. */
export const fillMembershipCart = (locationId: number | null) =>
  add({
    ...MEMBERSHIP_CART,
    productId: PLENIVO_PRO_PLUS.ID,
    ctaSource: 'TRS Mobile Booking',
    qty: PLENIVO_PRO_PLUS.QTY,
    subscription: PLENIVO_PRO_PLUS.FREQ,
    locationId: locationId ?? undefined,
  });

/** Asks for the cart first: another booking may have put a membership there, of which this one knows nothing. */
export async function emptyMembershipCart() {
  const { items } = await read(MEMBERSHIP_CART);
  if (items?.length) await remove({ ...MEMBERSHIP_CART, index: 0 });
}
