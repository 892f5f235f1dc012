/*
 * Reads booking state from the store and decides whether a held slot's key belongs to a given
 * booking. The selectors hand out the stored values as they are, while the key check works on its
 * arguments alone.
 */
import type { Booking } from '@/data/api/operations/booking';
import type { HeldSlot } from '@/data/requests/booking';
import type { RootState } from '@/data/store/state';

export const blockedTimeSlotSelector = (state: RootState) => state.bookAppointment.blockedTimeslot;
export const recentlyBookedAppointmentSelector = (state: RootState) =>
  state.bookAppointment.recentlyBookedAppointment;
export const proPlusUpsellDataFromBookingSelector = (state: RootState) =>
  state.bookAppointment.proPlusUpsellData;

/** The `holdKey` of a booking: empty unless the hold is on that very salon, service, day and time. */
export function holdKeyFor(
  held: HeldSlot | null,
  { locationId, serviceId, date, timeSlot }: Pick<Booking, 'locationId' | 'serviceId' | 'date' | 'timeSlot'>,
) {
  if (!held) return '';
  const { slot, key } = held;
  // Ids and day may be numbers on one side and strings on the other, so 101 matches '101'. Time
  // and resource are compared strictly, without conversion.
  const isSame =
    String(slot.locationId) === String(locationId) &&
    String(slot.serviceId) === String(serviceId) &&
    slot.date === String(date) &&
    slot.time === timeSlot.time &&
    slot.resourceId === timeSlot.resourceId;
  return isSame ? key : '';
}
