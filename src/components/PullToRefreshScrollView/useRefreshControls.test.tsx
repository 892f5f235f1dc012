import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { getCartItemsCount } from '@/data/requests/bag';
import { logout } from '@/data/requests/session';

import { storeOf } from '../../../tests/localStore';

import { useRefreshControls } from './useRefreshControls';

it('ends the refresh when the session ends under it', async () => {
  const { store } = await storeOf('plus');
  const { result } = renderHook(() => useRefreshControls(getCartItemsCount), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  act(() => void result.current.onRefresh());
  expect(result.current.refreshing).toBe(true);
  await act(() => store.dispatch(logout()));
  await waitFor(() => expect(result.current.refreshing).toBe(false));
});
