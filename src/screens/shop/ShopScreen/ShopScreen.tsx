import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { ErrorScreen } from '@/components/ErrorScreen';
import { Loader } from '@/components/Loader';
import { RotatingBanners } from '@/components/RotatingBanners';
import { Screen } from '@/components/Screen';
import { Text } from '@/components/Text';
import { DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import {
  ShopSelectors,
  useDYPencilBanner,
  useDYProductRecommendations,
} from '@/integrations/personalisation';
import { SHOP_SCREEN } from '@/navigation/routes';
import { useNavigateShop } from '@/navigation/useNavigateShop';
import { SITE_MESSAGES } from '@/text/constants';
import { strings } from '@/text/strings';

import { useShopCategories } from '../useShopCategories';

import { ShopCategoryItemList } from './ShopCategoryItemList';
import { ShopScreenDYBanners } from './ShopScreenDYBanners';
import { useDYShopBanners } from './useDYShopBanners';

/** The category whose items the personalisation service may choose. */
const PERSONAL_CATEGORY = 'based on color quiz';

export function ShopScreen() {
  const { categories, getCategoriesStatus, getCategoriesError, fetchCategories } = useShopCategories();
  const { handleOnItemPress, showLoading, hasFailed, error, retrySearch, forgetSearch } = useNavigateShop();
  const { dySiteMessages } = useDYPencilBanner({ selector: ShopSelectors.PENCIL_BANNER });
  const { dyProductRecommendations } = useDYProductRecommendations({
    selector: ShopSelectors.RECOMMENDED_PRODUCTS,
  });
  const { dyShopBanners } = useDYShopBanners();

  useEffect(fetchCategories, [fetchCategories]);

  if (hasFailed) return <ErrorScreen error={error} onRetry={retrySearch} onBack={forgetSearch} />;
  if (!categories) {
    return getCategoriesStatus === 'ERROR' ? (
      <ErrorScreen error={getCategoriesError} onRetry={fetchCategories} />
    ) : (
      <Loader fullScreen />
    );
  }

  const names = Object.keys(categories);
  return (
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
        {names.map((name, index) => {
          const isPersonal = name.toLowerCase() === PERSONAL_CATEGORY && dyProductRecommendations.length > 0;
          return (
            <ShopCategoryItemList
              key={name}
              categoryName={name}
              items={isPersonal ? dyProductRecommendations : categories[name]}
              handleOnItemPress={handleOnItemPress}
              separator={index < names.length - 1}
            />
          );
        })}
      </Screen>
      {showLoading && <Loader fullScreen />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing['4xl'] },
  title: {
    marginTop: spacing['2xl'],
    marginBottom: spacing.lg,
    marginHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
  },
});
