import type { Review } from '@/data/records/review';
import * as requests from '@/data/requests/product';

import type { Slice } from '../slice';
import { on } from '../slice';

export interface ReviewState {
  /** Page after page. */
  reviews: Review[];
  previewReviews: Review[];
  totalCount: number | null;
  sortReviewsBy?: string;
  reviewFilters?: requests.ReviewOrder['filters'];
}

const initial: ReviewState = { reviews: [], previewReviews: [], totalCount: null };

const forgetAllButPreview = ({ previewReviews }: ReviewState) => ({ ...initial, previewReviews });

export const review: Slice<ReviewState> = {
  initial,
  signOut: forgetAllButPreview,
  handlers: [
    on(requests.getProductReviewsForPdp.success, (state, { reviews, totalCount, shouldReplace }) => {
      state.reviews = shouldReplace ? reviews : [...state.reviews, ...reviews];
      state.totalCount = totalCount;
    }),
    on(requests.getPreviewReviewsForPdp.success, (state, { reviews }) => {
      state.previewReviews = reviews;
    }),
    on(requests.resetReviews, (state, isPreviewForgotten) =>
      isPreviewForgotten ? initial : forgetAllButPreview(state),
    ),
    on(requests.setReviewSortAndFilters, (state, { sortBy, filters }) => {
      state.sortReviewsBy = sortBy;
      state.reviewFilters = filters;
    }),
  ],
};
