import { useEffect, useState } from 'react';

import { useToastError } from '@/components/Toast';
import type { forgotPassword, oneTimeLogInLink } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useStatus } from '@/data/store/requestStatus';

/** Has the back end send a mail, and tells where to once it is on its way. The next visit starts anew. */
export function useMailRequest(action: typeof forgotPassword | typeof oneTimeLogInLink) {
  const dispatch = useAppDispatch();
  const { status, error } = useStatus(action);
  const [email, setEmail] = useState('');
  useToastError(error, action);
  useEffect(() => () => void dispatch(action.reset()), [dispatch, action]);

  return {
    isSending: status === 'LOADING',
    sentTo: status === 'SUCCESS' ? email : '',
    send(to: string) {
      setEmail(to);
      dispatch(action({ email: to }));
    },
  };
}
