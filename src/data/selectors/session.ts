/*
 * Gives components the session: who is signed in, the customer's data and the messages for the
 * app. Single values come from plain selectors, while one hook gathers the session's fields and
 * the guest's into a single object. Missing objects are replaced by a shared empty one, so that an
 * unchanged state gives unchanged references.
 */
import { shallowEqual, useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';

/**
 * It must stay one constant: a fresh {} per read would look like a change to useSelector and
 * render again.
 */
const NOTHING = {};

export const sessionSelector = (state: RootState) => state.session;
export const userDataSelector = (state: RootState) => state.session.data;
export const mustUpdateSelector = (state: RootState) => state.session.mustUpdate;
export const hairProfileSelector = (state: RootState) => state.session.hairProfileInfo ?? NOTHING;
export const siteMessagesSelector = (state: RootState) => state.session.siteMessages;

/** Whether somebody is signed in. Whoever isn't is a guest, also on the first look into the app. */
export const isSignedInSelector = ({ session }: RootState) => Boolean(session.info);
export const useIsSignedIn = () => useSelector(isSignedInSelector);

export function useReduxSession() {
  // The selector builds a new object on each run, so shallowEqual is needed to compare its fields
  // instead of the object itself.
  return useSelector(({ session, guest }: RootState) => {
    const { user, info, signInType, data, redirectUrl, trackProps } = session;
    return {
      user: user ?? (NOTHING as NonNullable<typeof user>),
      info,
      signInType,
      userData: data,
      redirectUrl,
      trackProps,
      guestId: guest.id,
      guestEmail: guest.guestEmail,
    };
  }, shallowEqual);
}
