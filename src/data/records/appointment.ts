import { z } from 'zod';

import { APPOINTMENT_FLOW_STATE } from '@/text/appointmentConstants';

import { SiteMessage } from './customer';
import { anyValue, coercedBoolean, coercedDate } from './fields';
import type { PaymentTotals } from './payment';
import type { AppliedPromo } from './promotion';
import { Coordinates, Location, Region, Service, Treatment } from './salon';
import { TRSServiceAddon } from './salonService';

/** A booked visit as the home and salon tabs list it. */
export const UpcomingAppointment = z.object({
  id: z.number(),
  serviceName: z.string(),
  addOnTreatments: z.array(Treatment).nullish(),
  customerName: z.string(),
  startAt: coercedDate,
  /** As it is shown. */
  startTime: z.string(),
  locationId: z.number(),
  locationName: z.string(),
  locationPhone: z.string(),
  locationCoordinates: Coordinates,
  locationAddress1: z.string(),
  locationThumb: z.string(),
});
export type UpcomingAppointment = z.infer<typeof UpcomingAppointment>;

export const AppointmentState = z.enum({ ...APPOINTMENT_FLOW_STATE, UNKNOWN: 'UNKNOWN' });
export type AppointmentState = z.infer<typeof AppointmentState>;

export const AppointmentFlowState = z.object({
  state: AppointmentState,
  started: z.string(),
  completed: z.boolean().nullish(),
});
export type AppointmentFlowState = z.infer<typeof AppointmentFlowState>;

/** What happens in the salon during a reservation. */
export const Appointment = z.object({
  customerId: z.number(),
  paymentProfileId: z.number().nullish(),
  serviceId: z.number(),
  serviceName: z.string(),
  serviceImage: z.string().optional(),
  treatments: z.array(Treatment),
  addOnTreatments: z.array(Treatment).nullish(),
  promos: z.array(z.string().nullable()),
  addOnProducts: z.array(anyValue),
  extraProductUsed: z.array(anyValue),
  recommendationOverrides: z.array(anyValue),
  numBlocks: z.number(),
  flowStates: z.array(AppointmentFlowState),
  currentFlowState: AppointmentFlowState,
  checkoutStates: z.array(z.string()),
  currentCheckoutState: z.string(),
  lateCancellation: z.boolean(),
  runningLate: z.boolean().nullish(),
  consultation: anyValue,
  isColorCorrectionService: z.boolean(),
  utmz: anyValue,
  gclid: anyValue,
  useCredits: z.boolean(),
});
export type Appointment = z.infer<typeof Appointment>;

/** A booked salon visit. */
export const Reservation = z.object({
  _id: z.number(),
  type: z.string(),
  status: z.string(),
  locationId: z.number(),
  /** The stylist. */
  resourceId: z.number().nullish(),
  splitResourceId: z.number().nullish(),
  ticketId: z.number().nullish(),
  orderId: z.number().nullish(),
  /** The name that the booking was made under. */
  title: z.string(),
  notes: z.string().nullish(),
  appointment: Appointment,
  legionShiftId: z.number().nullish(),
  date: z.string(),
  startsAt: z.string(),
  endsAt: z.string(),
  /** yyyyMMdd */
  dateValue: z.number(),
  startTime: z.string(),
  endTime: z.string(),
  numBlocks: z.number().nullish(),
  blockMap: z.string().nullish(),
  bookingServiceId: z.number().nullish(),
  cancellationReason: z.string().nullish(),
  upcomingNotificationSent: z.boolean(),
  scheduledBreakNotificationSent: z.boolean(),
  scheduledPreBreakNotificationSent: z.boolean(),
  notificationsSent: anyValue,
  confirmed: anyValue,
  runningLate: z.boolean().nullish(),
  channelBooked: z.string().nullish(),
  created_at: z.string(),
  created_by: z.string(),
  updated_at: z.string(),
  updated_by: z.string(),
  location: Location.optional(),
  service: Service.optional(),
  customer: z.object({ first_name: z.string() }).optional(),
});
export type Reservation = z.infer<typeof Reservation>;

