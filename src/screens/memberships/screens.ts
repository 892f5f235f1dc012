import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import {
  CancelColorPlusSubscriptionScreen,
  CancelPlenivoProPlusSubscriptionScreen,
  CancelPVMSubscriptionScreen,
  CancelTressarySubscriptionScreen,
} from './CancelMembershipScreens/CancelMembershipScreens';

export const membershipScreens = {
  [routes.CANCEL_TRESSARY_SUBSCRIPTION_SCREEN]: () => CancelTressarySubscriptionScreen,
  [routes.CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN]: () => CancelColorPlusSubscriptionScreen,
  [routes.CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN]: () => CancelPlenivoProPlusSubscriptionScreen,
  [routes.CANCEL_PVM_SUBSCRIPTION_SCREEN]: () => CancelPVMSubscriptionScreen,
} satisfies ScreenTable;
