/*
 * Describes salons in the shapes that requests, lists, screens and appointments use, along with
 * their regions, services, time slots and opening hours. The schemas check data at run time, and a
 * type inferred from one follows it, so a field is changed in the schema and not in the type.
 * `ListedSalon` is built on `ServerSalon`, whereas `Tressary`, `ClosestTressarysResponse` and
 * `Location` spell out their own fields and have to be kept in step by hand. `Coordinates`,
 * `MembershipPrices` and `SchedulingOptions` are shared, so an edit to one of them reaches several
 * salon shapes at once.
 */
import { z } from 'zod';

import { anyValue, coercedDate, coercedNumber, coercedText } from './fields';

/** A position as the app handles it. */
export const GeoLocation = z.object({ lat: z.number(), long: z.number() });
export type GeoLocation = z.infer<typeof GeoLocation>;

/** A position as the back end sends it. */
export const Coordinates = z.object({ lat: coercedText, lon: coercedText });
export type Coordinates = z.infer<typeof Coordinates>;

/**
 * `proPlus` may be left out but not sent as null, because `optional` admits only undefined.
 */
export const MembershipPrices = z.object({ pro: z.number(), proPlus: z.number().optional() });
export type MembershipPrices = z.infer<typeof MembershipPrices>;

/**
 * The options come as a full set or not at all, since no field here is optional. `maxWaitlistDays`
 * is a text although `maxDaysInAdvance` is a number: convert it before comparing, as "10" sorts
 * before "9" among texts.
 */
export const SchedulingOptions = z.object({
  interval: z.number(),
  method: z.string(),
  maxDaysInAdvance: z.number(),
  onlineBookingCutoff: z.number(),
  defaultAvailabilityCutoff: z.string(),
  maxWaitlistDays: z.string(),
  autoSplit: z.boolean(),
  waitlist: z.boolean(),
  consultations: z.boolean(),
  arrivalTime: z.boolean(),
  arrivalTimeMinutes: z.number(),
});
export type SchedulingOptions = z.infer<typeof SchedulingOptions>;

/** A salon as the salon requests bring it. */
export const ServerSalon = z.object({
  _id: z.number(),
  id: z.number().optional(),
  code: z.string(),
  name: z.string(),
  region_id: z.number(),
  shortAddress: z.string(),
  address1: z.string(),
  address2: z.string().optional(),
  city: z.string(),
  state: z.string(),
  zip: z.string(),
  coordinates: Coordinates,
  /** In miles. Only when the request told a position. */
  distance: z.string().optional(),
  thumb: z.string(),
  membershipPrices: MembershipPrices.optional(),
  openingDate: coercedDate.nullish(),
  neighborhood: z.string().nullish(),
  regionId: z.number().nullish(),
  phone: z.string().optional(),
  schedulingOpts: SchedulingOptions.nullish(),
  isMiniBar: z.boolean().optional(),
  active: z.boolean().optional(),
});
/**
 * `_id` is required and `id` is not, so look salons up by `_id`. Likewise `region_id` is there for
 * every salon, while `regionId` may be null or absent.
 */
export type ServerSalon = z.infer<typeof ServerSalon>;

/** A salon of the salon list. */
export const ListedSalon = ServerSalon.extend({
  isMiniBar: z.boolean(),
  active: z.boolean(),
  hasOpened: z.boolean(),
});
/**
 * `extend` replaces fields of the same name, which makes `isMiniBar` and `active` required here
 * though `ServerSalon` lets them be absent.
 */
export type ListedSalon = z.infer<typeof ListedSalon>;

/** By the region's name. */
export const SalonsByRegion = z.record(z.string(), z.array(ListedSalon));
export type SalonsByRegion = z.infer<typeof SalonsByRegion>;

/** A salon as the app's screens handle it. */
export const Tressary = z.object({
  _id: z.number(),
  id: z.number(),
  code: z.string(),
  name: z.string(),
  geolocation: GeoLocation,
  address: z.string(),
  zipcode: z.string(),
  phone: z.string().optional(),
  imageUrl: z.string(),
  city: z.string(),
  distance: coercedNumber,
  regionId: z.number(),
  address1: z.string(),
  neighborhood: z.string(),
  state: z.string(),
  zip: z.string(),
  thumb: z.string(),
  membershipPrices: MembershipPrices.optional(),
  openingDate: coercedDate.nullish(),
  schedulingOpts: SchedulingOptions.nullish(),
  isMiniBar: z.boolean().optional(),
  active: z.boolean().optional(),
});
/** The back end's salon lists bring the distance as a text, and only when they were told a position. */
export type Tressary = Omit<z.infer<typeof Tressary>, 'distance'> & { distance?: number | string };
/**
 * No schema stands behind this type, so nothing here checks such a value at run time. An area that
 * has no entry gives undefined.
 */
