import { judgeCheckIn } from './checkInRules';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

const startingIn = (seconds: number) => ({ startsAt: new Date(Date.now() + seconds * 1000).toISOString() });

it.each([
  { starts: [], verdict: { kind: 'notFound' } },
  { starts: [0, 7200], verdict: { kind: 'multiple' } },
  { starts: [15 * 60 + 30], verdict: { kind: 'tooEarly' } },
  { starts: [15 * 60 + 29], verdict: { kind: 'open' } },
  { starts: [-10 * 60 - 30], verdict: { kind: 'open' } },
  { starts: [-10 * 60 - 31], verdict: { kind: 'tooLate', minutesAgo: 11 } },
])('appointments in $starts seconds are $verdict.kind', ({ starts, verdict }) => {
  expect(judgeCheckIn(starts.map(startingIn))).toEqual(verdict);
});

it('lets in an appointment without a start', () => {
  expect(judgeCheckIn([{ startsAt: '' }])).toEqual({ kind: 'open' });
});
