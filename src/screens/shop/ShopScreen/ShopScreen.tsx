/*
 * Builds the shop from a title, banners and a row of products for each category. Personalised
 * content enters in three places: extra site messages, banners that take the place of the rotating
 * ones, and recommendations that replace one category's items. A loader covers the whole screen
 * while site messages are awaited; after that ShopCategories obtains the categories and calls the
 * function below with them and a lasting press handler, which the memoised rows rely on.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';

import { Loader } from '@/components/Loader';
import { RotatingBanners } from '@/components/RotatingBanners';
import { Screen } from '@/components/Screen';
import type { ListedProduct } from '@/components/ShopItem';
import { Text } from '@/components/Text';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import { useAreSiteMessagesAwaited } from '@/data/session/useAreSiteMessagesAwaited';
import {
  ShopSelectors,
  useDYPencilBanner,
  useDYProductRecommendations,
} from '@/integrations/personalisation';
import { SHOP_SCREEN } from '@/navigation/routes';
import { SITE_MESSAGES } from '@/text/constants';
import { strings } from '@/text/strings';

import { ShopCategories } from '../ShopCategories';

import { ShopCategoryItemList } from './ShopCategoryItemList';
import { ShopScreenDYBanners } from './ShopScreenDYBanners';
import { useDYShopBanners } from './useDYShopBanners';

/** The category whose items the personalisation service may choose. */
const PERSONAL_CATEGORY = 'based on color quiz';
/** So many have their products in sight below the banners. */
const FIRST_CATEGORIES = 1;

/** Its children come with the products: not while those load, nor when they fail to. */
export function ShopScreen({ children }: PropsWithChildren) {
  // The personalisation hooks stand above the early return, so they run in the same order whether
  // or not the loader shows.
  const { dySiteMessages } = useDYPencilBanner({ selector: ShopSelectors.PENCIL_BANNER });
  const { dyProductRecommendations } = useDYProductRecommendations({
    selector: ShopSelectors.RECOMMENDED_PRODUCTS,
  });
  const { dyShopBanners } = useDYShopBanners();
  // This hook is called at each render too, and no other may follow it here, as the return would
  // skip that one.
  if (useAreSiteMessagesAwaited()) return <Loader fullScreen />;

  // Case is ignored, so 'Based on Color Quiz' matches. Without recommendations the category keeps
  // its own items, and other categories are never touched.
  const itemsOf = (category: string, items?: ListedProduct[]) =>
    category.toLowerCase() === PERSONAL_CATEGORY && dyProductRecommendations.length
      ? dyProductRecommendations
      : items;

  // The fragment places the children next to the scrolling screen, so they don't scroll along with
  // the categories.
  return (
    <ShopCategories>
      {(categories, openItem) => (
        <>
          <Screen
            screenId={SHOP_SCREEN}
            isScrollView
            scrollViewProps={{ contentContainerStyle: styles.content }}
            topics={[SITE_MESSAGES.SHOP]}
            extraSiteMessages={dySiteMessages}
          >
            <Text type="H1" style={styles.title}>
              {strings.SHOP.title}
            </Text>
            {dyShopBanners?.length ? (
              <ShopScreenDYBanners banners={dyShopBanners} />
            ) : (
              <RotatingBanners topics={[SITE_MESSAGES.BANNER, 'shop']} isImage />
            )}
            <InSightFirst count={FIRST_CATEGORIES}>
              {Object.entries(categories).map(([name, items], index, all) => (
                <ShopCategoryItemList
                  key={name}
                  categoryName={name}
                  items={itemsOf(name, items)}
                  handleOnItemPress={openItem}
                  separator={index < all.length - 1}
                />
              ))}
            </InSightFirst>
          </Screen>
          {children}
        </>
      )}
    </ShopCategories>
  );
}

/** The first children don't wait until the others are drawn too. */
function InSightFirst({ count, children }: { count: number; children: ReactElement[] }) {
  // With 6 categories the first render uses the count of 1 and draws one row; a deferred render
  // with 6 then adds the rest. Fewer children than the count do no harm, since slice stops at the
  // end.
  return children.slice(0, useDeferredValue(children.length, count));
}

/**
 * The content has no side padding of its own: the title and the category rows bring theirs, which
 * lets the product lists run to the edge.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: spacing['4xl'] },
  title: {
    marginTop: spacing['2xl'],
    marginBottom: spacing.lg,
    marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
});
