/*
 * Covers the address book: adding, editing and deleting an address, and choosing one for a
 * subscription. The tests share fillIn for a complete valid address, and tell from world.calls
 * whether a press sent a request. Failures are queued before the press or load they are meant for.
 */
import type { Page } from '@playwright/test';

import { answer, button, openFromProfile, pressTwice } from './accountPage';
import { toast } from './controls';
import { expect, openAs, screenOf, test } from './world';

const field = (page: Page, label: string) => page.getByLabel(`${label} Field`);

async function fillIn(page: Page) {
  await field(page, 'First Name').fill('Nia');
  await field(page, 'Last Name').fill('Cole');
  await field(page, 'Street 1').fill('1 Harbor Way');
  await field(page, 'Zip Code').fill('94107');
  await field(page, 'Phone').fill('4155550100');
  // The city is never typed: it follows from zip code 94107. Waiting for it keeps a test from
  // pressing Save before it is there.
  await expect(field(page, 'City')).toHaveValue('San Francisco');
}

test('a new address is checked, kept over a failure and saved once', async ({ page, world }) => {
  await openFromProfile(page, 'new', 'ADDRESS BOOK');
  await button(page, 'ADD NEW ADDRESS').click();
  await button(page, 'Save').click();
  await expect(page.getByText('First name is required')).toBeVisible();
  // Seven fields complain at once, the first name among them.
  await expect(page.getByText(/is required$/)).toHaveCount(7);
  await field(page, 'Zip Code').fill('00012');
  // Leaving the field brings up the zip code error, without another press on Save.
  await field(page, 'Zip Code').blur();
  await expect(page.getByText('Invalid zip code.')).toBeVisible();
  expect(await world.calls('/addOrUpdateAddress')).toEqual([]);

  await fillIn(page);
  await world.next({ path: '/addOrUpdateAddress', status: 500 });
  await button(page, 'Save').click();
  await expect(toast(page)).toBeVisible();
  // The form survives the failure, with the phone number as the field has formatted it.
  await expect(field(page, 'Phone')).toHaveValue('(415) 555 0100');

  await pressTwice(page, 'Save');
  await expect(toast(page)).toHaveText('New address was added successfully.');
  await expect(screenOf(page, 'AddressesScreen').getByText('1 Harbor Way, San Francisco, CA')).toBeVisible();
  // The failed try and one success. The double press must not add a second address.
  expect((await world.calls('/addOrUpdateAddress')).map(({ status }) => status)).toEqual([500, 200]);
});

test('an address is edited, and deleted unless something ships there', async ({ page, world }) => {
  await openFromProfile(page, 'subscriber', 'ADDRESS BOOK');
  await button(page, /Grove St/).click();
  await expect(page.getByText('Addresses attached to active subscriptions cannot be removed.')).toBeVisible();
  // This address belongs to an active subscription, so the explanation stands in place of the
  // delete button. Editing it is still allowed.
  await expect(button(page, 'Delete Address')).toBeHidden();
  await field(page, 'First Name').fill('Sofia');
  await button(page, 'Save').click();
  await expect(toast(page)).toHaveText('Changes were successfully saved.');
  // The form has to be gone before the next address is pressed in the list beneath.
  await expect(screenOf(page, 'AddAddressScreen')).toBeHidden();
  await expect(button(page, /^Sofia Bell/)).toBeVisible();

  await button(page, /Larkin St/).click();
  await button(page, 'Delete Address').click();
  await answer(page, 'Cancel');
  // Cancelling the question sends nothing; only the second round deletes.
  expect(await world.calls('/removeAddress')).toEqual([]);
  await button(page, 'Delete Address').click();
  await answer(page, 'Delete');
  await expect(screenOf(page, 'AddAddressScreen')).toBeHidden();
  await expect(page.getByText(/Grove St/)).toBeVisible();
  await expect(page.getByText(/Larkin St/)).toBeHidden();
});

test("the browser's back button takes a question away with its screen", async ({ page, world }) => {
  await openFromProfile(page, 'subscriber', 'ADDRESS BOOK');
  // The second round shows that a question dismissed by going back can be asked again, and that
  // nothing of the first one lingers.
  for (let times = 0; times < 2; times += 1) {
    await button(page, /Larkin St/).click();
    await button(page, 'Delete Address').click();
    await expect(page.getByRole('alertdialog')).toBeVisible();
    await page.goBack();
    await expect(screenOf(page, 'AddAddressScreen')).toBeHidden();
    await expect(page.getByRole('alertdialog')).toBeHidden();
  }
  expect(await world.calls('/removeAddress')).toEqual([]);
});

test('a book that failed to load is not an empty book', async ({ page, world }) => {
  // Fails every load this test could cause, so that a repeated request can't fill the book after
  // all.
  await world.next({ path: '/getAddresses', status: 500, times: 99 });
  await openFromProfile(page, 'subscriber', 'ADDRESS BOOK');
  await expect(screenOf(page, 'AddressesScreen').getByText(/bad hair day/)).toBeVisible();
  // Hidden as well, since the page doesn't know what the book holds.
  await expect(button(page, 'ADD NEW ADDRESS')).toBeHidden();
});

test('the picker marks the present address and hands over a new one, once', async ({ page, world }) => {
  await openAs(page, 'colorplus', '/dashboard/subscriptions/edit-subscription?subscriptionId=10050');
  await page.getByTestId('address-module-change-address-button').click();
  // The picker starts from the subscription's present address.
  await expect(page.getByRole('radio', { name: /Grove St/ })).toBeChecked();
  await button(page, 'ADD NEW ADDRESS').click();
  await fillIn(page);
  await button(page, 'Save').click();
  // Saving leads back to the picker, where the new address can then be chosen.
  await expect(screenOf(page, 'AddAddressScreen')).toBeHidden();
  await page.getByRole('radio', { name: /Harbor Way/ }).click();
  await pressTwice(page, 'Confirm');
  await expect(screenOf(page, 'SubscriptionScreen').getByText(/Harbor Way/)).toBeVisible();
  // Two presses on Confirm, yet a single update of the subscription.
  expect(await world.calls('/updateSubscription')).toHaveLength(1);
});
