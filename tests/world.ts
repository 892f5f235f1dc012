import { randomUUID } from 'node:crypto';

import type { Page, Route } from '@playwright/test';
import { test as base, expect } from '@playwright/test';

import type { LoggedCall } from '../backend/server/world';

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

/** A copy of the demo data that belongs to one test, and the hand that moves it. */
export interface World {
  /** Starts the data anew, with the clock at `now`. */
  reset: (now?: string) => Promise<void>;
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
      if (!isNewInstallation) {
        await context.addInitScript(() => localStorage.setItem('isOnboardingDone', 'true'));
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

/** Keeps the next call of an API path from the back end until the returned function is called. */
export async function holdBack(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const hold = (route: Route) => released.then(() => route.continue());
  await page.route(`**/api${path}*`, hold, { times: 1 });
  return release;
}

export async function signIn(page: Page, customer = 'plus', address = '/login') {
  await page.goto(address);
  await fillInSignIn(page, customer);
}

/** For a customer whom the app has led to sign-in. */
export async function fillInSignIn(page: Page, customer = 'plus') {
  await page.getByLabel('Email').fill(`${customer}@velmora.example`);
  await page.getByLabel('Password').fill('hair-color-1');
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
