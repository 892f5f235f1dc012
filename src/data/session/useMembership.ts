import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import { getSubscriptions } from '@/data/requests/subscription';
import { subscriptionsSelector } from '@/data/selectors/subscription';
import { getPVMNextBillingDate } from '@/data/selectors/subscriptionPredicates';
import { useAppDispatch } from '@/data/store/hooks';
import { useStatus } from '@/data/store/requestStatus';

const isAhead = (date: string | undefined) => date !== undefined && new Date(date) > new Date();

/** Which memberships the customer has now. It asks for them unless somebody did since she signed in. */
export function useMembership() {
  const dispatch = useAppDispatch();
  const subscriptions = useSelector(subscriptionsSelector);
  const { status = 'NOT_STARTED' } = useStatus(getSubscriptions);

  const ask = useEffectEvent(() => {
    // A success that left none behind was the answer to somebody else.
    const isUnasked = status === 'NOT_STARTED' || status === 'SUCCESS';
    if (!subscriptions && isUnasked) dispatch(getSubscriptions());
  });
  // Not when the status changes: a screen that reports a failure resets it, and that must not ask again.
  useEffect(() => ask(), [subscriptions]);

  const {
    plenivoPlusMembership,
    plenivoColorPlusMembership,
    plenivoProMembership,
    plenivoProPlusMembership,
  } = subscriptions ?? {};
  return {
    isPvmAvailable: isAhead(getPVMNextBillingDate(plenivoPlusMembership)),
    isColorPlusAvailable: isAhead(plenivoColorPlusMembership?.membershipDetails?.endDate),
    isTRSMembershipActive: [plenivoProMembership, plenivoProPlusMembership].some((membership) =>
      isAhead(membership?.membershipDetails?.endDate),
    ),
    isLoading: status === 'LOADING',
  };
}
