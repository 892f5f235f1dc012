import { buildSettings } from '@/platform/settings';

import type { RouteName } from '../routeTree';
import * as routes from '../routes';

import { LINK_SCREENS } from './linkScreens';

/** Reads a value of a link. What is not of its kind counts as absent. */
type Kind = (written: string) => string | number | boolean | undefined;

const text: Kind = (written) => written;
const id: Kind = (written) => (/^\d{1,15}$/.test(written) ? Number(written) : undefined);
const flag: Kind = (written) => written === 'true' || undefined;
/** Others tell of something that has happened, an order say. */
const linkedScreen: Kind = (written) =>
  Object.values<string>(LINK_SCREENS).includes(written) ? written : undefined;
/** Without the word by which a page has the app call a number. */
const ownPage: Kind = (written) => {
  const host = /^https:\/\/([^/?#]+)/i.exec(written)?.[1]?.toLowerCase();
  const isOwn = host === buildSettings.WEB_URL || host === buildSettings.WEB_URL_WWW;
  return isOwn && !written.includes('embedRedirect') ? written : undefined;
};

const FROM_LIVE_ACTIVITY = { appointmentId: id, liveActivityEvent: text, fromLiveActivity: text };
const FOR_SUBSCRIPTION = {
  subscriptionId: id,
  currentProductId: id,
  currentProductName: text,
  fromMemberShipTab: flag,
};

/** Anybody can write a link: a screen gets of it only what is named here, and only that stands in a browser's address. */
const LINK_PARAMETERS: Partial<Record<RouteName, Record<string, Kind>>> = {
  [routes.DASHBOARD_SCREEN]: { locationId: text, earlyVCToast: text, lateVCToast: text },
  [routes.VISIT_US_SCREEN]: FROM_LIVE_ACTIVITY,
  [routes.APPOINTMENT_DETAILS_SCREEN]: { ...FROM_LIVE_ACTIVITY, fromDeepLink: text },
  [routes.SELF_CHECKOUT_SCREEN]: { appointmentId: id, liveActivityEvent: text },
  BookingFlow: { currentStep: text, bookAgainReservationId: text, liveActivityEvent: text },

  [routes.SEE_ALL_PRODUCTS_CATEGORY_SCREEN]: { category: text },
  [routes.SEE_ALL_PRODUCTS_TYPE_SCREEN]: { productType: text, ...FOR_SUBSCRIPTION },
  [routes.PDP_SCREEN]: { key: text, code: text, fromRecommendations: flag, ...FOR_SUBSCRIPTION },
  [routes.PRODUCT_REVIEW_WEBVIEW]: { productCode: text },
  [routes.SHOPPING_BAG_SCREEN]: { urlKey: text, urlkey: text },
  [routes.QUIZ_SCREEN]: { quizKey: text },

  [routes.SUBSCRIPTION_SCREEN]: {
    subscriptionId: id,
    subscriptionCode: text,
    goBackScreen: linkedScreen,
    fromDeepLink: text,
  },
  [routes.PLENIVO_MEMBERSHIPS_LANDING_SCREEN]: { membershipType: text, fullUrl: ownPage },
  [routes.PLENIVO_FOUNDERS_LANDING_SCREEN]: { location: text },

  [routes.ORDER_DETAILS_SCREEN]: { orderId: id, canCancelOrder: flag },
  [routes.REFERRAL_SCREEN]: { purchaseFlow: flag },
  [routes.AUTHENTICATION_SCREEN]: { isSignUpSelected: flag },
  [routes.LOGIN_WITH_LINK_SCREEN]: { magicCode: text },
};

/** Those of the values that a route takes from a link, each read as its kind. */
export function linkParameters(name: RouteName, values: Record<string, unknown>) {
  return Object.fromEntries(
    Object.entries(LINK_PARAMETERS[name] ?? {}).flatMap(([key, read]) => {
      const value = read(String(values[key] ?? ''));
      return value === undefined || value === '' ? [] : [[key, value] as const];
    }),
  );
}
