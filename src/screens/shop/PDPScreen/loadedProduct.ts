import type { ShownProduct } from '@/data/requests/product';
import type { ProductEntry } from '@/data/store/slices/product';

/** A product with the shade or variant of it that is on show. */
export type LoadedProduct = ProductEntry & { selectedProduct: ShownProduct };

/** What the store holds of a product, once it was loaded. */
export function loadedProduct(entry: Partial<ProductEntry>): LoadedProduct | undefined {
  const { product, selectedProduct = product } = entry;
  return selectedProduct && { ...(entry as ProductEntry), selectedProduct };
}
