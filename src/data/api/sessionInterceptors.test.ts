import type { InternalAxiosRequestConfig } from 'axios';
import axios, { AxiosError } from 'axios';

import { loginWithEmail, logout, setIterableCampaignId } from '@/data/requests/session';
import { configureStore } from '@/data/store/configureStore';
import { lookForOthers } from '@/platform/otherTabs';
import { secureStore } from '@/platform/secureStore';

import { forgetDevice } from '../../../tests/forgetDevice';

import { installSessionInterceptors } from './sessionInterceptors';

jest.mock('@/platform/otherTabs', () => {
  const phone = jest.requireActual('@/platform/otherTabs');
  return { ...phone, lookForOthers: jest.fn(phone.lookForOthers) };
});

interface Reply {
  status?: number;
  data?: unknown;
}

const signIn = (token: string) =>
  loginWithEmail.success({
    email: 'a@b.example',
    credentials: { token, refresh_token: `refresh-of-${token}` },
    customer: { email: 'a@b.example', firstName: 'A', lastName: 'B', isDataCompleted: true },
  });

/** A client whose server is the test: `reply` answers every request that goes out. */
async function setUp(reply: (path: string, token: string | undefined, body: any) => Reply | Promise<Reply>) {
  await forgetDevice();
  const { store, restored, catchUp } = configureStore();
  await restored;
  const sent: { path: string; token?: string; cookie?: string }[] = [];
  const client = axios.create({
    adapter: async (config: InternalAxiosRequestConfig) => {
      const [path, token] = [config.url!, config.headers.get('x-cust-auth')?.toString()];
      sent.push({ path, token, cookie: config.headers.get('Cookie')?.toString() });
      const { status = 200, data = {} } = await reply(path, token, config.data && JSON.parse(config.data));
      const response = { status, data, statusText: '', headers: {}, config };
      if (status === 200) return response;
      throw new AxiosError(`Request failed with status code ${status}`, undefined, config, null, response);
    },
  });
  installSessionInterceptors(store, client, catchUp);
  return { store, client, sent };
}

const isRefresh = (path: string) => path === '/refreshSessionToken';
const renewed = { data: { credentials: { token: 'new', refresh_token: 'refresh-of-new' } } };
const unlessNew = (token?: string) => (token === 'new' ? { data: 'content' } : { status: 401 });

it('renews an expired session once for all requests and sends each of them again', async () => {
  const { store, client, sent } = await setUp((path, token) =>
    isRefresh(path) ? renewed : unlessNew(token),
  );
  store.dispatch(signIn('old'));

  const answers = await Promise.all(['/a', '/b', '/c'].map((path) => client.get(path)));

  expect(answers.map(({ data }) => data)).toEqual(['content', 'content', 'content']);
  expect(sent.filter(({ path }) => isRefresh(path))).toEqual([{ path: '/refreshSessionToken' }]);
  expect(sent.filter(({ path }) => path === '/b').map(({ token }) => token)).toEqual(['old', 'new']);
  expect(store.getState().session.info).toEqual({
    token: 'new',
    refreshToken: 'refresh-of-new',
    email: 'a@b.example',
  });
});

it('does not renew again for a request that is refused after the renewal', async () => {
  let refuse = (_reply: Reply) => {};
  const { store, client, sent } = await setUp((path, token) => {
    if (isRefresh(path)) return renewed;
    if (path === '/slow' && token === 'old') return new Promise((resolve) => (refuse = resolve));
    return unlessNew(token);
  });
  store.dispatch(signIn('old'));
  const slow = client.get('/slow');
  await client.get('/a');
  refuse({ status: 401 });
  expect((await slow).data).toBe('content');
  expect(sent.filter(({ path }) => isRefresh(path))).toHaveLength(1);
});

it('ends a renewal only when the next tab can find the new tokens', async () => {
  const keep = secureStore.setItem;
  const slowly = jest.spyOn(secureStore, 'setItem').mockImplementation(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return keep(...entry);
  });
  let kept: string | null = null;
  const { store, client } = await setUp(async (path, token) => {
    if (isRefresh(path)) return renewed;
    kept = await secureStore.getItem('session-tokens');
    return unlessNew(token);
  });
  store.dispatch(signIn('old'));
  await client.get('/a');
  expect(kept).toContain('refresh-of-new');
  slowly.mockRestore();
});

