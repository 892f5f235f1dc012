import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useAppStore } from '@/data/store/hooks';

import { isBookingSelector } from './useIsBooking';

/** The booking lasts as long as its screen, and that stays until a booking that was sent has its answer. */
export function useBookingLifetime() {
  const navigation = useNavigation();
  const store = useAppStore();

  useLayoutEffect(() => useBookingFlow.getState().begin(), []);
  useEffect(() => {
    const { abandon, forgetAbandoned, reset } = useBookingFlow.getState();
    let wasClosed = false;
    const stopListening = navigation.addListener('beforeRemove', (removal) => {
      if (removal.defaultPrevented) return;
      if (isBookingSelector(store.getState())) return removal.preventDefault();
      wasClosed = true;
      abandon();
    });
    return () => {
      stopListening();
      // While the screen slid away, the next booking may have been prepared.
      if (wasClosed) forgetAbandoned();
      else reset();
    };
  }, [navigation, store]);
}
