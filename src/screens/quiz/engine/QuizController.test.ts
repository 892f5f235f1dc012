import type { QuizAction, QuizCondition } from '@/data/records/quizFlow';

import { playQuiz, q } from './quizHarness';
import type { Play } from './quizHarness';

const next: QuizAction = { action: 'scrollToNext', params: {} };
const firstMissing: QuizAction = { action: 'scrollToFirstMissing', params: {} };
const redirect = (url: string): QuizAction => ({ action: 'url', params: { url } });
const chosen = (key: string, value: string): QuizCondition => ({
  condition: 'answer',
  params: { key, value },
});
const complete: QuizCondition = { condition: 'quizComplete', params: { value: true } };

const completionButton = {
  text: 'Done',
  hideDefault: true,
  hideConditions: [complete],
  disabledDefault: true,
  disabledConditions: [complete],
};

const list = { type: 'checkbox', displayType: 'multi-select' };
const tones = {
  answers: ['ash', 'gold', 'red'].map((value) => ({ value, text: value })),
};
const toneFlow = [q('hair_color'), q('hair_tone', tones), q('z')];

type Played = Awaited<ReturnType<typeof playQuiz>>;
interface Journey extends Play, Partial<Omit<Played, 'engine'>> {
  name: string;
  expected?: Record<string, unknown>;
}

