import claimedPaths from './claimedPaths.json';
import { getUrlPath } from './url';

/** Pages that open in the device's browser. */
const BROWSER_PATHS = [
  '/blog',
  '/dashboard/review',
  '/hair-dye-ingredients',
  '/about/promotion-terms-and-conditions',
  '/reset-password',
];

/** What the app handles. Android brings it the links to the claimed ones, which are beginnings (`app.config.js`). */
const APP_PATHS = [/^\/$/, ...claimedPaths, ...BROWSER_PATHS];

/** Beginnings of the paths that open in guest mode. */
const GUEST_PATHS = [
  '/dashboard/shop',
  /^\/tressary(?!\/(booking|memberships|service-packages))/,
  '/dashboard/subscriptions',
  '/dashboard/welcome',
  '/login',
  '/product',
  '/shop',
  '/signin',
  '/signIn',
  '/men',
  /^\/plenivo-plus$/,
];
const GUEST_BLOCKED_PATHS = ['/shopping/giftcard'];

/** What belongs to an account without being a page of its own, which would ask for sign-in itself. */
const CUSTOMER_PATHS = ['/self-check-in'];

const matches = (patterns: (string | RegExp)[]) => (url: string | null | undefined) => {
  const path = getUrlPath(url);
  return (
    path !== undefined &&
    patterns.some((pattern) => (typeof pattern === 'string' ? path.startsWith(pattern) : pattern.test(path)))
  );
};

export const isToBrowser = matches(BROWSER_PATHS);
export const isUrlHandledByApp = matches(APP_PATHS);
export const isUrlHandledByGuestMode = matches(GUEST_PATHS);
export const isUrlBlackListedByGuestMode = matches(GUEST_BLOCKED_PATHS);
export const isForCustomers = matches(CUSTOMER_PATHS);
