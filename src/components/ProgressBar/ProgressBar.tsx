import { useEffect } from 'react';
import type { ColorValue } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { MathUtils } from '@/components/MathUtils';
import { animDuration } from '@/components/animations';
import { borderRadius, Colors } from '@/components/tokens';

type ProgressBarProps = {
  /** 0 to 1. */
  progress: number;
  progressColor?: ColorValue;
  trackColor?: ColorValue;
  height?: number;
};

export function ProgressBar({
  progress,
  progressColor = Colors.ctaColor1,
  trackColor = Colors.uiColor5,
  height = 12,
}: ProgressBarProps) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(MathUtils.inRange(progress, [0, 1]), { duration: animDuration.short });
  }, [progress, shown]);
  const width = useAnimatedStyle(() => ({ width: `${shown.value * 100}%` }));

  return (
    <View style={styles.bar}>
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
