/*
 * Checks how the choices for a page get into the session and out again through the hooks that read
 * them. Answers are faked at `httpClient`, so the parsing, merging and storing in between are the
 * real ones. The session store and the last product in `useDYChoose` live at module level: the
 * store is cleared after each test, the last product is not.
 */
import { act } from '@testing-library/react-native';

import { httpClient } from '@/data/api/httpClient';
import type { PageView } from '@/data/api/operations/personalisation';
import { useSession } from '@/data/session/useSession';

import { renderScreenHook } from '../../../tests/renderScreen';

import { useDYPencilBanner, useDYProductRecommendations } from './choices';
import { DynamicYieldStorage } from './dynamicYieldStorage';
import { useDYChoose } from './useDYChoose';

/**
 * Without `data` there is no variation, so the mutation finds no payload and leaves the name out
 * of what it merges.
 */
const choice = (name: string, data?: object) => ({
  id: 1,
  name,
  type: 'DECISION',
  variations: data ? [{ id: 1, payload: { type: 'CUSTOM_JSON', data } }] : [],
  groups: [],
});
const page: PageView = {
  dyid: '',
  dysession: '',
  selectors: [],
  data: [],
  pageType: 'OTHER',
  locationScreenName: 'A',
  referrerScreenName: 'B',
};

function setUp() {
  const { result } = renderScreenHook(useDYChoose);
  return (choices: object[]) => {
    const cookies = [{ name: '_dyid_server', value: 'visitor-1', maxAge: '1' }];
    jest.spyOn(httpClient, 'request').mockResolvedValue({ data: { choices, cookies } });
    return act(() => result.current.chooseDYDataMutation(page));
  };
}

afterEach(() => useSession.getState().clear());

it('adds the choices of a page to those of earlier ones and remembers the visitor', async () => {
  const choose = setUp();
  await choose([choice('banner', { siteMessages: ['Hello'] }), choice('kept', { a: 1 })]);
  // Three ways to have no payload: an empty list, a variation without one, and no list. None of
  // them may wipe the earlier `{ a: 1 }`.
  await choose([
    choice('banner', { siteMessages: ['Again'] }),
    choice('kept'),
    { ...choice('kept'), variations: [{ id: 2 }] },
    { ...choice('kept'), variations: undefined },
  ]);
  expect(useSession.getState().dyData).toEqual({ banner: { siteMessages: ['Again'] }, kept: { a: 1 } });
  // The mutation awaits its save, so the ids can be read back at once.
  expect(await new DynamicYieldStorage('').getDY()).toEqual({ dyCustomerId: 'visitor-1', sessionId: '' });
});

it('keeps what goes with a product until another one shows, even if no answer comes for that', async () => {
  const known = { products: { slots: [] }, banner: { siteMessages: ['Hello'] } };
  jest.spyOn(httpClient, 'request').mockRejectedValue(new Error('Network Error'));
  const { chooseDYDataMutation } = renderScreenHook(useDYChoose).result.current;
  // The order matters. The first gloss is a new product and drops `products`, the second is the
  // same one and drops nothing, and mask is new again.
  for (const { product, left } of [
    { product: 'gloss', left: { banner: known.banner } },
    { product: 'gloss', left: known },
    { product: 'mask', left: { banner: known.banner } },
  ]) {
    useSession.getState().setDyData(known);
    const asked = chooseDYDataMutation({ ...page, selectors: ['products'] }, product);
    await expect(asked).rejects.toThrow('Network Error');
    // Forgotten selectors stay as keys with the value undefined, which `toEqual` treats as absent.
    expect(useSession.getState().dyData).toEqual(left);
  }
});

it('gives readers only what has the shape they need', () => {
  useSession.getState().setDyData({
    products: {
      slots: [
        { slotId: 's1', sku: 'k1', productData: { name: 'Gloss', description: null } },
        { slotId: 's2' },
        { productData: null },
      ],
    },
    broken: { siteMessages: 'text' },
  });
  const products = renderScreenHook(() => useDYProductRecommendations({ selector: 'products' }));
  // The product has no `sku`, so its id is the slot's `k1`, and its null description becomes
  // undefined. The slots without a product are dropped.
  expect(products.result.current.dyProductRecommendations).toEqual([
    { name: 'Gloss', id: 'k1', slotId: 's1' },
  ]);
  // A text where a list is needed fails the whole shape, so the hook has no messages to give.
  expect(
    renderScreenHook(() => useDYPencilBanner({ selector: 'broken' })).result.current.dySiteMessages,
  ).toBeUndefined();
});
