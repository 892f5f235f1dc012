import AsyncStorage from '@react-native-async-storage/async-storage';

import { MiscService } from '@/data/api/services';
import {
  generateGuestId,
  getForegroundData,
  getInitializationData,
  loginWithEmail,
  logout,
  updateSession,
} from '@/data/requests/session';
import { getFeatureFlags, getMediaObjects, setHideLocationPerm } from '@/data/requests/settings';
import { deviceStorage } from '@/platform/deviceStorage';
import { secureStore } from '@/platform/secureStore';

import { forgetDevice } from '../../../tests/forgetDevice';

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

beforeEach(forgetDevice);

it('brings the customer back, with the tokens kept apart from what can be read on the device', async () => {
  const first = await start();
  first.dispatch(generateGuestId());
  first.dispatch(signIn);
  await written();

  expect(await deviceStorage.getItem('root.session')).toContain('a@b.example');
  expect(await deviceStorage.getItem('root.session')).not.toContain('secret');
  const { session, guest } = (await start()).getState();
  expect(session).toMatchObject({
    user: { firstName: 'A' },
    info: { token: 'secret-token', refreshToken: 'secret-refresh' },
  });
  expect(guest).toEqual({ ...first.getState().guest, guestEmail: 'a@b.example' });
});

it('signs a customer out whose tokens are gone, and gives them to no later installation', async () => {
  const first = await start();
  first.dispatch(signIn);
  await written();
  await secureStore.removeItem('session-tokens');
  expect((await start()).getState().session.user).toBeNull();

  await AsyncStorage.clear();
  await secureStore.setItem('session-tokens', '{"token":"left over"}');
  expect((await start()).getState().session.info).toBeNull();
  expect(await secureStore.getItem('session-tokens')).toBeNull();
});

it('starts anew when the stored state is unreadable', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await deviceStorage.setItem('root.session', '{"user":');
  await secureStore.setItem('session-tokens', '{"token":');
  expect((await start()).getState().session.user).toBeNull();
});

it('writes no slice but those that have changed', async () => {
  const store = await start();
  store.dispatch(generateGuestId());
  await written();
  const write = jest.spyOn(deviceStorage, 'setItem');
  store.dispatch(setHideLocationPerm(true));
  store.dispatch(getMediaObjects.success({}));
  await written();
  expect(write.mock.calls.map(([key]) => key)).toEqual(['root.misc']);
});

describe('another tab', () => {
  async function openTabs() {
    const [one, other] = [configureStore(), configureStore()];
    await Promise.all([one.restored, other.restored]);
    const signInHere = async () => {
      one.store.dispatch(signIn);
      await written();
      await other.catchUp();
    };
    return { one, other, signInHere };
  }

  it('follows a sign-in, a renewal and a sign-out, and what it keeps is still there after the renewal', async () => {
    const { one, other, signInHere } = await openTabs();
    await signInHere();
    const session = () => other.store.getState().session;
    expect(session()).toMatchObject({ user: { firstName: 'A' }, info: { token: 'secret-token' } });

    other.store.dispatch(getInitializationData.success({ userData: { id: 5 } }));
    one.store.dispatch(updateSession({ token: 'new' }));
    await written();
    await other.catchUp();
    expect(session()).toMatchObject({ data: { id: 5 }, info: { token: 'new' } });

    one.store.dispatch(logout.success());
    await written();
    await other.catchUp();
    expect(session()).toMatchObject({ user: null, data: {}, info: null });
  });

  it('that has not noticed a sign-in yet takes nothing of it away', async () => {
    const { one, other } = await openTabs();
    one.store.dispatch(signIn);
    await written();
    other.store.dispatch(getForegroundData.success({ siteMessages: [] }));
    await written();
    expect((await start()).getState().session.info?.token).toBe('secret-token');
  });
});

it('keeps the session of a device that stores nothing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const refuse = jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('QuotaExceededError'));
  const { store, restored, catchUp } = configureStore();
  await restored;
  store.dispatch(signIn);
  await written();
  await catchUp();
  expect(store.getState().session.info?.token).toBe('secret-token');
  refuse.mockRestore();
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
  store.dispatch(getInitializationData.success({ userData: null, version: { forceUpdate: true } }));
  expect(store.getState().session.mustUpdate).toBe(true);
  store.dispatch(logout.success());
  expect(store.getState().session).toMatchObject({ data: {}, info: null });
});
