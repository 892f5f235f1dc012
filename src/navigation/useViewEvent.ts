import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { AnalyticsEvent } from '@/integrations/analytics';
import { useAnalytics } from '@/integrations/analytics';

/** Reported each time that the screen gains the focus. */
export function useViewEvent(eventName: AnalyticsEvent) {
  const isFocused = useIsFocused();
  const { trackEvent } = useAnalytics();
  const report = useEffectEvent(() => trackEvent({ eventName }));
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
}
