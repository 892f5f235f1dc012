/*
 * Defines demo customers in various membership states, each with a prepare step that adjusts an
 * account after it has been set up. Most steps overwrite fields of the first subscription, so they
 * rely on the persona's membership being there already. Dates are counted from the given now,
 * which keeps a state such as "paused" true whenever the demo starts.
 */
import type { Account } from '../customers/accounts';
import type { Persona } from '../customers/persona';
import { noonIn } from '../server/days';
import type { Subscription } from '../subscriptions/demo';

/**
 * Takes a function rather than a plain object because the dates depend on now. Only the named
 * fields are overwritten; everything else, such as the next billing date, stays as it was.
 */
const withMembership = (changes: (now: Date) => Partial<Subscription>) => (account: Account, now: Date) =>
  void Object.assign(account.subscriptions[0]!, changes(now));

/**
 * The mark outlives a change of tier, since join in fulfilment copies it from the former
 * membership to the new one.
 */
const ofOlderForm = withMembership(() => ({ isOlderForm: true }));
/**
 * Without dormantUntil the membership counts as inactive at once. Personas whose perks still last
 * add that date themselves.
 */
const canceled = (now: Date) => ({ status: 'canceled' as const, canceledAt: noonIn(-12, now) });

function paidByApplePay({ paymentMethods, subscriptions, profile }: Account) {
  // Derived from the profile, so it is the same on every start: profile 1271 gets 12711.
  const paymentProfileId = profile.id * 10 + 1;
  paymentMethods.push({
    paymentProfileId,
    paymentGateway: 'apple pay',
    displayName: 'Apple Pay',
    is_default: false,
  });
  // The new method isn't the default, so this link is what makes the membership bill to it.
  subscriptions[0]!.paymentProfileId = paymentProfileId;
}

export const membershipPersonas: Persona[] = [
  {
    id: 1270,
    name: 'returning',
    firstName: 'Rita',
    lastName: 'Cole',
    about: 'has ordered before, and is offered Plus with her next color kit',
    // She has no membership to adjust, so the step changes her profile instead.
    prepare: ({ profile }) => void (profile.visitorType = 'Return Buyer'),
  },
  {
    id: 1271,
    name: 'appleproplus',
    firstName: 'Alma',
    lastName: 'Reyes',
    about: 'Pro+ member who pays by Apple Pay',
    membership: 'proplus',
    prepare: paidByApplePay,
  },
  {
    id: 1272,
    name: 'paused',
    firstName: 'Pia',
    lastName: 'Lund',
    about: 'Pro+ member in the middle of her pause',
    membership: 'proplus',
    prepare: withMembership((now) => ({ pending: 'pause', pauseStart: noonIn(-12, now) })),
  },
  {
    id: 1273,
    name: 'rested',
    firstName: 'Rosa',
    lastName: 'Kim',
    about: 'Pro+ member who may not pause again yet',
    membership: 'proplus',
    prepare: withMembership((now) => ({ noPauseUntil: noonIn(200, now) })),
  },
  {
    id: 1274,
    name: 'exproplus',
    firstName: 'Edith',
    lastName: 'Marsh',
    about: 'has cancelled Pro+, whose perks still last',
    membership: 'proplus',
    prepare: withMembership((now) => ({ ...canceled(now), dormantUntil: noonIn(16, now) })),
  },
  {
    id: 1280,
    name: 'oldpro',
    firstName: 'Opal',
    lastName: 'Grant',
    about: 'Pro member of the first hour, with the older dashboard',
    membership: 'pro',
    prepare: ofOlderForm,
  },
  {
    id: 1281,
    name: 'oldproplus',
    firstName: 'Odile',
    lastName: 'Faure',
    about: 'the same with Pro+',
    membership: 'proplus',
    prepare: ofOlderForm,
  },
  {
    id: 1282,
    name: 'applecolorplus',
    firstName: 'Anya',
    lastName: 'Wolfe',
    about: 'Color+ member who pays by Apple Pay',
    membership: 'colorplus',
    prepare: paidByApplePay,
  },
  {
    id: 1283,
    name: 'excolorplus',
    firstName: 'Cora',
    lastName: 'Diaz',
    about: 'has cancelled Color+',
    membership: 'colorplus',
    prepare: withMembership(canceled),
  },
  {
    id: 1284,
    name: 'explus',
    firstName: 'Elsa',
    lastName: 'Boyd',
    about: 'has cancelled Plus',
    membership: 'plus',
    prepare: withMembership(canceled),
  },
  {
    id: 1285,
    name: 'expro',
    firstName: 'Erin',
    lastName: 'Pratt',
    about: 'has cancelled Pro, with a roots service left to use',
    membership: 'pro',
    prepare: withMembership((now) => ({
      ...canceled(now),
      isOlderForm: true,
      dormantUntil: noonIn(45, now),
    })),
  },
];
