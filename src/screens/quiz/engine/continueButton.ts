import type { QuizState } from './QuizState';
import type { Question } from './questions';
import { lengthOf } from './values';

/** The customer says when such a question is done. */
export const isQuestionContinuable = ({ type, requireContinue }: Question) =>
  type === 'checkbox' || type === 'short-text' || Boolean(requireContinue);

const mayBeOffered = ({ config }: QuizState, question: Question) =>
  !config.noButtons && !config.noContinueButtons && isQuestionContinuable(question);

/** As the quiz opens, no later question shows yet. Stands for good where a question has no presentation conditions. */
export function offerFirstContinueButton(quiz: QuizState, question: Question) {
  const isOffered =
    mayBeOffered(quiz, question) &&
    (quiz.config.noAutoAdvanceForMultiSelect || !quiz.isQuestionAnswered(question));
  question._continueButton =
    isOffered &&
    (!question._visible || quiz.CompletionButtonVisible() || Boolean(quiz.getNextQuestion(question)));
  question._continueButtonDisabled = isOffered;
  question.continueButtonText = getContinueButtonText(quiz, question);
}

/**
 * The button leads to the next question, so it goes when that one shows: choosing an answer again leads there too. Typing
 * doesn't, so text keeps its button.
 */
export function updateContinueButton(quiz: QuizState, question: Question) {
  const next = quiz.getNextQuestion(question);
  const leadsOn = next
    ? quiz.config.noAutoAdvanceForMultiSelect ||
      question.type === 'short-text' ||
      !quiz.isQuestionVisible(next)
    : !quiz.CompletionButtonVisible();
  question._continueButton = mayBeOffered(quiz, question) && leadsOn;
  question._continueButtonDisabled = !quiz.isQuestionAnswered(question);
  question.continueButtonText = getContinueButtonText(quiz, question);
}

/** A cleared question wants an answer again, even if it was skipped. */
export function reofferContinueButton(quiz: QuizState, question: Question) {
  if (!mayBeOffered(quiz, question)) return;
  const next = question.visible && quiz.getNextQuestion(question);
  question._continueButton =
    quiz.config.noAutoAdvanceForMultiSelect ||
    ((question.requireContinue || !quiz.isQuestionAnswered(question)) &&
      (!next || !quiz.isQuestionVisible(next)));
  question._skipped = false;
}

function getContinueButtonText(quiz: QuizState, question: Question) {
  const { buttonText, minRequired, requireContinue } = question;
  const isUnderWay = Boolean(minRequired) || lengthOf(quiz.answerOf(question)) > 0;
  return !buttonText || (isUnderWay && !requireContinue)
    ? 'Continue...'
    : quiz.parseTemplateString(buttonText);
}
