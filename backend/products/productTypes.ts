/*
 * Holds the texts, category and delivery rhythm that products of one type have in common, keyed by
 * the type string of a product row. productRecord takes displayName, category and the two
 * frequency fields out of an entry by name and spreads whatever remains into the record, where a
 * field of the same name in the row replaces it. An entry is thus a set of defaults: a color kit's
 * own short_description wins over the one given here. Memberships go through a small builder,
 * since they differ only in name, description and weeks.
 */
import type { ProductDetails } from '@/data/records/shop';

/** What all products of a type share. */
interface ProductType extends Pick<
  ProductDetails,
  | 'description'
  | 'short_description'
  | 'prodInfo'
  | 'prodDetails'
  | 'ingredientsFactsheet'
  | 'extraTubeText'
  | 'groupByProductType'
> {
  /**
   * Goes out as product_type_display_name and as the second level of hierarchy, below the
   * category. It does not reach the record under its own name. For gloss, the hierarchy reads
   * Treatment, then Hair Gloss.
   */
  displayName: string;
  /**
   * Types share a category by repeating the same string: color_kit, sheerflare, glintly,
   * extra_tube and instructions all say Hair Color. A spelling that differs would make a category
   * of its own.
   */
  category: string;
  /** Weeks between deliveries that a customer can choose. Without any, there is no auto-delivery. */
  frequencies?: string;
  /**
   * The default among the choices, a number while the choices are a string. The compiler can't
   * tell whether it occurs among them, so change the two together: 6 for color_kit is in
   * COLOR_WEEKS, 12 for norvessa is in CARE_WEEKS. When it is left out, productRecord puts 0.
   */
  frequency?: number;
}

/**
 * Weeks separated by commas, without spaces, which go out unchanged as
 * product_type_sub_frequencies. productRecord derives renewable from this string alone, so a type
 * that gets a non-empty list becomes renewable at once.
 */
const COLOR_WEEKS = '4,5,6,7,8,10,12';
/**
 * A change here reaches glintly, gloss, hair_masks, tonelyx, set and norvessa together. Their
 * defaults are 4, 8 or 12, so each of these three has to stay in the list or the defaults must
 * move with it.
 */
const CARE_WEEKS = '4,8,12';

/**
 * One interval serves as both the list and the default: 52 becomes the string '52' and the number
 * 52, so a membership is renewable with a single choice. The description doubles as the short one,
 * so a text given here has to read well in both places.
 */
const membership = (displayName: string, description: string, weeks: number): ProductType => ({
  displayName,
  category: 'Memberships',
  description,
  short_description: description,
  prodInfo: [],
  groupByProductType: false,
  frequencies: String(weeks),
  frequency: weeks,
});

/**
 * Keys must equal the type of the rows in products.ts. The compiler accepts any string as a key,
 * and productRecord asserts that the entry exists, so a misspelt type fails only when a record is
 * built, as the destructuring there throws. The key has other uses too: it is a folder in the
 * picture path, HAS_SHADE and NEVER_REVIEWED list some of them, and one containing 'memb' gets no
 * reviews. Renaming a key means changing rows, lists and pictures along with it.
 */
