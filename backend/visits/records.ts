import type {
  AppointmentDetailsRecord,
  EnrichedReservation,
  Reservation,
  ReservationCart,
  ReservationTimer,
  Shade,
  SimpleReservation,
  UpcomingAppointment,
} from '@/data/records/appointment';
import type { CustomerBackies } from '@/data/records/customer';

import type { Account } from '../customers/accounts';
import { regions, salonsAt } from '../salons/demo';
import { after, dayText, minutesIntoDay, salonDay, timeText } from '../salons/salonTime';
import { addOnTreatments, asService, services } from '../salons/services';
import { sumOf } from '../server/money';
import type { World } from '../server/world';

import type { Visit } from './demo';
import { SLOT_MINUTES } from './demo';
import { priceOf } from './prices';

const PROCESSING_MINUTES = 35;

const stateOf = (visit: Visit) => visit.states.at(-1)!;

export function statusOf(visit: Visit) {
  if (visit.end) return visit.end;
  const { state } = stateOf(visit);
  if (state === 'SERVICE-COMPLETE') return 'COMPLETED';
  return state === 'UNSTARTED' || state === 'CHECKED-IN' ? 'OPEN' : 'IN-PROGRESS';
}

/** A visit in every form in which the API speaks of it. */
export function describeVisit(visit: Visit, account: Account, world: World) {
  const now = world.now();
  const bookedOn = dayText(salonDay(now));
  const location = salonsAt(now).find(({ _id }) => _id === visit.salonId)!;
  const booked = services.find(({ id }) => id === visit.serviceId)!;
  const service = asService(booked);
  const addOns = addOnTreatments.filter(({ id }) => visit.addOnIds.includes(id));
  const minutes = sumOf([booked, ...addOns].map((one) => one.requiredTimeInMinutes));
  const endsAt = after(visit.startsAt, minutes);
  const numBlocks = Math.ceil(minutes / SLOT_MINUTES);
  const day = salonDay(visit.startsAt);
  const current = stateOf(visit);
  const flowStates = visit.states.map((one) => ({
    state: one.state,
    started: one.since.toISOString(),
    completed: one !== current,
  }));

  const checkoutStates = visit.isInCheckout ? ['PRE_CHECKOUT', 'IN_CHECKOUT'] : ['PRE_CHECKOUT'];
  const hasAgent = visit.lacks !== 'colorist';

  const reservation: Reservation & { timer?: ReservationTimer } = {
    _id: visit.id,
    type: 'appointment',
    status: statusOf(visit),
    locationId: location._id,
    resourceId: hasAgent ? 7 : null,
    ticketId: visit.id,
    title: `${account.profile.firstName} ${account.profile.lastName}`,
    notes: visit.notes,
    appointment: {
      customerId: account.profile.id,
      serviceId: service._id,
      serviceName: service.name,
      serviceImage: service.image,
      treatments: service.treatmentsIncluded,
      addOnTreatments: addOns.map(({ id, name }) => ({ id, name })),
      promos: [],
      addOnProducts: [],
      extraProductUsed: [],
      recommendationOverrides: [],
      numBlocks,
      flowStates,
      currentFlowState: flowStates.at(-1)!,
      checkoutStates,
      currentCheckoutState: checkoutStates.at(-1)!,
      lateCancellation: false,
      isColorCorrectionService: false,
      useCredits: visit.useCredits,
    },
    date: dayText(day),
    startsAt: visit.startsAt.toISOString(),
    endsAt: endsAt.toISOString(),
    dateValue: day,
    startTime: timeText(minutesIntoDay(visit.startsAt)),
    endTime: timeText(minutesIntoDay(endsAt)),
    numBlocks,
    cancellationReason: visit.cancellationReason,
    upcomingNotificationSent: false,
    scheduledBreakNotificationSent: false,
    scheduledPreBreakNotificationSent: false,
    channelBooked: 'app',
    created_at: bookedOn,
    created_by: 'app',
    updated_at: bookedOn,
    updated_by: 'app',
    location,
    service: visit.lacks === 'service' ? undefined : service,
    customer: { first_name: account.profile.firstName },
    timer: timerOf(visit, now),
  };

  const { productItems, appliedPromos, totals } = priceOf(visit, [booked, ...addOns], account);
  const shadesUsed = current.state === 'SERVICE-COMPLETE' ? SHADES : [];

  return {
    reservation,
    details: (): AppointmentDetailsRecord => ({
      appointment: reservation,
      location,
      addOnTreatments: addOns,
      productItems: productItems.map((item) => ({
        ...item,
        unit_price: item.price,
        qty: item.quantity,
        product: { name: item.name },
      })),
      paymentDetails: {
        totals,
        appliedPromos,
        paymentMethods: visit.end === 'CHARGED' ? paymentsOf(visit, account) : [],
      },
      shadesUsed,
      hasAgent,
    }),
    enriched: (): EnrichedReservation => ({
      reservation,
      addOnTreatments: addOns,
      shadesUsed,
      productItems,
      hasAgent,
      region: regions.find(({ _id }) => _id === location.region_id)!,
    }),
    simple: (): SimpleReservation => ({ ...reservation, addOnTreatments: addOns }),
    ticket: (): ReservationCart => ({
      ticketId: visit.id,
      items: productItems,
      paymentInfo: { appliedPromos, promoErrors: [], totals },
      siteMessages: (visit.notices ?? []).map((message, index) => ({
        id: index + 1,
        topics: 'self-checkout',
        message,
      })),
    }),
    upcoming: (): UpcomingAppointment => ({
      id: visit.id,
      serviceName: service.name,
      addOnTreatments: reservation.appointment.addOnTreatments,
      customerName: reservation.title,
      startAt: visit.startsAt,
      startTime: reservation.startTime,
      locationId: location._id,
      locationName: location.name,
      locationPhone: location.phone,
      locationCoordinates: location.coordinates,
      locationAddress1: location.address1,
      locationThumb: location.thumb,
    }),
  };
}

