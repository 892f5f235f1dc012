/*
 * Answers the booking requests: what can be booked, when and at what price, and then the booking,
 * moving or repeating of a visit. Raw ids and dates are first turned into a salon, service or day,
 * or refused with an ApiError, and a Diary of the salon then yields the free slots. Quotes and
 * offers work on a copy of the account. A booking changes the real one in a fixed order:
 * memberships are bought, the replaced visit is called off, and the new visit is added and
 * settled.
 */
import { randomUUID } from 'node:crypto';

import type { SlotToHold } from '@/data/api/operations/booking';

import type { Account } from '../customers/accounts';
import { memberships } from '../memberships/tiers';
import { fulfil } from '../orders/fulfilment';
import type { GeoPoint } from '../salons/demo';
import { byDistance, CITY_CENTER, isBookable, regions, salonsAt } from '../salons/demo';
import { dayAfter, minutesIntoDay, salonDay, timeText, weekdayOf } from '../salons/salonTime';
import { asService, bookingServices, services } from '../salons/services';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { cents } from '../server/money';
import type { World } from '../server/world';
import { bagOf } from '../shop/bag';
import type { BagEntry } from '../shop/demoBags';
import { QUIET_MORNING } from '../shop/promotions';
import { openVisitOf, visitOf } from '../visits/answers';
import { callOff, settle } from '../visits/benefits';
import type { Visit } from '../visits/demo';
import { newVisit } from '../visits/demo';
import { describeVisit } from '../visits/records';

import { Diary } from './diary';
import { bookingTotals, MEMBERSHIP_BAG, promotionsFor, refusalOf } from './totals';

/** A day that the app sent as yyyyMMdd. */
function dayIn(value: unknown) {
  // Dashes go and eight characters stay, so 20261223, '20261223' and '2026-12-23T10:00' all give
  // 20261223.
  const text = String(value).replaceAll('-', '').slice(0, 8);
  // Allows the years 2000 to 2099, months 01 to 12 and days 01 to 31. A missing value turns into
  // the text 'undefine' and is refused here.
  if (!/^20\d\d(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])$/.test(text)) {
    throw new ApiError(400, 'BAD_REQUEST', 'That is no day');
  }
  return Number(text);
}

/**
 * Ids may come as text or number; one that converts to NaN matches nothing and gets the 404.
 * Salons that take no bookings are found as well, so /bookAppointment has to refuse them itself.
 */
function salonIn(world: World, id: unknown) {
  const salon = salonsAt(world.now()).find(({ _id }) => _id === Number(id));
  if (!salon) throw new ApiError(404, 'NOT_FOUND', 'There is no such Tressary');
  return salon;
}

/**
 * '101' and 101 find the same service, since the id is converted before it is compared.
 */
function serviceIn(id: unknown) {
  const service = services.find((one) => one.id === Number(id));
  if (!service) throw new ApiError(404, 'NOT_FOUND', 'There is no such service');
  return service;
}

/**
 * Times are compared as text and must be written just as the diary writes them, such as '1:00 pm'.
 * A request without a time ends in the same 409.
 */
function freeSlotAt(diary: Diary, day: number, time: unknown) {
  const slot = diary.slotsOn(day).find((one) => one.time === time);
  if (!slot) throw new ApiError(409, 'SLOT_TAKEN', 'This time is no longer available');
  return slot;
}

const FULL_HIGHLIGHTS = 112;
/**
 * Shaped like a line of a bag, so that fulfil can take it when the offer is priced.
 */
const PRO_PLUS = { id: 1, code: memberships.proplus.code, qty: 1, frequency: 4 };

/** Who changes a visit may keep its time, unless she changes to a service that needs far more of it. */
function diaryFor(world: World, salonId: number, serviceId: unknown, changed: Visit | undefined) {
  // From service 101 to 112 the visit loses the claim to its own time; from 112 to 112, or from
  // 112 to 101, it keeps it.
  const outgrowsIt = Number(serviceId) === FULL_HIGHLIGHTS && changed?.serviceId !== FULL_HIGHLIGHTS;
  // A visit in another salon is dropped as well, because its time says nothing about this salon's
  // diary.
  return new Diary(world, salonId, outgrowsIt || changed?.salonId !== salonId ? undefined : changed);
}

