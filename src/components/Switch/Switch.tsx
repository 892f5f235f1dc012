/*
 * Animates one shared value between 0 (off) and 1 (on), from which both the track colour and the
 * place of the thumb are derived. A press changes nothing here: it passes the opposite of `isOn`
 * to the caller, whose new prop starts the animation.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Colors, spacing } from '@/components/tokens';
import { toggledBySpace } from '@/platform/spaceKey';

const SWITCH_WIDTH = 40;
const THUMB_WIDTH = 18;
const SWITCH_PADDING = spacing['5xs'];

/**
 * Left edges of the thumb when off and on. With a padding of 2, for example, they would be 2 and
 * 40 - 2 - 18 = 20.
 */
const THUMB_PLACES = [SWITCH_PADDING, SWITCH_WIDTH - SWITCH_PADDING - THUMB_WIDTH];

interface SwitchProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  trackColor?: { on: string; off: string };
  accessibilityLabel?: string;
}

/** Moves only when the caller passes the new `isOn`. */
export function Switch({
  isOn,
  onChange,
  trackColor = { on: Colors.ctaColor1, off: Colors.uiColor4 },
  accessibilityLabel,
}: SwitchProps) {
  const { on, off } = trackColor;
  // Starts at the current state, so a switch that is on at first doesn't slide there.
  const progress = useSharedValue(Number(isOn));
  useEffect(() => {
    progress.value = withTiming(Number(isOn));
  }, [isOn, progress]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.value, [0, 1], [off, on]),
  }));
  const thumb = useAnimatedStyle(() => ({ left: interpolate(progress.value, [0, 1], THUMB_PLACES) }));
  // Works from the `isOn` of the last render, so a second press before the caller updates asks for
  // the same value again.
  const toggle = () => onChange(!isOn);

  // The slop of 11 on each side makes the 22 high track 44 high to the touch.
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={isOn}
      accessibilityLabel={accessibilityLabel}
      hitSlop={11}
      onPress={toggle}
      {...toggledBySpace(toggle)}
      style={styles.touchArea}
    >
      <Animated.View style={[styles.track, track]}>
        <Animated.View style={[styles.thumb, thumb]} />
      </Animated.View>
    </Pressable>
  );
}

/**
 * A thumb of 18 with `top: 2` leaves 2 below it in the track of 22.
 */
const styles = StyleSheet.create({
  touchArea: { width: SWITCH_WIDTH, borderRadius: 11 },
  track: { width: SWITCH_WIDTH, height: 22, borderRadius: 11 },
  thumb: {
    position: 'absolute',
    top: 2,
    width: THUMB_WIDTH,
    height: THUMB_WIDTH,
    borderRadius: THUMB_WIDTH / 2,
    backgroundColor: Colors.uiColor1,
  },
});
