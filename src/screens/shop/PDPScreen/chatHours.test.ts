import { isChatOpen } from './chatHours';

it.each([
  ['Tuesday 06:00', '2026-03-10T06:00-07:00', false],
  ['Tuesday 06:01', '2026-03-10T06:01-07:00', true],
  ['Tuesday 17:30, Wednesday in UTC', '2026-03-10T17:30-07:00', true],
  ['Tuesday 18:00', '2026-03-10T18:00-07:00', false],
  ['Friday 17:30, Saturday in UTC', '2026-03-13T17:30-07:00', true],
  ['Saturday 07:30', '2026-03-14T07:30-07:00', false],
  ['Saturday 16:59', '2026-03-14T16:59-07:00', true],
  ['Sunday 17:00', '2026-03-15T17:00-07:00', false],
])('%s', (_, moment, isOpen) => {
  expect(isChatOpen(new Date(moment))).toBe(isOpen);
});