/** Highlights take long: their time is only kept against a card. A membership is paid at once. */
const needsPaymentMethod = (serviceId: unknown, buysMembership: boolean) =>
  buysMembership || serviceIn(serviceId).isSheerflare;

/**
 * Null and undefined give an empty list, 'GLOW5' gives ['GLOW5'], and an array keeps its items.
 * The item type is only asserted, so a caller that needs numbers must convert them.
 */
const listIn = <Item = string>(value: unknown) => [value ?? []].flat() as Item[];

/** Longest stretch of days that the app's calendar asks for, and some more. */
const MOST_DAYS = 150;

/**
 * Both ends are included, and a last day before the first gives an empty list. Days must be
 * stepped with dayAfter: adding 1 to 20261231 would give no real day.
 */
function daysBetween(first: number, last: number) {
  const days = [];
  for (let day = first; day <= last && days.length < MOST_DAYS; day = dayAfter(day)) days.push(day);
  return days;
}

/**
 * Salon, service and add-ons must be given. An id or start passed in has no effect, because book
 * writes its own over it.
 */
type Booking = Pick<Visit, 'salonId' | 'serviceId' | 'addOnIds'> & Partial<Visit>;

/**
 * Expects a slot fresh from freeSlotAt, as the time is not checked again here. A slot with
 * variable pricing adds the quiet morning to the promotions that were asked for.
 */
function book(account: Account, world: World, slot: ReturnType<typeof freeSlotAt>, booking: Booking) {
  const { visits } = account.salonFile;
  const { startsAt, isVariablePricingAvailable } = slot;
  // The id joins the account's id with the visit's place in the list: account 1004 with one visit
  // gives 100402. Since it counts the list, a visit must stay there once booked, or an id would be
  // given out twice.
  const booked = newVisit(
    {
      ...booking,
      id: account.profile.id * 100 + visits.length + 1,
      startsAt,
      promotions: [...(booking.promotions ?? []), ...(isVariablePricingAvailable ? [QUIET_MORNING.id] : [])],
    },
    world.now(),
  );
  visits.push(booked);
  settle(account, booked);
  return booked;
}

/** A copy of her account as it will be once she has bought these memberships. */
function withMemberships(account: Account, lines: BagEntry[], world: World) {
  // The deep copy lets fulfil, and a later callOff in /calculateTotals, change visits and packages
  // without touching the real account.
  const joined = structuredClone(account);
  fulfil(joined, lines, {}, world.now());
  return joined;
}

/** Offers Pro+ to who has no salon membership, with what it takes off the whole price of her visit. */
function proPlusOffer(account: Account, world: World, { id, salonId }: Visit) {
  const { proPlus } = salonIn(world, salonId).membershipPrices;
  // Members of either tier get an empty object, and so does everyone at a salon without a Pro+
  // price.
  if (account.profile.isPlenivoPro || account.profile.isPlenivoProPlus || !proPlus) return {};
  // Finds the visit again by id in the payer's account, because the copied account holds its own
  // copy of the visit.
  const priceFor = (payer: Account) =>
    describeVisit(visitOf(payer, id), payer, world).details().paymentDetails.totals.total;
  const member = withMemberships(account, [PRO_PLUS], world);
  // A roots visit that costs 85 now and 0 as a member saves 85. If a package already covers it,
  // the saving is 0 and the title changes.
  const savedTotal = cents(priceFor(account) - priceFor(member));
  return {
    backgroundImage: '/site/pictures/backdrop/c4559f.svg',
    title: savedTotal ? 'Save {0} on this visit' : 'Become a member',
    subtitle: 'Pro+ members get their roots done as often as they like',
    cta: 'Join for {0}',
    price: proPlus,
    savedTotal,
    locationId: salonId,
  };
}

