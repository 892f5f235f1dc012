import type { SlotToHold } from '@/data/api/operations/booking';
import type { AppointmentState } from '@/data/records/appointment';
import type { TRSServicePackages } from '@/data/records/salon';
import { APPOINTMENT_FLOW_STATE } from '@/text/appointmentConstants';

import type { Persona } from '../customers/persona';
import type { PaymentMethod } from '../payments/demo';
import { after, DAY, dayText, instantAt, minutesIntoDay, salonDay, dayAfter } from '../salons/salonTime';

import type { Benefits } from './benefits';

/** A salon visit as the back end keeps it. */
export interface Visit {
  id: number;
  salonId: number;
  serviceId: number;
  addOnIds: number[];
  startsAt: Date;
  /** How far it has come, newest last. */
  states: { state: AppointmentState; since: Date }[];
  end?: 'CHARGED' | 'CANCELLED' | 'NO-SHOW';
  cancellationReason?: string;
  notes: string;
  /** What was bought along, by product id. */
  products: { id: number; quantity: number; isSubscription?: boolean }[];
  promotions: number[];
  benefits?: Benefits;
  useCredits: boolean;
  /** Dollars of credit that went into its payment. */
  paidCredits?: number;
  /** What paid for it, as it was then. */
  paidWith?: PaymentMethod;
  /** In place of the timer that starts with the processing: what was left of it at a moment. */
  timer?: { secondsLeft: number; at: Date; isPaused?: boolean };
  /** What its records lack. */
  lacks?: 'colorist' | 'service' | 'photo after';
  /** Somebody at the desk has its ticket open. */
  isInCheckout?: boolean;
  /** What its ticket says, as HTML. */
  notices?: string[];
  /** Dollars for the colorist and the assistant. */
  tips: { colorist: number; assistant: number };
}

/** What the salons know of one person. */
export interface SalonFile {
  favoriteSalon?: string;
  visits: Visit[];
  /** By their keys. */
  holds: Record<string, SlotToHold>;
  packages: TRSServicePackages;
  /** The home tab asks how her last visit went. */
  isAskedForReview?: boolean;
  /** A lower price that the Visit us tab tells her of. */
  priceMessage?: string;
}

export const OPENS = 9 * 60;
/** The last visit of a day begins then. */
export const LAST_START = 16.5 * 60;
export const SLOT_MINUTES = 30;

/** The first full half hour of a salon's day from then on. */
function openingAfter(instant: Date): Date {
  const day = salonDay(instant);
  const slot = Math.ceil(minutesIntoDay(instant) / SLOT_MINUTES) * SLOT_MINUTES;
  if (slot > LAST_START) return instantAt(dayAfter(day), OPENS);
  return instantAt(day, Math.max(OPENS, slot));
}

/** The order of a visit. */
const FLOW: AppointmentState[] = Object.values(APPOINTMENT_FLOW_STATE);

/** Today's visit of some demo customers: together they are at every point of one. */
const TODAY: Record<string, AppointmentState> = {
  plus: 'UNSTARTED',
  applepay: 'CHECKED-IN',
  trouble: 'CONSULTATION',
  colorplus: 'TREATMENTS',
  pro: 'PROCESSING',
  subscriber: 'POST-PROCESSING',
  proplus: 'SERVICE-COMPLETE',
};

const MINUTES_IN_STATE = 8;

/** The states up to the given one, which began some minutes ago. */
export function statesUntil(state: AppointmentState, now: Date) {
  const passed = FLOW.slice(0, FLOW.indexOf(state) + 1);
  return passed.map((one, index) => ({
    state: one,
    since: after(now, (index + 1 - passed.length) * MINUTES_IN_STATE - 5),
  }));
}

export function newVisit(
  visit: Pick<Visit, 'id' | 'salonId' | 'serviceId' | 'startsAt'> & Partial<Visit>,
  now: Date,
): Visit {
  return {
    addOnIds: [],
    states: statesUntil('UNSTARTED', now),
    notes: '',
    products: [],
    promotions: [],
    useCredits: false,
    tips: { colorist: 0, assistant: 0 },
    ...visit,
  };
}

function createVisits(customerId: number, today: AppointmentState, now: Date): Visit[] {
  const ago = (days: number) => openingAfter(new Date(now.getTime() - days * DAY));
  const done = statesUntil('SERVICE-COMPLETE', now);
  const rows: Omit<Parameters<typeof newVisit>[0], 'id'>[] = [
    // About to begin, so that whoever just arrived can check in, or under way.
    {
      salonId: 11,
      serviceId: 101,
      addOnIds: [201],
      startsAt: today === 'UNSTARTED' ? after(now, 5) : after(now, -FLOW.indexOf(today) * MINUTES_IN_STATE),
      states: statesUntil(today, now),
      // The one that is ready to pay shows a full ticket.
      products: today === 'SERVICE-COMPLETE' ? [{ id: 140, quantity: 1 }] : [],
    },
    { salonId: 12, serviceId: 103, addOnIds: [203], startsAt: openingAfter(after(now, 3 * 60)) },
    // Highlights have a longer notice, which this one is within.
    { salonId: 12, serviceId: 112, startsAt: openingAfter(after(now, 27 * 60)) },
    {
      salonId: 13,
      serviceId: 102,
      startsAt: openingAfter(after(now, 9 * 24 * 60)),
      notes: 'Sensitive scalp',
    },
    {
      salonId: 11,
      serviceId: 101,
      addOnIds: [202],
      startsAt: ago(30),
      states: done,
      end: 'CHARGED',
      products: [{ id: 141, quantity: 2 }],
      tips: { colorist: 15, assistant: 5 },
    },
    { salonId: 12, serviceId: 104, startsAt: ago(52), end: 'CANCELLED', cancellationReason: 'I am sick' },
    { salonId: 11, serviceId: 103, startsAt: ago(80), end: 'NO-SHOW' },
  ];
  return rows.map((row, index) => newVisit({ ...row, id: customerId * 100 + index + 1 }, now));
}

export function createSalonFile({ name, membership }: Persona, customerId: number, now: Date): SalonFile {
  const today = TODAY[name];
  if (!today) return { visits: [], holds: {}, packages: [] };
  const expiresIn = (days: number) => new Date(dayText(dayAfter(salonDay(now), days)));
  return {
    favoriteSalon: membership && 'union-square',
    visits: createVisits(customerId, today, now),
    holds: {},
    packages: membership
      ? [
          {
            id: '1',
            name: 'Roots Package',
            expiresAt: expiresIn(90),
            remaining: 3,
            total: 5,
            status: 'active',
            includedServicesCodes: ['tss_roots_only'],
          },
          {
            id: '2',
            name: 'Gloss Package',
            expiresAt: expiresIn(-20),
            remaining: 1,
            total: 3,
            status: 'expired',
            includedServicesCodes: ['tss_gloss'],
          },
        ]
      : [],
  };
}

export function moveTo(visit: Visit, state: AppointmentState, now: Date) {
  visit.states.push({ state, since: now });
}

/** On to the next state; after the last one the visit is paid. */
export function advance(visit: Visit, now: Date) {
  const next = FLOW[FLOW.indexOf(visit.states.at(-1)!.state) + 1];
  if (next) moveTo(visit, next, now);
  else visit.end = 'CHARGED';
}
