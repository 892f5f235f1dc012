/*
 * Ties the routes of the quiz to their screens, each behind a function; satisfies checks the
 * table's shape but keeps its exact keys.
 */
import * as routes from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/screenTable';

import { EnlargePhotoScreen } from './EnlargePhotoScreen/EnlargePhotoScreen';
import { QuestionScreen } from './QuestionScreen/QuestionScreen';
import { QuizScreen } from './QuizScreen/QuizScreen';

export const quizScreens = {
  [routes.QUIZ_SCREEN]: () => QuizScreen,
  [routes.QUESTION_SCREEN]: () => QuestionScreen,
  [routes.ENLARGE_PHOTO_SCREEN]: () => EnlargePhotoScreen,
} satisfies ScreenTable;
