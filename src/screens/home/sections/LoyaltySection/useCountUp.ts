import { useEffect } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';

const DURATION_MS = 1500;

/** Runs from 0 to the value, and on to each later one, on the animation thread. */
export function useCountUp(value: number) {
  const count = useSharedValue(0);
  useEffect(() => {
    count.set(withTiming(value, { duration: DURATION_MS, easing: Easing.out(Easing.cubic) }));
  }, [count, value]);
  return count;
}
