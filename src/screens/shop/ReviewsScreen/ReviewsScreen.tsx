/*
 * Shows a product's rating and, below it, its reviews, with more pages loaded as the list nears
 * its end. The outer component finds the product and shows an error when it has no review info;
 * the inner one can then count on an id for its request. One hook supplies the reviews, the
 * filters and the state of loading, and the filters flow on into the header button.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ErrorScreen } from '@/components/ErrorScreen';
import { HeaderButton } from '@/components/Header';
import { Loader } from '@/components/Loader';
import { PlaceholderView } from '@/components/PlaceholderView';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { Colors, containerStyles, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import type { ShownProduct } from '@/data/requests/product';
import { go } from '@/navigation/go';
import { FILTER_REVIEWS_SCREEN, REVIEWS_SCREEN } from '@/navigation/routes';
import { useSetNavigationOptions } from '@/navigation/useSetNavigationOptions';
import { strings } from '@/text/strings';

import { Review } from '../reviews/Review';
import { amountOfFilters } from '../reviews/reviewQuery';
import { useReviewedProduct } from '../reviews/useReviewedProduct';

import { RatingCard } from './RatingCard';
import { useReviews } from './useReviews';

const texts = strings.ALL_REVIEWS_SCREEN;

export function ReviewsScreen() {
  // The check sits in a component of its own because hooks can't be called conditionally:
  // useReviews below runs just for a product that exists.
  const product = useReviewedProduct();
  return product?.reviewInfo ? <Reviews product={product} /> : <ErrorScreen />;
}

function Reviews({ product }: { product: ShownProduct }) {
  const { reviews, filters, hasFailed, retry, isLoadingMore, isStuck, loadMore } = useReviews(product.id);
  // Memoised on the filters, so the options stay the same object through renders that merely add a
  // page.
  useSetNavigationOptions(useMemo(() => headerWith(amountOfFilters(filters)), [filters]));

  // Must come before the loader: after a failed first page the reviews are absent too, and the
  // loader would hide the retry.
  if (hasFailed) return <PlaceholderView onRetryTap={retry} />;
  // An empty array passes this check, so a search without matches shows the rating card and the
  // no-match text.
  if (!reviews) return <Loader fullScreen />;
  return (
    <FlatList
      testID={REVIEWS_SCREEN}
      data={reviews}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Review review={item} />}
      contentContainerStyle={styles.list}
      ListHeaderComponent={<RatingCard {...product.reviewInfo} />}
      ListEmptyComponent={
        <Text textAlign="center" color={Colors.textColor4} style={styles.none}>
          {texts.noMatch}
        </Text>
      }
      ListFooterComponent={
        <View style={styles.end}>
          {isLoadingMore && <Loader />}
          {isStuck && <TextButton text={strings.FULL_SCREEN_PLACEHOLDER.retryBtn} onTap={loadMore} />}
        </View>
      }
      onEndReachedThreshold={0.8}
      onEndReached={loadMore}
    />
  );
}

const headerWith = (amount: number) => ({
  title: texts.title,
  // With 2 filters applied the title ends in "(2)"; an amount of 0 leaves the plain text.
  headerRight: () => (
    <HeaderButton
      title={amount ? `${texts.filters} (${amount})` : texts.filters}
      accessibilityHint={texts.filtersHint}
      onPress={() => go(FILTER_REVIEWS_SCREEN)}
    />
  ),
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION },
  none: { marginBottom: spacing['2xl'] },
  end: { ...containerStyles.centerContainer, height: 67, borderTopWidth: 0.5, borderColor: Colors.uiColor5 },
});
