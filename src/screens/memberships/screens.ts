/*
 * Maps route names to the membership screens. Each entry is a function returning its component, so
 * the import is read when the function is called and not while the table is built, which matters
 * if modules import each other in a circle. The satisfies check holds the table to ScreenTable and
 * still keeps its exact keys in the type.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import {
  CancelPlenivoProPlusSubscriptionScreen,
  CancelPVMSubscriptionScreen,
  CancelTressarySubscriptionScreen,
} from './CancelMembershipScreens/CancelMembershipScreens';
import {
  PlenivoColorPlusWebviewScreen,
  PlenivoMembershipsLandingScreen,
  PlenivoProPlusFounderLandingScreen,
} from './LandingScreens/LandingScreens';
import { PlenivoProPlusPurchaseScreen } from './PlenivoProPlusPurchaseScreen/PlenivoProPlusPurchaseScreen';
import { PvPlusInterstialScreen } from './PvPlusInterstialScreen/PvPlusInterstialScreen';

export const membershipScreens = {
  [routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN]: () => PlenivoProPlusPurchaseScreen,
  // A second name for the purchase screen, written out here instead of taken from the routes.
  PlenivoProPlusPurchase: () => PlenivoProPlusPurchaseScreen,
  [routes.PVPLUS_INTERSTITIAL_SCREEN]: () => PvPlusInterstialScreen,
  [routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN]: () => PlenivoMembershipsLandingScreen,
  [routes.PLENIVO_FOUNDERS_LANDING_SCREEN]: () => PlenivoProPlusFounderLandingScreen,
  [routes.PLENIVO_COLOR_PLUS_WEBVIEW_SCREEN]: () => PlenivoColorPlusWebviewScreen,
  [routes.CANCEL_TRESSARY_SUBSCRIPTION_SCREEN]: () => CancelTressarySubscriptionScreen,
  // Shares its component with the route above, so a change to that screen shows under both.
  [routes.CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN]: () => CancelTressarySubscriptionScreen,
  [routes.CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN]: () => CancelPlenivoProPlusSubscriptionScreen,
  [routes.CANCEL_PVM_SUBSCRIPTION_SCREEN]: () => CancelPVMSubscriptionScreen,
} satisfies ScreenTable;
