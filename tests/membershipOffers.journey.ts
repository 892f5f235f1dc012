/*
 * Follows the offers of a membership from where a customer meets them to the bag, the booking or
 * the way back. The Pro+ offer depends on the chosen salon, so its tests change the salon and then
 * look at the price and at what is sent. The Plus offer comes up after a colour kit goes into the
 * bag, and also has a page of the website, which leads on into the app's own screens. Counting the
 * requests to /addToCart shows that nothing is added twice or without her consent.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import * as booking from './bookingPage';
import { button, site, toast } from './controls';
import { dialog } from './membershipPage';
import { eventsLike, expect, openAs, screenOf, test } from './world';

test.use(IN_THE_CITY);

test.describe('Pro+', () => {
  const OFFER = '/tressary/memberships/plenivo-pro-plus';
  const offer = (page: Page) => screenOf(page, 'PlenivoProPlusPurchaseScreen');
  const proceed = (page: Page) => page.getByTestId('continue-with-membership');

  test('is cheaper at a new salon, and goes into the bag once', async ({ page, world }) => {
    await openAs(page, 'new', OFFER);
    await expect(offer(page)).toContainText('Union Square');
    // The whole text of the button is compared, so the price shows without a discount beside it.
    // That changes with the salon picked below.
    await expect(proceed(page)).toHaveText('CONTINUE WITH MEMBERSHIP$75 per month');

    await button(page, 'UPDATE').click();
    await button(page, /^SELECT/)
      .nth(2)
      .click();
    await expect(offer(page).getByText('$20 off', { exact: true })).toBeVisible();
    await expect(proceed(page).getByText('$95')).toHaveCSS('text-decoration-line', 'line-through');

    // A double click stands for an impatient customer. The bag is awaited first, and the list of
    // requests then has to hold exactly one, for the salon she changed to.
    await proceed(page).dblclick();
    await expect(screenOf(page, 'ShoppingBagScreen')).toContainText('Brooklyn Heights');
    expect(await world.calls('/addToCart')).toMatchObject([{ body: { productId: 711, locationId: 13 } }]);
  });

  test('asks first when the salon is far away, and names no price where there is none', async ({
    page,
    world,
  }) => {
    await openAs(page, 'new', OFFER);
    await button(page, 'UPDATE').click();
    await page.getByText(/South Florida/i).click();
    await button(page, /^SELECT/)
      .nth(3)
      .click();
    await expect(offer(page)).toContainText('Boca Raton');
    // This would pass at once on a screen that hasn't changed yet if it showed no price, so the
    // new salon's name is awaited first.
    await expect(offer(page)).not.toContainText('$');

    await proceed(page).click();
    await expect(dialog(page)).toContainText('YOUR PREFERRED TRESSARY IS OVER 100 MILES AWAY');
    // The question comes before the request: nothing may be in the bag until she presses CONTINUE
    // ANYWAYS.
    expect(await world.calls('/addToCart')).toEqual([]);
    await button(page, 'CONTINUE ANYWAYS').click();
    await expect(screenOf(page, 'ShoppingBagScreen')).toContainText('Boca Raton');
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});

test.describe('Pro+ with a roots booking', () => {
  test.use(booking.IN_NEW_YORK);

  // Each row pairs the button with the total and the requests it leads to. With the membership the
  // service costs $75.00 and one product is added; without it the total is $85.00, $10 more, and
  // the list of requests stays empty.
  for (const [choice, total, adds] of [
    ['CONTINUE WITH MEMBERSHIP', '$75.00', [{ body: { cartType: 'evn', productId: 711, locationId: 11 } }]],
    ['CONTINUE WITHOUT MEMBERSHIP', '$85.00', []],
  ] as const) {
    test(`leads to the review by ${choice}`, async ({ page, world }) => {
      await world.startAt(booking.SUNDAY_MORNING);
      await booking.openServices(page, 'new');
      await booking.reviewService(page, 'Roots Only');
      await expect(screenOf(page, 'PlenivoProPlusPurchase')).toContainText('Union Square');
      await expect(button(page, 'UPDATE')).toBeHidden();

      await button(page, choice).click();
      await expect(booking.flowOf(page)).toContainText(`Total amount${total}`);
      // The spread makes a plain array of the readonly one that "as const" gives. An empty one
      // demands that there was no request.
      expect(await world.calls('/addToCart')).toMatchObject([...adds]);
    });
  }
});

test.describe('Plus, after a colour kit', () => {
  const offer = (page: Page) => screenOf(page, 'PvPlusInterstialScreen');

  // Each test starts on the offer with the kit already sent to the bag, so one request to
  // /addToCart has been made by then.
  test.beforeEach(async ({ page }) => {
    await openAs(page, 'returning', '/product/chestnut-brown-5n');
    await button(page, /^BUY NOW/).click();
    await page.getByRole('radio', { name: 'One Time Order' }).click();
    await button(page, 'ADD TO BAG').click();
    await expect(offer(page)).toContainText(/\$29\/year.*No reward\$10 Every\s\$100 Spent/);
  });

  test('can be taken, also at the second try', async ({ page, world }) => {
    // Set after the kit was added, so the failure meets the membership's request and not the
    // kit's. The offer has to stay open for the second try.
    await world.next({ path: '/addToCart', status: 500 });
    await button(page, 'Continue with membership').click();
    await expect(toast(page)).toHaveText('Something went wrong');

    await button(page, 'Continue with membership').click();
    await expect(toast(page)).toHaveText('You have successfully added the Membership to the cart.');
    await expect(screenOf(page, 'CrossSellScreen')).toBeVisible();
  });

  test('can be left for later', async ({ page, world }) => {
    await button(page, 'Maybe later').click();
    await expect(screenOf(page, 'CrossSellScreen')).toBeVisible();
    // The one request is the kit's from beforeEach; a second would mean that the membership was
    // added although she declined.
    expect(await world.calls('/addToCart')).toHaveLength(1);
  });

  test('leads back to the purchase options', async ({ page }) => {
    await page.goBack();
    await expect(screenOf(page, 'PurchasePanelScreen')).toBeVisible();
  });
});

test.describe('the website’s page of a membership', () => {
  const landing = (page: Page) => screenOf(page, 'PlenivoMembershipsLandingScreen');

  test('is there again after it led to the offer, and ends in the bag', async ({ page }) => {
    await openAs(page, 'new', '/plenivo-plus');
    await site(page).getByText('Get Pro+ at your salon').click();
    await expect(screenOf(page, 'PlenivoProPlusPurchaseScreen')).toBeVisible();
    // Back from the offer, the page has to work again: "Join now" is pressed on it without opening
    // the link anew.
    await page.goBack();
    await site(page).getByText('Join now').click();
    await expect(screenOf(page, 'ShoppingBagScreen').getByTestId('plenivo_plus')).toBeVisible();
  });

  test('closes once for the chat, also during a campaign', async ({ page, world }) => {
    await openAs(page, 'new', '/plenivo-plus?utm_source=mail');
    await site(page).getByText('Chat with us').click();
    await expect(landing(page)).toBeHidden();
    // Polled, because the event may reach the back end later than the page closes.
    await expect.poll(() => eventsLike(world, /^Gladly Chat Widget Opened$/)).toHaveLength(1);
  });

  test('opens from a banner of the tab', async ({ page }) => {
    await openAs(page, 'subscriber');
    await page.getByRole('tab', { name: 'MEMBERSHIP' }).click();
    await screenOf(page, 'SubscriptionsScreen').getByRole('link', { name: 'Offer' }).first().click();
    await expect(site(page).getByRole('heading', { name: 'Plenivo Plus' })).toBeVisible();
  });
});
