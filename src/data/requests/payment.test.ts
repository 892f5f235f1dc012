/*
 * Drives the payment requests through a store joined to a simulated back end, and checks both the
 * status that a dispatch resolves to and what the payment slice holds afterwards. The card drop-in
 * is a mock, so a test decides whether it yields a nonce or rejects. Faulty answers are queued in
 * `world.interferences` just before the request that is to meet them. Tests of moves, removals and
 * attention load the list first, because they compare against it.
 */
import { subscriptionIdsOf } from '@/data/selectors/paymentPredicates';
import { subscriptionPaymentProfileSelector } from '@/data/selectors/subscription';
import { showCardDropIn, USER_CANCELLATION } from '@/platform/cardDropIn';
import { PAYMENT_PROFILE_AFTERPAY } from '@/text/paymentConstants';

import { storeOf } from '../../../tests/localStore';

import {
  addBillingInfo,
  addPaymentMethod,
  disablePaymentProfile,
  getBillingStates,
  getPaymentProfiles,
  zipCodeValidation,
  updatePaymentProfileForSubscriptions,
} from './payment';
import { getSubscriptionById } from './subscription';

// The factory replaces the whole module, so it has to supply `USER_CANCELLATION` as well:
// `addPaymentMethod` compares the error's code with it.
jest.mock('@/platform/cardDropIn', () => ({
  USER_CANCELLATION: 'USER_CANCELLATION',
  showCardDropIn: jest.fn(),
}));
const dropIn = jest.mocked(showCardDropIn);

// Adding a method asks for the list a moment later: that timer must end with these tests.
jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });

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
  // `payPal` is false because `isPaypalActive` defaults to it, and the second argument is the
  // signal, which nobody passed.
  expect(dropIn).toHaveBeenCalledWith({ clientToken: 'local-client-token', payPal: false }, undefined);
  // Searching the whole serialized state finds the nonce wherever a reducer might have put it.
  expect(JSON.stringify(store.getState())).not.toContain(result.nonce);
});

it('takes a closed drop-in for no failure', async () => {
  const { store } = await storeOf('new');
  dropIn.mockRejectedValueOnce(Object.assign(new Error('closed'), { code: USER_CANCELLATION }));
  // The rejection carries the cancellation code, so it becomes `Cancelled` and ends as not started
  // instead of as an error.
  expect(await store.dispatch(addPaymentMethod({}))).toEqual({ status: 'NOT_STARTED' });
});

// The first two rows differ in case only, as the type is compared in lower case. A missing type
// takes the path for cards.
it.each([
  ['PayPal', '/addPaypalInfo'],
  ['paypal', '/addPaypalInfo'],
  ['Visa', '/addBillingInfo'],
  [undefined, '/addBillingInfo'],
])('sends a method of type %s to %s', async (type, path) => {
  const { store, world } = await storeOf('new');
  await store.dispatch(addBillingInfo({ is_default: true, address, nonce: 'nonce', type }));
  expect(world.calls.at(-1)).toMatchObject({ path, status: 200 });
  // `type` only picks the path and must not travel with the billing data.
  expect(world.calls.at(-1)!.body).not.toHaveProperty('type');
});

// Each body breaks the schema of its request: no `paymentProfileId`, no token, no array of
// regions, or a string where an object is due. An empty object would pass as an answer to the zip
// code check, so that one is tried with a string only.
it.each([
  ['/addBillingInfo', {}, addBillingInfo({ is_default: true, address, nonce: 'nonce' })],
  ['/getBraintreeClientToken', {}, addPaymentMethod({})],
  ['/getRegionsByCountry', {}, getBillingStates({ country: 'US' })],
  ['/getRegionsByCountry', '', getBillingStates({ country: 'US' })],
  ['/zipCodeValidation', '', zipCodeValidation({ zip: '94107' })],
])(
  '%s answered with 200 and %j has failed, and leaves nothing on the device',
  async (path, body, request) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const { store, world } = await storeOf('new');
    const before = store.getState().paymentProfiles;
    // The status is 200, so only the look at the body can make the request fail.
    world.interferences.push({ path, query: [], timesLeft: 1, status: 200, body });
    expect(await store.dispatch(request)).toMatchObject({ status: 'ERROR' });
    // Compared by identity: even a slice rebuilt with equal contents would fail here.
    expect(store.getState().paymentProfiles).toBe(before);
  },
);