export type TRSsGroupedByArea = Record<string, Tressary[]>;

/**
 * `trss` takes its `distance` from the `Tressary` schema, not from the looser type of that name,
 * which also allows a text or no distance at all.
 */
export const TRSRegion = z.object({ name: z.string(), trss: z.array(Tressary) });
export type TRSRegion = z.infer<typeof TRSRegion>;

/**
 * Both lists are required, though either may be empty. The keys contain spaces and need brackets,
 * as in `regions['All regions']`.
 */
export const TRSRegions = z.object({
  'Closest to you': z.array(TRSRegion),
  'All regions': z.array(TRSRegion),
});
export type TRSRegions = z.infer<typeof TRSRegions>;

/** A salon near the customer, as the home tab lists it. */
export const ClosestTressarysResponse = z.object({
  _id: z.number(),
  code: z.string(),
  name: z.string(),
  region_id: z.number(),
  active: z.boolean(),
  address1: z.string(),
  address2: z.string(),
  shortAddress: z.string(),
  city: z.string(),
  state: z.string(),
  zip: z.string(),
  coordinates: Coordinates,
  enableDoorDash: z.boolean(),
  distance: z.string(),
  thumb: z.string(),
  membershipPrices: MembershipPrices,
  openingDate: coercedDate.nullish(),
  neighborhood: z.string().nullish(),
  regionId: z.number().nullish(),
});
/**
 * Holds one salon, not a list. It is stricter than `ServerSalon`: `address2`, `distance`, `active`
 * and `membershipPrices` must be there, so a salon that passes there can fail here.
 */
export type ClosestTressarysResponse = z.infer<typeof ClosestTressarysResponse>;

/** Salon services that the customer paid for in advance. */
export const TRSServicePackageListItem = z.object({
  id: coercedText,
  name: z.string(),
  expiresAt: coercedDate,
  remaining: z.number(),
  total: z.number(),
  status: z.enum(['active', 'expired', 'consumed', 'unknown']),
  includedServicesCodes: z.array(z.string()).min(1),
});
/**
 * `min(1)` turns down a package that covers no service. A status outside the four fails as well
 * and does not become "unknown" by itself, so a new status must join the enum before it is sent.
 */
export type TRSServicePackageListItem = z.infer<typeof TRSServicePackageListItem>;

/**
 * One package that fails takes the entire list with it.
 */
export const TRSServicePackages = z.array(TRSServicePackageListItem);
export type TRSServicePackages = z.infer<typeof TRSServicePackages>;

/**
 * `distance` must already be a number here: 3.2 passes, but "3.2", the form that `ServerSalon`
 * takes, fails.
 */
export const Region = z.object({
  _id: z.number(),
  code: z.string(),
  tressarysCount: z.number().optional(),
  distance: z.number().optional(),
  name: z.string(),
  url_key: z.string(),
});
export type Region = z.infer<typeof Region>;

/** A salon as an appointment carries it. */
export const Location = z.object({
  _id: z.number(),
  code: z.string(),
  distance: z.number().optional(),
  name: z.string(),
  shortAddress: z.string(),
  address: z.string().optional(),
  address1: z.string(),
  address2: z.string(),
  city: z.string(),
  state: z.string(),
  zip: z.string(),
  neighborhood: z.string(),
  region_id: z.number(),
  isMiniBar: z.boolean(),
  mapURL: z.string(),
  active: z.boolean(),
  openingDate: coercedDate.nullish(),
  phone: z.string(),
  hasOpened: z.boolean().optional(),
  headerImageId: z.number().optional(),
  photoUrl: z.string().optional(),
  logoUrl: z.string().optional(),
  priceRange: z.object({ min: z.number(), max: z.number() }).optional(),
  emailAddress: z.string(),
  openingHoursString: z.string().optional(),
  geo: Coordinates.optional(),
  title: z.string().optional(),
  description: z.string().optional(),
  url: z.string().optional(),
  url_key: z.string().optional(),
  membershipPrice: z.number().optional(),
  membershipPrices: MembershipPrices.optional(),
  reviews: z.array(anyValue).optional(),
  coordinates: Coordinates,
  thumb: z.string().optional(),
});
/**
 * `geo` and `coordinates` have the same form, but only `coordinates` is sure to be there.
 * `address2` is required too, if only as an empty text.
 */
