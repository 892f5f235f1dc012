import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { testIds } from '@/components/testIds';
import { Colors, spacing } from '@/components/tokens';
import { TurningView } from '@/platform/motion';
import { strings } from '@/text/strings';

export interface LoaderProps {
  animating?: boolean;
  /** Fills the space in place of the content that is awaited. */
  fullScreen?: boolean;
  text?: string;
  backgroundColor?: ColorValue;
  circleRadius?: number;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Loader({
  animating = true,
  fullScreen = false,
  text = '',
  backgroundColor,
  circleRadius = 20,
  borderWidth = 4,
  style,
  testID = testIds.LOADER,
}: LoaderProps) {
  const size = 2 * circleRadius;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={strings.LOADER.loaderAccessibility}
      accessibilityHint={strings.LOADER.loaderAccessibilityHint}
      testID={testID}
      style={[styles.container, fullScreen && styles.fullScreen, { backgroundColor }, style]}
    >
      <TurningView
        isTurning={animating}
        style={[styles.ring, { width: size, height: size, borderRadius: circleRadius, borderWidth }]}
      />
      {text !== '' && <Text textAlign="center">{text}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', gap: spacing.lg },
  fullScreen: { flex: 1, alignSelf: 'stretch' },
  ring: { borderColor: Colors.uiColor10, borderTopColor: Colors.ctaColor1 },
});
