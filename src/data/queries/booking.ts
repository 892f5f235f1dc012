import { useQuery } from '@tanstack/react-query';
import { startOfToday } from 'date-fns';
import { useMemo } from 'react';
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import { positionQuery } from '@/data/api/operations/salon';
import { RestClient } from '@/data/api/restClient';
import { typedRequest } from '@/data/api/typedRequest';
import { findBookedVisit } from '@/data/booking/findBookedVisit';
import { MEMBERSHIP_CART } from '@/data/booking/membershipCart';
import { findService } from '@/data/booking/services';
import { useBookingChoices } from '@/data/booking/useBookingChoices';
import {
  AppointmentTotals,
  BookedFollowUp,
  BookingFlowServicesResponse,
  GetBookingDaysInfoResponse,
} from '@/data/records/booking';
import { Cart } from '@/data/records/product';
import { LocationAvailability } from '@/data/records/salon';
import { useAppStore } from '@/data/store/hooks';
import type { Outcome } from '@/data/store/useSingleRun';
import { useSingleRun } from '@/data/store/useSingleRun';
import { getCurrentPosition } from '@/platform/location';
import { toCalDate } from '@/text/dates';

import { renewQueries } from './queryCache';
import { useTRSLocations } from './salons';
import { typedMutation, typedQuery, useOperationQuery } from './typedQuery';
import { VISIT_READS } from './visitReads';

const { booking, shop } = operations;

const useServicesQuery = typedQuery(booking.getServicesForBookingFlowV2, BookingFlowServicesResponse);

/** What a salon offers, and for an edit what was booked before. */
export const useSalonServices = (trsId: number | null, editAppointmentId: number | null = null) =>
  useServicesQuery({ trsId: trsId ?? '', editAppointmentId }, { enabled: trsId !== null });

export function useBookingFlowService(trsId: number | null, serviceId: number | null) {
  const { data, isLoading } = useSalonServices(trsId);
  const bookingFlowService = useMemo(
    () => findService(data?.allServices ?? [], serviceId),
    [data, serviceId],
  );
  return { bookingFlowService, isBookingFlowServiceLoading: isLoading };
}

export function useBookingSalon(trsId: number | null) {
  const { tressarys, isLoading, isError, refetch } = useTRSLocations();
  return { salon: tressarys.find(({ id }) => id === trsId), isLoading, isError, refetch };
}

/** Whose diary is asked. */
export interface Diary {
  trsId?: number | string | null;
  serviceId?: number | string | null;
  /** The appointment that is being edited: its own time counts as free. */
  reservationId?: number | null;
}

const daysQuery = ({ trsId, serviceId, reservationId }: Diary, startDate: Date, endDate: Date) => ({
  trsId: String(trsId ?? ''),
  serviceId: String(serviceId ?? ''),
  startCalDate: toCalDate(startDate),
  endCalDate: toCalDate(endDate),
  reservationId,
});

const dayIn = (answer: GetBookingDaysInfoResponse | undefined, date: Date) => {
  const wanted = date.toDateString();
  return answer?.bookingDaysInfo.findLast(({ day }) => new Date(day).toDateString() === wanted);
};

const useDaysQuery = typedQuery(booking.getBookingDaysInfo, GetBookingDaysInfoResponse);

/** The free times of a range of days, as they were read today. A failure looks like a range without any. */
export function useBookingDaysInfo({
  startDate,
  endDate,
  ...diary
}: Diary & { startDate: Date; endDate: Date }) {
  const { data, isFetching } = useDaysQuery(daysQuery(diary, startDate, endDate), {
    enabled: Boolean(diary.trsId && diary.serviceId),
    keyParts: [startOfToday().getTime()],
  });
  return {
    getBookingDayInfo: (date: Date) => dayIn(data, date),
    nextAvailableDate: data?.nextAvailableDate,
    isLoading: isFetching && !data,
  };
}

/** One day, past the cache: a time is about to be held on the strength of it. */
export const getSingleBookingDayInfo = async (diary: Diary, date: Date) =>
  dayIn(
    await typedRequest(booking.getBookingDaysInfo, GetBookingDaysInfoResponse, daysQuery(diary, date, date)),
    date,
  );

