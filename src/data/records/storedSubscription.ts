/*
 * Gives the shape of subscriptions, their items and perks, and the collection that sorts them into
 * active, canceled and named memberships. `StoredSubscription` is the centre: the lists and the
 * membership fields of `StoredSubscriptions` all hold it. Dates are plain texts throughout, unlike
 * in subscription.ts, so they need converting before any date arithmetic.
 */
import { z } from 'zod';

import { PostalAddress } from './address';
import { anyValue } from './fields';
import { CartProduct } from './product';
import { AppliedPromo } from './promotion';

/**
 * Subscriptions and memberships as the server sends them. The store keeps them as they come, so these records are for
 * types and tests only; which of the optional fields are there depends on the membership.
 */
const dateText = z.string();

/**
 * `extend` replaces a field whole and does not merge it: whatever `CartProduct` says of `imagery`,
 * an item here must have `standard.url`.
 */
export const SubscriptionItem = z.object({
  product_id: z.number(),
  code: z.string(),
  qty: z.number(),
  price: z.number(),
  frequency: z.number(),
  isAttachment: z.boolean(),
  /** Comes with every shipment, not only the next one. */
  attachedToSubscription: z.boolean(),
  colorEditable: z.boolean(),
  product: CartProduct.extend({
    imagery: z.object({ standard: z.object({ url: z.string() }) }),
  }),
});
export type SubscriptionItem = z.infer<typeof SubscriptionItem>;

/**
 * `partial` makes each field of `cta` optional, so even an empty object is a valid `cta`; check
 * the title or link itself before showing a button. A `balance` of 0 differs from null or absent,
 * which a plain truth test would confuse.
 */
export const MembershipPerk = z.object({
  title: z.string(),
  subtitle: z.string(),
  cta: z
    .object({ title: z.string(), event: z.string(), showFreePerkModal: z.boolean(), deepLink: z.string() })
    .partial()
    .nullish(),
  balance: z.number().nullish(),
  usedPerkCta: z.object({ title: z.string() }).nullish(),
  footer: z.object({ title: z.string(), subtitle: z.string() }).nullish(),
});
export type MembershipPerk = z.infer<typeof MembershipPerk>;

/**
 * Narrow `perks` with `Array.isArray` before reading it, since it can be a list or a record.
 * `downgradeData` and `pauseData` are partial, so their presence promises none of their fields.
 * `address` leaves out the first and last name and cannot stand in where a full `PostalAddress` is
 * required.
 */
export const StoredSubscription = z.object({
  id: z.number(),
  status: z.string(),
  frequency: z.number(),
  subTotal: z.number(),
  next: dateText,
  nextDates: z.array(dateText),
  last_canceled_at: dateText.nullish(),
  minimum_cancel_date: dateText.nullish(),
  pending_cancelation: z.boolean(),
  payment_id: z.number(),
  shipping_address_id: z.number().nullish(),
  address: PostalAddress.omit({ first_name: true, last_name: true }).nullish(),
  paymentProfile: anyValue,
  promos: z.array(AppliedPromo),
  items: z.array(SubscriptionItem),
  /** A list, but for a Plus membership the record that tells when it ends. */
  perks: z
    .union([
      z.array(MembershipPerk),
      z.object({ directMembershipData: z.object({ end_date: dateText }).optional() }),
    ])
    .optional(),
  newPerks: z.array(MembershipPerk).optional(),
  membershipDetails: z
    .object({
      isActive: z.boolean(),
      /** Cancelled, with perks left until `endDate`. */
      dormant: z.boolean(),
      endDate: dateText,
      totalUsedPerks: z.number(),
      totalEarnedCredit: z.number(),
      totalUsedCredit: z.number(),
      perkDetails: z.array(
        z.object({
          id: z.union([z.number(), z.string()]),
          total: z.number(),
          shortDisplayName: z.string(),
          name: z.string(),
        }),
      ),
    })
    .optional(),
  loyalty: z.object({ balance_credit: z.number(), total_credit: z.number() }).optional(),
  isGrandfathered: z.boolean().optional(),
  isPendingDowngrade: z.boolean().optional(),
  isPendingPause: z.boolean().optional(),
  downgradeData: z
    .object({
      price: z.number(),
      modalTitle: z.string(),
      modalSubtitle: z.string(),
      subName: z.string(),
      subType: z.string(),
      perks: z.array(z.string()),
      validUntil: z.string(),
    })
    .partial()
    .optional(),
  pauseData: z
    .object({
      pauseStart: dateText,
      dashboardBoxText: z.string(),
      bulletPoints: z.array(z.string()),
      topText: z.string(),
      bottomText: z.string(),
      frequency: z.number(),
      maxCyclePauseCount: z.number(),
    })
    .partial()
    .optional(),
  upgradeData: z.object({ delta: z.number() }).optional(),
  locationId: z.number().nullish(),
});
export type StoredSubscription = z.infer<typeof StoredSubscription>;

/**
 * The flag sits inside an object, and an object is truthy even when `isActive` is false, so read
 * `isActive` itself.
 */
const MembershipFlag = z.object({ isActive: z.boolean() });

/**
 * The named memberships may each be null or absent. `membershipDetails` may be missing as a whole,
 * and `colorPlus` and `loyaltyDetails` may be missing inside it, while `plenivoPlus` and `premier`
 * come whenever it does. A lookup therefore reads `membershipDetails?.colorPlus?.isActive`. The
 * field of the same name in `StoredSubscription` has another shape, with dates, perks and credit
 * totals of one membership.
 */
export const StoredSubscriptions = z.object({
  active: z.array(StoredSubscription),
  canceled: z.array(StoredSubscription),
  plenivoProPlusMembership: StoredSubscription.nullish(),
  plenivoPlusMembership: StoredSubscription.nullish(),
  plenivoColorPlusMembership: StoredSubscription.nullish(),
  plenivoProMembership: StoredSubscription.nullish(),
  perennisMembership: StoredSubscription.nullish(),
  membershipDetails: z
    .object({
      colorPlus: MembershipFlag.optional(),
      plenivoPlus: MembershipFlag,
      premier: MembershipFlag,
      loyaltyDetails: z
        .object({
          spend_target: z.number(),
          credit_reward: z.number(),
          total_credit: z.number(),
          balance_credit: z.number(),
          current_spend: z.number(),
        })
        .optional(),
    })
    .nullish(),
});
export type StoredSubscriptions = z.infer<typeof StoredSubscriptions>;
