import { resultOfFormula } from './formulas';

const answers = { two: 2, three: '3', word: 'red', time: '10:20', mixed: 'a1b22', none: null };

it.each([
  ['nothing', [], undefined],
  ['one answer', [{ key: 'three' }], 3],
  ['a sum', [{ key: 'two' }, { key: 'three', op: '+' }], 5],
  ['a joined text', [{ key: 'two' }, { key: 'word', op: '+' }], '2red'],
  ['left to right', [{ key: 'two' }, { key: 'three', op: '+' }, { key: 'two', op: '*' }], 10],
  ['a division by nothing', [{ key: 'two' }, { key: 'none', op: '/' }], Infinity],
  ['an unknown operation', [{ key: 'two' }, { key: 'three', op: '^' }], 2],
  ['a word in a subtraction', [{ key: 'two' }, { key: 'word', op: '-' }], undefined],
  ['an absent answer', [{ key: 'word' }, { key: 'absent', op: '+' }], undefined],
  ['a piece', [{ key: 'time', split: true, splitIndex: 1 }], 20],
  ['a missing piece', [{ key: 'time', split: true, splitIndex: 2 }], undefined],
  ['a match', [{ key: 'mixed', regEx: '\\d+', regExIndex: 1 }], 22],
  ['a missing match', [{ key: 'mixed', regEx: '\\d+', regExIndex: 2 }], undefined],
  ['an invalid pattern', [{ key: 'mixed', regEx: '(', regExIndex: 0 }], undefined],
])('%s', (_, formula, result) => {
  expect(resultOfFormula(formula, answers)).toBe(result);
});
