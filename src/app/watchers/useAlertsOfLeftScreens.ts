import { useEffect } from 'react';

import { navigationRef } from '@/navigation/navigationRef';
import { leaveAlertsOnBrowserMove } from '@/platform/alert';

/** No other event of the navigation comes at once, while the move's cause can still be told. */
export function useAlertsOfLeftScreens() {
  useEffect(() => navigationRef.addListener('__unsafe_action__', leaveAlertsOnBrowserMove), []);
}
