import { z } from 'zod';

import type { QuizAnswers } from '@/data/api/operations/quiz';
import { QuizService } from '@/data/api/services';
import { filledRecord } from '@/data/records/fields';
import { dataOf, plainAction, requestAction } from '@/data/store/requestAction';

export const getQuiz = requestAction('GET_QUIZ', dataOf(QuizService.getQuiz));
/** `saves` are those still under way. */
export const getQuizAnswers = requestAction(
  'GET_QUIZ_ANSWERS',
  async (saves: Promise<void> | void, { getState }) => {
    // Read before them, the answers would be those of yesterday, and the next save would put them back.
    await saves;
    const { data } = await QuizService.getQuizAnswers();
    const known = getState().session.data.quizAnswers?.answers ?? {};
    // Who has answered nothing yet gets an empty record. To anybody else it would be the loss of her answers.
    (Object.keys(known).length ? filledRecord : z.object({})).parse(data);
    return data;
  },
);

export const updateQuizAnswers = plainAction<QuizAnswers>('UPDATE_QUIZ_ANSWERS');
export const setIsQuizComplete = plainAction<boolean>('SET_IS_QUIZ_COMPLETE');
