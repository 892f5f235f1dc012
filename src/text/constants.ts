import { OS } from '@/platform/os';
import { buildSettings } from '@/platform/settings';

export const IS_IOS = OS === 'ios';
export const IS_ANDROID = OS === 'android';

export const signInTypes = { EMAIL: 'email', APPLE: 'apple', GOOGLE: 'google' } as const;

/** The `product_type` of products, bag lines, order items and subscription items, as the back end writes it. */
export const productTypes = {
  COLOR_KIT: 'color_kit',
  SHEERFLARE: 'sheerflare',
  PVM: 'omni_memb',
  COLOR_PLUS: 'color_plus_membership',
  EXTRA_TUBE: 'extra_tube',
  INSTRUCTIONS: 'instructions',
  BREVANE: 'brevane',
  ROOT_TOUCH_UP: 'root_touch_up',
  GLOSS: 'gloss',
  HAIR_MASKS: 'hair_masks',
  GIFTCARD: 'giftcard',
  TONELYX: 'tonelyx',
  GLINTLY: 'glintly',
} as const;

export const PRODUCT_CODES = Object.freeze({
  PLENIVO_PRO: 'plenivo_pro_memb',
  PLENIVO_PRO_PLUS: 'trs_memb-trs_memb',
});

/** What the purchase panel can do; the values are keys of its button texts. */
export const addToCartTypes = {
  BUY_NOW: 'buyNow',
  ADD_TO_SHIPMENT: 'addToShipment',
  CHANGE_COLOR: 'changeColor',
} as const;

export const toastTypes = { ERROR: 'ERROR', SUCCESS: 'SUCCESS', WARNING: 'WARNING' } as const;

export const BULLET = '•';
export const INVENTORY_STATUS_ACTIVE = 'active';

/** Topics of the back end's site messages, one for each place that shows some. */
export const SITE_MESSAGES = {
  HOME: 'mobile-home',
  VISIT_US: 'mobile-visit-us',
  MEMBERSHIP: 'mobile-membership',
  SHOP: 'mobile-shop',
  BANNER: 'mobile-banner',
  BOOKING: 'mobile-booking',
} as const;

/** Marks a site message whose text is JSON rather than markup. */
export const JSON_TOPIC = 'json-msg';

export const CONTACT_US_PHONE_NUMBER = buildSettings.CONTACT_US_PHONE_NUMBER;
/** How long the thank-you screen of a salon visit waits before it offers the next booking. */
export const SHOW_REBOOK_DURATION_IN_MS = 2000;
