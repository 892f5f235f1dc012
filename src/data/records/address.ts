import { z } from 'zod';

export const PostalAddress = z.object({
  first_name: z.string(),
  last_name: z.string(),
  street_1: z.string(),
  street_2: z.string(),
  city: z.string(),
  region: z.string(),
  post_code: z.string(),
});

/** An entry of the address book, as the server keeps it. */
export const CustomerAddress = PostalAddress.extend({
  id: z.number(),
  /** "+1" and ten digits. */
  phone: z.string(),
  /** The subscriptions that are shipped there. */
  subs: z.array(z.object({ id: z.number() })),
  is_default_shipping: z.boolean(),
});
export type CustomerAddress = z.infer<typeof CustomerAddress>;

/** By id. */
export const AddressBook = z.record(z.string(), CustomerAddress);
export type AddressBook = z.infer<typeof AddressBook>;
