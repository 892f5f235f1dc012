/*
 * Runs a QuizController on a fake clock with made-up replies, so that a test only states a flow
 * and some steps. Requests and callbacks write to one shared log, which shows their order across
 * both. A request named in held stays pending in a queue until a step settles the oldest. Once the
 * steps are done, the log is returned with a summary of the engine's state.
 */
import type { QuizAnswers, SavedQuizAnswers } from '@/data/api/operations/quiz';
import type { FlowQuestion, QuizFlow } from '@/data/records/quizFlow';

import { QuizController } from './QuizController';
import type { QuizOptions } from './config';
import type { QuizMethods, QuizRequests } from './owner';

/** A required question with the answers "x" and "y", unless told otherwise. */
export const q = (key: string, special: Partial<FlowQuestion> = {}): FlowQuestion => ({
  key,
  type: 'radio',
  displayType: 'radio-list',
  text: key,
  required: true,
  presentationConditions: [],
  answers: [
    { value: 'x', text: 'X' },
    { value: 'y', text: 'Y' },
  ],
  ...special,
});

/** Brown comes in two tones, every other color in one. */
const tonesOf = ({ hair_color }: QuizAnswers): Record<string, string> =>
  hair_color === 'brown' ? { ash: '/ash', gold: '/gold' } : { ash: '/ash' };

/**
 * An operation of the engine with a question's key and further arguments; "wait" with milliseconds; "release" and
 * "fail" answer the oldest request that is held back.
 */
type Step = [name: string, ...args: unknown[]];

export interface Play {
  flow: FlowQuestion[];
  /** The rest of the flow. */
  about?: Partial<QuizFlow>;
  options?: QuizOptions;
  /**
   * Has no effect when saved is given, which takes its place as a whole.
   */
  answers?: QuizAnswers;
  saved?: SavedQuizAnswers;
  /** Requests that wait for a "release" or "fail". */
  held?: (keyof QuizRequests)[];
  steps?: Step[];
}

/** Plays a quiz with a fake clock. The log holds the requests and callbacks since the first step, in their order. */
export async function playQuiz({ flow, about, options = {}, answers, saved, held = [], steps = [] }: Play) {
  // Comes before the engine is made, so that timers it starts run on the fake clock.
  jest.useFakeTimers();
  const log: string[] = [];
  const waiting: { release: () => void; fail: () => void }[] = [];

  // Builds a fake request. It logs the call and fixes the reply when the request is made, so a
  // later release hands over the data as it was then.
  const reply =
    <Body, Data>(name: keyof QuizRequests, entry: (body: Body) => string, data: (body: Body) => Data) =>
    (body: Body) => {
      log.push(entry(body));
      const answer = { data: data(body) };
      if (!held.includes(name)) return Promise.resolve(answer);
      return new Promise<typeof answer>((resolve, reject) => {
        waiting.push({ release: () => resolve(answer), fail: () => reject(new Error('Network Error')) });
      });
    };
  // For requests whose reply doesn't matter: the log shows the whole body, and the data is empty.
  const sent = (name: keyof QuizRequests) =>
    reply<object, any>(
      name,
      (body) => `${name} ${JSON.stringify(body)}`,
      () => ({}),
    );
  // A save logs only its id, so one without an id reads "persist id=undefined". The reply gives
  // the history id 42 each time.
  const service: QuizRequests = {
    persistCustomerAnswers: reply(
      'persistCustomerAnswers',
      ({ id }) => `persist id=${id}`,
      () => ({ historyId: 42 }),
    ),
    getHairToneOptions: reply(
      'getHairToneOptions',
      ({ answers }) => `tones of ${answers.hair_color}`,
      (body) => tonesOf(body.answers),
    ),
    updateSubscriptionFrequency: sent('updateSubscriptionFrequency'),
    saveNPS: sent('saveNPS'),
    trackQuizEvent: sent('trackQuizEvent'),
    saveRecommendations: sent('saveRecommendations'),
    assignCustomerPromo: sent('assignCustomerPromo'),
  };
  // onTrack is left out, so tracking shows in the log only through the trackQuizEvent request.
  const methods: QuizMethods = {
    onScrollToQuestion: ({ key }) => log.push(`to ${key}`),
    onScrollToFinishButton: () => log.push('to finish button'),
    // A call without answers stands for hair tones that may have changed, not for a save.
    onCustomerAnswersPersisted: (record) => log.push(record ? 'saved' : 'tones'),
    onComplete: () => log.push('complete'),
    onIncomplete: () => log.push('incomplete'),
    notify: (type) => log.push(`notify ${type}`),
    onRedirect: (path) => log.push(`redirect ${path}`),
    setCookie: (key, value) => log.push(`cookie ${key}=${value}`),
    removeCookie: (key) => log.push(`no cookie ${key}`),
    onSaveRecommendations: () => log.push('recommended'),
  };

  const engine = new QuizController(
    options,
    methods,
    { key: 'quiz', questions: flow, ...about },
    saved ?? { answers },
    service,
  );
  // Lets whatever the start has set off settle before the log is cleared. The array is emptied in
  // place because the callbacks hold on to it. Requests held back during the start stay in the
  // queue, so the first "release" may answer one of them.
  await jest.advanceTimersByTimeAsync(0);
  log.length = 0;
  for (const [name, ...args] of steps) {
    // Needs a request in the queue; with none waiting, this throws and the test fails.
    if (name === 'release' || name === 'fail') waiting.shift()![name]();
    else if (name !== 'wait') {
      const [key, ...others] = args;
      // An argument that is no question's key goes to the engine as it is: ['goInDirection', '+']
      // passes "+".
      const target = engine.findQuestion(String(key)) ?? key;
      (engine as any)[name](target, ...others);
    }
    // Even without a wait, promises that are ready and timers due now run before the next step.
    // Later timers need a "wait": ['wait', 600] moves the clock on by 600 ms.
    await jest.advanceTimersByTimeAsync(name === 'wait' ? Number(args[0]) : 0);
  }

  const { completionButton, questions } = engine.quiz;
  return {
    engine,
    log,
    visible: questions.filter(({ _visible }) => _visible).map(({ key }) => key),
    current: engine.currentQuestion?.key,
    missing: engine.getFirstMissingQuestion()?.key,
    complete: engine.flowState.completed,
    continueButtons: questions.filter(({ _continueButton }) => _continueButton).map(({ key }) => key),
    button: completionButton && { visible: completionButton._visible, disabled: completionButton._disabled },
  };
}
