import { z } from 'zod';

import { fromCalDate } from '@/text/dates';

import { anyValue, coercedDate, coercedText } from './fields';
import { AppliedPromo } from './promotion';
import { Coordinates, TimeSlot } from './salon';
import { BookingFlowService, TRSFeaturedService } from './salonService';

/** The steps of a booking, in order. */
export const bookingFlowSteps = ['location', 'service', 'date', 'review'] as const;
export type BookingStep = (typeof bookingFlowSteps)[number];

/** The weekdays (Sunday is 0) on which a salon asks less, and how it says so. */
export const VariablePricingInfo = z.object({
  availableWeekDays: z.array(z.number()),
  promoMessage: z.string(),
});
export type VariablePricingInfo = z.infer<typeof VariablePricingInfo>;

/** What a booking costs. Numbers named like questions are flags. */
export const AppointmentTotals = z.object({
  appliedPromos: z.array(AppliedPromo),
  bookingMessages: z.array(
    z.object({
      background_color: z.string().nullish(),
      cms_partial: z.string().nullish(),
      created_at: coercedDate,
      end_date: coercedDate.nullish(),
      id: z.number(),
      importance: z.string(),
      message: z.string(),
      start_date: coercedDate,
      topics: z.string(),
      updated_at: coercedDate,
      use_cms_partial: z.number(),
    }),
  ),
  /** The codes that did not apply. */
  promoErrors: z.array(z.object({ message: z.string().nullish(), code: z.string() })),
  totals: z.object({
    credits: z.number(),
    creditsBalance: z.number(),
    discount: z.number(),
    displaySubtotal: z.number(),
    grandTotal: z.number(),
    paymentDetails: anyValue,
    serviceTotal: z.number(),
    taxPercents: anyValue,
    tip: z.number(),
    totalAfterPayment: z.number(),
    variableDiscountAmount: z.number(),
  }),
});
export type AppointmentTotals = z.infer<typeof AppointmentTotals>;

/** A day that came as the number yyyyMMdd, at its local midnight; an invalid date when there is no such day. */
export const CalDate = z.number().transform(fromCalDate);
export type CalDate = z.infer<typeof CalDate>;

export const BookAppointmentShortInfoTRS = z.object({
  id: coercedText,
  name: z.string(),
  shortAddress: z.string(),
  coordinates: Coordinates,
  phone: z.string(),
});
export const BookAppointmentShortInfo = z.object({
  id: coercedText,
  date: CalDate,
  startTime: z.string(),
  endTime: z.string(),
  trs: BookAppointmentShortInfoTRS,
});
export type BookAppointmentShortInfo = z.infer<typeof BookAppointmentShortInfo>;

/** A finished visit and the one that was booked after it. */
export const BookNextAppointmentData = z.object({
  originalAppointment: BookAppointmentShortInfo,
  nextAppointment: BookAppointmentShortInfo,
});
export type BookNextAppointmentData = z.infer<typeof BookNextAppointmentData>;

const ifThere = <Field extends z.ZodType>(field: Field) => field.optional().catch(undefined);
const { shape: trs } = BookAppointmentShortInfoTRS;

const BookedVisit = z.object({
  date: ifThere(CalDate),
  startTime: ifThere(z.string()),
  trs: ifThere(
    z.object({
      name: ifThere(trs.name),
      shortAddress: ifThere(trs.shortAddress),
      coordinates: ifThere(trs.coordinates),
      phone: ifThere(trs.phone),
    }),
  ),
});
export type BookedVisit = z.infer<typeof BookedVisit>;

/** As much of `BookNextAppointmentData` as came. It never fails: whatever the answer looks like, the visit is booked. */
export const BookedFollowUp = z
  .object({ originalAppointment: ifThere(BookedVisit), nextAppointment: ifThere(BookedVisit) })
  .catch({});
export type BookedFollowUp = z.infer<typeof BookedFollowUp>;

/** The membership that the confirmation offers. "{0}" stands for the saving in its title and the price in its button. */
export const ProPlusUpsellData = z.object({
  backgroundImage: z.string().min(1),
  title: z.string().min(1),
  subtitle: z.string().nullish(),
  cta: z.string().min(1),
  price: z.number(),
  savedTotal: z.number(),
  locationId: z.number(),
});
export type ProPlusUpsellData = z.infer<typeof ProPlusUpsellData>;

/** When somebody on the waitlist could come: always, or between hours like "7am" and "11am". */
export interface SelectedTimes {
  allTimes?: true;
  am?: [from: string, to: string];
  pm?: [from: string, to: string];
}

export const BookingDayStatus = z.enum(['available', 'unavailable', 'waitlistOnly']);
export type BookingDayStatus = z.infer<typeof BookingDayStatus>;

export const BookingDayInfo = z.object({
  day: coercedDate,
  timeSlots: z.array(TimeSlot),
  bookingStatus: BookingDayStatus,
  hasTRSVariablePricing: z.boolean(),
});
export type BookingDayInfo = z.infer<typeof BookingDayInfo>;

export const GetBookingDaysInfoResponse = z.object({
  bookingDaysInfo: z.array(BookingDayInfo),
  /** yyyyMMdd */
  nextAvailableDate: z.number().nullish(),
});
export type GetBookingDaysInfoResponse = z.infer<typeof GetBookingDaysInfoResponse>;

export const BookingFlowServicesResponse = z.object({
  allServices: z.array(BookingFlowService),
  featuredServices: z.array(TRSFeaturedService),
  /** The appointment that is being edited. */
  editService: z
    .object({
      name: z.string(),
      description: z.string(),
      thumbUrl: z.string(),
      startsAt: coercedDate,
      startTime: z.string(),
    })
    .nullish(),
});
export type BookingFlowServicesResponse = z.infer<typeof BookingFlowServicesResponse>;

export const ValidatePromotionsCodes = z.object({
  validCodes: z.array(z.string()),
  invalidCodes: z.array(z.object({ promoCode: z.string(), errorMessage: z.string() })),
});
export type ValidatePromotionsCodes = z.infer<typeof ValidatePromotionsCodes>;
