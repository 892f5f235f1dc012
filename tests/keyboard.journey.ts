/*
 * Goes through a purchase, a booking, a password reset and a change of screen by key presses, and
 * checks that labels still fit at twice their text size. The two long journeys are chains of
 * tabTo, which moves the focus to a control with Tab, checks the control and presses a key there.
 * Each call starts from where the last key left the focus, so the steps can't change places.
 */
import type { Locator, Page } from '@playwright/test';

import { IN_THE_CITY } from './bagPage';
import { dayOf, flowOf, IN_NEW_YORK, SUNDAY_MORNING } from './bookingPage';
import { exactButton, site } from './controls';
import { bodiesOf, expect, openAs, screenOf, test } from './world';

const focused = (page: Page) => page.locator(':focus');

/** Presses Tab until the control has the focus, and then the key. */
async function tabTo(control: Locator, key = 'Enter') {
  const { keyboard } = control.page();
  await expect(control).toBeEnabled();
  const hasFocus = () => control.evaluate((element) => element.matches(':focus'));
  // The focus is asked for before each Tab, so a control that already has it costs no step. After
  // 100 steps the loop gives up, and the next check names the control that Tab didn't reach.
  for (let steps = 0; steps < 100 && !(await hasFocus()); steps += 1) await keyboard.press('Tab');
  await expect(control).toBeFocused();
  await expect(control).not.toHaveCSS('outline-style', 'none');
  await expect(control).toBeInViewport();
  await keyboard.press(key);
}

test.describe('by keyboard alone', () => {
  test.use({ ...IN_THE_CITY, ...IN_NEW_YORK });
  // Each Tab in tabTo takes round trips to the browser, which add up over a journey, so the time
  // limit is tripled.
  test.beforeEach(() => test.slow());

  test('a color kit is bought', async ({ page }) => {
    await openAs(page, 'subscriber', '/shop');
    await tabTo(exactButton(page, /^Product: Umber Brown/).first());
    await tabTo(exactButton(page, /^BUY NOW/));
    // Space picks a radio button or ticks a checkbox, where Enter, the default of tabTo, is for
    // buttons and links.
    await tabTo(page.getByRole('radio', { name: 'One Time Order' }), 'Space');
    await tabTo(screenOf(page, 'PurchasePanelScreen').getByRole('button', { name: 'ADD TO BAG' }));
    await tabTo(page.getByTestId('featured').getByRole('button', { name: 'No thanks' }));
    await tabTo(page.getByTestId('products').getByRole('button', { name: 'No thanks' }));
    await tabTo(page.getByTestId('confirm-checkout-button'));
    // The window takes the focus once it has faded in, also from a control in it.
    await expect(page.getByRole('dialog')).toBeFocused();
    await tabTo(exactButton(page, 'CREDIT CARD'));
    await tabTo(site(page).getByRole('button', { name: 'Place order' }));
    await expect(screenOf(page, 'CheckoutCompleteScreen')).toContainText(
      /THANKS FOR YOUR ORDER.*Umber Brown/,
    );
  });

  test('a visit is booked', async ({ page, world }) => {
    await world.startAt(SUNDAY_MORNING);
    await openAs(page, 'new', '/tressary');
    await tabTo(exactButton(page, 'Book an appointment'));
    await tabTo(exactButton(page, /^New York/).first());
    await tabTo(page.getByRole('group', { name: 'Union Square' }).getByRole('button'));
    // The step that has gone doesn't take the focus with it.
    await expect(flowOf(page).locator(':focus')).toContainText('All Services');
    await tabTo(exactButton(page, /^All Over Color \|/));
    await tabTo(page.getByRole('checkbox', { name: 'Blowout' }), 'Space');
    await tabTo(exactButton(page, 'CONTINUE'));
    await tabTo(dayOf(page, '23 December'), 'Space');
    await tabTo(page.getByRole('radio', { name: '1:00 pm', exact: true }), 'Space');
    await tabTo(exactButton(page, /^CONTINUE Wed/));
    // No tabTo leads here: the field has to take the focus by itself, or the digits typed next
    // would go elsewhere. They reach the back end as (555) 123 4567.
    await expect(page.getByTestId('phone-input')).toBeFocused();
    await page.keyboard.type('5551234567');
    await tabTo(exactButton(page, 'Confirm Booking'));
    await expect(screenOf(page, 'AppointmentConfirmation')).toBeVisible();
    expect(await bodiesOf(world, '/bookAppointment')).toMatchObject([
      { locationId: 11, date: 20261223, addOnTreatments: [203], phoneMobile: '(555) 123 4567' },
    ]);
  });
});

