import type { Locator, Page } from '@playwright/test';

import { testIds } from '../../src/components/testIds';
import { ORDERS_SCREEN, SEE_ALL_PRODUCTS_CATEGORY_SCREEN } from '../../src/navigation/routes';
import { openAs, screenOf } from '../../tests/world';

import { onPhone, openAndLook, settle, slowDown, tab, TABS } from './phone.mjs';
import type { Road } from './roads.mjs';
import { aRound } from './roads.mjs';

/** The figures of one run, by what they were taken of. */
export type Figures = Record<string, number>;

/** It comes in one picture with the sections that the back end has composed for the customer. */
export const GREETING = 'Hi, ';
const MANY = 300;
/** A tap that comes sooner is the second of a double tap, which the app drops. */
const DOUBLE_TAP_MS = 400;

/** On a slow phone: when the text is first painted, and the bytes of script until then. */
export const firstContent = (text: string, open: (page: Page) => Promise<unknown>) =>
  onPhone(async (page, devTools) => {
    await page.addInitScript(`bench.watchFirstContent('${text}')`);
    await slowDown(devTools);
    await open(page);
    return page.evaluate<{ time: number; bytes: number }>('bench.firstContent');
  });

/** On a slow phone: from each tap of a road to the next picture. */
export const taps = (road: Road) =>
  onPhone(async (page, devTools): Promise<Figures> => {
    await openAndLook(page, 'new');
    await slowDown(devTools);
    const figures: Figures = {};
    for (const [name, control] of Object.entries(road(page))) {
      const before = await page.evaluate<number>('performance.now()');
      await control.tap();
      await Promise.all([settle(page), page.waitForTimeout(DOUBLE_TAP_MS)]);
      figures[name] = await page.evaluate<number>(`bench.slowestTouch(${before})`);
    }
    return figures;
  });

async function longestFrame(page: Page, move: () => Promise<void>) {
  await page.evaluate('bench.atRest()');
  await page.evaluate('bench.watchFrames()');
  await move();
  return page.evaluate<number>('bench.longestFrame');
}

async function scroll(list: Locator, { turns, by }: { turns: number; by: number }) {
  const page = list.page();
  await list.hover();
  return longestFrame(page, async () => {
    for (let turn = 0; turn < turns; turn += 1) {
      await page.mouse.wheel(0, by);
      await page.waitForTimeout(16);
    }
  });
}

const BRISKLY = { turns: 40, by: 500 };

const manyOf = (items: object[]) => Array.from({ length: MANY }, (_, index) => items[index % items.length]!);

/** While the customer scrolls briskly, and swipes from one salon to the next. */
export const frames = () =>
  onPhone(async (page): Promise<Figures> => {
    await page.route('**/getShopProducts*', async (route) => {
      const categories: Record<string, object[]> = await (await route.fetch()).json();
      await route.fulfill({ json: { Everything: manyOf(Object.values(categories).flat()) } });
    });
    await page.route('**/getOrders*', async (route) => {
      const orders = manyOf(await (await route.fetch()).json());
      await route.fulfill({ json: orders.map((order, index) => ({ ...order, id: index + 1 })) });
    });
    await openAs(page, 'plus');
    await page.getByText(GREETING).waitFor();
    // At once: the lower sections come and are drawn while she scrolls.
    const home = await scroll(page.locator('body'), { turns: 50, by: 80 });

    await tab(page, 'SHOP').click();
    await page.getByTestId(testIds.SHOP_SCREEN.onSeeAllButton).click();
    const products = await scroll(screenOf(page, SEE_ALL_PRODUCTS_CATEGORY_SCREEN), BRISKLY);
    await page.goBack();

    await tab(page, 'PROFILE').click();
    await page.getByTestId('ORDER HISTORY').click();
    await screenOf(page, ORDERS_SCREEN).getByText('SHIPPED').first().waitFor();
    const orders = await scroll(screenOf(page, ORDERS_SCREEN), BRISKLY);
    await page.goBack();

    await tab(page, 'HOME').click();
    await page
      .getByRole('button', { name: /^(TRESSARY .*|SELECT A STORE)$/ })
      .first()
      .click();
    await screenOf(page, 'TRSLocationsScreen').locator('canvas').waitFor();
    await settle(page);
    const map = await longestFrame(page, async () => {
      await page.mouse.move(320, 700);
      await page.mouse.down();
      await page.mouse.move(60, 700, { steps: 20 });
      await page.mouse.up();
      // The map glides on to the salon.
      await page.waitForTimeout(600);
    });
    return { [`${MANY} products`]: products, [`${MANY} orders`]: orders, 'home tab': home, map };
  });

/** A customer looks at a tab for so long, and late answers have the time to push things about. */
const LOOK_MS = 1000;

async function shiftOfOpening(page: Page) {
  await page.getByRole('tablist').waitFor();
  await settle(page);
  await page.waitForTimeout(LOOK_MS);
  return page.evaluate<number>('bench.takeShift()');
}

/** Of each tab, the worse of two ways to open it: by a tap, and as the first screen. */
export const shifts = () =>
  onPhone(async (page): Promise<Figures> => {
    const figures: Figures = {};
    await openAs(page, 'plus');
    for (const name of Object.keys(TABS)) {
      await tab(page, name).tap();
      figures[name] = await shiftOfOpening(page);
    }
    for (const [name, address] of Object.entries(TABS).slice(1)) {
      await page.goto(address);
      figures[name] = Math.max(figures[name]!, await shiftOfOpening(page));
    }
    return figures;
  });

/** The bytes that are still held after two rounds through the app, and after twenty. */
export const heap = () =>
  onPhone(async (page, devTools) => {
    async function heapAfter(rounds: number) {
      for (let round = 0; round < rounds; round += 1) {
        for (const control of Object.values(aRound(page))) await control.click();
      }
      await settle(page);
      await devTools.send('HeapProfiler.collectGarbage');
      return (await devTools.send('Runtime.getHeapUsage')).usedSize;
    }
    await openAndLook(page, 'new');
    return { early: await heapAfter(2), late: await heapAfter(18) };
  });
