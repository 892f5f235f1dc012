/*
 * Pays a visit's ticket and stores pay-later agreements as payment methods. A payment runs its
 * checks first and changes the account and the visit only once they have passed, so a refusal
 * leaves both as they were. Whether the visit has already ended is not checked here but by the
 * ticket answer that calls in.
 */
import type { UnformattedPaymentProfile } from '@/data/records/customer';

import type { Call } from '../server/answer';
import { ApiError } from '../server/answer';
import { cents } from '../server/money';

import type { Visit } from './demo';
import { describeVisit, statusOf } from './records';

export function payTicket(visit: Visit, { account, world, sent }: Call) {
  if (statusOf(visit) !== 'COMPLETED') {
    throw new ApiError(409, 'NOT_READY', 'This appointment can not be paid yet');
  }
  const method = account.paymentMethods.find((one) => one.paymentProfileId === sent.paymentProfileId);
  if (!method) throw new ApiError(404, 'NOT_FOUND', 'There is no such payment method');
  const hasAddress = account.addresses.some(({ id }) => id === sent.shippingAddressId);
  if (!hasAddress && visit.products.some(({ isSubscription }) => isSubscription)) {
    throw new ApiError(400, 'NO_ADDRESS', 'Please add a shipping address.');
  }
  // A card that expires at this very moment is refused already, while a method without an expiry
  // date passes.
  if (method.isDeclined || (method.expires && method.expires <= world.now())) {
    throw new ApiError(400, 'declined', 'Your card was declined.');
  }

  // Worked out once, before the balance goes down, so the amount taken from the account and the
  // amount kept on the visit are the same.
  const { credits } = describeVisit(visit, account, world).ticket().paymentInfo.totals;
  account.credits = cents(account.credits - credits);
  visit.paidCredits = credits;
  visit.paidWith = method;
  visit.end = 'CHARGED';
}

/** Keeps what the customer agreed on with the pay-later vendor among her payment methods. */
export function addPayLaterMethod({ world, account, sent: { token } }: Call): UnformattedPaymentProfile {
  if (typeof token !== 'string' || !token) throw new ApiError(400, 'BAD_REQUEST', 'That is no agreement');
  const { profile } = account;
  // Derived from the customer's id, so customer 12 gets 900012 each time. A new agreement thus
  // replaces her old one instead of joining it.
  const id = 900_000 + profile.id;
  account.paymentMethods = [
    ...account.paymentMethods.filter(({ paymentProfileId }) => paymentProfileId !== id),
    {
      paymentProfileId: id,
      paymentGateway: 'afterpay',
      gatewayPaymentId: token,
      displayName: 'Afterpay',
      is_default: false,
    },
  ];
  return {
    id,
    customer_id: profile.id,
    payment_gateway: 'afterpay',
    gateway_payment_id: token,
    display_type: 'Afterpay',
    active: true,
    is_default: false,
    is_visible: true,
    first_name: profile.firstName,
    last_name: profile.lastName ?? '',
    street_1: '',
    street_2: '',
    city: '',
    region: '',
    country: 'US',
    post_code: '',
    created_at: world.now().toISOString(),
    updated_at: world.now().toISOString(),
    is_declined: 0,
  };
}
