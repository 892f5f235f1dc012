/*
 * Checks how salons are found and chosen: on the map, by zip code, by position, in the list of
 * regions and on the kit page. The map tests begin with openMap, which leaves Union Square
 * current, and wait with expectCurrent until pin and card have settled. Failures and delays are
 * ordered from the world or through holdBack before the action that meets them. The counts of
 * calls then show that double clicks and retries sent no more than they should.
 */
import type { Page } from '@playwright/test';

import { toast } from './controls';
import { drag } from './drag';
import { bodiesOf, expect, holdBack, openAs, screenOf, test } from './world';

const IN_BOCA_RATON = {
  permissions: ['notifications', 'geolocation'],
  geolocation: { latitude: 26.36, longitude: -80.12 },
};
const OFFER = '/tressary/memberships/plenivo-pro-plus';
const GEOCODER = '**/maps/api/geocode/json*';

const map = (page: Page) => screenOf(page, 'TRSLocationsScreen');
const card = (page: Page, salon: string) => map(page).getByRole('group', { name: `Tressary ${salon}` });
const pin = (page: Page, salon: string) => map(page).getByRole('button', { name: `Show Tressary ${salon}` });
const zipField = (page: Page) => page.getByLabel('Enter a ZIP Code');

/** Where a pin's tip stands, seen from the middle of the map above the cards, and how large the pin is. */
async function standOf(page: Page, salon: string) {
  const ground = (await map(page).getByRole('group', { name: 'Map of the Tressarys' }).boundingBox())!;
  const { x, y, width, height } = (await pin(page, salon).getByTestId('map-pin').boundingBox())!;
  // The target point is the middle of the map without its lowest 300 pixels: on a map 900 high, a
  // tip at 300 gives y = 0. A pin of 36 pixels has scale 1, one of 54 has scale 1.5.
  return {
    x: x + width / 2 - ground.x - ground.width / 2,
    y: y + height - ground.y - (ground.height - 300) / 2,
    scale: height / 36,
  };
}

/**
 * closeTo allows a difference below half of 10 to the power of minus the precision. With -0.6 that
 * is 10^0.6 / 2, or about 2 pixels.
 */
const near = (pixels: number) => expect.closeTo(pixels, -0.6);

async function expectCurrent(page: Page, salon: string) {
  // The position is polled because map and pins may still be moving. The current pin must stand on
  // the target point at one and a half times the plain size.
  await expect
    .poll(() => standOf(page, salon))
    .toEqual({ x: near(0), y: near(0), scale: expect.closeTo(1.5) });
  await expect(card(page, salon)).toBeInViewport({ ratio: 1 });
}

async function openMap(page: Page) {
  await openAs(page, 'pro');
  await page.getByRole('button', { name: 'TRESSARY UNION SQUARE', exact: true }).click();
  await expectCurrent(page, 'Union Square');
}

async function search(page: Page, zip: string) {
  await zipField(page).fill(zip);
  await map(page).getByRole('button', { name: 'Search', exact: true }).click();
}

