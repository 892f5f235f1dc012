import { useNavigation } from '@react-navigation/native';

import { useOutcomeToast } from '@/components/Toast';
import { PAYMENT_IN_DOUBT, payTicket } from '@/data/requests/ticket';
import { useAction } from '@/data/store/useAction';
import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';
import { useAnalytics } from '@/integrations/analytics';
import { go, goInstead } from '@/navigation/go';
import { ADD_ADDRESS_SCREEN, THANK_YOU_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import type { Tips } from './tips/useTips';
import type { TicketIds } from './useSelfCheckoutTicket';

export interface PaymentChoice {
  paymentProfileId: number;
  shippingAddressId?: number;
}

/** Leads on from a payment that is paid, and tells why one was refused. One in doubt has a page of its own. */
export function usePaymentEnd(appointmentId: number) {
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const navigation = useNavigation();

  return ({ status, error = '' }: Outcome<unknown>) => {
    if (error === PAYMENT_IN_DOUBT) return;
    const lacksAddress = error.includes('address');
    const isTelling = lacksAddress || /declined/i.test(error) || error === strings.CHECKOUT.ticketChanged;
    const isPaid = report({ status, error: isTelling ? error : strings.CHECKOUT.paymentTransactionError });
    if (lacksAddress) go(ADD_ADDRESS_SCREEN);
    if (!isPaid) return;
    trackEvent({ eventName: 'APPOINTMENT_CHECKOUT_COMPLETE' });
    // Who has left while it was looked for stays where she is.
    if (navigation.isFocused()) goInstead(THANK_YOU_SCREEN, { appointmentId });
  };
}

/** Pays the ticket with the tip that is on show. */
export function usePayment(ids: TicketIds, { sendSplit, waitingTip }: Tips, total: number) {
  const send = useAction(payTicket);
  const endPayment = usePaymentEnd(ids.appointmentId);
  const payOnce = async (choice: PaymentChoice, letGo: () => void): Promise<Outcome<unknown>> => {
    const shownTotal = total + waitingTip();
    const split = await sendSplit();
    if (split && split.status !== 'SUCCESS') return split;
    const payment = send.run({ ...ids, ...choice, shownTotal });
    // From here on that holds her.
    letGo();
    return payment;
  };
  const { run, isRunning } = useSingleRun(payOnce, { leavingWaits: true });

  return { pay: async (choice: PaymentChoice) => endPayment(await run(choice)), isPaying: isRunning };
}
