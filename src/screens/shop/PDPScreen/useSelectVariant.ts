import type { ShownProduct } from '@/data/requests/product';
import { setSelectedProduct } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import { go } from '@/navigation/go';
import type { Id } from '@/navigation/parameters';
import { SEE_ALL_PRODUCTS_TYPE_SCREEN } from '@/navigation/routes';
import { productTypes } from '@/text/constants';

import type { LoadedProduct } from './loadedProduct';
import type { SelectorItem } from './recommendations/useItems';
import { MORE_COLORS } from './recommendations/useItems';

/** Of a gift: a product that is also an entry of the selector. */
export type Variant = ShownProduct & SelectorItem;

/** Shows the shade or variant that was pressed, or leads to those that the page doesn't list. */
export function useSelectVariant(
  { product, selectedProduct, recommendations, ...entry }: LoadedProduct,
  variants: Variant[] | undefined,
  subscriptionId: Id | undefined,
  tryOn: () => void,
) {
  const dispatch = useAppDispatch();

  const seeMoreColors = () => {
    const { product_type: productType } = selectedProduct;
    if (recommendations.bestMatch && productType === productTypes.COLOR_KIT) {
      tryOn();
    } else {
      go(SEE_ALL_PRODUCTS_TYPE_SCREEN, {
        productType,
        subscriptionId: subscriptionId ?? entry.subscriptionId ?? undefined,
      });
    }
  };

  return ({ id, key = '' }: SelectorItem) => {
    if (id === MORE_COLORS) return seeMoreColors();
    const chosen = id === product.id ? product : (variants?.[Number(key)] ?? recommendations[key]);
    if (chosen) dispatch(setSelectedProduct({ code: product.code, selectedProduct: chosen }));
  };
}
