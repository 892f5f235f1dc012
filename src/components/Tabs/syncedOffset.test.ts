/*
 * Checks syncedOffset with a header height of 200: the visible offset is copied below that, capped
 * at it beyond, and undefined means no move.
 */
import { syncedOffset } from './syncedOffset';

it.each([
  { visible: 120, own: undefined, expected: 120 },
  { visible: 120, own: 350, expected: 120 },
  { visible: 500, own: undefined, expected: 200 },
  { visible: 500, own: 150, expected: 200 },
  { visible: 500, own: 350, expected: undefined },
  { visible: -30, own: 50, expected: undefined },
])('with the visible list at $visible, one at $own goes to $expected', ({ visible, own, expected }) => {
  expect(syncedOffset(visible, own, 200)).toBe(expected);
});
