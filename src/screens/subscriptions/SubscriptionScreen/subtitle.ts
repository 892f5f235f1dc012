import type { SubscriptionDetails } from '@/data/records/subscription';
import {
  getSubscriptionDescription,
  isPlenivoColorPlusSubscription,
  isPVMSubscription,
} from '@/data/selectors/subscriptionPredicates';
import { strings } from '@/text/strings';

/** What the header calls the subscription. */
export function subtitleOf(details?: SubscriptionDetails) {
  if (!details) return '';
  if (details.type === 'plenivoPro') return strings.SUBSCRIPTION_SCREEN.plenivoProTopBarTitle;
  if (details.type === 'plenivoProPlus') return strings.SUBSCRIPTION_SCREEN.plenivoProPlusTopBarTitle;
  if (isPVMSubscription(details.subscription)) return strings.SUBSCRIPTION.PVMTitle;
  if (isPlenivoColorPlusSubscription(details.subscription)) return strings.SUBSCRIPTION.colorPlus;
  return getSubscriptionDescription(details.subscription) ?? '';
}
