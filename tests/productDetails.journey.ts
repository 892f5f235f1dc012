/*
 * Drives product pages in a browser: reviews, kits, bundles, recommendations, the free gift of a
 * member and pages that come from the site. Each test opens an address as some customer, acts on
 * the page, and then checks what shows and often which requests the world recorded. A failure is
 * planned with world.next just before the action that should meet it, since it hits the next
 * request to that path. Where order matters, holdBack keeps an answer waiting until the test lets
 * it go.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import { exactButton, site, toast } from './controls';
import { bodiesOf, expect, holdBack, openAs, screenOf, test } from './world';

test.use(IN_THE_CITY);

/**
 * Looks inside the product screen alone, as other screens can hold the same texts.
 */
const product = (page: Page) => screenOf(page, 'PDPScreen');
const list = (page: Page) => page.getByTestId('ReviewsScreen');
/**
 * Scrolls the list itself, since the rows move inside it and not with the page.
 */
const scrollDown = (page: Page) => list(page).evaluate((rows) => rows.scrollBy(0, 700));

test('the rating opens the first reviews; a long one unfolds, and no title is a link', async ({
  page,
  world,
}) => {
  await openAs(page, 'new', '/product/chestnut-brown-5n');
  await expect(product(page).getByRole('img', { name: 'Reviews rating: 4' })).toBeVisible();
  await product(page).getByText('24 reviews').click();
  // The product page shows just the first three; the full list opens from the button below.
  await expect(page.getByRole('article')).toHaveCount(3);
  await expect(page.getByRole('article').first()).toBeInViewport();

  await exactButton(page, 'SEE ALL REVIEWS').click();
  // Labels and counts run together in the text: 12, 6, 2, 2 and 2 reviews for five stars down to
  // one. They add up to the 24 above, and their average is the rating of 4.
  await expect(list(page)).toContainText('5 stars124 stars63 stars22 stars21 star2');
  // More reviews load as the end of the list comes near, so one scroll isn't enough. The short
  // timeout lets the next scroll follow soon, until all are there.
  await expect(async () => {
    await scrollDown(page);
    await expect(list(page).getByRole('article')).toHaveCount(24, { timeout: 200 });
  }).toPass({ intervals: [100] });
  const asked = (await world.calls('/getProductReviews')).map(
    ({ body }) => body as { page: number; itemsPerPage: number },
  );
  // 24 reviews in tens make the pages 0, 1 and 2, each asked for once and in order. The filter
  // drops requests of another size, such as those for the short list on the product page.
  expect(asked.filter(({ itemsPerPage }) => itemsPerPage === 10).map(({ page: number }) => number)).toEqual([
    0, 1, 2,
  ]);

  const long = list(page).getByRole('article').filter({ hasText: '"in my own bathroom"' }).last();
  await exactButton(long, 'SHOW MORE').click();
  await expect(exactButton(long, 'SHOW LESS')).toBeVisible();
  // A short review has nothing to unfold, and the address in its text doesn't become something to
  // press.
  await expect(
    list(page).getByRole('article').filter({ hasText: 'see my blog' }).getByRole('button'),
  ).toHaveCount(0);
  await expect(list(page).getByRole('link')).toHaveCount(0);
});

test('reviews are sifted, and a page that failed is asked for again', async ({ page, world }) => {
  await openAs(page, 'new', '/product/chestnut-brown-5n');
  await product(page).getByText('24 reviews').click();
  await expect(page.getByRole('article')).toHaveCount(3);
  // Planned after the three reviews have arrived, so that it hits the first page of the full list
  // and not the product page.
  await world.next({ path: '/getProductReviews', status: 500 });
  await exactButton(page, 'SEE ALL REVIEWS').click();
  await expect(page.getByTestId('toast-view')).toBeVisible();
  await exactButton(page, 'Refresh').click();

  await exactButton(page, 'FILTERS').click();
  await page.getByText('4 Stars', { exact: true }).click();
  await page.getByText('5 Stars', { exact: true }).click();
  await page.getByRole('combobox').selectOption('Lowest rated');
  await exactButton(page, 'APPLY').click();
  // Counts the two star filters but not the sorting.
  await expect(exactButton(page, 'FILTERS (2)')).toBeVisible();
  // With four and five stars left and the lowest first, a review of four stars has to lead.
  await expect(
    list(page).getByRole('article').first().getByRole('img', { name: 'Reviews rating: 4' }),
  ).toBeVisible();

  // The first sifted page is already there, so this failure meets the page that scrolling asks
  // for.
  await world.next({ path: '/getProductReviews', status: 500 });
  await expect(async () => {
    await scrollDown(page);
    await expect(exactButton(list(page), 'Refresh')).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [100] });
  await exactButton(list(page), 'Refresh').click();
  // 12 reviews of five stars and 6 of four make 18: the retry adds what was missing without losing
  // or repeating a row.
  await expect(list(page).getByRole('article')).toHaveCount(18);
});

