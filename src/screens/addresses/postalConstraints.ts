import { ZIP_CODE_PATTERN } from '@/text/validation';

/** What every address needs, to ship to or to bill. */
export const postalConstraints = {
  firstName: { presence: true },
  lastName: { presence: true },
  street1: { presence: true },
  zipCode: { presence: true, format: { pattern: ZIP_CODE_PATTERN } },
  city: { presence: true },
  state: { presence: true },
} as const;
