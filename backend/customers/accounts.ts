import type { SavedQuizAnswers } from '@/data/api/operations/quiz';
import type { UserData } from '@/data/records/customer';

import { createAddresses } from '../addresses/demo';
import type { AddressEntry } from '../addresses/demo';
import { createOrders } from '../orders/demo';
import type { PlacedOrder } from '../orders/demo';
import { createPaymentMethods } from '../payments/demo';
import type { PaymentMethod } from '../payments/demo';
import { doneQuiz, isQuizDone } from '../quiz/demo';
import type { World } from '../server/world';
import type { Message } from '../settings/messages';
import { createNotifications } from '../settings/messages';
import { createBag } from '../shop/demoBags';
import type { BagContent } from '../shop/demoBags';
import { createSubscriptions } from '../subscriptions/demo';
import type { Subscription } from '../subscriptions/demo';
import { settleDemoVisits } from '../visits/benefits';
import type { SalonFile } from '../visits/demo';
import { createSalonFile } from '../visits/demo';

import { DEMO_PASSWORD, emailOf } from './persona';
import type { Persona } from './persona';
import { personas } from './personas';

/** Everything that the back end keeps of one person. */
export interface Account {
  password: string;
  omniType: string;
  isDisabled: boolean;
  /** Quiz answers as saved, by history id. */
  quizHistories: Map<number, Record<string, unknown>>;
  profile: Omit<UserData, 'quizAnswers'> & {
    quizAnswers: SavedQuizAnswers;
    visitorType?: string;
  };
  /** By type: the shop's own is "active", booking has one for memberships. */
  bags: Record<string, BagContent>;
  /** Dollars earned by purchases, as far as they aren't spent. */
  credits: number;
  /** All that she ever earned. */
  creditsEarned: number;
  /** Dollars spent since her last reward. */
  rewardSpend: number;
  /** Of a Plus member, once she has asked for it. */
  freeGift?: 'offered' | 'taken';
  salonFile: SalonFile;
  /** Subscriptions are paid from the credits first. */
  renewsWithCredits: boolean;
  addresses: AddressEntry[];
  paymentMethods: PaymentMethod[];
  subscriptions: Subscription[];
  /** Newest first. */
  orders: PlacedOrder[];
  notifications: Message[];
  /** What the button of her referral page says, where that isn't the app's own text. */
  shareTitle?: string;
}

export function createAccounts(world: World): Account[] {
  const now = world.now();
  return [createGuest(now), ...personas.map((persona) => createAccount(persona, now))];
}

/** Beyond the ids of the demo customers. Who signs up gets the next one. */
const GUEST_ID = 5000;
const NOBODY: Persona = { id: GUEST_ID, name: '', firstName: '', lastName: '', about: '' };

/** Of somebody who just signed up. */
export function createNewAccount(
  world: World,
  { email, password, phone }: { email: string; password: string; phone?: string },
): Account {
  const id = Math.max(...world.accounts.map(({ profile }) => profile.id)) + 1;
  const account = createAccount({ ...NOBODY, id }, world.now());
  return { ...account, password, profile: { ...account.profile, email, phoneMobile: phone } };
}

function createGuest(now: Date): Account {
  const account = createAccount(NOBODY, now);
  return { ...account, omniType: 'guest', profile: { ...account.profile, email: '', quizAnswers: {} } };
}

function createAccount(persona: Persona, now: Date): Account {
  const { id } = persona;
  const answers = persona.name === 'plus' ? doneQuiz : {};
  const addresses = createAddresses(persona, id);
  const firstContact = new Date('2024-03-07T12:00:00Z');
  const account: Account = {
    password: DEMO_PASSWORD,
    omniType: persona.membership ? 'omni' : 'directOnly',
    isDisabled: Boolean(persona.isDisabled),
    quizHistories: new Map(),
    bags: { active: createBag(persona) },
    credits: persona.membership ? 25 : 0,
    creditsEarned: 45,
    rewardSpend: persona.name && persona.name !== 'new' ? 62.5 : 0,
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
  persona.prepare?.(account, now);
  settleDemoVisits(account);
  return account;
}
