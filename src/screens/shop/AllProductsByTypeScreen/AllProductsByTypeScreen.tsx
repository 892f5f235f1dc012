/*
 * Lists the products of one type, asked for by the route's parameter and read from the shop state.
 * The title, the banner for gifts and the refresh go by the type in that state, not by the
 * parameter. A press opens the product's page and passes on the subscription details the screen
 * was opened with, except for gift cards, which have a page of their own.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { useRefreshControls } from '@/components/PullToRefreshScrollView';
import { RotatingBanners } from '@/components/RotatingBanners';
import { useLasting } from '@/components/useLasting';
import { getProductsByType } from '@/data/requests/shop';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { go } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import { PDP_SCREEN, SEE_ALL_PRODUCTS_TYPE_SCREEN } from '@/navigation/routes';
import { useNavigations } from '@/navigation/useNavigations';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { RefreshControl } from '@/platform/RefreshControl';
import { productTypes, SITE_MESSAGES } from '@/text/constants';

import { ProductGrid } from './ProductGrid';
import { titleOf } from './typeHeaders';

const GIFTS = 'holiday-gift';

/** All products of one type. */
export function AllProductsByTypeScreen({
  route: { params },
}: ScreenProps<typeof SEE_ALL_PRODUCTS_TYPE_SCREEN>) {
  const { productType, subscriptionId, currentProductId, currentProductName, fromMemberShipTab } =
    params ?? {};
  const forSubscription = { subscriptionId, currentProductId, currentProductName, fromMemberShipTab };
  const { goToGiftPDP } = useNavigations();
  const { productsByType, productType: type = '' } = useSelector((state: RootState) => state.shop);
  // Memoized so that a render does not make a new request object; only another type does. Without
  // a type in the parameters there is no request at all.
  const request = useMemo(
    () => (productType ? getProductsByType({ productType }) : undefined),
    [productType],
  );
  const { status, error, retry } = useOwnRequest(request);
  // Refreshing repeats the type in the state, so it also works for a list that was opened without
  // a parameter.
  const { refreshing, onRefresh } = useRefreshControls(getProductsByType, { productType: type });

  const title = titleOf(type);
  useSetNavigationOptions(useMemo(() => ({ title }), [title]));

  const openProduct = useLasting((code?: string, itemType?: string) =>
    itemType === productTypes.GIFTCARD ? goToGiftPDP() : go(PDP_SCREEN, { code, ...forSubscription }),
  );

  // Products already in the state are shown at once, even while a request is loading or after it
  // has failed. An empty list counts as an answer only after success, and then gives an empty grid
  // instead of an error.
  if (!productsByType.length && status !== 'SUCCESS') {
    // With no request nothing is on its way, so the error page is shown rather than a loader that
    // would never end.
    const isLoading = request && status === 'LOADING';
    return isLoading ? <Loader fullScreen /> : <ErrorScreen error={error} onRetry={retry} />;
  }

  return (
    <ProductGrid
      screenId={SEE_ALL_PRODUCTS_TYPE_SCREEN}
      items={productsByType}
      onItemPress={openProduct}
      header={
        type === GIFTS ? <RotatingBanners topics={[SITE_MESSAGES.BANNER, 'gift-shop']} isImage /> : undefined
      }
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}
