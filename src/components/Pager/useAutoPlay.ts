import { useEffect, useState } from 'react';

interface AutoPlay {
  pageCount: number;
  /** Milliseconds between two moves; without it the pages stay. */
  interval?: number;
  /** Whether the first page follows the last. */
  loop?: boolean;
}

/** The current page, and its setter. Every move, also the customer's own, starts the wait for the next one anew. */
export function useAutoPlay({ pageCount, interval, loop = false }: AutoPlay) {
  const [index, setIndex] = useState(0);
  const last = Math.max(pageCount - 1, 0);
  const current = Math.min(index, last);
  const next = current < last ? current + 1 : loop ? 0 : current;

  useEffect(() => {
    if (!interval || next === current) return;
    const timer = setTimeout(() => setIndex(next), interval);
    return () => clearTimeout(timer);
  }, [interval, current, next]);
  return [current, setIndex] as const;
}
