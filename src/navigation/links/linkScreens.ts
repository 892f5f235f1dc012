import type { RouteName } from '../routeTree';
import * as routes from '../routes';

/** Which screen a link's path opens. A segment with a colon stands for any one and becomes a parameter. */
export const LINK_SCREENS: Record<string, RouteName> = {
  'dashboard/welcome/:locationId': routes.DASHBOARD_SCREEN,
  tressary: routes.VISIT_US_SCREEN,
  'dashboard/subscriptions': routes.SUBSCRIPTIONS_SCREEN,
  shop: routes.SHOP_SCREEN,
  'dashboard/account': routes.PROFILE_SCREEN,

  'dashboard/orders': routes.ORDERS_SCREEN,
  'dashboard/orders/order-details/:orderId': routes.ORDER_DETAILS_SCREEN,
  'dashboard/subscriptions/edit-subscription': routes.SUBSCRIPTION_SCREEN,
  appointment: routes.APPOINTMENT_DETAILS_SCREEN,
  'appointment/checkout': routes.SELF_CHECKOUT_SCREEN,
  'quiz/:quizKey': routes.QUIZ_SCREEN,
  'product/:key': routes.PDP_SCREEN,
  'product/review/:productCode': routes.PRODUCT_REVIEW_WEBVIEW,
  'shopping/category/:category': routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN,
  'shopping/:productType': routes.SEE_ALL_PRODUCTS_TYPE_SCREEN,
  cart: routes.SHOPPING_BAG_SCREEN,
  giftcard: routes.GIFTCARD_WEBVIEW_SCREEN,
  'glintly-landing': routes.SHOP_GLINTLY_WEBVIEW_SCREEN,
  chromelles: routes.CHROMELLES_SCREEN,
  'payment-methods': routes.PAYMENT_METHODS_SCREEN,
  refer: routes.REFERRAL_SCREEN,
  'plenivo-color-plus': routes.PLENIVO_COLOR_PLUS_WEBVIEW_SCREEN,
  'plenivo-plus/:membershipType': routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN,
  'tressary/service-packages': routes.TRS_PACKAGES_WEBVIEW_SCREEN,
  'tressary/location-specific': routes.LOCATION_SPECIFIC_WEBVIEW,
  'tressary/memberships/plenivo-pro-plus': routes.PLENIVO_PRO_PLUS_PURCHASE_SCREEN,
  'tressary/memberships/plenivo-pro-plus-founder/:location': routes.PLENIVO_FOUNDERS_LANDING_SCREEN,

  'tressary/booking': 'BookingFlow',

  login: routes.AUTHENTICATION_SCREEN,
  signIn: routes.LOGIN_WITH_LINK_SCREEN,
};
