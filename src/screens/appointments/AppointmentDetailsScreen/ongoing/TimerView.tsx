/*
 * Draws a span of milliseconds as hours, minutes and seconds, with blinking dots between them and
 * a row of labels beneath. It keeps no count of its own: the time comes in through props and is
 * split anew at each render.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';

import { Row } from '@/components/Grid';
import { Text } from '@/components/Text';
import { animDuration } from '@/components/animations';
import { Colors, spacing } from '@/components/tokens';
import { strings } from '@/text/strings';

export function TimerView({ timeLeftInMs }: { timeLeftInMs: number }) {
  // Part seconds are dropped before the split. 3,723,000 ms give 3723 seconds: 1 hour, 62 % 60 = 2
  // minutes and 3 seconds. Hours don't wrap at 24.
  const seconds = Math.floor(timeLeftInMs / 1000);
  return (
    <View role="timer" style={styles.timer}>
      <Row gap={spacing['3xs']} crossAxisAlignment="center">
        <TimerDigitView digit={Math.floor(seconds / 3600)} />
        <TimerDigitSeparator />
        <TimerDigitView digit={Math.floor(seconds / 60) % 60} />
        <TimerDigitSeparator />
        <TimerDigitView digit={seconds % 60} />
      </Row>
      <Row gap={spacing['4xs']}>
        {Object.values(strings.TIMER_VIEW).map((label) => (
          <Text key={label} type="P2_SLH" textAlign="center" style={styles.label}>
            {label}
          </Text>
        ))}
      </Row>
    </View>
  );
}

/**
 * Pads 7 to "07", while a number of three digits stays whole.
 */
const TimerDigitView = ({ digit }: { digit: number }) => (
  <Text type="H2_B" color={Colors.ctaColor1} textAlign="center" style={styles.digits}>
    {String(digit).padStart(2, '0')}
  </Text>
);

/**
 * Having no props, the memoized separator is not drawn again when the digits change.
 */
const TimerDigitSeparator = memo(function TimerDigitSeparator() {
  return (
    <Animated.View style={[styles.separator, blinking]}>
      <View style={styles.dot} />
      <View style={styles.dot} />
    </Animated.View>
  );
});

/**
 * Alternating makes the dots fade out as they faded in, where a plain repeat would jump back to
 * transparent.
 */
const blinking: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: animDuration.long,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

// The widths keep each label under its number, and the numbers still while they change.
const styles = StyleSheet.create({
  timer: { alignItems: 'center' },
  digits: { minWidth: 44, fontVariant: ['tabular-nums'] },
  label: { width: 56 },
  separator: { gap: spacing['4xs'] },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.ctaColor1 },
});
