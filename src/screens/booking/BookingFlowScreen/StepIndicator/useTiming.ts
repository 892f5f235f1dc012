import { useEffect } from 'react';
import { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { animDuration } from '@/components/animations';

/** A value that starts at 0 and runs to each new target. */
export function useTiming(target: number, delay = 0) {
  const value = useSharedValue(0);
  useEffect(
    () => value.set(withDelay(delay, withTiming(target, { duration: animDuration.medium }))),
    [value, target, delay],
  );
  return value;
}
