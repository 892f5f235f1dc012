/*
 * Shows the booking flow one page at a time, with the index taken from the store's step. A page
 * first checks whether it still waits for salon or service data, then whether its step is
 * disabled, and only then renders the step's own view. The booking's origin is merely passed
 * through to the review step.
 */
import { memo } from 'react';

import { Loader } from '@/components/Loader';
import { Pager } from '@/components/Pager';
import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useDisabledStepsMap } from '@/data/booking/useDisabledStepsMap';
import type { BookingStep } from '@/data/records/booking';
import { bookingFlowSteps } from '@/data/records/booking';
import { strings } from '@/text/strings';

import { FailurePlaceholder } from '../FailurePlaceholder';
import { bookingStyles } from '../bookingStyles';

import { DateStepView } from './DateStepView/DateStepView';
import { ReviewStepView } from './ReviewStepView/ReviewStepView';
import type { BookingOrigin } from './ReviewStepView/useBookAppointment';
import { ServiceStepView } from './ServiceStepView/ServiceStepView';
import { TRSStepView } from './TRSStepView/TRSStepView';

const texts = strings.BOOKING_FLOW_SCREEN.disabledStepPlaceholder;

/** The page of the current step. Only the store turns it. */
export function BookingFlowContentView({ origin }: { origin: BookingOrigin }) {
  const step = useBookingFlow((flow) => flow.step);
  return (
    <Pager
      pageCount={bookingFlowSteps.length}
      index={step}
      reach={0}
      renderPage={(index) => <StepPage name={bookingFlowSteps[index]!} origin={origin} />}
      style={bookingStyles.fill}
    />
  );
}

/**
 * While a salon loads, the service and review pages show the loader, the date page does so only if
 * trsId is null, and the location page not on that account.
 */
const StepPage = memo(function StepPage({ name, origin }: { name: BookingStep; origin: BookingOrigin }) {
  const isDisabled = useDisabledStepsMap()[name];
  const previousStep = useBookingFlow((flow) => flow.previousStep);
  // The date step stays while it changes to a nearby salon.
  const awaitsSalon = useBookingFlow(
    ({ isTRSLoading, trsId }) => isTRSLoading && name !== 'location' && (name !== 'date' || trsId === null),
  );
  // Only the date page waits for the service; the others can be shown while it loads.
  const awaitsService = useBookingFlow(({ isServiceLoading }) => isServiceLoading && name === 'date');

  // Comes before the disabled check, so that the failure text doesn't appear while data is still
  // on its way.
  if (awaitsSalon || awaitsService) return <Loader fullScreen />;
  if (isDisabled)
    return <FailurePlaceholder text={texts.text} retryBtnText={texts.retryBtn} onRetryTap={previousStep} />;
  switch (name) {
    case 'location':
      return <TRSStepView />;
    case 'service':
      return <ServiceStepView />;
    case 'date':
      return <DateStepView />;
    case 'review':
      return <ReviewStepView origin={origin} />;
  }
});
