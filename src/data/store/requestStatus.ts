import type { Action, Store } from '@reduxjs/toolkit';
import { useEffect, useMemo, useReducer, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { AppStore } from './configureStore';
import type { PlainAction, RequestAction, RequestEntry, RequestStore, RunningAction } from './requestAction';
import type { RootState } from './state';

export type RequestEntries = Readonly<Record<string, RequestEntry | undefined>>;

const SUFFIXES = [
  ['_REQUEST', 'LOADING'],
  ['_RESET', 'NOT_STARTED'],
  ['_ERROR', 'ERROR'],
  ['_SUCCESS', 'SUCCESS'],
] as const;

/** One entry a request, by name. Each outcome makes a new entry, even when it reads like the one before. */
export function requestEntries(entries: RequestEntries = {}, action: Action): RequestEntries {
  const match = SUFFIXES.find(([suffix]) => action.type.includes(suffix));
  if (!match) return entries;
  const [suffix, status] = match;
  const name = action.type.slice(0, action.type.lastIndexOf(suffix));
  const entry = status === 'ERROR' ? { status, error: (action as PlainAction<string>).payload } : { status };
  return { ...entries, [name]: entry };
}

const NEVER_RUN: Partial<RequestEntry> = {};

export function useStatus({ requestName }: RequestAction): Partial<RequestEntry> {
  return useSelector((state: RootState) => state.statusReducer[requestName] ?? NEVER_RUN);
}

export function useLoading(action: RequestAction) {
  return useStatus(action).status === 'LOADING';
}

/** How the latest run of a request ends, for those who can't stay to watch. */
export function runningRequest(store: Store<RootState>, { requestName }: RequestAction) {
  return new Promise<Partial<RequestEntry>>((resolve) => {
    const check = () => {
      const entry = store.getState().statusReducer[requestName] ?? NEVER_RUN;
      if (entry.status === 'LOADING') return;
      unsubscribe();
      resolve(entry);
    };
    const unsubscribe = store.subscribe(check);
    check();
  });
}

export const useAppStore = useStore.withTypes<AppStore>();

export const useAppDispatch = (): RequestStore['dispatch'] => useAppStore().dispatch;

/**
 * Runs a request for this component alone: as it appears, when the request changes, on `retry`, and for whoever signs in
 * or out meanwhile. The state is that of its own last run, whatever others ask for. The same request must stay the same
 * object.
 */
export function useOwnRequest(request: RunningAction | undefined) {
  const dispatch = useAppDispatch();
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  const session = useSelector((state: RootState) => state.session.sessionNumber);
  const run = useMemo(() => ({ request, attempt, session }), [request, attempt, session]);
  const [ended, setEnded] = useState<{ run: typeof run; entry: RequestEntry }>();

  useEffect(() => {
    if (!run.request) return;
    let isLatest = true;
    dispatch(run.request).then((entry) => isLatest && setEnded({ run, entry }));
    return () => {
      isLatest = false;
    };
  }, [dispatch, run]);

  const { status, error }: RequestEntry = ended?.run === run ? ended.entry : { status: 'LOADING' };
  return { status, error, retry };
}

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
