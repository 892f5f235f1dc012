import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { ChangeFrequencyScreen } from './ChangeFrequencyScreen/ChangeFrequencyScreen';
import { SubscriptionScreen } from './SubscriptionScreen/SubscriptionScreen';
import { SubscriptionsScreen } from './SubscriptionsScreen/SubscriptionsScreen';

export const subscriptionScreens = {
  [routes.CHANGE_FREQUENCY_SCREEN]: () => ChangeFrequencyScreen,
  [routes.SUBSCRIPTION_SCREEN]: () => SubscriptionScreen,
  [routes.SUBSCRIPTIONS_SCREEN]: () => SubscriptionsScreen,
} satisfies ScreenTable;
