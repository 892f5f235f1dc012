/*
 * Checks the life of a session: how it begins, survives a reload, is renewed, is shared between
 * tabs and ends. The tests read two sources, the log of calls kept by the world, with status and
 * token, and the browser's localStorage. Several note the length of the log before an action and
 * then judge only the calls that came after it. Expiry and failures must be set in the world
 * before the page asks again.
 */
import type { Page } from '@playwright/test';

import type { LoggedCall } from '../backend/server/world';

import { expect, fillInSignIn, leaveAndReturn, openAs, signIn, test } from './world';

const openProfile = (page: Page) => page.getByRole('tab', { name: 'PROFILE' }).click();
/**
 * The slice is passed as an argument because the callback runs in the page. A missing entry or
 * slice gives an empty object, so that reading a field from it yields undefined and does not
 * throw.
 */
const stored = (page: Page, slice: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem('root') ?? '{}')[name] ?? {}, slice);
const order = (page: Page) => page.getByText('PLACED').filter({ visible: true }).first();
const token = ({ headers }: { headers: Record<string, string> }) => headers['x-cust-auth'];

test('starts as nobody and says which version runs on what', async ({ page, world }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
  const [call] = await world.calls('/getInitializationData');
  expect(call!.query).toEqual({ version: '1.0.0', os: 'android', osVersion: expect.any(String) });
  expect(token(call!)).toBeUndefined();
});

test('stays signed in over a reload, with one entry for the state and the tokens apart', async ({
  page,
  world,
}) => {
  await signIn(page);
  await openProfile(page);
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();
  const before = (await world.calls()).length;
  await page.reload();
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();

  // The first call after the reload must already carry the token, so the session has to be
  // restored before anything is asked. Calls to /events are left out of this.
  const [first] = (await world.calls()).slice(before).filter(({ path }) => path !== '/events');
  expect(token(first!)).toMatch(/^access-/);
  const entries = await page.evaluate(() => Object.entries({ ...localStorage }));
  // Any second key that starts with "root" would land in others and fail the test.
  const [state, ...others] = entries.filter(([key]) => key.startsWith('root'));
  expect(others).toEqual([]);
  expect(state![1]).toContain('plus@velmora.example');
  expect(state![1]).not.toMatch(/access-|refresh-/);
});

test('renews an expired session once, for all that was asked meanwhile', async ({ page, world }) => {
  await openAs(page);
  await openProfile(page);
  // Whatever the open app still asks would renew the session too.
  await page.goto('about:blank');
  await world.expire();
  // The two seconds leave time for further calls to be refused while the renewal is still running;
  // they must wait for it and not begin one of their own.
  await world.next({ path: '/refreshSessionToken', delayMs: 2000 });
  const before = (await world.calls()).length;
  await page.goto('/dashboard/account');
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();

  const since = async () => (await world.calls()).slice(before);
  const refused = async () => (await since()).filter(({ status }) => status === 401);
  // Path and query together identify a call, so that a refused one can be found again among those
  // answered.
  const named = ({ path, query }: LoggedCall) => `${path} ${JSON.stringify(query)}`;
  // Without this, the next check could pass on an empty list, before any call had been refused.
  await expect.poll(async () => (await refused()).length).toBeGreaterThan(3);
  // Each of them was sent again and answered.
  await expect
    .poll(async () => {
      const answered = (await since()).filter(({ status }) => status === 200).map(named);
      return (await refused()).map(named).filter((call) => !answered.includes(call));
    })
    .toEqual([]);
  expect((await since()).filter(({ path }) => path === '/refreshSessionToken')).toHaveLength(1);
});

