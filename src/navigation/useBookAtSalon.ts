import { useEffect } from 'react';

import { getTressarys } from '@/data/requests/salon';
import { takesBookings, tressarysSelector } from '@/data/selectors/salon';
import { useAppStore } from '@/data/store/hooks';

import { useRebookAppointment } from './useRebookAppointment';

/** Opens a salon's services. Where the app's list has no such salon that takes bookings, the customer chooses one first. */
export function useBookAtSalon() {
  const store = useAppStore();
  const { goToServiceStep } = useRebookAppointment();

  // The home tab asks for the list, but a link can lead past it.
  useEffect(() => {
    const isAsked = store.getState().statusReducer[getTressarys.requestName];
    if (!isAsked) store.dispatch(getTressarys());
  }, [store]);

  return (salonId: number) => {
    const salons = Object.values(tressarysSelector(store.getState())).flat();
    goToServiceStep(salons.find((salon) => salon._id === salonId && takesBookings(salon))?._id);
  };
}
