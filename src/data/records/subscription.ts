/*
 * Checks subscriptions in two forms. `Subscriptions` gathers all that a customer has, with the
 * state of the memberships under `membershipDetails`; `SubscriptionDetails` holds a single one,
 * and its `type` decides which schema applies and which fields the compiler then offers.
 * `MembershipState` and `BillingInfo` are common parts, extended where one membership has more to
 * tell. Date fields go through `coercedDate`, in contrast to the plain texts of
 * storedSubscription.ts.
 */
import { z } from 'zod';

import { anyValue, coercedBoolean, coercedDate, coercedText } from './fields';
import { Product } from './product';

/**
 * `last`, `next` and `adjustedNextDate` are required, whereas the dates of cancelling and
 * reactivating may be null or absent. Most ids go through `coercedText`, but `customer_group_id`
 * stays a number.
 */
export const ProductSubscription = z.object({
  adjustedNextDate: coercedDate,
  amazon_order_reference_id: z.number().nullish(),
  can_cancel: z.boolean(),
  channel: z.string(),
  created_at: coercedDate,
  customer_group_id: z.number().nullish(),
  customer_id: coercedText,
  deleted: z.boolean(),
  frequency: z.number().nullish(),
  id: coercedText,
  invoice_id: coercedText,
  items: z.array(Product),
  last: coercedDate,
  last_canceled_at: coercedDate.nullish(),
  last_reactivated_at: coercedDate.nullish(),
  location: anyValue,
  minimum_cancel_date: coercedDate.nullish(),
  next: coercedDate,
  payment_id: coercedText,
  pending_cancelation: z.boolean(),
  shipping_address_id: coercedText.nullish(),
  status: z.string(),
  updated_at: coercedDate,
});
export type ProductSubscription = z.infer<typeof ProductSubscription>;

/**
 * All five memberships in `membershipDetails` build on this, so a field made required here is
 * required of each. `isActive` and `dormant` are independent flags to the schema; read both and do
 * not derive one from the other.
 */
export const MembershipState = z.object({
  canCancel: z.boolean(),
  customerPromoDetails: z.array(anyValue),
  dormant: z.boolean(),
  endDate: coercedDate.nullish(),
  isActive: z.boolean(),
  perkDetails: z.array(anyValue),
  startDate: coercedDate.nullish(),
  totalEarnedCredit: z.number(),
  totalUsedCredit: z.number(),
  totalUsedPerks: z.number(),
});
export type MembershipState = z.infer<typeof MembershipState>;

/**
 * Belongs to one customer by `customer_id`, whereas `LoyaltyProgram` names none. `credit_reward`
 * and `spend_target` appear in both, and nothing here makes them agree.
 */
const LoyaltyDetails = z.object({
  balance_credit: z.number(),
  created_at: coercedDate,
  credit_reward: z.number(),
  current_spend: z.number(),
  customer_id: coercedText,
  id: coercedText,
  loyalty_type_id: z.number(),
  spend_target: z.number(),
  total_credit: z.number(),
  total_spend: z.number(),
  updated_at: coercedDate,
});

const LoyaltyProgram = z.object({
  active: z.boolean(),
  created_at: coercedDate,
  credit_event: z.string(),
  credit_expiration: z.number(),
  credit_reward: z.number(),
  credit_type: z.string(),
  id: z.number(),
  loyalty_type: z.string(),
  sort_order: z.number(),
  spend_event: z.string(),
  spend_target: z.number(),
  updated_at: coercedDate,
});

/** Everything that a customer holds on a schedule, as booking reads it. */
export const Subscriptions = z.object({
  perennisMembership: anyValue,
  plenivoProPlusMembership: anyValue,
  plenivoPlusMembership: anyValue,
  plenivoProMembership: anyValue,
  membershipDetails: z
    .object({
      premier: MembershipState,
      plenivo: MembershipState,
      plenivoPlus: MembershipState,
      plenivoPro: MembershipState.extend({
        usageWindow: z.object({
          clientId: coercedText,
          lastUsed: coercedDate.nullish(),
          windows: z.array(z.object({ start: coercedDate, end: coercedDate })).optional(),
        }),
      }),
      plenivoProPlus: MembershipState.extend({ pendingDowngrade: coercedBoolean }),
      loyaltyDetails: LoyaltyDetails.optional(),
      loyaltyProgram: LoyaltyProgram.optional(),
    })
    .nullish(),
  active: z.array(ProductSubscription),
  canceled: z.array(anyValue),
});
/**
 * When `membershipDetails` is there, it must hold all five states, so a membership that is not
 * running shows in its flags and not by its absence. `canceled` is not checked as
 * `ProductSubscription`, so do not count on its entries having the fields of the `active` ones.
 */
export type Subscriptions = z.infer<typeof Subscriptions>;

/**
 * `deepLink` and `event` may both be missing, so a title alone does not mean that there is
 * somewhere to go.
 */
export const SubscriptionPerkCTA = z.object({
  title: z.string(),
  deepLink: z.string().nullish(),
  event: z.string().nullish(),
  showFreePerkModal: coercedBoolean,
});
export type SubscriptionPerkCTA = z.infer<typeof SubscriptionPerkCTA>;

