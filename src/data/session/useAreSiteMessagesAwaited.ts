import { useSelector } from 'react-redux';

import { getForegroundData } from '@/data/requests/session';
import type { RootState } from '@/data/store/state';

/** Until a device has had its first banners. What stands below them waits too, else it would jump when they come. */
export const useAreSiteMessagesAwaited = () =>
  useSelector(
    ({ session, statusReducer }: RootState) =>
      !session.siteMessages.length && statusReducer[getForegroundData.requestName]?.status === 'LOADING',
  );
