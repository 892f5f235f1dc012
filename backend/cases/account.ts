/*
 * Example calls for the order and address operations, each with the customer who makes it, what
 * she sends and the schema for the reply.
 */
import { z } from 'zod';

import { AddressBook } from '@/data/records/address';
import { Order, OrderDetails } from '@/data/records/order';

import type { CasesOf } from './case';

export const orderCases: CasesOf<'order'> = {
  getOrders: { as: 'subscriber', gives: z.array(Order).min(3) },
  getOrderById: {
    as: 'subscriber',
    // The id is read from the account, as orders get theirs when it is created; she needs at least
    // two.
    sends: ({ orders }) => ({ orderId: orders[1]!.id }),
    gives: OrderDetails,
  },
};

export const addressCases: CasesOf<'address'> = {
  getAddresses: { as: 'subscriber', gives: z.object({ addresses: AddressBook }) },
  saveAddress: {
    as: 'new',
    sends: {
      firstName: 'Nora',
      lastName: 'Newman',
      street1: '5 Pier Rd',
      postCode: '02110',
      city: 'Boston',
      region: 'MA',
      phone: '(617) 555 0134',
    },
  },
  removeAddress: { as: 'subscriber', sends: ({ addresses }) => ({ addressId: addresses[1]!.id }) },
};
