import type { Tier } from '../memberships/tiers';
import type { Subscription } from '../subscriptions/demo';

import type { Account } from './accounts';

export const DEMO_PASSWORD = 'hair-color-1';
const DOMAIN = 'velmora.example';

export interface Persona {
  /** From 1001 to 1399. The ids of all that she owns are made from it. */
  id: number;
  /** Her address is made from it. */
  name: string;
  firstName: string;
  lastName: string;
  /** What there is to see with her, in a customer's words. */
  about: string;
  membership?: Tier;
  /** What happens to the membership on its next billing date. */
  pending?: Subscription['pending'];
  isDisabled?: boolean;
  /** Gives her account, which starts with two addresses, a card and four orders, what is special to her. */
  prepare?: (account: Account, now: Date) => void;
}

export const emailOf = ({ name }: Persona) => `${name}@${DOMAIN}`;
