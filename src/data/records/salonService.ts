/*
 * Describes the salon services offered for booking, singly, in groups and as featured entries, and
 * tells the first two apart. `TRSService` nests its addons and `TRSServicesGroup` nests whole
 * services, so one malformed addon fails everything around it.
 */
import { z } from 'zod';

export const TRSServiceAddon = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  displayName: z.string(),
  description: z.string(),
  price: z.number(),
  proPlusMemberPrice: z.number().nullish(),
  requiredTimeInMinutes: z.number(),
  isAddOnTreatment: z.boolean().optional(),
});
export type TRSServiceAddon = z.infer<typeof TRSServiceAddon>;

/** A salon service that can be booked. */
export const TRSService = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  displayName: z.string(),
  description: z.string(),
  imageUrl: z.string(),
  price: z.number(),
  proPlusMemberPrice: z.number().nullish(),
  requiredTimeInMinutes: z.number(),
  variablePricePromoMsg: z.string().nullish(),
  addons: z.array(TRSServiceAddon),
  /** A highlights service, whose cancellation rules are stricter. */
  isSheerflare: z.boolean(),
  /** The membership offered along with the service. */
  pvProPlusAddon: z.object({ title: z.string(), description: z.string(), price: z.number() }).nullish(),
});
export type TRSService = z.infer<typeof TRSService>;

export const TRSServicesGroup = z.object({
  name: z.string(),
  code: z.string(),
  description: z.string(),
  imageUrl: z.string(),
  services: z.array(TRSService),
});
export type TRSServicesGroup = z.infer<typeof TRSServicesGroup>;

/**
 * The members are tried in order. A group lacks `id` and `price` and so falls through to the
 * second; a value that fits both would become a `TRSService` and lose its `services`, as zod drops
 * unnamed keys.
 */
export const BookingFlowService = z.union([TRSService, TRSServicesGroup]);
export type BookingFlowService = z.infer<typeof BookingFlowService>;

export const TRSFeaturedService = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  description: z.string(),
  imageUrl: z.string(),
  price: z.number(),
  proPlusMemberPrice: z.number().nullish(),
  requiredTimeInMinutes: z.number(),
  promoMessage: z.string(),
  includesGlintly: z.boolean().optional(),
});
export type TRSFeaturedService = z.infer<typeof TRSFeaturedService>;

/**
 * Both guards check the full shape, not a tag, so both can be false. The parsed copy is discarded,
 * and the caller keeps its original object, extra keys included.
 */
export const isTRSService = (value: unknown): value is TRSService => TRSService.safeParse(value).success;
export const isTRSServicesGroup = (value: unknown): value is TRSServicesGroup =>
  TRSServicesGroup.safeParse(value).success;
