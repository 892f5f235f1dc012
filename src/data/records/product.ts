import { z } from 'zod';

import { anyValue } from './fields';

export const Image = z.object({
  alt_text: z.string(),
  mediaId: z.number(),
  url: z.string(),
  video_thumb: anyValue,
  file_type: z.string(),
});
export type Image = z.infer<typeof Image>;

export const Imagery = z.object({ toneSwatch: Image, backie: Image.nullish() });
export type Imagery = z.infer<typeof Imagery>;

/** A product of an auto-delivery subscription. */
export const Product = z.object({ id: z.number(), code: z.string(), name: z.string(), imagery: Imagery });
export type Product = z.infer<typeof Product>;

export const CartProduct = z.object({
  code: z.string(),
  images: z.object({ pdp: z.string(), small: z.string() }),
  name: z.string(),
  product_id: z.number(),
  product_type: z.string(),
  product_type_display_name: z.string(),
  /** Weeks, joined by commas. */
  product_type_sub_frequencies: z.string(),
});
export type CartProduct = z.infer<typeof CartProduct>;

export const CartItem = z.object({
  frequency: z.number().nullish(),
  overrideSubscriptionPrice: z.number().nullish(),
  price: z.number(),
  product: CartProduct,
  qty: z.number(),
});
export type CartItem = z.infer<typeof CartItem>;

export const Cart = z.object({ items: z.array(CartItem) });
export type Cart = z.infer<typeof Cart>;
