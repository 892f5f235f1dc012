/*
 * Plays the color quiz through the app's own controller against an in-process back end and checks
 * which shade comes out. Each case signs in under its own name through connect, whose request
 * function carries the controller's calls as well as the test's direct ones. The test answers
 * whatever question the controller calls the first missing one, waits until no request is under
 * way, and repeats until none is missing. Only then does it finish the quiz and compare the
 * questions asked, the callbacks and the stored history.
 */
import { operations } from '@/data/api/operations';
import { QuizController } from '@/screens/quiz/engine/QuizController';
import type { QuizRequests } from '@/screens/quiz/engine/owner';
import type { Question } from '@/screens/quiz/engine/questions';

import { createBackend } from '../server/app';
import { startWorld } from '../server/world';

import { doneQuiz } from './demo';

const backend = createBackend({ withControl: false });

// The quiz's guard against a double press sets a timer, which must end with these tests.
jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

/** A new customer's way to the back end, and a promise that it has gone quiet. */
function connect(name: string) {
  const world = startWorld(name);
  const account = world.findAccount('new@velmora.example')!;
  const headers = { 'x-world': name, 'x-cust-auth': world.signIn(account).token };
  // Requests sent but not yet answered. The controller's calls are not awaited below, so quiet
  // watches this count instead.
  let underWay = 0;

  async function request(path: string, body?: unknown) {
    underWay += 1;
    const method = body ? 'POST' : 'GET';
    const response = await backend.request(`/api${path}`, { method, headers, body: JSON.stringify(body) });
    // Counted down before the status check, so that a refused request cannot keep quiet waiting
    // forever.
    underWay -= 1;
    if (!response.ok) throw new Error(`${path}: ${response.status}`);
    return { data: await response.json() };
  }
  async function quiet() {
    // Waits at least one turn of the event loop before it reads the count, so that requests a call
    // has only queued can start. This is why setImmediate is left out of the fake timers.
    do await new Promise(setImmediate);
    while (underWay);
  }
  // One function for each quiz operation in the app's table, all through request, so that the
  // controller's traffic is counted too. The cast is needed because Object.fromEntries loses the
  // operation names.
  const service = Object.fromEntries(
    Object.entries(operations.quiz).map(([operation, { path }]) => [
      operation,
      (body: unknown) => request(path, body),
    ]),
  ) as unknown as QuizRequests;
  return { account, quiet, request, service };
}

/**
 * A single answer and a list go the same way: 'ash' becomes ['ash'], while a list is given value
 * by value.
 */
function give(quiz: QuizController, question: Question, answer: unknown) {
  if (question.type === 'short-text') quiz.setAdditionalText(question, 'I usually color at home.');
  else for (const value of [answer].flat()) quiz.setAnswer(question, value);
  if (question._continueButton) quiz.continueQuestion(question);
}

// Here skipped names the questions that these answers make needless: without gray,
// color_resistant_grays must not be asked.
it.each<{ name: string; changes: object; skipped: string[]; match: string }>([
  { name: 'brown', changes: {}, skipped: [], match: 'chestnut-brown-5n' },
  { name: 'another tone', changes: { hair_tone: 'ash' }, skipped: [], match: 'truffle-brown-5a' },
  {
    name: 'one tone and no gray',
    changes: { hair_color: 'black', gray_quantity: 'no_gray' },
    skipped: ['hair_tone', 'color_resistant_grays'],
    match: 'onyx-black-1n',
  },
  {
    name: 'red and no gray',
    changes: { hair_color: 'red', gray_quantity: 'no_gray', hair_tone: 'copper' },
    skipped: ['color_resistant_grays'],
    match: 'glintly-copper',
  },
])('the color quiz finds a match for $name', async ({ name, changes, skipped, match }) => {
  const { account, quiet, request, service } = connect(name);
  const { data: flow } = await request('/getQuizFlow?name=advisor_v2');
  const { data: saved } = await request('/getQuizAnswers');
  const methods = { onComplete: jest.fn(), onRedirect: jest.fn(), notify: jest.fn() };
  const quiz = new QuizController({}, methods, flow, saved, service);
  // The changes come last and win over doneQuiz, whose other answers stand.
  const chosen: Record<string, unknown> = { ...doneQuiz, ...changes };

  const asked: string[] = [];
  for (let question = quiz.getFirstMissingQuestion(); question; question = quiz.getFirstMissingQuestion()) {
    // A question still missing after its answer would keep this loop going forever; meeting its
    // key again fails the test instead.
    expect(asked).not.toContain(question.key);
    asked.push(question.key);
    give(quiz, question, chosen[question.key]);
    await quiet();
  }
  await expect(request('/getBestColorMatch')).resolves.toMatchObject({ data: { code: match } });
  quiz.finishQuiz();
  await quiet();

  const allKeys = quiz.quiz.questions.map(({ key }) => key);
  // The filter keeps the flow's order, so this checks the order of the questions as well as their
  // choice.
  expect(asked).toEqual(allKeys.filter((key) => !skipped.includes(key)));
  expect(methods.onRedirect).toHaveBeenCalledWith('/shop');
  expect(methods.onComplete).toHaveBeenCalledTimes(1);
  expect(methods.notify).not.toHaveBeenCalled();
  expect([...account.quizHistories.values()]).toEqual([quiz.answers]);
});
