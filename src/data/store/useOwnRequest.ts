import { useEffect, useMemo, useReducer, useState } from 'react';
import { useSelector } from 'react-redux';

import { useAppDispatch } from './hooks';
import type { RequestEntry, RunningAction } from './requestAction';
import type { RootState } from './state';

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
