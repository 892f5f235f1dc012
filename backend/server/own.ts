import type { Account } from '../customers/accounts';

import { ApiError } from './answer';

/** What a request names by id must be the customer's own. */
export function ownSubscription({ subscriptions }: Account, id: unknown) {
  const subscription = subscriptions.find((one) => one.id === Number(id));
  if (!subscription) throw new ApiError(404, 'NOT_FOUND', 'There is no such subscription.');
  return subscription;
}

export function ownPaymentMethod({ paymentMethods }: Account, id: unknown) {
  const method = paymentMethods.find(({ paymentProfileId }) => paymentProfileId === Number(id));
  if (!method) throw new ApiError(404, 'NOT_FOUND', 'There is no such payment method.');
  return method;
}
