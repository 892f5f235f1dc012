import { useEffect, useState } from 'react';

import { useShowToast, useToastError } from '@/components/Toast';
import type { forgotPassword, oneTimeLogInLink } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { useStatus } from '@/data/store/requestStatus';

/** Has the back end send a mail, and tells where to once it is on its way. The next visit starts anew. */
export function useMailRequest(action: typeof forgotPassword | typeof oneTimeLogInLink) {
  const dispatch = useAppDispatch();
  const { status, error } = useStatus(action);
  const [email, setEmail] = useState('');
  const { hideToast } = useShowToast();
  useToastError(error, action);
  useEffect(() => () => void dispatch(action.reset()), [dispatch, action]);

  return {
    isSending: status === 'LOADING',
    sentTo: status === 'SUCCESS' ? email : '',
    send(to: string) {
      // The error of an earlier try would stand over this one's success.
      hideToast();
      setEmail(to);
      dispatch(action({ email: to }));
    },
  };
}
