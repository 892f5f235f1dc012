/*
 * Draws the progress bar of the booking flow from the shared flow state. A tap on a step jumps to
 * it, but does nothing while useIsBooking returns true.
 */
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useDisabledStepsMap } from '@/data/booking/useDisabledStepsMap';
import { bookingFlowSteps } from '@/data/records/booking';
import { strings } from '@/text/strings';

import { StepIndicator } from './StepIndicator/StepIndicator';
import { useIsBooking } from './useIsBooking';

export function BookingFlowStepsIndicator() {
  const step = useBookingFlow((flow) => flow.step);
  const jumpTo = useBookingFlow((flow) => flow.jumpTo);
  const disabled = useDisabledStepsMap();
  const isBooking = useIsBooking();

  // Titles and tap targets both come from bookingFlowSteps, so a tapped index leads back to the
  // right name. Each name needs a matching text: 'review' reads reviewStep.
  return (
    <StepIndicator
      steps={bookingFlowSteps.map((name) => ({
        title: strings.BOOKING_FLOW_SCREEN[`${name}Step`],
        isDisabled: disabled[name],
      }))}
      currentStep={step}
      onStepTap={(index) => !isBooking && jumpTo(bookingFlowSteps[index]!)}
    />
  );
}
