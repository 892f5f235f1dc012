import type { PropsWithChildren } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors, spacing } from '@/components/tokens';

type ScaffoldProps = PropsWithChildren<{
  screenId?: string;
  style?: StyleProp<ViewStyle>;
  /** Which of the device's safe-area insets become padding. */
  withSafeArea?: { top?: boolean; bottom?: boolean };
  backgroundColor?: ColorValue;
  noHorizontalPadding?: boolean;
}>;

/** A plain full screen. */
export function Scaffold({
  screenId,
  style,
  withSafeArea = {},
  backgroundColor = Colors.uiColor1,
  noHorizontalPadding = true,
  children,
}: ScaffoldProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      testID={screenId}
      accessibilityLabel={screenId}
      accessibilityHint={screenId}
      style={[
        styles.container,
        style,
        { backgroundColor },
        !noHorizontalPadding && styles.horizontalPadding,
        withSafeArea.top && { paddingTop: top },
        withSafeArea.bottom && { paddingBottom: bottom },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  horizontalPadding: { paddingHorizontal: spacing.lg },
});