export const bookingAnswers: AnswersOf<'booking'> = {
  '/getServicesByLocationId': () => services.map(asService),
  '/getRegions': ({ world, sent: { lat, long } }) => {
    const from: GeoPoint = lat && long ? { lat: Number(lat), lon: Number(long) } : CITY_CENTER;
    // Sorted before it is split by region, so the first salon left in a region is also its
    // nearest.
    const near = byDistance(salonsAt(world.now()).filter(isBookable), from);
    return regions.map((region) => {
      const salons = near.filter(({ region_id }) => region_id === region._id);
      // A region without bookable salons shows a count and a distance of 0.
      return { ...region, tressarysCount: salons.length, distance: Number(salons[0]?.distance ?? 0) };
    });
  },
  '/getServicesForBookingFlowV2': ({ world, account, sent: { editAppointmentId } }) => {
    // Without an id the falsy value runs on through service into editService, and no visit is
    // looked up.
    const edited = editAppointmentId && describeVisit(visitOf(account, editAppointmentId), account, world);
    const service = edited && edited.reservation.service!;
    return {
      allServices: bookingServices,
      featuredServices: services
        .filter(({ code }) => code === 'tss_roots_gloss')
        .map((one) => ({ ...one, promoMessage: 'Our most loved refresh', includesGlintly: true })),
      editService: service && {
        name: service.name,
        description: service.description,
        thumbUrl: service.image,
        startsAt: edited.reservation.startsAt,
        startTime: edited.reservation.startTime,
      },
    };
  },
  '/getServiceCode': ({ sent: { serviceId } }) => serviceIn(serviceId).code,
  '/getTRSVariablePricingInfo': ({ world, sent: { trsId } }) => {
    const { quietWeekdays } = new Diary(world, salonIn(world, trsId)._id);
    return {
      availableWeekDays: quietWeekdays,
      promoMessage: quietWeekdays.length ? '$15 off on Tuesday and Wednesday mornings' : '',
    };
  },
  '/getBookingDaysInfo': ({ world, account, sent }) => {
    const { trsId, serviceId, startCalDate, endCalDate, reservationId } = sent;
    const changed = reservationId ? visitOf(account, reservationId) : undefined;
    // Passing the changed visit lets its own time appear among the free ones, under the limits of
    // diaryFor.
    const diary = diaryFor(world, salonIn(world, trsId)._id, serviceId, changed);
    const first = dayIn(startCalDate);
    const days = daysBetween(first, dayIn(endCalDate));
    // Only a day without times leads to the next free one, which must not lie behind it.
    const isBookedOut = (day: number) => diary.describe(day).bookingStatus === 'waitlistOnly';
    // With times on the first day, the search starts at the first booked-out day, or at the first
    // day if there is none. In a week from 20270103 where only 20270109 is booked out, it starts
    // at 20270109. A first day without times is itself the start.
    const from = diary.slotsOn(first).length ? (days.find(isBookedOut) ?? first) : first;
    // A calendar may begin in the past, so the search starts no earlier than the salon's today.
    // The date is undefined when the diary finds no free day.
    return {
      bookingDaysInfo: days.map((day) => diary.describe(day)),
      nextAvailableDate: diary.nextFreeDay(Math.max(from, salonDay(world.now()))),
    };
  },
  '/getAvailabilityForLocation': ({ world, sent: { locationId, date, lat, lon } }) => {
    const salon = salonIn(world, locationId);
    const day = dayIn(date);
    const diary = new Diary(world, salon._id);
    // Stays undefined when no free day is found: isOffered is then false and calDate falls back to
    // the day that was asked for.
    const next = diary.nextFreeDay(Math.max(day, salonDay(world.now())));
    const from = lat && lon ? { lat: Number(lat), lon: Number(lon) } : CITY_CENTER;
    // Blocks count half hours from midnight: 9:00 am is 18 and 6:00 pm is 36. For dayNum the
    // remainder by 100 keeps the day of the month, 23 for 20261223.
    return {
      isOffered: next !== undefined,
      locationInfo: {
        ...byDistance([salon], from)[0]!,
        membershipPrice: salon.membershipPrices.pro,
        neighborhood: salon.neighborhood,
        activeHours: Array.from({ length: 7 }, (_, weekday) => ({
          weekday,
          open: weekday !== 1,
          hours: [{ startTime: '9:00 am', endTime: '6:00 pm', startBlock: 18, endBlock: 36, length: 18 }],
        })),
      },
      nextAvailableDate: {
        available: next !== undefined,
        calDate: next ?? day,
        dayNum: next && next % 100,
        dayOfWeek: next && weekdayOf(next),
        locationId: salon._id,
        open: true,
        waitlistEligible: false,
      },
      timeSlots: diary.slotsOn(day),
    };
  },
  '/blockTimeslot': ({ world, account, sent }) => {
    // The cast checks nothing; salon, day and time are verified by the calls below.
    const slot = sent as SlotToHold;
    const salon = salonIn(world, slot.locationId);
    const day = dayIn(slot.date);
    // Who changes the service of a visit keeps its time.
    const own = account.salonFile.visits.find(
      ({ salonId, startsAt }) =>
        salonId === salon._id &&
        salonDay(startsAt) === day &&
        timeText(minutesIntoDay(startsAt)) === slot.time,
    );
    // Called for its refusal alone: it throws when the time is not free, and the slot it returns
    // is not used.
    freeSlotAt(diaryFor(world, salon._id, slot.serviceId, own), day, slot.time);
    // /bookAppointment finds the hold again under this key and compares its time and salon.
    const key = randomUUID();
    account.salonFile.holds[key] = slot;
    return { key };
  },
  '/bookAppointment': ({ world, account, isSignedIn, sent }) => {
    if (!isSignedIn) throw new ApiError(401, 'UNAUTHORIZED', 'Please sign in to book');
    const salon = salonIn(world, sent.locationId);
    if (!salon.active || salon.isMiniBar)
      throw new ApiError(409, 'NOT_BOOKABLE', 'This Tressary takes no bookings');
    const day = dayIn(sent.date);
    const replaced = sent.appointmentId ? openVisitOf(account, sent.appointmentId) : undefined;
    // Looked up again even for a held time, as the diary decides what is free. The visit being
    // moved may keep its own time.
    const slot = freeSlotAt(diaryFor(world, salon._id, sent.serviceId, replaced), day, sent.timeSlot?.time);
    const held = sent.holdKey ? account.salonFile.holds[sent.holdKey] : undefined;
    // An unknown key leaves held undefined and fails here too. An empty or missing key skips the
    // check, so booking without a hold is possible.
    if (sent.holdKey && !(held?.time === slot.time && Number(held.locationId) === salon._id)) {
      throw new ApiError(409, 'HOLD_EXPIRED', 'This time is no longer held for you');
    }
    // This is the bag's own array, not a copy, which is why the splice below empties the bag.
    const bought = bagOf(account, MEMBERSHIP_BAG).lines;
    const payment = account.paymentMethods.find(
      ({ paymentProfileId }) => paymentProfileId === sent.paymentMethodId,
    );
    // An unknown payment method counts as none, which still lets a plain roots visit through.
    if (!payment && needsPaymentMethod(sent.serviceId, bought.length > 0)) {
      throw new ApiError(400, 'PAYMENT_METHOD_REQUIRED', 'Please select a payment method');
    }
    // Must come before fulfil: an unknown service has to fail while nothing has been bought and
    // the old visit still stands.
    const serviceId = serviceIn(sent.serviceId).id;
    // splice(0) takes the lines out as it hands them over, so the next booking cannot buy them
    // again. Buying comes before book so that the visit is settled for an account that already has
    // the membership.
    fulfil(account, bought.splice(0), { payment }, world.now());
    // Calling off first gives back what the old visit used. With one package service left, the
    // moved visit can then take that same service.
    if (replaced) callOff(account, replaced);
    // A move makes a new visit with a new id; from the old one only the notes are carried over.
    const visit = book(account, world, slot, {
      salonId: salon._id,
      serviceId,
      addOnIds: listIn(sent.addOnTreatmentsIds).map(Number),
      promotions: promotionsFor(listIn(sent.promos), day).map(({ id }) => id),
      notes: replaced?.notes ?? '',
    });
    // The hold is used up. Without a key there is nothing to delete, and this does nothing.
    delete account.salonFile.holds[sent.holdKey];
    return {
      createOnlineAppointment: describeVisit(visit, account, world).reservation,
      proPlusUpsellData: proPlusOffer(account, world, visit),
    };
  },
  '/calculateTotals': ({ world, account, sent }) => {
    const booked = {
      serviceId: sent.serviceId && serviceIn(sent.serviceId).id,
      addOnIds: listIn<number>(sent.addOnTreatments),
    };
    const day = dayIn(sent.date);
    // At 11:00 am on Wednesday 20261223 a roots visit of 85 is quoted at 70, at 12:00 pm at 85.
    const isQuiet = new Diary(world, salonIn(world, sent.locationId)._id).isQuiet(day, sent.startTime);
    // Who joins with her booking has the members' prices at once. What a moved visit uses up is free again.
    const payer = withMemberships(account, bagOf(account, MEMBERSHIP_BAG).lines, world);
    // The visit is looked up in the copy, so the real one stays booked while its price is quoted.
    if (sent.appointmentId) callOff(payer, visitOf(payer, sent.appointmentId));
    return bookingTotals(payer, booked, listIn(sent.promoCodes), day, isQuiet);
  },
  '/validatePromotionsCodes': ({ sent }) => {
    // Takes a full date here, not the yyyyMMdd of the other requests; salonDay then finds the day
    // it falls on.
    const date = new Date(sent.appointmentDate);
    if (Number.isNaN(date.getTime())) throw new ApiError(400, 'BAD_REQUEST', 'That is no day');
    // An empty message marks a valid code, and both filters below rely on that.
    const verdicts = listIn(sent.promosCodes).map((promoCode) => ({
      promoCode,
      errorMessage: refusalOf(promoCode, salonDay(date)) ?? '',
    }));
    return {
      validCodes: verdicts.filter(({ errorMessage }) => !errorMessage).map(({ promoCode }) => promoCode),
      invalidCodes: verdicts.filter(({ errorMessage }) => errorMessage),
    };
  },
  '/getIsPaymentMethodRequired': ({ sent: { selectedServiceId, isMembershipSelected } }) =>
    needsPaymentMethod(selectedServiceId, isMembershipSelected === 'true'),
  '/bookNextAppointment': ({ world, account, sent }) => {
    const original = visitOf(account, sent.reservationId);
    const day = dayIn(sent.nextAppointmentDate);
    // The diary gets no visit to make room for, because the original stays booked and its time is
    // not up for reuse.
    const slot = freeSlotAt(new Diary(world, original.salonId), day, sent.nextAppointmentTimeSlot?.time);
    const { salonId, serviceId, addOnIds } = original;
    // Notes and promo codes of the original are not passed on; a quiet morning is still added from
    // the new slot.
    const next = book(account, world, slot, { salonId, serviceId, addOnIds });
    // Both are described after the booking, in the order in which the result is taken apart.
    const [originalAppointment, nextAppointment] = [original, next].map((visit) => {
      const { _id, dateValue, startTime, endTime, location } = describeVisit(
        visit,
        account,
        world,
      ).reservation;
      return { id: _id, date: dateValue, startTime, endTime, trs: { ...location!, id: location!._id } };
    });
    return { originalAppointment: originalAppointment!, nextAppointment: nextAppointment! };
  },
  '/createWaitlistEntry': ({ world, sent }) => {
    // This call and the next are made for their refusals: an unknown salon or a malformed day
    // fails before the times are looked at.
    salonIn(world, sent.locationId);
    dayIn(sent.date);
    // Missing selectedTimes count as no times, and one of the three is enough.
    const { allTimes, am, pm } = sent.selectedTimes ?? {};
    if (!allTimes && !am && !pm) throw new ApiError(400, 'BAD_REQUEST', 'Please tell us when you could come');
  },
};
