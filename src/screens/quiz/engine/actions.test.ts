import type { QuizAction } from '@/data/records/quizFlow';

import type { QuizOptions } from './config';
import { playQuiz, q } from './quizHarness';

const group = (value: string, ...actions: QuizAction[]) => ({
  conditions: [{ condition: 'answer' as const, params: { key: 'a', value } }],
  actions,
});
const url = (target: string): QuizAction => ({ action: 'url', params: { url: target } });

/** Runs actions after the answer "x" to question "a" and gives what left the engine. */
async function logOf(completionActions: QuizAction[], options: QuizOptions = {}) {
  const { log } = await playQuiz({
    flow: [q('a', { completionActions }), q('score'), q('invoice', { type: 'short-text' })],
    answers: { score: 9, subscription_id: 5, weeks: 6, additionalText: { invoice: 'N-1' } },
    options: { customerId: 7, noAutoSave: true, ...options },
    steps: [['setAnswer', 'a', 'x']],
  });
  return log;
}

it.each<[string, QuizAction[], string[], QuizOptions?]>([
  ['redirects without risky characters', [url('/a(b):<{{answers.a}}>')], ['redirect /abx']],
  ['does not redirect', [url('/a')], [], { noRedirect: true }],
  [
    'redirects to where the address says',
    [{ action: 'url', params: { url: '/a', query: 'next' } }],
    ['redirect /b c'],
    { urlParams: { next: '%2Fb%20c' } },
  ],
  [
    'redirects as planned when the address makes no sense',
    [{ action: 'url', params: { url: '/a', query: 'next' } }],
    ['redirect /a'],
    { urlParams: { next: '%' } },
  ],
  [
    'opens the first group that holds',
    [
      {
        action: 'ifElseActionGroup',
        params: { actionGroups: [group('y', url('y')), { actions: [url('else')] }, group('x', url('x'))] },
      },
    ],
    ['redirect else'],
  ],
  ['opens a group', [{ action: 'actionGroup', params: group('x', url('x')) }], ['redirect x']],
  ['leaves a group closed', [{ action: 'actionGroup', params: group('y', url('y')) }], []],
  [
    'opens no group within a group',
    [
      {
        action: 'actionGroup',
        params: { actions: [{ action: 'actionGroup', params: group('x', url('x')) }] },
      },
    ],
    [],
  ],
  [
    'ignores unknown actions',
    [{ action: 'dance', params: {} } as unknown as QuizAction, url('on')],
    ['redirect on'],
  ],
  [
    'tracks',
    [
      {
        action: 'track',
        params: { eventName: 'Chose {{answers.a}}', includeQuestionKey: true, includeIndex: true },
      },
    ],
    ['trackQuizEvent {"eventName":"Chose x","questionKey":"a","questionIndex":1}'],
  ],
  ['does not track', [{ action: 'track', params: { eventName: 'Chose' } }], [], { noTracking: true }],
  [
    'sends recommendations',
    [{ action: 'saveRecommendations', params: {} }],
    [expect.stringMatching(/^saveRecommendations .*"customerAnswersHistoryId":0/), 'recommended'],
  ],
  [
    'changes the frequency of a subscription',
    [{ action: 'updateSubscriptionFrequency', params: { key: 'weeks' } }],
    ['updateSubscriptionFrequency {"subscriptionId":5,"frequency":6}'],
  ],
  [
    'sends no frequency without one',
    [{ action: 'updateSubscriptionFrequency', params: { key: 'days' } }],
    [],
  ],
  [
    'sends a score',
    [{ action: 'saveNPS', params: { scoreKey: 'score', invoiceKey: 'invoice' } }],
    ['saveNPS {"score":9,"invoiceId":"N-1"}'],
  ],
  [
    'sends no score without an invoice',
    [{ action: 'saveNPS', params: { scoreKey: 'score', invoiceKey: 'b' } }],
    [],
  ],
  [
    'gives a promotion to the customer',
    [{ action: 'assignCustomerPromo', params: { promo: 'WELCOME', customerId: 1 } }],
    ['assignCustomerPromo {"promo":"WELCOME","customerId":7}'],
  ],
  ['sets a cookie', [{ action: 'setCookie', params: { key: 'a', value: '{{answers.a}}' } }], ['cookie a=x']],
  ['removes a cookie', [{ action: 'setCookie', params: { key: 'a', deleteCookie: true } }], ['no cookie a']],
])('%s', async (_, actions, log, ...[options]) => {
  expect(await logOf(actions, options)).toEqual(log);
});

it.each<[QuizAction, unknown]>([
  [{ action: 'setAnswer', params: { key: 'b', value: 5 } }, 5],
  [{ action: 'setAnswerFromSource', params: { key: 'b', dataSource: 'prefillData', sourceKey: 'b' } }, 2],
  [{ action: 'setAnswerFromSource', params: { key: 'b', dataSource: 'query', sourceKey: 'b' } }, undefined],
  [{ action: 'setAnswerByFormula', params: { key: 'b', formula: [{ key: 'a' }] } }, 1],
  [{ action: 'setAnswerByFormula', params: { key: 'b', formula: [{ key: 'c' }] } }, undefined],
  [{ action: 'clearAnswer', params: { keys: ['b'] } }, null],
])('%j gives %j', async (action, answer) => {
  const { engine } = await playQuiz({
    flow: [q('a'), q('b', { answers: [1, 2].map((value) => ({ value, text: '' })) }), q('c')],
    about: { initializeActions: [action] },
    answers: { a: '1', c: '3' },
    options: { prefillData: { b: '2' } },
  });
  expect(engine.answers.b).toBe(answer);
});
