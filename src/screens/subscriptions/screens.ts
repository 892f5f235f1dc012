import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { CancelProductSubscriptionScreen } from './CancelProductSubscriptionScreen/CancelProductSubscriptionScreen';
import { ChangeFrequencyScreen } from './ChangeFrequencyScreen/ChangeFrequencyScreen';
import { PostponeShipmentConfirmationScreen } from './PostponeShipmentConfirmationScreen/PostponeShipmentConfirmationScreen';
import { PostponeShipmentScreen } from './PostponeShipmentScreen/PostponeShipmentScreen';
import { SubscriptionScreen } from './SubscriptionScreen/SubscriptionScreen';
import { SubscriptionsScreen } from './SubscriptionsScreen/SubscriptionsScreen';

export const subscriptionScreens = {
  [routes.CHANGE_FREQUENCY_SCREEN]: () => ChangeFrequencyScreen,
  [routes.SUBSCRIPTION_SCREEN]: () => SubscriptionScreen,
  [routes.SUBSCRIPTIONS_SCREEN]: () => SubscriptionsScreen,
  [routes.CANCEL_PRODUCT_SUBSCRIPTION_SCREEN]: () => CancelProductSubscriptionScreen,
  [routes.POSTPONE_SHIPMENT_CONFIRMATION_SCREEN]: () => PostponeShipmentConfirmationScreen,
  [routes.POSTPONE_SHIPMENT_SCREEN]: () => PostponeShipmentScreen,
} satisfies ScreenTable;
