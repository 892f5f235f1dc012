/*
 * Reduces the session to one number and asks for the push permission whenever that number changes
 * to something other than 0.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { usePermissionModal } from '@/components/PermissionModal';
import { isSignedInSelector } from '@/data/selectors/session';
import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { PERMISSION_TYPES } from '@/platform/permissions';
import { IS_ANDROID } from '@/text/constants';

/** Asks for notifications after each sign-in of this run, however it came about, once the customer is known. */
export function usePushPermission() {
  const { requestPermission } = usePermissionModal();
  const { trackEvent } = useAnalytics();
  // The number stays 0 until the email is there and the account is not disabled. If session 2 gets
  // its email late, the value goes from 0 to 2 and the effect asks then; unrelated changes to the
  // state leave it at 2.
  const signIn = useSelector((state: RootState) => {
    const { sessionNumber, data } = state.session;
    return isSignedInSelector(state) && data.email && !data.disabled ? sessionNumber : 0;
  });

  const ask = useEffectEvent(() => {
    requestPermission(PERMISSION_TYPES.PUSH_NOTIFICATIONS, (isGranted) => {
      if (isGranted && IS_ANDROID) trackEvent({ eventName: 'PUSH_OPT_IN' });
    });
  });
  useEffect(() => {
    if (signIn) ask();
  }, [signIn]);
}
