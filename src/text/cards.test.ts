import { cardBrand, cardProblems, formatCardNumber, formatExpiration } from './cards';

const TODAY = new Date(2026, 4, 31);
const good = { number: '4242 4242 4242 4242', expiration: '05/26', securityCode: '123' };

it.each([
  [good, []],
  [{ ...good, number: '4242 4242 4242 4241' }, ['number']],
  [{ ...good, number: '4242 4242 4242' }, ['number']],
  [{ ...good, expiration: '04/26' }, ['expiration']],
  [{ ...good, expiration: '13/30' }, ['expiration']],
  [{ ...good, number: '3782 822463 10005' }, ['securityCode']],
  [{ ...good, number: '3782 822463 10005', securityCode: '1234' }, []],
  [{}, ['number', 'expiration', 'securityCode']],
])('finds in %j the problems %j', (card, expected) => {
  const problems = Object.entries(cardProblems(card, TODAY)).flatMap(([field, isWrong]) =>
    isWrong ? field : [],
  );
  expect(problems).toEqual(expected);
});

it('shapes what is typed', () => {
  expect(['42424', '378282246310005', '4242424242424242999'].map(formatCardNumber)).toEqual([
    '4242 4',
    '3782 822463 10005',
    '4242 4242 4242 4242',
  ]);
  expect(['0', '0520', '05/289', '12 / 2040'].map(formatExpiration)).toEqual([
    '0',
    '05/20',
    '05/28',
    '12/40',
  ]);
  expect(['4', '2221', '6011', '3528', '9'].map(cardBrand)).toEqual([
    'Visa',
    'MasterCard',
    'Discover',
    'JCB',
    undefined,
  ]);
});
