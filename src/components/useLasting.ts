import { useCallback, useEffect, useRef } from 'react';

/** Calls the newest version of a function, and stays the same itself: what gets it needn't be drawn again. */
export function useLasting<Arguments extends unknown[]>(newest: (...given: Arguments) => void) {
  const latest = useRef(newest);
  useEffect(() => {
    latest.current = newest;
  });
  return useCallback((...given: Arguments) => latest.current(...given), []);
}
