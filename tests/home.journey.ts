import type { Page } from '@playwright/test';

import { expectStep } from './bookingPage';
import { button, tab } from './controls';
import { drag } from './drag';
import {
  cutOff,
  eventsLike,
  expect,
  fillInSignIn,
  holdBack,
  leaveAndReturn,
  openAs,
  screenOf,
  test,
} from './world';

const SECTIONS = '/getDashboardSections';
/** Friday 6 March 2026, 10:00 in New York. */
const FRIDAY = '2026-03-06T15:00:00Z';
test.use({ timezoneId: 'America/New_York' });

const home = (page: Page) => screenOf(page, 'DASHBOARD');

async function opens(page: Page, name: string | RegExp, route: string) {
  await button(page, name).first().click();
  await expect(screenOf(page, route)).toBeVisible();
  await page.goBack();
  await expect(tab(page, 'HOME')).toHaveAttribute('aria-selected', 'true');
}

test('a guest is welcomed and led to sign in, and then sees her own page', async ({ page, world }) => {
  await page.goto('/');
  await expect(home(page)).toContainText(/Welcome,Beautiful!.*Already have an account\?/);
  await expect(button(page, /store|Notifications|Get \$15/i)).toHaveCount(0);

  await button(page, 'CREATE ACCOUNT').click();
  await expect(tab(page, 'Sign Up')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await button(page, 'Book now').first().click();
  await fillInSignIn(page);
  await expect(home(page)).toContainText(/Hi, Paula.*PLUS MEMBER/);
  await expect(home(page)).not.toContainText('Already have an account?');

  // Nor does personalisation take her for the guest that it knows by now.
  const herPages = async () =>
    (await world.calls('/chooseDYData')).filter(({ headers }) => headers['x-cust-auth']);
  await expect.poll(async () => (await herPages())[0]?.body).toMatchObject({ dyid: '' });
});

test('the page opens in one piece, and nothing on it moves afterwards', async ({ page, world }) => {
  await page.addInitScript(() => {
    const shifts: string[] = [];
    Object.assign(window, { shifts });
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) shifts.push(JSON.stringify(entry));
    }).observe({ type: 'layout-shift', buffered: true });
  });
  const release = await holdBack(page, SECTIONS);
  await openAs(page, 'plus');
  await expect(page.getByText('Loading your homescreen')).toBeVisible();
  await expect.poll(async () => (await world.calls('/getForegroundData'))[0]?.status).toBe(200);
  release();

  await expect(home(page).getByRole('heading')).toHaveText([
    'Welcomeback',
    'Earn $10 for Every $100 You Spend',
    'Upcoming Appointments',
    'Upcoming Shipments',
    'Ready for a Refresh?',
    'Products You Might Like',
    'Your Color, Your Way',
    'Your Must-Haves',
    'Shop Bundles',
    'Virtual Try-On',
    "Hair Color How-to's",
    'Questions About Your Color?',
  ]);
  await expect(page.getByRole('img', { name: '$37.50' })).toContainText('37.50');
  await expect(page.getByRole('img', { name: '$62.50' })).toContainText('62.50');
  expect(await page.evaluate('shifts')).toEqual([]);
  expect(await world.calls(SECTIONS)).toMatchObject([{ query: { includesColorPlus: 'true' } }]);
});

test('the bar scrolls up with the banners and stays; each return shows another portrait', async ({
  page,
}) => {
  await openAs(page, 'plus');
  const chip = button(page, /^TRESSARY UNION SQUARE$/);
  const top = async () => (await chip.boundingBox())?.y;
  await expect.poll(top).toBe(83);

  const portrait = home(page).locator('img[src*="portraits"]');
  const first = await portrait.getAttribute('src');
  await leaveAndReturn(page);
  await expect(portrait).not.toHaveAttribute('src', first!);

  await page.getByText('Virtual Try-On', { exact: true }).scrollIntoViewIfNeeded();
  await expect.poll(top).toBe(8);
  await chip.click();
  await expect(screenOf(page, 'TRSLocationsScreen')).toBeVisible();
});

