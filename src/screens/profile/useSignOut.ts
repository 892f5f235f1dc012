import { logout } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useGladlyChat } from '@/integrations/chat';

/** Ends the session and the chat at once, with or without the network. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  const { gladlyLogout } = useGladlyChat();
  return () => {
    dispatch(logout());
    gladlyLogout();
  };
}
