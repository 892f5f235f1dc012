import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Loaded } from '@/components/Loaded';
import { useRenewedRequest } from '@/components/PullToRefreshScrollView';
import { Screen } from '@/components/Screen';
import { useToastError } from '@/components/Toast';
import { getSubscriptions } from '@/data/requests/subscription';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { analyticsEventTable, useAnalytics } from '@/integrations/analytics';
import { SubscriptionsSelectors, useDYPencilBanner } from '@/integrations/personalisation';
import { SUBSCRIPTIONS_SCREEN } from '@/navigation/routes';
import { RefreshControl } from '@/platform/RefreshControl';
import { SITE_MESSAGES } from '@/text/constants';

import { SubscriptionsList } from './SubscriptionsList';

const LIST = getSubscriptions();

/** The membership tab: all that the customer holds on a schedule. */
export function SubscriptionsScreen() {
  const subscriptions = useSelector(subscriptionsSelector);
  const { request, refresh } = useRenewedRequest(LIST);
  const { dySiteMessages } = useDYPencilBanner({ selector: SubscriptionsSelectors.PENCIL_BANNER });

  // Without a list the failure fills the screen.
  useToastError(subscriptions && request.error);
  const { trackScreen } = useAnalytics();
  const report = useEffectEvent(() => trackScreen({ screenName: analyticsEventTable.MEMBERSHIP_TAB }));
  useEffect(() => report(), []);

  return (
    <Screen
      screenId={SUBSCRIPTIONS_SCREEN}
      isScrollView
      scrollViewProps={{ contentContainerStyle: styles.content }}
      topics={[SITE_MESSAGES.MEMBERSHIP]}
      extraSiteMessages={dySiteMessages}
      refreshControl={<RefreshControl {...refresh} />}
    >
      <Loaded request={request} data={subscriptions}>
        {(list) => <SubscriptionsList subscriptions={list} />}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
