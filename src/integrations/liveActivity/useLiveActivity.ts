/*
 * Starts a live activity for an appointment and reports presses on one. Starts take turns in a
 * queue at module level, so all users of the hook share it, whichever component asks. In its turn
 * a start checks what runs on the device and whether the back end wants one, then starts it and
 * sends the push token on.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { operations } from '@/data/api/operations';
import { typedRequest } from '@/data/api/typedRequest';
import { LiveActivityEvent, LiveActivityStatus } from '@/data/records/appointment';
import { unchecked } from '@/data/records/fields';
import { featureFlagsSelector } from '@/data/selectors/settings';
import { useAnalytics } from '@/integrations/analytics';
import type { AnalyticsEvent } from '@/integrations/analytics/events';
import { liveActivityModule } from '@/platform/liveActivity';
import { logError } from '@/platform/log';
import { IS_ANDROID } from '@/text/constants';

/** What is reported when a tap on the live activity opened the app. */
export const LiveActivityEventsRecord: Record<LiveActivityEvent, AnalyticsEvent> = {
  'check-in': 'LIVE_ACTIVITY_CHECK_IN_PRESS',
  processing: 'LIVE_ACTIVITY_PROCESSING_PRESS',
  checkout: 'LIVE_ACTIVITY_CHECKOUT_PRESS',
  'book-now': 'LIVE_ACTIVITY_BOOK_AGAIN_PRESS',
};

/** Reports the press on the live activity that a link names. Any other text is not reported. */
export function useLiveActivityPress(liveActivityEvent: string | undefined) {
  const { trackEvent } = useAnalytics();
  // Reads the latest `trackEvent` without depending on it, so a new one doesn't report the same
  // press twice.
  const report = useEffectEvent(() => {
    const { data: pressed } = LiveActivityEvent.safeParse(liveActivityEvent);
    if (pressed) trackEvent({ eventName: LiveActivityEventsRecord[pressed] });
  });
  useEffect(() => report(), [liveActivityEvent]);
}

const { getAppointmentStatusForLiveActivity, setLiveActivityPushToken } = operations.appointment;

/**
 * A request that fails counts as a no.
 */
const shouldStart = (appointmentId: string) =>
  typedRequest(getAppointmentStatusForLiveActivity, LiveActivityStatus, {
    appointmentId: Number(appointmentId),
  }).then(
    ({ shouldStartLiveActivity }) => shouldStartLiveActivity,
    () => false,
  );

/** One start waits for the other: only then does it see whether an activity is running already. */
let lastStart = Promise.resolve();

export function useLiveActivity() {
  const { isLiveActivitiesEnabled } = useSelector(featureFlagsSelector);
  const { trackEvent } = useAnalytics();

  const startActivity = useCallback(
    (appointmentId: string) => {
      if (IS_ANDROID || !isLiveActivitiesEnabled) return Promise.resolve();

      async function start() {
        try {
          const [running, isWanted] = await Promise.all([
            liveActivityModule().listAllActivities(),
            shouldStart(appointmentId),
          ]);
          // An entry in the list stops the start, whichever appointment it is for.
          if (running.length || !isWanted) return;
          const pushToken = await liveActivityModule().startActivity(appointmentId);
          // Comes before the token is sent, so a start is reported even if that request fails.
          trackEvent({ eventName: 'LIVE_ACTIVITY_STARTED' });
          await typedRequest(setLiveActivityPushToken, unchecked(), pushToken);
        } catch (error) {
          logError('startActivity Error', error);
        }
      }
      // `start` catches its own errors. If one left the chain rejected, `then(start)` would skip
      // the starts after it.
      lastStart = lastStart.then(start);
      return lastStart;
    },
    [isLiveActivitiesEnabled, trackEvent],
  );

  return { startActivity };
}