it.each([400, 403, 404, 422])(
  'signs out when the refresh is refused with %i, and every request fails',
  async (refusal) => {
    const { store, client } = await setUp((path) => ({ status: isRefresh(path) ? refusal : 401 }));
    store.dispatch(signIn('old'));

    const failures = await Promise.allSettled([client.get('/a'), client.get('/b')]);

    expect(failures.map((failure) => (failure as PromiseRejectedResult).reason.response.status)).toEqual([
      refusal,
      401,
    ]);
    expect(store.getState().session).toMatchObject({ info: null });
  },
);

it.each([{ outage: undefined }, { outage: 408 }, { outage: 429 }, { outage: 503 }])(
  'stays signed in when the refresh is answered $outage, and tries again with the next request',
  async ({ outage }) => {
    let isOut = true;
    const { store, client } = await setUp((path, token) => {
      if (!isRefresh(path)) return unlessNew(token);
      if (!isOut) return renewed;
      if (outage) return { status: outage };
      throw new AxiosError('Network Error');
    });
    store.dispatch(signIn('old'));
    await expect(client.get('/a')).rejects.toThrow(outage ? String(outage) : 'Network Error');
    expect(store.getState().session.info?.token).toBe('old');

    isOut = false;
    expect((await client.get('/a')).data).toBe('content');
  },
);

it.each([
  ['before it asks', '/a', 0],
  ['while its own refresh is refused', '/refreshSessionToken', 0],
  ['then, though they show a moment later', '/refreshSessionToken', 200],
])('takes the tokens that another tab has got %s', async (_, moment, lateMs) => {
  const { lookForOthers: lookInBrowser } = jest.requireActual('@/platform/otherTabs.web');
  jest.mocked(lookForOthers).mockImplementationOnce(lookInBrowser);
  const renewElsewhere = () => secureStore.setItem('session-tokens', '{"token":"new","email":"a@b.example"}');
  const { store, client, sent } = await setUp(async (path, token) => {
    if (path === moment && lateMs) setTimeout(renewElsewhere, lateMs);
    else if (path === moment) await renewElsewhere();
    return isRefresh(path) ? { status: 401 } : unlessNew(token);
  });
  store.dispatch(signIn('old'));
  await new Promise(setImmediate);
  expect((await client.get('/a')).data).toBe('content');
  expect(sent.filter(({ path }) => isRefresh(path))).toHaveLength(moment === '/a' ? 0 : 1);
  expect(store.getState().session.info).toEqual({ token: 'new', email: 'a@b.example' });
});

it('refreshes neither for a guest nor twice for one request', async () => {
  const { store, client, sent } = await setUp((path) => (isRefresh(path) ? renewed : { status: 401 }));
  await expect(client.get('/guest')).rejects.toThrow('401');
  store.dispatch(signIn('old'));
  await expect(client.get('/refused')).rejects.toThrow('401');
  expect(sent.map(({ path }) => path)).toEqual(['/guest', '/refused', '/refreshSessionToken', '/refused']);
});

it.each<[string, Reply]>([
  ['an answered', renewed],
  ['a refused', { status: 401 }],
])('leaves the next customer alone after %s refresh of the one before', async (_, late) => {
  let answerRefresh = (_reply: Reply) => {};
  const { store, client, sent } = await setUp((path) =>
    isRefresh(path) ? new Promise((resolve) => (answerRefresh = resolve)) : { status: 401 },
  );
  store.dispatch(signIn('first'));
  const request = client.get('/a');
  await new Promise(setImmediate);

  store.dispatch(logout.success());
  store.dispatch(signIn('second'));
  answerRefresh(late);

  await expect(request).rejects.toThrow('401');
  expect(store.getState().session.info?.token).toBe('second');
  expect(sent.filter(({ path }) => path === '/a')).toHaveLength(1);
});

it('keeps an answer from whoever has signed in since it was asked for', async () => {
  let answer = (_reply: Reply) => {};
  const { store, client } = await setUp(() => new Promise((resolve) => (answer = resolve)));
  const request = client.get('/getCustomerOmniType');
  await new Promise(setImmediate);
  store.dispatch(signIn('next'));
  answer({ data: { omniType: 'guest' } });
  await expect(request).rejects.toThrow('signed in');
});

it('names the campaign that brought the customer, once', async () => {
  const { store, client, sent } = await setUp(() => ({}));
  store.dispatch(setIterableCampaignId(42));
  await client.get('/a');
  await client.get('/b', { headers: { Cookie: 'dig=1' } });
  expect(sent.map(({ cookie }) => cookie)).toEqual(['vq_iterableCampaignId=42', 'dig=1; campaignId=42']);
});
