import { useState } from 'react';
import { useSelector } from 'react-redux';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useAppointmentById } from '@/data/queries/appointments';
import { useSelfCheckout } from '@/data/queries/ticket';
import { knownOf, payTicket } from '@/data/requests/ticket';
import { isPastAppointment } from '@/data/selectors/appointmentPredicates';
import { useLoading } from '@/data/store/requestStatus';
import type { RootState } from '@/data/store/state';
import { useLiveActivityPress } from '@/integrations/liveActivity';
import type { ScreenProps } from '@/navigation/parameters';
import type { SELF_CHECKOUT_SCREEN } from '@/navigation/routes';
import { appointmentIdFrom } from '@/screens/appointments';
import { strings } from '@/text/strings';

import { Checkout } from './Checkout';
import { NothingToPay } from './NothingToPay';
import { PaymentInDoubt } from './PaymentInDoubt';

/** The customer pays her salon visit. */
export function SelfCheckoutScreen({ route }: ScreenProps<typeof SELF_CHECKOUT_SCREEN>) {
  const appointmentId = appointmentIdFrom(route.params?.appointmentId);
  useLiveActivityPress(route.params?.liveActivityEvent);
  const payment = useSelector(({ visitPayments }: RootState) => visitPayments[appointmentId ?? 0]);
  const isAnyPaying = useLoading(payTicket);
  const [openedAt] = useState(Date.now);

  if (!appointmentId) return <ErrorScreen />;
  const known = knownOf(payment, openedAt);
  if (known === 'PAID') return <NothingToPay />;
  // One that she left behind and came back to is not under way here: this page would take another.
  const isPayingHere = isAnyPaying && payment && payment.sentAt >= openedAt;
  if (known === 'IN_DOUBT' && !isPayingHere)
    return <PaymentInDoubt key={appointmentId} appointmentId={appointmentId} />;
  return <LoadedCheckout key={appointmentId} appointmentId={appointmentId} />;
}

function LoadedCheckout({ appointmentId }: { appointmentId: number }) {
  const { enrichedReservation: visit, ...appointment } = useAppointmentById({ appointmentId });
  const ticket = useSelfCheckout({ appointmentId });
  const isRenewing = ticket.isFetching || appointment.isGetAppointmentByIdFetching;
  const hasFailed = !isRenewing && (ticket.isError || appointment.isGetAppointmentByIdError);
  const renew = () => {
    appointment.refetchAppointment();
    ticket.refetch();
  };

  if (visit && ticket.data) {
    return (
      <Checkout
        visit={visit}
        ticket={ticket.data}
        isRenewing={isRenewing}
        hasRenewalFailed={hasFailed}
        onRenew={renew}
      />
    );
  }
  if (isRenewing) return <Loader fullScreen text={strings.CHECKOUT.loadingAppointment} />;
  // A missing ticket is no failure then.
  if (visit && isPastAppointment(visit.reservation.status)) return <NothingToPay />;
  return <ErrorScreen hasRetryButton onRetry={renew} />;
}
