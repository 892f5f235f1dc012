import { randomUUID } from 'node:crypto';

import type { BrowserContext, Page, Route } from '@playwright/test';
import { test as base, expect } from '@playwright/test';

import type { LoggedCall } from '../backend/server/world';

import { credentialsOf, keptOf } from './signedIn';

export { expect };

/** What the next calls of an API path get in place of their answer; see `/control/next`. */
interface NextCalls {
  path: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  times?: number;
  drop?: boolean;
}

interface VisitChanges {
  start?: string;
  timer?: { secondsLeft: number; isPaused?: boolean };
}

/** A copy of the demo data that belongs to one test, and the hand that moves it. */
export interface World {
  /** Starts the data anew, with the clock at `now`. */
  reset: (now?: string) => Promise<void>;
  /** As `reset`, and the browser's clock starts there too. Both go on running. It ends all sessions, so it comes first. */
  startAt: (now: string) => Promise<void>;
  /** Takes a salon visit to its next state, or changes only what is named; see `/control/appointment`. */
  moveVisit: (appointmentId: number, changes?: VisitChanges) => Promise<void>;
  next: (calls: NextCalls) => Promise<void>;
  expire: () => Promise<void>;
  /** The calls of an API path so far, or all of them. */
  calls: (path?: string) => Promise<LoggedCall[]>;
}

interface Device {
  /** Whether the app was just installed: the slides come first then. */
  isNewInstallation: boolean;
  /** What the browser was allowed before; an allowed thing is neither explained nor asked for. */
  allowed: string[];
}

export const test = base.extend<Device & { world: World }>({
  isNewInstallation: [false, { option: true }],
  allowed: [['notifications'], { option: true }],
  world: [
    async ({ page, context, baseURL, isNewInstallation, allowed }, use) => {
      await context.grantPermissions(allowed);
      if (allowed.includes('notifications')) {
        // Chromium's headless shell says "denied" here whatever it was allowed.
        await context.addInitScript(() =>
          Object.defineProperty(Notification, 'permission', { get: () => 'granted', configurable: true }),
        );
      }
      if (!isNewInstallation) {
        await context.addInitScript(
          () => window === window.top && localStorage.setItem('isOnboardingDone', 'true'),
        );
      }
      const name = randomUUID();
      await context.addCookies([{ name: 'x-world', value: name, url: baseURL! }]);
      const headers = { 'x-world': name };
      const post = async (call: string, data = {}) => {
        const response = await page.request.post(`/control/${call}`, { headers, data });
        expect(response.ok()).toBe(true);
      };
      await use({
        reset: (now) => post('reset', { now }),
        startAt: async (now) => {
          await post('reset', { now });
          await context.clock.install({ time: now });
        },
        moveVisit: (appointmentId, changes) => post('appointment', { appointmentId, ...changes }),
        next: (calls) => post('next', calls),
        expire: () => post('expire'),
        calls: async (path) => {
          const calls: LoggedCall[] = await (await page.request.get('/control/log', { headers })).json();
          return calls.filter((call) => !path || call.path === path);
        },
      });
    },
    { auto: true },
  ],
});

/** What the calls of an API path have sent so far. */
export const bodiesOf = async (world: World, path: string) =>
  (await world.calls(path)).map(({ body }) => body as Record<string, unknown>);

/** The names of the events reported so far that match. */
export const eventsLike = async (world: World, pattern: RegExp) =>
  (await bodiesOf(world, '/events')).map(({ name }) => String(name)).filter((name) => pattern.test(name));

/**
 * Meddles with the next request of an address, or with so many, and lets all others pass; the returned function ends it
 * early. The route itself stays: as soon as none is left, Playwright loses what is under way.
 */
export async function intercept(
  pages: Page | BrowserContext,
  address: string,
  meddle: (route: Route) => unknown,
  times = 1,
) {
  let left = times;
  await pages.route(address, (route) => (left-- > 0 ? meddle(route) : route.fallback()));
  return () => void (left = 0);
}

/** Keeps the next call of an API path, or of a page of the website, from the back end until the returned function is called. */
export async function holdBack(page: Page, path: string, root = '/api') {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await intercept(page, `**${root}${path}*`, (route) => released.then(() => route.continue()));
  return release;
}

/** The next call of an API path finds no network. */
export const cutOff = (page: Page, path: string) =>
  intercept(page, `**/api${path}*`, (route) => route.abort());

/** The next call of an API path is carried out, but its answer never arrives. */
export const loseAnswer = (page: Page, path: string) =>
  intercept(page, `**/api${path}*`, (route) => route.fetch().then(() => route.abort()));

/** All calls of an API path fail until the returned function is called. */
export const breakDown = (page: Page, path: string) =>
  intercept(page, `**/api${path}*`, (route) => route.fulfill({ status: 500 }), Infinity);

/** What the signed-in customer does on another device: the app knows nothing of it. */
export const changeElsewhere = async (page: Page, path: string, data: object) =>
  page.request.post(`/api${path}`, {
    headers: {
      'x-cust-auth': await page.evaluate(() => JSON.parse(localStorage['secure.session-tokens']).token),
    },
    data,
  });

/** Opens an address on a device that a demo customer signed in on earlier. */
export async function openAs(page: Page, customer = 'plus', address = '/') {
  const response = await page.request.post('/api/loginWithEmail', { data: credentialsOf(customer) });
  expect(response.ok()).toBe(true);
  await seedDevice(page, keptOf(await response.json()));
  await page.goto(address);
}

/** Writes the entries before the next start only: what the app stores afterwards, a sign-out say, outlasts a reload. */
function seedDevice(page: Page, entries: Record<string, object>) {
  return page.addInitScript(
    ([mark, seeds]) => {
      if (window !== window.top || localStorage.getItem(mark)) return;
      localStorage.setItem(mark, 'true');
      for (const [key, value] of Object.entries(seeds)) localStorage.setItem(key, JSON.stringify(value));
    },
    [`seeded-${randomUUID()}`, entries] as const,
  );
}

/** The screen of a route, while it is in sight. */
export const screenOf = (page: Page, route: string) =>
  page.getByTestId(`route-${route}`).filter({ visible: true });

/** Through the form: for journeys whose subject is signing in. All others use `openAs`. */
export async function signIn(page: Page, customer = 'plus', address = '/login') {
  await page.goto(address);
  await fillInSignIn(page, customer);
}

/** For a customer whom the app has led to sign-in. */
export async function fillInSignIn(page: Page, customer = 'plus') {
  const { email, password } = credentialsOf(customer);
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'LOG IN', exact: true }).click();
  await expect(page.getByLabel('Email')).toBeHidden();
}

export async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'LOG OUT' }).click();
  await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
}

/** What a phone does when the customer leaves the app and comes back. */
export async function leaveAndReturn(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}
