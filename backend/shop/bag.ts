/*
 * Finds or makes the bags of a customer, and checks and merges what goes into them. The functions
 * hand out and change the bag stored on the account, not a copy, so every write stays with the
 * account. A single request is checked by quantity; addToBag limits the sum that a line can reach.
 */
import type { Account } from '../customers/accounts';
import { tierOf } from '../memberships/tiers';
import { product } from '../products/catalogue';
import { ApiError } from '../server/answer';

import { createBag } from './demoBags';
import type { BagContent, BagEntry } from './demoBags';
import { isSoldInSalons } from './pickUpLocations';

const MOST_OF_ONE = 10;

export function bagOf(account: Account, type: unknown = 'active') {
  return (account.bags[String(type)] ??= createBag({ name: '' }));
}

/** A quantity that a customer can ask for: anything else is refused. */
export function quantity(qty: unknown) {
  // Number turns '3' into 3, null into 0 and undefined into NaN; the last two are refused below.
  const number = Number(qty);
  if (Number.isInteger(number) && number >= 1 && number <= MOST_OF_ONE) return number;
  throw new ApiError(400, 'INVALID_QUANTITY', 'Please choose another quantity.');
}

export function lineAt({ lines }: BagContent, index: unknown) {
  // The index is the place in the list, not the line's id, and is compared strictly: null or '0'
  // finds nothing.
  const line = lines.find((_, place) => place === index);
  if (!line) throw new ApiError(404, 'NOT_FOUND', 'This item is no longer in your bag.');
  return line;
}

/** More of what is there joins its line. Of memberships there is only ever one, and it always renews. */
export function addToBag(bag: BagContent, added: Omit<BagEntry, 'id'>) {
  const { lines } = bag;
  const { max_qty: maxQty, product_type_sub_frequency_default: weeks } = product(added.code);
  // The frequency is set before the search below, or a membership added as a one-time purchase
  // would miss its line.
  const entry = tierOf(added.code) ? { ...added, frequency: weeks } : added;
  const held = lines.find(
    ({ code, frequency, refillOf, isFree }) =>
      code === entry.code &&
      frequency === entry.frequency &&
      refillOf === entry.refillOf &&
      isFree === entry.isFree,
  );
  // With 8 held, 5 more make 10, and the rest is dropped without an error.
  const qty = Math.min(maxQty === 1 ? 1 : MOST_OF_ONE, (held?.qty ?? 0) + entry.qty);
  if (held) Object.assign(held, { qty, locationId: entry.locationId ?? held.locationId });
  else lines.push({ ...entry, qty, id: Math.max(0, ...lines.map(({ id }) => id)) + 1 });
  // One product that salons don't sell turns the whole order back into a shipped one.
  if (!isSoldInSalons(entry)) bag.pickUpAt = null;
}