export const productTypes: Record<string, ProductType> = {
  color_kit: {
    displayName: 'Permanent Hair Color',
    category: 'Hair Color',
    description: 'Ammonia-free permanent color with salon results at home.',
    short_description: 'Everything for one application, made to order for your hair.',
    prodInfo: [
      'Covers 100% of grays',
      'Ammonia free, with argan oil and ginseng root',
      'Gloves, barrier cream and stain wipe included',
      'Lasts up to eight weeks',
    ],
    prodDetails: {
      image: { url: '/site/pictures/banner/color.svg' },
      value:
        '<p>Section your hair, apply to the roots first and comb through after 25 minutes. Rinse until the water runs clear.</p><ul><li>One kit colors hair down to the shoulders</li><li>Do the allergy test 48 hours before</li></ul>',
    },
    ingredientsFactsheet: [
      {
        title: 'Color cream',
        value:
          'WATER, CETEARYL ALCOHOL, ETHANOLAMINE, ARGANIA SPINOSA KERNEL OIL, PANAX GINSENG ROOT EXTRACT',
      },
      { title: 'Activator', value: 'WATER, HYDROGEN PEROXIDE, CETYL ALCOHOL, STEARETH-20, PHOSPHORIC ACID' },
    ],
    groupByProductType: true,
    frequencies: COLOR_WEEKS,
    frequency: 6,
  },
  sheerflare: {
    displayName: 'Highlighting Kit',
    category: 'Hair Color',
    description: 'Hand-painted highlights, up to three shades lighter.',
    short_description: 'Soft lightener, brush and toner for face-framing highlights.',
    prodInfo: ['Lifts up to three shades', 'Clay lightener that stays where you paint it', 'Toner included'],
    groupByProductType: false,
  },
  brevane: {
    displayName: 'Root Touch-Up',
    category: 'Root Touch-Up',
    description: 'Permanent root color for the hairline and part, in ten minutes.',
    short_description: 'Two applications a box, for the weeks between full colors.',
    prodInfo: [
      '100% gray coverage in 10 minutes',
      'Two applications in every box',
      'Reusable bowl and brush',
    ],
    ingredientsFactsheet: [
      { value: 'WATER, GLYCERIN, OLEIC ACID, ETHANOLAMINE, ALOE BARBADENSIS LEAF JUICE' },
    ],
    groupByProductType: false,
    frequencies: COLOR_WEEKS,
    frequency: 4,
  },
  glintly: {
    displayName: 'Semi-Permanent Color',
    category: 'Hair Color',
    description: 'Playful color that fades softly within ten washes.',
    short_description: 'No developer, no commitment.',
    prodInfo: [
      'Washes out in 8 to 10 washes',
      'Conditions while it colors',
      'Works on light and lightened hair',
    ],
    extraTubeText: 'Long or thick hair? Add an extra tube for $12',
    groupByProductType: true,
    frequencies: CARE_WEEKS,
    frequency: 8,
  },
  gloss: {
    displayName: 'Hair Gloss',
    category: 'Treatment',
    description: 'A sheer gloss that revives tone and shine between colors.',
    short_description: 'Salon shine in 15 minutes.',
    prodInfo: [
      'Fresh tone without permanent color',
      'Seals the hair for mirror shine',
      'Lasts three to four weeks',
    ],
    groupByProductType: true,
    frequencies: CARE_WEEKS,
    frequency: 4,
  },
  hair_masks: {
    displayName: 'Hair Mask',
    category: 'Treatment',
    description: 'Weekly care that keeps colored hair soft and color true.',
    short_description: 'Five minutes in the shower.',
    prodInfo: ['Repairs from the first use', 'Safe for colored hair', 'Vegan and free of sulfates'],
    groupByProductType: false,
    frequencies: CARE_WEEKS,
    frequency: 8,
  },
  tonelyx: {
    displayName: 'Tonelyx Shade-Matching Care',
    category: 'Bundles + Sets',
    description: 'Shampoo and conditioner made for your hair and your shade.',
    short_description: 'Choose the product, the formula and a color shot.',
    prodInfo: [
      'Mixed for your hair type',
      'With a shot of color against fading',
      'Free of sulfates and parabens',
    ],
    groupByProductType: true,
    frequencies: CARE_WEEKS,
    frequency: 8,
  },
  scalp_oil: {
    displayName: 'Scalp Oil',
    category: 'Treatment',
    description: 'A few drops before coloring keep your scalp calm.',
    short_description: 'Calms the scalp before coloring.',
    prodInfo: [],
    groupByProductType: false,
  },
  set: {
    displayName: 'Set',
    category: 'Bundles + Sets',
    description: 'Favorites that belong together, for less than one by one.',
    short_description: 'A ready-made routine.',
    prodInfo: ['Chosen by our colorists', 'Saves up to 20%'],
    groupByProductType: false,
    frequencies: CARE_WEEKS,
    frequency: 8,
  },
  norvessa: {
    displayName: 'Gray Concealer',
    category: 'Root Touch-Up',
    description: 'A powder that hides grays until the next wash.',
    short_description: 'Brush on, go out.',
    prodInfo: ['Hides grays in seconds', 'Stays put in rain and sweat', 'Mirror and brush in the lid'],
    groupByProductType: true,
    frequencies: CARE_WEEKS,
    frequency: 12,
  },
  vantrix: {
    displayName: 'Color Care Add-On',
    category: 'Treatment',
    description: 'A few drops mixed into your color protect the hair while it processes.',
    short_description: 'Mix in, color as usual.',
    prodInfo: ['For one application', 'Less breakage, more shine'],
    groupByProductType: false,
  },
  tools: {
    displayName: 'Tools',
    category: 'Tools',
    description: 'Made by colorists for coloring at home.',
    short_description: 'Small help, big difference.',
    prodInfo: ['Easy to clean', 'Lasts for years'],
    groupByProductType: false,
  },
  giftcard: {
    displayName: 'Gift Card',
    category: 'Gifts',
    description: 'For the shop and for every salon, sent by e-mail.',
    short_description: 'From $25 to $250.',
    prodInfo: ['Never expires'],
    groupByProductType: false,
  },
  extra_tube: {
    displayName: 'Extra Tube',
    category: 'Hair Color',
    description: 'One more tube of your color, for long or thick hair.',
    short_description: 'One more tube of your color.',
    prodInfo: [],
    groupByProductType: false,
  },
  instructions: {
    displayName: 'Instructions',
    category: 'Hair Color',
    description: 'The leaflet that lies in the box.',
    short_description: 'The leaflet that lies in the box.',
    prodInfo: [],
    groupByProductType: false,
  },
  service_package: {
    displayName: 'Service Package',
    category: 'Salons',
    description: 'Salon visits, paid ahead.',
    short_description: 'Salon visits, paid ahead.',
    prodInfo: [],
    groupByProductType: false,
  },
  fee: {
    displayName: 'Salon Fee',
    category: 'Salons',
    description: 'Charged when a visit is cancelled within 24 hours.',
    short_description: 'Charged when a visit is cancelled within 24 hours.',
    prodInfo: [],
    groupByProductType: false,
  },
  haircare: {
    displayName: 'Hair Care',
    category: 'Treatment',
    description: 'No longer made.',
    short_description: 'No longer made.',
    prodInfo: [],
    groupByProductType: false,
  },
  omni_memb: membership(
    'Plus Membership',
    'Savings and rewards on everything you buy at home, for a year.',
    52,
  ),
  color_plus_membership: membership(
    'Color+ Membership',
    'Your color on auto-delivery, with care included.',
    52,
  ),
  trs_memb: membership('Salon Membership', 'Roots services and member prices at every salon.', 4),
};