test('map, pins and cards travel together', async ({ page }) => {
  await openMap(page);
  await expect(card(page, 'Union Square')).toContainText('28 E 17th St, New York');

  await test.step('Manhattan lies between its rivers', async () => {
    // The callback runs in the browser and cannot see the constants or helpers of this file, so it
    // works out the target point again by itself.
    const isWater = await map(page)
      .locator('canvas')
      .evaluate((canvas: HTMLCanvasElement) =>
        [-18, 0, 15].map((east) => {
          const [x, y] = [canvas.width / 2 + east, (canvas.height - 300) / 2];
          // One pixel is read at each of three places: 18 to the west of the middle, on it, and 15
          // to the east. It counts as water when blue exceeds red by more than 15.
          const [red, , blue] = canvas.getContext('2d')!.getImageData(x, y - 2, 1, 1).data;
          return blue! > red! + 15;
        }),
      );
    expect(isWater).toEqual([true, false, true]);
  });

  await test.step('half a drag is half the way', async () => {
    // This is measured before the drag, because the halfway point is calculated from where the pin
    // stood at rest.
    const next = await standOf(page, 'Upper West Side');
    await page.mouse.move(300, 700);
    await page.mouse.down();
    // The drag takes hold after the first of these steps.
    await page.mouse.move(285, 700);
    await page.mouse.move(285 - 160, 700, { steps: 8 });
    // Midway between the scales 1 and 1.5 lies 1.25, and a precision of 1 allows less than 0.05
    // either way. The pin that leaves must have shrunk to the same size as the one that comes.
    const halfway = { y: near(next.y / 2), scale: expect.closeTo(1.25, 1) };
    await expect.poll(() => standOf(page, 'Upper West Side')).toMatchObject(halfway);
    expect((await standOf(page, 'Union Square')).scale).toBeCloseTo(1.25, 1);
    await page.mouse.up();
    await expectCurrent(page, 'Upper West Side');
  });

  await test.step('a zoomed map stays until a pin brings its card', async () => {
    const before = await standOf(page, 'Astoria');
    await page.mouse.move(60, 200);
    await page.mouse.wheel(0, -40);
    // The shift of more than 10 pixels proves that the wheel has taken effect. Without it, the
    // click could come before the zoom and the step would show nothing about a zoomed map.
    await expect.poll(async () => (await standOf(page, 'Astoria')).x).toBeGreaterThan(before.x + 10);
    await pin(page, 'Astoria').click();
    await expectCurrent(page, 'Astoria');
    // It takes no bookings, but can be hers all the same.
    await expect(card(page, 'Astoria').getByRole('button', { name: 'Select store' })).toBeVisible();
  });

  await test.step('after the last card comes the first', async () => {
    await pin(page, 'Rittenhouse').press('Enter');
    await expectCurrent(page, 'Rittenhouse');
    // Dragging to the left asks for the following card; from Rittenhouse this must lead round to
    // Union Square.
    await drag(card(page, 'Rittenhouse'), { x: -155 });
    await expectCurrent(page, 'Union Square');
  });
});

test('finds the salon near a zip code and makes it hers', async ({ page, world }) => {
  await openMap(page);
  // The keys are pressed one by one so that the field meets each letter, hyphen and space as it is
  // typed; only the five digits may remain.
  await zipField(page).pressSequentially('3a3-4 32');
  await expect(zipField(page)).toHaveValue('33432');
  // The answer is held until release is called, which keeps the progress bar on screen long enough
  // to be seen.
  const release = await holdBack(page, '/getClosestTressarys');
  const [asked] = await Promise.all([page.waitForRequest(GEOCODER), zipField(page).press('Enter')]);
  expect(new URL(asked.url()).searchParams.get('address')).toBe('33432,US');
  // The geocoder is no part of the app's own back end, so cookies and x- headers, such as the one
  // that carries the session token, must not go there.
  expect(Object.keys(await asked.allHeaders()).filter((name) => /^x-|cookie/.test(name))).toEqual([]);
  await expect(map(page).getByRole('progressbar')).toBeVisible();
  release();
  await expectCurrent(page, 'Boca Raton');

  const select = card(page, 'Boca Raton').getByRole('button', { name: 'Select store' });
  await world.next({ path: '/setSelectedTressary', status: 500 });
  // The refused attempt has to be answered before the next click, or the double click might be
  // swallowed while the first call is still under way.
  await Promise.all([page.waitForResponse('**/setSelectedTressary'), select.click()]);
  await select.dblclick();
  const chip = page.getByRole('button', { name: 'TRESSARY BOCA RATON', exact: true });
  await expect(chip).toBeVisible();
  // One call is the refused attempt and the other comes from the double click, whose second half
  // must send nothing.
  expect(await world.calls('/setSelectedTressary')).toHaveLength(2);

  await page.reload();
  await chip.click();
  await expectCurrent(page, 'Boca Raton');
});

