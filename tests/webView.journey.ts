/*
 * Opens pages of a website inside the app and checks what the site is told about the customer and
 * what the app does with its reports. The pages are chosen from samples at `/kit`, signed in or as
 * a guest. For a customer's page the app first asks the backend for a session, so a test can delay
 * or fail that step apart from the loading of the page.
 */
import type { Page } from '@playwright/test';

import { press, site } from './controls';
import { expect, holdBack, intercept, openAs, test } from './world';

const SESSION = '/getSessionIdForWebview';
/**
 * The site writes the headers it received into `data-sent`. A string has to match the whole value,
 * so an extra cookie would fail it.
 */
const expectSent = (page: Page, headers: string | RegExp) =>
  expect(site(page).locator('html')).toHaveAttribute('data-sent', headers);

async function openSamples(page: Page) {
  await page.goto('/kit');
  await page.getByRole('tab', { name: 'Website' }).click();
}

test.describe('a signed-in customer', () => {
  test.beforeEach(async ({ page }) => {
    await openAs(page);
    await openSamples(page);
  });

  test('is known to the website, and nobody else learns who she is', async ({ page, world }) => {
    // Keeps the session open long enough for the progress bar to be seen.
    const letIn = await holdBack(page, SESSION);
    await press(page, 'Packages');
    await expect(page.getByRole('progressbar')).toBeVisible();
    letIn();
    await expect(site(page).getByText('Hi Paula!')).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
    // Both anchors matter: the session values may vary, but no further cookie or header may slip
    // in.
    await expectSent(
      page,
      /^cookie: dig=\S+; dug=\S+; connect.sid=\S+; timeout-dev-cookie=1\nx-velmora-ios: 1$/,
    );

    await press(page, 'Elsewhere');
    // The same customer on another site: the header of the app goes along, the cookies do not.
    await expectSent(page, 'x-velmora-ios: 1');
    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    // Finding her name shows that this is the storage the app uses, which gives the missing
    // session its meaning.
    expect(stored).toContain('Paula');
    expect(stored).not.toContain('connect.sid');
  });

  test('brings her campaign along once, also when the page moves on or reloads itself', async ({ page }) => {
    await press(page, 'Come from a campaign');
    await press(page, 'Memberships');
    const memberships = 'https://www.velmora.example/tressary/memberships';
    const reports = page.getByTestId('reports');
    // The campaign `a b&c` is encoded, with `&` as `%26`; left bare, it would end the value after
    // `a b`.
    await expect(reports).toHaveText(`At ${memberships}?embed=true&utm_source=a%20b%26c`);

    // Index 0 is the app's own page and 1 the frame inside it, so the website reloads and the app
    // does not.
    await page.frames()[1]!.evaluate(() => window.location.reload());
    // Exactly two reports of the same address: the reload must not append the parameters again.
    await expect(reports).toHaveText(
      new RegExp(`(At \\S+memberships\\?embed=true&utm_source=a%20b%26c\\s*){2}$`),
    );
    await site(page).getByRole('link', { name: 'See what you get' }).first().click();
    await expect(reports).toContainText(
      'At https://www.velmora.example/plenivo-plus?embed=true&utm_source=a%20b%26c',
    );
    await expect(site(page).getByText('Hi Paula!')).toBeVisible();
  });

  test('tries again when the website does not let her in', async ({ page, world }) => {
    await world.next({ path: SESSION, status: 500 });
    await press(page, 'Packages');
    await expect(page.getByText('This content is having a bad hair day.')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Home' })).toBeVisible();
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await expect(site(page).getByText('Hi Paula!')).toBeVisible();
  });

  test('gets the page by itself after a lost connection', async ({ page }) => {
    // Here the session is granted and the page itself fails to load, unlike in the test above.
    await intercept(page, '/site/visits', (route) => route.abort());
    await press(page, 'Packages');
    await expect(page.getByText('This content is having a bad hair day.')).toBeVisible();
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await expect(site(page).getByText('Hi Paula!')).toBeVisible();
  });

  test('puts things into the bag of the app', async ({ page, world }) => {
    await press(page, 'Packages');
    await site(page).getByRole('button', { name: 'Add to bag' }).first().click();
    await expect(page.getByTestId('reports')).toContainText('Posted add-cart');

    await press(page, 'Gift card');
    await site(page)
      .getByRole('button', { name: /Add to bag/ })
      .click();
    await expect(page.getByTestId('reports')).toContainText('At https://www.velmora.example/cart');
    // Two pages were opened and two sessions asked for: the second page does not reuse the first
    // one's.
    expect(await world.calls(SESSION)).toHaveLength(2);
  });

  test('sees a page without a title too', async ({ page }) => {
    await press(page, 'No title');
    await expect(site(page).getByText('This page has no title.')).toBeVisible();
    // The progress bar must not wait for a title that will not come.
    await expect(page.getByRole('progressbar')).toBeHidden();
  });
});

test('a guest is nobody to the website', async ({ page, world }) => {
  await openSamples(page);
  await press(page, 'Packages');
  // No session cookies, and as the empty list below shows, none were asked for either.
  await expectSent(page, 'cookie: timeout-dev-cookie=1\nx-velmora-ios: 1');
  expect(await world.calls(SESSION)).toEqual([]);
});
