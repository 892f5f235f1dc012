import { HeaderHeightContext, HeaderShownContext } from '@react-navigation/elements';
import { useIsFocused, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { createContext, Suspense, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useStandingToastBottom } from '@/components/Toast';
import { testIds } from '@/components/testIds';
import { ColorAlpha, Colors } from '@/components/tokens';
import { errorCodes } from '@/data/store/parseError';
import { useKeptMove } from '@/navigation/keptMove';
import { useScreenFocus } from '@/platform/screenFocus';

import { forgetFailedLoad } from './laterCode';

/** Whether a frame further out already lies under a header. */
const IsUnderHeader = createContext(false);

/**
 * What lies around every screen: it waits for the screen to load, and keeps its failure from taking the whole app with
 * it. While the way out waits for an answer, it shows that it is busy. It is marked with the name of its route. Under the topmost header it leaves room for a standing toast.
 */
export function ScreenFrame({ children }: PropsWithChildren) {
  const screen = useScreenFocus(useIsFocused());
  const hasHeader = useContext(HeaderShownContext);
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const isUnderHeader = useContext(IsUnderHeader);
  const toastBottom = useStandingToastBottom();
  const { key, name } = useRoute();
  const isLeaving = useKeptMove(({ screen }) => screen === key);
  const paddingTop = hasHeader && !isUnderHeader ? Math.max(toastBottom - headerHeight, 0) : 0;
  return (
    <View ref={screen} testID={testIds.route(name)} style={[styles.fill, { paddingTop }]}>
      <IsUnderHeader value={hasHeader}>
        <ErrorBoundary fallback={failedScreen} onError={forgetFailedLoad}>
          <Suspense fallback={<Loader fullScreen />}>{children}</Suspense>
        </ErrorBoundary>
      </IsUnderHeader>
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
