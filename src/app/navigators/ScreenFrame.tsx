import { useIsFocused, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { testIds } from '@/components/testIds';
import { errorCodes } from '@/data/store/parseError';
import { useScreenFocus } from '@/platform/screenFocus';

import { forgetFailedLoad } from './laterCode';

/**
 * What lies around every screen: it waits for the screen to load, and keeps its failure from taking the whole app with
 * it. It is marked with the name of its route.
 */
export function ScreenFrame({ children }: PropsWithChildren) {
  const screen = useScreenFocus(useIsFocused());
  return (
    <View ref={screen} testID={testIds.route(useRoute().name)} style={styles.fill}>
      <ErrorBoundary fallback={failedScreen} onError={forgetFailedLoad}>
        <Suspense fallback={<Loader fullScreen />}>{children}</Suspense>
      </ErrorBoundary>
    </View>
  );
}

/** Anything else that an error says of itself means nothing to a customer. */
const failedScreen = ({ error, retry }: { error: Error; retry: () => void }) => (
  <ErrorScreen error={error.message === errorCodes.NETWORK_ERROR ? error : undefined} onRetry={retry} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
