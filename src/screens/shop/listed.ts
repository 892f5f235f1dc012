import type { ListedProduct } from '@/components/ShopItem';
import { isForSale } from '@/text/forSale';

/** Products that the shop still sells. */
export const listed = <Product extends ListedProduct>(products: readonly Product[]) =>
  products.filter(({ code, type }) => isForSale({ code, type }));
