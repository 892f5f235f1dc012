import type { AddressBook, CustomerAddress } from '@/data/records/address';
import { getAddresses, setRestartAddress } from '@/data/requests/account';
import { getInitializationData } from '@/data/requests/session';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface AddressState {
  addresses: AddressBook | null;
  defaultAddress?: CustomerAddress | null;
  /** By the cancelation of an auto-delivery, the address that the customer has chosen since. */
  restartAddresses: Partial<Record<string, number>>;
}

export const address: Slice<AddressState> = {
  initial: { addresses: null, defaultAddress: null, restartAddresses: {} },
  stored: true,
  signOut: 'reset',
  handlers: [
    on(getAddresses.success, (state, { addresses }) => {
      state.addresses = addresses;
      state.defaultAddress = Object.values(addresses).find((entry) => entry.is_default_shipping) ?? null;
    }),
    on(setRestartAddress, (state, { cancelation, addressId }) => {
      state.restartAddresses[cancelation] = addressId;
    }),
    on(getInitializationData.success, (state, { defaultAddress }) => {
      state.defaultAddress = defaultAddress;
    }),
  ],
};
