import { z } from 'zod';

import { SiteMessage } from './customer';
import { anyValue } from './fields';
import { CartItem, CartProduct, Image } from './product';
import { AppliedPromo } from './promotion';

/** A product as the shop lists it. Which pictures it has depends on its type. */
export const ShopProduct = z.object({
  id: z.number(),
  code: z.string(),
  name: z.string(),
  description: z.string(),
  short_description: z.string(),
  category: z.string(),
  product_type: z.string(),
  product_type_display_name: z.string(),
  price: z.number(),
  sub_price: z.number(),
  inventory_status: z.string(),
  image_url: z.string(),
  images: z.object({ small: z.string(), pdp: z.string() }),
  /** A new product may have none yet. */
  imagery: z
    .object({
      pdpCarouselLarge: z.array(Image).optional(),
      toneSwatch: Image,
      squareSwatch: Image.optional(),
      small: Image,
    })
    .optional(),
  hierarchy: z.array(z.object({ name: z.string() })).optional(),
});
export type ShopProduct = z.infer<typeof ShopProduct>;

/** How often each answer was given. */
const Counts = z.record(z.string(), z.number());

/** A product with all that its page tells. Texts of details, benefits and ingredients are HTML. */
export const ProductDetails = ShopProduct.extend({
  groupByProductType: z.boolean(),
  renewable: z.boolean(),
  max_qty: z.number().optional(),
  /** Weeks, joined by commas. */
  product_type_sub_frequencies: z.string(),
  product_type_sub_frequency_default: z.number(),
  membershipBenefits: z.array(z.string()).optional(),
  prodInfo: z.array(z.string()),
  prodDetails: z.object({ value: z.string(), image: z.object({ url: z.string() }).optional() }).optional(),
  ingredientsFactsheet: z.array(z.object({ title: z.string().optional(), value: z.string() })).optional(),
  reviewInfo: z.object({
    count: z.number(),
    average: z.number(),
    rating: Counts,
    hair_type: Counts.optional(),
    gray_amount: Counts.optional(),
    age_range: Counts.optional(),
  }),
  /** A question and, after its mark, the offer. */
  extraTubeText: z.string().optional(),
  /** The pigment shot that comes along: "ASH", "ICE" or "NONE". */
  includesChromelle: z.string().optional(),
  urlKey: z.string(),
  shareUrl: z.string(),
  foundingMemberDiscount: z.number().optional(),
  foundingMembershipDaysAfterOpen: z.number().optional(),
});
export type ProductDetails = z.infer<typeof ProductDetails>;

/** What a card of the shop shows: a product or, without a code, a whole type of products. */
export const ShopItem = z.object({
  code: z.string().optional(),
  type: z.string(),
  name: z.string(),
  description: z.string(),
  short_description: z.string().optional(),
  image_url: z.string(),
  mediaId: z.number().nullish(),
  price: z.number().nullish(),
});
export type ShopItem = z.infer<typeof ShopItem>;

export const ShopCategories = z.record(z.string(), z.array(ShopItem));
export type ShopCategories = z.infer<typeof ShopCategories>;

/** Leads over the choices of the shade-matching bundle, one a level, to the code of the product they stand for. */
export interface BundleMap {
  [choice: string]: BundleMap | string;
}

export const BagLine = CartItem.extend({
  id: z.union([z.string(), z.number()]),
  /** Names the line in every edit. It moves when an earlier line goes. */
  index: z.number(),
  /** Weeks between deliveries, 0 for a one-time purchase. */
  frequency: z.number(),
  oneTimePrice: z.number().optional(),
  subPrice: z.number().optional(),
  product: CartProduct.extend({
    doorDashEligible: z.boolean().optional(),
    evnLocation: z.object({ name: z.string() }).optional(),
    inventory_status: z.string().optional(),
  }),
});
export type BagLine = z.infer<typeof BagLine>;

export const BagTotals = z.object({
  displaySubtotal: z.number(),
  discount: z.number(),
  credits: z.number(),
  creditsBalance: z.number(),
  shipping: z.number(),
  tax: z.number(),
  grandTotal: z.number(),
  useCredits: z.boolean(),
  appliedPromos: z.array(AppliedPromo),
  paymentDetails: anyValue,
});
export type BagTotals = z.infer<typeof BagTotals>;

/** The answer to every edit of the bag. */
export const BagEdit = z.object({
  items: z.array(BagLine),
  totals: BagTotals,
  requiresShipping: z.boolean(),
});
export type BagEdit = z.infer<typeof BagEdit>;

/** A salon where an order can be picked up. */
export const PickUpLocation = z.object({
  _id: z.number(),
  name: z.string(),
  address1: z.string(),
  city: z.string(),
  zip: z.string(),
  distance: z.number(),
  enableBOPIS: z.boolean(),
  inStock: z.boolean(),
  selected: z.boolean().optional(),
  hours: z
    .array(
      z.object({
        /** 0 is Sunday. */
        weekday: z.number(),
        open: z.boolean(),
        hours: z.array(z.object({ startTime: z.string(), endTime: z.string() })),
      }),
    )
    .optional(),
});
export type PickUpLocation = z.infer<typeof PickUpLocation>;

export const Bag = BagEdit.extend({
  bopisLocations: z.array(PickUpLocation),
  cartMessages: z.array(SiteMessage),
  afterpayEligible: z.boolean(),
  plenivoPlusUpsellData: z
    .object({ title: z.string(), subtitle: z.string(), cta: z.string(), price: z.number() })
    .partial()
    .optional(),
});
export type Bag = z.infer<typeof Bag>;

export const BagCount = z.object({ count: z.number(), items: z.array(BagLine) });
export type BagCount = z.infer<typeof BagCount>;

export const AddedToBag = z.object({
  items: z.array(BagLine),
  /** Offered along with what was added. */
  products: z.array(ShopProduct).optional(),
  featured: ShopProduct.nullish(),
  cart: z.object({ cart: z.object({ items: z.array(z.object({ product_id: z.number() })) }) }).optional(),
  addonInfo: z.object({ addons: z.array(ShopProduct) }).optional(),
});
export type AddedToBag = z.infer<typeof AddedToBag>;