test('visits, shipments and memberships lead to their screens', async ({ page, world }) => {
  await world.startAt(FRIDAY);
  await openAs(page, 'subscriber');
  await expect(page.getByRole('group', { name: 'Shipments List' })).toContainText(
    /One Time Order.*processingORDER DETAILS.*Every 6 weeks.*Estimated Arrival Mar 07 - 12MANAGE/,
  );
  await expect(button(page, 'View Details')).toHaveCount(2);
  await opens(page, 'PREMIER MEMBER', 'SubscriptionScreen');
  await opens(page, 'View Details', 'AppointmentDetailsScreen');
  await opens(page, 'ORDER DETAILS', 'OrderDetailsScreen');
  await opens(page, 'MANAGE', 'SubscriptionScreen');
  await opens(page, 'Track order', 'TrackOrderWebViewScreen');
  await opens(page, 'Get $15', 'ReferralScreen');
  await button(page, 'View All').click();
  await expect(page).toHaveURL(/\/tressary$/);
});

test('a past visit is booked again in one tap, or with a choice among its options', async ({
  page,
  world,
}) => {
  await world.startAt(FRIDAY);
  await openAs(page, 'plus');
  await expect(home(page)).toContainText('Your last service was 4 weeks ago');
  await button(page, '75 MIN | $85').click();
  await expectStep(page, 'Date');
  await page.goto('/');
  await button(page, '2 options').click();
  await expectStep(page, 'Service');
});

test('products, bundles, try-on, tutorials and chat open', async ({ page }) => {
  await openAs(page, 'plus');
  await opens(page, 'Glass Gloss Caramel', 'PDPScreen');
  await opens(page, 'Color + Gloss Set', 'PDPScreen');
  for (const step of [1, 2]) {
    await button(page, `Step ${step}`).click();
    await expect(page.locator('video')).toHaveAttribute('src', new RegExp(`step=${step}`));
    await expect(page.locator('video')).toHaveJSProperty('paused', false);
    await button(page, 'Close').click();
    await expect(page.locator('video')).toHaveCount(0);
  }
  await button(page, 'Chat with a colorist').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goto('/');
  await button(page, 'Go to virtual try-on').click();
  await expect(screenOf(page, 'TryHairColorScreen')).toBeVisible();
});

test('campaigns shape the page, and hear of a tap on their products', async ({ page, world }) => {
  await openAs(page, 'campaign', '/shop');
  await tab(page, 'HOME').click();
  await expect(home(page)).toContainText(/a free gloss.*Hello,sunshine.*Your color, on repeat/);
  await opens(page, 'Velmora Gift Card', 'GiftCardWebviewScreen');
  await opens(page, 'Glintly Copper', 'PDPScreen');
  await expect
    .poll(() => world.calls('/engageDYData'))
    .toMatchObject([
      { body: { dyid: 'visitor-1191', engagements: [{ type: 'SLOT_CLICK', slotId: 'home-1' }] } },
    ]);
});

test('feedback outlasts a cut connection, is sent once, and ends the asking', async ({ page, world }) => {
  await openAs(page, 'reviewer');
  await button(page, 'I Didn’t Love It').click();
  const field = page.getByTestId('send-bad-review-button');
  await field.fill('Too dark');
  await cutOff(page, '/sendReview');
  await button(page, 'SUBMIT').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(field).toHaveValue('Too dark');
  expect(await world.calls('/setUserDidReviewTRS')).toEqual([]);

  await button(page, 'SUBMIT').dblclick();
  await expect(field).toBeHidden();
  await expect.poll(() => world.calls('/setUserDidReviewTRS')).toMatchObject([{ status: 200 }]);
  expect(await world.calls('/sendReview')).toMatchObject([
    { body: { feedback: 'Too dark', type: 'trs', trsCode: 'union-square' } },
  ]);
  await page.reload();
  await expect(page.getByText('Questions About Your Color?')).toBeAttached();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who loved her visit is taken to the review page of that salon', async ({ page, world }) => {
  await openAs(page, 'reviewer');
  await button(page, 'I Loved It!').click();
  const opened = page.waitForEvent('popup');
  await button(page, 'yes').click();
  await expect(await opened).toHaveURL(
    /\/velmora-tressary-union-square-7011\/review-us\?dashboard=1&write=1$/,
  );
  await expect((await opened).getByRole('heading').first()).toHaveText('How was Tressary Union Square?');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect.poll(() => eventsLike(world, /TRS Review Modal/)).toHaveLength(2);
});

