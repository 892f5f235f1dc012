import { useState } from 'react';

import type { RunningAction } from '@/data/store/requestAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useReturn } from '@/navigation/useReturn';

/** A screen's own request, which a pull asks again. Its failure lasts until the next try. */
export function usePulledRequest(action: RunningAction | undefined) {
  const request = useOwnRequest(action);
  const [wasPulled, setPulled] = useState(false);
  if (wasPulled && request.status !== 'LOADING') setPulled(false);

  const onRefresh = () => {
    setPulled(true);
    request.retry();
  };
  return { request, refresh: { refreshing: wasPulled, onRefresh } };
}

/** The same, and asked again on each return to the screen. */
export function useRenewedRequest(action: RunningAction) {
  const pulled = usePulledRequest(action);
  useReturn(pulled.request.retry);
  return pulled;
}
