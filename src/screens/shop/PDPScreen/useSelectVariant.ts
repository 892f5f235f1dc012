/*
 * Turns a press on an item of the selector into one of three outcomes: a way to more colors, new
 * route params, or another selected product in the store. They are tried in that order, and the
 * first that fits ends the handling.
 */
import { useNavigation } from '@react-navigation/native';

import { setSelectedProduct } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import { go } from '@/navigation/go';
import type { ParametersOf, ScreenProps } from '@/navigation/parameters';
import type { PDP_SCREEN } from '@/navigation/routes';
import { SEE_ALL_PRODUCTS_TYPE_SCREEN } from '@/navigation/routes';
import { productTypes } from '@/text/constants';

import type { LoadedProduct } from './loadedProduct';
import type { SelectorItem } from './recommendations/useItems';
import { MORE_COLORS } from './recommendations/useItems';

/** Shows the shade or variant that was pressed, or leads to those that the page doesn't list. */
export function useSelectVariant(
  { product, selectedProduct, recommendations, ...entry }: LoadedProduct,
  { variants, subscriptionId }: ParametersOf<typeof PDP_SCREEN>,
  tryOn: () => void,
) {
  const dispatch = useAppDispatch();
  const { setParams } = useNavigation<ScreenProps<typeof PDP_SCREEN>['navigation']>();

  const seeMoreColors = () => {
    const { product_type: productType } = selectedProduct;
    // Only a color kit with a best match opens the try-on; anything else goes to the list of its
    // product type.
    if (recommendations.bestMatch && productType === productTypes.COLOR_KIT) {
      tryOn();
    } else {
      go(SEE_ALL_PRODUCTS_TYPE_SCREEN, {
        productType,
        subscriptionId: subscriptionId ?? entry.subscriptionId ?? undefined,
      });
    }
  };

  return ({ id, key = '', code }: SelectorItem) => {
    if (id === MORE_COLORS) return seeMoreColors();
    // The list that they come from tells less of them than their page shows.
    if (variants) return setParams({ code, key: undefined });
    // The page's own product is matched by id, the others are looked up by key. An unknown key
    // changes nothing. The store entry is still addressed by the page's product, whichever shade
    // was chosen.
    const chosen = id === product.id ? product : recommendations[key];
    if (chosen) dispatch(setSelectedProduct({ code: product.code, selectedProduct: chosen }));
  };
}
