/*
 * Checks that a pull's `refreshing` goes back to false when the session is logged out while the
 * awaited request is still running.
 */
import { act, waitFor } from '@testing-library/react-native';

import { getCartItemsCount } from '@/data/requests/bag';
import { logout } from '@/data/requests/session';

import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useRefreshControls } from './useRefreshControls';

it('ends the refresh when the session ends under it', async () => {
  const { store } = await storeOf('plus');
  const { result } = renderScreenHook(() => useRefreshControls(getCartItemsCount), {
    store,
  });
  // `void` drops the promise, so `act` stays synchronous and the next line still sees the refresh
  // running.
  act(() => void result.current.onRefresh());
  expect(result.current.refreshing).toBe(true);
  await act(() => store.dispatch(logout()));
  await waitFor(() => expect(result.current.refreshing).toBe(false));
});
