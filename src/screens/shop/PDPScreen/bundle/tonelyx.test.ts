/*
 * Checks that walking a small product map follows valid choices, falls back on the first key
 * otherwise, and offers matching options.
 */
import { DEFAULT_SELECTION, walkBundle } from './tonelyx';

/**
 * Has no shampooconditioner, so the default selection must fall back at its first step.
 */
const MAP = {
  shampoo: { totalVolume: { red: { code: 'volume-red' } } },
  conditioner: {
    dailyMoisture: { blonde: { code: 'moisture-blonde' }, none: { code: 'moisture' } },
    unknown: {},
  },
};

it.each([
  {
    wanted: ['conditioner', 'dailyMoisture', 'none'],
    selection: ['conditioner', 'dailyMoisture', 'none'],
    code: 'moisture',
  },
  {
    wanted: ['conditioner', 'frizzAway', 'red'],
    selection: ['conditioner', 'dailyMoisture', 'blonde'],
    code: 'moisture-blonde',
  },
  { wanted: DEFAULT_SELECTION, selection: ['shampoo', 'totalVolume', 'red'], code: 'volume-red' },
])('$wanted leads to $code', ({ wanted, ...found }) => {
  // Matches selection and code only; the returned steps are left to the next test.
  expect(walkBundle(MAP, wanted)).toMatchObject(found);
});

it('offers only what the map has behind the earlier choices', () => {
  // The map's unknown key is not offered, because no option has that value.
  const { steps } = walkBundle(MAP, ['conditioner', 'dailyMoisture', 'none']);
  expect(steps.map(({ options }) => options.map(({ value }) => value))).toEqual([
    ['shampoo', 'conditioner'],
    ['dailyMoisture'],
    ['blonde', 'none'],
  ]);
});
