/*
 * Watches the store for a change of session number and, where the new state has no session info,
 * clears the query cache, session and booking stores, push messaging and chat.
 */
import type { QueryClient } from '@tanstack/react-query';

import { useBookingFlow } from '@/data/booking/useBookingFlow';
import { useSession } from '@/data/session/useSession';
import type { AppStore } from '@/data/store/configureStore';
import { chat } from '@/platform/chat';
import { logError } from '@/platform/log';
import { pushMessaging } from '@/platform/pushMessaging';

/** Empties what the store does not hold as soon as a session ends, whoever ended it. */
export function forgetAtSignOut(store: AppStore, queryCache: QueryClient) {
  let { sessionNumber } = store.getState().session;
  store.subscribe(() => {
    const { session } = store.getState();
    if (session.sessionNumber === sessionNumber) return;
    // Noted before the clearing, so that a store change set off by it returns above instead of
    // clearing again. A sign-in, which has `info`, is noted too but clears nothing.
    sessionNumber = session.sessionNumber;
    if (session.info) return;
    queryCache.clear();
    useSession.getState().clear();
    useBookingFlow.getState().reset();
    pushMessaging.forgetCustomer();
    chat.logOut().catch((error) => logError('gladlyLogout Error', error));
  });
}
