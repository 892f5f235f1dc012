import { useEffect, useState } from 'react';

interface AutoPlay {
  pageCount: number;
  /** Milliseconds between two moves; without it the pages stay. */
  interval?: number;
  /** Whether the first page follows the last. */
  loop?: boolean;
}

/**
 * For a `Pager` whose pages move on by themselves. Every move, also the customer's own, starts the wait for the next one
 * anew, and while she holds the pages they are hers.
 */
export function useAutoPlay({ pageCount, interval, loop = false }: AutoPlay) {
  const [lastIndex, onIndexChange] = useState(0);
  const [isHeld, onHold] = useState(false);
  const last = Math.max(pageCount - 1, 0);
  const index = Math.min(lastIndex, last);
  const next = index < last ? index + 1 : loop ? 0 : index;

  useEffect(() => {
    if (!interval || isHeld || next === index) return;
    const timer = setTimeout(() => onIndexChange(next), interval);
    return () => clearTimeout(timer);
  }, [interval, isHeld, index, next]);
  return { pageCount, index, onIndexChange, onHold, loops: loop && pageCount > 1 };
}
