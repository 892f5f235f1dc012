/*
 * Answers the calls about a customer's salon visits and their tickets. A visit is looked up among
 * the account's own, so another customer's id ends in a 404. Ticket changes also need a visit
 * without an end, and calling off needs one that is still open. Visits are changed in place, and
 * an answer that returns a description builds it after the change, so that the change shows.
 */
import type { EnrichedReservation } from '@/data/records/appointment';

import type { Account } from '../customers/accounts';
import { product, productWithId } from '../products/catalogue';
import { after, salonDay } from '../salons/salonTime';
import type { AnswersOf, Call } from '../server/answer';
import { ApiError } from '../server/answer';
import { cents } from '../server/money';
import { withPromotion } from '../shop/promotions';

import { callOff } from './benefits';
import type { Visit } from './demo';
import { moveTo } from './demo';
import { addPayLaterMethod, payTicket } from './payment';
import { describeVisit, photosOf, statusOf } from './records';

/**
 * The id may come as text, hence Number: '1203' finds visit 1203. An undefined id becomes NaN,
 * which equals nothing, and so ends in the 404.
 */
export function visitOf(account: Account, id: unknown) {
  const visit = account.salonFile.visits.find((one) => one.id === Number(id));
  if (!visit) throw new ApiError(404, 'NOT_FOUND', 'There is no such appointment');
  return visit;
}

/** One that can still be moved or called off. */
export function openVisitOf(account: Account, id: unknown) {
  const visit = visitOf(account, id);
  if (statusOf(visit) === 'OPEN') return visit;
  throw new ApiError(409, 'TOO_LATE', 'This appointment can no longer be changed');
}

/** The visit that a call names. */
const visitIn = ({ account, sent }: Call) =>
  visitOf(account, sent.appointmentId ?? sent.reservationId ?? sent.ticketId);

/** The same, as long as its ticket can be changed. */
function unpaidVisitIn(call: Call) {
  const visit = visitIn(call);
  if (visit.end) throw new ApiError(409, 'TICKET_CLOSED', 'This ticket is closed.');
  return visit;
}

/** The same, ready for an answer. */
const asked = (call: Call) => describeVisit(visitIn(call), call.account, call.world);

/** Whoever comes just before midnight may have a visit that begins just after. */
const isOfToday = ({ startsAt }: Visit, now: Date) =>
  [now, after(now, 5)].some((moment) => salonDay(moment) === salonDay(startsAt));

/**
 * Adding a product again raises the quantity of its line instead of adding a second line. The
 * catalogue is asked first, so an unknown id leaves the list as it was.
 */
export function addProduct({ products }: Visit, productId: unknown) {
  const id = productWithId(productId)?.id;
  if (!id) throw new ApiError(404, 'NOT_FOUND', 'There is no such product');
  const line = products.find((one) => one.id === id);
  if (line) line.quantity += 1;
  else products.push({ id, quantity: 1 });
}

/** An amount of dollars that somebody typed. */
function dollars(value: unknown) {
  const amount = Number(value ?? 0);
  // Written as a negated range because NaN fails the comparisons: 'abc' is refused, as are -1 and
  // 10000, while a missing value counts as 0.
  if (!(amount >= 0 && amount < 10_000)) throw new ApiError(400, 'BAD_REQUEST', 'That is no amount');
  return cents(amount);
}

const recommended = ['silk-mask', 'gloss-clear', 'scalp-mask', 'vantrix-serum'].map(product);

const recommendedProducts = () =>
  recommended.map(({ imagery, ...item }) => ({ ...item, imagery: { ...imagery, thumb: imagery.small } }));

