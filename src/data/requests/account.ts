import type { AddressForm } from '@/data/api/operations/address';
import { AddressService } from '@/data/api/services';
import type { CustomerAddress } from '@/data/records/address';
import type { RequestStore } from '@/data/store/requestAction';
import { dataOf, plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import { strings } from '@/text/strings';

export const getAddresses = requestAction('GET_ADDRESSES', dataOf(AddressService.getAddresses));

/** Where an auto-delivery starts again that was canceled. */
export const setRestartAddress = plainAction<{ cancelation: string; addressId: number }>(
  'SET_RESTART_ADDRESS',
);

/** The answer to a change is empty, so the book is read anew. The change has failed if the book `lacksIt`. */
async function confirmByBook(store: RequestStore, lacksIt: (book: CustomerAddress[]) => boolean) {
  const { status } = await store.dispatch(getAddresses());
  if (status === 'SUCCESS' && lacksIt(Object.values(store.getState().address.addresses ?? {})))
    throw new Refusal(strings.COMMON.somethingWentWrong);
}

const zipOf = (postCode: string) => String(postCode).slice(0, 5);

export const saveAddress = requestAction(
  'SAVE_ADDRESS',
  async (address: AddressForm, store) => {
    await AddressService.saveAddress(address);
    // The back end may spell the rest in its own way.
    const zip = zipOf(address.postCode);
    await confirmByBook(store, (book) => !book.some(({ post_code }) => zipOf(post_code) === zip));
  },
  { leavingWaits: true },
);
export const removeAddress = requestAction(
  'REMOVE_ADDRESS',
  async (removed: { addressId: number }, store) => {
    await AddressService.removeAddress(removed);
    await confirmByBook(store, (book) => book.some(({ id }) => id === removed.addressId));
  },
);
