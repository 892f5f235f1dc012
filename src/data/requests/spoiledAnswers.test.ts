/*
 * Checks that a 200 with an empty record or a web page for a body ends each listed request in an
 * error and leaves the stored cart alone. The cart is loaded before the interference is queued, so
 * that the spoiled answer is left for the request under test.
 */
import { storeOf } from '../../../tests/localStore';

import { addToCart, addToCartQuietly, getCart, removeFromCart } from './bag';
import { forgotPassword, getInitializationData } from './session';

const PORTAL = '<!doctype html><title>Welcome to our Wi-Fi</title>';
const MASK = { productId: 130, qty: 1, subscription: 0, cartType: 'active' };

it.each([
  ['/addToCart', {}, addToCart(MASK)],
  ['/addToCart', PORTAL, addToCart(MASK)],
  ['/addToCart', {}, addToCartQuietly(MASK)],
  ['/removeItemFromCart', {}, removeFromCart({ index: 0 })],
  ['/getCart', {}, getCart()],
  ['/getCart', PORTAL, getCart()],
  ['/getInitializationData', {}, getInitializationData({ version: '1', os: 'ios', osVersion: '18' })],
  ['/forgotPassword', PORTAL, forgotPassword({ email: 'plus@velmora.example' })],
])('%s answered with 200 and %j has failed', async (path, body, request) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, world } = await storeOf('plus');
  await store.dispatch(getCart());
  const bag = store.getState().shop.cart;

  world.interferences.push({ path, query: [], timesLeft: 1, status: 200, body });
  expect(await store.dispatch(request)).toEqual({
    status: 'ERROR',
    error: expect.stringMatching(/something went wrong/i),
  });
  // Compared by reference: a cart written anew with the same content would fail too.
  expect(store.getState().shop.cart).toBe(bag);
});
