/*
 * Renders the payment section with small sets of props and checks which texts appear and which
 * stay away. The table covers what is displayed, and the last test drives the promo field to see
 * what its callback receives.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { renderScreen } from '../../../tests/renderScreen';

import { PaymentDetailsSection } from './PaymentDetailsSection';

type Props = ComponentProps<typeof PaymentDetailsSection>;

/**
 * Builds one promotion with a single free-shipping offer. Without `amount` the offer is worth the
 * order's shipping: 10 off with 5.95 shipping leaves 4.05 for the promotion's own row. With '4.00'
 * against 4 nothing is left, so that row shows no price.
 */
const freeShipping = (displayAmount: number, amount?: string) => [
  { id: 1, displayName: 'Offer', displayAmount, offers: [{ type: 'freeShipping', amount }] },
];

// Each row holds a name, the props, the texts that must be there and those that must not.
it.each<[string, Props, shown: string[], absent: (string | RegExp)[]]>([
  ['nothing left to pay', { totals: { subtotal: 25, total: 0 } }, ['$25.00', 'FREE'], []],
  ['a total above the subtotal', { totals: { displaySubtotal: 25, grandTotal: 27 } }, ['$27.00'], ['$25.00']],
  ['an unknown total', { totals: { subtotal: 25 } }, [], ['FREE']],
  [
    'money off and free shipping',
    { totals: { shipping: 5.95 }, appliedPromos: freeShipping(10) },
    ['-$4.05', 'FREE'],
    [],
  ],
  [
    'free shipping alone',
    { totals: { shipping: 5.95 }, appliedPromos: freeShipping(4, '4.00') },
    ['Offer'],
    [/\$/],
  ],
  ['hidden shipping', { totals: { shipping: 5.95 }, showShipping: false }, [], ['ESTIMATED SHIPPING']],
  [
    'a receipt',
    { totals: { creditsBalance: 5 }, noEditable: true },
    ['Rewards Balance'],
    ['APPLY', 'PROMOTIONS'],
  ],
  [
    'applied credits',
    { totals: { useCredits: true }, hideCreditsCard: true, setCredits() {} },
    ['REMOVE'],
    [],
  ],
  [
    'an error without a message',
    { totals: {}, promoErrors: [{ code: 'PROMO_EXCEEDS_CUSTOMER_LIMIT', message: null }] },
    ['This promotion has been fully redeemed.'],
    [],
  ],
  [
    'an estimated service',
    {
      totals: { tax: 1 },
      isEstimated: true,
      service: { displayName: 'Roots', price: 65 },
      addOnTreatments: [{ name: 'Gloss' }],
    },
    ['Roots + Gloss', '$65.00', 'Estimated tax', 'Estimated Total'],
    [],
  ],
])('shows %s', (_, props, shown, absent) => {
  renderScreen(<PaymentDetailsSection {...props} />);
  // Filtering down to the missing texts makes a failure print exactly those. `queryByText` throws
  // when several elements match, so each expected text has to be unique on the screen.
  expect(shown.filter((text) => !screen.queryByText(text))).toEqual([]);
  expect(absent.filter((text) => screen.queryByText(text))).toEqual([]);
});

it('hands over a new code behind those in force, and never an empty one', () => {
  const submit = jest.fn();
  renderScreen(
    <PaymentDetailsSection
      totals={{}}
      appliedPromos={[{ id: 1, code: 'OLD' }, { id: 2 }]}
      onSubmitPromo={submit}
    />,
  );
  const field = screen.getByTestId('promo-code-input');
  // Submits while the field is still empty. The single call expected at the end proves that this
  // one did nothing, and that the promotion without a code was left out of the list.
  fireEvent(field, 'submitEditing');
  fireEvent.changeText(field, 'NEW');
  fireEvent.press(screen.getByText('APPLY'));
  expect(submit.mock.calls).toEqual([[['OLD', 'NEW'], 'NEW']]);
});
