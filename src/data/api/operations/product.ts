/*
 * Describes the reads of products, by code or URL key, of their DoorDash eligibility and of their
 * reviews.
 */
import type { ProductAnswer } from '@/data/records/productPage';
import type { ReviewPage } from '@/data/records/review';

import { get, gives, post, sends } from '../operation';

export interface DoorDashQuery {
  products: string[];
  /**
   * May be left out, but once given it needs both coordinates, under their full names and not as
   * `lat` and `lon`.
   */
  locationContext?: { coordinates: { latitude: number; longitude: number } };
}
/**
 * All four filter groups must be present, with an empty list where nothing is ticked.
 */
export interface ReviewQuery {
  productId: number;
  itemsPerPage?: number;
  /** The answers that the customer ticked in each group. */
  filters: Record<'rating' | 'hairTypes' | 'grayAmount' | 'ageRange', string[]>;
  sortBy?: string;
  /** 0 is the first. */
  page?: number;
}

export const productOperations = {
  getProductByCode: get('/getProductByCode', sends<{ code: string }>, gives<ProductAnswer>),
  getProductByKey: get('/getProductByURLKey', sends<{ key: string }>, gives<ProductAnswer>),
  getDoorDashEligible: get('/getDoorDashEligible', sends<DoorDashQuery>, gives<Record<string, boolean>>),
};

export const reviewOperations = {
  getProductReviews: post('/getProductReviews', sends<ReviewQuery>, gives<ReviewPage>),
};
