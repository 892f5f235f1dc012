/*
 * Nests what the whole app shares around its screens: gestures, error boundary, query cache,
 * store, safe area, toasts and permission modals. The innermost layer, `PersistenceGate`, takes a
 * function instead of elements, and calls it with `hasLaunchLink` once the first screen is known.
 * So watchers and navigation aren't even created before then.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Navigation } from '@/app/Navigation';
import { CardDropIn } from '@/components/CardDropIn';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import { PermissionModalsProvider } from '@/components/PermissionModal';
import { ToastProvider } from '@/components/Toast';
import { queryCache } from '@/data/queries/queryCache';
import { firstWindow } from '@/platform/firstWindow';
import { GestureRoot } from '@/platform/motion';
import { IS_ANDROID } from '@/text/constants';

import { OrKit } from './OrKit';
import { PersistenceGate } from './PersistenceGate';
import { store } from './start';
import { startServices } from './startServices';
import { Watchers } from './watchers/Watchers';

export function App() {
  // The empty list has the services start once, after the first commit. What `startServices`
  // returns, if anything, React takes for the clean-up.
  useEffect(startServices, []);

  return (
    <GestureRoot style={styles.fill}>
      <StatusBar barStyle="dark-content" />
      <ErrorBoundary>
        <QueryClientProvider client={queryCache}>
          <Provider store={store}>
            <SafeAreaProvider initialMetrics={firstWindow}>
              <ToastProvider>
                <PermissionModalsProvider>
                  <PersistenceGate>{drawApp}</PersistenceGate>
                </PermissionModalsProvider>
              </ToastProvider>
            </SafeAreaProvider>
          </Provider>
        </QueryClientProvider>
      </ErrorBoundary>
    </GestureRoot>
  );
}

/**
 * Stands outside `App` because it needs nothing of its state, so the gate gets the same function
 * at each drawing. What it draws still lies within all the providers above.
 */
const drawApp = (hasLaunchLink: boolean) => (
  // Android lays its keyboard over the app. (iPhones' lists make room for theirs, and sheets everywhere.)
  <KeyboardAvoidingView behavior="padding" enabled={IS_ANDROID} style={styles.fill}>
    <OrKit>
      <Watchers />
      <Navigation hasLaunchLink={hasLaunchLink} />
    </OrKit>
    <CardDropIn />
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
