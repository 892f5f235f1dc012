/*
 * Describes sample calls for the product and review answers, with the shape each should return.
 * One kit serves them all.
 */
import { z } from 'zod';

import { ProductAnswer } from '@/data/records/productPage';
import { ReviewPage } from '@/data/records/review';

import type { CasesOf } from '../server/case';

import { product } from './catalogue';

/**
 * Sent both as a code and as a URL key, so the product must be found by either. It is also looked
 * up while this module loads, and a missing one throws there.
 */
const code = 'chestnut-brown-5n';

export const productCases: CasesOf<'product'> = {
  getProductByCode: { as: 'subscriber', sends: { code }, gives: ProductAnswer },
  getProductByKey: { sends: { key: code }, gives: ProductAnswer },
  getDoorDashEligible: {
    sends: { products: [code], locationContext: { coordinates: { latitude: 40.7, longitude: -74 } } },
    gives: z.object({ [code]: z.boolean() }),
  },
};

/**
 * The rating is text, as the filter compares text; the empty lists filter nothing.
 */
export const reviewCases: CasesOf<'review'> = {
  getProductReviews: {
    sends: {
      productId: product(code).id,
      filters: { rating: ['5'], hairTypes: [], grayAmount: [], ageRange: [] },
    },
    gives: ReviewPage,
  },
};