test('a kit names its ingredients, and its add-on goes into the bag alone and once', async ({
  page,
  world,
}) => {
  await openAs(page, 'new', '/product/truffle-brown-5a');
  for (const text of [
    'Members save up to 15% on every kit.',
    '• Covers 100% of grays',
    '100% MONEY BACK',
    'Want stronger hair?',
    '$7.5',
  ])
    await expect(product(page).getByText(text, { exact: true })).toBeVisible();
  await exactButton(page, 'INGREDIENTS').click();
  // A name and its ingredients have no space between them in the text of the page. The pattern
  // also holds the order of the three parts.
  await expect(product(page)).toContainText(
    /ActivatorWater, hydrogen peroxide, cetyl alcohol, steareth-20, phosphoric acid.*Chromelle Shot - Ash.*Vantrix Bond Serum/,
  );

  // The second press of the double click must not add another one.
  await exactButton(page, 'Add to bag').dblclick();
  await expect(screenOf(page, 'CrossSellScreen')).toBeVisible();
  await expect(page.getByTestId('toast-view')).toContainText('added to your bag');
  // One request with the add-on's id and a quantity of one: the kit itself stays out of the bag.
  expect(await bodiesOf(world, '/addToCart')).toEqual([{ productId: 150, subscription: 0, qty: 1 }]);
});

test('the bundle is put together step by step, and bought as it was chosen', async ({ page, world }) => {
  await openAs(page, 'new', '/product/tonelyx');
  await expect(page.getByText('Step 1: Select your product (REQUIRED)')).toBeVisible();
  const buy = page.getByTestId('pdp-buy-now-button');
  // The button stays away while the first step is in view and appears once the third is reached.
  await expect(buy).toBeHidden();
  await page.getByText(/^Step 3:/).evaluate((step) => step.scrollIntoView({ block: 'center' }));
  await expect(buy).toHaveText('BUY NOW - From $34.20');

  await exactButton(page, 'Blonde').click();
  // The choice of a shade raises the lowest price from 34.20 to 40.50.
  await expect(buy).toHaveText('BUY NOW - From $40.50');
  // The new product must not throw the reader back to the top.
  await expect(page.getByText(/^Step 3:/)).toBeInViewport();
  // Each choice loads another product. When that fails, the earlier choices have to stay pressed,
  // as they still describe what is shown.
  await world.next({ path: '/getProductByCode', status: 500 });
  await exactButton(page, 'Frizz Away').click();
  await expect(toast(page)).toHaveText('Oops, something went wrong');
  await expect(exactButton(page, 'Daily Moisture')).toHaveAttribute('aria-pressed', 'true');
  await expect(exactButton(page, 'Blonde')).toHaveAttribute('aria-pressed', 'true');
  await exactButton(page, 'Frizz Away').click();
  await expect(page.getByTestId('product-name')).toContainText('Frizz Away');
  await exactButton(page, 'Conditioner Only').click();
  // Frizz Away isn't offered as a conditioner alone, so the choice falls back to Daily Moisture
  // while Blonde is kept.
  await expect(exactButton(page, 'Frizz Away')).toBeHidden();
  await expect(exactButton(page, 'Daily Moisture')).toHaveAttribute('aria-pressed', 'true');

  await expect(page.getByTestId('product-name')).toHaveText('Tonelyx Daily Moisture Conditioner in Blonde');
  await buy.click();
  await page.getByText('One Time Order').click();
  await exactButton(page, 'ADD TO BAG').click();
  // The request follows the press, so it is polled for. The id stands for the product named above,
  // with all three choices in it.
  await expect.poll(() => world.calls('/addToCart')).toMatchObject([{ body: { productId: 334 } }]);
});

test('each of several product pages keeps its own reviews', async ({ page }) => {
  const firstReview = async () => {
    await product(page).getByTestId('star-rating').first().click();
    // Not its whole text: until a comment is measured, that is there twice.
    return product(page).getByRole('article').first().ariaSnapshot();
  };
  await openAs(page, 'new', '/product/gloss-clear');
  await expect(exactButton(page, 'TRY IT ON')).toBeHidden();
  const ofGloss = await firstReview();

  // From here the reviews of the next product wait until answer is called.
  const answer = await holdBack(page, '/getProductReviews');
  await product(page).getByTestId('recommendedProduct-Silk Repair Mask').click();
  await expect(product(page).getByTestId('product-name')).toHaveText('Silk Repair Mask');
  await product(page).getByTestId('star-rating').click();
  await expect(exactButton(page, 'SEE ALL REVIEWS')).toBeVisible();
  // While they wait, the reviews of the first product must not show under the second.
  await expect(product(page).getByRole('article')).toHaveCount(0);

  await page.goBack();
  await expect(product(page).getByTestId('product-name')).toHaveText('Glass Gloss Clear');
  // Listening starts before the answer is let go, or the response could slip by unseen.
  const late = page.waitForResponse('**/getProductReviews');
  answer();
  await late;
  // The answer for the mask came after the return to the gloss, and must not replace its reviews.
  expect(await firstReview()).toBe(ofGloss);
});

