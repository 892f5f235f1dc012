import { z } from 'zod';

import type { Operation } from '@/data/api/operation';
import { operations } from '@/data/api/operations';
import type { ReservationCart } from '@/data/records/appointment';
import { unchecked } from '@/data/records/fields';
import { setAppointmentUseCredits } from '@/data/requests/appointment';
import { useAction } from '@/data/store/useAction';
import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';

import { renewQueries } from './queryCache';
import { typedMutation, typedQuery } from './typedQuery';

const { ticket, appointment } = operations;

/** Any other answer is a failed read, after which the last ticket stays, and the checkout with it. */
const payableTicket = z.custom<ReservationCart>((answer) => {
  const { ticketId, items, paymentInfo } = (answer ?? {}) as Partial<ReservationCart>;
  return Boolean(ticketId && Array.isArray(items) && paymentInfo?.totals);
});

export const useSelfCheckout = typedQuery(ticket.createOrGetTicketForSelfCheckout, payableTicket);

/**
 * A change runs until the ticket is back, so that nothing is paid in between. It is read again after a failure too: an
 * answer can get lost after the change was made. Nobody is held for that: a failed tip shows nothing to stay for.
 */
function ticketChange<Sent>(useChange: () => { run: (sent: Sent) => Promise<Outcome<unknown>> }) {
  return function useTicketChange() {
    const { run } = useChange();
    const change = async (sent: Sent, letGo: () => void) => {
      const outcome = await run(sent);
      letGo();
      await renewQueries(ticket.createOrGetTicketForSelfCheckout);
      return outcome;
    };
    return useSingleRun(change, { leavingWaits: true });
  };
}

const sending = <Sent>(operation: Operation<Sent>) => typedMutation(operation, unchecked());

export const useSetTip = ticketChange(sending(ticket.setTipAmount));
export const useAddPromo = ticketChange(sending(ticket.addPromoToTicket));
export const useRemovePromo = ticketChange(sending(ticket.removePromoFromTicket));
export const useAddProduct = ticketChange(sending(ticket.addProductToTicket));
export const useRemoveProduct = ticketChange(sending(ticket.removeProductFromTicket));
export const useSetCredits = ticketChange(function useCredits() {
  return useAction(setAppointmentUseCredits);
});

export const useScheduleToken = typedQuery(
  appointment.getAfterpayPaymentScheduleToken,
  unchecked<{ token: string }>(),
);
