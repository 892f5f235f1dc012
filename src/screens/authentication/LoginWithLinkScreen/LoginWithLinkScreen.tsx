import { useEffect, useEffectEvent } from 'react';

import { Loader } from '@/components/Loader';
import { useShowToast } from '@/components/Toast';
import type { ScreenProps } from '@/navigation/parameters';
import type { LOGIN_WITH_LINK_SCREEN } from '@/navigation/routes';
import { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { toastTypes } from '@/text/constants';

import { useLoginWithMagicLink } from './useLoginWithMagicLink';

export function LoginWithLinkScreen({ route, navigation }: ScreenProps<typeof LOGIN_WITH_LINK_SCREEN>) {
  const magicCode = route.params?.magicCode;
  const { showToast } = useShowToast();
  // Takes this screen's place: whoever closes it must not find the spinner again.
  const goToLogin = () => navigation.popTo(AUTHENTICATION_SCREEN);
  const { loginWithMagicLinkMutation } = useLoginWithMagicLink((message) => {
    // It stays while this screen goes.
    showToast({ message, type: toastTypes.ERROR });
    goToLogin();
  });

  const start = useEffectEvent(() => (magicCode ? loginWithMagicLinkMutation(magicCode) : goToLogin()));
  useEffect(() => {
    start();
  }, [magicCode]);

  return <Loader fullScreen />;
}
