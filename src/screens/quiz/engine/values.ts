import type { FlowQuestion } from '@/data/records/quizFlow';

/** Null, absent or an empty text. Zero, false and an empty list are values. */
export const isMissing = (value: unknown) => value === null || value === undefined || value === '';

/** Reads a record by a key that comes from outside, which must not reach what every record inherits. */
export function ownField<Value>(record: Record<string, Value>, key: string): Value | undefined {
  return Object.hasOwn(record, key) ? record[key] : undefined;
}

/** Flows and answers are JSON data. */
export const copyOf = <Data>(data: Data): Data => JSON.parse(JSON.stringify(data));

/** The number 1, the text "1" and true are the same answer. */
export function looselyEqual(one: unknown, other: unknown) {
  // eslint-disable-next-line eqeqeq
  return one == other;
}

/** Entries of a list, characters of a text. */
export const lengthOf = (value: unknown) =>
  Array.isArray(value) || typeof value === 'string' ? value.length : 0;

/** A value from outside in the type of the question's answers. */
export function castToAnswerType(
  value: unknown,
  { dataType, answers }: Pick<FlowQuestion, 'dataType' | 'answers'>,
) {
  const cast =
    dataType === 'boolean' ? Boolean(Number(value)) : dataType === 'number' ? Number(value) : String(value);
  const offered = answers?.find((answer) => looselyEqual(answer.value, cast));
  return offered ? offered.value : cast;
}