export type Location = z.infer<typeof Location>;

/**
 * `assignedResourceId` and `performedBy` may be null as well as absent, so a test against
 * undefined alone lets null through.
 */
export const Treatment = z.object({
  id: z.number(),
  name: z.string(),
  applicationTime: z.number().optional(),
  processingTime: z.number().optional(),
  defaultTimerMinutes: z.number().optional(),
  requiredSkill: z.string().optional(),
  assignedResourceId: z.number().nullish(),
  formulaUsed: z.record(z.string(), z.array(z.object({ code: z.string(), amount: z.number() }))).optional(),
  requiresTimer: z.boolean().optional(),
  performedBy: z.number().nullish(),
  isConsultation: z.boolean().optional(),
});
export type Treatment = z.infer<typeof Treatment>;

/** A salon service as a reservation carries it. */
export const Service = z.object({
  id: z.number().optional(),
  _id: z.number(),
  name: z.string(),
  image: z.string(),
  description: z.string(),
  code: z.string(),
  isAddonOnly: z.boolean(),
  price: z.number(),
  totalTimeRequired: z.number(),
  addonServices: z.array(z.object({ serviceId: z.number(), name: z.string(), description: z.string() })),
  treatmentsIncluded: z.array(Treatment),
  version: z.string().nullish(),
  displayName: z.string().nullish(),
  isSheerflare: z.boolean().optional(),
});
/**
 * Not interchangeable with `TRSService`, the bookable form: the duration is `totalTimeRequired`
 * here and `requiredTimeInMinutes` there, and the extras are `addonServices` here and `addons`
 * there.
 */
export type Service = z.infer<typeof Service>;

/**
 * The schema does not tie `splitResourceId` to `splittable`, so a splittable slot can still come
 * without a second resource.
 */
export const TimeSlot = z.object({
  slotNum: z.number(),
  time: coercedText,
  endTime: z.string(),
  /** The stylist. */
  resourceId: z.number(),
  splitResourceId: z.number().nullish(),
  splittable: z.boolean(),
  match: z.string(),
  isVariablePricingAvailable: z.boolean(),
});
export type TimeSlot = z.infer<typeof TimeSlot>;

/**
 * One weekday may have several stretches, for instance 9 to 12 and 13 to 18 as two entries of
 * `hours`. The list may also be empty, and `open` is a separate flag that the schema does not
 * compare with it.
 */
export const ActiveHour = z.object({
  weekday: z.number(),
  open: z.boolean(),
  hours: z.array(
    z.object({
      startTime: z.string(),
      endTime: z.string(),
      startBlock: z.number(),
      endBlock: z.number(),
      length: z.number(),
    }),
  ),
});
export type ActiveHour = z.infer<typeof ActiveHour>;

export const LocationShortenedInfo = z.object({
  _id: z.number(),
  activeHours: z.array(ActiveHour),
  address1: z.string(),
  city: z.string(),
  code: z.string(),
  coordinates: Coordinates,
  distance: z.string(),
  membershipPrice: z.number(),
  membershipPrices: MembershipPrices,
  name: z.string(),
  neighborhood: z.string(),
  openingDate: coercedDate.nullish(),
  phone: z.string(),
  state: z.string(),
  thumb: z.string(),
  zip: z.string(),
});
export type LocationShortenedInfo = z.infer<typeof LocationShortenedInfo>;

/** When another salon could take the customer. */
export const LocationAvailability = z.object({
  isOffered: z.boolean(),
  locationInfo: LocationShortenedInfo,
  nextAvailableDate: z.object({
    available: z.boolean(),
    /** yyyyMMdd */
    calDate: z.number(),
    dayNum: z.number().nullish(),
    dayOfWeek: z.number().nullish(),
    locationId: z.number(),
    open: z.boolean(),
    waitlistEligible: z.boolean(),
  }),
  timeSlots: z.array(TimeSlot),
});
/**
 * `calDate` sorts in date order, but its differences are not days: 31 January ends in 0131 and 1
 * February in 0201, which are 70 apart.
 */
export type LocationAvailability = z.infer<typeof LocationAvailability>;
