import { useNavigation } from '@react-navigation/native';

import { useShowToast } from '@/components/Toast';
import { loginWithApple, loginWithEmail, loginWithGoogle } from '@/data/requests/session';
import { useOutcome } from '@/data/store/useOutcome';
import { useAnalytics } from '@/integrations/analytics';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

/** Says why a sign-in came to nothing. */
export function useSignInFailures() {
  const navigation = useNavigation();
  const { showToast } = useShowToast();
  const { trackEvent } = useAnalytics();
  const showError = (message = strings.COMMON.error) =>
    showToast({ navigation, message, type: toastTypes.ERROR });

  useOutcome(loginWithEmail, {
    onError(error) {
      showError(error);
      trackEvent({ eventName: 'LOG_IN_ERROR' });
    },
  });
  useOutcome(loginWithApple, { onError: () => showError(strings.AUTH.appleError) });
  useOutcome(loginWithGoogle, { onError: () => showError(strings.AUTH.googleError) });
}
