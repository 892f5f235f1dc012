/*
 * Runs handleDeepLink with links of the website and of the app's own scheme and compares the link
 * it gives back, or undefined when nothing is to open in the app. A case builds a store for a
 * customer, a guest or a newcomer, passes the link through, then looks at what was left behind:
 * the link kept in the session for after sign-in, the campaign, the calls to the browser and the
 * error reports. The spies and the session hook are shared by the tests, so they are emptied
 * before each one.
 */
import { CustomerService } from '@/data/api/services';
import { useSession } from '@/data/session/useSession';
import { configureStore } from '@/data/store/configureStore';
import { RESTORE } from '@/data/store/persistence';
import type { SessionState } from '@/data/store/slices/session';
import { session } from '@/data/store/slices/session';
import { Logger } from '@/platform/crashReporting';
import { openUrl } from '@/platform/openUrl';

import { AUTHENTICATION_SCREEN, LOGIN_WITH_LINK_SCREEN } from '../routes';

import { handleDeepLink } from './handleDeepLink';
import { LINK_SCREENS } from './linkScreens';
import { resolvePath } from './resolvePath';
import { withoutPrefix } from './url';

// Jest lifts this above the imports, so handleDeepLink already gets the mocked function when it
// loads.
jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn() }));

const WEB = 'https://www.velmora.example';
const CUSTOMER: Partial<SessionState> = {
  user: { email: 'a@b.example' },
  info: { token: 'token' },
};
const GUEST: Partial<SessionState> = { isGuestMode: true };
const NEWCOMER: Partial<SessionState> = {};

/**
 * Waits until the store has finished restoring before it dispatches a RESTORE of its own, so that
 * the two cannot come in the wrong order. Fields that a case doesn't name take the session's
 * initial values.
 */
async function storeOf(who: Partial<SessionState>) {
  const { store, restored } = configureStore();
  await restored;
  store.dispatch({ type: RESTORE, payload: { session: { ...session.initial, ...who } } });
  return store;
}

const report = jest.spyOn(Logger, 'captureException').mockReturnValue();
const applyCampaign = jest.spyOn(CustomerService, 'applyUTMParamsToSession').mockResolvedValue({} as any);
/**
 * Has no answer of its own: a test whose link reaches the color match queues one first.
 */
const getMatch = jest.spyOn(CustomerService, 'getBestColorMatch');
beforeEach(() => {
  // Forgets the recorded calls but keeps the return values set above, which the tests go on
  // relying on.
  jest.clearAllMocks();
  useSession.getState().clear();
});

// Only the first hyphen of a product type changes, so "a-b-c" becomes "a_b-c", while a category
// keeps its hyphens. The location "../../login" is encoded to stay one segment of the path. In the
// "from=/shopping/review" row the query looks like a path, yet must not set off a rewrite.
it.each([
  ['/', '/dashboard/welcome/0'],
  ['/product/ultimate-hair-care', '/dashboard/welcome/0'],
  ['/self-check-in?locationId=12', '/dashboard/welcome/12?locationId=12'],
  ['/self-check-in?locationId=../../login', '/dashboard/welcome/..%2F..%2Flogin?locationId=../../login'],
  ['/self-check-in', '/dashboard/welcome/0'],
  ['/appointment', '/appointment?fromDeepLink=true'],
  ['/appointment?appointmentId=5', '/appointment?appointmentId=5&fromDeepLink=true'],
  [
    '/plenivo-pro-dashboard?x=1',
    '/dashboard/subscriptions/edit-subscription?x=1&subscriptionCode=plenivo-pro&fromDeepLink=true',
  ],
  ['/plenivo-plus', '/plenivo-plus/Plenivo Plus'],
  ['/shop/bundles', '/shopping/category/Bundles + Sets'],
  ['/shop/root-touch-up', '/shopping/root_touch_up'],
  ['/shopping/root-touch-up', '/shopping/root_touch-up'],
  ['/shopping/a-b-c', '/shopping/a_b-c'],
  ['/shopping/category/Root-touch-up', '/shopping/category/Root-touch-up'],
  ['/shopping/giftcard?a=1', '/giftcard?a=1'],
  ['/product/gloss/reviews', '/product/review/gloss'],
  ['/product/review/gloss', '/product/review/gloss'],
  ['/product/gloss?from=/shopping/review', '/product/gloss?from=/shopping/review'],
  ['/signin?view=loginWithMagicLink&magicCode=1', undefined],
  ['/about-us', undefined],
])('opens %s as %s for a customer', async (link, target) => {
  expect(await handleDeepLink(WEB + link, await storeOf(CUSTOMER))).toBe(target && WEB + target);
});

/**
 * Left out of the next table: "signIn" has the key "/signin", whose rewrite opens nothing for
 * somebody who is signed in.
 */
const SIGN_IN: string[] = [AUTHENTICATION_SCREEN, LOGIN_WITH_LINK_SCREEN];

