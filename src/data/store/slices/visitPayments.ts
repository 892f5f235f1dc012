import {
  visitPaymentFound,
  visitPaymentRefused,
  visitPaymentSent,
  visitPaymentsFollowed,
} from '@/data/requests/ticket';

import type { Slice } from '../slice';
import { on } from '../slice';

/** In doubt until it is known how it ended. */
export interface VisitPayment {
  sentAt: number;
  isPaid: boolean;
  isRefused?: boolean;
}

/** The last payment that was sent, by the visit. */
export type VisitPayments = Partial<Record<number, VisitPayment>>;

const knowledgeOf = ({ isPaid, isRefused }: VisitPayment) => (isPaid ? 2 : isRefused ? 1 : 0);

/** Whether it tells of a later payment, or of the end of the same one. */
const isNews = (told: VisitPayment, known: VisitPayment) =>
  told.sentAt === known.sentAt ? knowledgeOf(told) > knowledgeOf(known) : told.sentAt > known.sentAt;

export const visitPayments: Slice<VisitPayments> = {
  initial: {},
  // Signing in anew must not lead to a second payment.
  signOut: 'keep',
  handlers: [
    on(visitPaymentSent, (state, { appointmentId, sentAt }) => {
      // The device's clock may have been set back since the one before.
      const last = state[appointmentId]?.sentAt ?? 0;
      state[appointmentId] = { sentAt: Math.max(sentAt, last + 1), isPaid: false };
    }),
    on(visitPaymentFound, (state, appointmentId) => {
      const payment = state[appointmentId];
      // None was sent from here if she paid at the desk.
      if (payment) state[appointmentId] = { sentAt: payment.sentAt, isPaid: true };
    }),
    on(visitPaymentRefused, (state, appointmentId) => {
      const payment = state[appointmentId];
      if (payment) state[appointmentId] = { sentAt: payment.sentAt, isPaid: false, isRefused: true };
    }),
    on(visitPaymentsFollowed, (state, payments) => {
      for (const [id, told] of Object.entries(payments)) {
        const known = state[Number(id)];
        if (told && (!known || isNews(told, known))) state[Number(id)] = told;
      }
    }),
  ],
};