test('the root touch-up plays its clip and its tutorial, and reports a press on a chosen product', async ({
  page,
  world,
}) => {
  await openAs(page, 'new', '/shop');
  await page.getByTestId('product-Root Touch-Up').click();
  const clip = product(page).locator('video');
  await clip.scrollIntoViewIfNeeded();
  // Playback starts some time after the element appears, so its state is polled.
  await expect
    .poll(() => clip.evaluate(({ muted, loop, paused }: HTMLVideoElement) => muted && loop && !paused))
    .toBe(true);
  // Twice, to see that the tutorial opens again after it was closed. One video left means that its
  // player is gone and the clip remains.
  for (let time = 0; time < 2; time += 1) {
    await exactButton(page, 'WATCH FULL TUTORIAL').click();
    await exactButton(page, 'Close').click();
    await expect(page.locator('video')).toHaveCount(1);
  }
  await page.getByTestId('recommendedProduct-Color Cape').click();
  // The list must hold exactly one call, so a press that is reported twice fails here.
  await expect
    .poll(() => world.calls('/engageDYData'))
    .toMatchObject([{ body: { engagements: [{ type: 'SLOT_CLICK', slotId: 'pdp-3' }] } }]);
  // The next product has recommendations of its own.
  await expect(product(page).getByTestId('product-name')).toHaveText('Color Cape');
  await expect(product(page).getByTestId('recommendedProduct-Cool Tone Mask')).toBeVisible();
});

test('a Plus member takes one free product', async ({ page, world }) => {
  await openAs(page, 'plus', '/plenivo-plus-dashboard');
  await page.getByText('Choose yours').click();
  await page.getByText('Choose your free product').click();
  const add = page.getByTestId('free-gift-add-to-bag');
  await expect(add).toBeDisabled();

  const card = (name: string) => page.getByTestId('free-gift-shop-item').filter({ hasText: name });
  // Picks a shade for a card and waits until the card is marked, so that the next step starts from
  // a settled choice.
  const choose = async (name: string, shade: string) => {
    await exactButton(card(name), 'SELECT').click();
    await exactButton(page, shade).click();
    await exactButton(page, 'CONTINUE').click();
    await expect(exactButton(card(name), 'SELECTED')).toBeVisible();
  };
  await choose('HAIR GLOSS', 'Glass Gloss Clear');
  await exactButton(card('GRAY CONCEALER'), 'SELECT').click();
  await expect(exactButton(page, 'Norvessa Ebony')).toBeDisabled();
  // With the shade disabled nothing is chosen, and the card keeps its SELECT button, which the
  // next line presses again.
  await exactButton(page, 'CONTINUE').click();
  await choose('GRAY CONCEALER', 'Norvessa Red');
  // The concealer takes the place of the gloss, so a single card stays marked.
  await expect(exactButton(page, 'SELECTED')).toHaveCount(1);

  await world.next({ path: '/addToCart', status: 500 });
  await add.click();
  await expect(page.getByTestId('toast-view')).toBeVisible();
  // After the failure the button works again, and the double press counts as one.
  await add.dblclick();
  await expect(screenOf(page, 'ShoppingBagScreen').getByTestId('norvessa-redv2')).toContainText('FREE');
  // One call that failed and one that went through.
  expect(await world.calls('/addToCart')).toHaveLength(2);
  // Back on the dashboard the gift has to be used up, without a reload.
  await page.goBack();
  await expect(page.getByText('Used')).toBeVisible();
  await expect(page.getByText('Choose yours')).toBeHidden();
});

// Pages of the site whose buttons lead to a screen of the app: an address, what is pressed there
// and the screen that follows.
for (const [address, action, route] of [
  ['/shopping/giftcard', /Add to bag/, 'ShoppingBagScreen'],
  ['/glintly-landing', /Add to bag/, 'ShoppingBagScreen'],
  ['/chromelles', /Ask the color advisor/, 'QuizScreen'],
] as const) {
  test(`the app takes over from ${address}, and the page is gone`, async ({ page }) => {
    await openAs(page, 'new', address);
    await site(page).getByText(action).first().click();
    await expect(screenOf(page, route)).toBeVisible();
    // The site shows in a frame, which must not stay behind the screen of the app.
    await expect(page.locator('iframe')).toHaveCount(0);
  });
}

test('a link to write a review opens no other page of the site', async ({ page }) => {
  await openAs(page, 'plus', '/product/review/gloss-clear');
  await expect(site(page).getByText('How was it?')).toBeVisible();
  // Decoded, the last part reads ../checkout? and would lead to another page if it were put into
  // an address as it is. The review page has to show all the same.
  await page.goto('/product/review/..%2Fcheckout%3F');
  await expect(site(page).getByRole('heading').first()).toHaveText('How was it?');
});

test('a link that names no product shows the error screen', async ({ page }) => {
  // The address has the form of a product link but nothing in it that names one.
  await openAs(page, 'new', '/product/-');
  await expect(page.getByTestId('error-screen')).toBeVisible();
});
