/*
 * Holds the demo salons as short rows and builds from them the full records that the salon answers
 * send. salonsAt puts each row through describe for a given moment, because opening dates are
 * counted from that day. byDistance then adds the miles from a point and sorts by them, and
 * asTressary reshapes such an entry for the booking flow. Records are built anew on each call, so
 * a change to one does not reach the rows.
 */
import type {
  ClosestTressarysResponse,
  ListedSalon,
  Location,
  MembershipPrices,
  Region,
  Tressary,
} from '@/data/records/salon';

import { dayAfter, dayText, salonDay } from './salonTime';

export const regions: Region[] = [
  { _id: 1, code: 'ny', name: 'New York', url_key: 'new-york' },
  { _id: 2, code: 'fl', name: 'South Florida', url_key: 'south-florida' },
  { _id: 3, code: 'pa', name: 'Philadelphia', url_key: 'philadelphia' },
];

/**
 * Holds what differs between salons; describe fills in the rest. The optional fields mark
 * exceptions, so a row without them is an open, bookable salon with a phone and a Pro+ price.
 */
interface SalonRow {
  id: number;
  code: string;
  neighborhood: string;
  /**
   * The _id of an entry in regions. A number that is not there would keep the salon out of the
   * lists by region.
   */
  region: number;
  street: string;
  city: string;
  state: string;
  zip: string;
  position: [lat: number, lon: number];
  /** Sells and advises, but takes no bookings of the usual kind. */
  isMini?: boolean;
  /**
   * Such a salon is still listed by salonsAt but fails isBookable.
   */
  isInactive?: boolean;
  /** Below 0 for one that opened lately. */
  opensInDays?: number;
  hasNoProPlus?: boolean;
  hasNoPhone?: boolean;
}

const rows: SalonRow[] = [
  {
    id: 11,
    code: 'union-square',
    neighborhood: 'Union Square',
    region: 1,
    street: '28 E 17th St',
    city: 'New York',
    state: 'NY',
    zip: '10003',
    position: [40.7369, -73.9903],
  },
  {
    id: 12,
    code: 'upper-west-side',
    neighborhood: 'Upper West Side',
    region: 1,
    street: '2180 Broadway',
    city: 'New York',
    state: 'NY',
    zip: '10024',
    position: [40.7822, -73.9806],
  },
  {
    id: 13,
    code: 'brooklyn-heights',
    neighborhood: 'Brooklyn Heights',
    region: 1,
    street: '136 Montague St',
    city: 'Brooklyn',
    state: 'NY',
    zip: '11201',
    position: [40.6945, -73.9936],
    opensInDays: -30,
  },
  {
    id: 14,
    code: 'hudson-terminal',
    neighborhood: 'Hudson Terminal',
    region: 1,
    street: '50 Church St',
    city: 'New York',
    state: 'NY',
    zip: '10007',
    position: [40.7122, -74.0101],
    isMini: true,
  },
  {
    id: 15,
    code: 'astoria',
    neighborhood: 'Astoria',
    region: 1,
    street: '31-12 Steinway St',
    city: 'Queens',
    state: 'NY',
    zip: '11103',
    position: [40.7598, -73.918],
    isInactive: true,
  },
  {
    id: 21,
    code: 'coral-gables',
    neighborhood: 'Coral Gables',
    region: 2,
    street: '245 Miracle Mile',
    city: 'Coral Gables',
    state: 'FL',
    zip: '33134',
    position: [25.7497, -80.2618],
  },
  {
    id: 22,
    code: 'boca-raton',
    neighborhood: 'Boca Raton',
    region: 2,
    street: '402 Plaza Real',
    city: 'Boca Raton',
    state: 'FL',
    zip: '33432',
    position: [26.3521, -80.0868],
    hasNoProPlus: true,
    hasNoPhone: true,
  },
  {
    id: 31,
    code: 'rittenhouse',
    neighborhood: 'Rittenhouse',
    region: 3,
    street: '1712 Walnut St',
    city: 'Philadelphia',
    state: 'PA',
    zip: '19103',
    position: [39.9498, -75.1695],
    opensInDays: 40,
  },
];

/** A salon with all that any answer says of one. */
export type Salon = Omit<ListedSalon, 'distance'> &
  Omit<Location, 'distance'> & { enableDoorDash: boolean; membershipPrices: MembershipPrices };

const PHONE = '(212) 555-0142';

/**
 * Some facts appear under two names, such as region_id and regionId, because Salon joins two
 * record types; both must come from the same field. opensInDays counts from now: 40 gives a date
 * 40 salon days ahead and hasOpened false, -30 a past date and true, and no value gives null and
 * true. Counted anew on each call, it does not run down as the clock moves on.
 */
