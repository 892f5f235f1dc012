/*
 * Runs the subscription requests against a store and a simulated back end, and reads the result
 * from the subscription slice. Every test loads the list of one customer first, because edits are
 * laid over what is already there. Spoiled answers are queued in world.interferences, and
 * world.calls tells what was sent.
 */
import { waitFor } from '@testing-library/react-native';

import { storeOf } from '../../../tests/localStore';

import {
  getSubscriptions,
  reactivateSubscription,
  setSubscription,
  setSubscriptionAutoRenewalAsync,
  updateNextShippingDate,
  updateSubscription,
  updateSubscriptionAddress,
} from './subscription';

/**
 * Here state is a function because an update replaces the slice: a value taken once would go on
 * showing the old one.
 */
async function openSubscriptions(customer: string) {
  const { store, world } = await storeOf(customer);
  await store.dispatch(getSubscriptions());
  return { store, world, state: () => store.getState().subscription };
}

it('puts an edited subscription in its place', async () => {
  const { store, state } = await openSubscriptions('trouble');
  const [first, second] = state().subscriptions!.active;
  await store.dispatch(updateSubscription({ subscriptionId: second!.id, changes: { frequency: 12 } }));
  // An array in toMatchObject must also agree in length and order, so the edited record has to
  // stay second of two.
  expect(state().subscriptions!.active).toMatchObject([first, { id: second!.id, frequency: 12 }]);
  expect(state().subscription).toMatchObject({ id: second!.id, frequency: 12 });
});

it('lays an edited membership over what is known of it', async () => {
  const { store, state } = await openSubscriptions('leaving');
  const { id } = state().subscriptions!.plenivoProMembership!;
  await store.dispatch(reactivateSubscription({ subscriptionId: id, includeAddress: false }));
  expect(state()).toMatchObject({
    subscription: { id },
    subscriptions: { plenivoProMembership: { id, pending_cancelation: false } },
  });
});

it('changes nothing for an answer about something else', async () => {
  const { store, state } = await openSubscriptions('subscriber');
  const before = state();
  // Success is dispatched by hand, so no request runs that could load the list again. Neither an
  // unknown id nor a missing one may touch the slice, down to its reference.
  for (const answer of [{ id: 7 }, {}]) store.dispatch(updateSubscription.success(answer as never));
  expect(state()).toBe(before);

  // Once id 7 is the open subscription, the same kind of answer does apply, although no list holds
  // it.
  store.dispatch(setSubscription({ id: 7 } as never));
  store.dispatch(updateSubscription.success({ id: 7, frequency: 4 } as never));
  expect(state().subscription).toEqual({ id: 7, frequency: 4 });
});

it('takes an empty answer for a failure, and keeps the list', async () => {
  const { store, world, state } = await openSubscriptions('subscriber');
  const before = state();
  const change = { subscriptionId: before.subscriptions!.active[0]!.id, changes: { frequency: 12 } };
  for (const path of ['/getSubscriptions', '/updateSubscription'])
    world.interferences.push({ path, query: [], timesLeft: 1, body: {} });
  // The list goes first and takes its one spoiled answer, so that the refresh after the failed
  // update can read the real list.
  expect(await store.dispatch(getSubscriptions())).toMatchObject({ status: 'ERROR' });
  expect(await store.dispatch(updateSubscription(change))).toMatchObject({ status: 'ERROR' });
  // Equal, not identical: a refused update still asks for the list again, which may put a new
  // object with the same content in place.
  expect(state()).toEqual(before);
});

it('sends a new address as one of the changes', async () => {
  const { store, world, state } = await openSubscriptions('subscriber');
  const { id: subscriptionId, shipping_address_id: current } = state().subscriptions!.active[0]!;
  await store.dispatch(updateSubscriptionAddress({ subscriptionId, addressId: current! + 1 }));
  // The whole body is compared: addressId has to travel as shipping_address_id inside changes,
  // with nothing beside it.
  expect(world.calls.find(({ path }) => path === '/updateSubscription')!.body).toEqual({
    subscriptionId,
    changes: { shipping_address_id: current! + 1 },
  });
});

it('shows in the list what an auto-delivery has become', async () => {
  const { store, state } = await openSubscriptions('subscriber');
  const [first] = state().subscriptions!.active;
  const [canceled] = state().subscriptions!.canceled;
  // The date is the 15th of next month in UTC. In December the month index 11 + 1 = 12 rolls over
  // into January of the next year, and slice(0, 10) leaves only year, month and day.
  const now = new Date();
  // Never a holiday.
  const next = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 15)).toISOString().slice(0, 10);
  await store.dispatch(updateNextShippingDate({ subscriptionId: first!.id, changes: { next } }));
  await store.dispatch(updateSubscription({ subscriptionId: canceled!.id, changes: { status: 'active' } }));
  // Nobody waits for the list.
  await waitFor(() =>
    expect(state().subscriptions).toMatchObject({
      active: [{ id: first!.id, next: expect.stringContaining(next) }, { id: canceled!.id }],
      canceled: [],
    }),
  );
});

it('turns the renewal switch back when the back end refuses', async () => {
  const { store, world, state } = await openSubscriptions('subscriber');
  world.interferences.push({
    path: '/setSubscriptionRenewalWithCredits',
    query: [],
    timesLeft: 1,
    status: 500,
  });
  // Not awaited yet, so that the next line sees the switch moved before the back end has answered.
  const done = store.dispatch(setSubscriptionAutoRenewalAsync(true));
  expect(state().isRenewSubscriptionWithCreditsEnabled).toBe(true);
  await done;
  // The save failed, so isSaved is false, and false === true puts the switch at false.
  expect(state().isRenewSubscriptionWithCreditsEnabled).toBe(false);
  // The request turns the rejection into a value and ends normally, hence SUCCESS even though
  // nothing was saved.
  expect(store.getState().statusReducer.SET_SUBSCRIPTION_AUTO_RENEWAL_ASYNC?.status).toBe('SUCCESS');
});
