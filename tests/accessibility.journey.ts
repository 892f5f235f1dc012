/*
 * Walks through the app in a browser and audits its screens for accessibility and for slips in the
 * wording. Each test opens the app as a certain customer or as a guest, moves on by clicks, and
 * hands audit an element that shows the screen has come. The steps of a test build on each other,
 * so their order matters. Audit findings are soft failures, which lets one run report on several
 * screens, whereas a failed click or wait ends the test.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import * as booking from './bookingPage';
import { exactButton, site, tab } from './controls';
import { expect, openAs, screenOf, test } from './world';

test.use({ ...IN_THE_CITY, ...booking.IN_NEW_YORK });
test.beforeEach(async ({ world }) => {
  // Triples the timeout, since one test may scan many screens.
  test.slow();
  await world.startAt(booking.SUNDAY_MORNING);
});

/**
 * A plain string matches any name that contains it, whatever the case, so several buttons may
 * qualify. Taking the first avoids Playwright's error about ambiguous locators; anchored patterns
 * are used below where the whole name has to match.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).first();

/** The lines of text, names and values that show a missing value or a blank that was never filled in. */
async function slipsOn(page: Page) {
  // The snapshot holds accessible names that are not visible as text, and innerText adds the
  // visible words of each frame, the main one included.
  const said = await page.locator('body').ariaSnapshot();
  const shown = await Promise.all(page.frames().map((frame) => frame.locator('body').innerText()));
  // The word boundaries keep "annulled" from counting as null. The last alternative finds template
  // slots left unfilled, such as "Expires in {0}".
  return [said, ...shown]
    .flatMap((text) => text.split('\n'))
    .filter((line) => /undefined|\b(NaN|null)\b|\[object|\{\d\}/i.test(line));
}

/**
 * Holds the screen to WCAG 2.1 A and AA and reads it for slips, once its content has come. The colours are the
 * brand's, and not judged.
 */
async function audit(content: Locator) {
  // Scanning before the content has come would judge a loading or previous screen.
  await expect(content).toBeVisible();
  // The rule empty-heading carries none of the four tags, so it has to be switched on by name.
  const { violations } = await new AxeBuilder({ page: content.page() })
    .options({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
      rules: { 'color-contrast': { enabled: false }, 'empty-heading': { enabled: true } },
      resultTypes: ['violations'],
    })
    // Without a second page for each run; frames of the app's own origin are still entered.
    .setLegacyMode()
    .analyze();
  // One line for each failing element: a rule broken by three elements gives three findings, each
  // with its HTML.
  const findings = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  // A soft expectation marks the test as failed but lets it go on to the next screen.
  expect.soft(findings, `the screen with ${content}`).toEqual([]);
  expect.soft(await slipsOn(content.page()), `the words on the screen with ${content}`).toEqual([]);
}

test('the tabs, the map and the account', async ({ page }) => {
  await openAs(page, 'pro');
  await audit(button(page, 'BOOK SERVICES'));
  await button(page, /^TRESSARY UNION SQUARE$/).click();
  await audit(button(page, 'Show Tressary Astoria'));
  await page.goBack();

  await tab(page, 'VISIT US').click();
  await audit(heading(page, 'Your Appointments'));
  await tab(page, 'SHOP').click();
  await audit(button(page, 'Product: Onyx Black'));
  await tab(page, 'MEMBERSHIP').click();
  await audit(button(page, 'Subscription main product'));
  await button(page, 'Subscription main product').click();
  await audit(button(page, 'CANCEL MEMBERSHIP'));
  await page.goBack();

  await tab(page, 'PROFILE').click();
  await audit(button(page, 'LOG OUT'));
  // Each row pairs an entry of the profile with a button that shows its screen has opened.
  for (const [row, content] of [
    ['ACCOUNT INFO', 'DELETE ACCOUNT'],
    ['PAYMENT METHODS', 'Credit card Visa'],
    ['ADDRESS BOOK', '48 Grove St'],
    ['ORDER HISTORY', 'View details'],
    ['REFER A FRIEND', 'SHARE NOW'],
  ] as const) {
    await button(page, row).click();
    await audit(button(page, content));
    // The next row is clicked on the profile, so each round has to return there.
    await page.goBack();
  }
});

test("a guest's home, the quiz and signing in", async ({ page }) => {
  await page.goto('/');
  await audit(heading(page, 'Shop Bundles'));
  await button(page, 'Find your perfect shade').click();
  await audit(button(page, 'ENLARGE'));
  await page.goBack();
  await button(page, 'CREATE ACCOUNT').click();
  // Waiting for the selected tab, and not just for any tab, shows that the sign-up form is the one
  // being audited.
  await audit(page.getByRole('tab', { name: 'Sign Up', selected: true }));
  await tab(page, 'Log In').click();
  await audit(page.getByRole('link', { name: 'Forgot Password?' }));
});

test('the product page says what is open and what is chosen', async ({ page }) => {
  await openAs(page, 'plus', '/product/chestnut-brown-5n');
  // The scan checks that ARIA attributes are well formed, not that they tell the truth, so the
  // pressed and expanded states are asserted by hand.
  await expect(button(page, 'Best Match')).toHaveAttribute('aria-pressed', 'true');
  for (const name of [/^INGREDIENTS$/, /^REVIEWS$/]) {
    await expect(button(page, name)).toHaveAttribute('aria-expanded', 'false');
    await button(page, name).click();
    await expect(button(page, name)).toHaveAttribute('aria-expanded', 'true');
  }
  // The sections have to be opened first, so that the content they reveal is part of the scan.
  await audit(page.getByRole('article').first());

  await button(page, /^BUY NOW/).click();
  await audit(page.getByRole('radio', { name: 'One Time Order' }));
  await page.goBack();
  await button(page, 'TRY IT ON').click();
  await audit(page.getByText('CAMERA PERMISSION'));
  await page.getByTestId('pnm-continue-button').click();
  // Without this wait the next audit could still scan the dialog while it closes.
  await expect(page.getByRole('dialog')).toBeHidden();
  await audit(page.getByRole('radio', { name: 'Umber Brown' }));
});

test('the bag, the checkout and the order', async ({ page }) => {
  await openAs(page, 'plus', '/cart');
  await audit(page.getByRole('combobox', { name: 'Selected quantity' }).first());
  await page.getByTestId('confirm-checkout-button').click();
  await audit(button(page, 'CREDIT CARD'));
  await button(page, 'CREDIT CARD').click();
  // A locator is looked up anew at each use, so the same one serves the audit and the click.
  const placeOrder = site(page).getByRole('button', { name: 'Place order' });
  await audit(placeOrder);
  await placeOrder.click();
  await audit(button(page, 'Edits the Order'));
  await button(page, 'Edits the Order').click();
  // The amount is searched for within the order's own screen, so the same figure elsewhere on the
  // page cannot satisfy the check.
  await audit(screenOf(page, 'OrderDetailsScreen').getByText('$52.91'));
});

test('the steps of a booking', async ({ page }) => {
  await openAs(page, 'new', '/tressary/booking');
  await audit(heading(page, 'All regions'));
  // A salon comes before a service and a service before a time. Each audit sits between two steps,
  // because the next step leaves the screen it has to judge.
  await booking.chooseSalon(page);
  await booking.openService(page, 'All Over Color');
  await audit(page.getByRole('checkbox', { name: 'Blowout' }));
  await exactButton(page, 'CONTINUE').click();
  await booking.chooseTime(page);
  await audit(button(page, 'Join waitlist'));
  await booking.continueFromDate(page);
  await audit(page.getByText('Total amount'));
  await booking.confirmBooking(page);
  await audit(button(page, 'Apply Notes'));
});

// Registers one test for each row, opened directly at its address. The const assertion keeps the
// customers as literal types instead of widening them to string.
for (const [screen, customer, address, content] of [
  ['an appointment', 'plus', '/appointment?appointmentId=100204', 'GET DIRECTIONS'],

  [
    'an auto-delivery',
    'regular',
    '/dashboard/subscriptions/edit-subscription?subscriptionId=12600',
    'Ship now',
  ],
  ['the offer of Pro+', 'new', '/tressary/memberships/plenivo-pro-plus', 'CONTINUE WITH MEMBERSHIP'],
] as const)
  test(screen, async ({ page }) => {
    await openAs(page, customer, address);
    await audit(button(page, content));
  });

// Stands apart from the table above, whose rows find their content by a button's name; this screen
// is recognised by a test id.
test('the bill of a visit', async ({ page }) => {
  await openAs(page, 'proplus', '/appointment/checkout?appointmentId=100401');
  await audit(page.getByTestId('confirm-checkout-button'));
});
