import type { Account } from '../customers/accounts';
import { product } from '../products/catalogue';
import { ApiError } from '../server/answer';

import { createBag } from './demoBags';
import type { BagContent, BagEntry } from './demoBags';

const MOST_OF_ONE = 10;

export function bagOf(account: Account, type: unknown = 'active') {
  return (account.bags[String(type)] ??= createBag({ name: '' }));
}

/** A quantity that a customer can ask for: anything else is refused. */
export function quantity(qty: unknown) {
  const number = Number(qty);
  if (Number.isInteger(number) && number >= 1 && number <= MOST_OF_ONE) return number;
  throw new ApiError(400, 'INVALID_QUANTITY', 'Please choose another quantity.');
}

export function lineAt({ lines }: BagContent, index: unknown) {
  const line = lines.find((_, place) => place === index);
  if (!line) throw new ApiError(404, 'NOT_FOUND', 'This item is no longer in your bag.');
  return line;
}

/** More of what is there joins its line. Of memberships there is only ever one. */
export function addToBag({ lines }: BagContent, entry: Omit<BagEntry, 'id'>) {
  const held = lines.find(({ code, frequency }) => code === entry.code && frequency === entry.frequency);
  const most = product(entry.code).max_qty === 1 ? 1 : MOST_OF_ONE;
  const qty = Math.min(most, (held?.qty ?? 0) + entry.qty);
  if (held) held.qty = qty;
  else lines.push({ ...entry, qty, id: Math.max(0, ...lines.map(({ id }) => id)) + 1 });
}
