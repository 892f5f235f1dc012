/*
 * Follows a customer who tries hair colours on, first without the camera, where two pictures are
 * compared, then with it, where the live picture is tinted. The camera tests swap `getUserMedia`
 * for a drawn sitter before the app loads, read pixels off the picture through `look`, and follow
 * the tracks handed out to see that the camera is let go. Colours are compared with a reading
 * taken before a shade is chosen, so that reading has to come first. `world` makes the backend
 * fail and tells which calls were made.
 */
import { readFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { toast } from './controls';
import { expect, openAs, screenOf, test } from './world';

/**
 * Takes addresses with a digit right after the folder: `/try-on/1` matches, `/try-on/a` does not.
 * One test expects no such request, another blocks them.
 */
const MODEL_FILES = /\/try-on\/\d/;

const tryOn = (page: Page) => screenOf(page, 'TryHairColorScreen');
const shade = (page: Page, name: string) => tryOn(page).getByRole('radio', { name });
const button = (page: Page, name: string) => tryOn(page).getByRole('button', { name });
const family = (page: Page) => tryOn(page).getByRole('combobox', { name: 'Color family' });
const productPage = (page: Page) => screenOf(page, 'PDPScreen');

/**
 * Starts from Chestnut Brown, which is therefore the original colour in the comparison and the
 * product to come back to.
 */
async function openTryOn(page: Page) {
  await openAs(page, 'plus', '/product/chestnut-brown-5n');
  await page.getByText('See More Colors').click();
}

async function refuseCamera(page: Page) {
  await expect(page.getByText('CAMERA PERMISSION')).toBeVisible();
  // Continue grants nothing by itself. The camera is added to `allowed` in the describe block
  // further down, so outside it going on ends in a refusal.
  await page.getByRole('button', { name: 'Continue' }).last().click();
  // Waits for the prompt to go, so that it cannot catch the clicks that follow.
  await expect(page.getByText('CAMERA PERMISSION')).toBeHidden();
}

test('compares shades side by side without the camera, and brings one back', async ({ page, world }) => {
  const fetched: string[] = [];
  // Listens before the screen is opened, so that its first requests are recorded too.
  page.context().on('request', (request) => fetched.push(request.url()));
  await openTryOn(page);
  await refuseCamera(page);
  const comparison = page.getByTestId('hair-color-comparison');
  await expect(comparison).toContainText('Tap a shade below for a side-by-side comparison');
  await expect(button(page, 'Choose this shade')).toBeDisabled();

  await shade(page, 'Espresso Brown').click();
  await expect(shade(page, 'Espresso Brown')).toBeChecked();
  // The text of neighbouring elements is joined without spaces: the labels Original and New, then
  // her own shade, then the chosen one.
  await expect(comparison).toHaveText('OriginalNewChestnut BrownEspresso Brown');
  // Looking at another family must not drop the choice: Espresso Brown, not a blonde, is what
  // reaches the product page below.
  await family(page).selectOption({ label: 'Blondes' });
  await expect(tryOn(page).getByRole('radio')).toHaveText([
    'Honey Blonde',
    'Sandstone Blonde',
    'Linen Blonde',
  ]);

  // The second click must not go back a second time, or the product page would be gone as well.
  await button(page, 'Choose this shade').dblclick();
  await expect(tryOn(page)).toBeHidden();
  await expect(productPage(page).getByText('Darkest neutral brown', { exact: true })).toBeVisible();
  // Without the camera neither the data for the effects nor the model is needed, and loading them
  // would be wasted.
  expect(await world.calls('/getPerfectcorpProductMap')).toEqual([]);
  expect(fetched.filter((address) => MODEL_FILES.test(address))).toEqual([]);
});

test('changes the colour of a subscription once', async ({ page, world }) => {
  // The subscription in the address turns the choice into a change of that subscription.
  await openAs(page, 'subscriber', '/product/chestnut-brown-5n?subscriptionId=10060');
  await page.getByRole('button', { name: 'TRY IT ON' }).click();
  await refuseCamera(page);
  await shade(page, 'Umber Brown').click();
  await button(page, 'Choose this shade').dblclick();
  await expect(toast(page)).toHaveText('Subscription color has been updated.');
  // The toast has come by now, so a call made by the second click would be in the list as well.
  expect(await world.calls('/updateSubscriptionColor')).toHaveLength(1);
});

for (const who of ['guest', 'new'])
  test(`leads from the home tab to the chosen product, and back: ${who}`, async ({ page }) => {
    await (who === 'guest' ? page.goto('/') : openAs(page, who));
    await page.getByRole('button', { name: 'Go to virtual try-on' }).click();
    await refuseCamera(page);
    await expect(page.getByTestId('hair-color-comparison')).toContainText('Linen Blonde');
    await shade(page, 'Umber Brown').click();
    await button(page, 'Choose this shade').dblclick();
    await expect(productPage(page).getByText('Dark neutral brown', { exact: true })).toBeVisible();
    // One step back has to reach the home tab. A try-on screen left in the history, or a product
    // page opened twice by the double click, would show up here.
    await page.goBack();
    await expect(page.getByRole('button', { name: 'Go to virtual try-on' })).toBeVisible();
  });

test('leads back to the product when the shades fail to come', async ({ page, world }) => {
  // More failures than one load should need, so that asking again cannot succeed halfway through.
  await world.next({ path: '/getTryHairColorData', status: 500, times: 9 });
  await openTryOn(page);
  await expect(tryOn(page)).toContainText('Oops, something went wrong');
  await button(page, 'Go back').click();
  await expect(productPage(page).getByText('Medium neutral brown', { exact: true })).toBeVisible();
});

test.describe('with the camera', () => {
  test.use({ allowed: ['notifications', 'camera'] });

  // The camera sees a drawn sitter with brown hair.
  test.beforeEach(({ page }) =>
    page.addInitScript(() => {
      // Gathers the tracks of every opening in order, which makes the list a history: `['ended',
      // 'live']` means opened, let go and opened again.
      const tracks: MediaStreamTrack[] = [];
      // `readyState` is read at the time of the call, not when the track was made.
      Object.assign(window, { cameraStates: () => tracks.map(({ readyState }) => readyState) });
      navigator.mediaDevices.getUserMedia = async () => {
        const sitter = Object.assign(new Image(), { src: '/site/pictures/compare/5n.svg' });
        // An image that has not been decoded may draw nothing, and the sitter would be missing.
        await sitter.decode();
        const canvas = Object.assign(document.createElement('canvas'), { width: 375, height: 450 });
        const context = canvas.getContext('2d')!;
        // 400 wide from -12 covers -12 to 388, so a canvas of 375 is filled with 12 cut off on the
        // left and 13 on the right.
        context.drawImage(sitter, -12, 0, 400, 450);
        // A captured canvas gives a new frame when it is painted. Drawing it onto itself five
        // times a second keeps the stream going without changing the picture.
        setInterval(() => context.drawImage(canvas, 0, 0), 200);
        const stream = canvas.captureStream();
        tracks.push(...stream.getTracks());
        return stream;
      };
    }),
  );
  // Passed as a string because the function exists in the page and not in the types of the test.
  const cameraStates = (page: Page) => page.evaluate('cameraStates()');

  /** Places of the mirrored picture as colours: of the one on the screen, or of a saved file. */
  const look = (page: Page, file?: string) =>
    page.getByTestId('try-on-picture').evaluate(
      async (canvas: HTMLCanvasElement, saved) => {
        // A file crosses into the page as base64, since arguments have to be serialisable. Without
        // one `saved` is undefined and the canvas on the screen is read.
        const picture = saved
          ? Object.assign(new Image(), { src: `data:image/png;base64,${saved}` })
          : canvas;
        if ('decode' in picture) await picture.decode();
        // Copying to a canvas of its own gives a 2D context whatever kind the visible canvas uses,
        // and scales a photo so that the same places can be compared.
        const context = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d')!;
        context.drawImage(picture, 0, 0, canvas.width, canvas.height);
        const at = (x: number, y: number) => {
          const [red = 0, green = 0, blue = 0] = context.getImageData(x, y, 1, 1).data;
          return { red, green, blue };
        };
        // Fixed places on this sitter. The two of the hair lie on either side of the divider, so
        // comparing changes one and leaves the other.
        return { leftHair: at(85, 220), rightHair: at(215, 105), face: at(205, 280), wall: at(20, 20) };
      },
      file && readFileSync(file, 'base64'),
    );

  test('tints the hair alone, compares, saves a photo and lets the camera go', async ({ page }) => {
    // Loading what finds the hair takes most of a minute on a busy machine.
    test.slow();
    await openTryOn(page);
    await expect(tryOn(page)).toContainText('Approximate preview. Your result may differ.');
    await expect(tryOn(page).getByRole('progressbar')).toBeHidden({ timeout: 40_000 });
    await expect(button(page, 'Take a photo')).toBeHidden();
    // Her own colours, read once the loading is over and before a shade is chosen. The rest of the
    // test measures against them.
    const own = await look(page);

    await family(page).selectOption({ label: 'Reds' });
    await shade(page, 'Copperleaf').click();
    // Polled because the tint arrives with a later frame. The margin of 20 makes it a clear
    // change: from a red of 60 it has to pass 80.
    await expect.poll(async () => (await look(page)).leftHair.red).toBeGreaterThan(own.leftHair.red + 20);
    const copper = await look(page);
    // Equal to the last digit: a tint that spills onto skin or wall fails here.
    expect(copper).toMatchObject({ face: own.face, wall: own.wall });

    await button(page, 'Compare with your own color').click();
    await expect.poll(async () => (await look(page)).leftHair).toEqual(own.leftHair);
    expect((await look(page)).rightHair.red).toBeGreaterThan(own.rightHair.red + 20);
    await button(page, 'Compare with your own color').click();
    await expect(page.getByTestId('comparison-divider')).toBeHidden();

    // The wait for the download starts together with the click; begun afterwards, it could miss
    // the event.
    const [photo] = await Promise.all([page.waitForEvent('download'), button(page, 'Take a photo').click()]);
    expect(photo.suggestedFilename()).toBe('velmora-try-on.png');
    expect((await look(page, await photo.path())).rightHair.red).toBeGreaterThan(own.rightHair.red + 20);

    await shade(page, 'Rosewood').click();
    // All four places return to her own colours, so nothing of Copperleaf may linger when Rosewood
    // is chosen.
    await expect.poll(() => look(page)).toEqual(own);

    await family(page).selectOption({ label: 'Black' });
    await shade(page, 'Onyx Black').click();
    await expect.poll(async () => (await look(page)).leftHair.red).toBeLessThan(own.leftHair.red / 2);

    await button(page, 'See all colors').click();
    await expect(screenOf(page, 'AllProductsTypeScreen')).toContainText('Onyx Black');
    // Going forward to another screen has to end the track just as going back does.
    expect(await cameraStates(page)).toEqual(['ended']);
    await page.goBack();
    await expect(productPage(page)).toBeVisible();
  });

  test('runs untinted without its effects, and lets the camera go on each way out', async ({
    page,
    world,
  }) => {
    // Enough failures to last through both openings of the screen.
    await world.next({ path: '/getPerfectcorpProductMap', status: 500, times: 99 });
    await openTryOn(page);
    await expect.poll(() => cameraStates(page)).toEqual(['live']);
    await page.goBack();
    await expect.poll(() => cameraStates(page)).toEqual(['ended']);

    await page.getByText('See More Colors').click();
    await expect.poll(() => cameraStates(page)).toEqual(['ended', 'live']);
    await expect(tryOn(page)).toContainText('Approximate preview.');
    await expect(tryOn(page).getByRole('progressbar')).toBeHidden({ timeout: 40_000 });
    const own = await look(page);
    await shade(page, 'Espresso Brown').click();
    await expect(shade(page, 'Espresso Brown')).toBeChecked();
    // The shade is checked, yet the picture stays as it was, and the failure brings up no toast.
    expect(await look(page)).toEqual(own);
    await expect(toast(page)).toBeHidden();
    await button(page, 'Choose this shade').click();
    await expect.poll(() => cameraStates(page)).toEqual(['ended', 'ended']);
  });

  test('falls back to the comparison where the model is blocked', async ({ page, context }) => {
    await context.route(MODEL_FILES, (route) => route.abort());
    await openTryOn(page);
    // One ended track, not an empty list: the camera had been opened and was let go when the model
    // could not be loaded.
    await expect.poll(() => cameraStates(page)).toEqual(['ended']);
    await shade(page, 'Umber Brown').click();
    await expect(page.getByTestId('hair-color-comparison')).toContainText('Umber Brown');
    await expect(button(page, 'Choose this shade')).toBeEnabled();
  });
});
