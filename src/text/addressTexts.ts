import { strings } from '@/text/strings';

interface PostalAddress {
  street1?: string | null;
  street2?: string | null;
  city?: string | null;
  region?: string | null;
  postCode?: string | null;
}

/** On one line or two; null while a part that every address needs is missing. */
export function getFullAddressFormatted(address: PostalAddress, multiline = false) {
  const { street1, street2, city, region, postCode } = address;
  if (!street1 || !city || !region || !postCode) return null;
  const street = street2 ? `${street1} ${street2}` : street1;
  return [street, `${city.trim()}, ${region} ${postCode}`].join(multiline ? '\n' : ', ');
}

export function getAddressWithDistance(city: string, state: string, distance?: string | number | null) {
  const isKnown = distance && Number(distance) !== 0;
  const miles = isKnown ? ` (${strings.formatString(strings.BOOK_APPOINTMENT.distance, distance)})` : '';
  return `${city}, ${state}${miles}`.trim();
}

interface SalonAddress {
  address1?: string | null;
  city?: string | null;
  state?: string | null;
  zip?: string | null;
}

export function getReviewAppointmentAddress(location?: SalonAddress | null) {
  const { address1, city, state, zip } = location ?? {};
  const region = [state, zip].filter(Boolean).join(' ');
  return [address1, city, region].filter(Boolean).join(', ');
}
