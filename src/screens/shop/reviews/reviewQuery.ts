/*
 * Turns the ticked boxes of the review filter into the query for a page of reviews, and counts
 * them.
 */
import type { ReviewQuery } from '@/data/api/operations/product';
import type { ReviewFilters } from '@/data/requests/product';
import { sortByTypes } from '@/text/productConstants';

export const PREVIEW_REVIEWS_PER_PAGE = 3;
export const REVIEWS_PER_PAGE = 10;

/**
 * { a: true, b: false } gives ['a'], and a missing group gives an empty list.
 */
const ticked = (group: Record<string, boolean> = {}) => Object.keys(group).filter((answer) => group[answer]);

/**
 * Counts answers, not groups: two ratings and one age range make 3.
 */
export const amountOfFilters = (filters?: ReviewFilters) =>
  Object.values(filters ?? {}).flatMap(ticked).length;

interface Asked {
  filters?: ReviewFilters;
  sortBy?: string;
  page?: number;
}

/**
 * Without options it asks for the newest reviews, from page 0.
 */
export const reviewQuery = (
  productId: number,
  itemsPerPage: number,
  { filters, sortBy = sortByTypes.NEWEST, page = 0 }: Asked = {},
): ReviewQuery => ({
  productId,
  itemsPerPage,
  filters: {
    rating: ticked(filters?.rating),
    ageRange: ticked(filters?.age_range),
    hairTypes: ticked(filters?.hair_types),
    grayAmount: ticked(filters?.gray_amount),
  },
  sortBy,
  page,
});
