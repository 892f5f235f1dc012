/*
 * Maps each self checkout route to a function that returns its screen. With satisfies the table is
 * checked against ScreenTable and still keeps its exact keys.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { SelfCheckoutScreen } from './SelfCheckoutScreen/SelfCheckoutScreen';
import { SetServiceTipScreen } from './SetServiceTipScreen/SetServiceTipScreen';
import { ThankYouScreen } from './ThankYouScreen/ThankYouScreen';

export const selfCheckoutScreens = {
  [routes.SELF_CHECKOUT_SCREEN]: () => SelfCheckoutScreen,
  [routes.SET_SERVICE_TIP_SCREEN]: () => SetServiceTipScreen,
  [routes.THANK_YOU_SCREEN]: () => ThankYouScreen,
} satisfies ScreenTable;
