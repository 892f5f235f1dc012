import type { ProductEntry } from '@/data/store/slices/product';
import type { RootState } from '@/data/store/state';

const NOTHING = {};

export const shopSelector = (state: RootState) => state.shop;
export const checkoutConfirmationSelector = (state: RootState) => state.shop.checkoutConfirmation;
export const bundleProductMapsSelector = (state: RootState) => state.shop.bundleProductMaps;

/** The header's count and an add bring the lines alone; only a whole bag has totals. */
export const isBagLoadedSelector = (state: RootState) => Boolean(state.shop.cart?.totals);

/** What was loaded of a product: by its URL key where that is known, else by its code. */
export function productSelector(
  { product: { products, keys } }: RootState,
  key: string | null | undefined,
  code?: string,
): Partial<ProductEntry> {
  return products[keys[key ?? ''] ?? code ?? ''] ?? NOTHING;
}
