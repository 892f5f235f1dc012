/*
 * Runs a Google sign-in in two stages: the platform's sign-in yields a token, which is then handed
 * to the store's login request. The loading flag covers both stages.
 */
import { useState } from 'react';

import { loginWithGoogle, updateSignInType } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useLoading } from '@/data/store/requestStatus';
import { useAnalytics } from '@/integrations/analytics';
import { startAfresh } from '@/navigation/go';
import { TAB_NAVIGATOR } from '@/navigation/routes';
import { signInWithGoogle } from '@/platform/googleSignIn';
import { logError } from '@/platform/log';
import { signInTypes } from '@/text/constants';

export function useGoogleAuth() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();
  const [isChoosing, setChoosing] = useState(false);
  const isLoading = useLoading(loginWithGoogle);

  const handleGoogleLogin = async () => {
    setChoosing(true);
    // A rejection is caught here, so the handler still reaches its last line and the choosing
    // state ends.
    const token = await signInWithGoogle().catch((error) => logError('Error signing with google', error));
    if (token) {
      trackEvent({ eventName: 'GOOGLE_SIGN_IN' });
      dispatch(updateSignInType(signInTypes.GOOGLE));
      dispatch(loginWithGoogle({ token, onSuccess: () => startAfresh(TAB_NAVIGATOR) }));
    }
    // The login dispatch above isn't awaited; from here on isLoading alone keeps the button busy.
    setChoosing(false);
  };

  return { handleGoogleLogin, loading: isChoosing || isLoading };
}
