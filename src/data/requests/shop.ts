/*
 * Loads categories, products and free gifts, and answers about availability and finished orders.
 * Categories set off a second request for their pictures, and a query by type first notes that
 * type in the store. Free gifts are put together from up to two back-end calls, whose groups of
 * products each become one gift with variations.
 */
import type { FreeGiftSettings } from '@/data/api/operations/settings';
import { ShopService } from '@/data/api/services';
import type { ShopProduct } from '@/data/records/shop';
import type { ResultOf } from '@/data/store/requestAction';
import { dataOf, plainAction, requestAction } from '@/data/store/requestAction';

import { getMediaObjects } from './settings';
import { filterProductsByType, parseVariations } from './trimAnswers';

/** Asks for the pictures that the categories name by number as well, without waiting for them. */
export const getCategories = requestAction('GET_CATEGORIES', async (_: void, { dispatch }) => {
  const { data } = await ShopService.getCategories();
  // `flatMap` drops the empty arrays, so items without a `mediaId` vanish: 1, undefined, 2 gives
  // [1, 2].
  const mediaIds = Object.values(data).flatMap((items) => items.flatMap(({ mediaId }) => mediaId || []));
  dispatch(getMediaObjects(mediaIds));
  return data;
});

export const setProductType = plainAction<string>('SET_PRODUCT_TYPE');

export const getProductsByType = requestAction(
  'GET_PRODUCTS_BY_TYPE',
  async (query: { productType: string }, { dispatch }) => {
    // Dispatched before the request, so the type is noted whether or not the products arrive.
    dispatch(setProductType(query.productType));
    return filterProductsByType((await ShopService.getProductsByType(query)).data);
  },
);

export const getFreeProducts = requestAction(
  'GET_FREE_PRODUCTS',
  async ({ tonelyx, ...types }: FreeGiftSettings) => {
    // Only the names of the settings matter here, not their values: { gloss: 1, hair_masks: 1 }
    // asks for 'gloss,hair_masks'. `tonelyx` is kept out because it holds product codes, not a
    // type.
    const { data: groups } = await ShopService.getProductsByTypes({
      productTypes: Object.keys(types).join(','),
    });
    const hasBundle = Boolean(tonelyx?.length);
    // Wrapped in an array, so that all products of the bundle form one group next to those by
    // type.
    const bundle = hasBundle ? [(await ShopService.getProductsByCodes({ codes: tonelyx! })).data] : [];
    // With a bundle, every group is named by its type, not only the bundle.
    return [...groups, ...bundle].flatMap((group) => freeProduct(group, hasBundle));
  },
);

export type FreeProduct = ResultOf<typeof getFreeProducts>[number];

/** One gift for each group that has products, its products being the variations to choose among. */
function freeProduct(group: ShopProduct[], isNamedByType: boolean) {
  const [first] = Array.isArray(group) ? group : [];
  // Inside `flatMap` an empty array adds nothing, so a group without products, or one that is no
  // array, yields no gift.
  if (!first) return [];
  // The first product lends the gift its code, texts, images and price.
  const { code, description, short_description, images, price, imagery, product_type } = first;
  const { hierarchy, product_type_display_name } = first;
  // The last level of the hierarchy gives the name unless types are asked for; the type's display
  // name also steps in when there is no hierarchy.
  const name = (!isNamedByType && hierarchy?.at(-1)?.name) || product_type_display_name;
  return {
    name: name.toUpperCase(),
    code,
    description,
    short_description,
    images,
    price,
    imagery,
    product_type,
    product_type_display_name,
    variations: parseVariations(group),
  };
}

export const getTonelyxProductMap = requestAction(
  'GET_TONELYX_PRODUCT_MAP',
  dataOf(ShopService.getTonelyxProductMap),
);
export const getBopisProductsAvailability = requestAction(
  'GET_BOPIS_PRODUCTS_AVAILABILITY',
  dataOf(ShopService.getBopisProductsAvailability),
);
export const getCheckoutConfirmation = requestAction(
  'GET_CHECKOUT_CONFIRMATION',
  dataOf(ShopService.getCheckoutConfirmation),
);

export const checkoutConfirmationReset = plainAction('CHECKOUT_CONFIRMATION_RESET');
export const setShowPvPlusInterstitial = plainAction<boolean>('SET_SHOW_PVPLUS_INTERSTITIAL');
