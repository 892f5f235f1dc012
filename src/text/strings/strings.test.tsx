/*
 * Pins down how templates are filled and how a count picks its wording. With text and numbers
 * formatString gives one string; with a React element among the values it gives an array of
 * pieces.
 */
import { Text } from 'react-native';

import { pluralize, strings } from '.';

describe('formatString', () => {
  it.each([
    ['{0}%', [15], '15%'],
    ['$ {0}', ['12.50'], '$ 12.50'],
    ['{1} before {0}', ['b', 'a'], 'a before b'],
    ['no placeholder', [], 'no placeholder'],
  ])('fills "%s"', (template, values, expected) => {
    expect(strings.formatString(template, ...values)).toBe(expected);
  });

  it('keeps elements in their places, ready to be the children of a text', () => {
    const link = <Text>Terms</Text>;
    const pieces = strings.formatString('I accept the {0} of {1}.', link, 2026);
    expect(pieces).toEqual(['I accept the ', expect.objectContaining({ type: Text }), ' of ', 2026, '.']);
    // React asks for a key on each element in an array of children, and the link was created
    // without one.
    expect(pieces[1]).toHaveProperty('key', expect.any(String));
  });
});

describe('pluralize', () => {
  const texts = { singular: 'one', plural: 'many' };
  // Only the exact count 1 reads as singular here, so 0.5 is plural.
  it.each([
    [0, { ...texts, zero: 'none' }, 'none'],
    [-1, texts, ''],
    [1, texts, 'one'],
    [0.5, texts, 'many'],
    [3, texts, 'many'],
  ])('%p', (count, triple, expected) => {
    expect(pluralize(count, triple)).toBe(expected);
  });
});
