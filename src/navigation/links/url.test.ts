/*
 * Checks the functions that take links apart and put them together, and the path lists built on
 * them, as plain calls without a store. Many cases come in pairs, because links of the website and
 * of the app's own scheme are treated differently: getUrlPath leaves the query out for the first
 * and keeps it for the second.
 */
import { isUrlHandledByApp, isUrlHandledByGuestMode, isUrlBlackListedByGuestMode } from './paths';
import {
  changeUrlPath,
  changeUrlToCustomScheme,
  getUrlPath,
  getUrlPathMatch,
  getWebsiteUrlFromSchemeUrl,
} from './url';

const WEB = 'https://www.velmora.example';

// The path keeps its letters as written, while the key is lowered: entirely for the website, but
// just in the first segment for the own scheme, so "Shop/Hair-Color" gives "/shop/Hair-Color". A
// foreign host gives undefined, not an empty path.
it.each([
  { url: WEB, path: '/', key: '/' },
  { url: 'velmora://', path: '/', key: '/' },
  { url: `${WEB}/Shop/Sale?utm_source=x#top`, path: '/Shop/Sale', key: '/shop/sale' },
  { url: 'velmora://shop/sale?utm_source=x', path: '/shop/sale?utm_source=x', key: '/shop/sale' },
  { url: 'velmora://SignIn?view=y', path: '/SignIn?view=y', key: '/signin' },
  { url: 'velmora://Shop/Hair-Color', path: '/Shop/Hair-Color', key: '/shop/Hair-Color' },
  { url: 'https://other.example/shop', path: undefined, key: undefined },
  { url: '', path: undefined, key: undefined },
])('takes $url apart', ({ url, path, key }) => {
  expect(getUrlPath(url)).toBe(path);
  expect(getUrlPathMatch(url)).toBe(key);
});

// The last row loses its query because the link was not brought to the app's own scheme first, as
// handleDeepLink does.
it.each([
  [changeUrlToCustomScheme(`${WEB}/shop/sale?utm_source=x`), 'velmora://shop/sale?utm_source=x'],
  [changeUrlToCustomScheme('velmora://shop/sale#x'), 'velmora://shop/sale#x'],
  [changeUrlToCustomScheme('mailto:a@b.example'), undefined],
  [changeUrlPath(`${WEB}/appointment?appointmentId=7#top`, 'login'), `${WEB}/login?appointmentId=7`],
  [
    changeUrlPath('velmora://shop/bundles?a=1', 'shopping/category/Bundles + Sets'),
    'velmora://shopping/category/Bundles + Sets?a=1',
  ],
  [getWebsiteUrlFromSchemeUrl('velmora://blog/post?x=1'), `${WEB}/blog/post?x=1`],
  [getWebsiteUrlFromSchemeUrl('http://velmora.example/blog/post?x=1'), `${WEB}/blog/post`],
])('puts %s together', (actual, expected) => expect(actual).toBe(expected));

// "/plenivo-plus" must match to its end, which works with "?a=1" because a website link's query is
// not part of the path compared.
it.each([
  { path: '/tressary', isForGuests: true },
  { path: '/tressary/location-specific', isForGuests: true },
  { path: '/tressary/booking', isForGuests: false },
  { path: '/tressary/memberships/plenivo-pro-plus', isForGuests: false },
  { path: '/tressary/service-packages', isForGuests: false },
  { path: '/plenivo-plus?a=1', isForGuests: true },
  { path: '/plenivo-plus/x', isForGuests: false },
  { path: '/signin', isForGuests: true },
  { path: '/shopping/giftcard', isForGuests: false },
])('opens $path to guests: $isForGuests', ({ path, isForGuests }) => {
  const url = WEB + path;
  expect(isUrlHandledByApp(url)).toBe(true);
  expect(isUrlHandledByGuestMode(url) && !isUrlBlackListedByGuestMode(url)).toBe(isForGuests);
});

// The path lists heed capitals, unlike the keys of the rewrites, so "/Shop/sale" is turned down
// before its row is looked up.
it.each(['/about-us', '/Shop/sale'])('leaves %s to the website', (path) => {
  expect(isUrlHandledByApp(WEB + path)).toBe(false);
});
