import type { Page } from '@playwright/test';

import { expect, openAs, screenOf } from './world';

/** The sheet or modal on top. */
export const dialog = (page: Page) => page.getByRole('dialog').last();
export const details = (page: Page) => screenOf(page, 'SubscriptionScreen');

/** Memberships of the demo are billed next on 23 March, the yearly ones on 19 August. */
export const TODAY = '2031-03-07T15:00:00Z';

export async function openMembership(
  page: Page,
  customer: string,
  tier: 'plus' | 'color-plus' | 'pro' | 'pro-plus',
) {
  await openAs(page, customer, `/plenivo-${tier}-dashboard`);
  await expect(details(page).getByText('BILLING INFORMATION')).toBeVisible();
}

export async function pickCard(page: Page, text: string) {
  const picker = screenOf(page, 'PaymentMethodsScreen');
  await picker.getByText(text).click();
  await expect(picker).toBeHidden();
}
