import { startTransition, useCallback, useRef, useState } from 'react';

import type { LaterParts } from '../laterParts';

export interface LaterLoad {
  parts?: LaterParts;
  hasFailed: boolean;
  /** Starts the load, unless it is under way or over. */
  need: () => void;
  retry: () => void;
}

export function useLaterParts(load: () => Promise<LaterParts>): LaterLoad {
  const [state, setState] = useState<Pick<LaterLoad, 'parts' | 'hasFailed'>>({ hasFailed: false });
  const isAsked = useRef(false);

  const retry = useCallback(() => {
    isAsked.current = true;
    setState((earlier) => (earlier.hasFailed ? { hasFailed: false } : earlier));
    load().then(
      // Drawn a little at a time, since the customer may be scrolling.
      (parts) => startTransition(() => setState({ parts, hasFailed: false })),
      () => setState({ hasFailed: true }),
    );
  }, [load]);
  const need = useCallback(() => {
    if (!isAsked.current) retry();
  }, [retry]);

  return { ...state, need, retry };
}
