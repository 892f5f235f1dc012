/*
 * Describes sample address requests by who makes them, what they send and, for the list, the
 * schema of the answer.
 */
import { z } from 'zod';

import { AddressBook } from '@/data/records/address';

import type { CasesOf } from '../server/case';

/**
 * Removal takes the subscriber's second address, so that account needs at least two.
 */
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
