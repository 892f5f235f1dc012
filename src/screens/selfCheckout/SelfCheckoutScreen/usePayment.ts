import { useEffect, useEffectEvent, useState } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import { isPaymentInDoubt, usePayTicket } from '@/data/queries/ticket';
import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';
import { useAnalytics } from '@/integrations/analytics';
import { go, goInstead } from '@/navigation/go';
import { ADD_ADDRESS_SCREEN, THANK_YOU_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import type { Tips } from './tips/useTips';
import type { TicketIds } from './useTicketChanges';

export interface PaymentChoice {
  paymentProfileId: number;
  shippingAddressId?: number;
}

/** Pays the ticket, and leads on when it is paid. `isCharged` is what the appointment says of itself. */
export function usePayment(ids: TicketIds, { sendSplit }: Tips, isCharged: boolean) {
  const { trackEvent } = useAnalytics();
  const report = useOutcomeToast();
  const payTicket = usePayTicket();
  const [wasSent, setWasSent] = useState(false);

  const { run, isRunning, outcome } = useSingleRun(
    async (choice: PaymentChoice): Promise<Outcome<unknown>> => {
      const split = await sendSplit();
      if (split && split.status !== 'SUCCESS') return split;
      setWasSent(true);
      return payTicket.run({ ...ids, ...choice });
    },
    'untilAnswered',
  );
  // A payment can go through although its answer never comes.
  const isPaid = outcome?.status === 'SUCCESS' || (wasSent && isCharged);

  const thank = useEffectEvent(() => {
    report({ status: 'SUCCESS' });
    trackEvent({ eventName: 'APPOINTMENT_CHECKOUT_COMPLETE' });
    goInstead(THANK_YOU_SCREEN, { appointmentId: ids.appointmentId });
  });
  useEffect(() => {
    if (isPaid) thank();
  }, [isPaid]);

  const explain = useEffectEvent((error = '') => {
    if (isPaid) return;
    const lacksAddress = error.includes('address');
    const isTelling = lacksAddress || /declined/i.test(error);
    // She may well have paid. The page offers to look again, and nothing must ask her to pay again.
    if (!isTelling && isPaymentInDoubt(ids.appointmentId)) return;
    report({ status: 'ERROR', error: isTelling ? error : strings.CHECKOUT.paymentTransactionError });
    if (lacksAddress) go(ADD_ADDRESS_SCREEN);
  });
  useEffect(() => {
    if (outcome?.status === 'ERROR') explain(outcome.error);
  }, [outcome]);

  return { pay: run, isPaying: isRunning || isPaid };
}
