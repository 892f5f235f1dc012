/*
 * Sorts appointments into upcoming, ongoing and past by comparing status and flow state with known
 * constants, and builds the name under which a service is shown. An OPEN status alone doesn't
 * decide: the flow state splits it between upcoming and ongoing.
 */
import { APPOINTMENT_FLOW_STATE as FLOW, RESERVATION_STATUS as STATUS } from '@/text/appointmentConstants';

type Text = string | null | undefined;

/**
 * Null and undefined are looked up as an empty string, so they match only if an empty value is
 * listed.
 */
const isOneOf =
  (...values: string[]) =>
  (value: Text) =>
    values.includes(value ?? '');

export const isUpcomingAppointment = (status: Text, flowState: Text) =>
  status === STATUS.OPEN && flowState === FLOW.UNSTARTED;

const isUnderWay = isOneOf(STATUS.SCHEDULED_BREAK, STATUS.IN_PROGRESS, STATUS.COMPLETED);

export const isOnGoingAppointment = (status: Text, flowState: Text) =>
  isUnderWay(status) || (status === STATUS.OPEN && flowState !== FLOW.UNSTARTED);

export const isPastAppointment = isOneOf(STATUS.CHARGED, STATUS.CANCELLED, STATUS.NOSHOW);

/** The states in which the customer's screen is worth refreshing. */
export const isOnGoingAppointmentFlow = isOneOf(
  FLOW.CHECKED_IN,
  FLOW.PROCESSING,
  FLOW.SERVICE_COMPLETE,
  FLOW.CONSULTATION,
);

export const isCheckoutEnabled = isOneOf(FLOW.SERVICE_COMPLETE);

interface Named {
  name?: string | null;
}

/**
 * An empty name is kept; the display name steps in only for null or undefined.
 */
const serviceName = (service?: (Named & { displayName?: string | null }) | null) =>
  service?.name ?? service?.displayName ?? '';

export const getFullServiceName = (
  service?: Parameters<typeof serviceName>[0],
  addOnTreatments?: Named[] | null,
) => [serviceName(service), ...(addOnTreatments ?? []).map(({ name }) => name)].join(' + ');
