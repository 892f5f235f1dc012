/*
 * Joins the Google sign-in hook to the shared button look: the hook supplies both the press
 * handler and the loading state.
 */
import { images } from '@/assets/images';
import { strings } from '@/text/strings';

import { AuthButton } from './AuthButton';
import { useGoogleAuth } from './useGoogleAuth';

export function GoogleAuthButton() {
  const { handleGoogleLogin, loading } = useGoogleAuth();
  return (
    <AuthButton
      title={strings.AUTH.continueWith.google}
      icon={images.GOOGLE_LOGO}
      loading={loading}
      onPress={handleGoogleLogin}
    />
  );
}
