import { useEffect, useEffectEvent } from 'react';

import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { findPayment } from '@/data/requests/ticket';
import { useAction } from '@/data/store/useAction';
import { strings } from '@/text/strings';

import { usePaymentEnd } from './usePayment';

/** In place of the ticket while nobody knows whether it is paid: she can look again, and is never asked to pay again. */
export function PaymentInDoubt({ appointmentId }: { appointmentId: number }) {
  const { run, outcome, isRunning } = useAction(findPayment);
  const endPayment = usePaymentEnd(appointmentId);
  const look = async () => endPayment(await run(appointmentId));

  const lookAtOnce = useEffectEvent(() => void look());
  useEffect(() => lookAtOnce(), []);

  return isRunning || !outcome ? (
    <Loader fullScreen text={strings.CHECKOUT.processingPayment} />
  ) : (
    <PlaceholderView text={strings.CHECKOUT.paymentInDoubt} onRetryTap={look} />
  );
}
