import { updateQuizAnswers } from '@/data/requests/quiz';

import { reducerOf } from '../slice';

import { session } from './session';

it.each([
  ['joins the loaded ones', { hair_color: 'red', notes: 'x' }, { hair_color: 'brown', notes: 'x' }],
  ['is dropped before they are loaded', undefined, undefined],
])('a changed quiz answer %s', (_, loaded, answers) => {
  const state = { ...session.initial, data: { quizAnswers: { answers: loaded } } };
  const next = reducerOf(session)(state, updateQuizAnswers({ hair_color: 'brown' }));
  expect(next.data.quizAnswers?.answers).toEqual(answers);
});
