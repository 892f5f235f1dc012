import { subscriptionPaymentProfileSelector } from '@/data/selectors/subscription';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';
import { deviceStorage } from '@/platform/deviceStorage';

import { storeOf } from '../../../tests/localStore';

import {
  addBillingInfo,
  addPaymentMethod,
  getPaymentProfiles,
  updatePaymentProfileForSubscriptions,
} from './payment';
import { getSubscriptionById } from './subscription';

jest.mock('@/platform/cardDropIn', () => ({
  USER_CANCELLATION: 'USER_CANCELLATION',
  showCardDropIn: jest.fn(),
}));
const dropIn = jest.mocked(showCardDropIn);

const address = {
  first_name: 'Paula',
  last_name: 'Lane',
  street_1: '48 Grove St',
  city: 'New York',
  post_code: '10014',
  region: 'NY',
  isBillingAddress: true,
};

it('keeps what the drop-in gave in memory until the billing address is there', async () => {
  const { store } = await storeOf('new');
  const result = { nonce: 'card_Visa_4242_0930', type: 'Visa', deviceData: 'device' };
  dropIn.mockResolvedValueOnce(result);
  await store.dispatch(addPaymentMethod({}));
  const pending = () => store.getState().paymentProfiles.braintreePaymentMethodInfo;
  expect(pending()).toEqual(result);
  expect(dropIn).toHaveBeenCalledWith({ clientToken: 'local-client-token', payPal: false });

  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(await deviceStorage.getItem('root')).not.toContain(result.nonce);

  await store.dispatch(addBillingInfo({ is_default: true, address, nonce: result.nonce, type: result.type }));
  expect(pending()).toEqual({});
  expect(store.getState().paymentProfiles.lastPaymentProfile).toMatchObject({ ccNum: '4242' });
});

it('takes a closed drop-in for no failure', async () => {
  const { store } = await storeOf('new');
  const onCancel = jest.fn();
  dropIn.mockRejectedValueOnce(Object.assign(new Error('closed'), { code: USER_CANCELLATION }));
  await store.dispatch(addPaymentMethod({ onCancel }));
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(store.getState().statusReducer.ADD_PAYMENT_METHOD).toEqual({ status: 'NOT_STARTED' });
});

it.each([
  ['PayPal', '/addPaypalInfo'],
  ['paypal', '/addPaypalInfo'],
  ['Visa', '/addBillingInfo'],
  [undefined, '/addBillingInfo'],
])('sends a method of type %s to %s', async (type, path) => {
  const { store, world } = await storeOf('new');
  await store.dispatch(addBillingInfo({ is_default: true, address, nonce: 'nonce', type }));
  expect(world.calls.at(-1)).toMatchObject({ path, status: 200 });
  expect(world.calls.at(-1)!.body).not.toHaveProperty('type');
});

it('calls for attention while a card that fails pays subscriptions', async () => {
  const { store } = await storeOf('trouble');
  const { dispatch } = store;
  const state = () => store.getState().paymentProfiles;
  await dispatch(getPaymentProfiles());
  expect(state().paymentNeedsAttention).toBe(true);

  const { paymentProfileId } = state().paymentProfiles[0]!;
  await dispatch(updatePaymentProfileForSubscriptions({ paymentProfileId, subIds: [] }));
  expect(state().paymentNeedsAttention).toBe(false);
});

it('leaves an expired card alone that pays nothing, and offers pay-later once', async () => {
  const { store } = await storeOf('subscriber');
  await store.dispatch(getPaymentProfiles());
  const { paymentProfiles, paymentNeedsAttention } = store.getState().paymentProfiles;
  expect(paymentProfiles.map(({ expiresIn, displayName }) => [displayName, (expiresIn ?? 0) < 0])).toEqual([
    ['Visa 4242', false],
    ['American Express 1005', true],
    ['Afterpay', false],
  ]);
  expect(paymentNeedsAttention).toBe(false);
});

it("finds a subscription's payment method, else the one that came with it", async () => {
  const { store, world } = await storeOf('subscriber');
  const { subscriptions } = world.findAccount('subscriber@velmora.example')!;
  await store.dispatch(getSubscriptionById({ subscriptionId: subscriptions[0]!.id }));
  const found = () => subscriptionPaymentProfileSelector(store.getState());
  expect(found()).toBe(store.getState().subscription.subscription!.paymentProfile);

  await store.dispatch(getPaymentProfiles());
  expect(found()).toBe(store.getState().paymentProfiles.paymentProfiles[0]);
});
