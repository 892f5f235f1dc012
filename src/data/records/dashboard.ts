import { z } from 'zod';

import { UpcomingAppointment } from './appointment';
import { UpcomingShipment } from './customer';
import { ClosestTressarysResponse, Coordinates, TRSServicePackages } from './salon';
import { TRSServiceAddon } from './salonService';

const section = <Code extends string, Data extends z.ZodType>(code: Code, data: Data) =>
  z.object({ code: z.literal(code), data });

const XSellSectionItem = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  description: z.string(),
  price: z.number(),
  sub_price: z.number(),
  image_url: z.string(),
  productType: z.string(),
});

const MembershipSectionItem = z.object({
  membershipType: z.enum([
    'plenivo-plus',
    'plenivo-pro',
    'plenivo-pro-plus',
    'premier',
    'plenivo-color-plus',
  ]),
  membershipId: z.number().optional(),
});

const MembershipUpsellSectionData = z.object({
  membershipSuggestion: z.enum(['plenivo-pro', 'plenivo-pro-plus', 'plenivo-plus', 'premier']),
  title: z.string(),
  subtitle: z.string(),
  /** What "premier" offers to deliver. */
  bestMatchProductCode: z.string().optional(),
});

const ReadyForRefreshTRSServiceDefault = z.object({
  _id: z.number(),
  name: z.string(),
  image: z.string(),
  code: z.string(),
  price: z.number(),
  totalTimeRequired: z.number(),
});
const ReadyForRefreshTRSService = z.union([
  ReadyForRefreshTRSServiceDefault,
  z.object({
    name: z.string(),
    code: z.string(),
    description: z.string(),
    image: z.string(),
    variantCodes: z.array(z.string()),
  }),
]);
export type ReadyForRefreshTRSService = z.infer<typeof ReadyForRefreshTRSService>;

/** Whether it can be booked as it is, without a choice among variants. */
export const isTRSDefault = (
  service: ReadyForRefreshTRSService,
): service is z.infer<typeof ReadyForRefreshTRSServiceDefault> =>
  ReadyForRefreshTRSServiceDefault.safeParse(service).success;

const ReadyForRefreshResponse = z.object({
  trs: z.object({
    _id: z.number(),
    code: z.string(),
    name: z.string(),
    shortAddress: z.string(),
    servicesOffered: z.array(ReadyForRefreshTRSService),
  }),
  daysSinceLastAppointment: z.number(),
  addOnTreatments: z.array(TRSServiceAddon),
});

const YourColorYourWaySection = z.object({
  trs: z.object({ id: z.number(), code: z.string(), thumb: z.string() }),
});

const DashboardShopBundle = z.object({
  name: z.string(),
  code: z.string(),
  description: z.string(),
  image_url: z.string().nullish(),
  alt_text: z.string(),
  product_type: z.enum([
    'hair_care_nonsubscribable',
    'root_touch_up_bundle',
    'dalquin',
    'tonelyx',
    'accessory',
  ]),
});

const HowToSectionItem = z.object({
  videoUrl: z.string(),
  videoThumb: z.string(),
  title: z.string(),
  subtitle: z.string(),
});

const MustHavesSectionItem = z.object({
  id: z.string(),
  code: z.string(),
  name: z.string(),
  description: z.string(),
  imageUrl: z.string(),
});
const MustHavesResponse = z.array(MustHavesSectionItem).min(1);

/** A part of the home tab. The back end chooses which ones a customer sees, and in which order. */
export const DashboardSection = z.discriminatedUnion('code', [
  section(
    'loyalty-section',
    z.object({
      balanceCredit: z.number(),
      creditReward: z.number(),
      currentSpend: z.number(),
      spendTarget: z.number(),
    }),
  ),
  section('upcoming-appointments', z.array(UpcomingAppointment)),
  section('xsell', z.array(XSellSectionItem)),
  section('membership-banner', z.array(MembershipSectionItem).min(1)),
  section('ready-for-refresh', ReadyForRefreshResponse),
  section('your-color-your-way', YourColorYourWaySection),
  section(
    'contact-us',
    z.object({ chatAvailability: z.string().min(1), videoAvailability: z.string().min(1) }),
  ),
  section('upcoming-shipments', z.array(UpcomingShipment).min(1)),
  section('near-trss', z.object({ tressarys: z.array(ClosestTressarysResponse) })),
  section('membership-upsell', MembershipUpsellSectionData),
  section('quiz', z.boolean()),
  section('login', z.boolean()),
  section('virtual-try-on', z.boolean()),
  section('shop-bundles', z.array(DashboardShopBundle).min(1)),
  section('how-to', z.array(HowToSectionItem).min(1)),
  section('must-haves', MustHavesResponse),
  section(
    'trs-review',
    z.object({
      trsBirdeyeId: z.string(),
      trsCode: z.string(),
      serviceName: z.string(),
      serviceImageUrl: z.string(),
    }),
  ),
]);
export type DashboardSection = z.infer<typeof DashboardSection>;

const LastAppointment = z.object({
  id: z.number(),
  startTime: z.string(),
  endTime: z.string(),
  monthShort: z.string(),
  month: z.string(),
  dayOfMonth: z.string(),
  trs: z.object({
    id: z.number(),
    address: z.string(),
    name: z.string(),
    thumbUrl: z.string(),
    birdeyeId: z.string(),
    code: z.string(),
    locationCoordinates: Coordinates.nullish(),
  }),
  service: z.object({
    id: z.number(),
    name: z.string(),
    imageUrl: z.string(),
    addOnTreatments: z.array(TRSServiceAddon),
  }),
});
export type LastAppointment = z.infer<typeof LastAppointment>;

const variablePricePromoMsg = z.string().nullish();
const ClosestAppointmentResponse = z.discriminatedUnion('type', [
  z.object({ type: z.literal('upcoming-appointments'), appointments: z.array(UpcomingAppointment) }),
  z.object({ type: z.literal('last'), variablePricePromoMsg, appointment: LastAppointment }),
  z.object({ type: z.literal('explore-trss'), variablePricePromoMsg, appointment: z.null() }),
]);

const trsMembershipPerks = z.array(z.string());
const TRSMembership = z.discriminatedUnion('trsMembershipType', [
  z.object({ trsMembershipType: z.literal('not-a-trs-member'), trsMembershipPerks }),
  z.object({
    trsMembershipType: z.enum(['plenivo-pro', 'plenivo-pro-plus']),
    trsMembershipId: z.string(),
    trsMembershipPerks,
  }),
]);

/** A part of the Visit us tab. */
export const TRSDashboardSection = z.discriminatedUnion('code', [
  section('closest-appointment', ClosestAppointmentResponse),
  section('membership', TRSMembership),
  section('trs-must-haves', MustHavesResponse),
  section('trs-your-color-your-way', YourColorYourWaySection),
  section('trs-service-packages', TRSServicePackages),
]);
export type TRSDashboardSection = z.infer<typeof TRSDashboardSection>;

type Section = DashboardSection | TRSDashboardSection;
/** What the section of that code carries. */
export type SectionData<Code extends Section['code']> = Extract<Section, { code: Code }>['data'];
