/** Places of the app whose content is chosen for each visitor, by the names of their campaigns. */
export const DashboardSelectors = {
  PENCIL_BANNER: 'Home pencil banner',
  RECOMMENDED_PRODUCTS: 'Home screen recommended products',
  CUSTOMIZATION: 'Home screen customization',
} as const;
/**
 * The texts are keys: `useDYChoose` stores a payload under its campaign's name, and `useDYChoice`
 * looks it up by the same text. One changed letter finds nothing, and no error tells.
 */
export const VisitUsSelectors = {
  PENCIL_BANNER: 'Visit us pencil banner',
  RECOMMENDED_PRODUCTS: 'Visit us screen recommended products',
  UPSELL_MEMBERSHIP: 'Visit us upsell membership',
} as const;
export const SubscriptionsSelectors = {
  PENCIL_BANNER: 'Subscriptions pencil banner',
  UPSELL_MEMBERSHIP: 'Subscriptions upsell membership',
} as const;
/**
 * Upper and lower case count in that lookup, so the two spellings of "flow" here have to stay as
 * they are.
 */
export const BookingFlowScreenSelectors = {
  PENCIL_BANNER: 'Booking flow pencil banner',
  SERVICES_STEP: 'Booking Flow Services',
} as const;
export const ShopSelectors = {
  PENCIL_BANNER: 'Shop pencil banner',
  RECOMMENDED_PRODUCTS: 'Shop screen recommended products',
  BANNERS: 'Shop screen banners',
} as const;
/**
 * `as const` keeps the exact text as the type, here and above.
 */
export const ShoppingBagSelectors = { CART: 'Cart Screen' } as const;
export const CrossSellSelectors = { RECOMMENDED_PRODUCTS: 'Purchase flow recommended products' } as const;
export const PDPSelectors = { RECOMMENDED_PRODUCTS: 'PDP recommended products' } as const;

export type PageType = 'HOMEPAGE' | 'CATEGORY' | 'PRODUCT' | 'CART' | 'OTHER';
