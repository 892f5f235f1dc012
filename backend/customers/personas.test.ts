/*
 * Checks that ids and email addresses are unique across all accounts.
 */
import { World } from '../server/world';

it('gives everybody an id and an address of her own, also who signs up', () => {
  const world = new World();
  // Two people sign up, since one alone wouldn't show whether new ids repeat.
  world.signUp('jane@example.com', 'long enough');
  world.signUp('june@example.com', 'long enough');
  const profiles = world.accounts.map(({ profile }) => profile);

  expect(new Set(profiles.map(({ id }) => id)).size).toBe(profiles.length);
  expect(new Set(profiles.map(({ email }) => email)).size).toBe(profiles.length);
});