export const SubscriptionPerkFooter = z.object({ title: z.string(), subtitle: z.string() });
export type SubscriptionPerkFooter = z.infer<typeof SubscriptionPerkFooter>;

export const SubscriptionPerk = z.object({
  title: z.string(),
  subtitle: z.string(),
  cta: SubscriptionPerkCTA.nullish(),
  footer: SubscriptionPerkFooter.nullish(),
});
export type SubscriptionPerk = z.infer<typeof SubscriptionPerk>;

/**
 * `cardLastDigits` is a text to keep leading zeros: "0042" as a number would be 42.
 */
const BillingInfo = z.object({
  paymentProfileId: z.number(),
  isChangePaymentProfileAvailable: z.boolean(),
  cardBrand: z.string(),
  cardLastDigits: z.string(),
  nextBillingDate: coercedDate,
});

/**
 * `pvProPlusUpgrade` and its prices are required even when no upgrade is offered, so `isAvailable`
 * decides, not the presence of a price.
 */
export const PlenivoProDetails = z.object({
  id: z.number(),
  type: z.literal('plenivoPro'),
  /** The member's salon. */
  locationId: z.number(),
  perks: z.array(SubscriptionPerk),
  billingInfo: BillingInfo,
  pvProPlusUpgrade: z.object({
    isAvailable: z.boolean(),
    price: z.number(),
    currentMembershipPrice: z.number(),
  }),
  reactivate: z.object({ isAvailable: z.boolean() }),
});
export type PlenivoProDetails = z.infer<typeof PlenivoProDetails>;

/**
 * Only this branch has the prices and the confirmation sheet, so code must test `isAvailable`
 * before the compiler lets it read them.
 */
export const PlenivoProPlusDowngradeAvailable = z.object({
  isAvailable: z.literal(true),
  isPending: z.boolean(),
  pvProPlusPrice: z.number(),
  pvProPrice: z.number(),
  confirmationBottomSheet: z
    .object({
      title: z.string(),
      subtitle: z.string(),
      ctaTitle: z.string(),
      ctaSubtitle: z.string(),
      perks: z.array(z.string()),
    })
    .nullish(),
});
/**
 * `isPending` may be true here as well: a downgrade can be pending while none is available.
 */
export const PlenivoProPlusDowngradeUnavailable = z.object({
  isAvailable: z.literal(false),
  isPending: z.boolean(),
});
/**
 * `isAvailable` picks the branch. With false, `isPending` is enough; with true, missing prices
 * fail the parse and do not fall back to the unavailable form.
 */
export const PlenivoProPlusDowngrade = z.discriminatedUnion('isAvailable', [
  PlenivoProPlusDowngradeAvailable,
  PlenivoProPlusDowngradeUnavailable,
]);
export type PlenivoProPlusDowngrade = z.infer<typeof PlenivoProPlusDowngrade>;

/**
 * `billingInfo` may be null or absent, unlike in `PlenivoProDetails`, and adds the gateway when
 * present. `startsAt` and `endsAt` are required even if `isPaused` and `isPending` are both false,
 * so the dates alone do not show that a pause is under way.
 */
export const PlenivoProPlusDetails = z.object({
  id: z.number(),
  type: z.literal('plenivoProPlus'),
  perks: z.array(SubscriptionPerk),
  expiresAt: coercedDate,
  billingInfo: BillingInfo.extend({ paymentGateway: z.string() }).nullish(),
  downgrade: PlenivoProPlusDowngrade,
  pause: z.object({
    isPending: z.boolean(),
    isPaused: z.boolean(),
    nextAvailablePause: coercedDate.nullish(),
    isAvailable: z.boolean(),
    startsAt: coercedDate,
    endsAt: coercedDate,
    bulletPoints: z.array(z.string()),
    topText: z.string(),
    bottomText: z.string(),
    dashboardBoxText: z.string(),
    frequency: z.number(),
    maxCyclePauseCount: z.number(),
  }),
  reactivate: z.object({ isAvailable: z.boolean() }),
});
export type PlenivoProPlusDetails = z.infer<typeof PlenivoProPlusDetails>;

/** Any other subscription, in the server's own form. */
export const SubscriptionDetailsLegacy = z.object({
  id: z.number(),
  type: z.literal('subscriptionLegacy'),
  subscription: anyValue,
  paymentProfile: anyValue,
});
export type SubscriptionDetailsLegacy = z.infer<typeof SubscriptionDetailsLegacy>;

/**
 * A `type` other than the three literals fails; it is not taken as legacy. A new kind needs its
 * own schema with its own literal in this list.
 */
export const SubscriptionDetails = z.discriminatedUnion('type', [
  PlenivoProDetails,
  PlenivoProPlusDetails,
  SubscriptionDetailsLegacy,
]);
export type SubscriptionDetails = z.infer<typeof SubscriptionDetails>;

export const MembershipUpsellBanner = z.object({ imageUrl: z.string(), deepLink: z.string() });
export type MembershipUpsellBanner = z.infer<typeof MembershipUpsellBanner>;

/**
 * The banners come wrapped in an object, and an empty list is valid.
 */
export const MembershipUpsellBanners = z.object({ membershipUpsellBanners: z.array(MembershipUpsellBanner) });
export type MembershipUpsellBanners = z.infer<typeof MembershipUpsellBanners>;
