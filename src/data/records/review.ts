/*
 * Checks product reviews and the pages that hold them. The hair, gray, age and invoice fields may
 * be null or absent; any other gap in one review fails its whole page.
 */
import { z } from 'zod';

export const Review = z.object({
  id: z.number(),
  product_id: z.number(),
  rating: z.number(),
  title: z.string(),
  comment: z.string(),
  name: z.string(),
  hair_type: z.string().nullish(),
  gray_amount: z.string().nullish(),
  age_range: z.string().nullish(),
  review_date: z.string(),
  sponsored: z.boolean(),
  invoice_id: z.number().nullish(),
  images: z.array(z.object({ url: z.string() })),
});
export type Review = z.infer<typeof Review>;

export const ReviewPage = z.object({ reviews: z.array(Review), totalCount: z.number() });
export type ReviewPage = z.infer<typeof ReviewPage>;
