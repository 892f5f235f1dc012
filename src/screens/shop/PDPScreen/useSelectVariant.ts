import { useNavigation } from '@react-navigation/native';

import type { ShownProduct } from '@/data/requests/product';
import { setSelectedProduct } from '@/data/requests/product';
import { updateSubscriptionColor } from '@/data/requests/subscription';
import { useAppDispatch } from '@/data/store/hooks';
import { go } from '@/navigation/go';
import type { Id, ScreenProps } from '@/navigation/parameters';
import type { PDP_SCREEN } from '@/navigation/routes';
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
) {
  const dispatch = useAppDispatch();
  const { setParams } = useNavigation<ScreenProps<typeof PDP_SCREEN>['navigation']>();

  /** The try-on closes by itself. The page stays, and leads on once the subscription has the color. */
  const showTriedOn = (shade: { id: Id; code: string }) => {
    setParams({ code: shade.code, key: undefined });
    if (subscriptionId) dispatch(updateSubscriptionColor({ subscriptionId, productId: Number(shade.id) }));
  };
  const seeMoreColors = () => {
    const { product_type: productType } = selectedProduct;
    if (recommendations.bestMatch && productType === productTypes.COLOR_KIT) {
      go('TryHairColorScreen', { originalProductCode: product.code, onHairColorSelect: showTriedOn });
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
