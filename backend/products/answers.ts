/*
 * Answers the calls for product pages, delivery eligibility and reviews from the catalogue. The
 * page calls differ only in how they find the product; productPage then joins it with
 * recommendations that suit its type and with what the customer's subscriptions allow. Reviews are
 * filtered, sorted and only then cut into pages.
 */
import type { ProductDetails } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import { waysToPay } from '../payments/demo';
import { profileRecord } from '../payments/records';
import { bestShade } from '../quiz/demo';
import type { AnswersOf, Call } from '../server/answer';
import { ApiError } from '../server/answer';
import { isChosenToRecur } from '../subscriptions/lines';

import {
  listed,
  product,
  productsOfType,
  productWithCode,
  productWithId,
  productWithUrlKey,
} from './catalogue';
import { reviewsOfProduct } from './productRecord';

/** Shades offered beside a color kit, by the reason for each. */
const SHADES = {
  customerMatch: 'umber-brown-4n',
  mostPopular: 'espresso-brown-3n',
  coloristMatch: 'hazelnut-brown-6n',
  translatorMatch: 'truffle-brown-5a',
};

/**
 * The keys of the result depend on the type: reasons for a color kit, short variant names for
 * other grouped products. Types that are not grouped get an empty object.
 */
function recommendationsFor({ product_type, groupByProductType }: ProductDetails, { profile }: Account) {
  if (product_type === 'color_kit') {
    // A best match is what the quiz found: before it there is none.
    const bestMatch = bestShade(profile.quizAnswers.answers ?? {});
    // A best match that is also a fixed shade appears only once, under bestMatch. If the quiz
    // finds 'umber-brown-4n', customerMatch drops out and four entries remain; a shade outside the
    // list makes five.
    const shades = Object.entries(SHADES).filter(([, code]) => code !== bestMatch);
    if (bestMatch) shades.push(['bestMatch', bestMatch]);
    return Object.fromEntries(shades.map(([reason, code]) => [reason, product(code)]));
  }
  const siblings = groupByProductType && product_type !== 'tonelyx' ? productsOfType(product_type) : [];
  // "Glass Gloss Caramel" is just "Caramel" among its like.
  const variantName = ({ name }: ProductDetails) => name.replace(/^(Glass Gloss|Glintly|Norvessa) /, '');
  // The product on show is among its own siblings. Two siblings with the same short name would
  // share a key, and the later one would win.
  return Object.fromEntries(siblings.map((sibling) => [variantName(sibling), sibling]));
}

const ATTACHMENTS = ['gloss', 'hair_masks', 'brevane', 'glintly', 'norvessa'];

/** How the customer's subscriptions can take the product along. */
function subscriptionsFor({ product_type }: ProductDetails, account: Account, now: Date) {
  const held = account.subscriptions.filter(({ status }) => status === 'active');
  // The first active subscription without a tier is the one that can take the product along. Color
  // plus is looked up apart, since it counts as a membership and not as a target.
  const target = held.find(({ tier }) => !tier);
  const colorPlus = held.find(({ tier }) => tier === 'colorplus');
  // The first line stands for the subscription's main product, so a target needs at least one
  // line.
  const main = target && product(target.lines[0]!.code);
  // Searches waysToPay and not just the stored methods, so that a subscription paid with pay-later
  // finds its method too.
  const method = waysToPay(account).find(
    ({ paymentProfileId }) => paymentProfileId === target?.paymentProfileId,
  );
  // Without a target, everything except colorPlusSubscription is undefined.
  return {
    colorPlusSubscription: colorPlus && { subscriptionId: colorPlus.id, membershipActive: true },
    subscriptionId: target?.id,
    subscriptionAttachments: target && ATTACHMENTS,
    subscriptionOfProductType:
      main?.product_type === product_type ? { product: { id: main.id, name: main.name } } : undefined,
    subscriptionPaymentProfile: method && profileRecord(account, method, now),
    subscriptionItems: target?.lines
      .filter(isChosenToRecur)
      .map(({ code, qty, isAttachment, attachedToSubscription }) => {
        const { id, name } = product(code);
        return { product_id: id, qty, isAttachment, attachedToSubscription, product: { name } };
      }),
  };
}

/**
 * Accepts undefined so that both lookups can pass on their result directly, and the 404 is raised
 * in one place.
 */
