import type { PropsWithChildren, ReactNode } from 'react';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/components/tokens';

const SWITCH_DURATION_MS = 400;
const HIDDEN_DISTANCE = 350;

interface ViewSwitcherProps {
  firstView: ReactNode;
  secondView: ReactNode;
  show: 'first' | 'second';
}

/** Two views at the screen's lower edge: one slides up as the other slides down. Both keep their state. */
export const ViewSwitcher = ({ firstView, secondView, show }: ViewSwitcherProps) => (
  <>
    <Layer isShown={show === 'first'}>{firstView}</Layer>
    <Layer isShown={show === 'second'}>{secondView}</Layer>
  </>
);

function Layer({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  const { bottom } = useSafeAreaInsets();
  const target = isShown ? 0 : HIDDEN_DISTANCE;
  const distance = useSharedValue(target);
  useEffect(() => distance.set(withTiming(target, { duration: SWITCH_DURATION_MS })), [distance, target]);

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: distance.get() }],
    // Out of sight, it is also out of the keyboard's and the screen reader's reach.
    display: distance.get() < HIDDEN_DISTANCE ? 'flex' : 'none',
  }));
  return (
    <Animated.View style={[styles.layer, { bottom: bottom || spacing.lg }, slide]}>{children}</Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
