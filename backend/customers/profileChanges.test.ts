/*
 * Runs changeProfile on a fresh account and compares the fields that each row names.
 */
import { startWorld } from '../server/world';

import { createNewAccount } from './accounts';
import { changeProfile } from './profileChanges';

// The rows cover both spellings and date orders, blank values that change nothing, and fields that
// customers may not change. The id 5001 follows the guest's 5000.
it.each([
  [
    { firstname: 'Nia', lastname: 'Stone', birthday: '07-14-1990', phone: '(212) 555 0100' },
    {
      firstName: 'Nia',
      lastName: 'Stone',
      birthday: '1990-07-14T12:00:00Z',
      formattedBirthday: '07/14/1990',
      phoneMobile: '+12125550100',
    },
  ],
  [
    { firstName: 'Nia', birthday: '1990-07-14' },
    { firstName: 'Nia', formattedBirthday: '07/14/1990' },
  ],
  [{ firstname: ' ', birthday: '' }, { firstName: 'Ann' }],
  [
    { id: 1, isPlenivoPlus: true, email: 'other@example.com' },
    { id: 5001, isPlenivoPlus: false, email: 'a@b.c' },
  ],
])('%j leads to %j', (sent, profile) => {
  const world = startWorld('profile');
  const account = createNewAccount(world, { email: 'a@b.c', password: '' });
  // Gives the row with a blank first name something to keep.
  account.profile.firstName = 'Ann';
  changeProfile(account.profile, sent);
  expect(account.profile).toMatchObject(profile);
});
