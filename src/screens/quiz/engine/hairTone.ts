import type { PresentationCondition } from '@/data/records/quizFlow';

import type { QuizController } from './QuizController';
import type { Question } from './questions';
import { scrollToFirstMissing } from './scrolling';
import { ownField } from './values';

const HAIR_TONE = 'hair_tone';

/** The answers that decide which tones are possible. */
const SOURCES = [
  'hair_color',
  'hair_shade',
  'natural_hair_color',
  'natural_hair_shade',
  'want_level',
  'gray_quantity',
  'color_resistant_grays',
];
const SOURCE_WHERE_ASKED = 'demi_or_perm';

/**
 * Offers only the tones that are possible for the other answers, and asks the back end when one of those changed. The
 * follow-up hears whether the tone question shows now: then the quiz has moved on already.
 */
export function updateHairToneOptions(
  quiz: QuizController,
  followUp: (isShown?: boolean) => void = () => {},
) {
  const { answers, flowState } = quiz;
  const question = quiz.findQuestion(HAIR_TONE);
  const signature = signatureOf(quiz);
  const tell = () => quiz.methods.onCustomerAnswersPersisted?.();
  if (!question || !Object.keys(answers).length || signature === flowState.previousHairToneRequest) {
    // Tones that she has turned back from no longer lead to their question. What she answers meanwhile waits, and does.
    if (quiz.hasLeftTones()) quiz.hairTones!.then(quiz.onThisWay(() => followUp())).then(tell);
    else followUp();
    return;
  }
  flowState.previousHairToneRequest = signature;
  flowState.hairToneRequests += 1;
  const request = flowState.hairToneRequests;
  const isOvertaken = () => request !== flowState.hairToneRequests;
  const hasLeft = (quiz.hasLeftTones = quiz.onThisWay(() => quiz.hasTurnedBack));
  quiz.hairTones = quiz.service
    .getHairToneOptions({ answers, quizKey: quiz.quiz.key })
    .then(quiz.onThisWay(({ data }) => (isOvertaken() ? undefined : applyHairTones(quiz, question, data))))
    .catch(() => {
      if (isOvertaken()) return undefined;
      // As if it had not been asked: the next answer asks again.
      flowState.previousHairToneRequest = null;
      flowState.hairToneRequests -= 1;
      return undefined;
    })
    .finally(() => {
      if (quiz.hasLeftTones === hasLeft) quiz.hasLeftTones = () => false;
    });
  quiz.hairTones.then(quiz.onThisWay(followUp)).then(tell);
}

function signatureOf(quiz: QuizController) {
  const keys = quiz.findQuestion(SOURCE_WHERE_ASKED) ? [...SOURCES, SOURCE_WHERE_ASKED] : SOURCES;
  return keys.map((key) => ownField(quiz.answers, key)).join();
}

function applyHairTones(quiz: QuizController, question: Question, pictures: Record<string, string>) {
  const tones = question._defaults.answers;
  const offered = tones.filter(({ value }) => ownField(pictures, String(value)));
  const presentation: PresentationCondition = {
    hide: tones.filter((tone) => !offered.includes(tone)).map(({ value }) => value),
    answerOverrides: offered.map(({ value, text, infoText }) => ({
      value,
      infoText,
      image: { url: pictures[String(value)]!, alt_text: text },
    })),
  };
  question.presentationConditions = [presentation];
  // The first reply only restores what the customer chose on an earlier visit.
  if (quiz.flowState.hairToneRequests > 1) quiz.clearAnswer([HAIR_TONE]);
  const isChoice = offered.length > 1;
  question.required = isChoice && (question.required !== -1 || quiz.isQuestionRequired(question));
  question.hidden = !question.required;
  quiz.handlePresentationConditions();
  if (!question._visible) return false;
  scrollToFirstMissing(quiz, question);
  return true;
}
