/*
 * Checks the two directions between navigation state and browser address, and which parameters a
 * path may bring. `writeAddress` and `readAddress` have to agree, since a reload starts from what
 * was written. `resolvePath` is tested by itself with paths as links carry them, where much of the
 * query must be left out.
 */
import { pathTo } from '../routeTree';
import { routeWith } from '../routeWith';

import { readAddress, writeAddress } from './browserAddress';
import { resolvePath } from './resolvePath';

/**
 * Nests the route in its navigators the way `startAfresh` does.
 */
const stateOf = (name: string, params?: object) => ({ routes: [routeWith(pathTo(name), { params })] });

// A value in the path has its space written as `%20`, one in the query as `+`. The product without
// a `key` gets `-` in its place, and its `code` moves to the query. The magic code must not show
// in the address, nor a callback.
it.each([
  { name: 'DASHBOARD', params: { locationId: '12' }, address: '/' },
  { name: 'ShopScreen', params: undefined, address: '/shop' },
  {
    name: 'AllProductsCategoryScreen',
    params: { category: 'Bundles + Sets' },
    address: '/shopping/category/Bundles%20%2B%20Sets',
  },
  { name: 'PDPScreen', params: { code: 'brown 5N', variants: {} }, address: '/product/-?code=brown+5N' },
  {
    name: 'PaymentMethodsScreen',
    params: { selectedPaymentId: 7, onPaymentProfileSelected: () => {} },
    address: '/payment-methods',
  },
  { name: 'LoginWithLinkScreen', params: { magicCode: 'secret' }, address: '/signIn' },
  { name: 'TryHairColorScreen', params: { originalProductCode: 'x' }, address: '/' },
])('writes $address for $name', ({ name, params, address }) => {
  expect(writeAddress(stateOf(name, params))).toBe(address);
});

// `BOPISScreen` has no pattern, so the address comes from the first route of the main stack, the
// tabs, and the screen focused in them.
it('gives a screen without an address that of the tab below it', () => {
  const tabs = { name: 'TabNavigator', state: { routes: [{ name: 'ShopScreen' }] } };
  const main = { name: 'MainNormalStack', state: { routes: [tabs, { name: 'BOPISScreen' }] } };
  expect(writeAddress({ routes: [main] })).toBe('/shop');
});

// The slash and the percent sign would break the path if they weren't encoded, and `appointmentId`
// has to come back as a number, not as text.
it.each([
  ['AllProductsCategoryScreen', { category: 'Bundles + Sets / 50%' }],
  ['PDPScreen', { code: 'brown-5n' }],
  ['PDPScreen', { key: 'chestnut' }],
  ['AppointmentDetailsScreen', { appointmentId: 5, fromDeepLink: 'true' }],
])('finds %s again by the address it wrote', (name, params) => {
  const state = readAddress(writeAddress(stateOf(name, params)));
  expect(state).toMatchObject(stateOf(name, params));
});

/**
 * The `-` fills the place of a path value that is absent.
 */
const PLUS = 'plenivo-plus/-?fullUrl=';
const SUBSCRIPTION = 'dashboard/subscriptions/edit-subscription?';

// An empty result means that the path was recognised but the parameter dropped. A `fullUrl` needs
// https and exactly the expected host, and even then the one with `embedRedirect` is dropped. A
// `subscriptionId` of `7` becomes a number, while `7e3` is refused. Broken percent encoding must
// still give some text instead of throwing.
it.each([
  ['cart?onAddressSelected=x&a=1&urlKey=mask', { urlKey: 'mask' }],
  ['cart?urlKey=%E0%A4%A', { urlKey: expect.any(String) }],
  ['product/mask?fromRecommendations=false', { key: 'mask' }],
  ['product/mask?fromRecommendations=true&variants=1', { key: 'mask', fromRecommendations: true }],
  ['shopping/sale?code=X', { productType: 'sale' }],
  ['tressary/location-specific?url=https://evil.example', {}],
  [`${PLUS}https://www.velmora.example/plus?x=1`, { fullUrl: 'https://www.velmora.example/plus?x=1' }],
  [`${PLUS}https://www.velmora.example.evil.example/`, {}],
  [`${PLUS}https://www.velmora.example@evil.example/`, {}],
  [`${PLUS}http://www.velmora.example/`, {}],
  [
    `${PLUS}${encodeURIComponent('https://www.velmora.example/plenivo-plus?embed=true&embedRedirect=tel1555')}`,
    {},
  ],
  [
    `${SUBSCRIPTION}goBackScreen=ShopScreen&subscriptionId=7`,
    { goBackScreen: 'ShopScreen', subscriptionId: 7 },
  ],
  [`${SUBSCRIPTION}goBackScreen=CancelAppointmentConfirmationScreen`, {}],
  [`${SUBSCRIPTION}goBackScreen=__proto__&subscriptionId=7e3`, {}],
])('takes from "%s" %j', (path, parameters) => {
  // For an unknown path this would be undefined, which doesn't equal `{}`.
  expect(resolvePath(path)?.parameters).toEqual(parameters);
});
