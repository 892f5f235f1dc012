/*
 * Checks which payment methods are reported as failing, which can be chosen, and which are offered
 * in place of another. The last test chains the functions as a caller would: the full list is
 * first cut to the listed methods, then to the replacements.
 */
import type { PaymentProfileRecord } from '@/data/records/payment';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import { isSelectable, listedMethods, needsAttention, replacementsFor } from './paymentPredicates';

const card = (
  paymentProfileId: number,
  special: Partial<PaymentProfileRecord> = {},
): PaymentProfileRecord => ({
  paymentProfileId,
  paymentGateway: 'braintree',
  expiresIn: 12,
  ...special,
});

// A card with 0 left to its expiry is neither: it doesn't need attention yet, but can't be chosen
// any more.
it.each([
  ['a good card', {}, false, true],
  ['an account that never expires', { expiresIn: null }, false, true],
  ['a card in its last month', { expiresIn: 0 }, false, false],
  ['an expired card', { expiresIn: -1 }, true, false],
  ['a declined card', { isDeclined: true }, true, false],
])('judges %s', (_, special, hasFailed, canBeChosen) => {
  expect(needsAttention(card(1, special))).toBe(hasFailed);
  expect(isSelectable(card(1, special))).toBe(canBeChosen);
});

// Card 1 is the one replaced, 3 is declined, 4 has expired and 5 is Apple Pay, which leaves 2. The
// pay-later profile, with id -1, joins it only when active.
it.each([
  [true, [2, -1]],
  [false, [2]],
])(
  'offers as a replacement only what is listed and can be chosen (pay-later: %s)',
  (isAfterpayActive, ids) => {
    const methods = [
      card(1),
      card(2),
      card(3, { isDeclined: true }),
      card(4, { expiresIn: -2 }),
      card(5, { paymentGateway: 'apple pay' }),
      PAYMENT_PROFILE_AFTERPAY,
    ];
    const offered = replacementsFor(methods[0]!, listedMethods(methods, isAfterpayActive));
    expect(offered.map(({ paymentProfileId }) => paymentProfileId)).toEqual(ids);
  },
);
