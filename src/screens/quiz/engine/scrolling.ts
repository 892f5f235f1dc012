import type { QuizController } from './QuizController';
import type { Question } from './questions';

/** Moves on from a question to the one after it, or from the last to the completion button. */
export function scrollToNext(quiz: QuizController, question?: Question) {
  const { displayMode, noButtons, noScrolling } = quiz.config;
  if (!question || question.hidden || noScrolling || quiz.flowState.initialLoad) return;
  if (isStillChoosing(quiz, question) || quiz.getSelectedAnswer(question)?.previewImage) return;
  question._continuing = false;
  if (quiz.hasTurnedBack) return;
  const next = quiz.getNextQuestion(question);
  if (next && displayMode === 'single') quiz.goInDirection('+');
  else if (next) quiz.scrollTo(next);
  else if (quiz.quiz.completionButton && !noButtons && quiz.isQuizComplete())
    quiz.methods.onScrollToFinishButton?.();
}

/** Moves on from a question to the first one without an answer, or past it when none is left. */
export function scrollToFirstMissing(quiz: QuizController, question?: Question) {
  const { autoAdvanceToNextInsteadOfFirstMissing, displayMode, noAutoAdvanceForMultiSelect } = quiz.config;
  if (!question || isStillChoosing(quiz, question)) return;
  if (noAutoAdvanceForMultiSelect && question.displayType === 'multi-select' && !question._continuing) return;
  question._continuing = false;
  if (quiz.hasTurnedBack) return;
  const target = autoAdvanceToNextInsteadOfFirstMissing
    ? quiz.getNextQuestion(question)
    : quiz.getFirstMissingQuestion();
  if (target && displayMode !== 'single') quiz.scrollTo(target);
  else scrollToNext(quiz, question);
}

/** There is room for more values, and the customer hasn't pressed continue. */
function isStillChoosing(quiz: QuizController, question: Question) {
  const { displayType, maxAllowed, _continuing } = question;
  if (displayType !== 'multi-select' || !maxAllowed || _continuing) return false;
  return Boolean(quiz.answerOf(question)) && !quiz.maxAllowedReached(question);
}
