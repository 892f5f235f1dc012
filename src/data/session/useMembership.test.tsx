/*
 * Checks that the membership hook asks anew when the customer changes while it stays mounted. One
 * store goes from a new customer through a signed-out state to a customer with a Plus membership.
 */
import { act, waitFor } from '@testing-library/react-native';

import { loginWithEmail, logout } from '@/data/requests/session';

import { DEMO_PASSWORD } from '../../../backend/customers/persona';
import { storeOf } from '../../../tests/localStore';
import { renderScreenHook } from '../../../tests/renderScreen';

import { useMembership } from './useMembership';

it('knows the memberships of whoever signs in, also after a guest or another customer', async () => {
  const { store } = await storeOf('new');
  const { result } = renderScreenHook(useMembership, {
    store,
  });
  const expectPlus = (isPlus: boolean) =>
    waitFor(() => expect(result.current).toMatchObject({ isLoading: false, isPvmAvailable: isPlus }));
  const signIn = () =>
    act(() => store.dispatch(loginWithEmail({ email: 'plus@velmora.example', password: DEMO_PASSWORD })));

  // Both waits make sure that subscriptions are in the store before the customer changes, so the
  // hook has to cope with a request that already succeeded for somebody else.
  await waitFor(() => expect(store.getState().subscription.subscriptions).not.toBeNull());
  await act(() => store.dispatch(logout.success()));
  await waitFor(() => expect(store.getState().subscription.subscriptions).not.toBeNull());
  await signIn();
  await expectPlus(true);
});
