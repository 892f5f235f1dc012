import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { LiveActivityEvent } from '@/data/records/appointment';
import { useAnalytics } from '@/integrations/analytics';
import { LiveActivityEventsRecord } from '@/integrations/liveActivity';

/** The steps as analytics knows them. */
const BOOKING_FLOW_EVENTS = [
  'RegionSelectionScreen',
  'ServiceSelectionScreen',
  'DateLocationScreen',
  'ReviewAppointmentScreen',
];

/** Reports the live activity that led here, and each step that is shown. */
export function useFlowTracking(liveActivityEvent: string | undefined) {
  const navigation = useNavigation();
  const { trackEvent, trackScreen } = useAnalytics();
  const tapped = LiveActivityEvent.safeParse(liveActivityEvent).data;

  const reportTap = useEffectEvent((event: LiveActivityEvent) =>
    trackEvent({ eventName: LiveActivityEventsRecord[event] }),
  );
  useEffect(() => {
    if (tapped) reportTap(tapped);
  }, [tapped]);

  // Beneath the confirmation the emptied flow returns to its first step, which nobody sees.
  const reportStep = useEffectEvent(
    (step: number) => navigation.isFocused() && trackScreen({ screenName: BOOKING_FLOW_EVENTS[step]! }),
  );
  useEffect(() => {
    // Every way in counts from the first step, also one that leads past it.
    reportStep(0);
    const { step } = useBookingFlow.getState();
    if (step) reportStep(step);
    return useBookingFlow.subscribe(({ step }, before) => step !== before.step && reportStep(step));
  }, []);
}
