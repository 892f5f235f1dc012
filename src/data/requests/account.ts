import type { AddressForm } from '@/data/api/operations/address';
import { AddressService } from '@/data/api/services';
import { dataOf, requestAction } from '@/data/store/requestAction';

export const getAddresses = requestAction('GET_ADDRESSES', dataOf(AddressService.getAddresses));

/** The answers hold no address, so the book is read anew: the default one may be another now. */
export const saveAddress = requestAction('SAVE_ADDRESS', async (address: AddressForm, { dispatch }) => {
  await AddressService.saveAddress(address);
  await dispatch(getAddresses());
});
export const removeAddress = requestAction(
  'REMOVE_ADDRESS',
  async (removed: { addressId: number }, { dispatch }) => {
    await AddressService.removeAddress(removed);
    await dispatch(getAddresses());
  },
);
