import type { SignUpWithEmailResponse } from '@/data/records/signIn';
import { notifyLoginLegacy } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { startAfresh } from '@/navigation/go';
import { TAB_NAVIGATOR } from '@/navigation/routes';

/** Takes a customer whom the back end has let in to the home tab. */
export function useFinishSignIn() {
  const dispatch = useAppDispatch();
  return (answer: SignUpWithEmailResponse) => {
    startAfresh(TAB_NAVIGATOR);
    dispatch(notifyLoginLegacy(answer));
  };
}
