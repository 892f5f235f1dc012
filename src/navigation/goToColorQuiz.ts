/*
 * Opens the quiz screen, from anywhere, with one fixed quiz key.
 */
import { go } from './go';
import { QUIZ_SCREEN } from './routes';

export const goToColorQuiz = () => go(QUIZ_SCREEN, { quizKey: 'advisor_v2' });
