/*
 * Asks for the confirmation of an order, counts the purchase and decides where the buyer goes
 * next. Once confirmed, the order passes through boughtMembership: without a membership she stays
 * and is asked about push notifications, with one she is led to her subscriptions behind the
 * loader.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

import { usePermissionModal } from '@/components/PermissionModal';
import { useShowToast } from '@/components/Toast';
import { checkoutConfirmationReset, getCheckoutConfirmation } from '@/data/requests/shop';
import { checkoutConfirmationSelector } from '@/data/selectors/shop';
import { useAppDispatch } from '@/data/store/hooks';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { useAnalytics } from '@/integrations/analytics';
import { go, goAboveTab } from '@/navigation/go';
import { SUBSCRIPTION_SCREEN, SUBSCRIPTIONS_SCREEN } from '@/navigation/routes';
import { toastTypes } from '@/text/constants';
import { strings } from '@/text/strings';

import type { Confirmation } from './confirmation';
import { boughtMembership } from './confirmation';

/**
 * Made once, outside the hook, so that each render hands useOwnRequest the same object.
 */
const REQUEST = getCheckoutConfirmation();

/** The order just placed, never an earlier one that the store still holds. A new member is led to her membership. */
export function useConfirmation() {
  const dispatch = useAppDispatch();
  const { status, error, retry } = useOwnRequest(REQUEST);
  const stored = useSelector(checkoutConfirmationSelector);
  const confirmation: Confirmation | undefined = status === 'SUCCESS' && stored?.id ? stored : undefined;
  const { showToast } = useShowToast();
  const { requestPermission } = usePermissionModal();
  usePurchaseEvent(status === 'SUCCESS');

  // As an effect event it is no dependency, so the effect below runs again only for another
  // confirmation.
  const moveOn = useEffectEvent((order: Confirmation) => {
    const membership = boughtMembership(order);
    // Returns nothing, so no cleanup is registered and the stored confirmation isn't reset from
    // here.
    if (!membership) return void requestPermission('PUSH_NOTIFICATIONS');
    // With an id her own membership can be opened above the list. Without one there is just the
    // list, and a toast to welcome her.
    if (membership.subscriptionId) goAboveTab(SUBSCRIPTIONS_SCREEN, SUBSCRIPTION_SCREEN, membership);
    else {
      go(SUBSCRIPTIONS_SCREEN);
      showToast({ message: strings.CHECKOUT.completeCheckout.membershipWelcome, type: toastTypes.SUCCESS });
    }
    // Not before the screen has gone, or it would leave with an error on it.
    return () => void dispatch(checkoutConfirmationReset());
  });
  // What moveOn returns becomes the effect's cleanup.
  useEffect(() => confirmation && moveOn(confirmation), [confirmation]);

  const isLeaving = Boolean(confirmation && boughtMembership(confirmation));
  return { confirmation, isLoading: status === 'LOADING' || isLeaving, error, retry };
}

/** One purchase is counted once, however often its confirmation is asked for. */
function usePurchaseEvent(isConfirmed: boolean) {
  const { trackEvent } = useAnalytics();
  // A retry takes the status away from SUCCESS and back, which runs the effect again. The ref
  // outlives that, and setting it causes no render.
  const isCounted = useRef(false);
  useEffect(() => {
    if (!isConfirmed || isCounted.current) return;
    isCounted.current = true;
    trackEvent({ eventName: 'PURCHASE' });
  }, [isConfirmed, trackEvent]);
}
