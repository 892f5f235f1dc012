/*
 * Checks how paths in a text are filled, including names that hold dots.
 */
import { fillTemplates } from './templates';

const source = { answers: { color: 'red', none: null, list: [1, 2] }, 'a.b': { c: 'dotted' }, zero: 0 };

// Spaces belong to the name, and a path broken over two lines is no template and stays as it is.
it.each([
  ['no template', 'no template'],
  ['{{answers.color}} and {{answers.list}}', 'red and 1,2'],
  ['{{answers.none}}', 'null'],
  ['{{answers.missing}}', 'undefined'],
  ['{{ answers.color }}', 'undefined'],
  ['{{a.b.c}}', 'dotted'],
  ['{{zero}}{{zero.toFixed}}', '0undefined'],
  ['{{answers.constructor}}', 'undefined'],
  ['{{answers.\ncolor}}', '{{answers.\ncolor}}'],
])('%j becomes %j', (text, filled) => {
  expect(fillTemplates(text, source)).toBe(filled);
});
