import type { QuizCondition } from '@/data/records/quizFlow';

import { playQuiz, q } from './quizHarness';

const holding: QuizCondition = { condition: 'answer', params: { key: 'a', value: 'x' } };
const failing: QuizCondition = { condition: 'answer', params: { key: 'a', value: 'y' } };
const unknown = { condition: 'weather', params: {} } as unknown as QuizCondition;

/** "a" is answered, "b" is the next to answer, "c" waits. */
async function startedQuiz() {
  const { engine } = await playQuiz({
    flow: [q('a'), q('b'), q('c')],
    answers: { a: 'x', favorite: 'x' },
    options: { urlParams: { from: 'mail' }, cookies: { seen: '1' }, experiments: { price: 'B' } },
  });
  return engine;
}

it.each<[QuizCondition, boolean]>([
  [holding, true],
  [failing, false],
  [{ condition: 'answer', params: { key: 'a', op: '=', value: '{{answers.favorite}}' } }, true],
  [{ condition: 'queryParam', params: { key: 'from', value: 'mail' } }, true],
  [{ condition: 'queryParam', params: { key: 'from', value: 'push' } }, false],
  [{ condition: 'cookie', params: { key: 'seen', op: 'exists' } }, true],
  [{ condition: 'cookie', params: { key: 'unseen', op: 'exists' } }, false],
  [{ condition: 'experiment', params: { experiment: 'price', variant: 'B' } }, true],
  [{ condition: 'experiment', params: { experiment: 'color', variant: 'A' } }, true],
  [{ condition: 'experiment', params: { experiment: 'color', variant: 'B' } }, false],
  [{ condition: 'quizComplete', params: { value: false } }, true],
  [{ condition: 'quizComplete', params: { value: true } }, false],
  [{ condition: 'whenVisible', params: { key: 'b' } }, true],
  [{ condition: 'whenVisible', params: { key: 'c' } }, false],
  [{ condition: 'whenVisible', params: { key: 'z' } }, false],
  [{ condition: 'allRequiredQuestionsVisible', params: { value: false } }, true],
  [{ condition: 'allRequiredQuestionsVisible', params: { value: true } }, false],
  [{ condition: 'andGroup', params: { conditions: [holding, failing] } }, false],
  [{ condition: 'andGroup', params: { conditions: [holding, holding] } }, true],
  [{ condition: 'andGroup', params: { conditions: [] } }, true],
  [{ condition: 'andGroup', params: {} }, false],
  [{ condition: 'orGroup', params: { conditions: [failing, holding] } }, true],
  [{ condition: 'orGroup', params: { conditions: [failing] } }, false],
  [{ condition: 'orGroup', params: {} }, true],
  [{ condition: 'quizHasAnyAnswer', params: { value: true } }, true],
  [{ condition: 'quizHasAnyAnswer', params: { value: false } }, false],
  [unknown, false],
])('%j: %s', async (condition, holds) => {
  expect((await startedQuiz()).checkCondition(condition)).toBe(holds);
});
