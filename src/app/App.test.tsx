import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import 'react-native-gesture-handler/jestSetup';

import { queryCache } from '@/data/queries/queryCache';

import { answerRequests } from '../../tests/localStore';

import { App } from './App';

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isInternetReachable: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: async () => ({ canAskAgain: true }) }));
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-apple-authentication', () => ({ addRevokeListener: () => ({ remove() {} }) }));
jest.mock('@/platform/RemoteSvg', () => ({ RemoteSvg: () => null }));
jest.mock('./startServices', () => ({ startServices() {} }));

// The app asks for its shop as soon as it is loaded.
answerRequests('phone');

// Its timers would keep the test run alive.
afterAll(() => queryCache.clear());

const patience = { timeout: 10_000 };

/** The browser's journeys run the browser's modules: this one runs those of phones. */
it('leads from the slides to a product on a phone', async () => {
  await renderAsync(<App />);
  await fireEventAsync.press(await screen.findByRole('button', { name: 'Get started' }, patience));
  await fireEventAsync.press(await screen.findByLabelText(/^SHOP/, undefined, patience));

  const product = await screen.findByRole('button', { name: /^Product: Root Touch-Up/ }, patience);
  // Header and tabs keep clear of notch and bars already.
  expect(screen.getByTestId('ShopScreen').props.edges).toMatchObject({ top: 'off', bottom: 'off' });
  await fireEventAsync.press(product);
  expect(await screen.findByRole('button', { name: /^BUY NOW/ }, patience)).toBeTruthy();
});
