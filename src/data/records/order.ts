import { z } from 'zod';

import { PostalAddress } from './address';
import { anyValue } from './fields';
import { CartProduct } from './product';
import { AppliedPromo } from './promotion';

export const OrderItem = z.object({
  /** A product's code or, for what salons charge, one of `feeItemCodes`. */
  code: z.string(),
  product_id: z.number(),
  qty: z.number(),
  price: z.number(),
  unit_price: z.number().nullish(),
  frequency: z.number(),
  isAttachment: z.boolean(),
  visible: z.boolean(),
  /** The salon service that was paid. */
  bundle_name: z.string().optional(),
  /** Set on a membership once it has begun. */
  subscription_id: z.number().optional(),
  product: CartProduct.extend({ visible: z.boolean(), inventory_status: z.string() }),
});
export type OrderItem = z.infer<typeof OrderItem>;

export const Order = z.object({
  id: z.number(),
  order_status: z.string(),
  shipping_status: z.string(),
  items: z.array(OrderItem),
  paid_at: z.string().nullish(),
  created_at: z.string(),
  appointment_id: z.number().nullish(),
});
export type Order = z.infer<typeof Order>;

export const OrderDetails = z.object({
  items: z.array(OrderItem),
  /** What the payment summary shows, and how far the order is. */
  invoice: z.object({
    order_status: z.string(),
    subtotal: z.number(),
    discount: z.number(),
    credits: z.number(),
    shipping: z.number(),
    tax: z.number(),
    tip_amount: z.number().optional(),
    total: z.number(),
    locationData: z
      .object({
        name: z.string(),
        address1: z.string(),
        address2: z.string().nullish(),
        city: z.string(),
        state: z.string(),
        zip: z.string(),
      })
      .optional(),
  }),
  promos: z.array(AppliedPromo),
  paymentMethods: z.array(
    z.object({ ccType: z.string().optional(), paymentGateway: z.string(), displayName: z.string() }),
  ),
  shippingAddress: PostalAddress.nullish(),
  shippingMethod: z.object({ code: z.string(), price: z.number() }),
  isBopis: z.boolean(),
  created_at: z.string(),
  trackingUrl: z.string().nullish(),
});
export type OrderDetails = z.infer<typeof OrderDetails>;

/** The order that the customer has just placed. */
export const CheckoutConfirmation = z.object({
  id: z.union([z.number(), z.string()]),
  items: z.array(OrderItem),
  promos: z.array(AppliedPromo),
  shippingMethod: OrderDetails.shape.shippingMethod,
  subTotal: z.number(),
  credits: z.number(),
  discount: z.number(),
  shipping: z.number(),
  tax: z.number(),
  tip_amount: z.number(),
  total: z.number(),
  paymentDetails: anyValue,
  /** The order turned a Pro membership into PRO+. */
  membershipUpgraded: z.boolean().optional(),
});
export type CheckoutConfirmation = z.infer<typeof CheckoutConfirmation>;
