import type { RequestListener } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Page } from '@playwright/test';
import { chromium } from '@playwright/test';

import { localBackend } from '../../backend/server/middleware';
import { webBuild } from '../../backend/server/webBuild';
import { testIds } from '../../src/components/testIds';
import { SEE_ALL_PRODUCTS_CATEGORY_SCREEN } from '../../src/navigation/routes';

const RUNS = 7;
const PRODUCTS = 300;
const PRODUCT_LIST = `[data-testid="${SEE_ALL_PRODUCTS_CATEGORY_SCREEN}"]`;

const [, , blankBuild] = process.argv;
const blankApp = await serve(webBuild(blankBuild!));
const app = await serve(localBackend(webBuild('dist')));
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });

// The first visits fill the servers' caches.
await start(blankApp);
await start(`${app}/shop`);
const runs: Awaited<ReturnType<typeof measure>>[] = [];
for (let run = 0; run < RUNS; run += 1) runs.push(await measure());
await browser.close();
print();
process.exit();

async function measure() {
  const blank = await start(blankApp);
  const shop = await start(`${app}/shop`);
  return { blank: blank.time, ...shop, tap: await tap(), frame: await scroll() };
}

/** How long a phone, whose processor is slow, takes to its first content. */
function start(address: string) {
  return onPage(async (page) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.goto(address, { waitUntil: 'commit' });
    return page.evaluate<{ time: number; scripts: number }>('bench.firstContent');
  });
}

/** From a tap on "SEE ALL" to the products of the category. */
function tap() {
  return onPage(async (page) => {
    // They come while the customer looks at the first one.
    const otherScreens = page.waitForEvent('requestfinished', (request) => /\/screens-/.test(request.url()));
    await page.goto(`${app}/shop`);
    await otherScreens;
    const answer = page.evaluate<number>(`bench.answerToTouch('${PRODUCT_LIST} [data-testid^="product-"]')`);
    await page.getByTestId(testIds.SHOP_SCREEN.onSeeAllButton).first().tap();
    return answer;
  });
}

function scroll() {
  return onPage(async (page) => {
    await page.route('**/getShopProducts*', async (route) => {
      const categories: Record<string, object[]> = await (await route.fetch()).json();
      const products = Object.values(categories).flat();
      const many = Array.from({ length: PRODUCTS }, (_, index) => products[index % products.length]);
      await route.fulfill({ json: { Everything: many } });
    });
    await page.goto(`${app}/shop`);
    await page.getByTestId(testIds.SHOP_SCREEN.onSeeAllButton).tap();
    await page.locator(PRODUCT_LIST).hover();
    const longest = page.evaluate<number>('bench.longestFrame()');
    for (let turn = 0; turn < 60; turn += 1) {
      await page.mouse.wheel(0, 500);
      await page.waitForTimeout(30);
    }
    await page.evaluate('bench.stopWatching()');
    return longest;
  });
}

/** A phone-sized page of a customer who knows the app, with an empty cache. */
async function onPage<Figure>(work: (page: Page) => Promise<Figure>) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true });
  await context.addInitScript({ path: 'scripts/bench/inPage.js' });
  await context.addInitScript(() => localStorage.setItem('isOnboardingDone', 'true'));
  const figure = await work(await context.newPage());
  await context.close();
  return figure;
}

async function serve(listener: RequestListener) {
  const server = createServer(listener);
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

function print() {
  const median = (figure: keyof (typeof runs)[number]) =>
    runs.map((run) => run[figure]).sort((one, other) => one - other)[Math.floor(RUNS / 2)]!;
  const line = (name: string, figure: string, limit = '') =>
    console.log(name.padEnd(46) + figure.padStart(10) + limit.padStart(10));
  const inMs = (time: number) => `${Math.round(time)} ms`;

  line(`\nMedians of ${RUNS} runs`, 'measured', 'at most');
  line('First content of a blank app', inMs(median('blank')));
  line('First content of the shop tab', inMs(median('time')), inMs(3 * median('blank')));
  line('JavaScript before it, compressed', `${Math.round(median('scripts') / 1000)} kB`, '550 kB');
  line('Answer to a tap', inMs(median('tap')), inMs(100));
  line(`Longest frame while scrolling ${PRODUCTS} products`, inMs(median('frame')), inMs(50));
}
