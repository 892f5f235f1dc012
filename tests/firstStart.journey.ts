import type { Page } from '@playwright/test';

import { tapBeside } from './controls';
import type { World } from './world';
import {
  bodiesOf,
  eventsLike,
  expect,
  fillInSignIn,
  leaveAndReturn,
  openAs,
  screenOf,
  signIn,
  test,
} from './world';

const reportedScreens = async (world: World) =>
  (await bodiesOf(world, '/events')).flatMap(({ call, name }) => (call === 'screen' ? name : []));

async function startAsGuest(page: Page) {
  await page.goto('/login');
  await page.getByRole('button', { name: 'CONTINUE AS A GUEST' }).click();
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
}

test.describe('a new installation', () => {
  test.use({ isNewInstallation: true });

  test('shows the slides once', async ({ page, world }) => {
    await page.goto('/');
    await expect(page.getByText('YOUR. BEST. HAIR COLOR. EVER.')).toBeVisible();
    await page.getByRole('button', { name: 'Get started' }).click();
    await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
    await expect.poll(() => eventsLike(world, /OnBoarding/)).toHaveLength(1);

    await page.reload();
    await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
    await expect(page.getByText('YOUR. BEST.')).toBeHidden();
  });

  test('has room for the first slide in a low window', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await page.goto('/');
    const title = (await page.getByText('YOUR. BEST.').boundingBox())!;
    const dots = (await page.getByTestId('slide-pagination').boundingBox())!;
    expect(title.y + title.height).toBeLessThanOrEqual(dots.y);
  });

  test('shows one slide at a time on a phone that starts sideways, and once it is turned', async ({
    page,
  }) => {
    const second = page.getByTestId('onboarding-slide2');
    await page.setViewportSize({ width: 812, height: 375 });
    await page.goto('/');
    await expect(page.getByText('YOUR. BEST.')).toBeVisible();
    await expect(second).not.toBeInViewport();
    await page.setViewportSize({ width: 375, height: 812 });
    await expect(second).not.toBeInViewport();
  });

  test('leads to sign-in with nothing to go back to', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Sign In' }).click();
    await expect(page.getByLabel('Email')).toBeVisible();
    await expect(page.getByText('YOUR. BEST.')).toBeHidden();
  });
});

test('asks for everything once at the start, and for what may have changed on return', async ({ page }) => {
  // As they leave the page: requests that are sent together arrive in any order.
  const sent: string[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    sent.push(`${pathname.replace('/api', '')} ${searchParams.get('id') ?? ''}`.trim());
  });
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
  const whatMayHaveChanged = [
    '/getSystemSettingsById thirdPartyPayments',
    '/getSystemSettingsById featureFlags',
    '/getForegroundData',
  ];
  const start = [
    '/getCustomerOmniType',
    '/getInitializationData',
    ...whatMayHaveChanged,
    '/getPaymentProfiles',
  ];
  const asked = () => sent.filter((path) => start.includes(path));
  await expect.poll(asked).toEqual(start);
  await leaveAndReturn(page);
  await expect.poll(asked).toEqual([...start, ...whatMayHaveChanged]);
});

test('reports each page once and asks for its personal content', async ({ page, world }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'HOME' })).toBeVisible();
  await page.getByRole('tab', { name: 'SHOP' }).click();
  await expect.poll(async () => (await world.calls('/chooseDYData')).length).toBe(2);

  await expect.poll(() => reportedScreens(world)).toEqual(['DASHBOARD', 'ShopScreen']);
  const [home, shop] = await bodiesOf(world, '/chooseDYData');
  expect(home).toMatchObject({
    locationScreenName: 'DASHBOARD',
    referrerScreenName: 'OnboardingSlidesScreen',
  });
  expect(shop).toMatchObject({
    selectors: ['Shop pencil banner', 'Shop screen recommended products', 'Shop screen banners'],
    referrerScreenName: 'DASHBOARD',
  });
});

/** Stands in for the system's question, which no test can answer, and counts how often it was asked. */
const watchQuestions = (page: Page) =>
  page.addInitScript(() => {
    const questions = ((window as any).questions = [] as string[]);
    Notification.requestPermission = async () => (questions.push('notifications'), 'denied');
    navigator.geolocation.getCurrentPosition = (_, refuse) => {
      questions.push('location');
      refuse?.({ code: 1, message: 'refused' } as GeolocationPositionError);
    };
    Object.defineProperty(Notification, 'permission', { get: () => 'default' });
    navigator.permissions.query = async () => ({ state: 'prompt' }) as PermissionStatus;
  });
const questions = (page: Page) => page.evaluate(() => (window as any).questions);

test.describe('after signing in', () => {
  test.use({ allowed: [] });

  const ways: [string, (page: Page) => Promise<void>][] = [
    ['the button', (page) => page.getByTestId('pnm-continue-button').click()],
    ['the cross', (page) => page.getByRole('button', { name: 'Continue' }).first().click()],
    ['a tap outside', (page) => tapBeside(page, 180, 60)],
  ];
  for (const [way, press] of ways) {
    test(`${way} leads to the system's question about notifications`, async ({ page }) => {
      await watchQuestions(page);
      await signIn(page);
      await expect(page.getByText("Don't want to miss a thing?")).toBeVisible();
      await press(page);
      await expect(page.getByText("Don't want to miss a thing?")).toBeHidden();
      expect(await questions(page)).toEqual(['notifications']);
    });
  }
});