const journeys: Journey[] = [
  {
    name: 'questions open one by one',
    flow: [q('a', { completionActions: [next] }), q('b'), q('c')],
    steps: [['setAnswer', 'a', 'x']],
    log: ['persist id=0', 'to b', 'saved'],
    visible: ['a', 'b'],
    missing: 'b',
  },
  {
    name: 'the saved history is carried on',
    flow: [q('a'), q('b')],
    steps: [
      ['setAnswer', 'a', 'x'],
      ['setAnswer', 'b', 'x'],
    ],
    log: ['persist id=0', 'saved', 'persist id=42', 'saved'],
  },
  {
    name: 'a failed save stops the actions',
    flow: [q('a', { completionActions: [next] }), q('b')],
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['fail']],
    log: ['persist id=0', 'notify error'],
    visible: ['a'],
    missing: 'b',
  },
  {
    name: 'a choice shows even if it could not be saved',
    flow: [q('a', { ...list, minRequired: 1 }), q('b')],
    answers: { a: ['x'], b: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['fail']],
    expected: {
      'quiz.questions.0.answers.0._selected': false,
      'quiz.questions.0._continueButtonDisabled': true,
    },
  },
  {
    name: 'answers given during a save share the next one, and wait for it',
    flow: [
      q('a', { completionActions: [redirect('a')] }),
      q('b', { completionActions: [redirect('b')] }),
      q('c'),
    ],
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['setAnswer', 'b', 'x'], ['setAnswer', 'b', 'y'], ['fail'], ['release']],
    log: ['persist id=0', 'notify error', 'persist id=0', 'redirect b', 'redirect b', 'saved'],
  },
  {
    name: 'finishing repeats a failed save first',
    flow: [q('a')],
    about: { complete: [redirect('/shop')] },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['fail'], ['finishQuiz'], ['wait', 1000], ['finishQuiz'], ['release']],
    log: ['persist id=0', 'notify error', 'persist id=0', 'saved', 'redirect /shop', 'complete'],
  },
  {
    name: 'nothing is finished that could not be saved',
    flow: [q('a')],
    about: { complete: [redirect('/shop')] },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['finishQuiz'], ['fail'], ['fail']],
    log: ['persist id=0', 'notify error', 'persist id=0', 'notify error'],
  },
  {
    name: 'a double press finishes once, a later one again',
    flow: [q('a')],
    answers: { a: 'x' },
    steps: [['finishQuiz'], ['wait', 100], ['finishQuiz'], ['wait', 600], ['finishQuiz']],
    log: ['complete', 'complete'],
  },
  {
    name: 'an incomplete quiz runs its last actions too',
    flow: [q('a')],
    about: {
      complete: [
        redirect('/any'),
        { action: 'actionGroup', params: { conditions: [complete], actions: [redirect('/shop')] } },
      ],
    },
    steps: [['finishQuiz']],
    log: ['redirect /any', 'incomplete'],
  },
  {
    name: 'choosing none of several is saved, and what it asks for shows',
    flow: [
      q('a', { ...list, required: false }),
      q('b', {
        required: -1,
        requireConditions: [{ condition: 'answer', params: { key: 'a', op: '!=', value: 'x' } }],
      }),
    ],
    steps: [['finishQuiz']],
    log: ['persist id=0', 'saved', 'incomplete'],
    visible: ['b'],
  },
  {
    name: 'a question that vanishes loses its answer',
    flow: [q('a'), q('b', { required: -1, requireConditions: [chosen('a', 'x')] }), q('c')],
    answers: { a: 'x', b: 'x', c: 'x' },
    steps: [['setAnswer', 'a', 'y']],
    visible: ['a', 'c'],
    expected: { answers: { a: 'y', b: null, c: 'x' } },
  },
  {
    name: 'an answer that is no longer offered is cleared',
    flow: [q('a'), q('b', { presentationConditions: [{ conditions: [chosen('a', 'x')], hide: ['y'] }] })],
    answers: { a: 'y', b: 'y' },
    steps: [['setAnswer', 'a', 'x']],
    expected: {
      answers: { a: 'x', b: null },
      'quiz.questions.1.answers': [expect.objectContaining({ value: 'x' })],
    },
  },
  {
    name: 'of several choices only those that are no longer offered are taken back',
    flow: [
      q('a'),
      q('b', { ...list, presentationConditions: [{ conditions: [chosen('a', 'x')], hide: ['y'] }] }),
    ],
    answers: { a: 'y', b: ['x', 'y'] },
    steps: [['setAnswer', 'a', 'x']],
    expected: { 'answers.b': ['x'] },
  },
  {
    name: 'choosing none of several is no hidden choice',
    flow: [q('a', { ...list, presentationConditions: [{ hide: ['y'] }] }), q('b')],
    steps: [['continueQuestion', 'a']],
    visible: ['a', 'b'],
    expected: { 'answers.a': [] },
  },
  {
    name: 'a cleared answer is saved before the quiz is finished',
    flow: [q('a'), q('b', { required: -1, requireConditions: [chosen('a', 'x')] })],
    answers: { a: 'x', b: 'x' },
    steps: [['setAnswer', 'a', 'y'], ['finishQuiz']],
    log: ['persist id=0', 'saved', 'persist id=42', 'saved', 'complete'],
  },
  {
    name: 'an answer cleared during a save is saved too',
    flow: [q('a'), q('b', { skippable: true })],
    answers: { b: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'a', 'x'], ['skipQuestion', 'b'], ['release'], ['finishQuiz'], ['release']],
    log: ['persist id=0', 'saved', 'persist id=42', 'saved', 'complete'],
  },
  {
    name: 'an answer cleared while the quiz is being finished holds nothing up',
    flow: [q('a'), q('b', { skippable: true })],
    answers: { b: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [
      ['setAnswer', 'a', 'x'],
      ['fail'],
      ['finishQuiz'],
      ['skipQuestion', 'b'],
      ['release'],
      ['release'],
    ],
    log: ['persist id=0', 'notify error', 'persist id=0', 'saved', 'persist id=42', 'saved', 'complete'],
  },
  {
    name: 'texts follow the answers',
    flow: [q('a'), q('b', { presentationConditions: [{ textOverride: 'Why {{answers.a}}?' }] })],
    steps: [['setAnswer', 'a', 'x']],
    expected: { 'quiz.questions.1.text': 'Why x?' },
  },
  {
    name: 'a list waits for its continue button',
    flow: [q('a', { ...list, completionActions: [next] }), q('b')],
    steps: [
      ['setAnswer', 'a', 'x'],
      ['continueQuestion', 'a'],
    ],
    log: ['persist id=0', 'saved', 'persist id=42', 'to b', 'saved'],
    visible: ['a', 'b'],
  },
  {
    name: 'a list at the end gives way to the completion button',
    flow: [q('a', { ...list, minRequired: 1 })],
    about: { completionButton },
    steps: [['setAnswer', 'a', 'x']],
    continueButtons: [],
    button: { visible: true, disabled: false },
  },
  {
    name: 'the last possible value continues the question',
    flow: [q('a', { ...list, maxAllowed: 1, completionActions: [next] }), q('b')],
    steps: [['setAnswer', 'a', 'x']],
    log: ['persist id=0', 'to b', 'saved', 'persist id=42', 'to b', 'saved'],
    expected: { 'quiz.questions.0.answers.1._disabled': true },
  },
  {
    name: 'a full list takes no more but gives back',
    flow: [q('a', { ...list, maxAllowed: 1 }), q('b')],
    answers: { a: ['x'] },
    steps: [
      ['setAnswer', 'a', 'y'],
      ['setAnswer', 'a', 'x'],
    ],
    log: ['persist id=0', 'saved'],
    expected: { 'answers.a': [] },
  },
  {
    name: 'typed text is saved and enables the continue button',
    flow: [q('a', { type: 'short-text', minRequired: 2 }), q('b')],
    steps: [['setAdditionalText', 'a', 'hi']],
    log: ['persist id=0', 'saved'],
    expected: { answers: { additionalText: { a: 'hi' } }, 'quiz.questions.0._continueButtonDisabled': false },
  },
  {
    name: 'a text at the end enables the completion button as it is typed',
    flow: [q('a', { type: 'short-text', minRequired: 2 })],
    about: { completionButton },
    steps: [['setAdditionalText', 'a', 'hi']],
    button: { visible: true, disabled: false },
  },
  {
    name: 'a text that was continued can be continued again',
    flow: [q('a', { type: 'short-text' }), q('b')],
    steps: [
      ['setAdditionalText', 'a', 'hi'],
      ['continueQuestion', 'a'],
    ],
    visible: ['a', 'b'],
    continueButtons: ['a'],
  },
  {
    name: 'a skipped question counts as answered',
    flow: [q('a', { skippable: true }), q('b')],
    steps: [['skipQuestion', 'a']],
    visible: ['b'],
    missing: 'b',
  },
  {
    name: 'saves only when told to',
    flow: [
      q('a', { completionActions: [next] }),
      q('b', { completionActions: [{ action: 'saveQuiz', params: {} }] }),
    ],
    options: { noAutoSave: true },
    steps: [
      ['setAnswer', 'a', 'x'],
      ['setAnswer', 'b', 'x'],
    ],
    log: ['to b', 'persist id=0', 'saved'],
  },
  {
    name: 'moves to the next question and back',
    flow: [q('a'), q('b'), q('c')],
    answers: { a: 'x', b: 'x' },
    steps: [
      ['goInDirection', '-'],
      ['goInDirection', '-'],
      ['wait', 600],
      ['goInDirection', '-'],
    ],
    current: 'a',
  },
  {
    name: 'the end of the questions leads to the completion button',
    flow: [q('a', { completionActions: [firstMissing] })],
    about: { completionButton: { text: 'Done' } },
    steps: [['setAnswer', 'a', 'x']],
    log: ['persist id=0', 'to finish button', 'saved'],
  },
  {
    name: 'an answer that she has turned back from moves her nowhere, the next one does',
    flow: [
      q('a', { completionActions: [next] }),
      q('b', { completionActions: [next, redirect('b')] }),
      q('c'),
    ],
    answers: { a: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [
      ['setAnswer', 'b', 'x'],
      ['turnBack'],
      ['goOn'],
      ['setAnswer', 'a', 'y'],
      ['release'],
      ['release'],
    ],
    log: ['persist id=0', 'redirect b', 'saved', 'persist id=42', 'to b', 'saved'],
  },
  {
    name: 'of several answers to one question only that after she has turned back moves her',
    flow: [q('a'), q('b', { completionActions: [next] }), q('c')],
    answers: { a: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [
      ['setAnswer', 'b', 'x'],
      ['setAnswer', 'b', 'y'],
      ['turnBack'],
      ['fail'],
      ['goOn'],
      ['setAnswer', 'b', 'x'],
      ['release'],
      ['release'],
    ],
    log: ['persist id=0', 'notify error', 'persist id=0', 'saved', 'persist id=42', 'to c', 'saved'],
  },
  {
    name: 'the last question leads nowhere either once she has turned back from it',
    flow: [q('a'), q('b', { completionActions: [firstMissing] })],
    about: { completionButton: { text: 'Done' } },
    answers: { a: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'b', 'x'], ['turnBack'], ['goOn'], ['release']],
    log: ['persist id=0', 'saved'],
  },
  {
    name: 'tones that arrive after she has turned back show without moving her',
    flow: toneFlow,
    about: { forEach: [firstMissing] },
    held: ['getHairToneOptions'],
    steps: [['setAnswer', 'hair_color', 'brown'], ['turnBack'], ['goOn'], ['release']],
    log: ['persist id=0', 'tones of brown', 'saved', 'tones'],
    visible: ['hair_color', 'hair_tone'],
  },
  {
    name: 'who goes on again before the tones arrive is led to them',
    flow: [q('a'), ...toneFlow],
    about: { forEach: [firstMissing] },
    answers: { a: 'x', hair_color: 'black', hair_tone: 'ash', z: 'x' },
    held: ['getHairToneOptions'],
    steps: [
      ['release'],
      ['setAnswer', 'hair_color', 'brown'],
      ['turnBack'],
      ['goOn'],
      ['setAnswer', 'a', 'x'],
      ['release'],
    ],
    log: [
      ...['tones', 'persist id=0', 'tones of brown', 'saved'],
      ...['persist id=42', 'saved', 'to hair_tone', 'tones', 'tones', 'tones'],
    ],
  },
  {
    name: 'two tones are a choice',
    flow: toneFlow,
    about: { forEach: [firstMissing] },
    steps: [['setAnswer', 'hair_color', 'brown']],
    log: ['persist id=0', 'tones of brown', 'saved', 'to hair_tone', 'tones'],
    visible: ['hair_color', 'hair_tone'],
    expected: {
      'quiz.questions.1.answers': [
        expect.objectContaining({ value: 'ash', image: { url: '/ash', alt_text: 'ash' } }),
        expect.objectContaining({ value: 'gold' }),
      ],
    },
  },
  {
    name: 'one tone is none',
    flow: toneFlow,
    about: { forEach: [firstMissing] },
    steps: [['setAnswer', 'hair_color', 'black']],
    log: ['persist id=0', 'tones of black', 'saved', 'to z', 'tones'],
    visible: ['hair_color', 'z'],
  },
  {
    name: 'a saved tone stays until the color changes',
    flow: toneFlow,
    answers: { hair_color: 'brown', hair_tone: 'gold' },
    steps: [],
    expected: { 'answers.hair_tone': 'gold' },
  },
  {
    name: 'the same color asks for no tones, another one clears the chosen tone',
    flow: toneFlow,
    answers: { hair_color: 'brown', hair_tone: 'gold' },
    steps: [
      ['setAnswer', 'hair_color', 'brown'],
      ['setAnswer', 'hair_color', 'black'],
    ],
    log: ['persist id=0', 'saved', 'persist id=42', 'tones of black', 'saved', 'tones'],
    expected: { 'answers.hair_tone': null },
  },
  {
    name: 'tones that arrive late are not offered',
    flow: toneFlow,
    held: ['getHairToneOptions'],
    steps: [
      ['setAnswer', 'hair_color', 'brown'],
      ['setAnswer', 'hair_color', 'black'],
      ['release'],
      ['release'],
    ],
    log: [
      ...['persist id=0', 'tones of brown', 'saved'],
      ...['persist id=42', 'tones of black', 'saved'],
      ...['tones', 'tones'],
    ],
    visible: ['hair_color', 'z'],
  },
  {
    name: 'finishing waits for the tones, which may clear the chosen one',
    flow: toneFlow,
    answers: { hair_color: 'brown', hair_tone: 'gold', z: 'x' },
    held: ['persistCustomerAnswers'],
    steps: [['setAnswer', 'hair_color', 'black'], ['fail'], ['finishQuiz'], ['release']],
    log: ['persist id=0', 'notify error', 'tones of black', 'tones', 'persist id=0', 'saved', 'complete'],
    expected: { 'answers.hair_tone': null },
  },
  {
    name: 'tones that fail to arrive hold nothing up',
    flow: toneFlow,
    about: { forEach: [redirect('on')] },
    held: ['getHairToneOptions'],
    steps: [['setAnswer', 'hair_color', 'brown'], ['fail']],
    log: ['persist id=0', 'tones of brown', 'saved', 'redirect on', 'tones'],
    visible: ['hair_color', 'hair_tone'],
  },
  {
    name: 'the answer after that asks for the tones again, and a saved one stays',
    flow: toneFlow,
    answers: { hair_color: 'brown', hair_tone: 'gold' },
    held: ['getHairToneOptions'],
    steps: [['fail'], ['setAnswer', 'z', 'x'], ['release']],
    log: ['tones', 'persist id=0', 'tones of brown', 'saved', 'to z', 'tones'],
    expected: { 'answers.hair_tone': 'gold' },
  },
  {
    name: 'while the quiz loads nothing is saved and some actions wait',
    flow: [
      ...toneFlow,
      q('b', { completionActions: [{ action: 'assignCustomerPromo', params: {} }, redirect('on')] }),
    ],
    answers: { hair_color: 'brown' },
    held: ['getHairToneOptions'],
    steps: [['setAnswer', 'b', 'x'], ['release'], ['finishQuiz']],
    log: ['redirect on', 'to hair_tone', 'tones', 'persist id=0', 'saved', 'incomplete'],
  },
  {
    name: 'an action marks what is missing, until it is answered',
    flow: [q('a'), q('b')],
    about: { initializeActions: [{ action: 'highlightAllMissing', params: {} }] },
    steps: [['setAnswer', 'a', 'x']],
    expected: { 'quiz.questions.0._missing': false, 'quiz.questions.1._missing': true },
  },
  {
    name: 'an action ticks an answer off that was saved',
    flow: [q('a', list)],
    about: { initializeActions: [{ action: 'setAnswer', params: { key: 'a', value: 'x' } }] },
    answers: { a: ['x', 'y'] },
    expected: { 'answers.a': ['y'] },
  },
];

it.each(journeys)(
  '$name',
  async ({ name, expected = {}, flow, about, options, answers, saved, held, steps, ...state }) => {
    const played = await playQuiz({ flow, about, options, answers, saved, held, steps });
    expect(played).toMatchObject(state);
    for (const [path, value] of Object.entries(expected)) expect(played.engine).toHaveProperty(path, value);
  },
);