function describe(row: SalonRow, now: Date): Salon {
  // Coordinates travel as texts; distanceTo and asTressary turn them back into numbers.
  const [lat, lon] = row.position.map(String) as [string, string];
  const coordinates = { lat, lon };
  const picture = `/site/pictures/salon/${row.code}.svg`;
  return {
    _id: row.id,
    code: row.code,
    name: `Tressary ${row.neighborhood}`,
    title: `Tressary ${row.neighborhood}`,
    neighborhood: row.neighborhood,
    region_id: row.region,
    regionId: row.region,
    address: `${row.street}, ${row.city}`,
    shortAddress: `${row.street}, ${row.city}`,
    address1: row.street,
    address2: '',
    city: row.city,
    state: row.state,
    zip: row.zip,
    phone: row.hasNoPhone ? '' : PHONE,
    emailAddress: `${row.code}@velmora.example`,
    coordinates,
    geo: coordinates,
    mapURL: `https://www.velmora.example/tressary/${row.code}/map`,
    url_key: row.code,
    thumb: picture,
    photoUrl: picture,
    openingHoursString: 'Tue to Sun, 9 am to 6 pm',
    isMiniBar: Boolean(row.isMini),
    active: !row.isInactive,
    hasOpened: (row.opensInDays ?? 0) <= 0,
    openingDate: row.opensInDays ? new Date(dayText(dayAfter(salonDay(now), row.opensInDays))) : null,
    enableDoorDash: row.region === 1,
    membershipPrice: 35,
    membershipPrices: { pro: 35, proPlus: row.hasNoProPlus ? undefined : 75 },
    schedulingOpts: {
      interval: 30,
      method: 'blocks',
      maxDaysInAdvance: 120,
      onlineBookingCutoff: 30,
      defaultAvailabilityCutoff: '60',
      maxWaitlistDays: '30',
      autoSplit: false,
      waitlist: true,
      consultations: true,
      arrivalTime: true,
      arrivalTimeMinutes: 10,
    },
  };
}

export const salonsAt = (now: Date) => rows.map((row) => describe(row, now));
/**
 * The name does not depend on the time, so any date will do. Number lets an id that comes as text
 * match too, and an unknown id gives undefined.
 */
export const salonName = (id: number) => salonsAt(new Date(0)).find(({ _id }) => _id === Number(id))?.name;
/**
 * All three must hold. Among the rows, Hudson Terminal fails as a mini salon, Astoria as inactive
 * and Rittenhouse as not yet open.
 */
export const isBookable = ({ isMiniBar, active, hasOpened }: Salon) => !isMiniBar && active && hasOpened;

export interface GeoPoint {
  lat: number;
  lon: number;
}

/** Who does not say where they are is taken to be here. */
export const CITY_CENTER: GeoPoint = { lat: 40.7484, lon: -73.9857 };

const EARTH_RADIUS_MILES = 3959;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Miles, as the text that the salon requests bring. */
function distanceTo({ coordinates }: Salon, from: GeoPoint) {
  const [lat, lon] = [Number(coordinates.lat), Number(coordinates.lon)];
  // The haversine formula, which stays accurate for salons a few streets apart, where the plain
  // cosine rule loses digits.
  const height = Math.sin(radians(lat - from.lat) / 2) ** 2;
  const width = Math.sin(radians(lon - from.lon) / 2) ** 2;
  // Degrees of longitude get narrower away from the equator, so that part is scaled by the cosines
  // of both latitudes.
  const arc = height + Math.cos(radians(lat)) * Math.cos(radians(from.lat)) * width;
  // One degree due north comes to 3959 * π / 180, about 69.098 miles, and so to the text '69.10'.
  return (2 * EARTH_RADIUS_MILES * Math.asin(Math.sqrt(arc))).toFixed(2);
}

/**
 * Works on copies in a new array, so the caller's list keeps its order and gains no distance. The
 * distances are compared as numbers because as texts '10.00' would come before '9.00'.
 */
export function byDistance(salons: Salon[], from: GeoPoint) {
  return salons
    .map((salon) => ({ ...salon, distance: distanceTo(salon, from) }))
    .sort((one, other) => Number(one.distance) - Number(other.distance)) satisfies ClosestTressarysResponse[];
}

/**
 * Derived from byDistance, so that asTressary takes only salons that already have a distance.
 */
type SalonNearby = ReturnType<typeof byDistance>[number];

/** The form in which the booking flow's regions list a salon. */
export function asTressary(salon: SalonNearby) {
  const { lat, lon } = salon.coordinates;
  // The spread comes first so that the fields after it replace its own: distance turns from '1.25'
  // into 1.25. The _id stays as well, and /getTRSRegions needs it to find the closest region.
  return {
    ...salon,
    id: salon._id,
    geolocation: { lat: Number(lat), long: Number(lon) },
    zipcode: salon.zip,
    address: salon.shortAddress,
    imageUrl: salon.thumb,
    distance: Number(salon.distance),
    regionId: salon.region_id,
  } satisfies Tressary;
}
