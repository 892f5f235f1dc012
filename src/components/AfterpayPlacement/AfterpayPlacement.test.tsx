/*
 * Renders the placement against a store that says whether pay-later is on, then checks the
 * sentence and the logo, or that nothing is drawn.
 */
import { screen } from '@testing-library/react-native';

import { getThirdPartyPaymentsSettings } from '@/data/requests/settings';
import { configureStore } from '@/data/store/configureStore';

import { renderScreen } from '../../../tests/renderScreen';

import type { AfterpayPlacementProps } from './AfterpayPlacement';
import { AfterpayPlacement } from './AfterpayPlacement';

function show(properties: AfterpayPlacementProps, afterpayActiveMobile = true) {
  const { store } = configureStore();
  // Puts the settings into the store as a finished request would, because the placement draws
  // nothing until the flag is true.
  store.dispatch(getThirdPartyPaymentsSettings.success({ settings: { afterpayActiveMobile } }));
  renderScreen(<AfterpayPlacement {...properties} />, { store });
}

// A quarter of 99.99 is 24.9975, which reads $25.00. "Save" is not a permitted intro and turns
// into "or", and a missing amount counts as 0.
it.each<[AfterpayPlacementProps, string]>([
  [{ amount: 50 }, 'or 4 interest-free payments of $12.50 by'],
  [{ amount: '99.99', introText: 'Pay in' }, 'Pay in 4 interest-free payments of $25.00 by'],
  [{ amount: 10, introText: 'Save', showInterestFree: false }, 'or 4 payments of $2.50 by'],
  [{ introText: false, multiLine: true }, '4 interest-free payments of $0.00'],
])('%j reads "%s"', (properties, text) => {
  show(properties);
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByRole('image', { name: 'Afterpay' })).toBeVisible();
});

it('shows nothing where pay-later is switched off', () => {
  show({ amount: 50 }, false);
  expect(screen.toJSON()).toBeNull();
});