it('takes no move or removal for done that the list does not show', async () => {
  const { store, world } = await storeOf('trouble');
  const state = () => store.getState().paymentProfiles;
  await store.dispatch(getPaymentProfiles());
  const subIds = state().paymentProfiles.flatMap(subscriptionIdsOf);
  // Kept from before the changes, to show afterwards that the method still stands as it was.
  const [first] = state().paymentProfiles;

  for (const [path, request] of [
    [
      '/updatePaymentProfileForSubscriptions',
      updatePaymentProfileForSubscriptions({
        paymentProfileId: PAYMENT_PROFILE_AFTERPAY.paymentProfileId,
        subIds,
      }),
    ],
    ['/disablePaymentProfile', disablePaymentProfile({ paymentProfileId: first!.paymentProfileId })],
  ] as const) {
    // Only the change itself gets the empty answer. The list that is read next comes from the
    // unaltered account, still shows the old state, and so turns the 200 into an error.
    world.interferences.push({ path, query: [], timesLeft: 1, status: 200, body: {} });
    expect(await store.dispatch(request)).toMatchObject({ status: 'ERROR' });
    expect(state().paymentProfiles[0]).toEqual(first);
    expect(state().paymentNeedsAttention).toBe(true);
  }
});

it('calls for attention while a card that fails pays subscriptions', async () => {
  const { store } = await storeOf('trouble');
  const { dispatch } = store;
  const state = () => store.getState().paymentProfiles;
  await dispatch(getPaymentProfiles());
  expect(state().paymentNeedsAttention).toBe(true);

  // Two subscriptions are moved one at a time. After the first move a failing method still pays
  // the other, so attention stays on; the second move clears it.
  const [first, second] = state().paymentProfiles.flatMap(subscriptionIdsOf);
  const { paymentProfileId } = PAYMENT_PROFILE_AFTERPAY;
  await dispatch(updatePaymentProfileForSubscriptions({ paymentProfileId, subIds: [first!] }));
  expect(state().paymentNeedsAttention).toBe(true);
  await dispatch(updatePaymentProfileForSubscriptions({ paymentProfileId, subIds: [second!] }));
  expect(state().paymentNeedsAttention).toBe(false);
  // The pay-later method stands last in the list and now holds both, in the order in which they
  // were moved.
  expect(subscriptionIdsOf(state().paymentProfiles.at(-1)!)).toEqual([first, second]);
});

it('leaves an expired card alone that pays nothing, and offers pay-later once', async () => {
  const { store } = await storeOf('subscriber');
  await store.dispatch(getPaymentProfiles());
  const { paymentProfiles, paymentNeedsAttention } = store.getState().paymentProfiles;
  // A negative `expiresIn` marks an expired card, and a method without one counts as not expired.
  // The exact list also proves that Afterpay appears a single time.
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
  // Only the subscription is loaded so far, so the selector has no list to search and falls back
  // on the profile that came with it.
  await store.dispatch(getSubscriptionById({ subscriptionId: subscriptions[0]!.id }));
  const found = () => subscriptionPaymentProfileSelector(store.getState());
  expect(found()).toBe(store.getState().subscription.subscription!.paymentProfile);

  await store.dispatch(getPaymentProfiles());
  // Once the list is there, its own entry wins over the copy in the subscription; `toBe` tells the
  // two apart.
  expect(found()).toBe(store.getState().paymentProfiles.paymentProfiles[0]);
});
