/*
 * Exercises the form validation from outside, through validate and InputValidator. The first table
 * runs one constraint against one value in a form with a single field, where passing means that
 * validate returns undefined. Later tests cover the wording of messages, conditions that depend on
 * other fields, and the single-value checks.
 */
import type { FieldConstraints } from '.';
import { InputValidator, PHONE_NUMBER_PATTERN, validate, ZIP_CODE_PATTERN } from '.';

const presence = { presence: true } as const;

// Undefined passes format and email, because demanding a value is left to presence. In 'Other...'
// each dot stands for any character, but the whole text has to match: 'Other - why' has eleven
// characters where the pattern takes eight.
it.each<[FieldConstraints, unknown, boolean]>([
  [presence, '  ', false],
  [presence, null, false],
  [presence, [], false],
  [presence, {}, false],
  [presence, 0, true],
  [presence, new Date(), true],
  [{ format: { pattern: ZIP_CODE_PATTERN } }, '1234', false],
  [{ format: { pattern: ZIP_CODE_PATTERN } }, '123456', false],
  [{ format: { pattern: ZIP_CODE_PATTERN } }, '12345', true],
  [{ format: { pattern: ZIP_CODE_PATTERN } }, '12345-6789', true],
  [{ format: { pattern: ZIP_CODE_PATTERN } }, undefined, true],
  [{ format: { pattern: 'Other...' } }, 'Other - why', false],
  [{ format: { pattern: 'Other...' } }, 'Other...', true],
  [{ format: { pattern: PHONE_NUMBER_PATTERN } }, '(555) 123 4567', true],
  [{ format: { pattern: PHONE_NUMBER_PATTERN } }, '5551234567', false],
  [{ email: true }, 'jane@example.com', true],
  [{ email: true }, 'jane@example', false],
  [{ email: true }, undefined, true],
])('%j lets %j pass: %s', (constraints, value, passes) => {
  expect(validate({ field: value }, { field: constraints }) === undefined).toBe(passes);
});

it('names the field in its messages', () => {
  // The result keeps the raw field name as its key, while the message uses the readable one. A
  // passing field gets no key.
  expect(validate({ zipCode: '', city: 'Austin' }, { zipCode: presence, city: presence })).toEqual({
    zipCode: ['Zip code is required'],
  });
});

describe('a condition on other fields', () => {
  const constraints = {
    until: {
      conditionalConstraints: {
        dependencies: [
          { attribute: 'from', constraints: presence },
          { attribute: 'day.anytime', constraints: { noPresence: true } as const },
        ],
        constraints: presence,
      },
    },
  };
  const check = (values: { from?: number; until?: number; day?: { anytime: boolean } }) =>
    validate(values, constraints);

  it('applies when all of them hold', () => {
    // Without a day the dotted path leads to undefined, which satisfies noPresence, so both
    // dependencies hold and until becomes required.
    expect(check({ from: 9 })).toEqual({ until: ['Until is required'] });
    expect(check({ from: 9, until: 11 })).toBeUndefined();
  });
  it('lets the field pass when one fails', () => {
    expect(check({})).toBeUndefined();
    // Here from is given, but anytime has a value, so the second dependency fails and until may
    // stay empty.
    expect(check({ from: 9, day: { anytime: true } })).toBeUndefined();
  });
});

/**
 * Taken from the clock because the check compares with the current year; a fixed year would start
 * to pass later.
 */
const thisYear = new Date().getFullYear();

// The date check looks at ranges only, while the birthday check builds the day. 02/31/1990 rolls
// over to March 3, so its month no longer agrees with the text.
it.each([
  ['03/15/1990', true, true],
  ['02/31/1990', true, false],
  ['00/00/1990', true, false],
  ['13/01/1990', false, false],
  ['01/02/1799', false, false],
  [`01/01/${thisYear}`, false, false],
  ['1/2', false, false],
  ['1/2/3/4', false, false],
])('takes %s for a date: %s, for a birthday: %s', (text, isDate, isBirthday) => {
  expect(InputValidator.dateAsMMddYYYY(text)).toBe(isDate);
  expect(InputValidator.isBirthday(text)).toBe(isBirthday);
});

it('checks phones and passwords', () => {
  // Punctuation is ignored and the digits are counted: ten pass, nine do not.
  expect(['(555) 123-4567', '555 123 456'].map(InputValidator.isPhone)).toEqual([true, false]);
  expect(['12345678', '1234567'].map(InputValidator.password)).toEqual([true, false]);
});
