import { MiscService } from '@/data/api/services';
import { generateGuestId, getInitializationData, loginWithEmail, logout } from '@/data/requests/session';
import { getFeatureFlags } from '@/data/requests/settings';
import { deviceStorage } from '@/platform/deviceStorage';
import { secureStore } from '@/platform/secureStore';

import { configureStore } from './configureStore';

const signIn = loginWithEmail.success({
  email: 'a@b.example',
  credentials: { token: 'secret-token', refresh_token: 'secret-refresh' },
  customer: { email: 'a@b.example', firstName: 'A', lastName: 'B', isDataCompleted: true },
});
const written = () => new Promise((resolve) => setTimeout(resolve, 10));

async function start() {
  const { store, restored } = configureStore();
  await restored;
  return store;
}

beforeEach(async () => {
  await deviceStorage.removeItem('root');
  await secureStore.removeItem('session-tokens');
});

it('brings the customer back, with the tokens kept apart from what can be read on the device', async () => {
  const first = await start();
  first.dispatch(generateGuestId());
  first.dispatch(signIn);
  await written();

  expect(await deviceStorage.getItem('root')).not.toContain('secret');
  const { session, guest } = (await start()).getState();
  expect(session).toMatchObject({
    user: { firstName: 'A' },
    info: { token: 'secret-token', refreshToken: 'secret-refresh' },
    isGuestMode: false,
  });
  expect(guest).toEqual({ ...first.getState().guest, guestEmail: 'a@b.example' });
});

it('signs a customer out whose tokens are gone, and forgets tokens without a customer', async () => {
  const first = await start();
  first.dispatch(signIn);
  await written();
  await secureStore.removeItem('session-tokens');
  expect((await start()).getState().session).toMatchObject({ user: null, isGuestMode: true });

  await deviceStorage.removeItem('root');
  await secureStore.setItem('session-tokens', '{"token":"left over"}');
  expect((await start()).getState().session.info).toBeNull();
  expect(await secureStore.getItem('session-tokens')).toBeNull();
});

it('starts anew when the stored state is unreadable', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await deviceStorage.setItem('root', '{"session":');
  await secureStore.setItem('session-tokens', '{"token":');
  expect((await start()).getState().session.user).toBeNull();
});

it('fails a request whose answer the store can do nothing with', async () => {
  const store = await start();
  jest.spyOn(MiscService, 'getSystemSettingsById').mockResolvedValue({ data: null } as any);
  await store.dispatch(getFeatureFlags());
  expect(store.getState().statusReducer.GET_FEATURE_FLAGS).toEqual({
    status: 'ERROR',
    error: 'Something Went Wrong',
  });
});

it('keeps fields of the profile that start-up data bring, but nothing of the last customer', async () => {
  const store = await start();
  store.dispatch(signIn);
  store.dispatch(getInitializationData.success({ userData: { id: 5, formattedBirthday: '03/15/1990' } }));
  expect(store.getState().session.data.birthday).toBe('03/15/1990');
  store.dispatch(logout.success());
  expect(store.getState().session).toMatchObject({ data: {}, info: null, isGuestMode: true });
});
