import type { ActionKind, ActionParams } from '@/data/records/quizFlow';

import type { QuizController } from './QuizController';
import { resultOfFormula } from './formulas';
import type { Question } from './questions';
import { scrollToFirstMissing, scrollToNext } from './scrolling';
import { castToAnswerType, isMissing, looselyEqual, ownField } from './values';

export type Action<Kind extends ActionKind> = (
  quiz: QuizController,
  params: ActionParams[Kind],
  question?: Question,
) => void;

/** What each kind of action does. Nothing waits for the requests among them, and nobody hears of their failure. */
export const actions: { [Kind in ActionKind]: Action<Kind> } = {
  url: (quiz, params) => {
    const path = redirectPath(quiz, params);
    if (path && !quiz.config.noRedirect) quiz.methods.onRedirect?.(path);
  },

  track: (quiz, params, question) => {
    if (quiz.config.noTracking) return;
    const event = {
      eventName: quiz.parseTemplateString(params.eventName),
      ...(params.includeQuestionKey && question?.key && { questionKey: question.key }),
      ...(params.includeIndex && question?._number && { questionIndex: question._number }),
      ...(params.includeAnswers && { answers: { ...quiz.answers } }),
      ...(params.includeQuizType && { quizType: quiz.quiz.key }),
    };
    if (event.eventName) quiz.service.trackQuizEvent(event).catch(ignore);
    quiz.methods.onTrack?.(event);
  },

  saveRecommendations: (quiz) => {
    const request = {
      customerId: quiz.config.customerId,
      answers: quiz.answers,
      quizKey: quiz.quiz.key,
      customerAnswersHistoryId: quiz.flowState.historyId,
    };
    quiz.service.saveRecommendations(request).then(() => quiz.methods.onSaveRecommendations?.(), ignore);
  },

  scrollToNext: (quiz, _, question) => scrollToNext(quiz, question),
  scrollToFirstMissing: (quiz, _, question) => scrollToFirstMissing(quiz, question),
  saveQuiz: (quiz) => quiz.persistQuizAnswers(true),
  finishQuiz: (quiz) => quiz.finishQuiz(),
  clearAnswer: (quiz, { keys }) => quiz.clearAnswer(keys),

  highlightAllMissing: (quiz) => {
    for (const question of quiz.quiz.questions) question._missing = quiz.isQuestionMissing(question);
  },

  setAnswer: (quiz, { key, value }) => {
    const question = quiz.findQuestion(key);
    if (question) quiz.setAnswer(question, value);
  },

  setAnswerByFormula: (quiz, { key, formula = [] }) => {
    const question = quiz.findQuestion(key);
    const value = resultOfFormula(formula, quiz.answers);
    if (question && !isMissing(value) && isValidValueForQuestion(value, question))
      quiz.setAnswer(question, castToAnswerType(value, question));
  },

  setAnswerFromSource: (quiz, { key, dataSource, sourceKey }) => {
    const { cookies, urlParams, prefillData } = quiz.config;
    const source = ownField<Record<string, unknown>>(
      { cookie: cookies, query: urlParams, prefillData },
      dataSource,
    );
    const value = source && ownField(source, sourceKey);
    const question = quiz.findQuestion(key);
    if (question && value !== undefined) quiz.setAnswer(question, castToAnswerType(value, question));
  },

  notify: (quiz, { type, message, duration }) =>
    quiz.methods.notify?.(type, quiz.parseTemplateString(message), duration),

  setCookie: (quiz, { key, value, deleteCookie }) => {
    if (deleteCookie) quiz.methods.removeCookie?.(key);
    else quiz.methods.setCookie?.(key, quiz.parseTemplateString(value));
  },

  updateSubscriptionFrequency: ({ answers, service }, { value, key }) => {
    const subscriptionId = ownField(answers, 'subscription_id');
    const frequency = isMissing(value) && key ? ownField(answers, key) : value;
    if (!isMissing(subscriptionId) && !isMissing(frequency))
      service.updateSubscriptionFrequency({ subscriptionId, frequency }).catch(ignore);
  },

  saveNPS: ({ answers, service }, { scoreKey, invoiceKey, commentKey }) => {
    const typedOrChosen = (key: string) =>
      ownField(answers.additionalText ?? {}, key) || ownField(answers, key);
    const invoiceId = typedOrChosen(invoiceKey);
    if (isMissing(invoiceId)) return;
    const score = ownField(answers, scoreKey);
    service
      .saveNPS({ score, invoiceId, ...(commentKey && { comment: typedOrChosen(commentKey) }) })
      .catch(ignore);
  },

  assignCustomerPromo: ({ config, service }, params) => {
    service.assignCustomerPromo({ ...params, customerId: config.customerId }).catch(ignore);
  },
};

/** These wait until the quiz has loaded. */
const NOT_IN_INITIAL_LOAD = ['highlightAllMissing', 'updateSubscriptionFrequency', 'assignCustomerPromo'];

export const isInitialLoadAllowed = (kind: string) => !NOT_IN_INITIAL_LOAD.includes(kind);

const ignore = () => {};

/** The address that the URL parameter `query` brings, else `url`, without the characters that no path in the app has. */
function redirectPath(quiz: QuizController, { url, query }: ActionParams['url']) {
  const target = decoded((query && ownField(quiz.config.urlParams, query)) || '') || url;
  return target && quiz.parseTemplateString(target).replace(/[:()<>]/g, '');
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

const isValidValueForQuestion = (value: unknown, { type, answers }: Question) =>
  type === 'short-text' || answers.some((answer) => looselyEqual(answer.value, value));