test.describe('asked for notifications and the location together', () => {
  test.use({ allowed: [] });

  test('explains one after the other, and a refused location never again', async ({ page }) => {
    await watchQuestions(page);
    const askForBoth = async () => {
      await page.goto('/kit');
      await page.getByRole('tab', { name: 'Permissions' }).click();
      await page.getByRole('button', { name: 'Notifications and location' }).click();
    };
    const location = page.getByText('Find the perfect tressary');
    const notifications = page.getByText("Don't want to miss a thing?");
    const accept = () => page.getByTestId('pnm-continue-button').click();

    await askForBoth();
    await expect(notifications).toBeVisible();
    await expect(location).toBeHidden();
    await accept();
    await expect(location).toBeVisible();
    await expect(notifications).toBeHidden();
    await accept();
    await expect(page.getByText('PUSH_NOTIFICATIONS refused, GEOLOCATION refused')).toBeVisible();
    expect(await questions(page)).toEqual(['notifications', 'location']);

    await askForBoth();
    await accept();
    await expect(page.getByText('PUSH_NOTIFICATIONS refused')).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(await questions(page)).toEqual(['notifications']);
  });
});

for (const delayMs of [0, 3000])
  test(`leads a guest on to booking after signing in, the customer's type ${delayMs} ms away`, async ({
    page,
    world,
  }) => {
    await startAsGuest(page);
    await world.next({ path: '/getCustomerOmniType', delayMs, times: 9 });
    await page.goto('/tressary/booking');
    await fillInSignIn(page);
    await expect(page).toHaveURL(/\/tressary\/booking$/);
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(screenOf(page, 'DASHBOARD')).toBeVisible();

    await expect.poll(async () => (await world.calls('/getCustomerOmniType')).at(-1)!.status).toBe(200);
    await expect(screenOf(page, 'DASHBOARD')).toBeVisible();
    // The flow reports its first step too, before or after its route.
    const lastRoutes = async () =>
      (await reportedScreens(world)).filter((name) => name !== 'RegionSelectionScreen').slice(-2);
    await expect.poll(lastRoutes).toEqual(['BookingFlow', 'DASHBOARD']);
  });

test.describe('the chat on the product page', () => {
  const chat = (page: Page) => page.getByRole('button', { name: 'Chat button' }).filter({ visible: true });
  const openings = (world: World) => eventsLike(world, /^Gladly Chat Widget Opened$/);

  test.beforeEach(({ page }) => page.clock.setFixedTime('2026-03-04T12:00:00-07:00'));

  test('leads a guest to sign up', async ({ page, world }) => {
    await startAsGuest(page);
    await page.goto('/product/chestnut-brown-5n');
    await chat(page).click();
    await expect(page.getByRole('tab', { name: 'Sign Up', selected: true })).toBeVisible();
    expect(await openings(world)).toEqual([]);
  });

  test('opens for a customer', async ({ page, world }) => {
    await openAs(page, 'plus', '/product/chestnut-brown-5n');
    await chat(page).click();
    await expect(page.getByText('How can we help?')).toBeVisible();
    await expect.poll(() => openings(world)).toHaveLength(1);
  });

  test('is there where it is switched on for the system', async ({ page, world }) => {
    const body = { settings: { isGladlyEnabledIOS: true, isGladlyEnabledAndroid: false } };
    await world.next({ path: '/getSystemSettingsById?id=featureFlags', body, times: 9 });
    await page.goto('/product/chestnut-brown-5n?os=ios');
    await expect(chat(page)).toBeVisible();
    await page.goto('/product/chestnut-brown-5n');
    await expect(page.getByTestId('header-back')).toBeVisible();
    await expect(chat(page)).toBeHidden();
  });
});

test('holds back a version that the back end no longer supports', async ({ page, world }) => {
  await world.next({ path: '/getInitializationData', body: { version: { forceUpdate: true } }, times: 9 });
  await page.goto('/');
  const alert = page.getByText('Please update your Velmora App');
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(20, 20);
  await expect(alert).toBeVisible();
  await page.getByRole('button', { name: 'Go to the store' }).click();
  await expect(alert).toBeVisible();
});

test.describe('a disabled customer', () => {
  test.use({ allowed: [] });

  test('is signed out, whatever the back end answers, and asked for nothing', async ({ page, world }) => {
    await world.next({ path: '/logout', status: 500 });
    await signIn(page, 'disabled');
    await expect.poll(async () => (await world.calls('/logout')).length).toBe(1);
    await page.getByRole('tab', { name: 'PROFILE' }).click();
    await expect(page.getByRole('button', { name: 'SIGN IN' })).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
  });
});

test('works without the events server', async ({ page, world }) => {
  await world.next({ path: '/events', drop: true, times: 99 });
  await openAs(page);
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await expect(page.getByRole('button', { name: 'LOG OUT' })).toBeVisible();
});
