import {
  visitPaymentFound,
  visitPaymentRefused,
  visitPaymentSent,
  visitPaymentsFollowed,
} from '@/data/requests/ticket';

import type { Slice } from '../slice';
import { on } from '../slice';

/** In doubt until it is known as paid. */
export interface VisitPayment {
  sentAt: number;
  isPaid: boolean;
}

/** The payments that were sent and not refused, by the visit. */
export type VisitPayments = Partial<Record<number, VisitPayment>>;

export const visitPayments: Slice<VisitPayments> = {
  initial: {},
  stored: true,
  // Signing in anew must not lead to a second payment.
  signOut: 'keep',
  handlers: [
    on(visitPaymentSent, (state, { appointmentId, sentAt }) => {
      state[appointmentId] = { sentAt, isPaid: false };
    }),
    on(visitPaymentFound, (state, appointmentId) => {
      const payment = state[appointmentId];
      // None was sent from here if she paid at the desk.
      if (payment) payment.isPaid = true;
    }),
    on(visitPaymentRefused, (state, appointmentId) => {
      delete state[appointmentId];
    }),
    on(visitPaymentsFollowed, (_, payments) => payments),
  ],
};
