import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';

import { LiveActivityEvent } from '@/data/records/appointment';
import { appointmentReset, getAppointmentById } from '@/data/requests/appointment';
import { getTressaryInitialData } from '@/data/requests/salon';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useLiveActivityPress } from '@/integrations/liveActivity';
import type { ScreenProps } from '@/navigation/parameters';
import type { VISIT_US_SCREEN } from '@/navigation/routes';
import { useRebookAppointment } from '@/navigation/useRebookAppointment';

/** Draws nothing: it keeps the store's appointments fresh, and turns the link of a live activity into a rebooking. */
export function VisitUsScreenLegacySections({ navigation, route }: ScreenProps<typeof VISIT_US_SCREEN>) {
  const { appointmentId } = route.params ?? {};
  const event = LiveActivityEvent.safeParse(route.params?.liveActivityEvent).data;
  const held = useSelector((state: RootState) => state.appointment.appointment);
  const dispatch = useAppDispatch();
  const { goToDateLocation } = useRebookAppointment();

  useFocusEffect(useCallback(() => void dispatch(getTressaryInitialData()), [dispatch]));

  useLiveActivityPress(event);
  useEffect(() => {
    if (event && appointmentId) dispatch(getAppointmentById({ appointmentId }));
  }, [event, appointmentId, dispatch]);

  useEffect(() => {
    if (!held || String(held.appointment._id) !== String(appointmentId)) return;
    const service: { id?: number; _id: number } | undefined = held.appointment.service;
    // With the event too, or a reload would repeat the press.
    navigation.setParams({ appointmentId: undefined, liveActivityEvent: undefined });
    dispatch(appointmentReset());
    // Who has moved on meanwhile stays where she is.
    if (!navigation.isFocused()) return;
    goToDateLocation({
      locationId: held.location?._id,
      serviceId: service?.id ?? service?._id,
      addOnTreatments: held.addOnTreatments,
    });
  }, [held, appointmentId, navigation, dispatch, goToDateLocation]);

  return null;
}
