import type { Page } from '@playwright/test';

import { exactButton } from './controls';
import { openAs } from './world';

export const button = (page: Page, name: string | RegExp) => exactButton(page, name).last();

export const answer = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

/** Two presses before the app can draw again. */
export const pressTwice = (page: Page, name: string | RegExp) =>
  button(page, name).evaluate((element: HTMLElement) => [element.click(), element.click()]);

/** Opens a row of the profile tab. */
export async function openFromProfile(page: Page, customer: string, row: string) {
  await openAs(page, customer, '/dashboard/account');
  await button(page, row).click();
}
