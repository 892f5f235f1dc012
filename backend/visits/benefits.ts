import type { Account } from '../customers/accounts';
import { instantAt, NOON, salonDay } from '../salons/salonTime';
import { addOnTreatments, services } from '../salons/services';
import { cents, sumOf } from '../server/money';
import { applied, MEMBER_PRICES, PREPAID_PACKAGE } from '../shop/promotions';

import type { Visit } from './demo';
import { isRootsPerkDue } from './rootsPerk';

/**
 * What a customer has that makes a visit cheaper. It is settled when she books, so her ticket says what her quote did,
 * and anew when her memberships change.
 */
export interface Benefits {
  /** Dollars that her membership takes off the service and its add-ons. */
  memberSaving: number;
  /** Part of it is the roots service that a Pro member has once in a while. */
  isRootsPerk: boolean;
  /** What her membership takes off each dollar of products that she buys along. */
  productSaving: number;
  /** The package that pays for the service. Add-ons are not part of it. */
  prepaid?: { id: string; name: string; amount: number };
}

const ROOTS = 'tss_roots_only';
/** For members, of each dollar. Who has Pro+ pays the services' own member prices instead. */
const MEMBER_DISCOUNT = 0.1;

type Booked = Pick<Visit, 'serviceId' | 'addOnIds'>;

/** The service, once one is chosen, and its add-ons. */
export const partsOf = ({ serviceId, addOnIds }: Booked) => [
  ...services.filter(({ id }) => id === serviceId),
  ...addOnTreatments.filter(({ id }) => addOnIds.includes(id)),
];

type Priced = ReturnType<typeof partsOf>[number];

/** Perks rest during a pause, and end with the time that a canceled membership was paid for. */
const salonMembershipOn = ({ subscriptions }: Account, day: number) =>
  subscriptions.find(({ tier, status, pending, pauseStart, dormantUntil, next }) => {
    const isPaused = pauseStart && salonDay(new Date(pauseStart)) <= day && day <= salonDay(new Date(next));
    const end = pending === 'cancelation' ? next : dormantUntil;
    const isOver = end ? salonDay(new Date(end)) < day : status === 'canceled';
    return (tier === 'pro' || tier === 'proplus') && !isPaused && !isOver;
  });

const lastDayOf = (expiresAt: Date) => Number(expiresAt.toISOString().slice(0, 10).replaceAll('-', ''));

/** Of several, the one that runs out first. */
const packageFor = ({ salonFile }: Account, serviceCode: string, day: number) =>
  salonFile.packages
    .filter(({ status, expiresAt }) => status === 'active' && day <= lastDayOf(expiresAt))
    .sort((one, other) => one.expiresAt.getTime() - other.expiresAt.getTime())
    .find(({ includedServicesCodes }) => includedServicesCodes.includes(serviceCode));

/** No package is spent on what is free anyway. */
export function benefitsOn(account: Account, day: number, booked: Booked): Benefits {
  const service = services.find(({ id }) => id === booked.serviceId);
  const membership = salonMembershipOn(account, day);
  const tier = membership?.tier;
  const isRootsPerk =
    membership?.tier === 'pro' &&
    service?.code === ROOTS &&
    isRootsPerkDue(account, membership, instantAt(day, NOON));

  function savingOn(part: Priced) {
    if (tier === 'proplus') return part.price - (part.proPlusMemberPrice ?? part.price);
    if (tier !== 'pro') return 0;
    return part === service && isRootsPerk ? part.price : part.price * MEMBER_DISCOUNT;
  }
  const amount = service ? cents(service.price - savingOn(service)) : 0;
  const held = service && amount > 0 ? packageFor(account, service.code, day) : undefined;
  return {
    memberSaving: sumOf(partsOf(booked).map(savingOn)),
    isRootsPerk,
    productSaving: tier ? MEMBER_DISCOUNT : 0,
    prepaid: held && { id: held.id, name: held.name, amount },
  };
}

/** As lines of a quote or a ticket, which the customer can't take off. */
export const benefitLines = ({ memberSaving, productSaving, prepaid }: Benefits, productTotal = 0) =>
  [
    { ...MEMBER_PRICES, amount: cents(memberSaving + productSaving * productTotal) },
    { ...PREPAID_PACKAGE, displayName: prepaid?.name ?? '', amount: prepaid?.amount ?? 0 },
  ]
    .filter(({ amount }) => amount > 0)
    .map((benefit) => ({ ...applied(benefit, benefit.amount), code: null, can_remove: 0 }));

function countOnPackage({ salonFile }: Account, { benefits }: Visit, change: 1 | -1) {
  const held = salonFile.packages.find(({ id }) => id === benefits?.prepaid?.id);
  if (!held) return;
  held.remaining += change;
  held.status = held.remaining > 0 ? 'active' : 'consumed';
}

/** A booked visit holds one service of its package, which goes back when the visit is called off or settled anew. */
export function settle(account: Account, visit: Visit) {
  countOnPackage(account, visit, 1);
  visit.benefits = undefined;
  visit.benefits = benefitsOn(account, salonDay(visit.startsAt), visit);
  countOnPackage(account, visit, -1);
}

/** For a membership that begins, rests or ends: what is booked already follows it. */
export const settleOpenVisits = (account: Account) =>
  account.salonFile.visits.filter(({ end }) => !end).forEach((visit) => settle(account, visit));

export function callOff(account: Account, visit: Visit) {
  visit.end = 'CANCELLED';
  countOnPackage(account, visit, 1);
}

/** The demo's visits were booked like any other. Its packages count them among the used already. */
export function settleDemoVisits(account: Account) {
  for (const visit of account.salonFile.visits) {
    visit.benefits = benefitsOn(account, salonDay(visit.startsAt), visit);
  }
}
