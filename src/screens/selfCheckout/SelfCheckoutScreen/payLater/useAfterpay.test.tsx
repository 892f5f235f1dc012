import { act, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, NativeModules } from 'react-native';

import { storeOf } from '../../../../../tests/localStore';
import { renderScreenHook } from '../../../../../tests/renderScreen';

import { useAfterpay } from './useAfterpay';

jest.mock('@/platform/log');

const TRY_ANOTHER = 'Sorry the transaction failed. Please try another payment method.';
const EMPTY_ANSWER = { query: [], timesLeft: 1, status: 200, body: {} };
const openCheckout = jest.fn();
Object.assign(NativeModules, {
  AfterpayModule: { openCheckout },
  AfterpayEventHandler: { addListener() {}, removeListeners() {} },
});

async function startCheckout() {
  const { store, world } = await storeOf('proplus');
  const { result } = renderScreenHook(useAfterpay, { store });
  await act(() => result.current.onCheckoutAfterpay());
  return { result, world };
}

it('stops waiting when the vendor’s checkout can’t open', async () => {
  openCheckout.mockRejectedValueOnce(new Error('No activity'));
  const { result } = await startCheckout();
  expect(result.current.loading).toBe(false);
  expect(screen.getByText(TRY_ANOTHER)).toBeTruthy();
});

it('stops waiting when no token comes', async () => {
  const { store, world } = await storeOf('proplus');
  world.interferences.push({ path: '/getAfterpayBillingAgreementToken', ...EMPTY_ANSWER });
  const { result } = renderScreenHook(useAfterpay, { store });
  await act(() => result.current.onCheckoutAfterpay());
  expect(result.current.loading).toBe(false);
  expect(screen.getByText(TRY_ANOTHER)).toBeTruthy();
});

it('makes no method of an empty answer', async () => {
  const { result, world } = await startCheckout();
  world.interferences.push({ path: '/createAfterpayPaymentMethod', ...EMPTY_ANSWER });
  act(() => DeviceEventEmitter.emit('onCheckoutSuccess', { token: 'agreed' }));
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.createdMethod).toBeUndefined();
});

it('tells why the vendor called it off', async () => {
  const { result } = await startCheckout();
  expect(result.current.loading).toBe(true);
  act(() => DeviceEventEmitter.emit('onCheckoutCancel', { error: 'Over the limit' }));
  expect(result.current.loading).toBe(false);
  expect(screen.getByText('Over the limit')).toBeTruthy();
});

it.each([
  { code: 'declined', shown: TRY_ANOTHER },
  { code: 'busy', shown: 'Not now' },
])('makes no method of an agreement that is refused as $code', async ({ code, shown }) => {
  const { result, world } = await startCheckout();
  const refusal = { status: 400, body: { err: { code, message: 'Not now' } } };
  world.interferences.push({ path: '/createAfterpayPaymentMethod', query: [], timesLeft: 1, ...refusal });
  act(() => DeviceEventEmitter.emit('onCheckoutSuccess', { token: 'agreed' }));
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(screen.getByText(shown)).toBeTruthy();
  expect(result.current.createdMethod).toBeUndefined();
});
