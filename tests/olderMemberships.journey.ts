import { IN_THE_CITY } from './bagPage';
import { button, site, toast } from './controls';
import { details, dialog, openMembership, pickCard, TODAY } from './membershipPage';
import { cutOff, expect, holdBack, openAs, screenOf, test } from './world';

test.use(IN_THE_CITY);
test.beforeEach(({ world }) => world.startAt(TODAY));

test('a Plus member sees what she has earned and saved', async ({ page }) => {
  await openMembership(page, 'plus', 'plus');
  await expect(details(page)).toContainText('$25.00REWARDS BALANCE$45.00LIFETIME REWARDS$58.85TOTAL SAVINGS');
  for (const [opener, text] of [
    ['REWARDS BALANCE', 'Earn $10 for every $100 you spend.'],
    ['TOTAL SAVINGS', 'Buy more, save more$0.00Discount on Color Kits$18.00'],
    ['$62.50/$100', 'YOUR REWARDS'],
    ['Choose yours', 'Pick your free perk'],
  ] as const) {
    await button(page, opener).click();
    await expect(dialog(page)).toContainText(text);
    await button(page, /^Close$/).click();
  }
  await button(page, 'Shop now').first().click();
  await expect(page.getByRole('tab', { name: 'SHOP' })).toHaveAttribute('aria-selected', 'true');
});

test('she changes what pays it', async ({ page, world }) => {
  await openMembership(page, 'plus', 'plus');
  await world.next({ path: '/updateSubscription', status: 500 });
  await button(page, 'Update payment method').click();
  await pickCard(page, 'paula.lane@');
  await expect(toast(page)).toHaveText('Something went wrong');
  await expect(details(page)).toContainText('Visa 4242');

  const answer = await holdBack(page, '/updateSubscription');
  await button(page, 'Update payment method').click();
  await pickCard(page, 'paula.lane@');
  await expect(page.getByText('Updating subscription...')).toBeVisible();
  answer();
  await expect(toast(page)).toHaveText('Payment method has been updated.');
  await expect(details(page)).toContainText('paula.lane@velmora.example');
});

test('a Color+ member is told of her new address only once it is saved', async ({ page }) => {
  const moveToLarkinStreet = async () => {
    await button(page, 'CHANGE ADDRESS').click();
    await screenOf(page, 'AddressesScreen').getByText('2210 Larkin St').click();
    await button(page, 'Confirm').click();
  };
  await openMembership(page, 'colorplus', 'color-plus');
  await cutOff(page, '/updateSubscription');
  await moveToLarkinStreet();
  await expect(toast(page)).toContainText(/connection|network/i);
  await expect(details(page)).toContainText('48 Grove St');

  await moveToLarkinStreet();
  await expect(toast(page)).toHaveText('Shipping address has been updated.');
  await expect(details(page)).toContainText('2210 Larkin St');
});

test('she chooses another shade in the try-on', async ({ page, world }) => {
  const choose = async (shade: string) => {
    await button(details(page), /^change$/).click();
    await page.getByRole('radio', { name: shade }).click();
    await button(page, /choose.*shade/i).click();
    await expect(screenOf(page, 'TryHairColorScreen')).toBeHidden();
  };
  await page.context().grantPermissions(['camera']);
  await openMembership(page, 'colorplus', 'color-plus');
  await expect(details(page)).toContainText('YOUR COLORUmber Brown');
  await choose('Umber Brown');
  await choose('Espresso Brown');
  await expect(details(page)).toContainText('YOUR COLOREspresso Brown');
  expect(await world.calls('/updateSubscriptionColor')).toHaveLength(1);
});

test('she switches to Plus with one request, and stays after all', async ({ page, world }) => {
  await openMembership(page, 'colorplus', 'color-plus');
  await button(page, 'Change Membership').click();
  await expect(dialog(page)).not.toContainText('Cancel membership');
  const answer = await holdBack(page, '/downgradeColorPlus');
  await button(page, /^Switch to PLUS\s*\$29 yearly/).dblclick();
  answer();
  await expect(details(page)).toContainText('Valid until 8/19/2031');
  expect(await world.calls('/downgradeColorPlus')).toHaveLength(1);

  await button(page, 'keep my current membership').click();
  await button(page, 'STAY WITH COLOR+').click();
  await expect(details(page)).not.toContainText('Valid until');
});

test('but not when Apple Pay pays', async ({ page, world }) => {
  await openMembership(page, 'applecolorplus', 'color-plus');
  await button(page, 'Change Membership').click();
  await button(page, /^Switch to PLUS/).click();
  await expect(page.getByText('WANT TO UPDATE YOUR SUBSCRIPTION?')).toBeVisible();
  expect(await world.calls('/downgradeColorPlus')).toEqual([]);
});

test('a cancelled Color+ can only be reactivated', async ({ page }) => {
  await openMembership(page, 'excolorplus', 'color-plus');
  await expect(details(page)).toContainText(
    'Canceled February 23, 2031Perks + credits active until: Aug 19, 2031',
  );
  await expect(button(page, /^change$/)).toBeDisabled();
  await expect(button(page, 'Change Membership')).toBeHidden();

  await button(page, 'Reactivate subscription').click();
  await expect(toast(page)).toHaveText(
    'Successfully reactivated membership. Your card will not be charged until Aug 19, 2031.',
  );
  await expect(button(page, 'Change Membership')).toBeVisible();
});

test('a Pro member who moves up is welcomed once', async ({ page, world }) => {
  await openMembership(page, 'oldpro', 'pro');
  await expect(details(page)).toContainText('For an additional $40 every 4 weeks');
  const answer = await holdBack(page, '/addToCart');
  await button(page, 'SWITCH TO PRO+').dblclick();
  answer();
  await page.getByTestId('confirm-checkout-button').click();
  await button(page, 'CREDIT CARD').click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  expect(await world.calls('/addToCart')).toHaveLength(1);

  await expect(dialog(page)).toContainText('Welcome to Plenivo Pro+ Membership');
  await page.getByText('Get Started').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.reload();
  await expect(details(page)).toContainText('PLENIVO PRO PLUS MEMBERSHIP');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a record with next to nothing in it shows no made-up values', async ({ page, world }) => {
  const subscription = { id: 1, items: [{ product: { code: 'trs_memb-trs_memb' } }] };
  await world.next({
    path: '/getSubscriptionDetails',
    times: 9,
    body: { id: 1, type: 'subscriptionLegacy', subscription },
  });
  await openAs(page, 'new', '/plenivo-pro-plus-dashboard');
  await expect(screenOf(page, 'SubscriptionScreen')).toContainText(
    'PLENIVO PRO PLUS MEMBERSHIPNo payment method selected',
  );
  await button(page, 'PAUSE MEMBERSHIP').click();
  await expect(button(page, 'confirm pause')).toBeVisible();
  await expect(page.locator('body')).not.toContainText(/undefined|NaN|\{0\}|2031|will end on/);
});