test('asks for sign-in when the session cannot be renewed, and goes on where she was', async ({
  page,
  world,
}) => {
  await openAs(page, 'plus', '/dashboard/orders');
  await expect(order(page)).toBeVisible();
  // The id is read from the guest slice before and after the forced sign-in. It must stay the
  // same, although the session is replaced.
  const installation = async () => (await stored(page, 'guest')).id;
  const id = await installation();
  await page.goto('about:blank');
  await world.expire();
  await world.next({ path: '/refreshSessionToken', status: 401 });
  // Going back from the blank page loads the orders again, now with an expired session and a
  // refused renewal.
  await page.goBack();
  await fillInSignIn(page);
  await expect(order(page)).toBeVisible();
  expect(await installation()).toBe(id);
});

test('is one session in two tabs: begun, renewed and ended for both', async ({ page, context, world }) => {
  await page.goto('/');
  await openProfile(page);
  const other = await context.newPage();
  await signIn(other);
  // The first tab is not reloaded, so it must learn of the sign-in from the other one.
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();
  // Merely looking at the tab that was a guest's must take nothing away.
  await leaveAndReturn(page);
  await other.reload();
  await openProfile(other);

  await world.expire();
  // With a delay of one second, both tabs meet the expired session while one renewal is on its
  // way, and a single call must serve both.
  await world.next({ path: '/refreshSessionToken', delayMs: 1000 });
  for (const tab of [page, other]) await tab.getByRole('button', { name: 'ORDER HISTORY' }).click();
  for (const tab of [page, other]) await expect(order(tab)).toBeVisible();
  expect(await world.calls('/refreshSessionToken')).toHaveLength(1);

  await other.goBack();
  await other.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByLabel('Email')).toBeVisible();
});

test('leads each tab on from one sign-in to where that tab had asked for it', async ({ page, context }) => {
  await page.goto('/dashboard/orders');
  await expect(page.getByLabel('Email')).toBeVisible();
  const other = await context.newPage();
  await other.goto('/cart');
  await fillInSignIn(other);
  await expect(other).toHaveURL(/cart/);
  // The sign-in happens in the other tab only, yet this one must go on to the orders it had asked
  // for.
  await expect(order(page)).toBeVisible();
});

// The two cases are a refusal and an answer that takes a minute. In both, the sign-out has to show
// without waiting for the back end.
for (const failure of [{ status: 500 }, { delayMs: 60_000 }]) {
  test(`signs out at once while the back end answers ${JSON.stringify(failure)}`, async ({ page, world }) => {
    await openAs(page, 'subscriber');
    await openProfile(page);
    // The old token is kept from a logged call, so that later calls can be searched for it.
    const old = token((await world.calls('/getPaymentProfiles')).at(-1)!);
    await world.next({ path: '/logout', ...failure });
    await page.getByRole('button', { name: 'LOG OUT' }).click();
    await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
    await expect.poll(() => world.calls('/logout')).toHaveLength(1);
    // Everything after the logout call is examined, including what the reload asks, and none of it
    // may carry the old token.
    const since = (await world.calls()).findIndex(({ path }) => path === '/logout');

    await page.reload();
    await openProfile(page);
    await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
    expect((await world.calls()).slice(since + 1).filter((call) => token(call) === old)).toEqual([]);
    const device = await page.evaluate(() => JSON.stringify({ ...localStorage }));
    expect(device).not.toMatch(/access-|refresh-|Sophie|gateway_payment_id/);
  });
}

test('keeps the last flags until good ones arrive', async ({ page, world }) => {
  await world.next({ path: '/getSystemSettingsById?id=featureFlags', body: {} });
  // The listener is set before the page opens, as the flags may be answered during loading.
  const answer = page.waitForResponse('**/getSystemSettingsById?id=featureFlags');
  await page.goto('/');
  await answer;
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
  const flags = async () => (await stored(page, 'misc')).featureFlags;
  await expect.poll(flags).toEqual({});
  await leaveAndReturn(page);
  // Coming back to the page must fetch the flags again; the empty answer was meant for one call
  // only.
  await expect.poll(flags).toMatchObject({ isGlintlyEnabled: true });
});
