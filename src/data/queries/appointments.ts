import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { AppointmentId, RecommendedProduct } from '@/data/api/operations/appointment';
import type { EnrichedReservation, Reservation, SimpleReservation } from '@/data/records/appointment';
import { unchecked } from '@/data/records/fields';

import { typedMutation, typedQuery } from './typedQuery';

const { appointment } = operations;

const useCheckIn = typedMutation(appointment.checkInAppointment, unchecked<Reservation>());
const useToday = typedQuery(appointment.getAppointmentsByLocationToday, unchecked<Reservation[]>());
const useRecommended = typedQuery(
  appointment.getRecommendedProductsForAppointment,
  unchecked<RecommendedProduct[]>(),
);
const useSimple = typedQuery(appointment.getSimpleAppointmentById, unchecked<SimpleReservation>());
const useEnriched = typedQuery(
  appointment.getEnrichedAppointmentById,
  z.custom<EnrichedReservation>((answer) => Boolean((answer as EnrichedReservation | null)?.reservation)),
);

export function useCheckInAppointment() {
  const { run, isRunning, outcome } = useCheckIn();
  return {
    checkInAppointmentMutation: (reservationId: number) => run({ reservationId }),
    isLoading: isRunning,
    checkedInReservation: outcome?.result,
  };
}

export function useAppointmentsByLocationToday(locationId: number | string) {
  const { data, isLoading, isError, refetch } = useToday({ locationId });
  const appointments = data === undefined || Array.isArray(data) ? data : NONE;
  return { appointments, isLoading, hasFailed: isError, refetch };
}

const NONE: never[] = [];

interface Asked {
  appointmentId?: AppointmentId;
}

export function useAppointmentRecommendedProducts({ appointmentId }: Asked) {
  const { data, isLoading } = useRecommended({ appointmentId }, { enabled: Boolean(appointmentId) });
  return { appointmentRecommendedProducts: Array.isArray(data) ? data : NONE, isLoading };
}

export function useSimpleAppointmentById({ appointmentId }: Asked) {
  const { data, isLoading, refetch } = useSimple({ appointmentId }, { enabled: Boolean(appointmentId) });
  return {
    simpleReservation: data,
    refetchAppointment: refetch,
    isGetSimpleAppointmentByIdLoading: isLoading,
  };
}

/** Without an appointment to edit, which is null, nothing is asked. */
export function useAppointmentById({ appointmentId }: { appointmentId?: AppointmentId | null }) {
  const { data, isLoading, isFetching, isSuccess, isError, refetch } = useEnriched(
    { appointmentId },
    { enabled: appointmentId !== null },
  );
  return {
    enrichedReservation: data,
    refetchAppointment: refetch,
    isGetAppointmentByIdLoading: isLoading,
    isGetAppointmentByIdSuccess: isSuccess,
    isGetAppointmentByIdFetching: isFetching,
    isGetAppointmentByIdError: isError,
  };
}
