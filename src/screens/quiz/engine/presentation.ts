import type { AnswerOverride } from '@/data/records/quizFlow';

import type { QuizState } from './QuizState';
import { testObject } from './operators';
import type { Answer, Question } from './questions';
import { isMissing, ownField } from './values';

/** What the presentation conditions that hold make of a question. */
export function presentationOf(quiz: QuizState, { key, _defaults, presentationConditions }: Question) {
  const holding = (presentationConditions ?? []).filter(({ conditions }) =>
    quiz.checkAnyConditions(conditions),
  );
  const text = holding.findLast(({ textOverride }) => textOverride)?.textOverride;
  const hint = holding.findLast(({ hintOverride }) => hintOverride)?.hintOverride;
  const hidden = holding.flatMap(({ hide }) => hide ?? []);
  const overrides = new Map(
    holding.flatMap(({ answerOverrides }) => answerOverrides ?? []).map((one) => [one.value, one]),
  );
  const offered = _defaults.answers.filter(({ value }) => !hidden.includes(value));
  const chosen = [ownField(quiz.answers, key)].flat();
  return {
    text: text ? quiz.parseTemplateString(text) : _defaults.text,
    hint: hint ? quiz.parseTemplateString(hint) : _defaults.hint,
    answers: offered.map((answer) => overridden(quiz, answer, overrides.get(answer.value))),
    isChosenHidden:
      hidden.length > 0 &&
      chosen.some((value) => !isMissing(value)) &&
      !offered.some(({ value }) => testObject(quiz.answers, '=', key, value)),
  };
}

function overridden(quiz: QuizState, answer: Answer, override?: AnswerOverride): Answer {
  if (!override) return { ...answer };
  return {
    ...answer,
    text: quiz.parseTemplateString(override.text ?? answer.text),
    infoText: quiz.parseTemplateString(override.infoText ?? answer.infoText),
    image: override.image ?? answer.image,
  };
}
