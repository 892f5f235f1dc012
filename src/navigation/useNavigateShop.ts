import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { FreeProduct } from '@/data/requests/shop';
import { getProductsByType } from '@/data/requests/shop';
import { useAppStore } from '@/data/store/hooks';
import { productTypes } from '@/text/constants';
import { isForSale } from '@/text/forSale';

import { go } from './go';
import type { Id } from './parameters';
import { PDP_SCREEN, SEE_ALL_PRODUCTS_TYPE_SCREEN } from './routes';
import { useNavigations } from './useNavigations';

/**
 * Leads from a card of the shop to the right page: of the product, of gift cards, or of all products of a type. The
 * search for a type's products belongs to the screen that was tapped; others that are open don't follow it.
 */
export function useNavigateShop(subscriptionId?: Id) {
  const { getState, dispatch } = useAppStore();
  const navigation = useNavigation();
  const { goToGiftPDP } = useNavigations();
  const [search, setSearch] = useState<{ type: string; hasFailed?: boolean; error?: string }>();

  const handleGoToPDPScreen = (code?: string, type?: string, variants?: FreeProduct['variations']) => {
    if (type === productTypes.GIFTCARD) return goToGiftPDP();
    if (isForSale({ code, type })) go(PDP_SCREEN, { code, variants, subscriptionId });
  };

  const openType = async (type: string) => {
    setSearch({ type });
    const { status, error } = await dispatch(getProductsByType({ productType: type }));
    if (status === 'ERROR') return setSearch({ type, hasFailed: true, error });

    setSearch(undefined);
    // Who went elsewhere meanwhile is not called back.
    if (!navigation.isFocused()) return;
    const [first, ...others] = getState().shop.productsByType;
    if (others.length) go(SEE_ALL_PRODUCTS_TYPE_SCREEN, { productType: type, subscriptionId });
    else if (first) handleGoToPDPScreen(first.code);
  };

  return {
    handleGoToPDPScreen,
    handleOnItemPress: (code?: string, type?: string, variants?: FreeProduct['variations']) => {
      if (code) handleGoToPDPScreen(code, type, variants);
      else if (type) openType(type);
    },
    /** While the products of a tapped type are looked up. */
    showLoading: Boolean(search && !search.hasFailed),
    hasFailed: Boolean(search?.hasFailed),
    error: search?.error,
    retrySearch: () => search && openType(search.type),
    forgetSearch: () => setSearch(undefined),
  };
}
