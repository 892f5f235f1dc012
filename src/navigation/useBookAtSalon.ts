import { useEffect } from 'react';

import { getTressarys } from '@/data/requests/salon';
import { tressarysSelector } from '@/data/selectors/salon';
import { useAppStore } from '@/data/store/hooks';

import { useRebookAppointment } from './useRebookAppointment';

/** Opens a salon's services. Where the app's salon list lacks it, the customer chooses her salon first. */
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
    goToServiceStep(salons.find(({ _id }) => _id === salonId)?._id);
  };
}