test('a password is reset by keyboard alone, and the covered form is out of its way', async ({
  page,
  world,
}) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'Forgot Password?' }).press('Enter');
  const sheet = screenOf(page, 'ForgotPasswordScreen');
  await expect(sheet.getByLabel('Email')).toBeVisible();
  // A locator within the sheet finds its descendants but not the sheet itself, so the two cases
  // are joined.
  await expect(sheet.and(focused(page)).or(sheet.locator(':focus'))).toHaveCount(1);

  for (let step = 0; step < 6; step += 1) {
    await page.keyboard.press('Tab');
    // Asked after each step, since the focus could pass through the covered form and be out again
    // by the sixth.
    await expect(screenOf(page, 'AuthenticationScreen').locator(':focus')).toHaveCount(0);
  }
  await sheet.getByLabel('Email').fill('plus@velmora.example');
  await page.keyboard.press('Enter');
  await expect(page.getByText(/has been sent/)).toBeVisible();
  expect(await world.calls('/forgotPassword')).toHaveLength(1);
});

test('the focus follows to a new screen, and comes back to the control that opened it', async ({ page }) => {
  await openAs(page, 'new', '/shop');
  const seeAll = page.getByRole('button', { name: /see all/i }).first();
  await seeAll.press('Enter');
  await expect(screenOf(page, 'AllProductsCategoryScreen')).toBeFocused();
  await page.goBack();
  await expect(seeAll).toBeFocused();
});

test('labels keep inside their controls at twice the text size', async ({ page }) => {
  const overflowing = (selector: string) =>
    page.locator(selector).evaluateAll((controls) =>
      controls.flatMap((control) => {
        const text = [...control.querySelectorAll<HTMLElement>('[dir="auto"]')].at(-1)!;
        // Both sizes are read before either is written. The computed style is live, so a line
        // height that follows the font size would otherwise be doubled twice. A font size of 14px
        // becomes calc(2 * 14px), which is 28px.
        const { fontSize, lineHeight } = getComputedStyle(text);
        text.style.fontSize = `calc(2 * ${fontSize})`;
        text.style.lineHeight = `calc(2 * ${lineHeight})`;
        // Measured after the change. One pixel is allowed for rounding: in a label 80 wide, text
        // of 81 fits and text of 82 doesn't.
        const [inner, outer] = [text.getBoundingClientRect(), text.parentElement!.getBoundingClientRect()];
        const fits =
          text.scrollWidth <= text.clientWidth + 1 && inner.bottom <= Math.min(outer.bottom, innerHeight) + 1;
        return fits ? [] : [text.textContent];
      }),
    );
  await page.goto('/login');
  // Measuring doesn't wait, and no controls would give an empty list and pass, so a control has to
  // show first.
  await expect(page.getByRole('tab', { name: 'Sign Up' })).toBeVisible();
  expect(await overflowing('[role="tab"]')).toEqual([]);

  await openAs(page, 'plus', '/shop');
  const bag = page.getByRole('button', { name: /bag: 3/i });
  await expect(bag).toBeVisible();
  expect(await overflowing('[role="tab"], [role="button"][aria-label$=": 3"]')).toEqual([]);
});
