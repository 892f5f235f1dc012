import type { ReactElement } from 'react';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';

import { SCREEN_WIDTH } from '@/components/tokens';
import { clipped } from '@/platform/clipped';

const SLIDING = 300;

/**
 * Shows one of its children and slides to another when told. Only while it slides is a second one there, so neither
 * finger, keyboard nor screen reader can reach a page out of sight.
 */
export function SlidingPages({ current, children }: { current: number; children: ReactElement[] }) {
  const [move, setMove] = useState<{ to: number; from?: number }>({ to: current });
  if (move.to !== current) setMove({ to: current, from: move.to });
  const { from } = move;
  useEffect(() => {
    if (move.from === undefined) return;
    const timer = setTimeout(() => setMove({ to: move.to }), SLIDING);
    return () => clearTimeout(timer);
  }, [move]);

  const side = from !== undefined && current < from ? -SCREEN_WIDTH : SCREEN_WIDTH;
  return (
    <View style={styles.frame}>
      {children.map((page, place) => {
        if (place !== current && place !== from) return null;
        const isLeaving = place !== current;
        const animation = isLeaving ? slide(0, -side) : from !== undefined && slide(side, 0);
        return (
          <Animated.View
            key={page.key}
            aria-hidden={isLeaving}
            style={[StyleSheet.absoluteFill, isLeaving && styles.leaving, animation]}
          >
            {page}
          </Animated.View>
        );
      })}
    </View>
  );
}

const slide = (start: number, end: number): CSSAnimationProperties => ({
  animationName: { from: { transform: [{ translateX: start }] }, to: { transform: [{ translateX: end }] } },
  animationDuration: SLIDING,
  animationTimingFunction: 'ease-in-out',
  animationFillMode: 'both',
});

const styles = StyleSheet.create({ frame: { flex: 1, ...clipped }, leaving: { pointerEvents: 'none' } });
