import { useState } from 'react';

import { useToastError } from '@/components/Toast';
import type { RequestAction } from '@/data/store/requestAction';
import { useAppDispatch, useOutcome, useStatus } from '@/data/store/requestStatus';

/** Binds a screen's pull to refresh to a request. Its failures show in a toast, whoever started it. */
export function useRefreshControls<Argument>(action: RequestAction<Argument>, argument?: Argument) {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  const end = () => setRefreshing(false);
  useOutcome(action, { onSuccess: end, onError: end });
  useToastError(useStatus(action).error, action);

  const onRefresh = () => {
    setRefreshing(true);
    dispatch(action(argument as Argument));
  };
  return { refreshing, onRefresh };
}
