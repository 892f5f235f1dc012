import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { ShopService } from '@/data/api/services';
import { queryCache } from '@/data/queries/queryCache';
import type { CartItem } from '@/data/records/product';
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

/** What a review names: null for no membership, undefined if this cart could not be read. */
export type NamedMembership = Pick<CartItem, 'price'> | null | undefined;

/**
 * A booking buys what this cart holds, which has to be what its review names. Where that is none, the cart is emptied; any
 * other difference answers false, and she has to see a new review first.
 */
export async function matchMembershipCart(named: NamedMembership) {
  if (named === null) {
    await emptyMembershipCart();
    return true;
  }
  const { items } = await read(MEMBERSHIP_CART);
  return items[0]?.price === named?.price;
}
