import { useEffect } from 'react';

import { glide, useMotion } from '@/platform/motion';

const DURATION_MS = 1500;

function slowingDown(time: number) {
  'worklet';
  return 1 - (1 - time) ** 3;
}

/** Runs from 0 to the value, and on to each later one, on the animation thread. */
export function useCountUp(value: number) {
  const count = useMotion(0);
  useEffect(() => {
    glide(count, value, { duration: DURATION_MS, easing: slowingDown });
  }, [count, value]);
  return count;
}
