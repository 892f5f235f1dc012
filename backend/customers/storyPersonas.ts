/*
 * Lists the main demo customers as data from which createAccount builds their accounts. The name
 * does more than label: it forms the email address, "plus" gets a finished quiz and "new" starts
 * without reward spending. "new" has to stay first, because the customer cases take their address
 * from the first entry. prepare runs once the account is complete but before its visits are
 * settled, so a visit added there is settled too.
 */
import { addPastVisit, addPriceMessage, addUsedUpPackage } from '../dashboard/personas';

import type { Persona } from './persona';

/** The customers who tell the story of the app: `npm start` prints these. */
export const storyPersonas: Persona[] = [
  {
    id: 1001,
    name: 'new',
    firstName: 'Nora',
    lastName: 'Newman',
    about: 'just signed up, everything empty',
    prepare: addPriceMessage,
  },
  {
    id: 1002,
    name: 'plus',
    firstName: 'Paula',
    lastName: 'Lane',
    about: 'Plus member',
    membership: 'plus',
    // createAccount sets no phone, so it is added here, in the form that phoneFrom produces: +1
    // and ten digits.
    prepare({ profile }) {
      profile.phoneMobile = '+12125550187';
    },
  },
  {
    id: 1003,
    name: 'pro',
    firstName: 'Priya',
    lastName: 'Rao',
    about: 'Pro member',
    membership: 'pro',
  },
  {
    id: 1004,
    name: 'proplus',
    firstName: 'Olivia',
    lastName: 'Stern',
    about: 'Pro+ member',
    prepare: addUsedUpPackage,
    membership: 'proplus',
  },
  {
    id: 1005,
    name: 'colorplus',
    firstName: 'Carmen',
    lastName: 'Ortiz',
    about: 'Color+ member',
    membership: 'colorplus',
  },
  {
    id: 1006,
    name: 'subscriber',
    firstName: 'Sophie',
    lastName: 'Bell',
    about: 'colour kit on auto-delivery, paid by card',
  },
  { id: 1007, name: 'applepay', firstName: 'Ada', lastName: 'Park', about: 'the same, paid by Apple Pay' },
  {
    id: 1008,
    name: 'trouble',
    firstName: 'Tess',
    lastName: 'Moore',
    about: 'a declined card pays her subscriptions',
  },
  {
    id: 1009,
    name: 'leaving',
    firstName: 'Lena',
    lastName: 'Voss',
    about: 'Pro member who has cancelled',
    membership: 'pro',
    pending: 'cancelation',
    // A persona has room for one prepare function, so two additions need a wrapper. Both change
    // the account in place, and only the visit is given the current time.
    prepare(account, now) {
      addPastVisit(account, now);
      addPriceMessage(account);
    },
  },
  {
    id: 1010,
    name: 'switching',
    firstName: 'Sara',
    lastName: 'Quinn',
    about: 'Pro+ member who is switching to Pro',
    membership: 'proplus',
    pending: 'downgrade',
    prepare: addPastVisit,
  },
  {
    id: 1011,
    name: 'pausing',
    firstName: 'Petra',
    lastName: 'Hill',
    about: 'Pro+ member about to pause',
    membership: 'proplus',
    pending: 'pause',
  },
  {
    id: 1012,
    name: 'disabled',
    firstName: 'Dana',
    lastName: 'Shaw',
    about: 'may not sign in any more',
    isDisabled: true,
  },
];