test.describe('with a position', () => {
  test.use(IN_BOCA_RATON);

  test('offers her own place where no salon is near', async ({ page, world }) => {
    await openMap(page);
    await Promise.all([page.waitForResponse(GEOCODER), search(page, '00000')]);
    // The field being editable again marks the end of the search. Only then does the empty list of
    // calls show that no salon was asked for.
    await expect(zipField(page)).toBeEditable();
    await expect(zipField(page)).toHaveValue('00000');
    await expectCurrent(page, 'Union Square');
    expect(await world.calls('/getClosestTressarys')).toEqual([]);

    await search(page, '94109');
    await expect(page.getByText('No tressarys nearby')).toBeInViewport();
    await expect(card(page, 'Union Square')).toBeHidden();
    await page.getByRole('button', { name: 'Go to my location' }).click();
    await expect(page.getByTestId('map-user-position')).toBeInViewport();

    await pin(page, 'Boca Raton').click();
    await expectCurrent(page, 'Boca Raton');
    await expect(page.getByText('No tressarys nearby')).toBeHidden();
  });

  test('lists the closest region first, and hands the choice to the offer', async ({ page, world }) => {
    await openAs(page, 'plus', OFFER);
    const list = await openList(page);
    // An array must match in number and order. Without a position, as in the waitlist test, New
    // York comes first.
    await expect(list.getByTestId(/-section$/)).toHaveText(['CLOSEST TO ME (2)', 'NEW YORK (3)']);
    await expect(list.getByRole('group').first()).toContainText('BOCA RATON');

    await list.getByRole('group', { name: 'Tressary Coral Gables' }).getByRole('button').dblclick();
    await expect(list).toBeHidden();
    // Screens underneath may stay in the document, so only the visible name counts.
    await expect(page.getByText('Coral Gables', { exact: true }).filter({ visible: true })).toBeVisible();
    expect(await world.calls('/setSelectedTressary')).toHaveLength(1);
  });
});

async function openList(page: Page) {
  await page.getByRole('button', { name: /^update$/i }).click();
  await expect(page.getByRole('heading', { name: 'TRESSARY LOCATIONS' })).toBeVisible();
  return screenOf(page, 'PlenivoProPlusExploreTressarysScreen');
}

test('joins the waitlist below the regions', async ({ page, world }) => {
  await openAs(page, 'plus', OFFER);
  // The offer asks for the position, which this browser refuses.
  await page.getByTestId('pnm-continue-button').click();
  const list = await openList(page);
  await expect(list.getByTestId(/-section$/)).toHaveText(['NEW YORK (3)', 'SOUTH FLORIDA (2)']);
  // This would also pass on a list that has not been drawn yet, so it follows the check of the
  // headings.
  await expect(list.getByRole('button', { name: 'SELECT' })).toHaveCount(0);

  const [email, zip] = [list.getByTestId('email-input'), list.getByTestId('zip-code-input')];
  const submit = list.getByTestId('explore-tressarys-submit-button');
  await submit.click();
  await expect(list.getByText(/is required$/)).toHaveCount(2);
  await email.fill('paula@velmora.example');
  await zip.fill('1234');
  // Four digits are too few for a zip code, and the button stays disabled until the field is
  // corrected.
  await expect(submit).toBeDisabled();

  await zip.fill('94109');
  await world.next({ path: '/addToWaitlist', status: 500 });
  await submit.click();
  await expect(toast(page)).toHaveText('Something went wrong');
  // After a failure the entries must remain for another attempt; after the success below they are
  // cleared.
  await expect(zip).toHaveValue('94109');

  const release = await holdBack(page, '/addToWaitlist');
  await submit.click();
  await expect(submit).toHaveText('Loading');
  release();
  await expect(toast(page)).toHaveText('You were successfully added to the waitlist');
  await expect(email).toHaveValue('');
  await expect(zip).toHaveValue('');
  await expect(submit).toBeEnabled();
  const signUp = { email: 'paula@velmora.example', zip: '94109', waitlist_type: 'tressary' };
  // Two equal bodies are expected, the refused one and its repetition. The empty form and the
  // short zip code have sent nothing.
  expect(await bodiesOf(world, '/addToWaitlist')).toEqual([signUp, signUp]);
});

test('offers each kind of salon its own buttons to who looks around', async ({ page }) => {
  await page.goto('/kit');
  await page.getByRole('tab', { name: 'Salons' }).click();
  await page.getByTestId('new york-section').click();
  await page.getByTestId('philadelphia-section').click();
  const salon = (name: string) => page.getByRole('group', { name: `Tressary ${name}` });

  await expect(salon('Hudson Terminal')).toContainText('Velmora Mini Bar');
  // The array demands exactly these buttons, so a booking button that appeared here by mistake
  // would fail the test.
  await expect(salon('Hudson Terminal').getByRole('button')).toHaveText(['View Details']);
  await expect(salon('Astoria').getByRole('button')).toHaveText(['View Details']);
  // The date itself is left open; "Opening March 3rd" would match, for example.
  await expect(salon('Rittenhouse')).toContainText(/Opening \w+ \d+(st|nd|rd|th)/);
  await expect(salon('Rittenhouse').getByRole('button')).toHaveText(['View Details', 'Pre-book Now']);
  await expect(salon('Union Square').getByRole('button')).toHaveText(['View Details', 'Book Now']);
});
