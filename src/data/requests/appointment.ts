/*
 * Defines the requests and plain actions around a customer's visits. Simple requests hand on what
 * the service answers by way of `dataOf`. Cancelling a visit and changing its notes also renew the
 * cached queries that the change has made stale, and they do so only after the service has
 * accepted it.
 */
import { z } from 'zod';

import { operations } from '@/data/api/operations';
import type { AppointmentId } from '@/data/api/operations/appointment';
import { AppointmentService } from '@/data/api/services';
import { renewQueries } from '@/data/queries/queryCache';
import { VISIT_READS } from '@/data/queries/visitReads';
import { dataOf, plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import { strings } from '@/text/strings';

export const getAppointmentById = requestAction(
  'GET_APPOINTMENT_BY_ID',
  async (query: { appointmentId: AppointmentId }) => {
    const { data } = await AppointmentService.getAppointmentById(query);
    // An answer may arrive without an appointment. Throwing here ends the request as failed
    // instead of passing on a success with nothing to show.
    if (!data.appointment) throw new Refusal(strings.ERROR.GET_APPOINTMENT);
    return data;
  },
);
export const setAppointmentUseCredits = requestAction(
  'SET_APPOINTMENT_USE_CREDITS',
  dataOf(AppointmentService.setAppointmentUseCredits),
);
export const getRecommendedForYou = requestAction(
  'GET_RECOMMENDED_FOR_YOU',
  dataOf(AppointmentService.getRecommendedForYou),
);
export const getBackiesPhotos = requestAction(
  'GET_BACKIES_PHOTOS',
  dataOf(AppointmentService.getBackiesPhotos),
);
export const getCancelAppointmentReasons = requestAction(
  'GET_CANCEL_APPOINTMENT_REASONS',
  dataOf(AppointmentService.getCancelReasons, z.array(z.string())),
);
export const cancelAppointment = requestAction(
  'CANCEL_APPOINTMENT',
  async (cancellation: { reservationId: number; reason: string }, { dispatch }) => {
    const { data } = await AppointmentService.cancelAppointment(cancellation);
    // Reached only when the service has not thrown, so a failed cancellation leaves both the
    // upcoming visit and the cached reads as they were. The renewal isn't awaited: the request
    // succeeds without waiting for the fresh reads.
    dispatch(upcomingAppointmentReset());
    renewQueries(...VISIT_READS);
    return data;
  },
  { leavingWaits: true },
);
export const updateReservationNotes = requestAction(
  'UPDATE_RESERVATION_NOTES',
  async (change: { reservationId: number; notes: string }) => {
    await AppointmentService.updateReservationNotes(change);
    // The request itself returns nothing, so new notes reach the screen through these two reads of
    // an appointment, the enriched and the simple one.
    renewQueries(
      operations.appointment.getEnrichedAppointmentById,
      operations.appointment.getSimpleAppointmentById,
    );
  },
  { leavingWaits: true },
);

export const appointmentReset = plainAction('APPOINTMENT_RESET');
export const upcomingAppointmentReset = plainAction('UPCOMING_APPOINTMENT_RESET');
/** Its toast was closed and must not come back. */
export const setNoToastAppointments = plainAction<number>('SET_NO_TOAST_APPOINTMENTS');
