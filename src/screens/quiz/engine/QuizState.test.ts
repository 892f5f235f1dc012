import type { QuizCondition } from '@/data/records/quizFlow';

import { playQuiz, q } from './quizHarness';
import type { Play } from './quizHarness';

const aIsX: QuizCondition = { condition: 'answer', params: { key: 'a', value: 'x' } };
const three = [q('a'), q('b'), q('c')];
const list = { type: 'checkbox', displayType: 'multi-select' };

type Played = Awaited<ReturnType<typeof playQuiz>>;
interface Row extends Play {
  name: string;
  state: Partial<Omit<Played, 'engine'>>;
}

it.each<Row>([
  {
    name: 'nothing is answered',
    flow: three,
    state: { visible: ['a'], current: 'a', missing: 'a', complete: false },
  },
  { name: 'one is answered', flow: three, answers: { a: 'x' }, state: { visible: ['a', 'b'], current: 'b' } },
  {
    name: 'all are answered',
    flow: three,
    answers: { a: 'x', b: 'x', c: 'x' },
    state: { visible: ['a', 'b', 'c'], current: 'c', missing: undefined, complete: true },
  },
  {
    name: 'an earlier answer is missing',
    flow: three,
    answers: { a: null, b: 'x' },
    state: { visible: ['a', 'b'], missing: 'a' },
  },
  { name: 'all at once', flow: three, options: { displayMode: 'all' }, state: { visible: ['a', 'b', 'c'] } },
  { name: 'one by one', flow: three, options: { displayMode: 'single' }, state: { visible: ['a'] } },
  {
    name: 'an unknown mode opens them one by one',
    flow: three,
    options: { displayMode: 'sideways' as 'all' },
    state: { visible: ['a'] },
  },
  {
    name: 'quick edit shows all without buttons',
    flow: [q('a', list), q('b')],
    options: { quickEdit: true, displayMode: 'single' },
    state: { visible: ['a', 'b'], continueButtons: [] },
  },
  {
    name: 'a marked question shows from the start, an optional one until the quiz has loaded',
    flow: [q('a'), q('b', { visible: true }), q('c', { visible: true, required: false })],
    state: { visible: ['a', 'b', 'c'] },
  },
  {
    name: 'a hidden question is never missing, but keeps the quiz incomplete',
    flow: [q('a', { hidden: true }), q('b')],
    answers: { b: 'x' },
    state: { visible: ['b'], missing: undefined, complete: false },
  },
  {
    name: 'a conditional question is required',
    flow: [q('a'), q('b', { required: -1, requireConditions: [aIsX] })],
    answers: { a: 'x' },
    state: { visible: ['a', 'b'], complete: false },
  },
  {
    name: 'a conditional question is not required',
    flow: [q('a'), q('b', { required: -1, requireConditions: [aIsX] })],
    answers: { a: 'y' },
    state: { visible: ['a'], complete: true },
  },
  {
    name: 'a list needs its minimum',
    flow: [q('a', { ...list, minRequired: 2 }), q('b')],
    answers: { a: ['x'] },
    state: { visible: ['a'], missing: 'a', continueButtons: ['a'] },
  },
  {
    name: 'an empty list answers a question without a minimum',
    flow: [q('a', list), q('b')],
    answers: { a: [] },
    state: { visible: ['a', 'b'], continueButtons: [] },
  },
  {
    name: 'typed text needs its minimum',
    flow: [q('a', { type: 'short-text', minRequired: 3 }), q('b')],
    answers: { additionalText: { a: 'ab' } },
    state: { missing: 'a' },
  },
  {
    name: 'any typed text answers every text question without a minimum',
    flow: [q('a', { type: 'short-text', minRequired: 3 }), q('b', { type: 'short-text' })],
    answers: { additionalText: { a: 'abc' } },
    state: { complete: true },
  },
  {
    name: 'an answer asks for typed text',
    flow: [q('a', { answers: [{ value: 'x', text: 'X', additionalText: { required: true } }] })],
    answers: { a: 'x' },
    state: { missing: 'a' },
  },
  {
    name: 'surveys go before saved answers',
    flow: three,
    about: { saveAsSurvey: true, surveyKey: 'intake' },
    saved: { answers: { a: 'x' }, surveys: { intake: { b: 'x' } } },
    state: { missing: 'c' },
  },
  {
    name: 'without surveys',
    flow: three,
    about: { saveAsSurvey: true, surveyKey: 'intake' },
    saved: { answers: { a: 'x' }, surveys: { intake: { b: 'x' } } },
    options: { noSurveyHistory: true },
    state: { missing: 'b' },
  },
  {
    name: 'without history',
    flow: three,
    answers: { a: 'x' },
    options: { noHistory: true },
    state: { missing: 'a' },
  },
  {
    name: 'a completion button without conditions shows but stays disabled',
    flow: three,
    about: { completionButton: { text: 'Done' } },
    state: { button: { visible: true, disabled: true } },
  },
  {
    name: 'a completion button that waits for the answers',
    flow: [q('a')],
    about: {
      completionButton: {
        text: 'Done',
        hideDefault: true,
        hideConditions: [aIsX],
        disabledDefault: true,
        disabledConditions: [aIsX],
      },
    },
    answers: { a: 'x' },
    state: { button: { visible: true, disabled: false } },
  },
  {
    name: 'a completion button hidden by default and without conditions',
    flow: [q('a')],
    about: { completionButton: { text: 'Done', hideDefault: true, disabledDefault: false } },
    state: { button: { visible: false, disabled: false } },
  },
])('$name', async ({ state, name, ...play }) => {
  expect(await playQuiz(play)).toMatchObject(state);
});

it.each([
  ['+', {}, 'a', false],
  ['+', { a: 'x' }, 'a', true],
  ['-', { a: 'x' }, 'b', true],
  ['-', {}, 'a', false],
] as const)('may go %s with %j from %s: %s', async (direction, answers, from, isPossible) => {
  const { engine } = await playQuiz({ flow: three, answers, steps: [['setCurrentQuestion', from]] });
  expect(engine.canGoInDirection(direction)).toBe(isPossible);
});
