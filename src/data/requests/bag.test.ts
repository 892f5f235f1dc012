/*
 * Drives the bag's requests through a real store against a simulated back end, whose `calls` show
 * what was sent and whose `interferences` delay, replace or fail single answers. The tests cover
 * the order of edits, reads that are overtaken by edits, what goes into query and body, and the
 * renewal that follows an edit.
 */
import { waitFor } from '@testing-library/react-native';

import { isBagLoadedSelector } from '@/data/selectors/shop';
import { getCurrentPosition } from '@/platform/location';

import { storeOf } from '../../../tests/localStore';

import {
  addToCart,
  changeCartItemQuantity,
  editsSettled,
  getCart,
  getCartItemsCount,
  removeFromCart,
  updateCartLocation,
} from './bag';

// Without a position the query stays empty. Tests that need one override a single call, after
// which this default holds again.
jest.mock('@/platform/location', () => ({ getCurrentPosition: jest.fn(async () => null) }));

/**
 * `lines` reads the store anew at each call, so it shows the bag as it is then, as quantity and
 * code.
 */
async function openBag() {
  const { store, world } = await storeOf('plus');
  await store.dispatch(getCart());
  const lines = () => store.getState().shop.cart!.items!.map(({ qty, product }) => `${qty} ${product.code}`);
  return { store, world, lines };
}

it('sends edits one by one, each for the line that was meant', async () => {
  const { store, world, lines } = await openBag();
  expect(lines()).toEqual(['1 chestnut-brown-5n', '2 silk-mask']);

  await Promise.all([
    store.dispatch(removeFromCart({ index: 0 })),
    store.dispatch(changeCartItemQuantity({ index: 1, qty: 5 })),
    store.dispatch(changeCartItemQuantity({ index: 0, qty: 3 })),
  ]);

  expect(lines()).toEqual(['5 silk-mask']);
  expect(world.calls.filter(({ path }) => path === '/updateItemQtyFromCart')).toMatchObject([
    { body: { index: 0, qty: 5 } },
  ]);
});

it('does not bring back what an edit has removed in the meantime', async () => {
  const { store, world, lines } = await openBag();
  const before = store.getState().shop.cart;
  // The read answers 50 ms late with the bag from before the removal. By then the count of
  // finished edits has changed, so the answer is dropped and the bag read again, this time without
  // interference.
  world.interferences.push({ path: '/getCart', query: [], timesLeft: 1, body: before, delayMs: 50 });

  await Promise.all([store.dispatch(getCart()), store.dispatch(removeFromCart({ index: 0 }))]);

  expect(lines()).toEqual(['2 silk-mask']);
});

it('counts a bag as loaded only once its totals are there', async () => {
  const { store } = await storeOf('new');
  await store.dispatch(addToCart({ productId: 140, qty: 2, subscription: 0 }));
  await store.dispatch(getCartItemsCount());
  expect(store.getState().shop).toMatchObject({ cartItemsCount: 2, cartItems: [140] });
  // The add and the count bring only ids and a number, which is not enough to show a bag.
  expect(isBagLoadedSelector(store.getState())).toBe(false);

  await store.dispatch(getCart());
  expect(isBagLoadedSelector(store.getState())).toBe(true);
});

it('keeps what belongs to the app out of the request, and calls back before the success', async () => {
  const { store, world } = await storeOf('new');
  const statuses: unknown[] = [];
  // Noted at the moment of the call, when the request must still be loading.
  const onSuccess = () => statuses.push(store.getState().statusReducer.ADD_TO_CART?.status);
  await store.dispatch(addToCart({ productId: 140, qty: 1, subscription: 8, isBuyNow: false, onSuccess }));

  // `isBuyNow` and `onSuccess` are split off before sending; the store still learns the former,
  // and the subscription as the frequency.
  expect(world.calls.at(-1)!.body).toEqual({ productId: 140, qty: 1, subscription: 8 });
  expect(statuses).toEqual(['LOADING']);
  expect(store.getState().shop).toMatchObject({ addToCartIsBuyNow: false, addToCartFrequency: 8 });
});

// Extras are spread over the position, so in the last case `lat` 1 replaces 40.7 while `lon` stays
// -74.
it.each([
  { position: null, extras: undefined, query: {} },
  { position: { lat: 40.7, long: -74 }, extras: undefined, query: { lat: '40.7', lon: '-74' } },
  {
    position: { lat: 40.7, long: -74 },
    extras: { lat: 1, utm_source: 'mail' },
    query: { lat: '1', lon: '-74', utm_source: 'mail' },
  },
])('asks for the bag with $query', async ({ position, extras, query }) => {
  const { store, world } = await storeOf('plus');
  jest.mocked(getCurrentPosition).mockResolvedValueOnce(position);
  await store.dispatch(getCart(extras));
  expect(world.calls.at(-1)!.query).toEqual(query);
});

it('names the pick-up store in the body and the position in the address', async () => {
  const { store, world } = await storeOf('plus');
  jest.mocked(getCurrentPosition).mockResolvedValueOnce({ lat: 40.7, long: -74 });
  await store.dispatch(updateCartLocation(11));
  expect(world.calls.at(-1)).toMatchObject({ body: { locationId: 11 }, query: { lat: '40.7', lon: '-74' } });
  expect(store.getState().shop.cart).toMatchObject({ requiresShipping: false });
});

it('waits for the edits under way, but not for how the bag can be paid', async () => {
  const { store, world } = await openBag();
  // Replaced by the promise's `resolve`, so the renewal hangs at the position until the test lets
  // it go on. It must be set up after `openBag`, whose own read would use it up.
  let findPosition = (_position: null) => {};
  jest
    .mocked(getCurrentPosition)
    .mockReturnValueOnce(new Promise<null>((resolve) => (findPosition = resolve)));
  // The three edits share one renewal, since the later ones find it loading already. Quantity 5,
  // then 1, then the removal leave one line with quantity 1.
  const edits = [5, 1].map((qty) => store.dispatch(changeCartItemQuantity({ index: 1, qty })));
  store.dispatch(removeFromCart({ index: 0 }));
  expect(await editsSettled()).toBe(true);
  await Promise.all(edits);
  expect(store.getState()).toMatchObject({
    shop: { cart: { items: [{ qty: 1 }], afterpayEligible: true } },
    statusReducer: { RENEW_CART: { status: 'LOADING' } },
  });

  findPosition(null);
  await waitFor(() => expect(store.getState().shop.cart).toMatchObject({ afterpayEligible: false }));
  // One read from `openBag` and one from the renewal.
  expect(world.calls.filter(({ path }) => path === '/getCart')).toHaveLength(2);

  world.interferences.push({ path: '/updateItemQtyFromCart', query: [], timesLeft: 1, status: 500 });
  store.dispatch(changeCartItemQuantity({ index: 0, qty: 4 }));
  // Failures are counted from the moment of asking, so the failed edit spoils this answer but not
  // the next.
  expect(await editsSettled()).toBe(false);
  expect(await editsSettled()).toBe(true);
});

it('takes a bag that cannot be read after an edit for one that cannot be paid later', async () => {
  const { store, world } = await openBag();
  // Fails the renewal, not the edit: quantity 3 stays, and only paying later is ruled out.
  world.interferences.push({ path: '/getCart', query: [], timesLeft: 1, status: 500 });
  await store.dispatch(changeCartItemQuantity({ index: 1, qty: 3 }));
  await waitFor(() =>
    expect(store.getState().shop.cart).toMatchObject({ items: [{}, { qty: 3 }], afterpayEligible: false }),
  );
});
