/*
 * Maps the route names of the profile area to functions that return their screen components. The
 * functions return the component itself, not a rendered element, and the imports above have
 * already loaded it. Checking with satisfies holds the table to the ScreenTable type while keeping
 * its exact keys for whoever imports it.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { DeleteAccountCompletionScreen } from './DeleteAccountCompletionScreen/DeleteAccountCompletionScreen';
import { DeleteAccountScreen } from './DeleteAccountScreen/DeleteAccountScreen';
import { MyDetailsScreen } from './MyDetailsScreen/MyDetailsScreen';
import { NotificationsScreen } from './NotificationsScreen/NotificationsScreen';
import { OrderDetailsScreen } from './OrderDetailsScreen/OrderDetailsScreen';
import { OrderHistoryScreen } from './OrderHistoryScreen/OrderHistoryScreen';
import { ProfileScreen } from './ProfileScreen/ProfileScreen';
import { ReferralScreen } from './ReferralScreen/ReferralScreen';
import { TrackOrderWebViewScreen } from './TrackOrderWebViewScreen/TrackOrderWebViewScreen';

export const profileScreens = {
  [routes.PROFILE_SCREEN]: () => ProfileScreen,
  [routes.MY_DETAILS_SCREEN]: () => MyDetailsScreen,
  [routes.DELETE_ACCOUNT_SCREEN]: () => DeleteAccountScreen,
  [routes.DELETE_ACCOUNT_COMPLETION_SCREEN]: () => DeleteAccountCompletionScreen,
  [routes.NOTIFICATIONS_SCREEN]: () => NotificationsScreen,
  [routes.ORDERS_SCREEN]: () => OrderHistoryScreen,
  [routes.ORDER_DETAILS_SCREEN]: () => OrderDetailsScreen,
  // This key is written out, so it has to stay equal to the name that the screen uses in its
  // ScreenProps type.
  TrackOrderWebViewScreen: () => TrackOrderWebViewScreen,
  [routes.REFERRAL_SCREEN]: () => ReferralScreen,
} satisfies ScreenTable;
