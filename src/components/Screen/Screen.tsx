import type { PropsWithChildren } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { testIds } from '@/components/testIds';
import { Colors } from '@/components/tokens';

type ScreenProps = PropsWithChildren<{
  screenId: string;
  style?: StyleProp<ViewStyle>;
  isScrollView?: boolean;
  /** Each wins over the screen's own setting. */
  scrollViewProps?: ScrollViewProps;
  refreshControl?: ScrollViewProps['refreshControl'];
}>;

export function Screen({
  screenId,
  style,
  isScrollView = false,
  scrollViewProps,
  refreshControl,
  children,
}: ScreenProps) {
  return (
    <SafeAreaView
      testID={screenId}
      accessibilityLabel={screenId}
      accessibilityHint={screenId}
      style={[styles.safeArea, style]}
    >
      {isScrollView ? (
        <ScrollView
          testID={testIds.SCREEN.scrollView}
          showsVerticalScrollIndicator={false}
          refreshControl={refreshControl}
          style={styles.container}
          {...scrollViewProps}
        >
          {children}
        </ScrollView>
      ) : (
        children
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  safeArea: { flex: 1 },
  container: { flex: 1, backgroundColor: Colors.uiColor11 },
});
