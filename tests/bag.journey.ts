/*
 * Checks the shopping bag from its header button to its total: quantities, removals,
 * auto-delivery, rewards, promo codes, pick-up, Plus and links that fill it. A test opens the app
 * as a customer with a suitable bag, finds rows with line and sums with amount, and compares the
 * recorded calls where a request must go out a certain number of times. Failures and held answers
 * are set up just before the press they are meant for. The sums build on one another within a
 * test, so the order of its steps matters.
 */
import { amount, IN_THE_CITY, line } from './bagPage';
import { exactButton, toast } from './controls';
import { bodiesOf, cutOff, expect, holdBack, openAs, screenOf, test } from './world';

test.use(IN_THE_CITY);

test('the bag in the header counts its items and reports where it was pressed', async ({ page, world }) => {
  // The number 3 has to come from count, since items is empty. The answer is given nine times
  // because the count may be asked for more than once.
  await world.next({ path: '/getCartItemsCount', body: { count: 3, items: [] }, times: 9 });
  await openAs(page);
  await page.getByTestId('shop-tab-button').click();
  // Several screens may have such a button in the page at once, and a click needs a single match,
  // so the visible one is picked.
  const bag = page.getByRole('button', { name: 'Shopping bag' }).filter({ visible: true });
  await expect(bag).toHaveText('3');
  await bag.click();

  const bagEvents = async () =>
    (await bodiesOf(world, '/events'))
      .filter(({ name }) => String(name).includes('bag'))
      // They are sent together, and either may arrive first.
      .sort((one, other) => (String(one.name) < String(other.name) ? -1 : 1));
  // The events go out after the press, so the record is read until it fits. The list must hold
  // just these two: a third event about the bag would fail it.
  await expect
    .poll(bagEvents)
    .toMatchObject([
      { name: 'Shop screen header - shopping bag clicked' },
      { name: 'Shopping bag header clicked', properties: { currentScreen: 'ShopScreen' } },
    ]);
});

test('quantities and removals change the sums, and a failed change is taken back', async ({
  page,
  world,
}) => {
  await openAs(page, 'plus', '/cart');
  const [kit, mask] = [line(page, 'chestnut-brown-5n'), line(page, 'silk-mask')];
  await expect(kit).toContainText(/Recurring.*33\.99/);
  await expect(mask).toContainText(/One Time.*20\.00/);
  await expect(page.getByLabel('Promo code GLOW5')).toContainText('-$5.00');
  await expect(amount(page, 'TAX')).toContainText('$3.92');
  // Recurring 33.99 plus one-time 20.00, less 5.00 for the code, plus 3.92 tax makes 52.91.
  await expect(amount(page, 'Total')).toContainText('$52.91');
  await expect(page.getByText('Add plenivo plus')).toBeHidden();

  const quantity = mask.getByLabel('Selected quantity');
  await cutOff(page, '/updateItemQtyFromCart');
  await quantity.selectOption({ label: '4' });
  await expect(page.getByText('Failed to edit quantity. Please try again.')).toBeVisible();
  await expect(quantity).toHaveAccessibleName('Selected quantity: 2');
  await quantity.selectOption({ label: '3' });
  // Three masks at 10.00 and the kit at 33.99 make 63.99, the sum before code and tax. Less 5.00
  // and plus 8 % tax on 58.99, which is 4.72, it comes to 63.71.
  await expect(amount(page, 'Total')).toHaveText('Total$63.99$63.71');

  await exactButton(mask, 'REMOVE').click();
  await expect(
    page.getByText('Are you sure you want to remove Silk Repair Mask from your purchase?'),
  ).toBeVisible();
  await exactButton(page, 'Cancel').click();

  // The first line goes while she is asked about the second, whose place moves.
  const release = await holdBack(page, '/removeItemFromCart');
  await exactButton(kit, 'REMOVE').click();
  await exactButton(page, 'Confirm').click();
  await expect(kit).toContainText('LOADING...');
  await exactButton(mask, 'REMOVE').click();
  release();
  // The answer for the kit must be in before the mask is confirmed, as that is what moves the mask
  // from place 1 to place 0.
  await expect(kit).toBeHidden();
  await exactButton(page, 'Confirm').click();
  await expect(page.getByText('YOUR BAG IS EMPTY')).toBeVisible();
  // Both calls say 0. A place remembered from when the question was opened would have sent 1 for
  // the mask, which by then no longer exists.
  expect(await bodiesOf(world, '/removeItemFromCart')).toEqual([{ index: 0 }, { index: 0 }]);
});

