/*
 * Holds sample calls for the answers about visits and tickets: the demo customer who makes the
 * call, what she sends and the schema for the reply. What she sends is often a function of her
 * account, since visit ids derive from the customer's id. The choice of customer matters, because
 * today's visit stands at another point for each: unstarted for plus, processing for pro, and
 * complete and ready to pay for proplus.
 */
import { z } from 'zod';

import {
  AppointmentDetailsRecord,
  EnrichedReservation,
  LiveActivityStatus,
  Reservation,
  ReservationCart,
  SimpleReservation,
} from '@/data/records/appointment';
import { UnformattedPaymentProfile } from '@/data/records/customer';
import { ShopProduct } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import type { CasesOf } from '../server/case';

/** Today's visit, at whatever point of it the customer is. */
const today = ({ salonFile }: Account) => salonFile.visits[0]!.id;
const appointment = (account: Account) => ({ appointmentId: today(account) });
const reservation = (account: Account) => ({ reservationId: today(account) });
/**
 * One id serves as both, because a ticket is looked up by the id of its visit.
 */
const ticket = (account: Account) => ({ appointmentId: today(account), ticketId: today(account) });

const RecommendedProducts = z
  .array(
    z.object({
      id: z.number(),
      name: z.string(),
      description: z.string(),
      price: z.number(),
      imagery: z.object({ thumb: z.object({ url: z.string() }) }),
    }),
  )
  .min(1);
const Token = z.object({ token: z.string() });

export const appointmentCases: CasesOf<'appointment'> = {
  getAppointmentById: { as: 'proplus', sends: appointment, gives: AppointmentDetailsRecord },
  getEnrichedAppointmentById: { as: 'pro', sends: appointment, gives: EnrichedReservation },
  getSimpleAppointmentById: { as: 'pro', sends: appointment, gives: SimpleReservation },
  getAppointmentsByLocationToday: {
    as: 'plus',
    // The salon of today's visit, which for plus is unstarted and begins in five minutes. Her
    // other visits to salon 11 were 30 and 80 days ago and have ended, so exactly one is left.
    sends: ({ salonFile }) => ({ locationId: salonFile.visits[0]!.salonId }),
    gives: z.array(Reservation).length(1),
  },
  checkInAppointment: { as: 'plus', sends: reservation, gives: Reservation },
  getRecommendedForYou: { as: 'pro', gives: z.array(ShopProduct).min(1) },
  getRecommendedProductsForAppointment: { as: 'pro', sends: appointment, gives: RecommendedProducts },
  getBackiesPhotos: {
    as: 'pro',
    sends: ({ salonFile }) => ({ reservationId: salonFile.visits.find(({ end }) => end === 'CHARGED')!.id }),
    gives: z.object({ before: z.string(), after: z.string() }),
  },
  getCancelReasons: { as: 'pro', gives: z.array(z.string()).min(1) },
  cancelAppointment: {
    as: 'pro',
    // The second visit, at least three hours ahead: today's is already processing for pro, and
    // calling off needs an open one.
    sends: ({ salonFile }) => ({ reservationId: salonFile.visits[1]!.id, reason: 'I am sick' }),
  },
  getAfterpayBillingAgreementToken: { as: 'proplus', gives: Token },
  getAfterpayPaymentScheduleToken: { as: 'proplus', sends: { token: 'agreement' }, gives: Token },
  createAfterpayPaymentMethod: { as: 'proplus', sends: { token: 'token' }, gives: UnformattedPaymentProfile },
  setAppointmentUseCredits: {
    as: 'proplus',
    sends: (account) => ({ ...reservation(account), useCredits: true }),
    gives: AppointmentDetailsRecord,
  },
  updateReservationNotes: {
    as: 'plus',
    sends: (account) => ({ ...reservation(account), notes: 'Long hair' }),
  },
  getAppointmentStatusForLiveActivity: { as: 'pro', sends: appointment, gives: LiveActivityStatus },
  setLiveActivityPushToken: { as: 'pro', sends: 'token' },
};

export const ticketCases: CasesOf<'ticket'> = {
  createOrGetTicketForSelfCheckout: { as: 'proplus', sends: appointment, gives: ReservationCart },
  payTicketForSelfCheckout: {
    as: 'proplus',
    // Takes the payment method from the account itself, as payTicket answers 404 to an id that is
    // not among hers.
    sends: (account) => ({
      ...ticket(account),
      paymentProfileId: account.paymentMethods[0]!.paymentProfileId,
    }),
  },
  setTipAmount: { as: 'proplus', sends: (account) => ({ ...ticket(account), tip: 20 }) },
  addPromoToTicket: { as: 'proplus', sends: (account) => ({ ...ticket(account), promoCode: 'GLOW5' }) },
  removePromoFromTicket: {
    as: 'proplus',
    sends: (account) => ({ ticketId: today(account), promoId: 502 }),
  },
  addProductToTicket: { as: 'proplus', sends: (account) => ({ ...ticket(account), productId: 140 }) },
  removeProductFromTicket: {
    as: 'proplus',
    // The answer reads the id alone. Product 140 is on this ticket from the start, as the demo
    // data puts it on a visit that is ready to pay.
    sends: (account) => ({
      ...ticket(account),
      productData: { id: 140, key: 'silk-mask', name: 'Silk Repair Mask' },
    }),
  },
};
