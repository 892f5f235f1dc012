/*
 * Takes the color quiz and a survey through the browser, both page by page and from the list that
 * a quiz with saved answers opens as. `answer` and `finishPages` carry a test along the pages, and
 * the small locators above them find questions and choices by what a user reads. Much of the rest
 * is about timing: saves are held back, made to fail or let go in a chosen order, to see that no
 * answer is lost and no page turns by itself. Tests that depend on the quiz's timers install the
 * clock before opening the page.
 */
import type { Page } from '@playwright/test';

import { button, headerBack, tab, toast } from './controls';
import { breakDown, expect, holdBack, openAs, screenOf, test } from './world';

const QUIZ = '/quiz/advisor_v2';
const GOALS = 'What should your new color do for you?';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
/**
 * The anchors keep 'Brown' from also finding 'Light brown', and the filter leaves out radios that
 * are in the document but not shown. The name goes into the pattern as it is, so one with a
 * character such as + or ( would need escaping.
 */
const option = (page: Page, name: string) =>
  page.getByRole('radio', { name: new RegExp(`^(Option )?${name}$`) }).filter({ visible: true });
/**
 * A plain string matches any part of the name, whatever its case, so the start of a long goal is
 * enough.
 */
const goal = (page: Page, name: string) => page.getByRole('checkbox', { name });
/**
 * Screens lower in the stack can keep their own back button in the document; the last one is
 * pressed.
 */
const back = (page: Page) => headerBack(page).last().click();
const frequency = (page: Page) => page.getByRole('combobox', { name: 'Frequency options' });

/** Answers one question after the other, each when its page has come. */
async function answer(page: Page, ...steps: [question: string, answer: string][]) {
  for (const [question, choice] of steps) {
    // Choices repeat from question to question, 'Black' for instance, so without this wait the
    // click could land on the page before.
    await expect(heading(page, question)).toBeVisible();
    await option(page, choice).click();
  }
}

/** From the goals' first tick to the last question. */
async function finishPages(page: Page) {
  await goal(page, 'Add shine').click();
  await button(page, 'Next').click();
  await answer(page, ['How does your hair fall?', 'Wavy']);
  const notes = page.getByRole('textbox', { name: 'What should our colorists know' });
  // Two characters are too few for a note and three are enough: 'No' leaves Next disabled, while
  // the click after 'Non' goes through only once it is enabled.
  await notes.fill('No');
  await expect(button(page, 'Next')).toBeDisabled();
  await notes.fill('Non');
  await button(page, 'Next').click();
  await expect(frequency(page)).toBeVisible();
  // The button appears only after a frequency has been chosen.
  await expect(button(page, 'SEE MY MATCH')).toBeHidden();
  await frequency(page).selectOption({ label: 'Every 6 weeks' });
}

