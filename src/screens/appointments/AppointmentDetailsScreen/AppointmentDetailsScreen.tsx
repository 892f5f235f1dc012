import { useEffect } from 'react';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useRefreshControls } from '@/components/PullToRefreshScrollView';
import { Screen } from '@/components/Screen';
import type { AppointmentDetailsRecord } from '@/data/records/appointment';
import { appointmentReset, getAppointmentById } from '@/data/requests/appointment';
import {
  isOnGoingAppointment,
  isPastAppointment,
  isUpcomingAppointment,
} from '@/data/selectors/appointmentPredicates';
import { useAppDispatch } from '@/data/store/hooks';
import { useLiveActivity, useLiveActivityPress } from '@/integrations/liveActivity';
import type { ScreenProps } from '@/navigation/parameters';
import { APPOINTMENT_DETAILS_SCREEN } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';
import { RefreshControl } from '@/platform/RefreshControl';
import { strings } from '@/text/strings';

import { useAppointmentRecord } from '../useAppointmentRecord';
import { appointmentIdFrom, flowStateOf } from '../visitFacts';

import { OnGoingAppointmentScreen } from './ongoing/OnGoingAppointmentScreen';
import { PastAppointmentDetailsScreen } from './past/PastAppointmentDetailsScreen';
import { UpcomingAppointmentDetailsScreen } from './upcoming/UpcomingAppointmentDetailsScreen';

/** One appointment, in the view that fits how far it has come. */
export function AppointmentDetailsScreen({ route }: ScreenProps<typeof APPOINTMENT_DETAILS_SCREEN>) {
  const { fromDeepLink, fromLiveActivity, liveActivityEvent } = route.params ?? {};
  const appointmentId = appointmentIdFrom(route.params?.appointmentId);
  const dispatch = useAppDispatch();
  const { record, request } = useAppointmentRecord(appointmentId);
  const refresh = useRefreshControls(getAppointmentById, { appointmentId: appointmentId! });
  useEffect(() => () => void dispatch(appointmentReset()), [dispatch]);
  // It may have been moved, called off or paid on a screen above.
  useReturn(record && request.retry);
  useLiveActivityPress(liveActivityEvent);
  useLiveActivityOf(fromDeepLink === 'true' && fromLiveActivity !== 'true' ? appointmentId : undefined);

  if (!appointmentId) return <ErrorScreen />;
  if (!record) {
    return request.status === 'LOADING' ? <Loader fullScreen /> : <ErrorScreen onRetry={request.retry} />;
  }
  if (isOngoing(record) && !record.hasAgent) {
    return <ErrorScreen error={strings.APPOINTMENT_DETAILS_SCREEN.noAgentApptError} />;
  }

  const { status } = record.appointment;
  return (
    <Screen
      // Nothing that was typed or opened passes to another appointment.
      key={appointmentId}
      isScrollView
      screenId={APPOINTMENT_DETAILS_SCREEN}
      refreshControl={<RefreshControl {...refresh} />}
    >
      {isUpcomingAppointment(status, flowStateOf(record)) && (
        <UpcomingAppointmentDetailsScreen appointment={record} />
      )}
      {isOngoing(record) && <OnGoingAppointmentScreen appointment={record} />}
      {isPastAppointment(status) && <PastAppointmentDetailsScreen appointment={record} />}
    </Screen>
  );
}

const isOngoing = (record: AppointmentDetailsRecord) =>
  isOnGoingAppointment(record.appointment.status, flowStateOf(record));

function useLiveActivityOf(appointmentId: number | undefined) {
  const { startActivity } = useLiveActivity();
  // It changes when the flags arrive, which after a start by link is later than this screen.
  useEffect(() => {
    if (appointmentId) startActivity(String(appointmentId));
  }, [appointmentId, startActivity]);
}
