import { useState } from 'react';

import type { RunningAction } from '@/data/store/requestAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useReturn } from '@/navigation/useReturn';

/**
 * The request behind a list: asked on arrival, on each return and by a pull. Its failure lasts until the next try, and
 * what becomes of it is up to the screen.
 */
export function useRenewedRequest(action: RunningAction) {
  const request = useOwnRequest(action);
  useReturn(request.retry);
  const [wasPulled, setPulled] = useState(false);
  if (wasPulled && request.status !== 'LOADING') setPulled(false);

  const onRefresh = () => {
    setPulled(true);
    request.retry();
  };
  return { request, refresh: { refreshing: wasPulled, onRefresh } };
}
