import type { CustomerAddress } from '@/data/records/address';

import type { Account } from '../customers/accounts';

/** The address book, each entry with the subscriptions that are shipped there. */
export const addressRecords = ({ addresses, subscriptions }: Account): CustomerAddress[] =>
  addresses.map((address) => ({
    ...address,
    subs: subscriptions
      .filter(({ addressId, status }) => addressId === address.id && status !== 'canceled')
      .map(({ id }) => ({ id })),
  }));
