import { subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { subscriptionPaymentProfileSelector } from '@/data/selectors/subscription';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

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

it('keeps what the drop-in gave out of the store', async () => {
  const { store } = await storeOf('new');
  const result = { nonce: 'card_Visa_4242_0930', type: 'Visa', deviceData: 'device' };
  dropIn.mockResolvedValueOnce(result);
  expect(await store.dispatch(addPaymentMethod({}))).toEqual({ status: 'SUCCESS' });
  expect(dropIn).toHaveBeenCalledWith({ clientToken: 'local-client-token', payPal: false }, undefined);
  expect(JSON.stringify(store.getState())).not.toContain(result.nonce);
});

it('takes a closed drop-in for no failure', async () => {
  const { store } = await storeOf('new');
  dropIn.mockRejectedValueOnce(Object.assign(new Error('closed'), { code: USER_CANCELLATION }));
  expect(await store.dispatch(addPaymentMethod({}))).toEqual({ status: 'NOT_STARTED' });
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

  const [first, second] = state().paymentProfiles.flatMap(subscriptionIdsOf);
  const { paymentProfileId } = PAYMENT_PROFILE_AFTERPAY;
  await dispatch(updatePaymentProfileForSubscriptions({ paymentProfileId, subIds: [first!] }));
  expect(state().paymentNeedsAttention).toBe(true);
  await dispatch(updatePaymentProfileForSubscriptions({ paymentProfileId, subIds: [second!] }));
  expect(state().paymentNeedsAttention).toBe(false);
  expect(subscriptionIdsOf(state().paymentProfiles.at(-1)!)).toEqual([first, second]);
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