it.each(Object.entries(LINK_SCREENS).filter(([, name]) => !SIGN_IN.includes(name)))(
  'opens the address %s, which a browser shows on %s, there again',
  async (pattern, name) => {
    // The hyphen matters: "shopping/a-b" comes back as "shopping/a_b", which must still resolve to
    // the same screen.
    const address = pattern.replaceAll(/:\w+/g, 'a-b');
    const target = await handleDeepLink(`${WEB}/${address}`, await storeOf(CUSTOMER));
    expect(resolvePath(withoutPrefix(target)!)?.name).toBe(name);
  },
);

// isKept tells whether the link waits in the session until after sign-in. "/shopping/giftcard"
// begins like the open "/shop" but is blocked by name. "/signin" also ends at the login form,
// though by its rewrite, so nothing is kept.
it.each([
  { link: '/tressary/booking?a=1', target: '/login?a=1', isKept: true },
  { link: '/tressary/memberships/plenivo-pro-plus', target: '/login', isKept: true },
  { link: '/shopping/giftcard', target: '/login', isKept: true },
  { link: '/cart', target: '/login', isKept: true },
  { link: '/quiz/advisor_v2', target: '/login', isKept: true },
  { link: '/shop', target: '/shop', isKept: false },
  { link: '/signin?view=loginWithMagicLink', target: '/signIn?view=loginWithMagicLink', isKept: false },
  { link: '/signin', target: '/login', isKept: false },
  { link: '/about-us?code=secret', target: undefined, isKept: false },
])('leads a guest from $link to $target', async ({ link, target, isKept }) => {
  const store = await storeOf(GUEST);
  expect(await handleDeepLink(WEB + link, store)).toBe(target && WEB + target);
  expect(store.getState().session.redirectUrl).toBe(isKept ? `velmora:/${link}` : null);
});

// Somebody neither signed in nor in guest mode sees more than a guest: neither of the first two
// paths is on the guest list. Self check-in asks for sign-in before its rewrite runs, hence
// "/login" and not "/dashboard/welcome/12".
it.each([
  { link: '/plenivo-color-plus', target: '/plenivo-color-plus', isKept: false },
  { link: '/color-advisor', target: '/quiz/advisor_v2', isKept: false },
  { link: '/self-check-in?locationId=12', target: '/login?locationId=12', isKept: true },
])('leads a newcomer from $link to $target', async ({ link, target, isKept }) => {
  const store = await storeOf(NEWCOMER);
  expect(await handleDeepLink(WEB + link, store)).toBe(WEB + target);
  expect(store.getState().session.redirectUrl).toBe(isKept ? `velmora:/${link}` : null);
});

it.each(['velmora://blog/post?x=1', `${WEB}/reset-password?code=secret`])(
  'sends %s to the browser, whoever follows the link',
  async (link) => {
    expect(await handleDeepLink(link, await storeOf(GUEST))).toBeUndefined();
    // The query has to survive the way to the browser, or a password reset would arrive without
    // its code. The replacement leaves a website link as it is.
    expect(openUrl).toHaveBeenCalledWith(link.replace('velmora:/', WEB));
  },
);

// The code decides between product and quiz, but the product's address is made from urlKey. A 204
// counts as no answer, although it is no error either.
it.each([
  { answer: { status: 200, data: { code: 'brown', urlKey: 'chestnut' } }, target: `${WEB}/product/chestnut` },
  { answer: { status: 200, data: {} }, target: `${WEB}/quiz/advisor_v2` },
  { answer: { status: 204, data: {} }, target: undefined },
])('leads to the color that matches: $target', async ({ answer, target }) => {
  getMatch.mockResolvedValueOnce(answer as any);
  expect(await handleDeepLink(`${WEB}/shop/hair-color`, await storeOf(CUSTOMER))).toBe(target);
});

// The plus sign is read as a blank, and the empty utm_term is dropped rather than sent.
it('records a campaign before anything opens, also of links that open nothing', async () => {
  await handleDeepLink(`${WEB}/about-us?utm_source=spring+mail&utm_term=`, await storeOf(CUSTOMER));
  expect(applyCampaign).toHaveBeenCalledWith({ utm_source: 'spring mail' });
  expect(useSession.getState().utmParams).toEqual({ utm_source: 'spring mail' });
});

it.each([
  { message: 'Network Error', reports: 0 },
  { message: 'Request failed with status code 500', reports: 1 },
])('opens nothing after "$message"', async ({ message, reports }) => {
  // The failure comes before the campaign is stored and before the link is rewritten, so utmParams
  // stays null and even "/cart" doesn't open. Messages are compared whole: status 500 is not on
  // the quiet list and gets reported.
  applyCampaign.mockRejectedValueOnce(new Error(message));
  expect(await handleDeepLink(`${WEB}/cart?utm_source=x`, await storeOf(CUSTOMER))).toBeUndefined();
  expect(useSession.getState().utmParams).toBeNull();
  expect(report).toHaveBeenCalledTimes(reports);
});

it('reports what is no link of the app without the codes that it may carry', async () => {
  expect(
    await handleDeepLink('https://other.example/x?code=secret', await storeOf(CUSTOMER)),
  ).toBeUndefined();
  expect(report).toHaveBeenCalledTimes(1);
  // Turning the arguments into text includes the error's message, which names the link up to its
  // question mark.
  expect(String(report.mock.calls[0])).not.toContain('secret');
});
