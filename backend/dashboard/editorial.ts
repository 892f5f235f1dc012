/*
 * Holds the fixed offers and texts of the dashboard. Names, prices and pictures come from the
 * catalogue by code, once, when the module loads, while the sales lines are written here. The home
 * tab takes the lists as they are and picks one entry of UPSELLS for each customer; offered also
 * fills the product slots of the campaigns.
 */
import type { SectionData } from '@/data/records/dashboard';

import { product } from '../products/catalogue';
import { bundleCode } from '../products/products';

/** A product as offers carry it. */
export function offered(code: string) {
  // An undefined picture or an absent description becomes empty text, so that an offer has a
  // string in both places.
  const { id, name, description, price, sub_price, image_url = '', product_type } = product(code);
  return {
    id,
    code,
    name,
    description: description ?? '',
    price,
    sub_price,
    image_url,
    productType: product_type,
  };
}

export const SUGGESTED = ['gloss-caramel', 'cool-mask', 'norvessa-brownv2', 'corvanta', 'color-cape'].map(
  offered,
);

/**
 * The tuples are const so that each product_type keeps its literal type instead of widening to
 * string. The description is the sales line given here, not the catalogue's.
 */
export const BUNDLES: SectionData<'shop-bundles'> = (
  [
    ['color-and-gloss-set', 'dalquin', 'Your shade, and the gloss that keeps it shining'],
    ['root-rescue-duo', 'root_touch_up_bundle', 'Hides roots today, and colors them at the weekend'],
    [
      bundleCode('shampooconditioner', 'dailyMoisture', 'brunette'),
      'tonelyx',
      'Care that tops up your tone with every wash',
    ],
    ['color-cape', 'accessory', 'Keeps the color on your hair, and off your clothes'],
  ] as const
).map(([code, product_type, description]) => {
  const { name, image_url } = product(code);
  return { code, name, description, image_url, alt_text: name, product_type };
});

/** Chapters of the one film that there is: each address starts it at another second. */
export const TUTORIALS: SectionData<'how-to'> = (
  [
    ['Prepare and mix', 'before/5NN'],
    ['Apply to your roots', 'after/6RC'],
    ['Let it work', 'before/8NN'],
    ['Rinse and shine', 'after/7NG'],
  ] as const
).map(([title, cover], index) => ({
  title,
  subtitle: `Step ${index + 1}`,
  videoThumb: `/site/pictures/${cover}.svg`,
  videoUrl: `/site/videos/root-touch-up.mp4?step=${index + 1}#t=${4 * index}`,
}));

export const HELP = {
  chatAvailability: 'Every day, 9 am to 9 pm ET',
  videoAvailability: 'Weekdays, 10 am to 6 pm ET',
};

/**
 * Ordered from auto-delivery up to Pro+. The const assertion keeps each membershipSuggestion a
 * literal, as the section's type needs.
 */
export const UPSELLS = {
  premier: {
    membershipSuggestion: 'premier',
    title: 'Never run out of color',
    subtitle: 'Save 15% with auto-delivery, and skip whenever you like.',
  },
  plus: {
    membershipSuggestion: 'plenivo-plus',
    title: 'Join Plenivo Plus',
    subtitle: 'Free shipping on every order, and a roots service on us.',
  },
  pro: {
    membershipSuggestion: 'plenivo-pro',
    title: 'Leave your roots to us',
    subtitle: 'Plenivo Pro includes a salon visit every 6 weeks.',
  },
  proPlus: {
    membershipSuggestion: 'plenivo-pro-plus',
    title: 'Go unlimited with Pro+',
    subtitle: 'Roots as often as you like, at every Tressary.',
  },
} as const;
