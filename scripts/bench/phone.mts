import { randomUUID } from 'node:crypto';
import type { RequestListener } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { CDPSession, Page } from '@playwright/test';
import { chromium } from '@playwright/test';

import { localBackend } from '../../backend/server/middleware';
import { webBuild } from '../../backend/server/webBuild';
import { IN_THE_CITY } from '../../tests/bagPage';
import { openAs } from '../../tests/world';

export async function serve(listener: RequestListener) {
  const server = createServer(listener);
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

const app = await serve(localBackend(webBuild('dist')));
export const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });

/** A phone-sized page with an empty cache and demo data of its own. */
export async function onPhone<Figure>(work: (page: Page, devTools: CDPSession) => Promise<Figure>) {
  const viewport = { width: 375, height: 812 };
  const context = await browser.newContext({ baseURL: app, viewport, hasTouch: true, ...IN_THE_CITY });
  await context.addCookies([{ name: 'x-world', value: randomUUID(), url: app }]);
  await context.addInitScript({ path: 'scripts/bench/inPage.js' });
  await context.addInitScript(() => localStorage.setItem('isOnboardingDone', 'true'));
  const page = await context.newPage();
  const figure = await work(page, await context.newCDPSession(page));
  await context.close();
  return figure;
}

/** Makes the processor that of a modest phone. */
export const slowDown = (devTools: CDPSession) =>
  devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

/** Waits until no loader is left and nothing more is being drawn. */
export async function settle(page: Page) {
  await page.evaluate('bench.atRest()');
  await page
    .locator('[role="progressbar"]:not([aria-valuenow]):visible')
    .first()
    .waitFor({ state: 'hidden' });
  await page.evaluate('bench.atRest()');
}

/** Opens an address for a demo customer, who then looks at it until the later screens have come. */
export async function openAndLook(page: Page, customer: string, address = '/') {
  const laterScreens = page.waitForEvent('requestfinished', (request) => /\/screens-/.test(request.url()));
  await openAs(page, customer, address);
  await laterScreens;
  await settle(page);
}

export const TABS = {
  HOME: '/',
  'VISIT US': '/tressary',
  MEMBERSHIP: '/dashboard/subscriptions',
  SHOP: '/shop',
  PROFILE: '/dashboard/account',
};

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
