/*
 * Answers requests to list, save and remove the addresses of one account. Changes are made
 * directly to the account's own data, and the checks throw an ApiError before anything is altered.
 */
import { phoneFrom } from '../customers/profileChanges';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';

import { addressRecords } from './records';

const REQUIRED = ['firstName', 'lastName', 'street1', 'city', 'region', 'postCode'];

export const addressAnswers: AnswersOf<'address'> = {
  '/getAddresses': ({ account }) => ({
    addresses: Object.fromEntries(addressRecords(account).map((address) => [address.id, address])),
  }),
  '/addOrUpdateAddress': ({ account: { addresses, profile }, sent }) => {
    const phone = phoneFrom(sent.phone);
    const isComplete = REQUIRED.every((field) => typeof sent[field] === 'string' && sent[field].trim());
    if (!isComplete || !phone) {
      throw new ApiError(400, 'INVALID_ADDRESS', 'Please check the address.');
    }
    // Without an id the address is new; with one it must already belong to this account.
    const held = addresses.find(({ id }) => id === Number(sent.id));
    if (sent.id && !held) throw new ApiError(404, 'NOT_FOUND', 'There is no such address.');
    const written = {
      first_name: sent.firstName,
      last_name: sent.lastName,
      street_1: sent.street1,
      street_2: sent.street2 ?? '',
      city: sent.city,
      region: sent.region,
      post_code: sent.postCode,
      phone,
    };
    // Overwrites the entry in place, so its id and default flag stay as they were.
    if (held) Object.assign(held, written);
    else {
      // Takes the number after the highest id, or ten times the customer's id for the first
      // address: customer 7 starts at 70.
      const id = Math.max(profile.id * 10 - 1, ...addresses.map((address) => address.id)) + 1;
      addresses.push({ ...written, id, is_default_shipping: addresses.length === 0 });
    }
  },
  '/removeAddress': ({ account, sent: { addressId } }) => {
    // Reads the joined records because the subs checked below are not among the fields saved
    // above.
    const address = addressRecords(account).find(({ id }) => id === Number(addressId));
    if (!address) throw new ApiError(404, 'NOT_FOUND', 'There is no such address.');
    if (address.subs.length) {
      throw new ApiError(409, 'ADDRESS_IN_USE', 'Subscriptions are shipped to this address.');
    }
    account.addresses = account.addresses.filter(({ id }) => id !== address.id);
  },
};
