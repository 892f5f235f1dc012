import Animated, {
  useAnimatedProps,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle } from 'react-native-svg';

import type { Glide, Motion, MotionReaction, MovingCircleProps, MovingViewProps } from './types';

export { scheduleOnRN as onScriptThread } from 'react-native-worklets';

export const useMotion = (initial: number): Motion => useSharedValue(initial);

/** Ends early when the motion is set, or sent elsewhere. */
export const glide = (motion: Motion, to: number, how: Glide) => motion.set(withTiming(to, how));

export function useMotionReaction(motion: Motion, react: MotionReaction) {
  useAnimatedReaction(() => motion.get(), react);
}

export function MovingView({ motion, styleAt, style, ...rest }: MovingViewProps) {
  const moving = useAnimatedStyle(() => styleAt(motion.get()));
  return <Animated.View {...rest} style={[style, moving]} />;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export function MovingCircle({ motion, propsAt, ...rest }: MovingCircleProps) {
  const moving = useAnimatedProps(() => propsAt(motion.get()));
  return <AnimatedCircle {...rest} animatedProps={moving} />;
}
