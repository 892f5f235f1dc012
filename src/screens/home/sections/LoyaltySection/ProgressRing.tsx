import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Colors, containerStyles, responsiveValue } from '@/components/tokens';
import { MovingCircle } from '@/platform/motion';

import { useCountUp } from './useCountUp';

const RADIUS = responsiveValue({ sm: 62, md: 70, lg: 70 });
const STROKE_WIDTH = 10;
const SIZE = 2 * RADIUS + STROKE_WIDTH;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const CIRCLE = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE_WIDTH, fill: 'none' };

function arcAt(filled: number) {
  'worklet';
  return { strokeDashoffset: CIRCUMFERENCE * (1 - filled) };
}

/** Fills clockwise from the top, up to a `progress` between 0 and 1. */
export function ProgressRing({ progress, children }: PropsWithChildren<{ progress: number }>) {
  const filled = useCountUp(progress);
  return (
    <View style={styles.ring}>
      <View style={styles.circles}>
        <Svg width={SIZE} height={SIZE}>
          <Circle {...CIRCLE} stroke={Colors.uiColor11} />
          <MovingCircle
            {...CIRCLE}
            stroke={Colors.ctaColor1}
            strokeLinecap="round"
            strokeDasharray={CIRCUMFERENCE}
            motion={filled}
            propsAt={arcAt}
          />
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { ...containerStyles.centerContainer, width: SIZE, height: SIZE },
  circles: { ...StyleSheet.absoluteFill, transform: [{ rotate: '-90deg' }] },
});
