import type { Account } from '../customers/accounts';
import { HOME_CAMPAIGNS, slots, VISIT_US_CAMPAIGNS } from '../dashboard/campaigns';

type Content = Record<string, Record<string, unknown>>;

/** Content that the personalisation service would choose, by the place that shows it. */
const forEverybody: Content = {
  'Shop pencil banner': { siteMessages: ['Up to 15% off with every auto-delivery'] },
  'Visit us pencil banner': { siteMessages: ['Your first color consultation is on us.'] },
};

/** What single customers get besides, or instead. By the name in their address. */
const forCustomer: Record<string, Content> = {
  regular: {
    'Subscriptions upsell membership': {
      bannersUrls: [{ imageUrl: '/site/pictures/upsell/plus.svg', deepLink: 'velmora://plenivo-plus' }],
    },
  },
  campaign: HOME_CAMPAIGNS,
  colorplus: {
    'Booking flow pencil banner': { siteMessages: ['Between two kits, let us take care of your shine.'] },
    'Booking Flow Services': {
      featuredServices: [
        { code: 'tss_gloss', promoMessage: 'Picked for you' },
        { code: 'tss_partial', promoMessage: 'Try something new' },
      ],
    },
  },
  subscriber: {
    ...VISIT_US_CAMPAIGNS,
    'Cart Screen': { message: 'Sophie, a gloss between two kits keeps your color fresh for weeks.' },
  },
};

/** By the code of the product on show. The others' choice is empty, which ends the last one's in the app. */
const forProduct = (code = ''): Content => ({
  'PDP recommended products': slots(
    'pdp',
    code.startsWith('brevane') ? ['norvessa-brownv2', 'gloss-cocoa', 'color-cape'] : [],
  ),
});

/** Nobody is asked to join what she has joined. Left out, the last choice would stay in the app. */
const forSalonMembers: Content = { 'Visit us upsell membership': {} };

export function chooseContent({ profile }: Account, selectors: string[], shown?: string) {
  const content = {
    ...forEverybody,
    ...forProduct(shown),
    ...forCustomer[profile.email.split('@')[0]!],
    ...((profile.isPlenivoPro || profile.isPlenivoProPlus) && forSalonMembers),
  };
  return selectors.flatMap((name, index) =>
    Object.hasOwn(content, name)
      ? [
          {
            id: index + 1,
            name,
            type: 'DECISION',
            variations: [{ id: 1, payload: { type: 'CUSTOM_JSON', data: content[name]! } }],
            groups: [],
          },
        ]
      : [],
  );
}
