import type { StoredSubscription } from '@/data/records/storedSubscription';
import {
  isCanceledSubscription,
  isGlintly,
  isPendingCancelPvProSubscription,
  isPlenivoColorPlusSubscription,
  isPlenivoProPlusSubscription,
  isProductSubscription,
  isPVMSubscription,
} from '@/data/selectors/subscriptionPredicates';
import * as routes from '@/navigation/routes';
import { strings } from '@/text/strings';

/** The title of the cancel button below the view, if there is one. Pro+ and Color+ have their own while they run. */
export function cancelTitleOf(subscription: StoredSubscription) {
  const isColorPlus = isPlenivoColorPlusSubscription(subscription);
  const isCanceled = isCanceledSubscription(subscription);
  const isOffered =
    isColorPlus || isPlenivoProPlusSubscription(subscription)
      ? isCanceled && subscription.isPendingDowngrade
      : !isCanceled && !isPendingCancelPvProSubscription(subscription);
  if (!isOffered) return undefined;
  return isColorPlus || isProductSubscription(subscription)
    ? strings.SUBSCRIPTION.cancelSubscription
    : strings.SUBSCRIPTION.cancelMembership;
}

/** The page on which a subscription is cancelled, and the event that reports the way there. */
export function cancelPageOf(subscription: StoredSubscription) {
  if (isPlenivoProPlusSubscription(subscription) && !subscription.isPendingDowngrade)
    return {
      event: 'CANCEL_MEMBERSHIP_CTA',
      route: routes.CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN,
    } as const;
  if (isPVMSubscription(subscription))
    return { event: 'PVM_CANCEL_CLICKED', route: routes.CANCEL_PVM_SUBSCRIPTION_SCREEN } as const;
  if (isPlenivoColorPlusSubscription(subscription))
    return {
      event: 'COLOR_PLUS_CANCEL_CLICKED',
      route: routes.CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN,
    } as const;
  if (isProductSubscription(subscription)) {
    const event = isGlintly(subscription) ? 'GLINTLY_CANCEL_MEMBERSHIP_TAP' : undefined;
    return { event, route: routes.CANCEL_PRODUCT_SUBSCRIPTION_SCREEN } as const;
  }
  return {
    event: 'PVPRO_CANCEL_MEMBERSHIP_CLICKED',
    route: routes.CANCEL_TRESSARY_SUBSCRIPTION_SCREEN,
  } as const;
}
