import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useAppointmentById } from '@/data/queries/appointments';
import { useTicket } from '@/data/queries/ticket';
import { isPastAppointment } from '@/data/selectors/appointmentPredicates';
import { useLiveActivityPress } from '@/integrations/liveActivity';
import type { ScreenProps } from '@/navigation/parameters';
import type { SELF_CHECKOUT_SCREEN } from '@/navigation/routes';
import { appointmentIdFrom } from '@/screens/appointments';
import { strings } from '@/text/strings';

import { Checkout } from './Checkout';

/** The customer pays her salon visit. */
export function SelfCheckoutScreen({ route }: ScreenProps<typeof SELF_CHECKOUT_SCREEN>) {
  const appointmentId = appointmentIdFrom(route.params?.appointmentId);
  useLiveActivityPress(route.params?.liveActivityEvent);
  return appointmentId ? (
    <LoadedCheckout key={appointmentId} appointmentId={appointmentId} />
  ) : (
    <ErrorScreen />
  );
}

function LoadedCheckout({ appointmentId }: { appointmentId: number }) {
  const { enrichedReservation: visit, ...appointment } = useAppointmentById({ appointmentId });
  const ticket = useTicket({ appointmentId });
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
  // There is nothing to pay, so a missing ticket is no failure.
  if (visit && isPastAppointment(visit.reservation.status)) return null;
  return <ErrorScreen hasRetryButton onRetry={renew} />;
}