test('from a product page through every kind of question to the best match', async ({ page, world }) => {
  test.slow();
  await openAs(page, 'new', '/product/chestnut-brown-5n');
  const prompt = page.getByText('Answer a few questions to reveal your perfect shade');
  await expect(prompt).toBeVisible();
  // Checked before the quiz so that the same label at the end can be put down to the match.
  await expect(page.getByText('BEST MATCH', { exact: true })).toBeHidden();
  await prompt.click();
  await expect(heading(page, 'Black & brown')).toBeVisible();

  await button(page, 'ENLARGE').first().click();
  await screenOf(page, 'EnlargePhotoScreen').waitFor();
  await button(page, 'Close').click();
  // Closing the enlarged photo must choose nothing; only Select does, as the next steps show.
  await expect(option(page, 'Black')).not.toBeChecked();
  // `nth` counts from zero, so this is the fourth swatch, the one that turns out to be Light
  // brown.
  await button(page, 'ENLARGE').nth(3).click();
  await button(page, 'Select').click();
  await expect(heading(page, 'Which color would you love to wear?')).toBeVisible();
  await back(page);
  await expect(option(page, 'Light brown')).toBeChecked();
  // Coming back must also scroll the chosen swatch into sight, at least nine tenths of it.
  await expect(option(page, 'Light brown')).toBeInViewport({ ratio: 0.9 });

  // The first answer is the one already checked. Choosing it again still has to turn the page.
  await answer(
    page,
    ['What is your natural hair color?', 'Light brown'],
    ['Which color would you love to wear?', 'Brown'],
    ['How deep should your brown be?', 'Medium'],
    ['How much gray do you have?', 'No gray'],
  );
  await expect(heading(page, 'Which tone do you like best?')).toBeVisible();
  await expect(screenOf(page, 'QuizScreen').getByRole('radio')).toHaveText(['Neutral', 'Ash', 'Mahogany']);
  await option(page, 'Ash').click();

  await expect(page.getByText('(Check at least 1 at most 3)')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();
  // The third tick reaches the maximum and turns the page without Next.
  for (const name of ['Cover my grays', 'Deepen my color', 'Be kind']) await goal(page, name).click();
  await expect(heading(page, 'How does your hair fall?')).toBeVisible();
  await back(page);
  // With three goals ticked, a fourth cannot be added until one is taken away.
  await expect(goal(page, 'Add shine')).toBeDisabled();
  // These clicks untick two of the three, which leaves 'Be kind'. `finishPages` then ticks 'Add
  // shine', the second, so the page stays and Next is needed.
  for (const name of ['Cover my grays', 'Deepen my color']) await goal(page, name).click();
  await finishPages(page);

  // A double press may ask for the match only once, hence the single call to each endpoint below.
  await button(page, 'SEE MY MATCH').dblclick();
  await expect(page.getByRole('dialog')).toContainText('Your permanent hair color match is...Truffle Brown');
  expect(await world.calls('/saveRecommendations')).toHaveLength(1);
  expect(await world.calls('/getBestColorMatch')).toHaveLength(1);
  await expect(screenOf(page, 'QuizScreen')).toBeHidden();
  await expect(screenOf(page, 'PDPScreen')).toBeVisible();
  // Polled, because the second request may still be on its way when the product page shows.
  await expect.poll(() => world.calls('/getProductByURLKey')).toHaveLength(2);

  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('Truffle Brown');
  await page.getByTestId('shop-now-button').click();
  await expect(page).toHaveURL(/truffle-brown/);
  await expect(page.getByText('BEST MATCH', { exact: true })).toBeVisible();
  await expect(prompt).toBeHidden();
});

test('a guest who wants red and has no gray gets a demi-permanent match', async ({ page }) => {
  // Opened without `openAs`, so nobody is signed in.
  await page.goto('/dashboard/subscriptions');
  await button(page, 'Find my perfect shade').click();
  await answer(
    page,
    ['What is your natural hair color?', 'Black'],
    ['Which color would you love to wear?', 'Red'],
    ['How deep should your red be?', 'Light'],
    ['How much gray do you have?', 'No gray'],
  );
  // How much gray there is decides which question follows. Each pair names the question expected
  // now and the answer to give after going back: the tone question shows, 'All gray' replaces it
  // with the one about resisting grays, and 'No gray' brings the tone question back.
  for (const [next, choice] of [
    ['Which tone do you like best?', 'All gray'],
    ['Do your grays resist color?', 'No gray'],
  ]) {
    await expect(heading(page, next!)).toBeVisible();
    await back(page);
    await answer(page, ['How much gray do you have?', choice!]);
  }
  await answer(page, ['Which tone do you like best?', 'Copper']);
  await finishPages(page);
  await button(page, 'SEE MY MATCH').click();
  await expect(page.getByRole('dialog')).toContainText(
    'Your demi-permanent hair color match is...Glintly Copper',
  );

  await page.getByText('MAYBE LATER').click();
  await tab(page, 'HOME').click();
  // This text shows that the tab has been drawn; otherwise the check that the invitation is hidden
  // could pass on an empty page.
  await expect(page.getByText('Already have an account?')).toBeVisible();
  await expect(page.getByText('Start by taking a short quiz')).toBeHidden();
});

test('a half-finished quiz is finished from its list', async ({ page }) => {
  await openAs(page, 'new', QUIZ);
  await answer(
    page,
    ['What is your natural hair color?', 'Black'],
    ['Which color would you love to wear?', 'Black'],
    ['How deep should your black be?', 'Dark'],
    ['How much gray do you have?', 'No gray'],
  );
  // Awaited so that the reload doesn't cut in before the last answer has been taken.
  await expect(heading(page, GOALS)).toBeVisible();
  await page.reload();

  await expect(button(page, 'Grays')).toContainText('No gray');
  await expect(button(page, 'SEE MY MATCH')).toBeDisabled();
  await button(page, /Hair goals.*Add a response/).click();
  // Ticked in the opposite order to the one the list shows further down, so the list doesn't
  // follow the order of the ticks. Its two entries are read without a space because they are
  // separate elements.
  for (const name of ['Add shine', 'Cover my grays']) {
    await goal(page, name).click();
    await expect(goal(page, name)).toBeChecked();
  }
  // A question opened from the list has no Next when several goals can be ticked; going back
  // returns to the list with them.
  await expect(button(page, 'Next')).toBeHidden();
  await back(page);
  await expect(button(page, 'Hair goals')).toContainText('Cover my graysAdd shine');

  await button(page, 'Texture').click();
  await option(page, 'Curly').click();
  await button(page, 'Notes').click();
  await page.getByRole('textbox').fill('Sensitive scalp');
  await back(page);
  await button(page, /^Frequency/).click();
  await frequency(page).selectOption({ label: 'Every 8 weeks' });
  await button(page, 'SEE MY MATCH').click();
  await expect(page.getByRole('dialog')).toContainText('Onyx Black');
});

test('a changed answer lasts, and one that cannot be saved finishes nothing', async ({ page, world }) => {
  // The clock has to be installed before the page loads for the page's timers to run on it.
  await page.clock.install();
  const offerTones = await holdBack(page, '/getHairToneOptionsV2');
  await openAs(page, 'plus', `${QUIZ}?noAutoSave=false&withModal=true&message=Hi`);
  await button(page, 'Texture').click();
  await expect(screenOf(page, 'QuestionScreen').getByRole('progressbar')).toBeVisible();
  // `count()` looks once and doesn't wait: at this moment, with the question still loading, the
  // `message` in the address has raised no toast.
  expect(await toast(page).count()).toBe(0);
  offerTones();
  await option(page, 'Coily').click();
  await expect(screenOf(page, 'QuestionScreen')).toBeHidden();
  // A string is compared with the whole address, so this also checks that the query is gone.
  await expect(page).toHaveURL(QUIZ);
  await page.reload();
  await expect(button(page, 'Texture')).toContainText('Coily');

  // Two failures, one for the save when 'Curly' is chosen and one for the new attempt that SEE MY
  // MATCH makes.
  await world.next({ path: '/persistCustomerAnswers', status: 500, times: 2 });
  await button(page, 'Texture').click();
  await option(page, 'Curly').click();
  await expect(page.getByRole('alert')).toHaveText("We're sorry something went wrong.");
  // The choice stays on the page although it couldn't be saved, so that it isn't lost.
  await expect(option(page, 'Curly')).toBeChecked();
  await button(page, 'Close').click();
  await back(page);
  await button(page, 'SEE MY MATCH').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(button(page, 'Texture')).toBeVisible();
  // No match may be asked for while an answer is unsaved.
  expect(await world.calls('/getBestColorMatch')).toEqual([]);

  // Any sooner, the quiz would take it for the second half of a double press.
  await page.clock.runFor(1000);
  await button(page, 'SEE MY MATCH').click();
  await expect(page.getByRole('dialog')).toContainText('Chestnut Brown');
});

test('an answer that is saved late neither turns the page nor is lost', async ({ page }) => {
  await page.clock.install();
  const openQuiz = () => button(page, 'Find my perfect shade').click();
  await openAs(page, 'new', '/dashboard/subscriptions');
  await openQuiz();
  await answer(page, ['What is your natural hair color?', 'Light brown']);
  await expect(option(page, 'Brown')).toBeInViewport();

  const firstSave = await holdBack(page, '/persistCustomerAnswers');
  await option(page, 'Brown').click();
  await back(page);
  await expect(option(page, 'Light brown')).toBeInViewport();
  await option(page, 'Black').click();
  // The first save is still held here. The second waits for its answer before it is sent, so this
  // hold is in time to catch it.
  const secondSave = await holdBack(page, '/persistCustomerAnswers');
  // Left without `await` on purpose: the listening must begin before `firstSave()`, or the request
  // could go by unseen.
  const isSecondSent = page.waitForRequest('**/persistCustomerAnswers');
  firstSave();
  await isSecondSent;
  await page.clock.runFor(1000);
  // The first save belonged to the question after this one. Its late answer, and a second of
  // timers, must not move the user off the page she went back to.
  await expect(heading(page, 'What is your natural hair color?')).toBeInViewport();
  // The quiz is left and opened again with the second save still under way, and the list must show
  // 'Black' all the same.
  await back(page);
  await openQuiz();
  secondSave();
  await expect(button(page, 'Natural color')).toContainText('Black');
});

test('an enlarged swatch can be chosen after the quiz has gone back to its list', async ({ page }) => {
  await openAs(page, 'plus', QUIZ);
  await button(page, 'Natural color').click();
  const save = await holdBack(page, '/persistCustomerAnswers');
  await option(page, 'Light brown').click();
  // The first swatch is Black, while the save being held is for Light brown. The last check tells
  // which of the two was kept.
  await button(page, 'ENLARGE').first().click();
  await screenOf(page, 'EnlargePhotoScreen').waitFor();
  save();
  // The question has to be gone from the document, not just covered, before Select is pressed;
  // that is the case under test.
  await expect(page.getByTestId('route-QuestionScreen')).toHaveCount(0);
  await button(page, 'Select').click();
  await expect(button(page, 'Natural color')).toContainText('Black');
});

test('a match that fails to come is not announced, and can be asked for again', async ({ page, world }) => {
  // Only one failure is queued, so the request that Refresh sends gets a normal answer.
  await world.next({ path: '/getBestColorMatch', status: 500 });
  await openAs(page, 'plus', QUIZ);
  await button(page, 'SEE MY MATCH').click();
  await expect(page.getByRole('dialog')).toContainText('Oops, something went wrong');
  await expect(page.getByRole('dialog')).not.toContainText('match is');
  await button(page.getByRole('dialog'), 'Refresh').click();
  await expect(page.getByRole('dialog')).toContainText('Chestnut Brown');
});

test('a quiz whose saved answers fail to load can be tried again, and left', async ({ page }) => {
  const mend = await breakDown(page, '/getQuizAnswers');
  await openAs(page, 'new', QUIZ);
  await expect(screenOf(page, 'QuizScreen').getByTestId('error-screen')).toBeVisible();
  // Mended before the press, or the new attempt would fail like the first.
  mend();
  await screenOf(page, 'QuizScreen').getByTestId('refresh-endpoint-button').click();
  await expect(heading(page, 'What is your natural hair color?')).toBeVisible();
  await back(page);
  await expect(screenOf(page, 'QuizScreen')).toBeHidden();
});

test('a survey runs page by page, ends in the shop and leaves the color quiz alone', async ({ page }) => {
  await openAs(page, 'plus', '/quiz/care_survey');
  await answer(page, ['How does your color look after four weeks?', 'Something else']);
  // 'Something else' asks for words of its own, so it neither turns the page nor enables Next
  // until the text is filled in.
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByRole('textbox').fill('Brassy');
  await button(page, 'Next').click();
  await expect(heading(page, 'What is part of your routine?')).toBeVisible();
  // Pressed without a choice: this question may be skipped.
  await button(page, 'Next').click();
  await page.getByRole('radio', { name: 'Warm' }).click();
  await button(page, 'DONE').click();
  await expect(screenOf(page, 'ShopScreen')).toBeVisible();
  await expect(screenOf(page, 'QuizScreen')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();

  await page.goto(QUIZ);
  // Enabled only if the color quiz still has its answers after the survey has been saved.
  await expect(button(page, 'SEE MY MATCH')).toBeEnabled();
});
