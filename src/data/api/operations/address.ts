/*
 * Lists the calls that read, save and remove addresses, as rows of path, argument and answer type.
 */
import type { AddressBook } from '@/data/records/address';

import { get, gives, post, sends, sendsNothing } from '../operation';

/**
 * Goes out unchanged as the body, so renaming a field here changes the request.
 */
export interface AddressForm {
  /** Absent for a new address. */
  id?: number;
  firstName: string;
  lastName: string;
  street1: string;
  street2?: string;
  postCode: string;
  city: string;
  region: string;
  phone: string;
}

export const addressOperations = {
  getAddresses: get('/getAddresses', sendsNothing, gives<{ addresses: AddressBook }>),
  saveAddress: post('/addOrUpdateAddress', sends<AddressForm>, gives<void>),
  removeAddress: post('/removeAddress', sends<{ addressId: number }>, gives<void>),
};
