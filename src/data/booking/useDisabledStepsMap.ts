import { useShallow } from 'zustand/react/shallow';

import type { BookingStep } from '@/data/records/booking';
import { bookingFlowSteps } from '@/data/records/booking';

import type { BookingChoices } from './useBookingFlow';
import { useBookingFlow } from './useBookingFlow';

/** True for the steps that may not be shown: what they build on isn't chosen yet, or they can't be changed. */
export function disabledSteps(choices: BookingChoices): Record<BookingStep, boolean> {
  const { trsId, serviceId, selectedTimeSlot, rescheduleAppointmentId, editAppointmentId } = choices;
  if (rescheduleAppointmentId) return { location: true, service: true, date: false, review: false };
  const noService = trsId === null || serviceId === null;
  return {
    location: Boolean(editAppointmentId),
    service: !editAppointmentId && trsId === null,
    date: noService,
    review: noService || !selectedTimeSlot,
  };
}

export const useDisabledStepsMap = () => useBookingFlow(useShallow(disabledSteps));

/** An edit begins with the service and a reschedule with the date. */
export function canStepBack({ step, editAppointmentId, rescheduleAppointmentId }: BookingChoices) {
  const first: BookingStep = editAppointmentId ? 'service' : rescheduleAppointmentId ? 'date' : 'location';
  return step > bookingFlowSteps.indexOf(first);
}
