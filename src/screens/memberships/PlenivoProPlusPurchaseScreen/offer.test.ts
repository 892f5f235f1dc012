import { subDays } from 'date-fns';

import { isFarAway, offerAt } from './offer';

const now = new Date('2031-03-07T15:00:00Z');
const membershipPrices = { pro: 35, proPlus: 80 };
const founding = { discount: 20, price: 80, fullPrice: 100 };

it.each([
  ['opened 59 days ago', { openingDate: subDays(now, 59), membershipPrices }, {}, { price: 80, founding }],
  ['opened 60 days ago', { openingDate: subDays(now, 60), membershipPrices }, {}, { price: 80 }],
  ['that tells no opening', { membershipPrices }, {}, { price: 80, founding }],
  ['that has always been there', { openingDate: null, membershipPrices }, {}, { price: 80 }],
  ['without a price', { openingDate: null, membershipPrices: { pro: 35 } }, {}, {}],
  ['new and without a price', {}, {}, { founding: { discount: 20, price: 75, fullPrice: 95 } }],
  [
    'within the product’s own terms',
    { openingDate: subDays(now, 80), membershipPrices },
    { foundingMembershipDaysAfterOpen: 90, foundingMemberDiscount: 5 },
    { price: 80, founding: { discount: 5, price: 80, fullPrice: 85 } },
  ],
])('prices a salon %s', (_, salon, terms, offer) => expect(offerAt(salon, terms, now)).toEqual(offer));

it.each([
  [100, false],
  ['100.5', true],
  [undefined, false],
])('takes %s miles for far: %s', (distance, isFar) => expect(isFarAway({ distance })).toBe(isFar));
