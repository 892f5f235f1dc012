/*
 * Drives one browser page from the first slides through sign-up, quiz, try-on, checkout and
 * subscription, as a single test. Each step starts on the screen where the step before it ended,
 * so the steps cannot be reordered or run alone. The shade, the total and the delivery date set
 * early on are looked for again on later screens. Calls are counted and the clock is set through
 * the world fixture.
 */
import type { Page } from '@playwright/test';

import { amount } from '../bagPage';
import { exactButton, headerBack, site, tab } from '../controls';
import { expect, screenOf, test } from '../world';

test.use({ isNewInstallation: true });

async function takeQuiz(page: Page) {
  const quiz = screenOf(page, 'QuizScreen');
  const answer = async (question: string, choice: string) => {
    // The heading is awaited first, so a click cannot land on an option of the question before
    // while the quiz is still moving on.
    await expect(quiz.getByRole('heading', { name: question })).toBeVisible();
    // The anchors make the choice match whole: "Brown" accepts "Brown" and "Option Brown" but not
    // "Light brown", which a plain string would also find, being matched as a part and without
    // regard to case.
    await quiz.getByRole('radio', { name: new RegExp(`^(Option )?${choice}$`) }).click();
  };
  await answer('What is your natural hair color?', 'Light brown');
  await answer('Which color would you love to wear?', 'Brown');
  await answer('How deep should your brown be?', 'Medium');
  await answer('How much gray do you have?', 'No gray');
  await answer('Which tone do you like best?', 'Ash');
  for (const name of ['Cover my grays', 'Deepen my color', 'Be kind'])
    await quiz.getByRole('checkbox', { name }).click();
  await answer('How does your hair fall?', 'Wavy');
  await quiz.getByRole('textbox', { name: 'What should our colorists know' }).fill('My first color');
  await exactButton(page, 'Next').click();
  await quiz.getByRole('combobox', { name: 'Frequency options' }).selectOption({ label: 'Every 6 weeks' });
  await page.getByRole('button', { name: 'SEE MY MATCH' }).click();
}

