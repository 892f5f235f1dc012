import { z } from 'zod';

import { ProductDetails, ShopProduct } from './shop';

export const RecommendedAddOn = z.object({
  id: z.number(),
  name: z.string(),
  price: z.number(),
  thumb: z.object({ url: z.string() }),
  /** May hold HTML. */
  wantText: z.string(),
  recommended: z.boolean().optional(),
  ingredients: z.string().optional(),
});
export type RecommendedAddOn = z.infer<typeof RecommendedAddOn>;

/** A product with what surrounds it on its page, and how the customer's subscriptions can take it. */
export const ProductAnswer = z.object({
  product: ProductDetails,
  /** By the reason: "bestMatch", "customerMatch", "mostPopular" and so on. */
  recommendations: z.record(z.string(), ProductDetails),
  bestMatch: z.string().optional(),
  promoMessages: z.array(z.string()),
  recommendedAddOn: RecommendedAddOn.nullish(),
  recommendedXSell: z.array(ShopProduct),
  subscriptionId: z.number().nullish(),
  /** The whole content of that subscription. */
  subscriptionItems: z
    .array(
      z.object({
        product_id: z.number(),
        qty: z.number(),
        isAttachment: z.boolean(),
        attachedToSubscription: z.boolean(),
        product: z.object({ name: z.string() }),
      }),
    )
    .optional(),
  subscriptionPaymentProfile: z
    .object({ paymentProfileId: z.number(), paymentGateway: z.string() })
    .nullish(),
  subscriptionOfProductType: z.object({ product: z.object({ id: z.number(), name: z.string() }) }).nullish(),
  colorPlusSubscription: z.object({ subscriptionId: z.number(), membershipActive: z.boolean() }).nullish(),
  /** Product types that can come with every shipment of that subscription. */
  subscriptionAttachments: z.array(z.string()).optional(),
});
export type ProductAnswer = z.infer<typeof ProductAnswer>;
