/*
 * Loads products and their reviews, and holds the plain actions for what the customer picks on a
 * product: shade, quantity, review order. A product is fetched by URL key or code, refused if it
 * is not for sale, and trimmed before it reaches the store. The full review list and the previews
 * share one typed request, but only the list can be cut short and tells whether its page replaces
 * the earlier ones.
 */
import { operations } from '@/data/api/operations';
import type { ReviewQuery } from '@/data/api/operations/product';
import { ProductService } from '@/data/api/services';
import { typedRequest } from '@/data/api/typedRequest';
import { ReviewPage } from '@/data/records/review';
import type { ProductDetails } from '@/data/records/shop';
import type { ResultOf } from '@/data/store/requestAction';
import { Cancelled, plainAction, Refusal, requestAction } from '@/data/store/requestAction';
import { isForSale } from '@/text/forSale';

import { filterProductData } from './trimAnswers';

/** A URL key wins over the code. */
export const getProduct = requestAction(
  'GET_PRODUCT',
  async ({ code, key }: { code?: string; key?: string }) => {
    // Without a key the code must be given; the types do not enforce that.
    const { data } =
      typeof key === 'string'
        ? await ProductService.getProductByKey({ key })
        : await ProductService.getProductByCode({ code: code! });
    const { product } = data;
    // Checked before anything is returned, so a product that is no longer sold ends as an error
    // with this text.
    if (!isForSale({ code: product.code, type: product.product_type }))
      throw new Refusal('DEPRECATED_PRODUCT');
    // The key goes along so that the store can map it to the product's code.
    return filterProductData({ ...data, ...(typeof key === 'string' && { key }) });
  },
);

/** The main product, or a shade or variant of it that the customer picked. */
export type ShownProduct = ResultOf<typeof getProduct>['product'] | ProductDetails;
export const setSelectedProduct = plainAction<{ code: string; selectedProduct: ShownProduct }>(
  'SET_SELECTED_PRODUCT',
);
/** Takes a product's code. */
export const resetProductSelection = plainAction<string>('RESET_PRODUCT_SELECTION');
export const setProductQty = plainAction<{ code: string; qty: number }>('SET_PRODUCT_QTY');
export const setCurrentProductCode = plainAction<string>('SET_CURRENT_PRODUCT_CODE');

const reviewsFor = (query: ReviewQuery) =>
  typedRequest(operations.review.getProductReviews, ReviewPage, query);

export const getProductReviewsForPdp = requestAction(
  'GET_PRODUCT_REVIEWS_FOR_PDP',
  async ({ list, ...query }: ReviewQuery & { list?: AbortSignal }) => {
    // At once, so that the next list can ask for its own pages.
    const ended = new Promise<never>((_, reject) =>
      list?.addEventListener('abort', () => reject(new Cancelled())),
    );
    // Aborting `list` ends the wait, not the HTTP request, whose late answer is then dropped.
    // Without a `list`, `ended` never settles and the request alone decides.
    const page = await Promise.race([reviewsFor(query), ended]);
    // A missing page and page 0 both replace the list; page 1 and later are appended.
    return { ...page, shouldReplace: !query.page };
  },
);
export const getPreviewReviewsForPdp = requestAction(
  'GET_PREVIEW_REVIEWS_FOR_PDP',
  async (query: ReviewQuery) => ({
    productId: query.productId,
    reviews: (await reviewsFor(query)).reviews,
  }),
);
/** The previews stay. */
export const resetReviews = plainAction('RESET_REVIEWS');

/** By group, whether each answer is ticked. */
export type ReviewFilters = Record<
  'rating' | 'hair_types' | 'gray_amount' | 'age_range',
  Record<string, boolean>
>;

interface ReviewOrder {
  sortBy?: string;
  filters?: ReviewFilters;
}
export const setReviewSortAndFilters = plainAction<ReviewOrder>('SET_REVIEWS_SORT_AND_FILTERS');
