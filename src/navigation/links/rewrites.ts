/*
 * Turns addresses of the website into the paths that the app opens instead. handleDeepLink looks a
 * link up by its getUrlPathMatch key, awaits the row's function and then adjusts product types and
 * review addresses in the result. The lookup is exact and happens once:
 * "/shop/demi-permanent-hair-color" ends at "shopping/glintly" and does not go on to
 * "glintly-landing", the target of the row for that path. Keys therefore need a leading slash,
 * small letters and no query.
 */
import { CustomerService } from '@/data/api/services';
import { strings } from '@/text/strings';

import { addToQuery, changeUrlPath, getQuery } from './url';

/**
 * A row gets the whole link and gives back a whole link, not just a path.
 */
interface Rewrite {
  /** What replaces the link. Without one the link opens nothing. */
  rewrite: (url: string, isSignedIn: boolean) => string | undefined | Promise<string | undefined>;
  /** Paths of the shop that already are what the app expects. */
  isFinal?: boolean;
}

/**
 * Origin and query stay, a fragment is lost. The path is given without a leading slash, since
 * changeUrlPath adds one where the link needs it.
 */
const to = (path: string): Rewrite => ({ rewrite: (url) => changeUrlPath(url, path) });
/**
 * Without the mark, "shopping/root-touch-up-set" would be changed to "shopping/root_touch-up-set"
 * afterwards.
 */
const finallyTo = (path: string): Rewrite => ({ ...to(path), isFinal: true });
/**
 * The code goes behind the link's own query, and resolvePath lets the last of two equal names win,
 * so a subscriptionCode written in the link cannot replace this one. It is inserted unencoded.
 */
const toMembership = (subscriptionCode: string): Rewrite => ({
  rewrite: (url) =>
    addToQuery(
      changeUrlPath(url, 'dashboard/subscriptions/edit-subscription')!,
      `subscriptionCode=${subscriptionCode}&fromDeepLink=true`,
    ),
});

/**
 * The zero fills the location's segment, without which the path would not match the three-part
 * pattern of the dashboard.
 */
const HOME = to('dashboard/welcome/0');
const TREATMENTS = finallyTo('shopping/category/Treatment');

/** Pages of the website and the paths that show the same in the app. */
export const LINK_REWRITES: Record<string, Rewrite> = {
  '/': HOME,
  '/dashboard/welcome': HOME,
  '/self-check-in': {
    // Encoding keeps the value within one segment: "../../login" becomes "..%2F..%2Flogin", and
    // resolvePath decodes it only after splitting the path. A missing or empty location becomes 0.
    rewrite: (url) =>
      changeUrlPath(url, `dashboard/welcome/${encodeURIComponent(getQuery(url).locationId || '0')}`),
  },
  '/appointment': { rewrite: (url) => addToQuery(url, 'fromDeepLink=true') },

  '/signin': { rewrite: signInPath },

  '/color-advisor': to('quiz/advisor_v2'),
  '/shop/hair-color': { rewrite: bestColorMatchPath },

  '/dashboard/shop': to('shop'),
  '/shopping/moirane': to('shopping/hair_masks'),
  '/shop/accessories': to('shopping/accessory'),
  '/shop/vantrix': to('shopping/boosts'),
  '/shop/root-touch-up': to('shopping/root_touch_up'),
  '/shopping/glintly': to('glintly-landing'),
  '/shop/demi-permanent-hair-color': to('shopping/glintly'),
  '/men': to('shopping/mens_hair_color'),
  '/shopping/sheerflare-highlights': to('shopping/sheerflare'),
  '/shopping/highlights-hair-toner': to('shopping/sheerflare_toner'),
  '/shopping/corvanta': to('product/corvanta'),
  '/shopping/giftcard': to('giftcard'),
  '/shop/styling': to('shopping/styling'),
  '/shop/bundles': finallyTo('shopping/category/Bundles + Sets'),
  '/shop/bundles/root-touch-up-set': finallyTo('shopping/root-touch-up-set'),
  '/shop/bundles/dalquin-set': finallyTo('shopping/dalquin-set'),
  '/shop/holiday-gift': finallyTo('shopping/holiday-gift'),
  '/shop/sale': finallyTo('shopping/sale'),
  '/shop/treatment': TREATMENTS,
  '/shop/hair-treatment': TREATMENTS,

  '/plenivo-plus': to(`plenivo-plus/${strings.SUBSCRIPTION.PVMTitle}`),
  '/plenivo-plus-dashboard': toMembership('pvm'),
  '/plenivo-color-plus-dashboard': toMembership('plenivo-color-plus'),
  '/plenivo-pro-dashboard': toMembership('plenivo-pro'),
  '/plenivo-pro-plus-dashboard': toMembership('plenivo-pro-plus'),
  '/evn-dashboard': toMembership('plenivo-pro-plus'),
  '/tressary/perennis-membership': toMembership('plenivo-pro-plus'),

  // Hair care is sold on the website alone.
  '/shop/hair-care': HOME,
  '/shop/bundles/color-care-bundle': HOME,
  '/product/shampoo-and-conditioner': HOME,
  '/product/nourishing-color-enhancing-conditioner': HOME,
  '/product/nourishing-color-enhancing-shampoo': HOME,
  '/product/shampoo-conditioner-towel-bundle': HOME,
  '/product/color-care-brunette': HOME,
  '/product/color-care-blonde': HOME,
  '/product/color-care-auburn': HOME,
  '/product/ultimate-hair-care': HOME,
};

/** One-time links sign in whoever isn't; any other link to the sign-in page shows the form. */
function signInPath(url: string, isSignedIn: boolean) {
  if (isSignedIn) return undefined;
  // The query stays on the link, so the magicCode reaches the screen behind "signIn".
  return changeUrlPath(url, getQuery(url).view === 'loginWithMagicLink' ? 'signIn' : 'login');
}

/**
 * A rejected request is not caught here: handleDeepLink catches it, opens nothing and decides
 * whether to report it.
 */
async function bestColorMatchPath(url: string) {
  const { status, data } = await CustomerService.getBestColorMatch();
  if (status !== 200) return undefined;
  return changeUrlPath(url, data.code ? `product/${data.urlKey}` : 'quiz/advisor_v2');
}
