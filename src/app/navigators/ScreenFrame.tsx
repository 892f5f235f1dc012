import { HeaderHeightContext } from '@react-navigation/elements';
import { useIsFocused, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { createContext, Suspense, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useStandingToastHeight, useToastsBelow } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors } from '@/components/tokens';
import { errorCodes } from '@/data/store/parseError';
import { useKeptMove } from '@/navigation/keptMove';
import { routesOf } from '@/navigation/routeTree';
import { useScreenFocus } from '@/platform/screenFocus';

import { forgetFailedLoad } from './laterCode';

/** How far down the headers of the frames further out reach. */
const HeadersAbove = createContext(0);

type ScreenFrameProps = PropsWithChildren<{
  /** The screen's options in its navigator. */
  options: { headerShown?: boolean };
}>;

/**
 * What lies around every screen: it waits for the screen to load, and keeps its failure from taking the whole app with
 * it. While the way out waits for an answer, it shows that it is busy. It is marked with the name of its route. Toasts
 * start below its headers, where it leaves room for a standing one.
 */
export function ScreenFrame({ options, children }: ScreenFrameProps) {
  const { key, name } = useRoute();
  const isFocused = useIsFocused();
  const screen = useScreenFocus(isFocused);
  const isLeaving = useKeptMove(({ screen }) => screen === key);

  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const headers = useContext(HeadersAbove) + (options.headerShown === false ? 0 : headerHeight);
  const isNavigator = name in routesOf;
  const toastHeight = useStandingToastHeight();
  const paddingTop = headers && !isNavigator ? toastHeight : 0;
  useToastsBelow(headers, isFocused && !isNavigator);

  return (
    <View ref={screen} testID={testIds.route(name)} style={[styles.fill, { paddingTop }]}>
      <HeadersAbove value={headers}>
        <ErrorBoundary fallback={failedScreen} onError={forgetFailedLoad}>
          <Suspense fallback={<Loader fullScreen />}>{children}</Suspense>
        </ErrorBoundary>
      </HeadersAbove>
      {isLeaving && <Loader style={styles.leaving} />}
    </View>
  );
}

/** Anything else that an error says of itself means nothing to a customer. */
const failedScreen = ({ error, retry }: { error: Error; retry: () => void }) => (
  <ErrorScreen error={error.message === errorCodes.NETWORK_ERROR ? error : undefined} onRetry={retry} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  leaving: { ...StyleSheet.absoluteFill, backgroundColor: Colors.uiColor1 + ColorAlpha[90] },
});
