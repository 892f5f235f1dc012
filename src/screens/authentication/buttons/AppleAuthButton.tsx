import { AppleIcon } from '@/assets/icons';
import { useShowToast } from '@/components/Toast';
import { loginWithApple, updateSignInType } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useLoading } from '@/data/store/requestStatus';
import { useAnalytics } from '@/integrations/analytics';
import { startAfresh } from '@/navigation/go';
import { TAB_NAVIGATOR } from '@/navigation/routes';
import { HAS_APPLE_SIGN_IN, signInWithApple } from '@/platform/appleSignIn';
import { logError } from '@/platform/log';
import { signInTypes, toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import { AuthButton } from './AuthButton';

export const AppleAuthButton = () => HAS_APPLE_SIGN_IN && <SupportedAppleAuthButton />;

function SupportedAppleAuthButton() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useAnalytics();
  const { showToast } = useShowToast();
  const isLoading = useLoading(loginWithApple);

  const handleAppleLogin = async () => {
    try {
      const account = await signInWithApple();
      if (!account) return;
      trackEvent({ eventName: 'APPLE_SIGN_IN' });
      dispatch(updateSignInType(signInTypes.APPLE));
      dispatch(loginWithApple({ ...account, onSuccess: () => startAfresh(TAB_NAVIGATOR) }));
    } catch (error) {
      logError('Error signing with apple', error);
      showToast({ message: (error as Error).message, type: toastTypes.ERROR, respectSafeArea: false });
    }
  };

  return (
    <AuthButton
      title={isLoading ? strings.COMMON.loading : strings.AUTH.continueWith.apple}
      icon={AppleIcon}
      onPress={handleAppleLogin}
    />
  );
}
