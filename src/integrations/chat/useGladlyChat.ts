import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';
import { useAnalytics } from '@/integrations/analytics';
import { chat } from '@/platform/chat';
import { logError } from '@/platform/log';

/** The chat with customer care. Nothing about it ever fails towards the customer. */
export function useGladlyChat() {
  const { trackEvent } = useAnalytics();
  const { firstName, lastName, email = '' } = useSelector((state: RootState) => state.session.data);

  return useMemo(
    () => ({
      openChat: () =>
        chat.openChat().then(
          () => trackEvent({ eventName: 'GLADLY_CHAT_OPENED' }),
          (error) => logError('openChat Error', error),
        ),
      setGladlyUser: () => {
        const fullName = [firstName, lastName].filter(Boolean).join(' ');
        return chat.setUser(fullName, email).catch((error) => logError('setGladlyUser Error', error));
      },
    }),
    [trackEvent, firstName, lastName, email],
  );
}
