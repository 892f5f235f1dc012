import type { QuizAnswers } from '@/data/api/operations/quiz';
import { QuizService } from '@/data/api/services';
import { filledRecord } from '@/data/records/fields';
import { dataOf, plainAction, requestAction } from '@/data/store/requestAction';

export const getQuiz = requestAction('GET_QUIZ', dataOf(QuizService.getQuiz));
export const getQuizAnswers = requestAction(
  'GET_QUIZ_ANSWERS',
  dataOf(QuizService.getQuizAnswers, filledRecord),
);

export const updateQuizAnswers = plainAction<QuizAnswers>('UPDATE_QUIZ_ANSWERS');
export const setIsQuizComplete = plainAction<boolean>('SET_IS_QUIZ_COMPLETE');