function productPage(item: ProductDetails | undefined, { account, world }: Call) {
  if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND', 'This product is not available.');
  const isColorKit = item.product_type === 'color_kit';
  // Looked up for every product, not only for kits, so this code must stay in the catalogue or all
  // pages fail.
  const addOn = product('vantrix-serum');
  // Clear gloss gets companions of its own, so that it is not offered on its own page.
  const companions = item.code === 'gloss-clear' ? ['silk-mask', 'color-cape'] : ['gloss-clear', 'cool-mask'];
  return {
    product: item,
    recommendations: recommendationsFor(item, account),
    bestMatch: isColorKit ? 'medium brown hair with some gray' : undefined,
    promoMessages: isColorKit ? ['<p><b>Members</b> save up to 15% on every kit.</p>'] : [],
    recommendedAddOn: isColorKit
      ? {
          id: addOn.id,
          name: addOn.name,
          price: addOn.price,
          thumb: { url: addOn.images.small },
          wantText: '<b>stronger hair</b>',
          recommended: account.profile.isQuizComplete,
          ingredients: 'WATER, MALEIC ACID, PANTHENOL, HYDROLYZED SILK',
        }
      : undefined,
    recommendedXSell: companions.map((code) => listed(product(code))),
    ...subscriptionsFor(item, account, world.now()),
  };
}

/**
 * Eligibility accepts one code or a list and is answered by code. An unknown code gives false
 * instead of an error.
 */
export const productAnswers: AnswersOf<'product'> = {
  '/getProductByCode': (call) => productPage(productWithCode(call.sent.code), call),
  '/getProductByURLKey': (call) => productPage(productWithUrlKey(call.sent.key), call),
  '/getDoorDashEligible': ({ sent: { products } }) =>
    Object.fromEntries(
      [products].flat().map((code) => [String(code), productWithCode(code)?.renewable ?? false]),
    ),
};

const HELPFUL_EVERY = 7;
/**
 * By the sortBy that the app sends; an unknown one falls back to newest.
 */
const ORDERS: Record<string, (one: ReviewLike, other: ReviewLike) => number> = {
  // Compares the dates as text, which follows time only while they are written with the year
  // first.
  newest: (one, other) => other.review_date.localeCompare(one.review_date),
  oldest: (one, other) => one.review_date.localeCompare(other.review_date),
  highest: (one, other) => other.rating - one.rating,
  lowest: (one, other) => one.rating - other.rating,
  // Stands in for votes with a fixed mix: id 14 leaves 0 and comes before id 15, which leaves 1.
  // Ids 14 and 21 tie and keep their order, so pages stay the same from call to call.
  helpful: (one, other) => (one.id % HELPFUL_EVERY) - (other.id % HELPFUL_EVERY),
};
type ReviewLike = ReturnType<typeof reviewsOfProduct>[number];

export const reviewAnswers: AnswersOf<'review'> = {
  '/getProductReviews': ({ sent: { productId, itemsPerPage = 10, filters = {}, sortBy, page = 0 } }) => {
    const item = productWithId(productId);
    if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND', 'This product is not available.');
    // A filter that is missing or empty lets everything through. Values within one filter are
    // alternatives, while a review has to pass all four filters. Answers are compared as text, so
    // a rating of 5 matches '5'.
    const isTicked = (ticked: unknown, answer: unknown) =>
      !Array.isArray(ticked) || !ticked.length || ticked.includes(String(answer));
    // filter makes a new array, so the sort does not reorder the list that reviewsOfProduct
    // returned.
    const found = reviewsOfProduct(item)
      .filter(
        ({ rating, hair_type, gray_amount, age_range }) =>
          isTicked(filters.rating, rating) &&
          isTicked(filters.hairTypes, hair_type) &&
          isTicked(filters.grayAmount, gray_amount) &&
          isTicked(filters.ageRange, age_range),
      )
      .sort(ORDERS[sortBy] ?? ORDERS.newest);
    // Pages count from zero: page 2 with 10 per page starts at index 20. A page past the end is
    // empty, but totalCount still tells how many reviews match.
    const start = Number(page) * Number(itemsPerPage);
    return { reviews: found.slice(start, start + Number(itemsPerPage)), totalCount: found.length };
  },
};
