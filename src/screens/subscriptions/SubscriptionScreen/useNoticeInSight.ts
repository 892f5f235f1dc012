import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import type { SubscriptionDetails } from '@/data/records/subscription';

function hasNotice(details?: SubscriptionDetails) {
  if (details?.type === 'plenivoProPlus') return details.pause.isPending || details.downgrade.isPending;
  if (details?.type !== 'subscriptionLegacy') return false;
  return Boolean(details.subscription.isPendingPause || details.subscription.isPendingDowngrade);
}

/** A pause or a switch is asked for at the foot of the page and confirmed at its head: the page moves there. */
export function useNoticeInSight(details?: SubscriptionDetails) {
  const page = useRef<ScrollView>(null);
  const isShown = hasNotice(details);
  useEffect(() => {
    if (isShown) page.current?.scrollTo({ y: 0 });
  }, [isShown]);
  return page;
}
