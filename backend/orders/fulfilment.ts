import type { Account } from '../customers/accounts';
import type { Tier } from '../memberships/tiers';
import { tierOf } from '../memberships/tiers';
import { product } from '../products/catalogue';
import { salonsAt } from '../salons/demo';
import { noonIn } from '../server/days';
import type { BagEntry } from '../shop/demoBags';
import type { Subscription } from '../subscriptions/demo';
import { settleOpenVisits } from '../visits/benefits';

import type { OrderChoices } from './checkout';

const PACKAGES: Record<string, { total: number; includedServicesCodes: string[] }> = {
  'roots-package': { total: 5, includedServicesCodes: ['tss_roots_only'] },
  'gloss-package': { total: 3, includedServicesCodes: ['tss_gloss'] },
};
/** Cards name the day without its year, so it lies within one. */
const PACKAGE_DAYS = 180;
const FIRST_SALON = 11;

/** Whether a line begins something that is paid again and again. */
export const startsSubscription = ({ frequency, refillOf }: BagEntry) => frequency > 0 && !refillOf;

/** Begins the auto-deliveries, memberships and packages of paid lines. Gives the id of each line's subscription. */
export function fulfil(account: Account, lines: BagEntry[], choices: OrderChoices, now: Date) {
  const subscriptionIds = new Map<BagEntry, number>();
  for (const line of lines) {
    if (startsSubscription(line)) subscriptionIds.set(line, subscribe(account, line, choices, now).id);
    if (Object.hasOwn(PACKAGES, line.code)) addPackage(account, line, now);
  }
  for (const subscription of account.subscriptions) {
    if (lines.some(({ refillOf }) => refillOf === subscription.id)) noteShipment(subscription, now);
  }
  return subscriptionIds;
}

function subscribe(account: Account, line: BagEntry, { payment, address }: OrderChoices, now: Date) {
  const { code, qty, frequency } = line;
  const subscription: Subscription = {
    id: Math.max(account.profile.id * 10 - 1, ...account.subscriptions.map(({ id }) => id)) + 1,
    lines: [{ code, qty, isAttachment: false, attachedToSubscription: true }],
    frequency,
    status: 'active',
    startedAt: noonIn(0, now),
    next: noonIn(frequency * 7, now),
    paymentProfileId: payment?.paymentProfileId ?? 0,
    addressId: (address ?? account.addresses.find((one) => one.is_default_shipping))?.id ?? 0,
    promotions: [],
    useCredits: false,
  };
  const tier = tierOf(code);
  if (tier) join(account, { ...subscription, tier, locationId: line.locationId }, now);
  else account.subscriptions.push(subscription);
  return subscription;
}

/** Of Pro and PRO+ a customer holds one, and of the other memberships one each. */
function join(account: Account, membership: Subscription & { tier: Tier }, now: Date) {
  const { tier } = membership;
  const isForSalons = tier === 'pro' || tier === 'proplus';
  const replaced: (Tier | undefined)[] = isForSalons ? ['pro', 'proplus'] : [tier];
  const former = account.subscriptions.find((one) => replaced.includes(one.tier));
  const favorite = salonsAt(now).find(({ code }) => code === account.salonFile.favoriteSalon);
  const locationId = membership.locationId ?? former?.locationId ?? favorite?._id ?? FIRST_SALON;

  account.subscriptions = [
    ...account.subscriptions.filter((one) => !replaced.includes(one.tier)),
    {
      ...membership,
      lines: tier === 'colorplus' ? withShade(membership.lines) : membership.lines,
      isOlderForm: former?.isOlderForm,
      locationId: isForSalons ? locationId : undefined,
    },
  ];
  if (tier === 'plus') account.profile.isPlenivoPlus = true;
  if (isForSalons) {
    account.profile.isPlenivoPro = tier === 'pro';
    account.profile.isPlenivoProPlus = tier === 'proplus';
    settleOpenVisits(account);
  }
}

/** Color+ ships a kit, which is its main line. She can change the shade afterwards. */
const withShade = (lines: Subscription['lines']) => [
  { code: 'umber-brown-4n', qty: 1, isAttachment: false, attachedToSubscription: true },
  ...lines.map((line) => ({ ...line, isAttachment: true })),
];

function addPackage({ salonFile: { packages } }: Account, { code, qty }: BagEntry, now: Date) {
  const { total, includedServicesCodes } = PACKAGES[code]!;
  packages.unshift({
    id: String(packages.length + 1),
    name: product(code).name,
    expiresAt: new Date(noonIn(PACKAGE_DAYS, now)),
    remaining: total * qty,
    total: total * qty,
    status: 'active',
    includedServicesCodes,
  });
}

/** The next shipment has gone out early, with what was to come only once. The one after it keeps its day. */
function noteShipment(subscription: Subscription, now: Date) {
  const due = new Date(Math.max(now.getTime(), new Date(subscription.next).getTime()));
  subscription.next = noonIn(subscription.frequency * 7, due);
  subscription.lines = subscription.lines.filter((line) => line.attachedToSubscription);
}
