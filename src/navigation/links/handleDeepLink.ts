import type { UtmParams } from '@/data/api/operations/customer';
import { CustomerService } from '@/data/api/services';
import { setRedirectionUrl } from '@/data/requests/session';
import { isSignedInSelector } from '@/data/selectors/session';
import { useSession } from '@/data/session/useSession';
import type { RequestStore } from '@/data/store/requestAction';
import { CAMPAIGN_KEYS } from '@/platform/analytics/campaignKeys';
import { Logger } from '@/platform/crashReporting';
import { openUrl } from '@/platform/openUrl';
import { pushMessaging } from '@/platform/pushMessaging';

import {
  isForCustomers,
  isToBrowser,
  isUrlBlackListedByGuestMode,
  isUrlHandledByApp,
  isUrlHandledByGuestMode,
} from './paths';
import { LINK_REWRITES } from './rewrites';
import {
  changeUrlPath,
  changeUrlToCustomScheme,
  getQuery,
  getUrlPath,
  getUrlPathMatch,
  getWebsiteUrlFromSchemeUrl,
  withoutQuery,
} from './url';

/** Failures that say something about the connection or the session, nothing about the app. */
const QUIET_LINK_ERRORS = [
  'Network Error',
  ...[401, 403, 405, 502, 504].map((status) => `Request failed with status code ${status}`),
];

/**
 * Every link from outside comes by here. Gives the link that the app is to open in its place, if any: some go to the
 * browser, some wait until somebody has signed in.
 */
export async function handleDeepLink(link: string | null | undefined, store: RequestStore) {
  if (!link) return undefined;
  try {
    return await resolve(link, store);
  } catch (error) {
    const isQuiet = error instanceof Error && QUIET_LINK_ERRORS.includes(error.message);
    if (!isQuiet) Logger.captureException(error);
    return undefined;
  }
}

async function resolve(link: string, { getState, dispatch }: RequestStore) {
  const isSignedIn = isSignedInSelector(getState());
  const { isGuestMode } = getState().session;
  Logger.addBreadcrumb('handleDeepLink', { url: withoutQuery(link), authenticated: isSignedIn, isGuestMode });

  const path = getUrlPath(link);
  if (!path) throw new Error(`Not a link of this app: ${withoutQuery(link)}`);
  // Of the two kinds of link, only that of the app's own scheme brings its query along.
  if (isToBrowser(link))
    return void (await openUrl(getWebsiteUrlFromSchemeUrl(changeUrlToCustomScheme(link))));
  if (path.startsWith('/a/')) return void (await pushMessaging.handleAppLink(link));

  const isOpenToGuests = isUrlHandledByGuestMode(link) && !isUrlBlackListedByGuestMode(link);
  const isHandled = isUrlHandledByApp(link);
  // A newcomer sees every page that a link leads to. Those of an account ask for sign-in themselves.
  if (isHandled && !isSignedIn && (isGuestMode ? !isOpenToGuests : isForCustomers(link))) {
    dispatch(setRedirectionUrl(changeUrlToCustomScheme(link)!));
    return changeUrlPath(link, 'login');
  }

  await recordCampaign(link);
  if (!isHandled) return undefined;

  const key = getUrlPathMatch(link)!;
  const row = Object.hasOwn(LINK_REWRITES, key) ? LINK_REWRITES[key]! : undefined;
  const rewritten = row ? await row.rewrite(link, isSignedIn) : link;
  return rewritten && toReviews(row?.isFinal ? rewritten : toProductType(rewritten));
}

async function recordCampaign(link: string) {
  const query = getQuery(link);
  const campaign: UtmParams = Object.fromEntries(
    CAMPAIGN_KEYS.filter((key) => query[key]).map((key) => [key, query[key]]),
  );
  if (!Object.keys(campaign).length) return;
  await CustomerService.applyUTMParamsToSession(campaign);
  useSession.getState().setUtmParams(campaign);
}

/**
 * The website writes "shopping/root-touch-up" where the app's product type is "root_touch-up". A category's address is the
 * app's own: somebody copied it, or opened it in another tab.
 */
function toProductType(link: string) {
  const page = withoutQuery(link);
  if (!page.includes('/shopping/') || page.includes('/shopping/category/')) return link;
  return changeUrlPath(link, `shopping/${page.split('/').at(-1)!.replace('-', '_')}`)!;
}

/** The website's reviews of a product are at "product/KEY/reviews". */
function toReviews(link: string) {
  const [, key] = withoutQuery(link).match(/\/product\/([^/]+)\/review/) ?? [];
  return key ? changeUrlPath(link, `product/review/${key}`)! : link;
}
