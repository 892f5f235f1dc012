import type { Page } from '@playwright/test';

import { exactButton } from './controls';
import { expect, openAs, screenOf } from './world';

/** Sunday 20 December 2026, 08:00 in New York. */
export const SUNDAY_MORNING = '2026-12-20T13:00:00Z';
export const IN_NEW_YORK = { timezoneId: 'America/New_York' };

export const flowOf = (page: Page) => screenOf(page, 'BookingFlow');

export const dayOf = (page: Page, day: string) => page.getByRole('radio', { name: day });

export const expectStep = (page: Page, title: string) =>
  expect(exactButton(page, title)).toHaveAttribute('aria-current', 'step');

export async function chooseSalon(page: Page, salon = 'Union Square', region = 'New York') {
  await page.getByRole('button', { name: region }).first().click();
  await page.getByRole('group', { name: salon }).getByRole('button', { name: 'Select' }).click();
  await expect(page.getByRole('heading', { name: 'All Services' })).toBeVisible();
}

export const openService = (page: Page, service: string) =>
  page.getByRole('button', { name: `${service} |` }).click();

/** Opens a service, ticks what is named under it, and continues. */
export async function chooseService(page: Page, service: string, ...options: string[]) {
  await openService(page, service);
  for (const name of options) await page.getByRole('checkbox', { name }).check();
  await expect(exactButton(page, 'CONTINUE')).toContainText('CONTINUE');
  await exactButton(page, 'CONTINUE').click();
}

export async function chooseTime(page: Page, day = '23 December', time = '1:00 pm') {
  await dayOf(page, day).click();
  await page.getByRole('radio', { name: time, exact: true }).click();
}

/** The times of the chosen day. */
export const times = (page: Page) => page.getByRole('radio', { name: /^\d+:\d\d [ap]m$/ });

export const continueFromDate = (page: Page) => exactButton(page, /^CONTINUE \w{3}, /).click();

/** Returns once the flow's code has come, which is no part of the app's start. */
export async function openFlow(page: Page, customer: string, query = '') {
  await openAs(page, customer, `/tressary/booking${query}`);
  await page.getByTestId('BOOKING_FLOW').waitFor();
}

export async function openServices(page: Page, customer: string) {
  await openFlow(page, customer);
  await chooseSalon(page);
}

/** `new` at Union Square: All Over Color with Blowout. */
export async function openDates(page: Page) {
  await openServices(page, 'new');
  await chooseService(page, 'All Over Color', 'Blowout');
}

export async function openReview(page: Page, day?: string, time?: string) {
  await openDates(page);
  await chooseTime(page, day, time);
  await continueFromDate(page);
  await expect(page.getByText('Total amount')).toBeVisible();
}

/** From the services to the review. */
export async function reviewService(page: Page, service: string, ...options: string[]) {
  await chooseService(page, service, ...options);
  await chooseTime(page);
  await continueFromDate(page);
}

/** The same for a customer who joins Pro+ with this booking. */
export async function reviewRootsWithMembership(page: Page) {
  await openService(page, 'Roots Only');
  const membership = page.getByRole('checkbox', { name: '$75 every 4 weeks' });
  await membership.click();
  await expect(membership).toBeChecked();
  await exactButton(page, 'CONTINUE').click();
  await chooseTime(page);
  await continueFromDate(page);
}

export async function confirmBooking(page: Page, title = 'Confirm Booking') {
  await exactButton(page, title).click();
  await expect(screenOf(page, 'AppointmentConfirmation').getByTestId('details-section')).toBeVisible();
}

/** Opens what can be done with a visit. */
export async function openManage(page: Page) {
  await exactButton(page, 'manage').click();
  await expect(exactButton(page, 'Cancel Appointment')).toBeVisible();
}

export async function manage(page: Page, choice: string) {
  await openManage(page);
  await exactButton(page, choice).click();
}

/** The amount beside "Total amount". */
export const totalOf = (page: Page) => page.getByText('Total amount').locator('..');

/** From the date step to the review, at any free time. Roots lead whoever has no Pro+ past its offer. */
export async function continueWithAnyTime(page: Page, { isProPlusOffered = false } = {}) {
  await expectStep(page, 'Date');
  await times(page).last().click();
  await continueFromDate(page);
  if (isProPlusOffered) await exactButton(page, 'CONTINUE WITHOUT MEMBERSHIP').click();
  await expect(page.getByText('Total amount')).toBeVisible();
}
