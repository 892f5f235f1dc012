import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import type { StoredSubscription } from '@/data/records/storedSubscription';
import { getSubscriptions, setSubscription } from '@/data/requests/subscription';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { isPlenivoColorPlusSubscription, isPVMSubscription } from '@/data/selectors/subscriptionPredicates';
import { useAppDispatch } from '@/data/store/hooks';
import { analyticsEventTable, useAnalytics } from '@/integrations/analytics';
import { useNavigations } from '@/navigation/useNavigations';
import { strings } from '@/text/strings';

import type { SubscriptionViewProps } from './SubscriptionView';
import { SubscriptionView } from './SubscriptionView';

/** Makes a record of the older form the store's current subscription, and shows it. */
export function SubscriptionDetailsLegacyView({
  fromDeepLink,
  ...view
}: SubscriptionViewProps & { fromDeepLink: boolean }) {
  const { subscription } = view;
  const dispatch = useAppDispatch();
  const hasList = Boolean(useSelector(subscriptionsSelector));

  useEffect(() => void dispatch(setSubscription(subscription)), [dispatch, subscription]);
  useEffect(() => {
    if (!hasList) dispatch(getSubscriptions());
  }, [dispatch, hasList]);

  const reportDashboard = useDashboardReport(subscription);
  const reportRecord = useEffectEvent(reportDashboard);
  useEffect(() => reportRecord(), [subscription]);
  useLinkedMembership(subscription, fromDeepLink, reportDashboard);

  return <SubscriptionView {...view} />;
}

function useDashboardReport(subscription: StoredSubscription) {
  const { trackScreen } = useAnalytics();
  return () => {
    if (isPVMSubscription(subscription)) trackScreen({ screenName: analyticsEventTable.PVM_DASHBOARD });
    else if (isPlenivoColorPlusSubscription(subscription))
      trackScreen({ screenName: analyticsEventTable.COLOR_PLUS_DASHBOARD_VIEW });
  };
}

/** A link to Plus or Color+ leads elsewhere for who isn't a member. Only her list can tell, so this waits for it. */
function useLinkedMembership(subscription: StoredSubscription, fromDeepLink: boolean, onHeld: () => void) {
  const dispatch = useAppDispatch();
  const { goToMembershipsLanding, goToSubscriptionsScreen } = useNavigations();
  const list = useSelector(subscriptionsSelector);
  const isPlus = isPVMSubscription(subscription);
  const canDecide = fromDeepLink && Boolean(list) && (isPlus || isPlenivoColorPlusSubscription(subscription));
  const held = (isPlus ? list?.plenivoPlusMembership : list?.plenivoColorPlusMembership) ?? undefined;

  const decide = useEffectEvent(() => {
    if (held) {
      onHeld();
      dispatch(setSubscription(held));
    } else if (isPlus) goToMembershipsLanding(strings.SUBSCRIPTION.PVMTitle);
    else goToSubscriptionsScreen();
  });
  useEffect(() => {
    if (canDecide) decide();
  }, [canDecide, held]);
}
