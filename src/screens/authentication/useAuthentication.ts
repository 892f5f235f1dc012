/*
 * Gathers the handlers of the sign-in screen: going on as a guest, asking for a new password,
 * opening the one-time login and logging in by e-mail. A guest reaches the tab navigator at once,
 * a customer with credentials only after the login request has succeeded.
 */
import type { Credentials } from '@/data/api/operations/customer';
import { loginWithEmail, setGuestMode } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { go, startAfresh } from '@/navigation/go';
import { FORGOT_PASSWORD_SCREEN, ONE_TIME_AUTHENTICATION_SCREEN, TAB_NAVIGATOR } from '@/navigation/routes';

/** What both sides of the sign-in screen let the customer do. */
export function useAuthentication() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();

  return {
    handleContinueAsGuestPress() {
      trackEvent({ eventName: 'CONTINUED_AS_GUEST' });
      dispatch(setGuestMode());
      startAfresh(TAB_NAVIGATOR);
    },
    handleForgotPasswordPress() {
      trackEvent({ eventName: 'FORGOT_PASSWORD' });
      go(FORGOT_PASSWORD_SCREEN);
    },
    handleOneTimeLoginPress: () => go(ONE_TIME_AUTHENTICATION_SCREEN),
    handleOnLogInPress: (credentials: Credentials, afterSuccess?: () => Promise<void>) =>
      dispatch(
        loginWithEmail({
          ...credentials,
          // Order matters: afterSuccess, if given, is awaited before navigation, so the tabs open
          // once it has finished, and not at all if it rejects.
          async onSuccess() {
            trackEvent({ eventName: 'LOG_IN' });
            await afterSuccess?.();
            startAfresh(TAB_NAVIGATOR);
          },
        }),
      ),
  };
}
