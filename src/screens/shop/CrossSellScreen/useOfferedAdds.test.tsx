/*
 * Runs useOfferedAdds against a local store to check that two adds started together are followed
 * one by one: each id leaves pendingIds when its own add ends, not when the first one does.
 */
import { act, waitFor } from '@testing-library/react-native';

import { storeOf } from '../../../../tests/localStore';
import { renderScreenHook } from '../../../../tests/renderScreen';

import { useOfferedAdds } from './useOfferedAdds';

jest.mock('@/navigation/go', () => ({ go: jest.fn() }));

it('shows a product as being added until that very one is in the bag', async () => {
  const { store, world } = await storeOf('new');
  // The delay keeps both adds unfinished long enough for pendingIds to be seen with two ids.
  world.interferences.push({ path: '/addToCart', query: [], timesLeft: 2, delayMs: 300 });
  const { result } = renderScreenHook(() => useOfferedAdds([{ id: 130 }, { id: 140 }]), {
    store,
  });
  act(() => {
    result.current.addToBag(130);
    result.current.addToBag(140);
  });
  expect(result.current.pendingIds).toEqual([130, 140]);
  await waitFor(() => expect(store.getState().shop.cartItems).toEqual([130]));
  await waitFor(() => expect(result.current.pendingIds).toEqual([140]));
  await waitFor(() => expect(result.current.pendingIds).toEqual([]));
  expect(store.getState().shop.cartItems).toEqual([130, 140]);
  expect(result.current.isListProductAdded).toBe(true);
});
