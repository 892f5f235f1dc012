/*
 * Checks the cast of outside values to a question's answers, the wording of its limits, and the
 * shuffle with a fixed random source.
 */
import { getCheckAllText, shuffledAnswers } from './questions';
import { castToAnswerType } from './values';

const offering = (...values: (string | number | boolean)[]) => values.map((value) => ({ value, text: '' }));

// The text "true" gives false, as Number makes NaN of it. In the last row "1" is cast to true,
// which loosely equals the offered 1, so that 1 is returned.
it.each([
  { value: '1', dataType: 'boolean', result: true },
  { value: '0', dataType: 'boolean', result: false },
  { value: '', dataType: 'boolean', result: false },
  { value: 'true', dataType: 'boolean', result: false },
  { value: '12', dataType: 'number', result: 12 },
  { value: 'word', dataType: 'number', result: NaN },
  { value: 7, result: '7' },
  { value: 5, answers: offering(4, 5), result: 5 },
  { value: 7, answers: offering(4, 5), result: '7' },
  { value: '1', dataType: 'boolean', answers: offering(0, 1), result: 1 },
])('casts $value for $dataType and $answers to $result', ({ value, result, ...question }) => {
  // toBe tells 7 from "7" and accepts NaN for NaN.
  expect(castToAnswerType(value, question)).toBe(result);
});

it.each([
  [{}, '(Check any that apply)'],
  [{ minRequired: 2 }, '(Check at least 2)'],
  [{ minRequired: 0, maxAllowed: 3 }, '(Check at most 3)'],
  [{ minRequired: 1, maxAllowed: 3 }, '(Check at least 1 at most 3)'],
])('%j reads %s', (limits, text) => {
  expect(getCheckAllText(limits)).toBe(text);
});

it('shuffles answers but leaves those with typed text last', () => {
  const [a, b, c, d] = offering('a', 'b', 'c', 'd');
  const asking = [a!, b!].map((answer) => ({ ...answer, additionalText: {} }));
  // With 0 as the random number, the last entry swaps with the first: c, d becomes d, c.
  const shuffled = shuffledAnswers([asking[0]!, c!, asking[1]!, d!], () => 0);
  expect(shuffled.map(({ value }) => value)).toEqual(['d', 'c', 'a', 'b']);
});
