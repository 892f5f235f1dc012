import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { CustomerService } from '@/data/api/services';
import { isSignedInSelector } from '@/data/selectors/session';
import { configureStore } from '@/data/store/configureStore';
import { biometricStore } from '@/platform/biometricStore';

import { renderScreen } from '../../../../tests/renderScreen';

import { LoginView } from './LoginView';

jest.mock('@/platform/biometry', () => ({
  getAvailableBiometryType: async () => 'face',
  getFaceIdPermission: async () => 'granted',
}));
jest.mock('@/platform/biometricStore', () => ({
  biometricStore: { getItem: jest.fn(), setItem: jest.fn() },
}));

const getItem = jest.mocked(biometricStore.getItem);
const setItem = jest.mocked(biometricStore.setItem);
const logIn = jest.spyOn(CustomerService, 'loginWithEmail');

const EMAIL = 'jane@example.com';
const credentials = { email: EMAIL, password: 'hair-color-1' };
const customer = { email: EMAIL, firstName: 'Jane', lastName: 'Doe', isDataCompleted: true };

beforeEach(() => {
  logIn.mockReset();
  logIn.mockResolvedValue({
    data: { credentials: { token: 'token', refresh_token: 'refresh' }, customer },
  } as never);
});

// Its timers would keep the test run alive.

async function open() {
  const { store } = configureStore();
  renderScreen(<LoginView savedEmail={EMAIL} goToSignUp={jest.fn()} />, { store });
  await screen.findByRole('switch', { checked: true });
  return { isSignedIn: () => isSignedInSelector(store.getState()) };
}

it('logs in once by itself with what the device gives out', async () => {
  getItem.mockResolvedValue(JSON.stringify(credentials));
  const { isSignedIn } = await open();
  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(logIn.mock.calls).toEqual([[credentials]]);
  expect(setItem).not.toHaveBeenCalled();
});

it('leaves the form alone after a refused check, and signs in though the device keeps no password', async () => {
  getItem.mockRejectedValue(new Error('refused'));
  setItem.mockRejectedValue(new Error('full'));
  const { isSignedIn } = await open();
  await act(async () => {});
  expect(logIn).not.toHaveBeenCalled();
  expect(screen.queryByRole('alert')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Password'), credentials.password);
  fireEvent.press(screen.getByText('LOG IN'));
  await waitFor(() => expect(isSignedIn()).toBe(true));
  expect(setItem).toHaveBeenCalledWith(EMAIL, JSON.stringify(credentials));
});
