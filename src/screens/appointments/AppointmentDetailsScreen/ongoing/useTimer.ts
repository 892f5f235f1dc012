import { useState } from 'react';

import { useInterval } from './useInterval';

const SECOND_MS = 1000;

/** The milliseconds that are left, counted down from the last time that differed from the one before. */
export function useTimer(givenMs: number, isPaused: boolean) {
  const [{ from, left }, setCount] = useState({ from: givenMs, left: givenMs });
  if (from !== givenMs) setCount({ from: givenMs, left: givenMs });
  useInterval(
    () => isPaused || setCount((count) => ({ ...count, left: Math.max(0, count.left - SECOND_MS) })),
    left > 0 ? SECOND_MS : null,
  );
  return left;
}