test('a newcomer finds her shade, orders it by auto-delivery, and postpones the next box', async ({
  page,
  world,
}) => {
  test.slow();
  // The dates further down hang on this start: six weeks after June 1 is July 13, the first date
  // the membership tab must show.
  await world.startAt('2027-06-01T16:00:00Z');
  const product = screenOf(page, 'PDPScreen');
  const home = screenOf(page, 'DASHBOARD');

  await test.step('slides and sign-up', async () => {
    await page.goto('/');
    await exactButton(page, 'Get started').click();
    await page.getByText('CREATE ACCOUNT').click();
    await page.getByLabel('Email').fill('jane@example.com');
    await page.getByLabel('Password').fill('hair-color-2');
    // The double click checks that an impatient customer creates one account, not two; the count
    // of calls below proves it.
    await exactButton(page, 'SIGN UP').dblclick();
    // The calls are read once and not retried, so the form must have gone before they are counted.
    await expect(page.getByLabel('Email')).toBeHidden();
    expect(await world.calls('/createAccountWithEmail')).toHaveLength(1);
  });

  await test.step('the quiz and her match', async () => {
    await home
      .getByText(/Find your perfect shade$|Take color quiz/)
      .first()
      .click();
    await takeQuiz(page);
    await expect(page.getByRole('dialog')).toContainText('Truffle Brown');
    await page.getByTestId('shop-now-button').click();
    await expect(product.getByText('BEST MATCH', { exact: true })).toBeVisible();
  });

  await test.step('she tries a darker shade on, and takes it', async () => {
    await exactButton(product, 'TRY IT ON').click();
    await expect(page.getByText('CAMERA PERMISSION')).toBeVisible();
    await page.getByRole('button', { name: 'Continue' }).last().click();
    await page.getByRole('radio', { name: 'Umber Brown' }).click();
    await page.getByRole('button', { name: 'Choose this shade' }).click();
    // The try-on names the shade "Umber Brown", while the product screen shows it under this other
    // name. Bag, shipments and orders are later searched for the first name.
    await expect(product.getByTestId('product-name')).toHaveText('Dark neutral brown');
  });

  await test.step('auto-delivery into the bag', async () => {
    await product.getByTestId('pdp-buy-now-button').click();
    await page.getByRole('radio', { name: /Auto-Delivery/ }).click();
    await exactButton(page, 'ADD TO BAG').click();
    // Two offers follow one another, each with a "No thanks" of its own, so each button is looked
    // up within its own container.
    await exactButton(page.getByTestId('featured'), 'No thanks').click();
    await exactButton(page.getByTestId('products'), 'No thanks').click();
    await expect(screenOf(page, 'ShoppingBagScreen')).toContainText(/Recurring.*Umber Brown.*33\.99/);
    // The same $43.66 must come back as the order total and in the order details, so a change of
    // price, or of what is added to it, touches all three checks.
    await expect(amount(page, 'Total')).toContainText('$43.66');
  });

  await test.step('address, card and order', async () => {
    await page.getByTestId('confirm-checkout-button').click();
    await exactButton(page, 'CREDIT CARD').click();
    for (const [label, text] of Object.entries({
      'First name': 'Jane',
      'Last name': 'Doe',
      'Street address': '1 Main St',
      City: 'Boston',
      'Zip code': '02108',
      Phone: '617 555 0100',
      'Card number': '4242 4242 4242 4242',
      Expiration: '1299',
      'Security code': '123',
    }))
      await site(page).getByLabel(label).fill(text);
    // The state is a select element, which fill would reject, so it stays out of the loop above.
    await site(page).getByLabel('State').selectOption('MA');
    await site(page).getByRole('button', { name: 'Place order' }).click();
    await expect(amount(page, 'ORDER TOTAL')).toContainText('$43.66');
    await exactButton(page, 'Continue').click();
    await page.getByText('KEEP SHOPPING').click();
    await exactButton(page, 'Love it').click();
  });

  await test.step('it shows on the home tab and in her orders', async () => {
    await tab(page, 'HOME').click();
    await expect(home).toContainText(/Upcoming Shipments.*Umber Brown/);
    await tab(page, 'PROFILE').click();
    await page.getByTestId('ORDER HISTORY').click();
    await screenOf(page, 'OrderHistoryScreen').getByText('View details').click();
    await expect(screenOf(page, 'OrderDetailsScreen')).toContainText(/Umber Brown.*\$43\.66/s);
    await page.goBack();
    // The second step back waits until the first has taken effect; two in a row could otherwise
    // overlap while the details are still closing.
    await expect(screenOf(page, 'OrderDetailsScreen')).toBeHidden();
    await page.goBack();
  });

  await test.step('she postpones the next box, and finds the new date from both tabs', async () => {
    await tab(page, 'MEMBERSHIP').click();
    // A locator is looked up anew at each use, so this one also reads the changed row after the
    // return from the subscription.
    const row = page.getByLabel(/^Subscription main product/);
    await expect(row).toContainText(/Umber Brown.*July 13/);
    await row.click();
    await expect(screenOf(page, 'SubscriptionScreen')).toContainText(/1 Main St, Boston/);
    await exactButton(page, 'Pause subscription').click();
    // July 28 lies 15 days after the July 13 shown before, and both tabs must then name it.
    await exactButton(page, 'July 28, 2027').click();
    await exactButton(page, 'Confirm').click();
    await exactButton(page, 'BACK TO SUBSCRIPTION').click();
    await headerBack(page).click();
    await expect(row).toContainText('July 28');
    await tab(page, 'HOME').click();
    await exactButton(home, 'MANAGE').click();
    await expect(screenOf(page, 'SubscriptionScreen')).toContainText(/UPCOMING SHIPMENTS:\s*July 28/);
  });
});
