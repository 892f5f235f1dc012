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
import { getCategories } from '@/data/requests/shop';
import { configureStore } from '@/data/store/configureStore';
import { firstWindow } from '@/platform/firstWindow';
import { IS_ANDROID } from '@/text/constants';

import { OrKit } from './OrKit';
import { fontsReady } from './fonts';
import { forgetAtSignOut } from './forgetAtSignOut';
import { startServices } from './startServices';

const { store, restored } = configureStore();
installSessionInterceptors(store, httpClient);
forgetAtSignOut(store, queryCache);
restored.then(askForShopAhead);

/** What the shop shows is on its way while the first screen is being drawn. If it fails, the shop asks again. */
async function askForShopAhead() {
  const { status } = await store.dispatch(getCategories());
  if (status === 'ERROR') store.dispatch(getCategories.reset());
}

const ready = Promise.all([restored, fontsReady]);
/** In a browser they are ready before the first picture, which then needs no loader. */
let isReady = false;
ready.then(() => (isReady = true));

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
                    <PersistenceGate>
                      {/* Android lays its keyboard over the app. (iPhones' lists make room for theirs, and sheets everywhere.) */}
                      <KeyboardAvoidingView behavior="padding" enabled={IS_ANDROID} style={styles.fill}>
                        <OrKit>
                          <Navigation />
                        </OrKit>
                        <CardDropIn />
                      </KeyboardAvoidingView>
                    </PersistenceGate>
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
function PersistenceGate({ children }: React.PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(isReady);
  useEffect(() => void ready.then(() => setIsOpen(true)), []);
  return isOpen ? children : <Loader fullScreen />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
