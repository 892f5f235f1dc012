import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useEffect } from 'react';

import { setRedirectionUrl } from '@/data/requests/session';
import { useIsSignedIn } from '@/data/selectors/session';
import { useAppDispatch } from '@/data/store/hooks';
import { go, goBack } from '@/navigation/go';
import { linkToCurrentPage } from '@/navigation/links/browserAddress';
import { AUTHENTICATION_SCREEN } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';

/** The screen itself, or for whoever isn't signed in the way there. */
export const forCustomers = (Screen: ComponentType) =>
  function CustomerScreen(props: object) {
    return useIsSignedIn() ? <Screen {...props} /> : <SignInFirst />;
  };

/** Leads to sign-in, and on to this page afterwards. Who closes the sign-in leaves the page with it. */
function SignInFirst() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  useEffect(() => {
    // After a sign-out the navigators know the way only when they have been drawn.
    const drawn = setTimeout(() => {
      if (!navigation.isFocused()) return;
      dispatch(setRedirectionUrl(linkToCurrentPage()));
      go(AUTHENTICATION_SCREEN);
    });
    return () => clearTimeout(drawn);
  }, [dispatch, navigation]);
  useReturn(() => {
    dispatch(setRedirectionUrl(null));
    goBack();
  });
  return null;
}
