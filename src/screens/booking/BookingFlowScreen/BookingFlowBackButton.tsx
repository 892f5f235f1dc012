/*
 * Chooses the header's left button from the state of the booking flow.
 */
import { BackButton, CloseButton } from '@/components/Header';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { canStepBack } from '@/data/booking/useDisabledStepsMap';
import { goBack } from '@/navigation/go';

import { useIsBooking } from './useIsBooking';

/** One step back, or out of the flow where there is none. */
export function BookingFlowBackButton() {
  const stepsBack = useBookingFlow(canStepBack);
  const previousStep = useBookingFlow((flow) => flow.previousStep);
  const isBooking = useIsBooking();
  // While useIsBooking holds, previousStep is withheld, so this button doesn't turn the flow back
  // a step in the meantime.
  return stepsBack ? (
    <BackButton onPress={isBooking ? undefined : previousStep} />
  ) : (
    <CloseButton onPress={goBack} />
  );
}
