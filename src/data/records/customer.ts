import { z } from 'zod';

import { PostalAddress } from './address';
import { anyValue, coercedBoolean, coercedDate } from './fields';

/** The search had an answer, and it was empty: nothing failed. */
export class NotFoundError extends Error {}

export const Address = z.object({
  id: z.number(),
  firstName: z.string(),
  lastName: z.string(),
  street1: z.string(),
  street2: z.string().optional(),
  postCode: z.string(),
  city: z.string(),
  region: z.string(),
  phone: z.string(),
});
export type Address = z.infer<typeof Address>;

export const OrderStatus = z.enum([
  'pending',
  'reshipped',
  'processing',
  'declined',
  'canceled',
  'shipped',
  'returned',
  'completed',
  'scheduled',
  'backordered',
  'delivered',
  'modified',
  'subscriptionUpgraded',
  'ready_for_pickup',
]);
export type OrderStatus = z.infer<typeof OrderStatus>;

export const UpcomingShipment = z.object({
  id: z.number(),
  subId: z.number().optional(),
  status: OrderStatus,
  deliveryRange: z
    .object({
      start: z.string(),
      end: z.string(),
      startText: z.string(),
      endText: z.string(),
      range: z.object({ start: z.number(), end: z.number() }),
    })
    .nullish(),
  updatedAt: z.string(),
  frequency: z.number().optional(),
  items: z.array(
    z.object({
      id: z.number(),
      code: z.string(),
      name: z.string(),
      product_type: z.string(),
      image: z.object({ url: z.string(), alt_text: z.string() }).optional(),
    }),
  ),
  trackingUrl: z.string().nullish(),
});
export type UpcomingShipment = z.infer<typeof UpcomingShipment>;

export const UnformattedPaymentProfile = PostalAddress.extend({
  id: z.number(),
  customer_id: z.number(),
  payment_gateway: z.string(),
  gateway_customer_id: z.string().nullish(),
  gateway_payment_id: z.string(),
  gateway_unique_hash: z.string().nullish(),
  display_type: z.string().nullish(),
  display_account: z.string().nullish(),
  good_thru: z.string().nullish(),
  active: z.boolean(),
  is_default: z.boolean(),
  is_visible: z.boolean(),
  country: z.string(),
  created_at: z.string(),
  updated_at: z.string(),
  is_declined: z.number(),
  recycle_attempt: z.number().nullish(),
  max_recycle_attempt: z.number().nullish(),
  next_recycle_at: z.string().nullish(),
});
export type UnformattedPaymentProfile = z.infer<typeof UnformattedPaymentProfile>;

/** Photos of one salon visit. */
export const CustomerBackies = z.object({
  before: z.string(),
  after: z.string(),
  service: z.object({ _id: z.number(), name: z.string() }),
  location: z.object({ _id: z.number(), name: z.string() }),
  addOnTreatments: z.array(anyValue),
});
export type CustomerBackies = z.infer<typeof CustomerBackies>;

export const UserData = z.object({
  user: anyValue,
  backies: z.array(CustomerBackies),
  birthday: z.string().nullish(),
  email: z.string(),
  firstName: z.string(),
  formattedBirthday: z.string().nullish(),
  id: z.number(),
  isPlenivoProPlus: z.boolean(),
  isPlenivoPlus: z.boolean(),
  isPlenivoPro: coercedBoolean,
  isQuizComplete: z.boolean(),
  isEVN: z.boolean().nullish(),
  lastName: z.string().nullish(),
  phoneMain: z.string().nullish(),
  phoneMobile: z.string().nullish(),
  quizAnswers: z.object({
    answers: z.record(z.string(), anyValue),
    created_at: coercedDate,
    created_by: z.string(),
    customerId: z.number(),
    dug: z.string().nullish(),
    updated_at: coercedDate,
    updated_by: z.string(),
  }),
});
export type UserData = z.infer<typeof UserData>;

/** The back end joins the topics by commas; personalised messages bring them as a list. */
export const SiteMessage = z.object({
  id: z.union([z.string(), z.number()]).optional(),
  message: z.string(),
  topics: z.union([z.string(), z.array(z.string())]),
});
export type SiteMessage = z.infer<typeof SiteMessage>;

export const Notification = z.object({
  id: z.string(),
  title: z.string(),
  message: z.string(),
  deepLink: z.string().nullish(),
  sentAt: coercedDate,
  expiresAt: coercedDate,
  imageUrl: z.string().nullish(),
  readAt: coercedDate.nullish(),
});
export type Notification = z.infer<typeof Notification>;

/** What the back end confirms after a change of the profile. */
export const ProfileUpdate = z.object({
  isDataCompleted: z.boolean(),
  firstName: z.string(),
  lastName: z.string(),
  email: z.string(),
  phoneMain: z.string().nullish(),
  phoneMobile: z.string().nullish(),
  birthday: z.string().nullish(),
});
export type ProfileUpdate = z.infer<typeof ProfileUpdate>;
