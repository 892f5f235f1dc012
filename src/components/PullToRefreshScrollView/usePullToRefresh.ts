import { useState } from 'react';

/** Properties of a `RefreshControl` that asks a query again. Unlike the query's own flags, it ignores what nobody pulled. */
export function usePullToRefresh(refetch: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    setRefreshing(true);
    refetch().finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
