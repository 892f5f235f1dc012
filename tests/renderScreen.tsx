import { QueryClientProvider } from '@tanstack/react-query';
import { configure, render, renderHook } from '@testing-library/react-native';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import { Fragment } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { ToastProvider } from '@/components/Toast';
import { queryCache } from '@/data/queries/queryCache';
import type { AppStore } from '@/data/store/configureStore';
import { configureStore } from '@/data/store/configureStore';

interface Surroundings {
  /** That of a new installation unless given; `storeOf` makes a customer's. */
  store?: AppStore;
  /** What a test needs beyond the app's providers. It stands inside them. */
  wrapper?: ComponentType<PropsWithChildren>;
}

const PHONE = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 44, right: 0, bottom: 34, left: 0 },
};

// A screen's first drawing loads its modules, which on a busy machine takes more than the usual second.
configure({ asyncUtilTimeout: 20_000 });

afterEach(() => queryCache.clear());

function providersOf({ store = configureStore().store, wrapper: Inner = Fragment }: Surroundings) {
  return function Providers({ children }: PropsWithChildren) {
    return (
      <QueryClientProvider client={queryCache}>
        <Provider store={store}>
          <SafeAreaProvider initialMetrics={PHONE}>
            <ToastProvider>
              <Inner>{children}</Inner>
            </ToastProvider>
          </SafeAreaProvider>
        </Provider>
      </QueryClientProvider>
    );
  };
}

/** Draws a screen, or a piece of one, with what the app puts around it. */
export const renderScreen = (element: ReactElement, surroundings: Surroundings = {}) =>
  render(element, { wrapper: providersOf(surroundings) });

/** Runs a hook as a screen would. */
export const renderScreenHook = <Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, ...surroundings }: Surroundings & { initialProps?: Props } = {},
) => renderHook(hook, { initialProps, wrapper: providersOf(surroundings) });
