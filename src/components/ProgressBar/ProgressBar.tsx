import { useEffect } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MathUtils } from '@/components/MathUtils';
import { animDuration } from '@/components/animations';
import { borderRadius, Colors } from '@/components/tokens';
import { strings } from '@/text/strings';

type ProgressBarProps = {
  /** 0 to 1. */
  progress: number;
  /** What it measures, for screen readers. */
  label?: string;
  progressColor?: ColorValue;
  trackColor?: ColorValue;
  height?: number;
};

export function ProgressBar({
  progress,
  label = strings.COMMON.progress,
  progressColor = Colors.ctaColor1,
  trackColor = Colors.uiColor5,
  height = 12,
}: ProgressBarProps) {
  const share = MathUtils.inRange(progress, [0, 1]);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(share, { duration: animDuration.short });
  }, [share, shown]);
  const width = useAnimatedStyle(() => ({ width: `${shown.value * 100}%` }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * share)}
      style={styles.bar}
    >
      <View style={[styles.track, { height, backgroundColor: trackColor }]} />
      <Animated.View style={[styles.fill, { height, backgroundColor: progressColor }, width]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 1 },
  track: { width: '100%', borderRadius: borderRadius.md },
  fill: { position: 'absolute', left: 0, borderRadius: borderRadius.md },
});
