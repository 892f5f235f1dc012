import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { TRSServiceAddon } from '@/data/records/salonService';

import { go } from './go';
import type { Id } from './parameters';

interface EarlierVisit {
  locationId?: Id | null;
  serviceId?: Id | null;
  addOnTreatments?: TRSServiceAddon[] | null;
}

const moves = {
  /** Opens the choice of a time for the same salon, service and treatments. */
  goToDateLocation(
    { locationId, serviceId, addOnTreatments }: EarlierVisit,
    fromBackies = false,
    reschedule = false,
  ) {
    if (!locationId || !serviceId)
      return go('BookingFlow', { currentStep: 'location', fromBackies, reschedule });
    const { setTRSId, setAddOnTreatments, setServiceId } = useBookingFlow.getState();
    setTRSId(Number(locationId));
    setAddOnTreatments(addOnTreatments ?? []);
    setServiceId(Number(serviceId));
    go('BookingFlow', { currentStep: 'date', fromBackies, reschedule });
  },

  /** Opens the services of a salon. */
  goToServiceStep(locationId?: Id | null, fromBackies = false, reschedule = false) {
    if (locationId) useBookingFlow.getState().setTRSId(Number(locationId));
    go('BookingFlow', { currentStep: locationId ? 'service' : 'location', fromBackies, reschedule });
  },
};

/** Ways into the booking flow with some of its choices already made. */
export const useRebookAppointment = () => moves;
