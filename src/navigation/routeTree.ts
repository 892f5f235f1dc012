import * as routes from './routes';

/** Every navigator with the routes that it holds, in order; the first is where it starts. */
export const routesOf = {
  [routes.TAB_NAVIGATOR]: [
    routes.DASHBOARD_SCREEN,
    routes.VISIT_US_SCREEN,
    routes.SUBSCRIPTIONS_SCREEN,
    routes.SHOP_SCREEN,
    routes.PROFILE_SCREEN,
  ],
  [routes.APPOINTMENT_DETAILS_STACK]: [
    routes.APPOINTMENT_DETAILS_START_STACK,
    routes.FULL_SIZE_BACKIE_SCREEN,
  ],
  [routes.APPOINTMENT_DETAILS_START_STACK]: [
    routes.APPOINTMENT_DETAILS_SCREEN,
    routes.PODCAST_WEBVIEW_SCREEN,
  ],
  [routes.CHECKOUT_STACK]: [routes.SELF_CHECKOUT_SCREEN, routes.SET_SERVICE_TIP_SCREEN],
  [routes.SHOP_STACK]: [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN, routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN],
  [routes.PDP_STACK]: [routes.PDP_SCREEN],
  [routes.CANCEL_APPOINTMENT_STACK]: [
    routes.CANCEL_APPOINTMENT_START_STACK,
    routes.CANCEL_APPOINTMENT_CONFIRMATION_SCREEN,
  ],
  [routes.CANCEL_APPOINTMENT_START_STACK]: [routes.CANCEL_APPOINTMENT_SCREEN],
  [routes.PAYMENT_METHODS_STACK]: [routes.PAYMENT_METHODS_SCREEN, routes.PAYMENT_METHOD_DETAIL],
  [routes.POSTPONE_SHIPMENT_STACK]: [
    routes.POSTPONE_SHIPMENT_START_STACK,
    routes.POSTPONE_SHIPMENT_CONFIRMATION_SCREEN,
  ],
  [routes.POSTPONE_SHIPMENT_START_STACK]: [routes.POSTPONE_SHIPMENT_SCREEN],
  [routes.QUIZ_STACK]: [routes.QUIZ_START_STACK, routes.ENLARGE_PHOTO_SCREEN],
  [routes.QUIZ_START_STACK]: [routes.QUIZ_SCREEN, routes.QUESTION_SCREEN],
  [routes.REVIEWS_STACK]: [routes.REVIEWS_INNER_STACK, routes.FILTER_REVIEWS_SCREEN],
  [routes.REVIEWS_INNER_STACK]: [routes.REVIEWS_SCREEN],
  [routes.REFERRAL_STACK]: [routes.REFERRAL_SCREEN],
  [routes.MAIN_NORMAL_STACK]: [
    routes.TAB_NAVIGATOR,
    routes.APPOINTMENT_DETAILS_STACK,
    routes.ORDER_DETAILS_SCREEN,
    routes.CHECKOUT_STACK,
    routes.THANK_YOU_SCREEN,
    routes.PRODUCT_DETAIL_SCREEN,
    routes.SHOP_STACK,
    routes.PDP_STACK,
    routes.CROSS_SELL_SCREEN,
    routes.ANNOUNCEMENT_DETAILS_SCREEN,
    routes.CANCEL_APPOINTMENT_STACK,
    routes.PAYMENT_METHODS_STACK,
    routes.MY_DETAILS_SCREEN,
    routes.ORDERS_SCREEN,
    routes.CHANGE_FREQUENCY_SCREEN,
    routes.POSTPONE_SHIPMENT_STACK,
    routes.CANCEL_PRODUCT_SUBSCRIPTION_SCREEN,
    routes.SHOPPING_BAG_SCREEN,
    routes.TRS_LOCATIONS_SCREEN,
    routes.CANCEL_TRESSARY_SUBSCRIPTION_SCREEN,
    routes.CANCEL_PLENIVO_PRO_PLUS_SUBSCRIPTION_SCREEN,
    routes.CANCEL_PVM_SUBSCRIPTION_SCREEN,
    routes.CANCEL_COLOR_PLUS_SUBSCRIPTION_SCREEN,
    routes.CHECKOUT_WEBVIEW_SCREEN,
    routes.GIFTCARD_WEBVIEW_SCREEN,
    routes.TRS_PACKAGES_WEBVIEW_SCREEN,
    routes.NOTIFICATIONS_SCREEN,
    routes.SHOP_GLINTLY_WEBVIEW_SCREEN,
    routes.PRODUCT_REVIEW_WEBVIEW,
    routes.PLENIVO_COLOR_PLUS_WEBVIEW_SCREEN,
    routes.LOCATION_SPECIFIC_WEBVIEW,
    routes.ADDRESSES_SCREEN,
    routes.ADD_ADDRESS_SCREEN,
    routes.SUBSCRIPTION_SCREEN,
    routes.FREE_GIFT_SELECT_SCREEN,
    routes.PURCHASE_PANEL_SCREEN,
    routes.PVPLUS_INTERSTITIAL_SCREEN,
    routes.QUIZ_STACK,
    routes.BOPIS_SCREEN,
    routes.REVIEWS_STACK,
    routes.CHECKOUT_COMPLETE_SCREEN,
    routes.REFERRAL_STACK,
    routes.CHROMELLES_SCREEN,
    routes.SURVEY_SCREEN,
    routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN,
    routes.PLENIVO_PRO_PLUS_LOCATION_SELECT_SCREEN,
    routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN,
    routes.PLENIVO_FOUNDERS_LANDING_SCREEN,
    routes.DELETE_ACCOUNT_SCREEN,
    routes.DELETE_ACCOUNT_COMPLETION_SCREEN,
  ],
  [routes.AUTH_STACK]: [
    routes.MAIN_AUTH_STACK,
    routes.FORGOT_PASSWORD_SCREEN,
    routes.ONE_TIME_AUTHENTICATION_SCREEN,
  ],
  [routes.MAIN_AUTH_STACK]: [routes.AUTHENTICATION_SCREEN, routes.LOGIN_WITH_LINK_SCREEN],
  // Flows over everything else.
  StackNavigator: [
    'BookingFlow',
    'JoinWaitList',
    'JoinWaitListConfirmation',
    'AppointmentCalendar',
    'PlenivoProPlusPurchase',
    'PaymentMethods',
    'AppointmentConfirmation',
    'ScheduleNextAppointmentScreen',
    'TrackOrderWebViewScreen',
    'TryHairColorScreen',
  ],
} as const;

export type NavigatorName = keyof typeof routesOf;
export type RouteName =
  typeof routes.ScreenIds.ONBOARDING_SLIDES_SCREEN | NavigatorName | (typeof routesOf)[NavigatorName][number];

const holders = new Map(
  Object.entries(routesOf).flatMap(([holder, names]) =>
    names.map((name): [string, NavigatorName] => [name, holder as NavigatorName]),
  ),
);

/** The way to a route through its navigators, outermost first, the route itself included. */
export function pathTo(name: string): string[] {
  const holder = holders.get(name);
  return holder ? [...pathTo(holder), name] : [name];
}
