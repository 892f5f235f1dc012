/*
 * Describes the back-end calls behind booking: finding a location, service and free time, holding
 * a slot, working out totals and promotions, and creating the booking or a waitlist entry. Each
 * table entry ties a path to the type of its argument and of its answer, and the interfaces spell
 * out the larger arguments. The key that blockTimeslot answers with travels on in a booking's
 * holdKey, so a hold has to be made before the booking that uses it.
 */
import type { z } from 'zod';

import type { Reservation } from '@/data/records/appointment';
import type {
  AppointmentTotals,
  BookingFlowServicesResponse,
  BookNextAppointmentData,
  GetBookingDaysInfoResponse,
  SelectedTimes,
  ValidatePromotionsCodes,
  VariablePricingInfo,
} from '@/data/records/booking';
import type { LocationAvailability, Region, Service, TimeSlot } from '@/data/records/salon';

import { get, gives, post, sends } from '../operation';

/**
 * The day is text here and in the queries, but a number in Booking and WaitlistEntry, so one value
 * cannot serve both without conversion.
 */
export interface SlotToHold {
  locationId: number | string;
  resourceId: number;
  serviceId: number | string;
  /** yyyyMMdd */
  date: string;
  time: string;
  splitResourceId?: number | null;
}
/**
 * The key belongs to one slot. After the customer picks another time it must not go into a
 * booking, whose holdKey is then empty until a new hold is made.
 */
export interface Hold {
  key: string;
}
export interface Booking {
  locationId: number | string;
  serviceId: number | string;
  /** yyyyMMdd */
  date: number;
  /**
   * The whole slot record, where SlotToHold has just its time as text.
   */
  timeSlot: TimeSlot;
  includesGlintly?: boolean | null;
  promos: string[];
  /** Of the hold on this very slot, else empty. */
  holdKey: string;
  /** The appointment that this one replaces. */
  appointmentId?: number | null;
  /**
   * This list and the next are both required number arrays, so the compiler does not notice when
   * they are swapped.
   */
  addOnTreatments: number[];
  addOnTreatmentsIds: number[];
  phoneMobile?: string | null;
  paymentMethodId?: number;
}
export interface BookingAnswer {
  createOnlineAppointment: Reservation;
  /** The membership offered on the confirmation. */
  proPlusUpsellData: Record<string, unknown>;
}
/**
 * Location and service may be null here but not in Booking, so totals can be asked for before both
 * are chosen. The appointmentId may be left out but not null, unlike in Booking, so turn a null
 * into undefined.
 */
export interface TotalsQuery {
  locationId: number | string | null;
  promoCodes: string[];
  serviceId: number | string | null;
  /** yyyyMMdd */
  date: string;
  startTime: string;
  addOnTreatments: number[];
  /** The appointment that the booking takes the place of. */
  appointmentId?: number;
}
export interface BookingDaysQuery {
  trsId: number | string;
  serviceId: number | string;
  /** yyyyMMdd */
  startCalDate: string;
  endCalDate: string;
  /** The appointment that is being edited: its own time counts as free. */
  reservationId?: number | string | null;
}
/**
 * Both ids must be numbers, while the other requests here also take them as text.
 */
export interface WaitlistEntry {
  selectedTimes: SelectedTimes;
  locationId: number;
  serviceId: number;
  /** yyyyMMdd */
  date: number;
  note?: string;
}

/**
 * Keys are what callers use and paths are what the server sees. The answer of bookNextAppointment
 * is typed as the input of its schema, so it is the record before any conversion that parsing
 * would make.
 */
export const bookingOperations = {
  getServicesByLocationId: get(
    '/getServicesByLocationId',
    sends<{ locationId: number | string }>,
    gives<Service[]>,
  ),
  getRegions: get('/getRegions', sends<{ lat?: number; long?: number } | void>, gives<Region[]>),
  blockTimeslot: post('/blockTimeslot', sends<SlotToHold>, gives<Hold>),
  bookAppointment: post('/bookAppointment', sends<Booking>, gives<BookingAnswer>),
  getServicesForBookingFlowV2: get(
    '/getServicesForBookingFlowV2',
    sends<{ trsId: number | string; editAppointmentId?: number | null }>,
    gives<BookingFlowServicesResponse>,
  ),
  getServiceCode: get('/getServiceCode', sends<{ serviceId: number | string }>, gives<string>),
  getTRSVariablePricingInfo: get(
    '/getTRSVariablePricingInfo',
    sends<{ trsId: string }>,
    gives<VariablePricingInfo>,
  ),
  getBookingDaysInfo: get('/getBookingDaysInfo', sends<BookingDaysQuery>, gives<GetBookingDaysInfoResponse>),
  getAvailabilityForLocation: get(
    '/getAvailabilityForLocation',
    sends<{
      locationId: number | string;
      date: string;
      serviceId: number | string;
      lat?: number;
      /**
       * Spelled `lon`, while getRegions takes `long`. Both are optional, so a position with the
       * wrong spelling can lose its longitude unnoticed.
       */
      lon?: number;
    }>,
    gives<LocationAvailability>,
  ),
  calculateTotals: post('/calculateTotals', sends<TotalsQuery>, gives<AppointmentTotals>),
  validatePromotionsCodes: get(
    '/validatePromotionsCodes',
    sends<{ promosCodes: string[]; serviceCode: string; appointmentDate: Date; membershipCode?: string }>,
    gives<ValidatePromotionsCodes>,
  ),
  getIsPaymentMethodRequired: get(
    '/getIsPaymentMethodRequired',
    sends<{ selectedServiceId: number; isMembershipSelected: boolean }>,
    gives<boolean>,
  ),
  bookNextAppointment: post(
    '/bookNextAppointment',
    sends<{ reservationId: number; nextAppointmentDate: number; nextAppointmentTimeSlot: TimeSlot }>,
    gives<z.input<typeof BookNextAppointmentData>>,
  ),
  createWaitlistEntry: post('/createWaitlistEntry', sends<WaitlistEntry>, gives<void>),
};
