import { tressarysSelector } from '@/data/selectors/salon';
import { useAppStore } from '@/data/store/hooks';

import { useRebookAppointment } from './useRebookAppointment';

/** Opens a salon's services. Where the app's salon list lacks it, the customer chooses her salon first. */
export function useBookAtSalon() {
  const store = useAppStore();
  const { goToServiceStep } = useRebookAppointment();
  return (salonId: number) => {
    const salons = Object.values(tressarysSelector(store.getState())).flat();
    goToServiceStep(salons.find(({ _id }) => _id === salonId)?._id);
  };
}
