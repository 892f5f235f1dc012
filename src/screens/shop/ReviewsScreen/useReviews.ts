import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useToastError } from '@/components/Toast';
import { getProductReviewsForPdp, resetReviews } from '@/data/requests/product';
import { useAppDispatch } from '@/data/store/hooks';
import type { RootState } from '@/data/store/state';
import { useAction } from '@/data/store/useAction';
import { useOwnRequest } from '@/data/store/useOwnRequest';

import { REVIEWS_PER_PAGE, reviewQuery } from '../reviews/reviewQuery';

/** A product's reviews in the applied order, page after page, for as long as the screen is open. */
export function useReviews(productId: number) {
  const dispatch = useAppDispatch();
  const {
    reviews,
    totalCount,
    sortReviewsBy: sortBy,
    reviewFilters: filters,
  } = useSelector((state: RootState) => state.review);
  const { pageOf, firstPage, end } = useMemo(() => {
    const list = new AbortController();
    const pageOf = (page: number) => ({
      ...reviewQuery(productId, REVIEWS_PER_PAGE, { filters, sortBy, page }),
      list: list.signal,
    });
    return { pageOf, firstPage: getProductReviewsForPdp(pageOf(0)), end: () => list.abort() };
  }, [productId, filters, sortBy]);
  // What arrives late belongs to a list with another order or other filters.
  useEffect(() => end, [end]);
  const first = useOwnRequest(firstPage);
  const later = useAction(getProductReviewsForPdp);
  useToastError(first.error || later.outcome?.error);
  useEffect(() => () => void dispatch(resetReviews()), [dispatch]);

  const hasMore = first.status === 'SUCCESS' && reviews.length < (totalCount ?? 0);
  // The next page follows from what has arrived, so none is skipped after a failure.
  const page = Math.ceil(reviews.length / REVIEWS_PER_PAGE);
  return {
    filters,
    /** Absent until the first page is there. */
    reviews: first.status === 'SUCCESS' ? reviews : undefined,
    hasFailed: first.status === 'ERROR',
    retry: first.retry,
    isLoadingMore: later.isRunning,
    isStuck: hasMore && later.outcome?.status === 'ERROR',
    loadMore: () => void (hasMore && later.run(pageOf(page))),
  };
}
