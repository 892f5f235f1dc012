/*
 * Tells which routes need an account. The list is built once on load from single screens and the
 * routes of `StackNavigator`, less the one for trying shades on. A route added to `StackNavigator`
 * is therefore covered without a change here, while one added elsewhere counts as open to visitors
 * until it is named.
 */
import type { RouteName } from './routeTree';
import { routesOf } from './routeTree';
import * as routes from './routes';

/** Pages about what belongs to an account. Whoever comes to one without is asked to sign in first. */
const ACCOUNT_ROUTES: RouteName[] = [
  routes.ORDERS_SCREEN,
  routes.ORDER_DETAILS_SCREEN,
  routes.MY_DETAILS_SCREEN,
  routes.ADDRESSES_SCREEN,
  routes.ADD_ADDRESS_SCREEN,
  routes.PAYMENT_METHODS_SCREEN,
  routes.PAYMENT_METHOD_DETAIL,
  routes.REFERRAL_SCREEN,
  routes.DELETE_ACCOUNT_SCREEN,

  routes.SHOPPING_BAG_SCREEN,
  routes.FREE_GIFT_SELECT_SCREEN,
  routes.GIFTCARD_WEBVIEW_SCREEN,
  routes.BOPIS_SCREEN,
  routes.CHECKOUT_WEBVIEW_SCREEN,

  routes.SUBSCRIPTION_SCREEN,
  routes.CHANGE_FREQUENCY_SCREEN,
  routes.POSTPONE_SHIPMENT_SCREEN,
  routes.CANCEL_PRODUCT_SUBSCRIPTION_SCREEN,
  routes.CANCEL_TRESSARY_SUBSCRIPTION_SCREEN,
  routes.CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN,
  routes.CANCEL_PVM_SUBSCRIPTION_SCREEN,
  routes.CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN,
  routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN,
  routes.PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN,

  routes.APPOINTMENT_DETAILS_SCREEN,
  routes.CANCEL_APPOINTMENT_SCREEN,
  routes.SELF_CHECKOUT_SCREEN,
  routes.SET_SERVICE_TIP_SCREEN,
  // Anyone may try shades on.
  ...routesOf.StackNavigator.filter((name) => name !== 'TryHairColorScreen'),
];

/**
 * Looks at the given name alone, not at the navigators around that route.
 */
export const isOfAccount = (name: RouteName) => ACCOUNT_ROUTES.includes(name);
