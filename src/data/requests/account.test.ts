import { defaultAddressSelector } from '@/data/selectors/account';

import { storeOf } from '../../../tests/localStore';

import { removeAddress, saveAddress } from './account';

it('knows a first address as the default one, and forgets it when it is deleted', async () => {
  const { store } = await storeOf('new');
  const place = { street1: '1 Main St', city: 'San Francisco', region: 'CA', postCode: '94107' };
  await store.dispatch(
    saveAddress({ firstName: 'Nia', lastName: 'Cole', phone: '(415) 555 0100', ...place }),
  );
  const first = defaultAddressSelector(store.getState());
  expect(first).toMatchObject({ street_1: '1 Main St' });

  await store.dispatch(removeAddress({ addressId: first!.id }));
  expect(defaultAddressSelector(store.getState())).toBeNull();
});
