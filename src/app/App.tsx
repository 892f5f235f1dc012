import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Navigation } from '@/app/Navigation';
import { CardDropIn } from '@/components/CardDropIn';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { Loader } from '@/components/Loader';
import { PermissionModalsProvider } from '@/components/PermissionModal';
import { ToastProvider } from '@/components/Toast';
import { httpClient } from '@/data/api/httpClient';
import { installSessionInterceptors } from '@/data/api/sessionInterceptors';
import { queryCache } from '@/data/queries/queryCache';
import { configureStore } from '@/data/store/configureStore';
import { firstWindow } from '@/platform/firstWindow';
import { IS_ANDROID } from '@/text/constants';

import { OrKit } from './OrKit';
import type { FirstScreen } from './firstScreen';
import { askForShopAhead, findFirstScreen } from './firstScreen';
import { fontsReady } from './fonts';
import { forgetAtSignOut } from './forgetAtSignOut';
import { startServices } from './startServices';
import { Watchers } from './watchers/Watchers';

const { store, restored } = configureStore();
installSessionInterceptors(store, httpClient);
forgetAtSignOut(store, queryCache);

const ready = Promise.all([restored.then(() => findFirstScreen(store)), fontsReady]);
/** In a browser it is known before the first picture, which then needs no loader. */
let known: FirstScreen | undefined;
ready.then(([firstScreen]) => {
  known = firstScreen;
  if (!firstScreen.isHome) askForShopAhead(store);
});

export function App() {
  useEffect(startServices, []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <StatusBar barStyle="dark-content" />
      <ErrorBoundary>
        <QueryClientProvider client={queryCache}>
          <Provider store={store}>
            <SafeAreaProvider initialMetrics={firstWindow}>
              <ToastProvider>
                <PermissionModalsProvider>
                  <ActionSheetProvider>
                    <PersistenceGate />
                  </ActionSheetProvider>
                </PermissionModalsProvider>
              </ToastProvider>
            </SafeAreaProvider>
          </Provider>
        </QueryClientProvider>
      </ErrorBoundary>
    </GestureHandlerRootView>
  );
}

/** Nothing below runs before the device's state, the session's tokens and the fonts are there. */
function PersistenceGate() {
  const [firstScreen, setFirstScreen] = useState(known);
  useEffect(() => void ready.then(() => setFirstScreen(known)), []);
  if (!firstScreen) return <Loader fullScreen />;

  return (
    // Android lays its keyboard over the app. (iPhones' lists make room for theirs, and sheets everywhere.)
    <KeyboardAvoidingView behavior="padding" enabled={IS_ANDROID} style={styles.fill}>
      <OrKit>
        <Watchers />
        <Navigation {...firstScreen} />
      </OrKit>
      <CardDropIn />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
