import type { Comparison, ConditionKind, ConditionParams } from '@/data/records/quizFlow';

import type { QuizState } from './QuizState';
import { testObject } from './operators';
import { isMissing, ownField } from './values';

export type Condition<Kind extends ConditionKind> = (
  quiz: QuizState,
  params: ConditionParams[Kind],
) => boolean;

/** Whether each kind of condition holds. */
export const conditions: { [Kind in ConditionKind]: Condition<Kind> } = {
  answer: (quiz, params) => compare(quiz, quiz.answers, params),
  queryParam: (quiz, params) => compare(quiz, quiz.config.urlParams, params),
  cookie: (quiz, params) => compare(quiz, quiz.config.cookies, params),
  experiment: ({ config }, { experiment, variant }) =>
    (ownField(config.experiments, experiment) ?? 'A') === variant,
  quizComplete: (quiz, { value }) => quiz.isQuizComplete() === value,
  whenVisible: (quiz, { key }) => Boolean(quiz.findQuestion(key)?._visible),
  allRequiredQuestionsVisible: (quiz, { value }) =>
    quiz.quiz.questions
      .filter((question) => quiz.isQuestionRequired(question))
      .every((question) => quiz.isQuestionVisible(question)) === value,
  andGroup: (quiz, params) => quiz.checkAllConditions(params.conditions),
  orGroup: (quiz, params) => quiz.checkAnyConditions(params.conditions),
  quizHasAnyAnswer: (quiz, { value }) =>
    quiz.quiz.questions.some((question) => !question.hidden && !isMissing(quiz.answerOf(question))) === value,
};

const compare = (quiz: QuizState, record: Record<string, unknown>, { key, op, value }: Comparison) =>
  testObject(record, op, key, quiz.parseTemplateString(value));
