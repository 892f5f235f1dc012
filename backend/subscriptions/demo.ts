import type { Persona } from '../customers/persona';
import { memberships } from '../memberships/tiers';
import type { Tier } from '../memberships/tiers';
import { noonIn } from '../server/days';

export interface SubscriptionLine {
  code: string;
  qty: number;
  /** Was added to what the subscription is for. */
  isAttachment: boolean;
  /** Comes with every shipment, not only the next one. */
  attachedToSubscription: boolean;
}

/** An auto-delivery or a membership. Prices and names come from the catalogue when it is asked for. */
export interface Subscription {
  id: number;
  lines: SubscriptionLine[];
  /** In weeks. */
  frequency: number;
  status: 'active' | 'canceled' | 'cc_declined';
  startedAt: string;
  next: string;
  canceledAt?: string;
  paymentProfileId: number;
  addressId: number;
  promotions: number[];
  useCredits: boolean;
  /** For memberships only. */
  tier?: Tier;
  /** What happens to the membership on its next billing date. */
  pending?: 'cancelation' | 'downgrade' | 'pause';
  /** When a pause begins or began. It ends with the next billing date. */
  pauseStart?: string;
  noPauseUntil?: string;
  /** Until when the perks of a cancelled membership last. */
  dormantUntil?: string;
  /** A salon membership from before they got a record of their own. */
  isOlderForm?: boolean;
  locationId?: number;
}

interface Holding extends Pick<Subscription, 'frequency' | 'tier' | 'pending'> {
  codes: string[];
  isCanceled?: true;
  /** Which of the customer's payment methods pays. */
  paidBy?: number;
  nextInDays?: number;
}

const COLOR: Holding = { codes: ['chestnut-brown-5n', 'gloss-caramel'], frequency: 6 };
const HOLDINGS: Record<string, Holding[]> = {
  subscriber: [COLOR, { codes: ['silk-mask'], frequency: 8, isCanceled: true }],
  applepay: [COLOR],
  wallet: [COLOR, { codes: ['cool-mask'], frequency: 8, nextInDays: 30 }],
  regular: [
    {
      codes: [
        'umber-brown-4n',
        'extra-tube',
        'gloss-cocoa',
        'silk-mask',
        'vantrix-serum',
        'detangling-brush',
        'color-instructions',
      ],
      frequency: 6,
      nextInDays: 9,
    },
    { codes: ['glintly-copper'], frequency: 4, nextInDays: 20 },
    { codes: ['cool-mask'], frequency: 8, nextInDays: 33, paidBy: 1 },
  ],
  trouble: [
    { codes: ['rosewood-5r'], frequency: 6, nextInDays: 4 },
    { codes: ['cool-mask'], frequency: 8, paidBy: 1 },
  ],
};

export function createSubscriptions(persona: Persona, customerId: number, now: Date): Subscription[] {
  const { membership: tier, pending } = persona;
  const membership: Holding[] = tier
    ? [
        {
          tier,
          pending,
          codes: [...(tier === 'colorplus' ? ['umber-brown-4n'] : []), memberships[tier].code],
          nextInDays: pending === 'pause' ? 16 + 28 : undefined,
          frequency: tier === 'plus' || tier === 'colorplus' ? 52 : 4,
        },
      ]
    : [];
  return [...(HOLDINGS[persona.name] ?? []), ...membership].map((holding, index) => ({
    id: customerId * 10 + index,
    lines: holding.codes.map((code, place) => ({
      code,
      qty: 1,
      isAttachment: place > 0,
      attachedToSubscription: true,
    })),
    frequency: holding.frequency,
    status: holding.isCanceled ? 'canceled' : 'active',
    startedAt: noonIn(-200, now),
    next: noonIn(holding.nextInDays ?? (holding.frequency === 52 ? 165 : 16), now),
    canceledAt: holding.isCanceled && noonIn(-30, now),
    paymentProfileId: customerId * 10 + (holding.paidBy ?? 0),
    addressId: customerId * 10,
    promotions: [],
    useCredits: false,
    tier: holding.tier,
    pending: holding.pending,
    pauseStart: holding.pending === 'pause' ? noonIn(16, now) : undefined,
    locationId: tier === 'pro' || tier === 'proplus' ? 11 : undefined,
  }));
}
