import type { ListedProduct } from '@/components/ShopItem';
import { isRetiredProduct } from '@/text/productConstants';

/** Products that the shop still sells. */
export const listed = <Product extends ListedProduct>(products: readonly Product[]) =>
  products.filter(({ code, type }) => !isRetiredProduct({ code, type }));
