/*
 * Loads the first reviews of the shown variant and presents them in a block that opens and closes.
 * The request goes out only while the screen has focus and the variant has reviews; the list
 * itself is read from the store by product id. The parent owns the open state, and opening the
 * block by any route scrolls to it shortly afterwards.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Button } from '@/components/Button';
import { Loader } from '@/components/Loader';
import { SectionHeader } from '@/components/SectionHeader';
import { useToastError } from '@/components/Toast';
import { Colors, DEFAULT_HORIZONTAL_SEPARATION, spacing } from '@/components/tokens';
import type { ShownProduct } from '@/data/requests/product';
import { getPreviewReviewsForPdp } from '@/data/requests/product';
import type { RootState } from '@/data/store/state';
import { useOwnRequest } from '@/data/store/useOwnRequest';
import { go } from '@/navigation/go';
import { REVIEWS_SCREEN } from '@/navigation/routes';
import { strings } from '@/text/strings';

import { Review } from '../reviews/Review';
import { StarRating } from '../reviews/StarRating';
import { PREVIEW_REVIEWS_PER_PAGE, reviewQuery } from '../reviews/reviewQuery';

const texts = strings.PDP_SCREEN.reviews;
/** Until the opened block has its height. */
const OPENING_MS = 100;

interface ReviewsPreviewProps {
  product: ShownProduct;
  reviewsCollapsed: boolean;
  setReviewsCollapsed: (isCollapsed: boolean) => void;
  scrollToReviews: () => void;
}

/** The first reviews of the shade on show. */
export function ReviewsPreview({
  product,
  reviewsCollapsed,
  setReviewsCollapsed,
  scrollToReviews,
}: ReviewsPreviewProps) {
  const { id, reviewInfo } = product;
  const hasReviews = Boolean(reviewInfo?.count);
  const isWanted = useIsFocused() && hasReviews;
  // The memo keeps one request per id and focus period. A fresh object on each render would look
  // like a new request to the hook.
  const { status, error } = useOwnRequest(
    useMemo(
      () => (isWanted ? getPreviewReviewsForPdp(reviewQuery(id, PREVIEW_REVIEWS_PER_PAGE)) : undefined),
      [id, isWanted],
    ),
  );
  const reviews = useSelector((state: RootState) => state.review.previewReviews[id]);
  useToastError(error);
  // Another shade, or losing or regaining focus, closes the block again, so an open state never
  // carries over to other reviews.
  useEffect(() => setReviewsCollapsed(true), [setReviewsCollapsed, id, isWanted]);

  // Reviews already in the store stay visible during a reload; the loader is for when there are
  // none.
  const isAwaited = status === 'LOADING' && !reviews;
  // The parent makes a new function on each render. As an effect event it can be called in its
  // latest form without being a dependency that would restart the timer.
  const scroll = useEffectEvent(scrollToReviews);
  useEffect(() => {
    if (reviewsCollapsed) return;
    const timer = setTimeout(() => scroll(), OPENING_MS);
    // Closing the block or leaving the page within the delay cancels the scroll.
    return () => clearTimeout(timer);
  }, [reviewsCollapsed]);

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!hasReviews) return null;
  return (
    <View style={styles.block}>
      <SectionHeader
        title={texts.title}
        collapsed={reviewsCollapsed}
        onPress={() => setReviewsCollapsed(!reviewsCollapsed)}
      />
      {!reviewsCollapsed && (
        <>
          {isAwaited ? (
            <Loader style={styles.waiting} />
          ) : (
            <StarRating renderStar rating={reviewInfo.average} reviewsCount={reviewInfo.count} />
          )}
          {reviews?.map((review) => (
            <Review key={review.id} review={review} />
          ))}
          <Button
            large
            inverseStyle
            title={texts.showAll}
            accessibilityHint={texts.showAllAccessibilityHint}
            style={styles.showAll}
            onPress={() => go(REVIEWS_SCREEN)}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingHorizontal: DEFAULT_HORIZONTAL_SEPARATION,
    backgroundColor: Colors.uiColor11,
    borderBottomWidth: 8,
    borderColor: Colors.uiColor5,
  },
  waiting: { height: 100 },
  showAll: { height: 48, marginBottom: spacing['2xl'] },
});
