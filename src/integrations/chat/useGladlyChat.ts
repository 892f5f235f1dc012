import { useMemo } from 'react';

import { userDataSelector } from '@/data/selectors/session';
import { useAppStore } from '@/data/store/hooks';
import { useAnalytics } from '@/integrations/analytics';
import { chat } from '@/platform/chat';
import { logError } from '@/platform/log';

/** The chat with customer care. Nothing about it ever fails towards the customer. */
export function useGladlyChat() {
  const { trackEvent } = useAnalytics();
  const { getState } = useAppStore();

  return useMemo(
    () => ({
      openChat: () =>
        chat.openChat().then(
          () => trackEvent({ eventName: 'GLADLY_CHAT_OPENED' }),
          (error) => logError('openChat Error', error),
        ),
      setGladlyUser: () => {
        const { firstName, lastName, email = '' } = userDataSelector(getState());
        const fullName = [firstName, lastName].filter(Boolean).join(' ');
        return chat.setUser(fullName, email).catch((error) => logError('setGladlyUser Error', error));
      },
    }),
    [trackEvent, getState],
  );
}
