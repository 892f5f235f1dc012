import { useEffect, useEffectEvent } from 'react';

/** Calls the function that was last given once every delay, the first time one delay from now. Null rests. */
export function useInterval(onTick: () => void, delayMs: number | null) {
  const tick = useEffectEvent(onTick);
  useEffect(() => {
    if (delayMs === null) return;
    const timer = setInterval(tick, delayMs);
    return () => clearInterval(timer);
  }, [delayMs]);
}
