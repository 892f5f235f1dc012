/*
 * Opens the app by links, as a signed-in customer, a newcomer and a guest, and checks which screen
 * each one reaches. Where it matters, the tests also check the address that remains, since a
 * reload starts from it. Links that need an account lead through the sign-in form first, and then
 * have to go on to the screen they asked for.
 */
import { site } from './controls';
import { bodiesOf, expect, fillInSignIn, openAs, screenOf, test } from './world';

test.describe('a customer follows', () => {
  test('a link to the bundles, and goes back to the tabs', async ({ page }) => {
    // The encoded part reads " + " once decoded, so the category is "Bundles + Sets". The short
    // link is replaced by this longer address, which the reload below then has to open by itself.
    const bundles = /\/shopping\/category\/Bundles%20%2B%20Sets$/;
    await openAs(page, 'plus', '/shop/bundles');
    await expect(page).toHaveURL(bundles);
    await page.reload();
    await page.getByTestId('header-back').click();
    await expect(page.getByRole('tab', { name: 'SHOP' })).toBeVisible();
  });

  test('a link to an appointment', async ({ page }) => {
    await openAs(page, 'plus', '/appointment?appointmentId=5');
    await expect(screenOf(page, 'AppointmentDetailsScreen')).toBeVisible();
    await expect(page).toHaveURL('/appointment?appointmentId=5&fromDeepLink=true');
  });

  test('a link that wants to run something', async ({ page }) => {
    await openAs(page, 'plus', '/payment-methods?onPaymentProfileSelected=x&selectedPaymentId=7');
    await expect(screenOf(page, 'PaymentMethodsScreen')).toBeVisible();
    // Both parameters have to be gone from the address: neither the callback's name nor the chosen
    // payment may come in by a link.
    await expect(page).toHaveURL('/payment-methods');
  });

  test('the link to their hair color, which opens the product that matches', async ({ page }) => {
    await openAs(page, 'plus', '/shop/hair-color');
    // The name may also stand in a screen that is hidden, so the first visible one counts.
    await expect(page.getByText('Chestnut Brown').filter({ visible: true }).first()).toBeVisible();
    await expect(page).toHaveURL(/\/product\//);
  });

  test('a link to a membership that she does not hold, which opens its offer', async ({ page }) => {
    await openAs(page, 'new', '/plenivo-pro-dashboard');
    await expect(site(page).getByRole('heading', { name: 'Plenivo Pro' })).toBeVisible();
  });

  // An answer without a match leads to the quiz, while a failed request leads to the dashboard.
  // Both are set before the link opens, because opening it sends the request.
  for (const { answer, opens, address } of [
    { answer: { body: {} }, opens: 'QuizScreen', address: '/quiz/advisor_v2' },
    { answer: { status: 500 }, opens: 'DASHBOARD', address: '/' },
  ])
    test(`the link to their hair color without a match, which opens ${opens}`, async ({ page, world }) => {
      await world.next({ path: '/getBestColorMatch', ...answer });
      await openAs(page, 'plus', '/shop/hair-color');
      await expect(screenOf(page, opens)).toBeVisible();
      await expect(page).toHaveURL(address);
    });
});

test.describe('a newcomer', () => {
  test.use({ isNewInstallation: true });

  for (const [address, route] of [
    ['/plenivo-color-plus', 'PlenivoColorPlusWebviewScreen'],
    ['/chromelles', 'ChromellesWebviewScreen'],
    ['/glintly-landing', 'ShopGlintlyWebviewScreen'],
    ['/tressary/service-packages', 'TRSPackagesWebviewScreen'],
  ] as const)
    test(`sees the page of a mail's link to ${address}, and her campaign is recorded`, async ({
      page,
      world,
    }) => {
      await page.goto(`${address}?utm_campaign=spring`);
      await expect(screenOf(page, route)).toBeVisible();
      // Compares the whole list: the campaign is sent once, with no other parameter.
      expect(await bodiesOf(world, '/applyUTMParamsToSession')).toEqual([{ utm_campaign: 'spring' }]);
    });

  test('has to sign in before she joins a membership', async ({ page }) => {
    await page.goto('/plenivo-color-plus');
    await site(page).getByRole('button', { name: 'Join now' }).click();
    await fillInSignIn(page, 'new');
    // Signing in finishes what "Join now" began: she lands in the bag without pressing it again.
    await expect(screenOf(page, 'ShoppingBagScreen')).toBeVisible();
  });

  test('is asked to sign in for an offer to customers, and goes on there', async ({ page }) => {
    await page.goto('/tressary/memberships/plenivo-pro-plus');
    await fillInSignIn(page);
    await expect(screenOf(page, 'PlenivoProPlusPurchaseScreen')).toBeVisible();
  });
});

test.describe('a guest', () => {
  test('has to sign in before the gift cards open', async ({ page }) => {
    await page.goto('/shopping/giftcard');
    await fillInSignIn(page);
    await expect(screenOf(page, 'GiftCardWebviewScreen')).toBeVisible();
    // The second look shows that the sign-in outlasts a reload, as the form isn't filled in again.
    await page.reload();
    await expect(screenOf(page, 'GiftCardWebviewScreen')).toBeVisible();
  });

  test('reads the blog in the browser', async ({ page, context }) => {
    // Listens before the visit, since the blog opens in a page of its own while the first one is
    // still loading.
    const opened = context.waitForEvent('page');
    await page.goto('/blog/some-post');
    await expect((await opened).getByRole('heading', { level: 1 })).toHaveText(
      'Five ways to keep your color',
    );
  });

  test('keeps the quiz after a reload', async ({ page }) => {
    await page.goto('/shop/hair-color');
    await expect(screenOf(page, 'QuizScreen')).toBeVisible();
    await page.reload();
    await expect(screenOf(page, 'QuizScreen')).toBeVisible();
  });
});
