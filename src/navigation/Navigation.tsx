/*
 * Draws the whole app inside one navigation container and runs the hooks that accompany it. Until
 * `useLinks` has a launch state only the loader shows; then the container mounts with that state,
 * and route tracking listens to it through two callbacks. The hooks run while the loader shows
 * too, so they can't count on a ready `navigationRef`.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { ChatPanel } from '@/components/ChatPanel';
import { Loader } from '@/components/Loader';
import { PortalHost } from '@/components/Portal';
import { Colors } from '@/components/tokens';

import { browserAddress } from './links/browserAddress';
import { useLinks } from './links/useLinks';
import { navigationRef } from './navigationRef';
import { RootStack } from './navigators/RootStack';
import { useCampaign } from './root/useCampaign';
import { useCustomerFacts } from './root/useCustomerFacts';
import { useDisabledAccount } from './root/useDisabledAccount';
import { useForcedUpdate } from './root/useForcedUpdate';
import { useIdentification } from './root/useIdentification';
import { useListenToAppleCredentialsRevoked } from './root/useListenToAppleCredentialsRevoked';
import { usePushLinks } from './root/usePushLinks';
import { usePushPermission } from './root/usePushPermission';
import { useRedirectAfterSignIn } from './root/useRedirectAfterSignIn';
import { useRouteTracking } from './root/useRouteTracking';
import { useSessionRequests } from './root/useSessionRequests';

/**
 * Made once, outside the component, so the container gets the same object on each draw. Only the
 * background differs from the library's theme.
 */
const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.uiColor11 } };

/** Made once, so that what the hooks of `Navigation` notice doesn't draw the whole app again. */
const EVERYTHING = (
  <>
    <RootStack />
    <PortalHost name="BottomSheet" />
    <ChatPanel />
  </>
);

export function Navigation() {
  useCustomerFacts();
  useRedirectAfterSignIn();
  usePushPermission();
  useSessionRequests();
  useDisabledAccount();
  usePushLinks();
  useIdentification();
  useCampaign();
  useForcedUpdate();
  const tracking = useRouteTracking();
  useListenToAppleCredentialsRevoked();
  const launch = useLinks();
  // Stays below all the hooks, since React needs the same ones on each draw. The container reads
  // `initialState` only when it mounts, so it can't be drawn earlier and given the state
  // afterwards.
  if (!launch) return <Loader fullScreen />;

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={THEME}
      linking={browserAddress}
      initialState={launch.initialState}
      onReady={tracking.onReady}
      onStateChange={tracking.onStateChange}
      documentTitle={{ formatter: () => 'Velmora' }}
    >
      {EVERYTHING}
    </NavigationContainer>
  );
}
