import { dashboardPersonas } from '../dashboard/personas';
import { membershipPersonas } from '../memberships/personas';
import { orderPersonas } from '../orders/personas';
import { paymentPersonas } from '../payments/personas';
import { shopPersonas } from '../shop/personas';
import { subscriptionPersonas } from '../subscriptions/personas';
import { visitPersonas } from '../visits/personas';

import type { Persona } from './persona';
import { storyPersonas } from './storyPersonas';

/** Every demo customer. Those who show one area's special cases lie in that area's `personas.ts`. */
// prettier-ignore
export const personas: Persona[] = [
  ...storyPersonas,
  ...dashboardPersonas,
  ...shopPersonas,
  ...membershipPersonas,
  ...paymentPersonas,
  ...orderPersonas,
  ...visitPersonas,
  ...subscriptionPersonas,
];
