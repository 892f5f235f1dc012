import { useCallback } from 'react';

import { setRedirectionUrl } from '@/data/requests/session';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';

import { go } from './go';
import { AUTHENTICATION_SCREEN } from './routes';

/** The move itself, or for whoever isn't signed in the way to sign up in its place. */
export function useNavigationWithGuest<Move extends (...args: any[]) => void>(move: Move) {
  const dispatch = useAppDispatch();
  const isSignedIn = useIsSignedIn();
  const signUp = useCallback(() => {
    dispatch(setRedirectionUrl(null));
    go(AUTHENTICATION_SCREEN, { isSignUpSelected: true });
  }, [dispatch]);
  return isSignedIn ? move : (signUp as Move);
}
