/*
 * Builds the main stack from the route tree: `stackScreens` gets the routes below
 * `MAIN_NORMAL_STACK`, the header options by route name and the tabs as a nested navigator. The
 * quiz results and the watchers are drawn as its siblings, so they stay mounted whichever screen
 * is open.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';

import { BackButton } from '@/components/Header';
import { useToastError } from '@/components/Toast';
import { addToCart } from '@/data/requests/bag';
import { useStatus } from '@/data/store/requestStatus';
import type { RouteName } from '@/navigation/routeTree';
import { routesOf } from '@/navigation/routeTree';
import * as routes from '@/navigation/routes';
import { strings } from '@/text/strings';

import { useBestMatchEvent } from '../watchers/useBestMatchEvent';
import { useUpcomingToast } from '../watchers/useUpcomingToast';

import { QuizResults } from './QuizResults';
import { Stack, stackScreens } from './Stack';
import { TabNavigator } from './TabNavigator';
import { GLOBAL_HEADER_OPTIONS, HEADER_OPTIONS } from './headerOptions';

const NO_HEADER: StackNavigationOptions = { headerShown: false };
const titled = (headerTitle: string): StackNavigationOptions => ({ headerTitle });
/**
 * A floating header is one that stays in place above the screens while they change, so moving
 * between the two screens that use this doesn't slide it along.
 */
const PRO_PLUS: StackNavigationOptions = {
  headerTitle: strings.PLENIVO_PRO_PLUS_SUBSCRIPTION.title,
  headerMode: 'float',
};

/**
 * What is given here wins over `SCREEN_OPTIONS`, and a route that is absent simply keeps those.
 * `satisfies` has the compiler reject a key that is no route name, while the object keeps its
 * exact keys. With 'pop', the tabs come in as if one went back when they replace another screen.
 */
const options = {
  [routes.TAB_NAVIGATOR]: { ...NO_HEADER, animationTypeForReplace: 'pop' },
  [routes.APPOINTMENT_DETAILS_STACK]: NO_HEADER,
  [routes.CHECKOUT_STACK]: NO_HEADER,
  [routes.CANCEL_APPOINTMENT_STACK]: NO_HEADER,
  [routes.PAYMENT_METHODS_STACK]: NO_HEADER,
  [routes.POSTPONE_SHIPMENT_STACK]: NO_HEADER,
  [routes.QUIZ_STACK]: NO_HEADER,
  [routes.REVIEWS_STACK]: NO_HEADER,
  [routes.REFERRAL_STACK]: NO_HEADER,
  [routes.CHECKOUT_COMPLETE_SCREEN]: NO_HEADER,
  [routes.SHOP_STACK]: GLOBAL_HEADER_OPTIONS,
  [routes.PDP_STACK]: GLOBAL_HEADER_OPTIONS,
  [routes.NOTIFICATIONS_SCREEN]: { headerLeft: BackButton },
  [routes.DELETE_ACCOUNT_COMPLETION_SCREEN]: {
    ...titled(strings.MY_DETAILS_SCREEN.deleteAccount),
    // Takes the back button away; together with `gestureEnabled: false` below, the header and the
    // swipe offer no way back to the deleted account.
    headerLeft: () => null,
  },

  [routes.ORDER_DETAILS_SCREEN]: titled(strings.ORDER_DETAILS_SCREEN.title),
  [routes.ANNOUNCEMENT_DETAILS_SCREEN]: titled(strings.ANNOUNCEMENT_DETAILS_SCREEN.title),
  [routes.MY_DETAILS_SCREEN]: titled(strings.MY_DETAILS_SCREEN.title),
  [routes.ORDERS_SCREEN]: titled(strings.ORDER_HISTORY.title),
  [routes.TRS_LOCATIONS_SCREEN]: titled('TRESSARYS'),
  [routes.TRS_PACKAGES_WEBVIEW_SCREEN]: titled(strings.TRS_PACKAGES_WEBVIEW.title),
  [routes.SHOP_GLINTLY_WEBVIEW_SCREEN]: titled(strings.SHOP_GLINTLY_WEBVIEW.title),
  [routes.PRODUCT_REVIEW_WEBVIEW]: titled(strings.PRODUCT_REVIEW_WEBVIEW.title),
  [routes.PLENIVO_COLOR_PLUS_WEBVIEW_SCREEN]: titled(strings.PLENIVO_COLOR_PLUS_WEBVIEW.title),
  [routes.PVPLUS_INTERSTITIAL_SCREEN]: titled(strings.PVPLUS_INTERSTITIAL.headerTitle),
  [routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN]: PRO_PLUS,
  [routes.PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN]: PRO_PLUS,
  [routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN]: titled(strings.TRESSARY_MEMBERSHIPS.membershipsLandingTitle),
  [routes.PLENIVO_FOUNDERS_LANDING_SCREEN]: titled(strings.TRESSARY_MEMBERSHIPS.membershipsLandingTitle),
  [routes.DELETE_ACCOUNT_SCREEN]: titled(strings.MY_DETAILS_SCREEN.deleteAccount),
} satisfies Partial<Record<RouteName, StackNavigationOptions>>;

/**
 * The empty title keeps React Navigation from showing a route's name in the header where no
 * `headerTitle` is set.
 */
const SCREEN_OPTIONS: StackNavigationOptions = { ...HEADER_OPTIONS, title: '', gestureEnabled: false };

/** The tabs and everything that opens over them. */
export function MainNormalNavigator() {
  return (
    <>
      <Stack screenOptions={SCREEN_OPTIONS}>
        {stackScreens(routesOf[routes.MAIN_NORMAL_STACK], {
          options,
          navigators: { [routes.TAB_NAVIGATOR]: TabNavigator },
        })}
      </Stack>
      <QuizResults />
      <MainWatchers />
    </>
  );
}

/** Beside the stack, which would else be drawn again with all its screens whenever they notice something. */
function MainWatchers() {
  // These hooks subscribe on behalf of this component alone. Moved up into `MainNormalNavigator`,
  // each change they notice would draw the stack again.
  useAddToCartErrorToast();
  useUpcomingToast();
  useBestMatchEvent();
  return null;
}

/** Whichever screen puts something into the bag, its failure shows here. */
function useAddToCartErrorToast() {
  const { status, error } = useStatus(addToCart);
  // Gives `false` for any status but 'ERROR', and so no message. On an error its own text is
  // shown, or the general one if that is empty.
  useToastError(status === 'ERROR' && (error || strings.RECOMMENDED.errorMessage), addToCart);
}
