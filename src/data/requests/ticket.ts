import { isAxiosError } from 'axios';

import { operations } from '@/data/api/operations';
import { AppointmentService, TicketService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import { VISIT_READS } from '@/data/queries/visitReads';
import type { RequestStore } from '@/data/store/requestAction';
import { plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import type { VisitPayment, VisitPayments } from '@/data/store/slices/visitPayments';
import { RESERVATION_STATUS } from '@/text/appointmentConstants';
import { strings } from '@/text/strings';

type Payment = Parameters<typeof TicketService.payTicketForSelfCheckout>[0] & {
  /** What she agrees to pay. */
  shownTotal: number;
};

/** How long a paid visit may go on reading as unpaid. */
const MOST_LAG_MS = 15 * 60_000;
/** Sums of dollars differ behind the cents. */
const HALF_A_CENT = 0.005;
const LOOKING_MS = 5000;
const BETWEEN_LOOKS_MS = 1000;

/** The failure of a payment of which nobody knows yet how it ended. Screens compare it, and don't show it. */
export const PAYMENT_IN_DOUBT = 'PAYMENT_IN_DOUBT';

export const visitPaymentSent = plainAction<{ appointmentId: number; sentAt: number }>('VISIT_PAYMENT_SENT');
export const visitPaymentFound = plainAction<number>('VISIT_PAYMENT_FOUND');
export const visitPaymentRefused = plainAction<number>('VISIT_PAYMENT_REFUSED');
/** What another run or tab has told the device of them. */
export const visitPaymentsFollowed = plainAction<VisitPayments>('VISIT_PAYMENTS_FOLLOWED');

const mayLag = (sentAt: number, now: number) => now < sentAt + MOST_LAG_MS;

/** What the device knows better than the visit's own record, which can be one from before the payment. */
export function knownOf(payment: VisitPayment | undefined, now: number) {
  if (!payment || payment.isRefused) return undefined;
  if (!payment.isPaid) return 'IN_DOUBT';
  return mayLag(payment.sentAt, now) ? 'PAID' : undefined;
}

const unreadable = () => undefined;

/** What the visit says of itself, or nothing when it can't be read. */
const readIsPaid = (appointmentId: number) =>
  AppointmentService.getEnrichedAppointmentById({ appointmentId })
    .then(({ data }) => data.reservation.status === RESERVATION_STATUS.CHARGED)
    .catch(unreadable);

/** What the ticket costs now, likewise. */
const readTotal = (appointmentId: number) =>
  TicketService.createOrGetTicketForSelfCheckout({ appointmentId })
    .then(({ data }) => data.paymentInfo.totals.total)
    .catch(unreadable);

/** A gateway that gives up, a web page or silence say nothing of the payment behind them. */
const isRefusal = (failure: unknown) => isAxiosError(failure) && Boolean(failure.response?.data?.err);

function confirm(appointmentId: number, { dispatch }: RequestStore) {
  dispatch(visitPaymentFound(appointmentId));
  renewQueries(...VISIT_READS);
}

async function refuse(appointmentId: number, { dispatch }: RequestStore) {
  await renewQueries(operations.ticket.createOrGetTicketForSelfCheckout);
  dispatch(visitPaymentRefused(appointmentId));
}

/**
 * Pays what she was shown, or sends nothing. Succeeds when the visit says that it is paid: a payment's answer is empty and
 * proves nothing. It is refused when the back end's error record says so, and otherwise in doubt.
 */
export const payTicket = requestAction(
  'PAY_TICKET',
  async ({ shownTotal, ...payment }: Payment, store) => {
    const { appointmentId } = payment;
    const [isPaid, total] = await Promise.all([readIsPaid(appointmentId), readTotal(appointmentId)]);
    // At the desk, say.
    if (isPaid) return confirm(appointmentId, store);
    if (total === undefined) throw new Refusal(strings.CHECKOUT.paymentTransactionError);
    if (Math.abs(total - shownTotal) > HALF_A_CENT) {
      await renewQueries(
        operations.ticket.createOrGetTicketForSelfCheckout,
        operations.appointment.getEnrichedAppointmentById,
      );
      throw new Refusal(strings.CHECKOUT.ticketChanged);
    }
    // Before it is sent, so that it is known of whatever becomes of the app meanwhile.
    store.dispatch(visitPaymentSent({ appointmentId, sentAt: Date.now() }));
    const failure: unknown = await TicketService.payTicketForSelfCheckout(payment).then(
      () => undefined,
      (error) => error,
    );
    // Without an answer she has waited long enough.
    if (isAxiosError(failure) && !failure.response) store.letGo?.();
    if (await readIsPaid(appointmentId)) return confirm(appointmentId, store);
    if (!isRefusal(failure)) throw new Refusal(PAYMENT_IN_DOUBT);
    await refuse(appointmentId, store);
    throw failure;
  },
  { leavingWaits: true },
);

/** Looks for a payment in doubt for some seconds. One that is still missing when no record lags any more was not made. */
export const findPayment = requestAction('FIND_PAYMENT', async (appointmentId: number, store) => {
  const { sentAt = 0 } = store.getState().visitPayments[appointmentId] ?? {};
  const end = Date.now() + LOOKING_MS;
  let isPaid = await readIsPaid(appointmentId);
  while (!isPaid && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS_MS));
    isPaid = await readIsPaid(appointmentId);
  }
  if (isPaid) return confirm(appointmentId, store);
  if (isPaid === undefined || mayLag(sentAt, Date.now())) throw new Refusal(PAYMENT_IN_DOUBT);
  await refuse(appointmentId, store);
  throw new Refusal(strings.CHECKOUT.paymentTransactionError);
});
