/*
 * Shows offers in two tabs, a featured product and a list, between an add to the bag and the bag
 * itself. useOffers supplies the products and what the bag holds, useOfferedAdds the adding and
 * its progress. While the add that led here is awaited there is only a loader; after that the tabs
 * appear, or the bag opens if there is nothing to offer. Continue goes from the featured tab to
 * the list if it has products, and otherwise on to the bag.
 */
import { useSharedValue } from 'react-native-reanimated';

import { Loader } from '@/components/Loader';
import { Tabs } from '@/components/Tabs';
import { goInstead } from '@/navigation/go';
import type { ScreenProps } from '@/navigation/parameters';
import type { CROSS_SELL_SCREEN } from '@/navigation/routes';
import { SHOPPING_BAG_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { FeaturedProduct } from './FeaturedProduct';
import { OffersPage } from './OffersPage';
import { RecommendedProductList } from './RecommendedProductList';
import { useCrossSellTracking } from './useCrossSellTracking';
import { useLeaveWhen } from './useLeaveWhen';
import { useOfferedAdds } from './useOfferedAdds';
import { useOffers } from './useOffers';

const texts = strings.RECOMMENDED;
/**
 * Made once outside the component, so that the header options are the same object on every render.
 */
const HEADER = { title: texts.title };
/** Places of the tabs. */
const FEATURED = 0;
/**
 * Both places must match the order of initialRoutes below, or Continue and the checks for an empty
 * tab would point at the wrong one.
 */
const PRODUCTS = 1;

const openBag = () => goInstead(SHOPPING_BAG_SCREEN);

/** Offers what goes with a product that was just bought, on the way to the bag. */
export function CrossSellScreen({ route: { params } }: ScreenProps<typeof CROSS_SELL_SCREEN>) {
  const { featuredProduct, products, bag } = useOffers();
  const { addToBag, pendingIds, isAdding, isAwaited, isListProductAdded } = useOfferedAdds(products);
  const scrollY = useSharedValue(0);
  useSetNavigationOptions(HEADER);
  // Until the add is done, the offers are those of the one before.
  useCrossSellTracking(params, isAwaited ? null : featuredProduct);

  // One kind of offer is enough to stay.
  const hasOffers = Boolean(featuredProduct) || products.length > 0;
  // The wait has to be over first: until then an empty result may only mean that the answer is not
  // in, and leaving would skip offers still to come.
  useLeaveWhen(!isAwaited && !hasOffers, openBag);
  // The loader also covers the moment between finding no offers and the bag opening.
  if (isAwaited || !hasOffers) return <Loader fullScreen />;

  // Judged by the bag's content, so a featured product that was in it before counts as added too.
  const isFeaturedAdded = Boolean(featuredProduct && bag.includes(featuredProduct.id));
  // A tab that has nothing to show passes her on. Without a featured product the first tab is
  // disabled and, if it is the current one, moves to the list; an empty list opens the bag. With
  // only a featured product, Continue therefore goes straight to the bag. Adding any product from
  // the list marks both tabs as done, while adding the featured one marks only its own.
  return (
    <Tabs
      scrollY={scrollY}
      initialRoutes={[
        { key: texts.featuredKey, title: texts.featured, disabled: !featuredProduct },
        { key: texts.productsKey, title: texts.products },
      ]}
      renderScene={({ route: { key }, tabIndex, setTabIndex }) =>
        key === texts.featuredKey ? (
          <OffersPage
            name={key}
            addition={
              featuredProduct
                ? { isAdded: isFeaturedAdded, onPress: () => addToBag(featuredProduct.id) }
                : undefined
            }
            isDone={isFeaturedAdded || isListProductAdded}
            isAdding={isAdding}
            onContinue={() => (products.length ? setTabIndex(PRODUCTS) : openBag())}
            isOver={tabIndex === FEATURED && !featuredProduct}
            onOver={() => setTabIndex(PRODUCTS)}
          >
            <FeaturedProduct product={featuredProduct} />
          </OffersPage>
        ) : (
          <OffersPage
            name={key}
            isDone={isListProductAdded}
            isAdding={isAdding}
            onContinue={openBag}
            isOver={tabIndex === PRODUCTS && !products.length}
            onOver={openBag}
          >
            <RecommendedProductList
              recommendedProducts={products}
              bag={bag}
              pendingIds={pendingIds}
              addToBag={addToBag}
            />
          </OffersPage>
        )
      }
    />
  );
}
