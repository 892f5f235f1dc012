/*
 * Creates the accounts of the demo world: a guest first, then one for each persona. All of them go
 * through createAccount, which derives the id from an index and hands persona, id and time to the
 * makers of addresses, orders, subscriptions and the rest. Guests and new sign-ups start from the
 * empty persona NOBODY and then have some fields replaced. The world's clock is read once for a
 * whole batch, so the data of its accounts fits together.
 */
import type { UserData } from '@/data/records/customer';

import type { World } from '../world';

import { createAddresses } from './addresses';
import type { AddressEntry } from './addresses';
import type { BagContent } from './bag';
import { createBag } from './bag';
import type { Tier } from './memberships';
import { createNotifications } from './messages';
import { createOrders } from './orders';
import type { PlacedOrder } from './orders';
import { createPaymentMethods } from './paymentMethods';
import type { PaymentMethod } from './paymentMethods';
import { doneQuiz, isQuizDone } from './quiz';
import { createSubscriptions } from './subscriptions';
import type { Subscription } from './subscriptions';
import type { SalonFile } from './visits';
import { createSalonFile } from './visits';

/** Everything that the back end keeps of one person. */
export interface Account {
  /**
   * The demo password, unless the account comes from createNewAccount, which puts in the chosen
   * one.
   */
  password: string;
  /**
   * Set here to omni with a membership, directOnly without one, and guest for the guest.
   */
  omniType: string;
  isDisabled: boolean;
  /** Quiz answers as saved, by history id. */
  quizHistories: Map<number, Record<string, unknown>>;
  /**
   * Partial, because the guest's quizAnswers is an empty object without even a customerId.
   */
  profile: Omit<UserData, 'quizAnswers'> & { quizAnswers: Partial<UserData['quizAnswers']> };
  /** By type: the shop's own is "active", booking has one for memberships. */
  bags: Record<string, BagContent>;
  /** Dollars earned by purchases. */
  credits: number;
  salonFile: SalonFile;
  /** Subscriptions are paid from the credits first. */
  renewsWithCredits: boolean;
  addresses: AddressEntry[];
  paymentMethods: PaymentMethod[];
  subscriptions: Subscription[];
  /** Newest first. */
  orders: PlacedOrder[];
  notifications: ReturnType<typeof createNotifications>;
}

export const DEMO_PASSWORD = 'hair-color-1';
const DOMAIN = 'velmora.example';

export interface Persona {
  name: string;
  firstName: string;
  lastName: string;
  /** What `npm start` says of them. */
  about: string;
  /**
   * Decides omniType, the starting credits (25 with a membership, 0 without) and the flags in the
   * profile. A colorplus member gets the credits and omni, but none of the three flags is true for
   * her.
   */
  membership?: Tier;
  /** What happens to the membership on its next billing date. */
  pending?: Subscription['pending'];
  isDisabled?: boolean;
}

/**
 * The position in this list makes the id: plus, at index 1, gets 1002. Add new personas at the
 * end, because one in the middle would shift the ids of all that follow.
 */
export const personas: Persona[] = [
  { name: 'new', firstName: 'Nora', lastName: 'Newman', about: 'just signed up, everything empty' },
  { name: 'plus', firstName: 'Paula', lastName: 'Lane', about: 'Plus member', membership: 'plus' },
  { name: 'pro', firstName: 'Priya', lastName: 'Rao', about: 'Pro member', membership: 'pro' },
  {
    name: 'proplus',
    firstName: 'Olivia',
    lastName: 'Stern',
    about: 'Dor Oziz member',
    membership: 'proplus',
  },
  {
    name: 'colorplus',
    firstName: 'Carmen',
    lastName: 'Ortiz',
    about: 'Rezev Oroz member',
    membership: 'colorplus',
  },
  {
    name: 'subscriber',
    firstName: 'Sophie',
    lastName: 'Bell',
    about: 'colour kit on auto-delivery, paid by card',
  },
  { name: 'applepay', firstName: 'Ada', lastName: 'Park', about: 'the same, paid by Apple Pay' },
  { name: 'trouble', firstName: 'Tess', lastName: 'Moore', about: 'a declined card pays her subscriptions' },
  {
    name: 'leaving',
    firstName: 'Lena',
    lastName: 'Voss',
    about: 'Pro member who has cancelled',
    membership: 'pro',
    pending: 'cancelation',
  },
  {
    name: 'switching',
    firstName: 'Sara',
    lastName: 'Quinn',
    about: 'Dor Oziz member who is switching to Pro',
    membership: 'proplus',
    pending: 'downgrade',
  },
  {
    name: 'pausing',
    firstName: 'Petra',
    lastName: 'Hill',
    about: 'Dor Oziz member about to pause',
    membership: 'proplus',
    pending: 'pause',
  },
  {
    name: 'disabled',
    firstName: 'Dana',
    lastName: 'Shaw',
    about: 'may not sign in any more',
    isDisabled: true,
  },
];

