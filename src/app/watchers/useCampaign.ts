import { useEffect } from 'react';

import { useSession } from '@/data/session/useSession';
import { analytics } from '@/platform/analytics';

/** Files everything the customer does under the campaign that brought her. */
export function useCampaign() {
  const utmParams = useSession((session) => session.utmParams);
  useEffect(() => {
    const { utm_term, utm_campaign, utm_source, utm_medium, utm_content } = utmParams ?? {};
    analytics.setCampaign({
      term: utm_term,
      name: utm_campaign,
      source: utm_source,
      medium: utm_medium,
      content: utm_content,
    });
  }, [utmParams]);
}
