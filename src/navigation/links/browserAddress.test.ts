import { pathTo } from '../routeTree';
import { routeWith } from '../routeWith';

import { readAddress, writeAddress } from './browserAddress';
import { resolvePath } from './resolvePath';

const stateOf = (name: string, params?: object) => ({ routes: [routeWith(pathTo(name), { params })] });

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
    address: '/payment-methods?selectedPaymentId=7',
  },
  { name: 'LoginWithLinkScreen', params: { magicCode: 'secret' }, address: '/signIn' },
  { name: 'TryHairColorScreen', params: { originalProductCode: 'x' }, address: '/' },
])('writes $address for $name', ({ name, params, address }) => {
  expect(writeAddress(stateOf(name, params))).toBe(address);
});

it('gives a screen without an address that of the tab below it', () => {
  const tabs = { name: 'TabNavigator', state: { routes: [{ name: 'ShopScreen' }] } };
  const main = { name: 'MainNormalStack', state: { routes: [tabs, { name: 'BOPISScreen' }] } };
  expect(writeAddress({ routes: [main] })).toBe('/shop');
});

it.each([
  ['AllProductsCategoryScreen', { category: 'Bundles + Sets / 50%' }],
  ['PDPScreen', { code: 'brown-5n' }],
  ['PDPScreen', { key: 'chestnut' }],
  ['AppointmentDetailsScreen', { appointmentId: '5', fromDeepLink: 'true' }],
])('finds %s again by the address it wrote', (name, params) => {
  const state = readAddress(writeAddress(stateOf(name, params)));
  expect(state).toMatchObject(stateOf(name, params));
});

it.each([
  { query: 'onAddressSelected=x&a=1', parameters: { a: '1' } },
  {
    query: 'fullUrl=https://www.velmora.example/plus?x=1',
    parameters: { fullUrl: 'https://www.velmora.example/plus?x=1' },
  },
  { query: 'fullUrl=https://www.velmora.example.evil.example/', parameters: {} },
  { query: 'fullUrl=http://www.velmora.example/', parameters: {} },
  { query: 'goBackScreen=ShopScreen', parameters: { goBackScreen: 'ShopScreen' } },
  { query: 'goBackScreen=__proto__', parameters: {} },
  { query: 'a=%E0%A4%A', parameters: { a: expect.any(String) } },
])('takes $parameters from "$query"', ({ query, parameters }) => {
  expect(resolvePath(`cart?${query}`)?.parameters).toEqual(parameters);
});
