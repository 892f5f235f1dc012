import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { setRedirectionUrl } from '@/data/requests/session';
import { isGuestSelector } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';

import { go } from './go';
import { AUTHENTICATION_SCREEN } from './routes';

/** The move itself, or for a guest the way to sign up in its place. */
export function useNavigationWithGuest<Move extends (...args: any[]) => void>(move: Move) {
  const dispatch = useAppDispatch();
  const isGuest = useSelector(isGuestSelector);
  const signUp = useCallback(() => {
    dispatch(setRedirectionUrl(null));
    go(AUTHENTICATION_SCREEN, { isSignUpSelected: true });
  }, [dispatch]);
  return isGuest ? (signUp as Move) : move;
}