test('a line becomes an auto-delivery, and stays one when switching it off fails', async ({
  page,
  world,
}) => {
  await openAs(page, 'plus', '/cart');
  const mask = line(page, 'silk-mask');
  const radio = mask.getByRole('radio');
  await radio.click();
  await expect(mask.getByLabel('Delivery frequency')).toContainText(/One Time - \$10.*Every 4 weeks - \$9/);
  await mask.getByLabel('Delivery frequency').selectOption({ label: 'Every 8 weeks - $9' });
  // Two masks at the recurring price of $9. Turning the radio on and choosing the frequency
  // together make one call.
  await expect(mask).toContainText(/Recurring.*18\.00/);
  expect(await world.calls('/updateItemSubscription')).toHaveLength(1);

  await world.next({ path: '/updateItemSubscription', status: 500 });
  // Pressing the checked radio asks to switch the auto-delivery off. As that fails, it must be
  // checked again.
  await radio.click();
  await expect(page.getByText('Failed to change item subscription. Please try again.')).toBeVisible();
  await expect(radio).toBeChecked();
});

test('rewards and promo codes lower the total; a wrong code is forgotten by the next visit', async ({
  page,
}) => {
  await openAs(page, 'pro', '/cart?urlKey=sheerflare-kit');
  const rewards = page.getByRole('button', { name: 'Rewards Balance' });
  await expect(rewards).toContainText('$25.00APPLY');
  await rewards.click();
  await expect(amount(page, 'Credits')).toContainText('$25.00');
  // 55.55 less 25.00 of credits. Taking the credits back restores 55.55, from which the free
  // shipping later removes 6.95 to give 48.60.
  await expect(amount(page, 'Total')).toContainText('$30.55');
  await rewards.getByText('REMOVE').click();
  await expect(amount(page, 'Total')).toContainText('$55.55');
  await expect(amount(page, 'ESTIMATED SHIPPING')).toContainText('$6.95');

  await page.getByTestId('promo-code-input').fill('SHIPFREE');
  await page.getByTestId('apply-promo-button').click();
  await expect(page.getByText('Promo code was successfully added.')).toBeVisible();
  await expect(page.getByLabel('Promo code SHIPFREE')).toHaveText('SHIPFREEFree shipping');
  await expect(amount(page, 'ESTIMATED SHIPPING')).toContainText('FREE');
  await expect(page.getByTestId('promo-code-input')).toHaveValue('');

  await page.getByTestId('promo-code-input').fill('NOPE');
  await page.getByTestId('promo-code-input').press('Enter');
  await expect(page.getByText('Invalid promo code.')).toBeVisible();
  await expect(page.getByTestId('promo-code-input')).toHaveValue('NOPE');
  // Leaves the bag and comes back by the header: the accepted code still lowers the total, while
  // the message about the wrong one is gone.
  await page.getByTestId('header-back').click();
  await page.getByTestId('shop-tab-button').click();
  await page.getByRole('button', { name: 'Shopping bag' }).filter({ visible: true }).click();
  await expect(amount(page, 'Total')).toContainText('$48.60');
  await expect(page.getByText('Invalid promo code.')).toBeHidden();
});

test('an order is picked up at the nearest salon, or at one that she looks up', async ({ page, world }) => {
  await openAs(page, 'subscriber', '/cart');
  const pickUp = page.getByRole('radio', { name: 'In-Store Pickup' });
  const nearest = 'In-Store Pickup, Tressary Union Square (0.83 MI), 28 E 17th St, New York 10003';
  await expect(pickUp).toHaveAccessibleName(nearest);
  await pickUp.click();
  await expect(amount(page, 'Total')).toContainText('$19.44');
  await page.reload();
  await expect(pickUp).toBeChecked();

  await exactButton(page, 'SEE MORE LOCATIONS').click();
  const screen = screenOf(page, 'BOPISScreen');
  const search = async (zipCode: string) => {
    await screen.getByLabel('Search by zip code').fill(zipCode);
    await page.keyboard.press('Enter');
  };
  await search('1234');
  await expect(screen).toContainText('Invalid zip code.');
  await search('99999');
  await expect(screen).toContainText("NO RESULTS FOR: '99999'");
  await search('10003');
  await expect(screen.getByRole('radiogroup', { name: 'UNAVAILABLE' })).toContainText('Upper West Side');
  // Three searches but two calls, because 1234 is turned down before anything is asked.
  expect(await world.calls('/getBopisProductsAvailability')).toHaveLength(2);
  await exactButton(screen, 'VIEW HOURS').first().click();
  await expect(screen).toContainText('SundayCLOSED');

  const brooklyn = screen.getByRole('radio', { name: 'Brooklyn Heights' });
  await brooklyn.click();
  // The salon stays chosen after the failure, so she can confirm again without picking it anew.
  await world.next({ path: '/updateCartLocation', status: 500 });
  await exactButton(page, 'Confirm').click();
  await expect(toast(page)).toBeVisible();
  await expect(brooklyn).toBeChecked();

  const release = await holdBack(page, '/updateCartLocation');
  await exactButton(page, 'Confirm').dblclick();
  release();
  await expect(pickUp).toContainText('Brooklyn Heights');
  // The three calls are the first choice of pick-up, the failed confirmation and one for the
  // double click.
  expect(await world.calls('/updateCartLocation')).toHaveLength(3);
});