/** What the customer tapped on a live activity. */
export const LiveActivityEvent = z.enum(['check-in', 'processing', 'checkout', 'book-now']);
export type LiveActivityEvent = z.infer<typeof LiveActivityEvent>;

/** Counts down while the color works. */
export const ReservationTimer = z.object({
  totalTime: z.number(),
  /** Whole minutes; the seconds beyond them stand in `secondsLeft`. */
  timeLeft: z.number(),
  secondsLeft: z.number(),
  startTime: z.number(),
  endTime: z.number(),
  status: z.string(),
  isPaused: z.boolean(),
});
export type ReservationTimer = z.infer<typeof ReservationTimer>;

/** A color used during a salon service. */
export const Shade = z.object({
  name: z.string(),
  description: z.string(),
  image: z.string(),
  code: z.string().optional(),
});
export type Shade = z.infer<typeof Shade>;

/** A line of the ticket that is paid in the salon. */
export const ReservationCartItem = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  key: z.string(),
  price: z.number(),
  quantity: z.number(),
  /** "subscription" needs a shipping address. */
  type: z.string(),
  description: z.string(),
  image: z.string(),
});
export type ReservationCartItem = z.infer<typeof ReservationCartItem>;

const PaymentTotalsRecord = z.custom<PaymentTotals>(
  (totals) => typeof (totals as PaymentTotals)?.total === 'number',
);

export const ReservationCart = z.object({
  ticketId: z.number(),
  items: z.array(ReservationCartItem),
  paymentInfo: z.object({
    appliedPromos: z.array(z.custom<AppliedPromo>()).optional(),
    promoErrors: anyValue,
    totals: PaymentTotalsRecord,
  }),
  siteMessages: z.array(SiteMessage),
});
export type ReservationCart = z.infer<typeof ReservationCart>;

const ReservationWithTimer = Reservation.extend({
  time: z.object({ time: z.string() }).optional(),
  timer: ReservationTimer.optional(),
});

/** A reservation with everything that the newer appointment screens show. */
export const EnrichedReservation = z.object({
  reservation: ReservationWithTimer,
  addOnTreatments: z.array(TRSServiceAddon),
  shadesUsed: z.array(Shade),
  productItems: z.array(ReservationCartItem).optional(),
  /** A visit that is under way without a colorist has nothing to show. */
  hasAgent: z.boolean(),
  region: Region,
});
export type EnrichedReservation = z.infer<typeof EnrichedReservation>;

export const SimpleReservation = Reservation.extend({ addOnTreatments: z.array(TRSServiceAddon) });
export type SimpleReservation = z.infer<typeof SimpleReservation>;

/** The same visit as the store keeps it for the details screen. */
export const AppointmentDetailsRecord = z.object({
  appointment: ReservationWithTimer,
  location: Location,
  addOnTreatments: z.array(TRSServiceAddon),
  /** Carried on the ticket while the visit lasts, and like an order's lines once it is paid. */
  productItems: z
    .array(
      ReservationCartItem.extend({
        unit_price: z.number(),
        qty: z.number(),
        product: z.object({ name: z.string() }),
      }),
    )
    .optional(),
  paymentDetails: z.object({
    totals: PaymentTotalsRecord,
    appliedPromos: z.array(z.custom<AppliedPromo>()),
    paymentMethods: z.array(anyValue),
  }),
  shadesUsed: z.array(Shade),
  hasAgent: z.boolean(),
});
export type AppointmentDetailsRecord = z.infer<typeof AppointmentDetailsRecord>;

export const LiveActivityStatus = z.object({
  appointmentFlowState: AppointmentState,
  shouldStartLiveActivity: coercedBoolean,
});
export type LiveActivityStatus = z.infer<typeof LiveActivityStatus>;
