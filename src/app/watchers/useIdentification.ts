/*
 * Keeps the identity held by analytics, push messaging and chat in step with the session in the
 * store. One effect requests a guest id while there is none, one reports the customer once both id
 * and email are there, and one falls back to the guest when the id is gone. The last two share a
 * ref with the email already reported.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

import { generateGuestId } from '@/data/requests/session';
import { useIsSignedIn, useReduxSession } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useGladlyChat } from '@/integrations/chat';
import { analytics } from '@/platform/analytics';
import { pushMessaging } from '@/platform/pushMessaging';

/** Tells analytics, push messaging and chat who is using the app: a customer, once, or the guest of this device. */
export function useIdentification() {
  const dispatch = useAppDispatch();
  const { setGladlyUser } = useGladlyChat();
  const { id, email } = useSelector((state: RootState) => state.session.data);
  const { guestId, guestEmail } = useReduxSession();
  const isSignedIn = useIsSignedIn();
  const identifiedEmail = useRef<string>(undefined);

  useEffect(() => {
    if (!guestId) dispatch(generateGuestId());
  }, [dispatch, guestId]);

  useEffect(() => {
    // A new setGladlyUser also reruns this effect; the ref keeps it from identifying the same
    // email twice.
    if (!id || !email || identifiedEmail.current === email) return;
    identifiedEmail.current = email;
    analytics.identify(String(id));
    setGladlyUser();
    pushMessaging.setEmail(email);
  }, [id, email, setGladlyUser]);

  useEffect(() => {
    if (id) return;
    // Without this reset, the same customer signing in again would not be identified.
    identifiedEmail.current = undefined;
    if (guestId && !guestEmail && !isSignedIn) pushMessaging.setUserId(guestId);
    analytics.forgetCustomer();
  }, [id, guestId, guestEmail, isSignedIn]);
}
