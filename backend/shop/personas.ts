/*
 * Describes a demo customer whose bag shows many features at once. Her goods go through addToBag,
 * which numbers and merges them; the rest is set on the same stored bag.
 */
import type { Persona } from '../customers/persona';

import { addToBag, bagOf } from './bag';
import { BIRTHDAY_TREAT } from './promotions';

export const shopPersonas: Persona[] = [
  {
    id: 1160,
    name: 'shopper',
    firstName: 'Shay',
    lastName: 'Porter',
    about: 'a full bag, with a free gift and a gift card',
    prepare(account) {
      const bag = bagOf(account);
      for (const code of ['chestnut-brown-5n', 'extra-tube', 'corvanta']) {
        addToBag(bag, { code, qty: 1, frequency: 0 });
      }
      addToBag(bag, { code: 'color-cape', qty: 1, frequency: 0, isFree: true });
      // Set by id, because withPromotion doesn't find this one by its code.
      bag.promotions = [BIRTHDAY_TREAT.id];
      bag.giftCard = { display: 'Gift card 7731', balance: 15 };
      bag.notices = [
        '<b>Your free color cape is in the bag.</b>',
        'Orders placed by 2 pm ship the same day.',
      ];
    },
  },
];
