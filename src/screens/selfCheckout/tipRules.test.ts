/*
 * Pins the arithmetic of tips and the cleaning of typed amounts, mainly where rounding or odd
 * input could go wrong.
 */
import { asAmountText, presetTips, stepped } from './tipRules';

// 18 percent of 12.25 is 220.5 cents, which rounds up to 2.21.
it.each([
  { cost: 135, amounts: [24.3, 29.7, 33.75] },
  { cost: 12.25, amounts: [2.21, 2.7, 3.06] },
])('offers whole cents on $cost', ({ cost, amounts }) => {
  expect(presetTips(cost).map(({ amount }) => amount)).toEqual(amounts);
});

// Plain subtraction makes 1.1 - 0.5 come out as 0.6000000000000001, and 0.3 - 0.5 would fall below
// zero.
it.each([
  { share: 0.3, change: -0.5, after: 0 },
  { share: 1.1, change: -0.5, after: 0.6 },
  { share: 25.3, change: 0.5, after: 25.8 },
])('steps $share by $change', ({ share, change, after }) => {
  expect(stepped({ colorist: 7, assistant: share }, 'assistant', change)).toEqual({
    colorist: 7,
    assistant: after,
  });
});

it.each([
  ['24.35', '24.35'],
  ['12,50', '12.50'],
  ['12.5.09', '12.50'],
  ['$3o0', '30'],
  ['030', '30'],
  ['0.5', '0.5'],
  ['123456', '1234'],
  ['-x', ''],
])('makes of "%s" the amount "%s"', (typed, shown) => expect(asAmountText(typed)).toBe(shown));
