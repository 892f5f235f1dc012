/*
 * Describes the back-end calls for appointments and for the ticket paid in the salon as two tables
 * of rows. A row holds the method, the path, a function that shapes the argument and the type of
 * the answer; nothing here sends a request. Answer types exist for the type checker only, so a
 * reply of another shape isn't noticed by these rows.
 */
import type {
  AppointmentDetailsRecord,
  EnrichedReservation,
  LiveActivityStatus,
  Reservation,
  ReservationCart,
  ReservationCartItem,
  SimpleReservation,
} from '@/data/records/appointment';
import type { UnformattedPaymentProfile } from '@/data/records/customer';
import type { ShopProduct } from '@/data/records/shop';

import { get, gives, post, sends, sendsNothing } from '../operation';

/** Inside the app a number, from a link a text. */
export type AppointmentId = number | string;

/**
 * Either photo can be absent without the other.
 */
export interface BackiesPhotos {
  before?: string;
  after?: string;
}
interface Picture {
  url: string;
}
/**
 * The imagery can be absent as a whole or in any of its parts, so a reader needs a fallback at
 * both levels.
 */
export interface RecommendedProduct {
  id: number;
  name: string;
  description: string;
  price: number;
  imagery?: { thumb?: Picture; pdpCarousel?: Picture[]; pdpCarouselLarge?: Picture[] };
}
/**
 * The pair of ids that most ticket calls send, joined with what the call itself needs: a payment
 * profile, a tip, a promo code or a product. Removing a promo takes the ticket's id without the
 * appointment's, and creating a ticket takes only the appointment's, as there may be no ticket
 * yet.
 */
interface Ticket {
  appointmentId: number;
  ticketId: number;
}

/**
 * Rows with sends pass the argument on as it is, so its field names are those the back end
 * receives; some calls want an appointmentId and others a reservationId. Two rows share the path
 * /getAppointmentById: the enriched one adds a flag, so { appointmentId: 7 } goes out as {
 * appointmentId: 7, v2: true }, and its answer has another type. The push token is given as a bare
 * text and wrapped into an object here. Rows that give void promise the caller no record to show.
 */
export const appointmentOperations = {
  getAppointmentById: get(
    '/getAppointmentById',
    sends<{ appointmentId: AppointmentId }>,
    gives<AppointmentDetailsRecord>,
  ),
  getAppointmentsByLocationToday: get(
    '/getAppointmentsByLocationToday',
    sends<{ locationId: number | string }>,
    gives<Reservation[]>,
  ),
  checkInAppointment: post('/checkInAppointment', sends<{ reservationId: number }>, gives<Reservation>),
  getRecommendedForYou: get('/getXSellItems', sendsNothing, gives<ShopProduct[]>),
  getBackiesPhotos: get('/getBackiesPhotos', sends<{ reservationId: number }>, gives<BackiesPhotos>),
  getCancelReasons: get('/getCancelReasons', sendsNothing, gives<string[]>),
  cancelAppointment: post(
    '/cancelAppointment',
    sends<{ reservationId: number; reason: string }>,
    gives<void>,
  ),
  getAfterpayBillingAgreementToken: post(
    '/getAfterpayBillingAgreementToken',
    sendsNothing,
    gives<{ token: string }>,
  ),
  getAfterpayPaymentScheduleToken: post(
    '/getAfterpayPaymentScheduleToken',
    sends<{ token: string }>,
    gives<{ token: string }>,
  ),
  createAfterpayPaymentMethod: post(
    '/createAfterpayPaymentMethod',
    sends<{ token: string }>,
    gives<UnformattedPaymentProfile>,
  ),
  setAppointmentUseCredits: post(
    '/setAppointmentUseCredits',
    sends<{ reservationId: number; useCredits: boolean }>,
    gives<AppointmentDetailsRecord>,
  ),
  updateReservationNotes: post(
    '/updateReservationNotes',
    sends<{ reservationId: number; notes: string }>,
    gives<void>,
  ),
  getEnrichedAppointmentById: get(
    '/getAppointmentById',
    ({ appointmentId }: { appointmentId?: AppointmentId | null }) => ({ appointmentId, v2: true }),
    gives<EnrichedReservation>,
  ),
  getSimpleAppointmentById: get(
    '/getSimpleAppointmentById',
    sends<{ appointmentId?: AppointmentId }>,
    gives<SimpleReservation>,
  ),
  getRecommendedProductsForAppointment: get(
    '/getRecommendedProductsForAppointment',
    sends<{ appointmentId?: AppointmentId }>,
    gives<RecommendedProduct[]>,
  ),
  getAppointmentStatusForLiveActivity: get(
    '/getAppointmentStatusForLiveActivity',
    sends<{ appointmentId: number }>,
    gives<LiveActivityStatus>,
  ),
  setLiveActivityPushToken: post(
    '/setLiveActivityPushToken',
    (pushToken: string) => ({ pushToken }),
    gives<void>,
  ),
};

/** The ticket that is paid in the salon. */
export const ticketOperations = {
  createOrGetTicketForSelfCheckout: post(
    '/createOrGetTicketForSelfCheckout',
    sends<{ appointmentId: number }>,
    gives<ReservationCart>,
  ),
  payTicketForSelfCheckout: post(
    '/payTicketForSelfCheckout',
    sends<Ticket & { paymentProfileId: number; shippingAddressId?: number }>,
    gives<void>,
  ),
  setTipAmount: post(
    '/setTipAmount',
    sends<Ticket & { tip?: number; splitTips?: { colorist?: number; assistant?: number } }>,
    gives<void>,
  ),
  addPromoToTicket: post('/addPromoToTicket', sends<Ticket & { promoCode: string }>, gives<void>),
  removePromoFromTicket: post(
    '/removePromoFromTicket',
    sends<{ ticketId: number; promoId: number }>,
    gives<void>,
  ),
  addProductToTicket: post('/addProductToTicket', sends<Ticket & { productId: number }>, gives<void>),
  removeProductFromTicket: post(
    '/removeProductFromTicket',
    sends<Ticket & { productData: Pick<ReservationCartItem, 'key' | 'name' | 'id'> }>,
    gives<void>,
  ),
};
