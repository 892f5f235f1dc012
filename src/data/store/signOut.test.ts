import { getAddresses } from '@/data/requests/account';
import { addToCart, getCart } from '@/data/requests/bag';
import { getPaymentProfiles } from '@/data/requests/payment';
import { getPreviewReviewsForPdp, getProduct } from '@/data/requests/product';
import { getInitializationData, loginWithEmail, logout } from '@/data/requests/session';
import { getCategories } from '@/data/requests/shop';
import { getSubscriptionById, getSubscriptions } from '@/data/requests/subscription';

import { DEMO_PASSWORD } from '../../../backend/customers/persona';
import { storeOf } from '../../../tests/localStore';

import { slices } from './slices';

jest.mock('@/platform/location', () => ({ getCurrentPosition: async () => null }));

const KEPT = ['session', 'guest', 'misc', 'media', 'bookAppointment'];

it('shows the next customer nothing of the last but the previewed reviews', async () => {
  const { store, world } = await storeOf('subscriber');
  const { subscriptions } = world.findAccount('subscriber@velmora.example')!;
  const { dispatch } = store;
  await dispatch(getInitializationData({ version: '1', os: 'ios', osVersion: '18' }));
  await dispatch(getCategories());
  await dispatch(getProduct({ code: 'gloss-clear' }));
  await dispatch(
    getPreviewReviewsForPdp({
      productId: 130,
      filters: { rating: [], hairTypes: [], grayAmount: [], ageRange: [] },
    }),
  );
  await dispatch(addToCart({ productId: 130, qty: 1, subscription: 0 }));
  await dispatch(getCart());
  await dispatch(getPaymentProfiles());
  await dispatch(getAddresses());
  await dispatch(getSubscriptions());
  await dispatch(getSubscriptionById({ subscriptionId: subscriptions[0]!.id }));
  const { previewReviews } = store.getState().review;
  expect(previewReviews).not.toEqual({});
  expect(JSON.stringify(store.getState())).toContain('Grove St');

  await dispatch(logout());
  await dispatch(loginWithEmail({ email: 'new@velmora.example', password: DEMO_PASSWORD }));

  const state = store.getState();
  const forgotten = Object.entries(slices).filter(([name]) => !KEPT.includes(name));
  for (const [name, { initial }] of forgotten) {
    const expected = name === 'review' ? { ...initial, previewReviews } : initial;
    expect([name, state[name as keyof typeof slices]]).toEqual([name, expected]);
  }
  expect(JSON.stringify(state.session)).not.toContain('Sophie');
});
