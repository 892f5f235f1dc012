/*
 * Works out how a question looks now, from the presentation conditions that hold. It starts from
 * _defaults and not from the question's present texts, so running it again doesn't pile one change
 * on another. The result is a new object, which the caller has to apply.
 */
import type { AnswerOverride } from '@/data/records/quizFlow';

import type { QuizState } from './QuizState';
import type { Answer, Question } from './questions';
import { isMissing, ownField } from './values';

/** What the presentation conditions that hold make of a question. */
export function presentationOf(quiz: QuizState, { key, _defaults, presentationConditions }: Question) {
  const holding = (presentationConditions ?? []).filter(({ conditions }) =>
    quiz.checkAnyConditions(conditions),
  );
  // Where several conditions give a text, the last one wins; an empty text doesn't count.
  const text = holding.findLast(({ textOverride }) => textOverride)?.textOverride;
  const hint = holding.findLast(({ hintOverride }) => hintOverride)?.hintOverride;
  const hidden = holding.flatMap(({ hide }) => hide ?? []);
  // A later override replaces an earlier one for the same value as a whole, without merging their
  // fields.
  const overrides = new Map(
    holding.flatMap(({ answerOverrides }) => answerOverrides ?? []).map((one) => [one.value, one]),
  );
  const offered = _defaults.answers.filter(({ value }) => !hidden.includes(value));
  const isOffered = (chosen: unknown) => offered.some(({ value }) => String(value) === String(chosen));
  const chosen = [ownField(quiz.answers, key)].flat().filter((value) => !isMissing(value));
  // With x and y chosen and y hidden, x is kept and isChosenHidden is true. With nothing hidden,
  // even a value that no answer has is kept.
  const kept = hidden.length ? chosen.filter(isOffered) : chosen;
  return {
    text: text ? quiz.parseTemplateString(text) : _defaults.text,
    hint: hint ? quiz.parseTemplateString(hint) : _defaults.hint,
    answers: offered.map((answer) => overridden(quiz, answer, overrides.get(answer.value))),
    /** What the customer chose and can still choose. */
    kept,
    isChosenHidden: kept.length < chosen.length,
  };
}

function overridden(quiz: QuizState, answer: Answer, override?: AnswerOverride): Answer {
  // A copy as well, so that marks set on the shown answer don't reach _defaults.
  if (!override) return { ...answer };
  return {
    ...answer,
    text: quiz.parseTemplateString(override.text ?? answer.text),
    infoText: quiz.parseTemplateString(override.infoText ?? answer.infoText),
    image: override.image ?? answer.image,
  };
}
