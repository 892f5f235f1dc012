import { useState } from 'react';

import { useToastError } from '@/components/Toast';
import { useAppDispatch } from '@/data/store/hooks';
import type { RequestAction } from '@/data/store/requestAction';
import { useStatus } from '@/data/store/requestStatus';

/** Binds a screen's pull to refresh to a request. Its failures show in a toast, whoever started it. */
export function useRefreshControls<Argument>(action: RequestAction<Argument>, argument?: Argument) {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);
  useToastError(useStatus(action).error, action);

  const onRefresh = async () => {
    setRefreshing(true);
    await dispatch(action(argument as Argument));
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}
