import type { Locator, Page } from '@playwright/test';

/** A button in sight whose name holds this. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name }).filter({ visible: true });

/** A button in sight of just this name. */
export const exactButton = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Onto what lies beside a window. A tap just after that has opened counts as the second of a double one. */
export async function tapBeside(page: Page, x: number, y: number) {
  await page.waitForTimeout(500);
  await page.touchscreen.tap(x, y);
}

/** Leads from a screen to the one before. */
export const headerBack = (page: Page) => page.getByTestId('header-back').filter({ visible: true });

export const press = (page: Page, name: string) => exactButton(page, name).click();

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** The page of the website that a screen shows. */
export const site = (page: Page) => page.frameLocator('iframe');

export const toast = (page: Page) => page.getByTestId('toast-message');
