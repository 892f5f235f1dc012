/** Topics of the back end's site messages, one for each place that shows some. */
export const SITE_MESSAGES = {
  HOME: 'mobile-home',
  VISIT_US: 'mobile-visit-us',
  MEMBERSHIP: 'mobile-membership',
  SHOP: 'mobile-shop',
  BANNER: 'mobile-banner',
  BOOKING: 'mobile-booking',
} as const;
