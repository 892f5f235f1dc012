/*
 * Holds the content of campaigns for the home tab and the Visit us tab, keyed by campaign name.
 * The product campaigns are built by slots when the module loads, and the rest is fixed text and
 * picture paths.
 */
import { offered } from './editorial';

/**
 * Slot ids count from 1 in the order of the codes: in the home campaign gift-card comes second and
 * gets home-2.
 */
export const slots = (place: string, codes: string[]) => ({
  slots: codes.map(offered).map((productData, index) => ({
    slotId: `${place}-${index + 1}`,
    sku: String(productData.id),
    productData,
  })),
});

export const HOME_CAMPAIGNS = {
  'Home pencil banner': { siteMessages: ['Just for you: <b>a free gloss</b> with your next kit'] },
  'Home screen recommended products': slots('home', ['glintly-copper', 'gift-card', 'gloss-cocoa']),
  'Home screen customization': {
    heroImage1: '/site/pictures/figure/Camille.svg',
    heroImage2: '/site/pictures/figure/June.svg',
    welcome: 'Hello, sunshine',
    membershipUpsellTitle: 'Your color, on repeat',
    membershipUpsellSubtitle: 'Your first auto-delivery ships free.',
  },
};

export const VISIT_US_CAMPAIGNS = {
  'Visit us screen recommended products': slots('visit-us', ['gloss-cocoa', 'scalp-mask', 'corvanta']),
  'Visit us upsell membership': {
    header: 'Sophie, take a seat',
    title: 'Your shade, applied by a pro',
    subtitle: 'We already know your color. Let us do the rest.',
    cta: 'See the memberships',
  },
};
