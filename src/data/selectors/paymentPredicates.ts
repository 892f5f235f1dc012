import type { PaymentProfileRecord } from '@/data/records/payment';
import type { PaymentGateway } from '@/text/paymentConstants';
import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';

export const needsAttention = ({ isDeclined, expiresIn }: PaymentProfileRecord) =>
  isDeclined === true || (expiresIn ?? 0) < 0;

/** A card in its last month still works, but is given nothing new to pay. */
export const isSelectable = ({ isDeclined, expiresIn }: PaymentProfileRecord) =>
  isDeclined !== true && (expiresIn ?? Infinity) > 0;

const filterOutPaymentMethod = (methods: PaymentProfileRecord[], gateway: PaymentGateway) =>
  methods.filter(({ paymentGateway }) => paymentGateway !== gateway);

/** Apple Pay can't be managed in the app. */
export function listedMethods(methods: PaymentProfileRecord[], isAfterpayActive = false) {
  const manageable = filterOutPaymentMethod(methods, PAYMENT_GATEWAYS.applepay);
  return isAfterpayActive ? manageable : filterOutPaymentMethod(manageable, PAYMENT_GATEWAYS.afterpay);
}

/** Those of the listed methods that can take over the subscriptions of one. */
export const replacementsFor = (replaced: PaymentProfileRecord, listed: PaymentProfileRecord[]) =>
  listed.filter((method) => method.paymentProfileId !== replaced.paymentProfileId && isSelectable(method));

export const subscriptionIdsOf = ({ subs = [] }: PaymentProfileRecord) => subs.map(({ id }) => id);

/** What a subscription is named after. */
export const mainItemOf = ({ items }: NonNullable<PaymentProfileRecord['subs']>[number]) =>
  items.find(({ isAttachment }) => !isAttachment) ?? items[0];
