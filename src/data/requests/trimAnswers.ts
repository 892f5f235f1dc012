/** What the store keeps of large answers, and under which names. */

const PAGE_PRODUCT_FIELDS = [
  'id',
  'code',
  'name',
  'short_description',
  'product_type',
  'groupByProductType',
  'product_type_display_name',
  'prodInfo',
  'prodDetails',
  'price',
  'sub_price',
  'membershipBenefits',
  'product_type_sub_frequencies',
  'product_type_sub_frequency_default',
  'renewable',
  'max_qty',
  'reviewInfo',
  'ingredientDesc1',
  'ingredientDesc2',
  'ingredientDesc3',
  'ingredientDesc4',
  'ingredientDesc5',
  'ingredientDesc6',
  'ingredientsFactsheet',
  'inventory_status',
  'extraTubeText',
  'includesChromelle',
  'urlKey',
  'shareUrl',
  'foundingMemberDiscount',
  'foundingMembershipDaysAfterOpen',
] as const;

/**
 * Every name asked for becomes a key, with undefined where the source has none: pick({ id: 1 },
 * ['id', 'code']) gives { id: 1, code: undefined }. The type admits only names that Source
 * declares, so the others are there at run time but hidden from callers.
 */
const pick = <Source extends object, Name extends string>(source: Source, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, (source as Record<string, unknown>)[name]])) as Pick<
    Source,
    Name & keyof Source
  >;

/**
 * The product itself is required, as its fields are read without a check. Its imagery and the
 * subscription items may be missing.
 */
interface ProductPageAnswer {
  product: { name?: string; imagery?: object | null };
  subscriptionItems?: { product?: { name?: string } | null }[];
}

/**
 * Trims only the product and the products inside the subscription items; all else in the answer
 * passes through as it is. An item keeps its own fields, such as qty, but of its product just the
 * name. Imagery comes out as an object even when the answer has none, so its pictures can be read
 * without a check.
 */
export function filterProductData<Answer extends ProductPageAnswer>(answer: Answer) {
  const { product, subscriptionItems, ...rest } = answer;
  type Product = Answer['product'];
  type Item = NonNullable<Answer['subscriptionItems']>[number];
  return {
    ...rest,
    product: {
      ...pick<Product, (typeof PAGE_PRODUCT_FIELDS)[number]>(product, PAGE_PRODUCT_FIELDS),
      imagery: pick<NonNullable<Product['imagery']>, 'pdpCarouselLarge' | 'squareSwatch'>(
        product.imagery ?? {},
        ['pdpCarouselLarge', 'squareSwatch'],
      ),
    },
    subscriptionItems: subscriptionItems?.map((item: Item) => ({
      ...item,
      product: { name: item.product?.name },
    })),
  };
}

/**
 * A field has to be declared here and named in filterProductsByType to reach the store.
 */
interface ListedProduct {
  name?: string | null;
  description?: string | null;
  short_description?: string | null;
  image_url?: string | null;
  images?: unknown;
  type?: string | null;
  product_type?: string | null;
  code?: string | null;
}

/**
 * An empty type falls back to product_type just as null does. With neither, type stays empty.
 */
export const filterProductsByType = <Product extends ListedProduct>(products: Product[]) =>
  products.map((product) => ({
    ...pick(product, ['name', 'description', 'short_description', 'image_url', 'images', 'code']),
    type: product.type || product.product_type,
  }));

type Picture = { url?: string | null } | null;

interface VariationSource {
  name?: string | null;
  imagery?: { squareSwatch?: Picture; pdpSelector?: Picture; small?: Picture } | null;
}

/** Gives each variation what a chooser shows: a text, a picture and a key. Its own win. */
export const parseVariations = <Variation extends VariationSource>(variations: Variation[]) =>
  variations.map((variation, key) => {
    // A variation without imagery gets an undefined image instead of an error, and an empty url
    // counts as no picture.
    const { squareSwatch, pdpSelector, small } = variation.imagery ?? {};
    // The spread comes last so that the variation's own text, image and key replace the derived
    // ones. That holds for an own key of null as well.
    return {
      text: variation.name,
      image: squareSwatch?.url || pdpSelector?.url || small?.url,
      key,
      ...variation,
    };
  });

/**
 * The fields that change their names. One that is missing comes out as undefined, not as 0.
 */
interface SalonTotals {
  taxTotal?: number;
  subTotal?: number;
  tips?: number;
}

/** The totals of a salon visit under the names that the payment summary reads. */
export const filterTotalsData = <Totals extends SalonTotals>(totals: Totals) => ({
  tax: totals.taxTotal,
  subtotal: totals.subTotal,
  tip: totals.tips,
  ...pick(totals, [
    'discount',
    'total',
    'serviceTotal',
    'credits',
    'creditsBalance',
    'paymentDetails',
    'useCredits',
    'splitTips',
  ]),
});
