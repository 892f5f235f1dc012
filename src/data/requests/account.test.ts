/*
 * Changes a customer's address book through the store and checks that an outcome rests on the book
 * as it is read afterwards, not on the answer to the change.
 */
import { defaultAddressSelector } from '@/data/selectors/account';

import { storeOf } from '../../../tests/localStore';

import { removeAddress, saveAddress } from './account';

const place = { street1: '1 Main St', city: 'San Francisco', region: 'CA', postCode: '94107' };
const ADDRESS = { firstName: 'Nia', lastName: 'Cole', phone: '(415) 555 0100', ...place };

it('knows a first address as the default one, and forgets it when it is deleted', async () => {
  const { store } = await storeOf('new');
  await store.dispatch(saveAddress(ADDRESS));
  const first = defaultAddressSelector(store.getState());
  expect(first).toMatchObject({ street_1: '1 Main St' });

  await store.dispatch(removeAddress({ addressId: first!.id }));
  expect(defaultAddressSelector(store.getState())).toBeNull();
});

it.each([
  ['/addOrUpdateAddress', saveAddress(ADDRESS)],
  ['/removeAddress', removeAddress({ addressId: 10061 })],
])('%s has failed when the book does not show the change', async (path, change) => {
  const { store, world } = await storeOf('subscriber');
  // The answer is a plain 200 with an empty body, yet the book read next still lacks the new
  // address, or still holds 10061, so the change ends in ERROR. With `timesLeft: 1` the second
  // dispatch gets through.
  world.interferences.push({ path, query: [], timesLeft: 1, status: 200, body: {} });
  expect(await store.dispatch(change)).toMatchObject({ status: 'ERROR' });
  expect(await store.dispatch(change)).toMatchObject({ status: 'SUCCESS' });
});
