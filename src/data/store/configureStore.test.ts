import AsyncStorage from '@react-native-async-storage/async-storage';

import { MiscService } from '@/data/api/services';
import {
  generateGuestId,
  getForegroundData,
  getInitializationData,
  loginWithEmail,
  logout,
  setRedirectionUrl,
  updateSession,
  updateSignInType,
} from '@/data/requests/session';
import { getFeatureFlags, getMediaObjects, setHideLocationPerm } from '@/data/requests/settings';
import { visitPaymentFound, visitPaymentRefused, visitPaymentSent } from '@/data/requests/ticket';
import { deviceStorage } from '@/platform/deviceStorage';
import { onChangeElsewhere } from '@/platform/otherTabs';
import { secureStore } from '@/platform/secureStore';

import { forgetDevice } from '../../../tests/forgetDevice';

import { configureStore } from './configureStore';

jest.mock('@/platform/otherTabs', () => ({
  ...jest.requireActual('@/platform/otherTabs'),
  onChangeElsewhere: jest.fn(),
}));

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

  expect(await deviceStorage.getItem('root')).toContain('a@b.example');
  expect(await deviceStorage.getItem('root')).not.toContain('secret');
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

it('opens signed in what an earlier release has stored', async () => {
  const user = { email: 'a@b.example', firstName: 'A', lastName: 'B', isDataCompleted: true, id: 5 };
  const earlier = {
    address: { addresses: null, defaultAddress: null },
    tressary: { tressarys: {}, preferredLocation: { _id: 7 } },
    paymentProfiles: {},
    session: { user, data: { id: 5 }, redirectUrl: null, isGuestMode: false, mustUpdate: false },
    misc: { hideLocationPerm: true, featureFlags: {}, currentRouteName: 'HOME_SCREEN' },
    guest: { id: 'her-phone', guestEmail: 'a@b.example' },
  };
  await deviceStorage.setItem('root', JSON.stringify(earlier));
  await secureStore.setItem('session-tokens', '{"token":"secret-token","refreshToken":"secret-refresh"}');
  expect((await start()).getState()).toMatchObject({
    session: { user, info: { token: 'secret-token', refreshToken: 'secret-refresh' }, siteMessages: [] },
    tressary: { preferredLocation: { _id: 7 } },
    guest: earlier.guest,
    visitPayments: {},
  });
});

it.each<[string, () => unknown]>([
  ['locked', () => jest.spyOn(secureStore, 'getItem').mockRejectedValueOnce(new Error('locked'))],
  ['spoiled', () => secureStore.setItem('session-tokens', '{"token":')],
])('ends the session whose tokens are %s, and keeps all that is not hers', async (_, spoil) => {
  jest.spyOn(console, 'error').mockImplementation();
  const first = await start();
  first.dispatch(generateGuestId());
  first.dispatch(signIn);
  first.dispatch(visitPaymentSent({ appointmentId: 1, sentAt: 5 }));
  await written();
  const { guest, visitPayments } = first.getState();

  await spoil();
  const expected = { session: { user: null, info: null }, guest, visitPayments };
  const next = await start();
  expect(next.getState()).toMatchObject(expected);
  next.dispatch(setHideLocationPerm(true));
  await written();
  expect((await start()).getState()).toMatchObject(expected);
});

it('starts anew when the stored state is unreadable', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await deviceStorage.setItem('root', '{"session":');
  await secureStore.setItem('session-tokens', '{"token":"of nobody"}');
  const store = await start();
  expect(store.getState().session).toMatchObject({ user: null, info: null });
  store.dispatch(signIn);
  await written();
  expect((await start()).getState().session.user?.firstName).toBe('A');
});

it('writes nothing as long as all that it keeps stays the same', async () => {
  const store = await start();
  const write = jest.spyOn(deviceStorage, 'setItem');
  store.dispatch(getMediaObjects.success({}));
  await written();
  expect(write).not.toHaveBeenCalled();
  store.dispatch(setHideLocationPerm(true));
  await written();
  expect(write.mock.calls.map(([key]) => key)).toEqual(['root']);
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
    await written();
    // As a tab does that has read too early who is signed in.
    await deviceStorage.setItem('root', '{"session":{}}');
    one.store.dispatch(updateSession({ token: 'new' }));
    await written();
    await other.catchUp();
    expect(session()).toMatchObject({ data: { id: 5 }, info: { token: 'new' } });

    one.store.dispatch(logout.success());
    await written();
    await other.catchUp();
    expect(session()).toMatchObject({ user: null, data: {}, info: null });
  });

  it('stays where it is when a link has led to the sign-in', async () => {
    const { one, other, signInHere } = await openTabs();
    one.store.dispatch(setRedirectionUrl('velmora://cart'));
    await signInHere();
    expect(other.store.getState().session).toMatchObject({ user: { firstName: 'A' }, redirectUrl: null });
  });

  it('that signs out leaves nothing on the device of what others have learned of her', async () => {
    const { one, other, signInHere } = await openTabs();
    await signInHere();
    one.store.dispatch(updateSignInType('google'));
    await written();
    other.store.dispatch(logout.success());
    await written();
    expect(await deviceStorage.getItem('root')).not.toContain('google');
  });

  it('that has noticed nothing yet takes nothing away', async () => {
    const { one, other } = await openTabs();
    one.store.dispatch(signIn);
    for (const appointmentId of [1, 2]) one.store.dispatch(visitPaymentSent({ appointmentId, sentAt: 5 }));
    await written();
    other.store.dispatch(getForegroundData.success({ siteMessages: [] }));
    other.store.dispatch(visitPaymentSent({ appointmentId: 3, sentAt: 5 }));
    await written();
    one.store.dispatch(visitPaymentRefused(1));
    await written();
    const { session, visitPayments } = (await start()).getState();
    expect(session).toMatchObject({ user: { firstName: 'A' }, info: { token: 'secret-token' } });
    expect(visitPayments).toMatchObject({ 1: { isRefused: true }, 2: { sentAt: 5 }, 3: { sentAt: 5 } });
  });

  it('that reads too early what others have written loses neither a payment nor the session', async () => {
    const { one, other } = await openTabs();
    one.store.dispatch(setHideLocationPerm(true));
    await written();
    const early = await deviceStorage.getItem('root');
    one.store.dispatch(signIn);
    for (const appointmentId of [1, 2]) one.store.dispatch(visitPaymentSent({ appointmentId, sentAt: 5 }));
    await written();

    const read = jest
      .spyOn(deviceStorage, 'getItem')
      .mockImplementation(async (key) => (key === 'root' ? early : null));
    other.store.dispatch(setHideLocationPerm(false));
    other.store.dispatch(visitPaymentSent({ appointmentId: 3, sentAt: 5 }));
    await written();
    read.mockRestore();
    one.store.dispatch(visitPaymentFound(2));
    // Each write is told to the others, and one may lead to the next.
    for (let told = 0; told < 2; told += 1) {
      for (const [follow] of jest.mocked(onChangeElsewhere).mock.calls) follow();
      await written();
    }

    const payments = { 1: { isPaid: false }, 2: { isPaid: true }, 3: { isPaid: false } };
    expect(one.store.getState().visitPayments).toMatchObject(payments);
    expect(other.store.getState().visitPayments).toMatchObject(payments);
    expect((await start()).getState()).toMatchObject({
      session: { info: { token: 'secret-token' } },
      visitPayments: payments,
    });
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
