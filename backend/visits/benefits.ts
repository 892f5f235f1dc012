import type { Account } from '../customers/accounts';
import { salonDay } from '../salons/salonTime';
import { addOnTreatments, services } from '../salons/services';
import { sumOf } from '../server/money';
import { applied, MEMBER_PRICES, PREPAID_PACKAGE } from '../shop/promotions';

import type { Visit } from './demo';

/** What a customer has that makes a visit cheaper. It is settled when she books, so her ticket says what her quote did. */
export interface Benefits {
  /** Dollars that her membership takes off. */
  memberSaving: number;
  /** The package that pays for the service. Add-ons are not part of it. */
  prepaid?: { id: string; name: string; amount: number };
}

type Booked = Pick<Visit, 'serviceId' | 'addOnIds'>;

/** The service, once one is chosen, and its add-ons. */
export const partsOf = ({ serviceId, addOnIds }: Booked) => [
  ...services.filter(({ id }) => id === serviceId),
  ...addOnTreatments.filter(({ id }) => addOnIds.includes(id)),
];

type Priced = ReturnType<typeof partsOf>[number];

/** Perks rest during a pause, and end with the time that a canceled membership was paid for. */
function hasPerksOn({ profile, subscriptions }: Account, day: number) {
  const { pauseStart, dormantUntil, next = '' } = subscriptions.find(({ tier }) => tier === 'proplus') ?? {};
  const isPaused = pauseStart && salonDay(new Date(pauseStart)) <= day && day <= salonDay(new Date(next));
  const isOver = dormantUntil && salonDay(new Date(dormantUntil)) < day;
  return profile.isPlenivoProPlus && !isPaused && !isOver;
}

const lastDayOf = (expiresAt: Date) => Number(expiresAt.toISOString().slice(0, 10).replaceAll('-', ''));

/** Of several, the one that runs out first. */
const packageFor = ({ salonFile }: Account, serviceCode: string, day: number) =>
  salonFile.packages
    .filter(({ status, expiresAt }) => status === 'active' && day <= lastDayOf(expiresAt))
    .sort((one, other) => one.expiresAt.getTime() - other.expiresAt.getTime())
    .find(({ includedServicesCodes }) => includedServicesCodes.includes(serviceCode));

/** Who joins with her booking has the members' prices at once. No package is spent on what is free anyway. */
export function benefitsOn(account: Account, day: number, booked: Booked, isJoining = false): Benefits {
  const isMember = isJoining || hasPerksOn(account, day);
  const savingOn = ({ price, proPlusMemberPrice }: Priced) =>
    isMember ? price - (proPlusMemberPrice ?? price) : 0;
  const memberSaving = sumOf(partsOf(booked).map(savingOn));

  const service = services.find(({ id }) => id === booked.serviceId);
  const amount = service ? service.price - savingOn(service) : 0;
  const held = service && amount > 0 ? packageFor(account, service.code, day) : undefined;
  return { memberSaving, prepaid: held && { id: held.id, name: held.name, amount } };
}

/** As lines of a quote or a ticket, which the customer can't take off. */
export const benefitLines = ({ memberSaving, prepaid }: Benefits, serviceTotal: number) =>
  [
    { ...MEMBER_PRICES, amount: memberSaving },
    { ...PREPAID_PACKAGE, displayName: prepaid?.name ?? '', amount: prepaid?.amount ?? 0 },
  ]
    .filter(({ amount }) => amount > 0)
    .map((benefit) => ({ ...applied(benefit, serviceTotal), code: null, can_remove: 0 }));

function countOnPackage({ salonFile }: Account, { benefits }: Visit, change: 1 | -1) {
  const held = salonFile.packages.find(({ id }) => id === benefits?.prepaid?.id);
  if (!held) return;
  held.remaining += change;
  held.status = held.remaining > 0 ? 'active' : 'consumed';
}

/** A booked visit holds one service of its package, which goes back when the visit is called off. */
export const takeFromPackage = (account: Account, visit: Visit) => countOnPackage(account, visit, -1);

export function callOff(account: Account, visit: Visit) {
  visit.end = 'CANCELLED';
  countOnPackage(account, visit, 1);
}

/** The demo's open visits were booked like any other. Its packages count them among the used already. */
export function settleDemoVisits(account: Account) {
  for (const visit of account.salonFile.visits) {
    if (!visit.end) visit.benefits ??= benefitsOn(account, salonDay(visit.startsAt), visit);
  }
}
