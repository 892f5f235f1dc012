import type { Account } from '../customers/accounts';
import type { Persona } from '../customers/persona';
import { after } from '../salons/salonTime';

import type { Visit } from './demo';
import { newVisit, statesUntil } from './demo';

const DAY_MINUTES = 24 * 60;

/** Their ids count on from the customer's, in this order. */
function giveVisits(
  { profile, salonFile }: Account,
  now: Date,
  rows: (Partial<Visit> & { inMinutes: number })[],
) {
  salonFile.visits = rows.map(({ inMinutes, ...row }, index) =>
    newVisit(
      {
        id: profile.id * 100 + index + 1,
        salonId: 11,
        serviceId: 101,
        startsAt: after(now, inMinutes),
        ...row,
      },
      now,
    ),
  );
}

export const visitPersonas: Persona[] = [
  {
    id: 1240,
    name: 'visitor',
    firstName: 'Vivian',
    lastName: 'Moss',
    about:
      'salon visits that can’t be checked in to, and some with a paused timer or with gaps in their records',
    prepare(account, now) {
      const processing = () => statesUntil('PROCESSING', now);
      giveVisits(account, now, [
        { inMinutes: 45 },
        { inMinutes: 120, serviceId: 104 },
        { inMinutes: 60, salonId: 12 },
        { inMinutes: -45, salonId: 13 },
        { inMinutes: -40, states: processing(), lacks: 'colorist' },
        { inMinutes: -40, states: processing(), timer: { secondsLeft: 754, at: now, isPaused: true } },
        { inMinutes: 40 * DAY_MINUTES, lacks: 'service' },
        {
          inMinutes: -20 * DAY_MINUTES,
          states: statesUntil('SERVICE-COMPLETE', now),
          end: 'CHARGED',
          lacks: 'photo after',
        },
      ]);
    },
  },
  {
    id: 1250,
    name: 'payer',
    firstName: 'Petra',
    lastName: 'Vale',
    about:
      'no address, and salon tickets to pay: with an auto-delivery, with messages, and one open at the desk',
    prepare(account, now) {
      const done = () => statesUntil('SERVICE-COMPLETE', now);
      account.addresses = [];
      account.orders = [];
      giveVisits(account, now, [
        { inMinutes: -60, states: done(), products: [{ id: 140, quantity: 1, isSubscription: true }] },
        {
          inMinutes: -60,
          states: done(),
          notices: ['<b>Thank you for visiting us!</b>', 'Tips go to your colorist and assistant in full.'],
        },
        { inMinutes: -60, states: statesUntil('POST-PROCESSING', now), isInCheckout: true },
      ]);
    },
  },
];
