import { z } from 'zod';

import { PAYMENT_GATEWAYS } from '@/text/paymentConstants';

import { PostalAddress } from './address';

export type SplitTips = {
  agentId: number;
  amount: number;
  name: string;
  ratio?: number | null;
  type: string;
}[];

/** What a salon visit costs. */
export interface PaymentTotals {
  total: number;
  subTotal: number;
  taxTotal: number;
  serviceTotal: number;
  tips: number;
  credits: number;
  creditsBalance: number;
  useCredits: boolean;
  discount: number;
  paymentDetails?: { giftCard?: { display: string; amount: number; unused?: number } | null } | null;
  splitTips?: SplitTips;
}

/** A payment method as the server sends it and the store keeps it. Methods without a card lack what only cards have. */
export const PaymentProfileRecord = z.object({
  paymentProfileId: z.number(),
  paymentGateway: z.enum(PAYMENT_GATEWAYS),
  ccNum: z.string().optional(),
  ccType: z.string().optional(),
  displayName: z.string().optional(),
  displayGoodThru: z.string().optional(),
  /** Below 0: expired. Null: never expires. */
  expiresIn: z.number().nullable(),
  isDeclined: z.boolean().optional(),
  is_default: z.boolean().optional(),
  /** The subscriptions that it pays. */
  subs: z
    .array(
      z.object({
        id: z.number(),
        frequency: z.number(),
        next: z.string(),
        items: z.array(
          z.object({
            id: z.number(),
            product_name: z.string(),
            product_type_name: z.string(),
            isAttachment: z.boolean(),
          }),
        ),
      }),
    )
    .optional(),
  address: PostalAddress.optional(),
  gatewayPaymentId: z.string().optional(),
});
export type PaymentProfileRecord = z.infer<typeof PaymentProfileRecord>;