export const emailOf = ({ name }: Persona) => `${name}@${DOMAIN}`;

export function createAccounts(world: World): Account[] {
  // One reading for everybody, so that no two accounts are built around different moments.
  const now = world.now();
  return [createGuest(now), ...personas.map((persona, index) => createAccount(persona, index, now))];
}

/**
 * Has no membership, so an account made from it starts with directOnly, no credits and an
 * unanswered quiz.
 */
const NOBODY: Persona = { name: '', firstName: '', lastName: '', about: '' };

/** Of somebody who just signed up. */
export function createNewAccount(
  world: World,
  { email, password, phone }: { email: string; password: string; phone?: string },
): Account {
  // The index is the number of accounts in the world. With just the guest and the 12 personas
  // there, that is 13, and the id becomes 1014. Adding the account to the world is left to the
  // caller, and until then another call would get the same id.
  const account = createAccount(NOBODY, world.accounts.length, world.now());
  // Replaces the email that createAccount made from the empty name; without a phone number
  // phoneMobile is undefined.
  return { ...account, password, profile: { ...account.profile, email, phoneMobile: phone } };
}

function createGuest(now: Date): Account {
  const account = createAccount(NOBODY, 0, now);
  // Clears the email, which would otherwise be just the domain part, and the quiz record, which
  // would otherwise name her as its customer.
  return { ...account, omniType: 'guest', profile: { ...account.profile, email: '', quizAnswers: {} } };
}

function createAccount(persona: Persona, index: number, now: Date): Account {
  const id = 1001 + index;
  // Only the persona plus starts with a finished quiz; isQuizComplete below is computed from these
  // answers, not set by hand.
  const answers = persona.name === 'plus' ? doneQuiz : {};
  // Made before the rest because the orders are given the same list that the account keeps.
  const addresses = createAddresses(persona, id);
  // Fixed, unlike the data built from now, so the quiz record looks the same at every start.
  const firstContact = new Date('2024-03-07T12:00:00Z');
  return {
    password: DEMO_PASSWORD,
    omniType: persona.membership ? 'omni' : 'directOnly',
    isDisabled: Boolean(persona.isDisabled),
    quizHistories: new Map(),
    bags: { active: createBag(persona) },
    credits: persona.membership ? 25 : 0,
    salonFile: createSalonFile(persona, id, now),
    renewsWithCredits: false,
    addresses,
    paymentMethods: createPaymentMethods(persona, id, now),
    subscriptions: createSubscriptions(persona, id, now),
    orders: createOrders(persona, id, addresses, now),
    notifications: createNotifications(persona, now),
    profile: {
      id,
      email: emailOf(persona),
      firstName: persona.firstName,
      lastName: persona.lastName,
      backies: [],
      isPlenivoPlus: persona.membership === 'plus',
      isPlenivoPro: persona.membership === 'pro',
      isPlenivoProPlus: persona.membership === 'proplus',
      isQuizComplete: isQuizDone(answers),
      quizAnswers: {
        customerId: id,
        answers,
        created_at: firstContact,
        created_by: 'app',
        updated_at: firstContact,
        updated_by: 'app',
      },
    },
  };
}
