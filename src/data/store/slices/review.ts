import type { Review } from '@/data/records/review';
import * as requests from '@/data/requests/product';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface ReviewState {
  /** Page after page. */
  reviews: Review[];
  /** By product: several product pages can be open on each other. */
  previewReviews: Record<number, Review[] | undefined>;
  totalCount: number | null;
  sortReviewsBy?: string;
  reviewFilters?: requests.ReviewFilters;
}

const initial: ReviewState = { reviews: [], previewReviews: {}, totalCount: null };

const forgetAllButPreview = ({ previewReviews }: ReviewState) => ({ ...initial, previewReviews });

export const review: Slice<ReviewState> = {
  initial,
  signOut: forgetAllButPreview,
  handlers: [
    on(requests.getProductReviewsForPdp.success, (state, { reviews, totalCount, shouldReplace }) => {
      state.reviews = shouldReplace ? reviews : [...state.reviews, ...reviews];
      state.totalCount = totalCount;
    }),
    on(requests.getPreviewReviewsForPdp.success, (state, { productId, reviews }) => {
      state.previewReviews[productId] = reviews;
    }),
    on(requests.resetReviews, forgetAllButPreview),
    on(requests.setReviewSortAndFilters, (state, { sortBy, filters }) => ({
      ...forgetAllButPreview(state),
      sortReviewsBy: sortBy,
      reviewFilters: filters,
    })),
  ],
};
