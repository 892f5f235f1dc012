/*
 * Subscribes at mount, where Apple sign-in exists, and dispatches logout if the session at that
 * moment was opened with Apple.
 */
import { useEffect, useEffectEvent } from 'react';

import { logout } from '@/data/requests/session';
import { useReduxSession } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import { HAS_APPLE_SIGN_IN, onAppleCredentialsRevoked } from '@/platform/appleSignIn';
import { signInTypes } from '@/text/constants';

/** Who withdraws the app's access to her Apple account is signed out. */
export function useListenToAppleCredentialsRevoked() {
  const dispatch = useAppDispatch();
  const { info, signInType } = useReduxSession();

  // An effect event reads the latest session, so the one subscription made at mount never acts on
  // an old one.
  const signOut = useEffectEvent(() => {
    if (info && signInType === signInTypes.APPLE) dispatch(logout());
  });
  useEffect(() => (HAS_APPLE_SIGN_IN ? onAppleCredentialsRevoked(() => signOut()) : undefined), []);
}
