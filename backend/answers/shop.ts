/*
 * Keeps the bags of an account and answers the requests that fill, count and price them. Bags sit
 * in account.bags under their type, so one account can hold several side by side. Adding checks
 * the product and its stock, then the quantity, and merges into a matching line or appends one
 * before the lines are priced.
 */
import type { Account } from '../demo/accounts';
import type { BagContent } from '../demo/bag';
import { createBag } from '../demo/bag';
import { listed, product, productWithId } from '../demo/catalogue';
import { bagLines, wholeBag } from '../pricing';

import type { AnswersOf } from './answer';
import { ApiError } from './answer';

const MOST_OF_ONE = 10;

/**
 * Reading creates too: a missing bag is made and stored at once, so callers can change what they
 * get.
 */
export function bagOf(account: Account, type: unknown = 'active'): BagContent {
  return (account.bags[String(type)] ??= createBag({ name: '' }));
}

/** A quantity that a customer can ask for: anything else is refused. */
export function quantity(qty: unknown) {
  // Number accepts text, so '3' passes as 3, while 0, '2.5' and 'abc' are refused.
  const number = Number(qty);
  if (Number.isInteger(number) && number >= 1 && number <= MOST_OF_ONE) return number;
  throw new ApiError(400, 'INVALID_QUANTITY', 'Please choose another quantity.');
}

/** What goes well with a product. A few products stand alone. */
function offersWith(code: string) {
  if (code === 'detangling-brush') return { products: [] };
  const companions = ['gloss-clear', 'silk-mask', 'color-cape', 'detangling-brush', 'cool-mask'];
  // The product itself is left out: silk-mask gets the four other companions.
  return {
    featured: listed(product(code === 'root-rescue-duo' ? 'color-and-gloss-set' : 'root-rescue-duo')),
    products: companions
      .filter((companion) => companion !== code)
      .map((companion) => listed(product(companion))),
  };
}

export const shopAnswers: AnswersOf<'shop'> = {
  '/addToCart': ({ account, sent }) => {
    const item = productWithId(sent.productId);
    if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND', 'This product is not available.');
    if (item.inventory_status !== 'active') {
      throw new ApiError(409, 'OUT_OF_STOCK', 'This product is out of stock.');
    }
    const bag = bagOf(account, sent.cartType);
    const qty = quantity(sent.qty ?? 1);
    // A missing or non-numeric subscription becomes 0, so such requests meet on the same line.
    const frequency = Number(sent.subscription) || 0;
    // The same product at another frequency gets its own line.
    const held = bag.lines.find((line) => line.code === item.code && line.frequency === frequency);
    // 8 held and 5 added end at 10, without an error.
    if (held) held.qty = Math.min(item.max_qty === 1 ? 1 : MOST_OF_ONE, held.qty + qty);
    else {
      // The 0 keeps Math.max from giving -Infinity for an empty bag, whose first line gets id 1.
      const id = Math.max(0, ...bag.lines.map((line) => line.id)) + 1;
      bag.lines.push({ id, code: item.code, qty, frequency, locationId: sent.locationId });
    }
    const items = bagLines(bag);
    return {
      items,
      ...offersWith(item.code),
      cart: { cart: { items: items.map(({ product: { product_id } }) => ({ product_id })) } },
      addonInfo: { addons: [] },
    };
  },
  '/getCartItemsCount': ({ account }) => {
    // Sums quantities, not lines: 2 of one product and 3 of another count 5.
    const items = bagLines(bagOf(account));
    return { count: items.reduce((count, { qty }) => count + qty, 0), items };
  },
  '/getCart': ({ account, sent }) => wholeBag(account, bagOf(account, sent.cartType)),
};
