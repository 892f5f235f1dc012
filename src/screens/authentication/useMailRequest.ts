import { useState } from 'react';

import { useOutcomeToast } from '@/components/Toast';
import type { forgotPassword, oneTimeLogInLink } from '@/data/requests/session';
import { useAction } from '@/data/store/useAction';

/** Has the back end send a mail, and tells where to once it is on its way. */
export function useMailRequest(request: typeof forgotPassword | typeof oneTimeLogInLink) {
  const { run, isRunning } = useAction(request);
  const report = useOutcomeToast();
  const [sentTo, setSentTo] = useState('');

  async function send(email: string) {
    if (report(await run({ email }))) setSentTo(email);
  }
  return { isSending: isRunning, sentTo, send };
}
