import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import type { TurningViewProps } from './types';

export const TurningView = ({ isTurning, style }: TurningViewProps) => (
  <View style={[style, isTurning && styles.turning]} />
);

const styles = StyleSheet.create({
  turning: {
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
    animationDuration: '0.9s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
});