/** When one salon could take the customer on one day, and on which weekdays it is open. */
export function useAvailabilityForLocation(asked: { locationId: number; serviceId: number; date: string }) {
  const query = useQuery({
    queryKey: [booking.getAvailabilityForLocation.path, asked],
    queryFn: async () =>
      typedRequest(booking.getAvailabilityForLocation, LocationAvailability, {
        ...asked,
        ...positionQuery(await getCurrentPosition()),
      }),
  });
  const hours = query.data?.locationInfo.activeHours ?? [];
  return {
    availabilityForLocation: query.data,
    availableWeekDays: hours.filter(({ open }) => open).map(({ weekday }) => weekday),
    isLoadingAvailabilityForLocation: query.isLoading,
    didAvailabilityForLocationFetchFail: query.isError,
    didAvailabilityForLocationFetchSucceed: query.isSuccess,
    isRefetchingAvailabilityForLocation: query.isRefetching,
    refetchAvailabilityForLocation: query.refetch,
  };
}

/**
 * What the booking costs as it stands, and the membership that is bought with it: null for none, undefined if its cart could
 * not be read. They are read together: the total must not hold the price of one that isn't named.
 */
export function useCalculateTotals() {
  const { trsId, serviceId, promotionsCodes, selectedDate, selectedTimeSlot, addOnTreatments, ...replaced } =
    useBookingChoices(
      'trsId',
      'serviceId',
      'promotionsCodes',
      'selectedDate',
      'selectedTimeSlot',
      'addOnTreatments',
      'rescheduleAppointmentId',
      'editAppointmentId',
    );
  const asked = {
    locationId: trsId,
    promoCodes: promotionsCodes,
    serviceId,
    date: toCalDate(selectedDate),
    startTime: selectedTimeSlot?.time ?? '',
    addOnTreatments: addOnTreatments.map(({ id }) => id),
    appointmentId: replaced.rescheduleAppointmentId ?? replaced.editAppointmentId ?? undefined,
  };
  const readMembership = async () =>
    (await typedRequest(shop.getCart, Cart, MEMBERSHIP_CART)).items[0] ?? null;
  const readTotals = async () => {
    const [appointmentTotals, selectedMembership] = await Promise.all([
      typedRequest(booking.calculateTotals, AppointmentTotals, asked),
      // Tried twice like any read. The review shows without it.
      readMembership()
        .catch(readMembership)
        .catch(() => undefined),
    ]);
    return { appointmentTotals, selectedMembership };
  };
  const { data, isLoading, isError, refetch } = useOperationQuery(booking.calculateTotals, readTotals, {
    keyParts: [asked],
  });
  return {
    ...data,
    isAppointmentTotalsLoading: isLoading,
    didAppointmentTotalsFail: isError,
    refetchAppointmentTotals: refetch,
  };
}

const usePaymentRuleQuery = typedQuery(booking.getIsPaymentMethodRequired, z.boolean());

/** True until the back end says otherwise. */
export function useIsPaymentMethodRequired(serviceId: number | null, isMembershipSelected: boolean) {
  const { data = true } = usePaymentRuleQuery(
    { selectedServiceId: Number(serviceId), isMembershipSelected },
    { enabled: serviceId !== null },
  );
  return data;
}

const useCartQuery = typedQuery(shop.getCart, Cart);

/** Whether an earlier booking may have left a membership in its cart. One that hasn't answered can hold anything. */
export const useIsMembershipLeft = () => useCartQuery(MEMBERSHIP_CART).data?.items.length !== 0;

const useSendFollowUp = typedMutation(booking.bookNextAppointment, BookedFollowUp, {
  renews: VISIT_READS,
  explain: RestClient.getErrorMessage,
});

/** Books the next visit at the salon of the one before. Its screen stays by itself, to show what was booked. */
export function useBookNextAppointment(locationId = '') {
  const store = useAppStore();
  const { run } = useSendFollowUp();
  return useSingleRun(async (followUp: Parameters<typeof run>[0]): Promise<Outcome<BookedFollowUp>> => {
    const before = store.getState();
    const outcome = await run(followUp);
    if (outcome.status !== 'ERROR') return outcome;

    const { reservationId: otherId, nextAppointmentDate: date, nextAppointmentTimeSlot: slot } = followUp;
    const visit = await findBookedVisit({ locationId, date, time: slot.time, otherId }, before);
    if (!visit) return outcome;
    renewQueries(...VISIT_READS);
    const nextAppointment = { date, startTime: visit.startTime, trs: visit.location };
    return { status: 'SUCCESS', result: BookedFollowUp.parse({ nextAppointment }) };
  });
}

export const useJoinWaitList = typedMutation(booking.createWaitlistEntry, z.unknown(), {
  explain: RestClient.getErrorMessage,
  leavingWaits: true,
});
