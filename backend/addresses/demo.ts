/*
 * Builds the starting addresses of a demo customer from two fixed places, using the persona's
 * name.
 */
import type { CustomerAddress } from '@/data/records/address';

import type { Persona } from '../customers/persona';

export type AddressEntry = Omit<CustomerAddress, 'subs'>;

const PLACES = [
  { street_1: '48 Grove St', street_2: 'Apt 3', city: 'New York', region: 'NY', post_code: '10014' },
  { street_1: '2210 Larkin St', street_2: '', city: 'San Francisco', region: 'CA', post_code: '94109' },
];

/**
 * A persona without a name, or named "new", gets none. Customer 1200 gets ids 12000 and 12001 and
 * phones ending in 1200 and 1201; the first address is the default.
 */
export function createAddresses({ name, firstName, lastName }: Persona, customerId: number): AddressEntry[] {
  if (!name || name === 'new') return [];
  return PLACES.map((place, index) => ({
    ...place,
    id: customerId * 10 + index,
    first_name: firstName,
    last_name: lastName,
    phone: `+1212555${customerId + index}`,
    is_default_shipping: index === 0,
  }));
}