test('a failure offers another try, and a pull keeps the sections while it asks', async ({ page, world }) => {
  await world.next({ path: SECTIONS, status: 500, times: 2 });
  await openAs(page, 'new');
  await expect(home(page)).toContainText('Oops, something went wrong');
  await button(page, 'Refresh').click();
  await expect(button(page, 'SELECT A STORE')).toBeVisible();

  const release = await holdBack(page, SECTIONS);
  await world.next({ path: SECTIONS, body: [] });
  await drag(page.getByText('Hi, Nora'), { y: 200 });
  await expect(button(page, 'Refresh')).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByTestId('quiz-section-view')).toBeVisible();
  release();
  await expect(home(page).getByRole('heading')).toHaveText(['Welcomeback']);
});

test('a card that can not pay is pointed out once', async ({ page }) => {
  await openAs(page, 'trouble');
  await expect(page.getByRole('alert')).toContainText('is using an invalid payment method.');
  await opens(page, 'TAP HERE TO RESOLVE', 'PaymentMethodsScreen');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a link opens self check-in once, and only for a salon', async ({ page, world }) => {
  await world.startAt(FRIDAY);
  const question = page.getByText('Ready for gorgeous hair color?');
  await openAs(page, 'plus', '/self-check-in?locationId=11');
  await expect(question).toBeVisible();
  await button(page, 'Close').first().click();
  await tab(page, 'SHOP').click();
  await tab(page, 'HOME').click();
  await expect(home(page)).toContainText('Hi, Paula');
  await expect(question).toBeHidden();

  for (const address of [page.url(), '/self-check-in?locationId=0', '/self-check-in?locationId=abc']) {
    await page.goto(address);
    await expect(page.getByText('Upcoming Shipments')).toBeAttached();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
});

test('the rewards balance is applied after a failure, and is asked about anew each time', async ({
  page,
  world,
}) => {
  await openAs(page, 'subscriber', '/kit');
  await tab(page, 'Home').click();
  await button(page, 'Apply rewards').click();
  await world.next({ path: '/setUseRewardsCreditsForRefillCart', status: 500 });
  await button(page, 'Confirm').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(page.getByText(/will be applied to your next shipment on \w{3} \d+\w\w$/)).toBeVisible();
  await button(page, 'Got it').click();
  await button(page, 'Apply rewards').click();
  await expect(page.getByText(/^Apply your rewards balance/)).toBeVisible();
});

test('keeps its buttons at the top of a page that was left while it scrolled', async ({ page }) => {
  await openAs(page, 'plus');
  const bag = button(home(page), 'Shopping bag');
  const top = async () => (await bag.boundingBox())!.y;
  await expect(page.getByText('Hi, ')).toBeVisible();
  await expect.poll(top).toBeGreaterThan(60);

  // Sooner than the page reports the end of its scrolling.
  await tab(page, 'SHOP').evaluate((shop: HTMLElement) =>
    document.addEventListener('scroll', () => setTimeout(() => shop.click()), { capture: true, once: true }),
  );
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 200);
  await expect(screenOf(page, 'ShopScreen').getByText('SEE ALL').nth(1)).toBeAttached();
  await tab(page, 'HOME').click();
  await expect(page.getByText('Hi, ')).toBeVisible();
  await expect.poll(top).toBeLessThan(20);
});

test('asks nothing again that the start has asked for it', async ({ page, world }) => {
  await openAs(page, 'plus');
  await expect(button(page, /^TRESSARY UNION SQUARE$/)).toBeVisible();
  await expect.poll(() => world.calls('/getShopProducts')).toHaveLength(1);
  for (const path of [SECTIONS, '/getSelectedTressary', '/getDashboardHeroImages'])
    expect(await world.calls(path), path).toHaveLength(1);
});
