import { useNavigation } from '@react-navigation/native';
import { startTransition, useEffect, useLayoutEffect, useReducer } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import type { ScreenProps } from '@/navigation/parameters';

/** Moves to the step that the route names, each time it names one. Tells whether the flow has found its first. */
export function useRequestedStep(currentStep: string | undefined) {
  const navigation = useNavigation<ScreenProps<'BookingFlow'>['navigation']>();
  const [hasArrived, arrive] = useReducer(() => true, false);

  useLayoutEffect(() => {
    if (currentStep !== undefined) useBookingFlow.getState().jumpTo(currentStep);
    // The flow answers the tap that opened it before its first step is drawn.
    startTransition(arrive);
  }, [currentStep]);
  // Not before the screen is drawn: a navigator that is just opening takes no changes yet.
  useEffect(() => {
    if (currentStep !== undefined) navigation.setParams({ currentStep: undefined });
  }, [currentStep, navigation]);

  return hasArrived;
}
