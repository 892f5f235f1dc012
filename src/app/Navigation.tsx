import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';

import { ChatPanel } from '@/components/ChatPanel';
import { Loader } from '@/components/Loader';
import { PortalHost } from '@/components/Portal';
import { Colors } from '@/components/tokens';
import { useAppStore } from '@/data/store/hooks';
import { browserAddress } from '@/navigation/links/browserAddress';
import { useLinks } from '@/navigation/links/useLinks';
import { navigationRef } from '@/navigation/navigationRef';
import { whenFree } from '@/platform/whenFree';
import { DashboardAhead } from '@/screens/home/DashboardScreen/DashboardAhead';

import type { FirstScreen } from './firstScreen';
import { askForShopAhead } from './firstScreen';
import { RootStack } from './navigators/RootStack';
import { useRouteTracking } from './watchers/useRouteTracking';

const THEME = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.uiColor11 } };

export function Navigation({ hasLaunchLink, isHome }: FirstScreen) {
  const store = useAppStore();
  const [isAwaited, stopWaiting] = useReducer(() => false, isHome);
  const tracking = useRouteTracking();
  const launch = useLinks({ hasLaunchLink });
  useEffect(() => {
    if (isHome && !isAwaited) whenFree(() => askForShopAhead(store));
  }, [isHome, isAwaited, store]);
  if (!launch) return <Loader fullScreen />;
  if (isAwaited) return <DashboardAhead onDone={stopWaiting} />;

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
