/*
 * Checks testObject row by row against one record with an empty text, null, a text, numbers, a
 * list and a boolean. The key "absent" isn't in the record and "toString" is only inherited, so
 * both must count as missing.
 */
import { testObject } from './operators';

const record = { empty: '', none: null, color: 'blue', age: 3, text: '3', list: ['red', 'blue'], yes: true };

// An ordering with something that is no number compares with NaN: 3 < NaN is false, so "<" fails
// and "!<" holds.
it.each([
  ['absent', '=', 'blue', false],
  ['absent', '!=', 'blue', false],
  ['absent', 'exists', undefined, false],
  ['absent', '!exists', undefined, true],
  ['absent', '<', 5, false],
  ['absent', '!<', 5, true],
  ['empty', 'exists', undefined, false],
  ['empty', '!=', 'blue', false],
  ['none', 'exists', undefined, false],
  ['none', '<', 5, false],
  ['color', undefined, 'blue', true],
  ['color', '', 'blue', true],
  ['color', '=', 'red', false],
  ['color', '!=', 'red', true],
  ['color', '!=', 'blue', false],
  ['color', '>', 2, false],
  ['color', 'exists', undefined, true],
  ['age', '=', '3', true],
  ['age', '>=', 3, true],
  ['age', '<', 3, false],
  ['text', '>=', 2, true],
  ['text', '<', 'word', false],
  ['text', '!<', 'word', true],
  ['list', '=', 'blue', true],
  ['list', '!=', 'blue', false],
  ['list', '!=', 'green', true],
  ['list', '>', 0, false],
  ['yes', '=', 'true', true],
  ['toString', 'exists', undefined, false],
])('%s %s %s: %s', (key, op, value, holds) => {
  // The operator comes before the key here, unlike in the rows.
  expect(testObject(record, op, key, value)).toBe(holds);
});
