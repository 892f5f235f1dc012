/*
 * Steps that the payment tests share: typing a card, typing an address and confirming a removal.
 * enterCard ends by pressing Enter, while enterBillingAddress stops at an enabled button and
 * leaves saving to its caller.
 */
import type { Page } from '@playwright/test';

import { answer, button } from './accountPage';
import { expect } from './world';

export const MOVE = '/updatePaymentProfileForSubscriptions';

export async function enterCard(page: Page) {
  await page.getByTestId('card-number').fill('4111 1111 1111 1111');
  await page.getByTestId('card-expiration').fill('12/2040');
  await page.getByTestId('card-security-code').fill('123');
  await page.keyboard.press('Enter');
}

export async function enterBillingAddress(page: Page) {
  await page.getByTestId('first-name-input').fill('Wanda');
  await page.getByTestId('last-name-input').fill('Ellis');
  await page.getByTestId('zip-code-input').fill('94107');
  // The street is still missing, so saving has to be impossible until it is filled.
  await expect(page.getByTestId('save-card-button')).toBeDisabled();
  await page.getByTestId('street-1-input').fill('1 Harbor Way');
  await expect(page.getByTestId('save-card-button')).toBeEnabled();
}

export async function askToRemove(page: Page) {
  await button(page, 'REMOVE PAYMENT METHOD').click();
  await answer(page, 'Remove');
}
