import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useReturnToForeground } from '@/platform/foreground';

/** The booking lasts as long as its screen. */
export function useBookingLifetime() {
  const navigation = useNavigation();

  useLayoutEffect(() => useBookingFlow.getState().begin(), []);
  useReturnToForeground(() => useBookingFlow.getState().forgetPastDay());
  useEffect(() => {
    const { abandon, forgetAbandoned, reset } = useBookingFlow.getState();
    let wasClosed = false;
    const stopListening = navigation.addListener('beforeRemove', ({ defaultPrevented }) => {
      if (defaultPrevented) return;
      wasClosed = true;
      abandon();
    });
    return () => {
      stopListening();
      // While the screen slid away, the next booking may have been prepared.
      if (wasClosed) forgetAbandoned();
      else reset();
    };
  }, [navigation]);
}
