import type { AddressForm } from '@/data/api/operations/address';
import type { CustomerAddress } from '@/data/records/address';
import { nationalPhone } from '@/text/phoneTexts';
import type { Constraints } from '@/text/validation';
import { PHONE_NUMBER_PATTERN } from '@/text/validation';

import { postalConstraints } from '../postalConstraints';

export const valuesOf = (address?: CustomerAddress) => ({
  firstName: address?.first_name ?? '',
  lastName: address?.last_name ?? '',
  street1: address?.street_1 ?? '',
  street2: address?.street_2 ?? '',
  zipCode: address?.post_code ?? '',
  city: address?.city ?? '',
  state: address?.region ?? '',
  phone: nationalPhone(address?.phone),
});

export type AddressValues = ReturnType<typeof valuesOf>;

export const addressConstraints: Constraints<AddressValues> = {
  ...postalConstraints,
  phone: { presence: true, format: { pattern: PHONE_NUMBER_PATTERN } },
};

export const bodyOf = ({ zipCode, state, ...values }: AddressValues, id?: number): AddressForm => ({
  ...values,
  id,
  postCode: zipCode,
  region: state,
});
