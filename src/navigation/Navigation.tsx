import { DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { Loader } from '@/components/Loader';
import { PortalHost } from '@/components/Portal';
import { Colors } from '@/components/tokens';

import { browserAddress } from './links/browserAddress';
import { useLinks } from './links/useLinks';
import { navigationRef } from './navigationRef';
import { RootStack } from './navigators/RootStack';
import { useIdentity } from './root/useIdentity';
import { useRedirectAfterSignIn } from './root/useRedirectAfterSignIn';
import { useSessionRequests } from './root/useSessionRequests';

const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.uiColor11 } };

export function Navigation() {
  useIdentity();
  useSessionRequests();
  useRedirectAfterSignIn();
  const launch = useLinks();
  if (!launch) return <Loader />;

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={THEME}
      linking={browserAddress}
      initialState={launch.initialState}
      documentTitle={{ formatter: () => 'Velmora' }}
    >
      <RootStack />
      <PortalHost name="BottomSheet" />
    </NavigationContainer>
  );
}
