import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { getForegroundData } from '@/data/requests/session';
import type { RootState } from '@/data/store/state';

const PATIENCE_MS = 600;

/**
 * For a screen that opens before the device has had its first banners: what stands below them waits briefly, else it would
 * jump when they come. Once open, it stays.
 */
export function useAreSiteMessagesAwaited() {
  const areOnTheirWay = useSelector(
    ({ session, statusReducer }: RootState) =>
      !session.siteMessages.length && statusReducer[getForegroundData.requestName]?.status === 'LOADING',
  );
  const [isWaiting, setIsWaiting] = useState(areOnTheirWay);
  if (isWaiting && !areOnTheirWay) setIsWaiting(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isWaiting;
}
