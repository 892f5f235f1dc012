import { useEffect, useReducer, useRef } from 'react';

import { useAppStore } from './hooks';
import type { RequestAction, RequestEntry } from './requestAction';

interface OutcomeHandlers {
  onStart?: () => void;
  onSuccess?: () => void;
  onError?: (error: string | undefined) => void;
}

/**
 * Calls the handlers exactly once for each run of a request that starts or ends while this component is mounted. What
 * ended before is none of its business. The handlers see the state that the outcome left behind.
 */
export function useOutcome({ requestName }: RequestAction, { onStart, onSuccess, onError }: OutcomeHandlers) {
  const store = useAppStore();
  const unseen = useRef<RequestEntry[]>([]);
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    const current = () => store.getState().statusReducer[requestName];
    let last = current();
    return store.subscribe(() => {
      const entry = current();
      if (entry === last) return;
      last = entry;
      if (!entry || entry.status === 'NOT_STARTED') return;
      unseen.current.push(entry);
      renderAgain();
    });
  }, [store, requestName]);

  // After every render: by then the handlers know the new state.
  useEffect(() => {
    for (const { status, error } of unseen.current.splice(0)) {
      if (status === 'LOADING') onStart?.();
      else if (status === 'SUCCESS') onSuccess?.();
      else onError?.(error);
    }
  });
}
