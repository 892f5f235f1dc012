/*
 * Checks pausing, resuming and canceling against a fixed clock. Each lookup builds a new World, so
 * a change made in one case can't reach another.
 */
import { World } from '../server/world';

import { cancel, pause, resume } from './changes';

const now = new Date('2031-03-07T15:00:00Z');
const membershipOf = (name: string) =>
  new World(now).findAccount(`${name}@velmora.example`)!.subscriptions[0]!;

// The first three counts fall outside 1 to 2. The other three members are refused although their
// count is valid.
it.each([
  ['proplus', 0],
  ['proplus', 3],
  ['proplus', NaN],
  ['pausing', 1],
  ['switching', 1],
  ['rested', 1],
])('refuses %s a pause of %d cycles', (name, cycles) => {
  const membership = membershipOf(name);
  expect(() => pause(membership, cycles, now)).toThrow();
  expect(membership).toEqual(membershipOf(name));
});

// An unbegun pause falls back to its start date, while a begun one bills four weeks from March 7.
it.each([
  ['pausing', '2031-03-23'],
  ['paused', '2031-04-04'],
])('bills %s on %s after she has resumed', (name, day) => {
  const membership = membershipOf(name);
  resume(membership, now);
  expect(membership).toMatchObject({ next: expect.stringContaining(day), pending: undefined });
});

it.each(['proplus', 'pausing'])('leaves %s her perks until the day that she has paid for', (name) => {
  const membership = membershipOf(name);
  cancel(membership, now);
  const day = expect.stringContaining('2031-03-23');
  expect(membership).toMatchObject({ status: 'canceled', pending: undefined, dormantUntil: day, next: day });
});
