import { z } from 'zod';

import { coercedText } from './fields';

/** A shade that can be tried on. */
export const TryHairColorProduct = z.object({
  id: coercedText,
  code: coercedText,
  /** The large photo of hair in this shade. */
  backieImageUrl: z.string(),
  thumbImageUrl: z.string(),
  name: z.string(),
});
export type TryHairColorProduct = z.infer<typeof TryHairColorProduct>;

export const TryHairColorTag = z.object({
  id: z.string(),
  name: z.string(),
  products: z.array(TryHairColorProduct),
});
export type TryHairColorTag = z.infer<typeof TryHairColorTag>;

export const TryHairColorData = z.object({
  /** The shade that the others are held against. */
  originalProduct: TryHairColorProduct,
  products: z.array(TryHairColorProduct),
  colorTags: z.array(TryHairColorTag),
});
export type TryHairColorData = z.infer<typeof TryHairColorData>;

/** How the camera's SDK knows a shade. */
export const PerfectCorpProduct = z.object({
  guid: z.string(),
  customerInfo: z.string().optional(),
  thumbnailUrl: z.string().optional(),
  productGuid: z.string().optional(),
  name: z.string().optional(),
  longName: z.string().optional(),
});
export type PerfectCorpProduct = z.infer<typeof PerfectCorpProduct>;

/** By the shade's code. */
export const PerfectcorpProductMap = z.record(z.string(), PerfectCorpProduct);
export type PerfectcorpProductMap = z.infer<typeof PerfectcorpProductMap>;
