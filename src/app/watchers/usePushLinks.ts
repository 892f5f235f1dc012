import { useEffect } from 'react';

import { setIterableCampaignId } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { isUrlHandledByApp } from '@/navigation/links/paths';
import { changeUrlToCustomScheme, withoutQuery } from '@/navigation/links/url';
import { Logger } from '@/platform/crashReporting';
import { openUrl } from '@/platform/openUrl';
import { pushMessaging } from '@/platform/pushMessaging';

/** Messages end with this address when the customer closes them. */
const DISMISSED = 'http://iterable//dismiss';

/** Opens the links of push and in-app messages, and remembers their campaign. */
export function usePushLinks() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const onCampaign = (campaignId: number | string) => {
      dispatch(setIterableCampaignId(campaignId));
    };
    const onLink = async (url: string) => {
      pushMessaging
        .getLastCampaignId()
        .then((campaignId) => campaignId && onCampaign(campaignId))
        .catch(Logger.captureException);
      if (url === DISMISSED) return;

      const appUrl = changeUrlToCustomScheme(url);
      if (appUrl && isUrlHandledByApp(url) && (await openUrl(appUrl))) return;
      // Without the query, which can hold a one-time sign-in code.
      const report = `the app could not open the url.\n\toriginal url: ${withoutQuery(url)}\n\tcustom url: ${withoutQuery(appUrl ?? '')}`;
      console.error(report);
      Logger.captureMessage(report);
    };
    pushMessaging.start({ onCampaign, onLink });
  }, [dispatch]);
}
