import { shallowEqual, useSelector } from 'react-redux';

import type { RootState } from '@/data/store/state';

const NOTHING = {};

export const sessionSelector = (state: RootState) => state.session;
export const userDataSelector = (state: RootState) => state.session.data;
export const mustUpdateSelector = (state: RootState) => state.session.mustUpdate;
export const hairProfileSelector = (state: RootState) => state.session.hairProfileInfo ?? NOTHING;
export const siteMessagesSelector = (state: RootState) => state.session.siteMessages;

/** The customer has a profile and a session with the back end. */
export const isSignedInSelector = ({ session: { user, info } }: RootState) => Boolean(user && info);
/** The customer chose to look around without an account. Before that choice nobody is a guest. */
export const isGuestSelector = (state: RootState) =>
  Boolean(state.session.isGuestMode) && !isSignedInSelector(state);

export function useReduxSession() {
  return useSelector(({ session, guest }: RootState) => {
    const { user, info, signInType, data, redirectUrl, isGuestMode, trackProps } = session;
    return {
      user: user ?? (NOTHING as NonNullable<typeof user>),
      info,
      signInType,
      userData: data,
      redirectUrl,
      isGuestMode,
      trackProps,
      guestId: guest.id,
      guestEmail: guest.guestEmail,
    };
  }, shallowEqual);
}
