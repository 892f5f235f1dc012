import { z } from 'zod';

import { anyValue } from './fields';

/** A promotion in force on a bag, an order, a subscription or a salon visit. Numbers named like questions are flags. */
export const AppliedPromo = z.object({
  id: z.number(),
  code: z.string().nullish(),
  displayName: z.string(),
  amount: z.number(),
  displayAmount: z.number(),
  type: z.string().nullish(),
  agentCanRemove: z.boolean(),
  asCredits: z.boolean(),
  can_remove: z.number(),
  hide_promo_code: z.number(),
  persist: z.boolean(),
  offers: z.array(
    z.object({
      type: z.string(),
      display_name: z.string(),
      showOriginalPrice: z.number(),
      amount: z.string().optional(),
      applyToType: z.string().optional(),
      applyToWhich: z.string().optional(),
      applyToNth: z.number().optional(),
      applyToCode: z.string().nullish(),
      /** Of free shipping: the shipping method that it pays for. */
      shippingTypeCode: z.string().optional(),
      isSubscription: z.string().optional(),
      maximum: anyValue,
      displayAmount: z.number(),
    }),
  ),
});
export type AppliedPromo = z.infer<typeof AppliedPromo>;
