import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { setRedirectionUrl } from '@/data/requests/session';
import { useIsSignedIn, sessionSelector } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import { openUrl } from '@/platform/openUrl';

/** A link that had to wait for somebody to sign in comes back as a new one. */
export function useRedirectAfterSignIn() {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const { redirectUrl } = useSelector(sessionSelector);

  useEffect(() => {
    if (!isSignedIn || !redirectUrl) return;
    dispatch(setRedirectionUrl(null));
    openUrl(redirectUrl);
  }, [dispatch, isSignedIn, redirectUrl]);
}
