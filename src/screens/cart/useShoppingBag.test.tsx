/*
 * Runs the bag's hooks together on one store over a simulated back end, and checks what is left
 * for the screen after failures and adds. openBag renders both hooks, collects the toasts and
 * waits until the first load has ended. Its refuse queues a single failed answer for a path, so it
 * has to be called before the request that is meant to fail.
 */
import { act, waitFor } from '@testing-library/react-native';
import { useEffect as mockEffect } from 'react';

import { ToastContext } from '@/components/Toast';

import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useAddToCart } from './useAddToCart';
import { useShoppingBag } from './useShoppingBag';

jest.mock('@/platform/location', () => ({ getCurrentPosition: async () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  // Stands in for the focus of a navigator: the effect runs at mount and again when its callback
  // changes. Jest lets a mock's factory use outer variables only if their names begin with "mock",
  // hence the import's alias.
  useFocusEffect: (effect: () => void) => mockEffect(effect, [effect]),
}));

async function openBag({ isFirstRefused = false } = {}) {
  const { store, world } = await storeOf('plus');
  const refuse = (path: string) =>
    world.interferences.push({
      path,
      query: [],
      timesLeft: 1,
      status: 500,
      body: { err: { code: 'BROKEN', message: 'No luck' } },
    });
  // Queued before the render, since the hook asks for the bag as soon as it mounts.
  if (isFirstRefused) refuse('/getCart');
  const toasts: string[] = [];
  const operations = {
    showToast: ({ message }: { message: string }) => toasts.push(message),
    hideToast() {},
  };
  const { result } = renderScreenHook(() => ({ ...useShoppingBag(), ...useAddToCart() }), {
    store,
    wrapper: ({ children }: React.PropsWithChildren) => (
      <ToastContext value={operations}>{children}</ToastContext>
    ),
  });
  await waitFor(() => expect(result.current.showLoader).toBe(false));
  const quantities = () => result.current.cart?.items?.map(({ qty }) => qty);
  return { result, refuse, toasts, quantities };
}

it('tells a bag that could not be loaded from an empty one, and keeps a loaded one', async () => {
  const { result, refuse, toasts, quantities } = await openBag({ isFirstRefused: true });
  expect(result.current).toMatchObject({ isCartError: true, getCartError: 'No luck' });

  await act(async () => result.current.fetchCart());
  await waitFor(() => expect(quantities()).toEqual([1, 2]));
  expect(result.current.isCartError).toBe(false);

  refuse('/getCart');
  await act(async () => result.current.onRefresh());
  // One toast is from the first load, the other from this refresh. The bag is loaded by now, so
  // the failure must not turn into an error page.
  await waitFor(() => expect(toasts).toEqual(['No luck', 'No luck']));
  expect(result.current).toMatchObject({ isCartError: false, refreshing: false });
  expect(quantities()).toEqual([1, 2]);
});

it('reports every quantity that could not be changed', async () => {
  const { result, refuse, toasts, quantities } = await openBag();
  const message = 'Failed to edit quantity. Please try again.';
  // The second round fails with the very same message and must still give a toast of its own, so
  // the first failure may not linger in the status.
  for (const reported of [[message], [message, message]]) {
    refuse('/updateItemQtyFromCart');
    await act(() => result.current.changeQuantity({ index: 0, qty: 4 }));
    expect(toasts).toEqual(reported);
  }
  expect(result.current.resetToDefaultValue).toBe(false);
  expect(quantities()).toEqual([1, 2]);
});

it.each([
  { cartType: 'active', expected: [1, 2, 1] },
  { cartType: 'membership', expected: [1, 2] },
])('follows an add to the bag "$cartType"', async ({ cartType, expected }) => {
  const { result, quantities } = await openBag();
  const { totals } = result.current.cart!;
  const addition = { productId: 170, qty: 1, subscription: 0, cartType };
  await act(async () => expect((await result.current.addToCartMutation(addition)).status).toBe('SUCCESS'));
  expect(quantities()).toEqual(expected);
  // Compares by identity: the add may change the lines, but must leave the totals object alone.
  expect(result.current.cart!.totals).toBe(totals);
});
