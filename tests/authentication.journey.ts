/*
 * Walks a customer in and out of the app: by password, Google or a one-time link, as a guest,
 * through sign-up and through a new password. The tests act on page as she would, and use world to
 * set up failures and to read the recorded requests. EMAIL belongs to an account that exists from
 * the start. Links come out of the recorded mail, so one has to be asked for on the page before
 * mailedLink runs.
 */
import type { Page } from '@playwright/test';

import { toast } from './controls';
import type { World } from './world';
import { cutOff, expect, holdBack, signIn, signOut, test } from './world';

const EMAIL = 'plus@velmora.example';

const logIn = (page: Page) => page.getByRole('button', { name: 'LOG IN', exact: true });
const closeButton = (page: Page) => page.getByTestId('close-modal-button');
const homeTab = (page: Page) => page.getByRole('tab', { name: 'HOME', selected: true });

/**
 * Takes the first recorded mail and keeps only the path and query of its link, so that goto opens
 * it on the address under test. It does not wait: with no mail recorded yet it throws.
 */
async function mailedLink(world: World) {
  const [mail] = await world.calls('/mail');
  const { pathname, search } = new URL((mail!.body as { link: string }).link);
  return pathname + search;
}

test.describe('logging in', () => {
  test.beforeEach(({ page }) => page.goto('/login'));

  test('tells what is wrong with the form, then follows each change', async ({ page, world }) => {
    await logIn(page).click();
    await expect(page.getByText('Required')).toHaveCount(2);
    // The space is what makes this address wrong, as a@b passes below without a dot. The passwords
    // lie on either side of the limit, with 7 and 8 characters.
    await page.getByLabel('Email').fill('a b@c');
    await page.getByLabel('Password').fill('1234567');
    await expect(page.getByText('E-mail is not valid')).toBeVisible();
    await expect(page.getByText('Password is too short (minimum is 8 characters)')).toBeVisible();
    await page.getByLabel('Email').fill('a@b');
    await page.getByLabel('Password').fill('12345678');
    // The messages go as the fields are corrected, without another press of LOG IN. The one press
    // met an empty form, so no request may have been made.
    await expect(page.getByRole('alert')).toHaveCount(0);
    expect(await world.calls('/loginWithEmail')).toEqual([]);
  });

  test('by the keyboard, once, with nothing to go back to', async ({ page, world }) => {
    // With the answer held, the form is still waiting when Enter is pressed again in the password
    // field. The single call counted at the end shows that it was not sent twice.
    const answer = await holdBack(page, '/loginWithEmail');
    await page.getByLabel('Email').fill(EMAIL);
    await page.keyboard.press('Enter');
    // Typed at whatever has the focus, so Enter in the e-mail field must have moved it to the
    // password.
    await page.keyboard.type('hair-color-1');
    await page.keyboard.press('Enter');
    await page.getByLabel('Password').press('Enter');
    answer();
    await expect(homeTab(page)).toBeVisible();
    expect(await world.calls('/loginWithEmail')).toHaveLength(1);
    await page.goBack();
    await expect(logIn(page)).toBeHidden();
  });

  test('keeps what was typed when it fails', async ({ page }) => {
    // Only the first request is cut off. The second press sends the same untouched fields, which
    // are then rejected, so the values must survive both kinds of failure.
    await cutOff(page, '/loginWithEmail');
    await page.getByLabel('Email').fill(EMAIL);
    await page.getByLabel('Password').fill('wrong-password');
    await logIn(page).click();
    await expect(toast(page)).toHaveText('Network Error');
    await logIn(page).click();
    await expect(toast(page)).toContainText('do not match our records');
    await expect(page.getByLabel('Email')).toHaveValue(EMAIL);
    await expect(page.getByLabel('Password')).toHaveValue('wrong-password');
  });

  test('with Google, unless the customer or the back end declines', async ({ page, world }) => {
    const google = page.getByRole('button', { name: 'CONTINUE WITH GOOGLE' });
    // The chooser is in an iframe, which page locators do not look into. Locators are resolved on
    // use, so these serve again each time it opens.
    const chooser = page.frameLocator('iframe[title="Sign in with Google"]');
    const account = chooser.getByRole('button', { name: 'Paula Lane' });
    await google.click();
    await chooser.getByRole('button', { name: 'Cancel' }).click();
    await world.next({ path: '/loginWithGoogle', status: 500 });
    await google.click();
    await account.click();
    await expect(toast(page)).toHaveText('There was a problem while signing in with Google');
    await google.click();
    await account.click();
    await expect(homeTab(page)).toBeVisible();
    // Three openings, two calls: the cancelled one sends nothing, the second gets the 500 and the
    // third succeeds.
    expect(await world.calls('/loginWithGoogle')).toHaveLength(2);
  });
});

