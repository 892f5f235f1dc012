import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';

import type { TurningViewProps } from './types';

const turning: CSSAnimationProperties = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '0.9s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

export const TurningView = ({ isTurning, style }: TurningViewProps) => (
  <Animated.View style={[style, isTurning && turning]} />
);
