/*
 * Checks that nothing of one customer is left for the next on the same device. Paula visits her
 * tabs and books as far as the review, then one of `CHANGES` hands over to Nora, whose tabs, bag
 * and booking must be her own. The scenario runs once for each way of handing over, and the key of
 * that way is part of the test's title. What Paula leaves behind, such as a promo, a card and a
 * full bag, is what the later checks look for.
 */
import type { Page } from '@playwright/test';

import { IN_THE_CITY } from '../bagPage';
import {
  chooseSalon,
  chooseService,
  chooseTime,
  confirmBooking,
  continueFromDate,
  dayOf,
  expectStep,
  IN_NEW_YORK,
  SUNDAY_MORNING,
  totalOf,
  reviewRootsWithMembership,
} from '../bookingPage';
import { exactButton, tab } from '../controls';
import type { World } from '../world';
import { bodiesOf, expect, fillInSignIn, intercept, openAs, screenOf, signOut, test } from '../world';

test.use({ ...IN_NEW_YORK, ...IN_THE_CITY });

/** What each tab shows of Paula, who books first, and in its place for Nora, who has just signed up. */
const TABS = {
  HOME: { paula: /Paula/i, nora: /Nora/i },
  'VISIT US': { paula: /Roots Package/i, nora: /Let us color your hair/i },
  MEMBERSHIP: { paula: /Plenivo Plus/i, nora: /No memberships yet/i },
  PROFILE: { paula: /Medium brown/i, nora: /Take color quiz/i },
};

/**
 * The same words can stand in several places, also on tabs that aren't shown, so the first visible
 * one is taken.
 */
const shownText = (page: Page, text: RegExp) => page.getByText(text).filter({ visible: true }).first();

async function beginBooking(page: Page) {
  await tab(page, 'VISIT US').click();
  await screenOf(page, 'VISIT_US_SCREEN')
    .getByRole('button', { name: /^book (an|now)/i })
    .first()
    .click();
  await expectStep(page, 'Location');
}

/** From one customer to the next. */
const CHANGES = {
  async 'signs out'(page: Page) {
    await page.goBack();
    await signOut(page);
    await exactButton(page, 'SIGN IN').click();
    await fillInSignIn(page, 'new');
  },
  async 'loses her session'(page: Page, world: World) {
    // Set before the session expires, so that it can't be renewed unnoticed and the app has to ask
    // for a sign-in.
    await world.next({ path: '/refreshSessionToken', status: 401 });
    // Any sooner, a read that is still under way could end the session before her press.
    await intercept(page, '**/api/bookAppointment', (route) => world.expire().then(() => route.continue()));
    // This press sends the request during which the session ends, so the sign-in comes up in the
    // middle of the booking.
    await exactButton(page, 'pay and confirm booking').click();
    await fillInSignIn(page, 'new');
    // Whose session has ended goes on where she was; for somebody else that is a booking without a choice.
    await expectStep(page, 'Location');
    // The next step goes through the tabs, so the booking has to be closed first.
    await exactButton(page, 'Close').click();
  },
};

for (const [way, change] of Object.entries(CHANGES)) {
  test(`she ${way} in the middle of a booking, and the next customer finds nothing of hers`, async ({
    page,
    world,
  }) => {
    await world.startAt(SUNDAY_MORNING);
    await openAs(page, 'plus');

    await test.step('Paula looks at her tabs and books as far as the review', async () => {
      for (const [name, { paula }] of Object.entries(TABS)) {
        await tab(page, name).click();
        await expect(shownText(page, paula)).toBeVisible();
      }
      await expect(exactButton(page, 'Shopping bag: 3')).toBeVisible();
      await beginBooking(page);
      await chooseSalon(page);
      await reviewRootsWithMembership(page);
      await page.getByPlaceholder('Enter promo code...').fill('welcome10');
      await exactButton(page, 'apply').click();
      // The promo must really be applied, or its absence from Nora's booking would prove nothing.
      await expect(exactButton(page, '1 promo applied')).toBeVisible();
      await expect(page.getByText('Visa 4242')).toBeVisible();
    });

    await change(page, world);

    await test.step("the tabs are Nora's alone", async () => {
      for (const [name, { nora }] of Object.entries(TABS)) {
        await tab(page, name).click();
        // Nora's own text is awaited first. The check after it says what must not be there and
        // would pass at once on a tab that is still empty.
        await expect(shownText(page, nora)).toBeVisible();
        // The text of the whole body includes what is hidden, so traces of Paula on tabs in the
        // background count as well.
        await expect(page.locator('body')).not.toContainText(
          /Paula|plus@velmora|Roots Package|Medium brown|Dec(ember)? 29/i,
        );
      }
      await tab(page, 'SHOP').click();
      // Without products the button has no number; for Paula it was 3.
      await expect(page.getByRole('button', { name: 'Shopping bag' })).toHaveText('');
    });

    await test.step('and so is her booking', async () => {
      await beginBooking(page);
      await chooseSalon(page);
      await chooseService(page, 'All Over Color');
      await expect(dayOf(page, '20 December')).toBeChecked();
      await chooseTime(page);
      await continueFromDate(page);
      await expect(totalOf(page)).toContainText('$125.00');
      await expect(page.getByText('new@velmora.example').last()).toBeVisible();
      await confirmBooking(page);
      // The last booking is Nora's, whatever was sent before the change of customer.
      const booking = (await bodiesOf(world, '/bookAppointment')).at(-1);
      expect(booking).toMatchObject({ serviceId: 103, promos: [], appointmentId: null });
      // `toMatchObject` ignores properties it isn't given, so the ones that must be missing need
      // checks of their own.
      expect(booking).not.toHaveProperty('phoneMobile');
      expect(booking).not.toHaveProperty('paymentMethodId');
    });
  });
}
