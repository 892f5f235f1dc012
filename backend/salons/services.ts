/*
 * Lists what the demo salons offer and derives from one kind of row the shapes that the app asks
 * for. bookable turns a row into a service with its add-ons: first the variants passed in, then
 * the treatments. bookingServices is the menu, with the highlights as a group; services is the
 * same menu laid flat, and asService gives an entry the form used in reservations. The constants
 * are built while the module loads, so the rows must stand above the lists that use them.
 */
import type { Service } from '@/data/records/salon';
import type { TRSService, TRSServiceAddon, TRSServicesGroup } from '@/data/records/salonService';

/** The shade that shows on a service's picture. */
const SHADES: Record<number, string> = {
  101: '5NN',
  102: '6RC',
  103: '4NN',
  104: '7NG',
  111: '8NN',
  112: '9NN',
};
/**
 * For 101 this ends in 5NN.svg. A new bookable service needs its id in SHADES, or its path ends in
 * undefined.svg.
 */
const picture = (serviceId: number) => `/site/pictures/tone/${SHADES[serviceId]}.svg`;

interface Row {
  id: number;
  code: string;
  name: string;
  description: string;
  price: number;
  /**
   * Becomes proPlusMemberPrice. A price of 0, as for Roots Only, is not the same as leaving it
   * out.
   */
  memberPrice?: number;
  minutes: number;
}

const treatments: Row[] = [
  {
    id: 201,
    code: 'tsa_gloss',
    name: 'Gloss',
    description: 'A sheer veil of shine that lasts for weeks',
    price: 30,
    memberPrice: 20,
    minutes: 15,
  },
  {
    id: 202,
    code: 'tsa_mask',
    name: 'Deep Conditioning',
    description: 'A rich mask, worked in by hand',
    price: 25,
    memberPrice: 15,
    minutes: 10,
  },
  {
    id: 203,
    code: 'tsa_blowout',
    name: 'Blowout',
    description: 'Washed, dried and styled',
    price: 45,
    memberPrice: 36,
    minutes: 30,
  },
];

/**
 * Takes minutes and memberPrice out of the row so that they appear only under their new names. The
 * flag tells a treatment that is added to a service from a service taken in its place.
 */
const addon = ({ minutes, memberPrice, ...row }: Row, isAddOnTreatment: boolean): TRSServiceAddon => ({
  ...row,
  displayName: row.name,
  proPlusMemberPrice: memberPrice,
  requiredTimeInMinutes: minutes,
  isAddOnTreatment,
});

/**
 * These carry the treatment's own time, 15 minutes for the gloss, unlike the entries under a
 * service.
 */
export const addOnTreatments = treatments.map((row) => addon(row, true));

/**
 * Kept apart because it is used twice, as a variant of Roots Only and as a service of its own, and
 * both must show the same price and time.
 */
const rootsAndGloss: Row = {
  id: 102,
  code: 'tss_roots_gloss',
  name: 'Roots + Gloss',
  description: 'Fresh roots and new shine from end to end',
  price: 105,
  memberPrice: 15,
  minutes: 90,
};

/**
 * A variant replaces the service and keeps its own time, while a treatment adds to it. Under Roots
 * Only, with 75 minutes, Roots + Gloss stays at 90 and the 15-minute gloss becomes 75 + 15 = 90.
 * The variants are taken out of the options so that only the remaining offers are spread into the
 * record.
 */
function bookable(
  { minutes, memberPrice, ...row }: Row,
  { isSheerflare = false, variants = [] as Row[], ...offers }: ServiceOptions = {},
): TRSService {
  return {
    ...row,
    displayName: row.name,
    imageUrl: picture(row.id),
    proPlusMemberPrice: memberPrice,
    requiredTimeInMinutes: minutes,
    addons: [
      ...variants.map((variant) => addon(variant, false)),
      // Under a service, a treatment tells how long the two take together.
      ...treatments.map((treatment) => addon({ ...treatment, minutes: minutes + treatment.minutes }, true)),
    ],
    isSheerflare,
    ...offers,
  };
}

type ServiceOptions = Partial<
  Pick<TRSService, 'isSheerflare' | 'pvProPlusAddon' | 'variablePricePromoMsg'>
> & {
  /** Services that can be taken in place of this one. */
  variants?: Row[];
};

/**
 * The group shows the picture of Full Highlights, whose id is 112.
 */
const highlights: TRSServicesGroup = {
  name: 'Highlights',
  code: 'tss_highlights',
  description: 'Hand-painted light, from a few strands to all over',
  imageUrl: picture(112),
  services: [
    bookable(
      {
        id: 111,
        code: 'tss_partial',
        name: 'Partial Highlights',
        description: 'Light around the face and along the part',
        price: 165,
        memberPrice: 132,
        minutes: 120,
      },
      { isSheerflare: true },
    ),
    bookable(
      {
        id: 112,
        code: 'tss_full',
        name: 'Full Highlights',
        description: 'Light through all of your hair',
        price: 215,
        memberPrice: 172,
        minutes: 165,
      },
      { isSheerflare: true },
    ),
  ],
};

export const bookingServices: (TRSService | TRSServicesGroup)[] = [
  bookable(
    {
      id: 101,
      code: 'tss_roots_only',
      name: 'Roots Only',
      description: 'Your shade, right where it has grown out',
      price: 85,
      memberPrice: 0,
      minutes: 75,
    },
    {
      variants: [rootsAndGloss],
      pvProPlusAddon: {
        title: 'Unlimited roots with Pro+',
        description: 'Every roots service is part of the membership',
        price: 75,
      },
    },
  ),
  bookable(rootsAndGloss),
  bookable(
    {
      id: 103,
      code: 'tss_all_over',
      name: 'All Over Color',
      description: 'One even shade from roots to ends',
      price: 125,
      memberPrice: 50,
      minutes: 105,
    },
    { variablePricePromoMsg: 'Save $15 on Tuesday and Wednesday mornings' },
  ),
  highlights,
  bookable({
    id: 104,
    code: 'tss_gloss',
    name: 'Gloss Only',
    description: 'New shine between two colorings',
    price: 55,
    memberPrice: 35,
    minutes: 45,
  }),
];

/**
 * Only a group has a services field; its members take its place, so the menu's order stays: 101,
 * 102, 103, 111, 112, 104.
 */
export const services: TRSService[] = bookingServices.flatMap((entry) =>
  'services' in entry ? entry.services : entry,
);

/** A service as reservations and the salons' own lists carry it. */
export function asService(service: TRSService): Service & { id: number } {
  // The id goes out twice, as _id and id. Add-ons keep only their id, name and description here;
  // their prices and times are found only on the TRSService.
  return {
    _id: service.id,
    id: service.id,
    code: service.code,
    name: service.name,
    displayName: service.displayName,
    description: service.description,
    image: service.imageUrl,
    isAddonOnly: false,
    isSheerflare: service.isSheerflare,
    price: service.price,
    totalTimeRequired: service.requiredTimeInMinutes,
    addonServices: service.addons.map(({ id, name, description }) => ({ serviceId: id, name, description })),
    treatmentsIncluded: [
      { id: service.id, name: service.name, requiresTimer: true, defaultTimerMinutes: 35 },
    ],
  };
}
