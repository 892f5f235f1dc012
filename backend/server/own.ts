/*
 * Finds a subscription or payment method by id among those of one account, and throws a 404
 * otherwise, so callers can use the result unchecked.
 */
import type { Account } from '../customers/accounts';
import { waysToPay } from '../payments/demo';

import { ApiError } from './answer';

/** What a request names by id must be the customer's own. */
export function ownSubscription({ subscriptions }: Account, id: unknown) {
  // Ids may arrive as text: "12" finds 12, and what is no number matches nothing.
  const subscription = subscriptions.find((one) => one.id === Number(id));
  if (!subscription) throw new ApiError(404, 'NOT_FOUND', 'There is no such subscription.');
  return subscription;
}

export function ownPaymentMethod(account: Account, id: unknown) {
  const method = waysToPay(account).find(({ paymentProfileId }) => paymentProfileId === Number(id));
  if (!method) throw new ApiError(404, 'NOT_FOUND', 'There is no such payment method.');
  return method;
}
