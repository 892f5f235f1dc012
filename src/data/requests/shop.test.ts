/*
 * Runs the product, review and shop requests against a simulated back end and looks at the slices
 * they fill. Much of it concerns loading twice: what the customer chose must survive a second
 * load, while what the back end no longer reports must go.
 */
import { httpClient } from '@/data/api/httpClient';

import { storeOf } from '../../../tests/localStore';

import {
  getProduct,
  getProductReviewsForPdp,
  resetProductSelection,
  setProductQty,
  setSelectedProduct,
} from './product';
import { getCategories, getFreeProducts } from './shop';

const KIT = 'chestnut-brown-5n';

it('starts at one piece, and keeps shade and quantity when a product is loaded again', async () => {
  const { store } = await storeOf('plus');
  const entry = () => store.getState().product.products[KIT]!;
  await store.dispatch(getProduct({ code: KIT }));
  // Until a shade is picked, the main product itself is the selected one.
  expect(entry()).toMatchObject({ qty: 1, selectedProduct: entry().product });

  const shade = entry().recommendations.mostPopular!;
  store.dispatch(setSelectedProduct({ code: KIT, selectedProduct: shade }));
  store.dispatch(setProductQty({ code: KIT, qty: 3 }));
  // The key wins, so the code is never asked for; 'ignored' is there to prove it.
  await store.dispatch(getProduct({ code: 'ignored', key: KIT }));
  expect(entry()).toMatchObject({ qty: 3, selectedProduct: { code: shade.code } });
  // Keys map to product codes. Here both happen to be the same string.
  expect(store.getState().product.keys).toEqual({ [KIT]: KIT });

  store.dispatch(resetProductSelection(KIT));
  expect(entry().qty).toBe(1);
  // A reset leaves no selection at all, unlike the first load, which selects the main product.
  expect(entry().selectedProduct).toBeUndefined();
});

it('forgets a subscription that has ended when a product is loaded again', async () => {
  const { store, world } = await storeOf('subscriber');
  const subscriptionId = () => store.getState().product.products[KIT]!.subscriptionId;
  await store.dispatch(getProduct({ code: KIT }));
  const [subscription] = world.findAccount('subscriber@velmora.example')!.subscriptions;
  expect(subscriptionId()).toBe(subscription!.id);
  // Changes the simulated account directly, so that the next load meets an ended subscription.
  subscription!.status = 'canceled';
  await store.dispatch(getProduct({ code: KIT }));
  // The second load has to remove the old id, not merely add what the answer holds.
  expect(subscriptionId()).toBeUndefined();
});

it('leaves products alone that were never loaded', async () => {
  const { store } = await storeOf('plus');
  // Neither action may create an entry for a code it does not know, as such an entry would have no
  // product in it.
  store.dispatch(setProductQty({ code: 'unknown', qty: 3 }));
  store.dispatch(resetProductSelection('unknown'));
  expect(store.getState().product.products).toEqual({});
});

it('fails for a retired product', async () => {
  const { store } = await storeOf('plus');
  await store.dispatch(getProduct({ code: 'everyday-shampoo' }));
  // The refusal's text is stored as the error, so screens can tell a retired product from other
  // failures.
  expect(store.getState().statusReducer.GET_PRODUCT).toEqual({
    status: 'ERROR',
    error: 'DEPRECATED_PRODUCT',
  });
});

it('appends later pages of reviews, starts again with the first, and drops what a list no longer waits for', async () => {
  const { store } = await storeOf('plus');
  const query = {
    productId: 105,
    itemsPerPage: 10,
    filters: { rating: [], hairTypes: [], grayAmount: [], ageRange: [] },
  };
  const count = () => store.getState().review.reviews.length;
  await store.dispatch(getProductReviewsForPdp(query));
  await store.dispatch(getProductReviewsForPdp({ ...query, page: 1 }));
  // The first query has no page and fills the list with ten; page 1 adds ten more.
  expect(count()).toBe(20);
  await store.dispatch(getProductReviewsForPdp({ ...query, sortBy: 'lowest', page: 0 }));
  // Page 0 counts as a first page too, so the twenty give way to ten.
  expect(count()).toBe(10);
  const { totalCount, reviews } = store.getState().review;
  // The total covers all pages, not just the ten that are loaded. Sorted by lowest, the list
  // begins with a rating of 1.
  expect([totalCount, reviews[0]!.rating]).toEqual([24, 1]);

  // The next list would never get its later pages if this one went on waiting.
  jest.spyOn(httpClient, 'request').mockReturnValueOnce(new Promise(() => {}));
  const list = new AbortController();
  // Awaited only after the abort: the mocked request never answers, so nothing but `list` can end
  // this one.
  const late = store.dispatch(getProductReviewsForPdp({ ...query, list: list.signal }));
  list.abort();
  await late;
  // The same array as before: the abandoned request neither emptied nor replaced the reviews.
  expect(store.getState().review.reviews).toBe(reviews);
});

it('asks for the pictures that categories name by number', async () => {
  const { store, world } = await storeOf('new');
  await store.dispatch(getCategories());
  // The pictures are asked for after the categories have arrived, which makes this the last call.
  expect(world.calls.at(-1)).toMatchObject({ path: '/getMediaObjects', query: { ids: '1,2' } });
});

// The first row has no bundle, so gifts may take their names from the product hierarchy. In the
// second, `tonelyx` lists codes instead of a type; its products form one more gift, and all gifts
// are named by type.
it.each([
  { settings: { gloss: 1, hair_masks: 1 }, names: ['HAIR GLOSS', 'HAIR MASK'] },
  {
    settings: { gloss: 1, tonelyx: 'tonelyx-shampoo-frizzaway-red,tonelyx-shampoo-frizzaway-none' },
    names: ['HAIR GLOSS', 'TONELYX SHADE-MATCHING CARE'],
  },
])('offers a free product for each of $settings', async ({ settings, names }) => {
  const { store } = await storeOf('new');
  await store.dispatch(getFreeProducts(settings));
  const { freeProducts } = store.getState().shop;
  expect(freeProducts).toMatchObject(names.map((name) => ({ name })));
  // The products of a group become variations of a single gift; the second of them has key 1.
  expect(freeProducts.at(-1)).toHaveProperty('variations.1.key', 1);
});