test('Plus is offered to who has none, added once, and counted in the total', async ({ page, world }) => {
  await openAs(page, 'subscriber', '/cart');
  await expect(page.getByText('Sophie, a gloss between two kits')).toBeVisible();
  await expect(page.getByText('Orders placed by 2 pm')).toBeHidden();
  const offer = page.getByRole('radio', { name: 'Add plenivo plus $29/Year' });
  const release = await holdBack(page, '/addToCart');
  await offer.dblclick();
  release();
  await expect(line(page, 'plenivo_plus')).toContainText('29.00/year');
  // 29.00 more than the 19.44 that the same customer pays in the pick-up test, so Plus is added at
  // its plain price.
  await expect(amount(page, 'Total')).toContainText('$48.44');
  await expect(offer).toBeHidden();
  expect(await world.calls('/addToCart')).toHaveLength(1);
  // Searching the whole record as text finds the event at any depth. match gives null while there
  // is none, which keeps the poll going, and a repeated event would make two matches.
  await expect
    .poll(async () => JSON.stringify(await world.calls('/events')).match(/Plenivo Plus added/g))
    .toHaveLength(1);
});

test('a link fills the bag once', async ({ page, world }) => {
  // The empty entry between the commas must be passed over without spoiling the products around
  // it.
  await openAs(page, 'new', '/cart?urlKey=silk-mask,,color-cape');
  await expect(line(page, 'color-cape')).toBeVisible();
  // The keys leave the address once they are used. If they stayed, the reload below would add the
  // products again and make a second call.
  await expect(page).toHaveURL(/\/cart$/);
  await page.reload();
  await expect(line(page, 'silk-mask')).toContainText('10.00');
  expect(await world.calls('/addMultipleToCart')).toHaveLength(1);

  await page.goto('/cart?urlKey=nothing');
  await expect(page.getByText('This product is not available.')).toBeVisible();
  await expect(line(page, 'silk-mask')).toBeVisible();
});

test('a Pro member is told what her upgrade costs', async ({ page }) => {
  await openAs(page, 'pro', '/cart?urlKey=trs_memb-trs_memb');
  await expect(screenOf(page, 'ShoppingBagScreen')).toContainText(
    /YOU ARE UPGRADING TO PRO\+.*\$75 every 4 weeks/,
  );
  await expect(line(page, 'trs_memb-trs_memb').getByText('75.00', { exact: true })).toBeVisible();
  await expect(page.getByText('Ship to Address')).toBeHidden();
});

test('gifts, fixed lines and notices show; a bag that failed to load is not called empty', async ({
  page,
  world,
}) => {
  // Fails one load, so the error screen shows first and the reload brings the real bag.
  await world.next({ path: '/getCart', status: 500 });
  await openAs(page, 'shopper', '/cart');
  await expect(page.getByTestId('error-screen')).toBeVisible();
  await page.reload();

  await expect(line(page, 'color-cape')).toContainText('FREE');
  await expect(line(page, 'color-cape')).not.toContainText(/REMOVE|Quantity/);
  await expect(line(page, 'extra-tube').getByRole('combobox')).toBeHidden();
  await expect(page.getByRole('radio', { name: 'In-Store Pickup' })).toBeDisabled();
  // The s flag lets the dots run across line breaks, and the pattern also fixes the order of the
  // notices.
  await expect(screenOf(page, 'ShoppingBagScreen')).toContainText(
    /not available at this time.*Your free color cape.*2 pm.*Gift card 7731.*Balance will be applied during checkout/s,
  );
  await expect(exactButton(page.getByTestId('payment-details-section'), 'remove')).toBeHidden();
});
