/*
 * Gives a sample request for each booking operation, with the demo account that sends it where one
 * is named and, for most, the zod schema its answer should fit. Where a request depends on the
 * state of the world, sends is a function, so that free times and visit ids are looked up and not
 * written down. The operations that hold or book a time share freeTime for this.
 */
import { z } from 'zod';

import { Reservation } from '@/data/records/appointment';
import {
  AppointmentTotals,
  BookingFlowServicesResponse,
  BookNextAppointmentData,
  GetBookingDaysInfoResponse,
  ValidatePromotionsCodes,
} from '@/data/records/booking';
import { LocationAvailability, Region, Service } from '@/data/records/salon';

import { dayAfter, salonDay } from '../salons/salonTime';
import type { CasesOf } from '../server/case';
import type { World } from '../server/world';

import { Diary } from './diary';

const SALON = 11;
const ROOTS = 101;

function freeTime(world: World) {
  const diary = new Diary(world, SALON);
  // Searching from tomorrow avoids times of today that may have passed. The assertion relies on
  // the diary finding a free day, since it can also give undefined.
  const day = diary.nextFreeDay(dayAfter(salonDay(world.now())))!;
  return { day, slot: diary.slotsOn(day)[0]! };
}

/**
 * Keys are the request paths without their leading slash.
 */
export const bookingCases: CasesOf<'booking'> = {
  getServicesByLocationId: { sends: { locationId: SALON }, gives: z.array(Service).min(1) },
  getRegions: { sends: { lat: 25.7, long: -80.2 }, gives: z.array(Region).min(2) },
  blockTimeslot: {
    as: 'pro',
    // The day goes out as text here and as a number in bookAppointment; the answers take both.
    sends: (_, world) => {
      const { day, slot } = freeTime(world);
      const { resourceId, splitResourceId, time } = slot;
      return { locationId: SALON, serviceId: ROOTS, date: String(day), time, resourceId, splitResourceId };
    },
    gives: z.object({ key: z.string().min(1) }),
  },
  bookAppointment: {
    as: 'new',
    // The empty holdKey skips the check for a hold. The account must have no salon membership,
    // because a member gets an empty offer and the schema asks for its price.
    sends: (_, world) => {
      const { day, slot } = freeTime(world);
      return {
        locationId: SALON,
        serviceId: ROOTS,
        date: day,
        timeSlot: slot,
        promos: [],
        holdKey: '',
        addOnTreatments: [201],
        addOnTreatmentsIds: [201],
      };
    },
    gives: z.object({
      createOnlineAppointment: Reservation,
      proPlusUpsellData: z.looseObject({ price: z.number() }),
    }),
  },
  getServicesForBookingFlowV2: {
    as: 'pro',
    // Takes the second visit, so the account needs at least two.
    sends: ({ salonFile }) => ({ trsId: SALON, editAppointmentId: salonFile.visits[1]!.id }),
    gives: BookingFlowServicesResponse,
  },
  getServiceCode: { sends: { serviceId: ROOTS }, gives: z.string().regex(/roots/) },
  getTRSVariablePricingInfo: {
    sends: { trsId: String(SALON) },
    gives: z.object({ availableWeekDays: z.array(z.number()), promoMessage: z.string() }),
  },
  getBookingDaysInfo: {
    // Today and the sixth day after it are both included, which makes the seven days that the
    // schema demands.
    sends: (_, world) => {
      const today = salonDay(world.now());
      return {
        trsId: SALON,
        serviceId: ROOTS,
        startCalDate: String(today),
        endCalDate: String(dayAfter(today, 6)),
      };
    },
    gives: GetBookingDaysInfoResponse.extend({ bookingDaysInfo: z.array(z.any()).length(7) }),
  },
  getAvailabilityForLocation: {
    sends: (_, world) => ({ locationId: SALON, serviceId: ROOTS, date: String(salonDay(world.now())) }),
    gives: LocationAvailability,
  },
  calculateTotals: {
    as: 'pro',
    sends: {
      locationId: SALON,
      serviceId: ROOTS,
      promoCodes: ['GLOW5', 'NOPE'],
      date: '20270305',
      startTime: '',
      addOnTreatments: [201],
    },
    gives: AppointmentTotals,
  },
  validatePromotionsCodes: {
    as: 'pro',
    sends: {
      promosCodes: ['GLOW5', 'NOPE'],
      serviceCode: 'tss_roots_only',
      appointmentDate: new Date('2027-03-05T12:00:00Z'),
    },
    gives: ValidatePromotionsCodes.extend({ invalidCodes: z.array(z.any()).length(1) }),
  },
  getIsPaymentMethodRequired: {
    as: 'pro',
    sends: { selectedServiceId: ROOTS, isMembershipSelected: false },
    gives: z.literal(false),
  },
  bookNextAppointment: {
    as: 'pro',
    // The follow-up is booked in the salon of the original visit, while freeTime reads the diary
    // of salon 11. The visit therefore has to be one from that salon, or the slot might not exist
    // there.
    sends: ({ salonFile }, world) => {
      const { day, slot } = freeTime(world);
      return {
        reservationId: salonFile.visits.find(({ salonId }) => salonId === SALON)!.id,
        nextAppointmentDate: day,
        nextAppointmentTimeSlot: slot,
      };
    },
    gives: BookNextAppointmentData as any,
  },
  createWaitlistEntry: {
    as: 'pro',
    sends: { selectedTimes: { allTimes: true }, locationId: SALON, serviceId: ROOTS, date: 20270305 },
  },
};
