import { setRedirectionUrl } from '@/data/requests/session';
import { isSignedInSelector } from '@/data/selectors/session';
import { useAppStore } from '@/data/store/hooks';

import { go } from './go';
import { AUTHENTICATION_SCREEN } from './routes';

/** The move itself, or for whoever isn't signed in at the press the way to sign up in its place. */
export function useNavigationWithGuest<Arguments extends unknown[]>(move: (...given: Arguments) => void) {
  const { getState, dispatch } = useAppStore();
  return (...given: Arguments) => {
    if (isSignedInSelector(getState())) return move(...given);
    dispatch(setRedirectionUrl(null));
    go(AUTHENTICATION_SCREEN, { isSignUpSelected: true });
  };
}
