import { DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { ChatPanel } from '@/components/ChatPanel';
import { Loader } from '@/components/Loader';
import { PortalHost } from '@/components/Portal';
import { Colors } from '@/components/tokens';
import { browserAddress } from '@/navigation/links/browserAddress';
import { useLinks } from '@/navigation/links/useLinks';
import { navigationRef } from '@/navigation/navigationRef';

import { RootStack } from './navigators/RootStack';
import { useAlertsOfLeftScreens } from './watchers/useAlertsOfLeftScreens';
import { useCampaign } from './watchers/useCampaign';
import { useCustomerFacts } from './watchers/useCustomerFacts';
import { useDisabledAccount } from './watchers/useDisabledAccount';
import { useForcedUpdate } from './watchers/useForcedUpdate';
import { useIdentification } from './watchers/useIdentification';
import { useListenToAppleCredentialsRevoked } from './watchers/useListenToAppleCredentialsRevoked';
import { usePushLinks } from './watchers/usePushLinks';
import { usePushPermission } from './watchers/usePushPermission';
import { useRedirectAfterSignIn } from './watchers/useRedirectAfterSignIn';
import { useRouteTracking } from './watchers/useRouteTracking';
import { useSessionRequests } from './watchers/useSessionRequests';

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
  useAlertsOfLeftScreens();
  const tracking = useRouteTracking();
  useListenToAppleCredentialsRevoked();
  const launch = useLinks();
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
