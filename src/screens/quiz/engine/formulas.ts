import type { FormulaPart } from '@/data/records/quizFlow';

import { isMissing, ownField } from './values';

const operations: Record<string, (one: unknown, other: unknown) => unknown> = {
  '+': (one, other) =>
    typeof one === 'number' && typeof other === 'number' ? one + other : `${one}${other}`,
  '-': (one, other) => Number(one) - Number(other),
  '*': (one, other) => Number(one) * Number(other),
  '/': (one, other) => Number(one) / Number(other),
};

/** Works from left to right. There is no result when a part has no value or can't be calculated with. */
export function resultOfFormula(formula: FormulaPart[], answers: Record<string, unknown>): unknown {
  const [first, ...others] = formula;
  if (!first) return undefined;
  let result = getValueForFormulaPart(first, answers);
  for (const part of others) {
    const operation = ownField(operations, part.op ?? '');
    if (!operation) continue;
    const value = getValueForFormulaPart(part, answers);
    if (result === undefined || value === undefined) return undefined;
    result = operation(result, value);
  }
  return Number.isNaN(result) ? undefined : result;
}

/** The answer, or the piece of it that the part names: as a number where it reads as one. */
function getValueForFormulaPart(part: FormulaPart, answers: Record<string, unknown>): unknown {
  const { key, split, splitIndex, regEx, regExIndex } = part;
  let value = ownField(answers, key);
  if (split && !isMissing(splitIndex)) value = String(value ?? '').split(':')[splitIndex!];
  if (regEx && !isMissing(regExIndex)) value = matchesOf(regEx, String(value ?? ''))[regExIndex!];
  const number = Number(value);
  return Number.isNaN(number) ? value : number;
}

/** A flow's pattern may be no valid one: then nothing matches. */
function matchesOf(pattern: string, text: string): string[] {
  try {
    return text.match(new RegExp(pattern, 'g')) ?? [];
  } catch {
    return [];
  }
}
