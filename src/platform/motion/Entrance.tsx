import { useState } from 'react';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import type { EntranceProps } from './types';

/** Fades its content in while it glides to its place, once. The room is taken from the start. */
export function Entrance({ fromY, duration, style, children }: EntranceProps) {
  const wantsLessMotion = useReducedMotion();
  const [entrance] = useState<CSSAnimationProperties>({
    animationName: { from: { opacity: 0, transform: [{ translateY: fromY }] } },
    animationDuration: duration,
  });
  return <Animated.View style={[style, !wantsLessMotion && entrance]}>{children}</Animated.View>;
}
