import type { AppointmentDetailsRecord } from '@/data/records/appointment';
import { filterTotalsData } from '@/data/requests/trimAnswers';
import type { Id } from '@/navigation/parameters';
import { onSalonClock } from '@/text/dates';

/** A link can hold any text in place of the id. */
export const appointmentIdFrom = (given: Id | undefined) =>
  /^[1-9]\d{0,14}$/.test(String(given)) ? Number(given) : undefined;

export const flowStateOf = ({ appointment }: AppointmentDetailsRecord) =>
  appointment.appointment?.currentFlowState?.state;

/** What it takes to book the visit once more. */
export function sameVisitAs(record: AppointmentDetailsRecord | undefined) {
  const service = record?.appointment.service;
  return {
    locationId: record?.location?._id,
    serviceId: service?.id ?? service?._id,
    addOnTreatments: record?.addOnTreatments,
  };
}

/** What every summary of a visit shows. */
export const summaryOf = ({ appointment, location }: AppointmentDetailsRecord) => ({
  selectedDate: onSalonClock(appointment.startsAt, appointment.startTime),
  startsAt: appointment.startsAt,
  selectedTime: appointment.startTime,
  selectedLocation: location,
  selectedFinalService: appointment.service,
});

const NOTHING_TO_PAY = { total: 0, subTotal: 0, taxTotal: 0, tips: 0 };

/** What every account of a visit's cost shows. Only the checkout can change it. */
export const costOf = ({ appointment, paymentDetails }: AppointmentDetailsRecord) => ({
  service: appointment.service,
  totals: filterTotalsData({ ...NOTHING_TO_PAY, ...paymentDetails?.totals }),
  appliedPromos: paymentDetails?.appliedPromos,
  noEditable: true,
});
