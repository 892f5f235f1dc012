/*
 * Holds the navigation container back behind a loader until `useLinks` gives the launch state,
 * then draws the root stack with the sheets' host and the chat over it. The container reads
 * `initialState` only when it mounts, so a state that came later would be ignored.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';

import { ChatPanel } from '@/components/ChatPanel';
import { Loader } from '@/components/Loader';
import { PortalHost } from '@/components/Portal';
import { Colors } from '@/components/tokens';
import { browserAddress } from '@/navigation/links/browserAddress';
import { useLinks } from '@/navigation/links/useLinks';
import { navigationRef } from '@/navigation/navigationRef';

import { RootStack } from './navigators/RootStack';
import { useRouteTracking } from './watchers/useRouteTracking';

const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.uiColor11 } };

export function Navigation({ hasLaunchLink }: { hasLaunchLink: boolean }) {
  const tracking = useRouteTracking();
  const launch = useLinks({ hasLaunchLink });
  // Stays below both hooks: React needs them called in the same order whether or not the launch
  // state is there.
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
      <RootStack />
      <PortalHost name="BottomSheet" />
      <ChatPanel />
    </NavigationContainer>
  );
}
