import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader } from '@/components/Loader';
import { cardShadow, Colors, spacing } from '@/components/tokens';
import { RefreshControl } from '@/platform/RefreshControl';

const INDICATOR_SIZE = 28;
const INDICATOR_BORDER_WIDTH = 4;

type PullToRefreshScrollViewProps = PropsWithChildren<{
  onRefresh: () => void;
  isRefreshing: boolean;
  testID?: string;
  ref?: Ref<ScrollView>;
}>;

export function PullToRefreshScrollView({
  onRefresh,
  isRefreshing,
  testID,
  ref,
  children,
}: PullToRefreshScrollViewProps) {
  return (
    <View style={styles.container}>
      <ScrollView
        ref={ref}
        testID={testID}
        contentContainerStyle={styles.content}
        // The platform's indicator leaves as soon as the pull is over; from then on there is ours.
        refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      >
        {children}
      </ScrollView>
      {isRefreshing && (
        <View style={styles.indicatorPlace}>
          <Loader
            circleRadius={INDICATOR_SIZE / 2}
            borderWidth={INDICATOR_BORDER_WIDTH}
            style={styles.indicator}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { flexGrow: 1 },
  indicatorPlace: {
    position: 'absolute',
    top: spacing.lg,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  indicator: {
    ...cardShadow,
    width: INDICATOR_SIZE + spacing.xs,
    height: INDICATOR_SIZE + spacing.xs,
    borderRadius: (INDICATOR_SIZE + spacing.xs) / 2,
    backgroundColor: Colors.uiColor1,
  },
});