export const appointmentAnswers: AnswersOf<'appointment'> = {
  // The same address gives the newer screens another form.
  '/getAppointmentById': (call): any => {
    const visit = asked(call);
    return call.sent.v2 ? (visit.enriched() satisfies EnrichedReservation) : visit.details();
  },
  '/getSimpleAppointmentById': (call) => asked(call).simple(),
  '/getAppointmentsByLocationToday': ({ world, account, sent: { locationId } }) =>
    account.salonFile.visits
      .filter(
        (visit) =>
          visit.salonId === Number(locationId) && isOfToday(visit, world.now()) && statusOf(visit) === 'OPEN',
      )
      .map((visit) => describeVisit(visit, account, world).reservation),
  '/checkInAppointment': (call) => {
    const visit = visitIn(call);
    // A new visit starts with one state, UNSTARTED, so a second entry means that it has moved on.
    // Without this check a repeated call would add CHECKED-IN twice.
    if (visit.end || visit.states.length > 1) {
      throw new ApiError(409, 'ALREADY_BEGUN', 'This appointment has already begun');
    }
    moveTo(visit, 'CHECKED-IN', call.world.now());
    return asked(call).reservation;
  },
  '/getXSellItems': recommendedProducts,
  '/getRecommendedProductsForAppointment': recommendedProducts,
  '/getBackiesPhotos': (call) => photosOf(visitIn(call)),
  '/getCancelReasons': () => [
    'I found another time',
    'I am sick',
    'Something came up at work',
    'I colored my hair at home',
    'Other...',
  ],
  '/cancelAppointment': ({ account, sent: { reservationId, reason } }) => {
    // Has to come before callOff, which gives a service back to the package: calling off the same
    // visit twice would count it back twice.
    const visit = openVisitOf(account, reservationId);
    callOff(account, visit);
    visit.cancellationReason = String(reason ?? '');
  },
  '/getAfterpayBillingAgreementToken': () => ({ token: 'afterpay-agreement' }),
  '/getAfterpayPaymentScheduleToken': ({ sent: { token } }) => ({ token: `schedule-${token}` }),
  '/createAfterpayPaymentMethod': addPayLaterMethod,
  '/setAppointmentUseCredits': (call) => {
    unpaidVisitIn(call).useCredits = Boolean(call.sent.useCredits);
    return asked(call).details();
  },
  '/updateReservationNotes': (call) => {
    // Notes can be changed after the visit has ended too, and a call without notes empties them.
    visitIn(call).notes = String(call.sent.notes ?? '');
  },
  '/getAppointmentStatusForLiveActivity': (call) => {
    // Both are needed: callOff sets an end and adds no state, so the state alone would not tell
    // that a visit is over.
    const { status, appointment } = asked(call).reservation;
    const { state } = appointment.currentFlowState;
    return {
      appointmentFlowState: state,
      shouldStartLiveActivity: state !== 'UNSTARTED' && !['CHARGED', 'CANCELLED', 'NO-SHOW'].includes(status),
    };
  },
  '/setLiveActivityPushToken': () => {},
};

export const ticketAnswers: AnswersOf<'ticket'> = {
  '/createOrGetTicketForSelfCheckout': (call) => asked(call).ticket(),
  '/payTicketForSelfCheckout': (call) => payTicket(unpaidVisitIn(call), call),
  '/setTipAmount': (call) => {
    const { tip, splitTips } = call.sent;
    // Split tips win over a single tip, which goes to the colorist alone: a tip of 20 is stored as
    // 20 and 0. The amounts are checked before the assignment, so a bad one leaves the old tips in
    // place.
    unpaidVisitIn(call).tips = splitTips
      ? { colorist: dollars(splitTips.colorist), assistant: dollars(splitTips.assistant) }
      : { colorist: dollars(tip), assistant: 0 };
  },
  '/addPromoToTicket': (call) => {
    const visit = unpaidVisitIn(call);
    visit.promotions = withPromotion(visit.promotions, call.sent.promoCode);
  },
  '/removePromoFromTicket': (call) => {
    const visit = unpaidVisitIn(call);
    visit.promotions = visit.promotions.filter((id) => id !== Number(call.sent.promoId));
  },
  '/addProductToTicket': (call) => addProduct(unpaidVisitIn(call), call.sent.productId),
  '/removeProductFromTicket': (call) => {
    const visit = unpaidVisitIn(call);
    // Takes off the whole line whatever its quantity, so two of product 140 go at once. An id that
    // is not on the ticket changes nothing and raises no error.
    visit.products = visit.products.filter(({ id }) => id !== Number(call.sent.productData?.id));
  },
};
