import { useMemo, useState } from 'react';

import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { PullToRefreshScrollView } from '@/components/PullToRefreshScrollView';
import { Spacing } from '@/components/Separator';
import { useToastError } from '@/components/Toast';
import { Colors } from '@/components/tokens';
import { useSubscriptionDetails } from '@/data/queries/subscriptions';
import { parseError } from '@/data/store/parseError';
import { openRoute } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { RouteName } from '@/navigation/routeTree';
import { SUBSCRIPTION_SCREEN } from '@/navigation/routes';
import { useReturn } from '@/navigation/useReturn';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { useScreenRemoval } from '@/platform/screenRemoval';
import { PlenivoProDetailsView, PlenivoProPlusDetailsView } from '@/screens/memberships';

import { ChangeCover } from './ChangeCover';
import { SubscriptionDetailsLegacyView } from './SubscriptionDetailsLegacyView';
import { SubscriptionScreenTopBarTitle } from './SubscriptionScreenTopBarTitle';
import { subtitleOf } from './subtitle';
import { useMembershipOffer } from './useMembershipOffer';
import { useNoticeInSight } from './useNoticeInSight';

/** One auto-delivery or membership, in the view that its kind of record calls for. */
export function SubscriptionScreen({
  route: { params = {} },
  navigation,
}: ScreenProps<typeof SUBSCRIPTION_SCREEN>) {
  const { subscriptionId, subscriptionCode, goBackScreen, fromDeepLink, upgraded, showItemAddedToast } =
    params;
  const asked = { subscriptionId: subscriptionId ?? undefined, subscriptionCode };
  const {
    subscriptionDetails: details,
    error,
    isLoading,
    isFetching,
    refetchSubscriptionDetails,
  } = useSubscriptionDetails(asked);
  const [isPulled, setIsPulled] = useState(false);
  const page = useNoticeInSight(details);

  // The record stays when it can't be renewed, but it may no longer be true.
  useToastError(details && !isFetching && error ? parseError(error) : undefined);
  useReturn(refetchSubscriptionDetails);
  useWayBack(goBackScreen);
  const isOffered = useMembershipOffer(subscriptionCode, error);
  const subtitle = subtitleOf(details);
  useSetNavigationOptions(
    useMemo(() => ({ headerTitle: () => <SubscriptionScreenTopBarTitle subtitle={subtitle} /> }), [subtitle]),
  );

  if (isLoading || isOffered) return <Loader fullScreen backgroundColor={Colors.uiColor11} />;
  if (!details) return <PlaceholderView isLoading={isFetching} onRetryTap={refetchSubscriptionDetails} />;

  const refresh = async () => {
    setIsPulled(true);
    await refetchSubscriptionDetails();
    setIsPulled(false);
  };
  return (
    <ChangeCover isEnabled={details.type === 'subscriptionLegacy'}>
      <PullToRefreshScrollView
        ref={page}
        testID={SUBSCRIPTION_SCREEN}
        isRefreshing={isPulled}
        onRefresh={refresh}
      >
        {details.type === 'plenivoPro' && <PlenivoProDetailsView data={details} />}
        {details.type === 'plenivoProPlus' && <PlenivoProPlusDetailsView data={details} />}
        {details.type === 'subscriptionLegacy' && (
          <SubscriptionDetailsLegacyView
            key={details.id}
            subscription={details.subscription}
            fromDeepLink={fromDeepLink === 'true'}
            // A link can only bring texts. The toast names a price, so it waits for the new one.
            upgraded={upgraded === true}
            showItemAddedToast={showItemAddedToast === true && !isFetching}
            onNewsShown={() => navigation.setParams({ upgraded: undefined, showItemAddedToast: undefined })}
          />
        )}
        <Spacing space="5xl" />
      </PullToRefreshScrollView>
    </ChangeCover>
  );
}

/** Back leads to the given screen instead of the one below. A move that names its own goal keeps it. */
function useWayBack(goBackScreen?: RouteName) {
  useScreenRemoval(({ data: { action } }) => {
    if (goBackScreen && ['GO_BACK', 'POP'].includes(action.type))
      queueMicrotask(() => openRoute(goBackScreen, {}));
  });
}