/** What was paid at the desk went to the customer's first method. */
function paymentsOf({ paidWith }: Visit, { paymentMethods }: Account) {
  const method = paidWith ?? paymentMethods[0];
  if (!method) return [];
  const { ccType, ccNum, paymentGateway, displayName } = method;
  return [{ ccType, paymentGateway, displayName: ccNum ? `ending in ${ccNum}` : displayName }];
}

/** Taken before and after a visit that went to its end. */
export function photosOf({ end, lacks }: Visit) {
  if (end !== 'CHARGED') return {};
  const before = '/site/pictures/before/5NN.svg';
  return { before, after: lacks === 'photo after' ? undefined : '/site/pictures/after/5NN.svg' };
}

export const allPhotos = (account: Account, world: World): CustomerBackies[] =>
  account.salonFile.visits.flatMap((visit) => {
    const { before, after: afterwards } = photosOf(visit);
    if (!before || !afterwards) return [];
    const { location, addOnTreatments, appointment } = describeVisit(visit, account, world).details();
    return { before, after: afterwards, location, addOnTreatments, service: appointment.service! };
  });

const SHADES: Shade[] = [
  {
    code: 'chestnut-brown-5n',
    name: 'Chestnut Brown',
    description: 'Medium brown, neutral',
    image: '/site/pictures/swatch/5NN.svg',
  },
];

/** Runs while the color works. */
function timerOf(visit: Visit, now: Date): ReservationTimer | undefined {
  const processing = visit.states.find(({ state }) => state === 'PROCESSING');
  if (!processing || stateOf(visit).state === 'SERVICE-COMPLETE') return undefined;
  const startTime = processing.since.getTime();
  const set = visit.timer ?? { secondsLeft: PROCESSING_MINUTES * 60, at: processing.since };
  const isPaused = set.isPaused ?? false;
  const endTime = (isPaused ? now : set.at).getTime() + set.secondsLeft * 1000;
  const secondsLeft = Math.max(0, Math.round((endTime - now.getTime()) / 1000));
  return {
    totalTime: PROCESSING_MINUTES,
    timeLeft: Math.floor(secondsLeft / 60),
    secondsLeft: secondsLeft % 60,
    startTime,
    endTime,
    status: isPaused ? 'PAUSED' : 'RUNNING',
    isPaused,
  };
}