test('a guest looks around, and closes sign-in where it was opened', async ({ page }) => {
  await page.goto('/login');
  await page.getByRole('button', { name: 'Continue as a guest' }).click();
  await expect(homeTab(page)).toBeVisible();
  await page.getByRole('tab', { name: 'PROFILE' }).click();
  await page.getByRole('button', { name: 'SIGN IN' }).click();
  await closeButton(page).click();
  await expect(page.getByRole('tab', { name: 'PROFILE', selected: true })).toBeVisible();
});

test('remembers the last e-mail after a log-out', async ({ page }) => {
  await signIn(page);
  await signOut(page);
  await page.getByRole('button', { name: 'SIGN IN' }).click();
  await expect(page.getByLabel('Email')).toHaveValue(EMAIL);
});

test('signs up, with texts for who gives a number', async ({ page, world }) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'Create an account' }).click();
  const [phone, boxes] = [page.getByLabel('Phone Number'), page.getByRole('checkbox')];
  // Keys are pressed one by one to see the form react while typing: the first digit ticks both
  // boxes, and all ten are shown as (555) 123 4567.
  await phone.pressSequentially('5');
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await phone.pressSequentially('551234567');
  await expect(phone).toHaveValue('(555) 123 4567');
  // Without a number both boxes are cleared and locked. Entering one ticks them again, so one
  // click on the last box leaves the first on and the second off.
  await phone.fill('');
  await expect(page.getByRole('checkbox', { checked: false, disabled: true })).toHaveCount(2);
  await phone.fill('(555) 123-4567');
  await boxes.last().click();

  await page.getByLabel('Email').fill(EMAIL);
  await page.getByLabel('Password').fill('hair-color-2');
  await page.getByRole('button', { name: 'SIGN UP' }).click();
  await expect(toast(page)).toHaveText('There is already an account with this email.');
  await page.getByLabel('Email').fill('jane@example.com');
  await page.getByRole('button', { name: 'SIGN UP' }).click();
  await expect(homeTab(page)).toBeVisible();
  // The last call is the accepted one, as the refused address came before it. The number typed
  // with brackets and a hyphen is sent as ten bare digits.
  expect((await world.calls('/createAccountWithEmail')).at(-1)!.body).toEqual({
    email: 'jane@example.com',
    password: 'hair-color-2',
    phone: '5551234567',
    optInSmsTransactional: true,
    optInSmsMarketing: false,
  });
});

test('sends a link to who forgot the password, which leads to a new one', async ({ page, world }) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  const [email, send] = [
    page.getByTestId('forgot-password-email-input'),
    page.getByTestId('forgot-password-submit-button'),
  ];
  await email.fill('plus@velmora');
  await expect(send).toBeDisabled();
  await email.fill(EMAIL);
  await cutOff(page, '/forgotPassword');
  await send.click();
  await expect(toast(page)).toHaveText('Network Error');
  await send.click();
  await expect(page.getByText(EMAIL)).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  await expect(email).toHaveValue('');

  // Listening starts before the goto, because the popup may open during it and a past event is not
  // delivered later.
  const opened = page.waitForEvent('popup');
  await page.goto(await mailedLink(world));
  const website = await opened;
  const [password, save] = [
    website.getByLabel('New password'),
    website.getByRole('button', { name: 'Save' }),
  ];
  await password.fill('short');
  await save.click();
  await expect(website.getByText('at least 8 characters')).toBeVisible();
  await password.fill('hair-color-2');
  await save.click();
  await expect(website.getByRole('heading', { name: 'Your new password is saved' })).toBeVisible();
  // Loading the same address again is the second use of the link, which must be refused.
  await website.goto(website.url());
  await expect(website.getByRole('heading', { name: 'This link has been used' })).toBeVisible();

  await page.goto('/login');
  await page.getByLabel('Email').fill(EMAIL);
  await page.getByLabel('Password').fill('hair-color-2');
  await logIn(page).click();
  await expect(homeTab(page)).toBeVisible();
});

test.describe('a one-time link', () => {
  async function sentLink(page: Page, world: World) {
    await page.goto('/login');
    await page.getByRole('button', { name: 'get a one time log in link' }).click();
    await page.getByTestId('one-time-auth-email-input').fill(EMAIL);
    await page.getByTestId('one-time-auth-submit-button').click();
    await expect(page.getByText('Your link has been sent to')).toBeVisible();
    return mailedLink(world);
  }

  test('signs in once and leaves no code in the address', async ({ page, world }) => {
    const link = await sentLink(page, world);
    await page.goto(link);
    await expect(homeTab(page)).toBeVisible();
    expect(page.url()).not.toContain('magicCode');
    // Signed out first, so that the second visit is judged by the link and not by an open session.
    await signOut(page);
    await page.goto(link);
    await expect(toast(page)).toHaveText('This link has been used or has expired.');
    await expect(logIn(page)).toBeVisible();
    await closeButton(page).click();
    await expect(homeTab(page)).toBeVisible();
  });

  test('without a code leads to the form', async ({ page }) => {
    await page.goto('/signin?view=loginWithMagicLink');
    await expect(logIn(page)).toBeVisible();
  });
});
