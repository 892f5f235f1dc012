import { isMissing, ownField } from './values';

type Operator = (field: unknown, value: unknown) => boolean;

const operators: Record<string, Operator> = {
  '<': (field, value) => numberIn(field) < numberIn(value),
  '>': (field, value) => numberIn(field) > numberIn(value),
  '<=': (field, value) => numberIn(field) <= numberIn(value),
  '>=': (field, value) => numberIn(field) >= numberIn(value),
  exists: (field) => !isMissing(field),
};

/** Any entry of a list will do; numbers, booleans and texts are the same when they read the same. */
const equals: Operator = (field, value) => [field].flat().some((entry) => String(entry) === String(value));

/** Not a number when there is nothing, which makes every comparison false. */
const numberIn = (value: unknown) => (isMissing(value) ? NaN : Number(value));

/**
 * Compares a field of a record. A leading "!" turns the result around, but "!=" asks for a field that is there and
 * differs.
 */
export function testObject(
  record: Record<string, unknown>,
  op: string | undefined,
  key: string,
  value?: unknown,
) {
  const field = ownField(record, key);
  if (op === '!=' && isMissing(field)) return false;
  const isNegated = op?.startsWith('!') ?? false;
  const compare = ownField(operators, (isNegated ? op?.slice(1) : op) ?? '') ?? equals;
  return compare(field, value) !== isNegated;
}
