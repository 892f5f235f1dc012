import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';
import { analytics } from '@/platform/analytics';
import { strings } from '@/text/strings';

import type { AnalyticsEvent, LegacyEvent } from './events';
import { analyticsEventTable, legacyEvents } from './events';

interface Event {
  eventName: AnalyticsEvent;
  properties?: object;
}
interface LegacyEventCall {
  event: LegacyEvent | '';
  eventParams: string[];
  properties?: object;
}
interface ScreenCall {
  screenName: string;
  properties?: object;
}

/**
 * Reports what the customer does, with who she is and what the back end wants tracked. The functions stay the same
 * while these facts do: effects depend on them.
 */
export function useAnalytics() {
  const trackProps = useSelector((state: RootState) => state.session.trackProps);
  const userId = useSelector((state: RootState) => state.session.data.id);
  const guestId = useSelector((state: RootState) => state.guest.id);

  return useMemo(() => {
    const withIdentity = (properties?: object) => ({ ...properties, ...trackProps, userId, guestId });
    return {
      trackEvent({ eventName, properties }: Event) {
        analytics.track(analyticsEventTable[eventName], withIdentity(properties));
      },
      trackLegacyEvent({ event, eventParams, properties }: LegacyEventCall) {
        if (!event) return;
        const template = legacyEvents[event];
        const name = eventParams.length ? strings.formatString(template, ...eventParams) : template;
        analytics.track(name, withIdentity(properties));
      },
      /** For names that come with the back end's data. */
      trackEventFromBackend(name: string) {
        analytics.track(name);
      },
      trackScreen({ screenName, properties }: ScreenCall) {
        analytics.screen(screenName, withIdentity(properties));
      },
    };
  }, [trackProps, userId, guestId]);
}
