import { useEffect, useLayoutEffect, useRef } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useReturnToForeground } from '@/platform/foreground';
import { useScreenRemoval } from '@/platform/screenRemoval';

/** The booking lasts as long as its screen. */
export function useBookingLifetime() {
  const wasClosed = useRef(false);

  useLayoutEffect(() => useBookingFlow.getState().begin(), []);
  useReturnToForeground(() => useBookingFlow.getState().forgetPastDay());
  useScreenRemoval(() => {
    wasClosed.current = true;
    useBookingFlow.getState().abandon();
  });
  useEffect(
    () => () => {
      const { forgetAbandoned, reset } = useBookingFlow.getState();
      // While the screen slid away, the next booking may have been prepared.
      if (wasClosed.current) forgetAbandoned();
      else reset();
    },
    [],
  );
}
