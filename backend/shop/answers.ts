/*
 * Answers the calls of the shop: product lists, the bag, promotions, pick-up and the order after
 * checkout. Handlers that change the bag fetch it with bagOf, alter that object in place and
 * return it priced anew, so the app can show the result without another call. Input is checked by
 * helpers that throw an ApiError, mostly before anything is altered, so a refused call leaves the
 * bag as it was.
 */
import type { ProductDetails } from '@/data/records/shop';

import { giveBack } from '../orders/checkout';
import {
  listed,
  product,
  productsOfType,
  productWithCode,
  productWithId,
  productWithUrlKey,
} from '../products/catalogue';
import { bundleCode, bundleSteps, isBundleMade } from '../products/products';
import type { AnswersOf } from '../server/answer';
import { ApiError } from '../server/answer';
import { ownSubscription } from '../server/own';

import { addToBag, bagOf, lineAt, quantity } from './bag';
import { categoriesFor } from './categories';
import { claimsFreeGift } from './freeGift';
import { productsListedAs } from './lists';
import { pickUpLocations } from './pickUpLocations';
import { bagLines, pricedBag, wholeBag } from './pricing';
import { withoutPromotion, withPromotion } from './promotions';

const COMPANIONS = ['gloss-clear', 'silk-mask', 'color-cape', 'scalp-mask', 'cool-mask'];

/** What goes well with a product. Some need nothing else. */
const offersWith = (code: string) =>
  code === 'detangling-brush'
    ? { products: [] }
    : {
        featured: listed(product('root-rescue-duo')),
        products: COMPANIONS.map((one) => listed(product(one))),
      };

/**
 * Takes the result of a product lookup as it is, found or not, and returns an item that can be
 * sold. An unknown product is a 404, a known one that is not active a 409.
 */
function inStock(item: ReturnType<typeof productWithId>) {
  if (!item) throw new ApiError(404, 'PRODUCT_NOT_FOUND', 'This product is not available.');
  if (item.inventory_status === 'active') return item;
  throw new ApiError(409, 'OUT_OF_STOCK', 'This product is out of stock.');
}

/** Weeks between deliveries that a product can have, or 0 for a one-time purchase. */
function frequencyOf({ product_type_sub_frequencies }: ProductDetails, asked: unknown) {
  // Nothing asked for counts as 0, a one-time purchase. With "4,6,8" in the product's list, "6"
  // gives 6 and 5 is refused. An empty list still leaves 0.
  const frequency = Number(asked ?? 0);
  if ([0, ...product_type_sub_frequencies.split(',').map(Number)].includes(frequency)) return frequency;
  throw new ApiError(400, 'INVALID_FREQUENCY', 'Please choose another frequency.');
}

/**
 * Depends on the order of bundleSteps: first products, then formulas, then colors.
 */
const [products, formulas, colors] = bundleSteps.map((step) => Object.keys(step));
/**
 * Makes an object with one entry per choice: for "a" and "b" it holds value("a") and value("b").
 * The bundle map nests it three times, so a code is found by product, formula and color in turn.
 */
const mapOf = <Value>(choices: string[], value: (choice: string) => Value) =>
  Object.fromEntries(choices.map((choice) => [choice, value(choice)]));

export const shopAnswers: AnswersOf<'shop'> = {
  '/getShopProducts': ({ account }) => categoriesFor(account),
  '/getProductsByType': ({ sent: { productType } }) => productsListedAs(productType).map(listed),
  '/getProductsByTypes': ({ sent: { productTypes } }) =>
    String(productTypes)
      .split(',')
      .filter(Boolean)
      .map((type) => productsOfType(type).map(listed)),
  '/getProductsByCodes': ({ sent: { codes } }) =>
    String(codes)
      .split(',')
      .flatMap((code) => productWithCode(code) ?? [])
      .map(listed),
  '/getTonelyxProductMap': () =>
    mapOf(products!, (first) =>
      mapOf(
        formulas!.filter((formula) => isBundleMade(first, formula)),
        (second) => mapOf(colors!, (third) => ({ code: bundleCode(first, second, third) })),
      ),
    ),
  '/addToCart': ({ account, sent }) => {
    // Stock and quantity are checked first, before the product goes to a subscription or into the
    // bag.
    const item = inStock(productWithId(sent.productId));
    const qty = quantity(sent.qty ?? 1);
    const bag = bagOf(account, sent.cartType);
    if (sent.subscriptionId) {
      // With a subscription id, the product joins that subscription's lines and not the bag, which
      // is merely returned below.
      const { lines } = ownSubscription(account, sent.subscriptionId);
      // A line marked as attachedToSubscription is passed over, so the product gets a separate
      // line beside it.
      const held = lines.find(
        ({ code, attachedToSubscription }) => code === item.code && !attachedToSubscription,
      );
      // The sum is checked as well as the amount added: 2 held and 1 more must pass as 3.
      if (held) held.qty = quantity(held.qty + qty);
      else lines.push({ code: item.code, qty, isAttachment: true, attachedToSubscription: false });
    } else if (!sent.subscription && claimsFreeGift(account, item, qty)) {
      // Reached just when no subscription is asked for and claimsFreeGift agrees; otherwise the
      // product is added in the usual way.
      addToBag(bag, { code: item.code, qty, frequency: 0, isFree: true });
    } else {
      addToBag(bag, {
        code: item.code,
        qty,
        frequency: frequencyOf(item, sent.subscription),
        locationId: sent.locationId,
      });
      // The extra tube is a line of its own and a one-time purchase, even if the product itself is
      // delivered regularly.
      if (sent.addExtraTube === true) addToBag(bag, { code: 'extra-tube', qty: 1, frequency: 0 });
    }
    const items = bagLines(account, bag);
    return {
      items,
      ...offersWith(item.code),
      cart: { cart: { items: items.map(({ product: { product_id } }) => ({ product_id })) } },
      addonInfo: { addons: [] },
    };
  },
  '/addMultipleToCart': ({ account, sent: { products: added } }) => {
    if (!Array.isArray(added)) throw new ApiError(400, 'BAD_REQUEST', 'There is nothing to add.');
    // All entries are checked before the first is added. If the second of three is out of stock,
    // none of them reaches the bag.
    const entries = added.map(({ productKey, qty }) => ({
      code: inStock(productWithUrlKey(productKey)).code,
      qty: quantity(qty ?? 1),
      frequency: 0,
    }));
    for (const entry of entries) addToBag(bagOf(account), entry);
  },
  '/removeItemFromCart': ({ account, sent }) => {
    const bag = bagOf(account, sent.cartType);
    // lineAt has to return a line of this very bag: for any other, indexOf gives -1 and splice
    // would remove the last line.
    bag.lines.splice(bag.lines.indexOf(lineAt(bag, sent.index)), 1);
    return pricedBag(account, bag);
  },
  '/updateItemQtyFromCart': ({ account, sent }) => {
    const bag = bagOf(account, sent.cartType);
    lineAt(bag, sent.index).qty = quantity(sent.qty);
    return pricedBag(account, bag);
  },
  '/updateItemSubscription': ({ account, sent }) => {
    const bag = bagOf(account, sent.cartType);
    const line = lineAt(bag, sent.index);
    // Checked against the product of this line; a refused frequency throws, and the line keeps its
    // old one.
    line.frequency = frequencyOf(product(line.code), sent.subscription);
    return pricedBag(account, bag);
  },
  '/getCartItemsCount': ({ account }) => {
    const items = bagLines(account, bagOf(account));
    // Counts pieces, not lines: one line of 2 and another of 3 make 5.
    return { count: items.reduce((count, { qty }) => count + qty, 0), items };
  },
  '/getBopisProductsAvailability': ({ account, world, sent: { zipCode } }) => {
    // Takes five digits, optionally with a hyphen and four more. A well-formed code from elsewhere
    // is no error and gets an empty list.
    if (!/^\d{5}(-\d{4})?$/.test(zipCode)) throw new ApiError(400, 'INVALID_ZIP', 'Invalid zip code.');
    // Zip codes around the city begin with these.
    return /^[01]/.test(zipCode) ? pickUpLocations(bagOf(account), world.now()) : [];
  },
  '/getCart': ({ account, world, sent }) => wholeBag(account, bagOf(account, sent.cartType), world.now()),
  '/addPromoToCart': ({ account, sent }) => {
    const bag = bagOf(account);
    // withPromotion gives back the list to keep, so its result has to be stored before the bag is
    // priced.
    bag.promotions = withPromotion(bag.promotions, sent.promoCode);
    return pricedBag(account, bag);
  },
  '/removePromoFromCart': ({ account, sent }) => {
    const bag = bagOf(account);
    bag.promotions = withoutPromotion(bag.promotions, sent.promoId);
    return pricedBag(account, bag);
  },
  '/updateCartLocation': ({ account, world, sent: { locationId } }) => {
    const bag = bagOf(account);
    // A locationId of null gives up the pick-up and needs no check. Any other must be a listed
    // store that has this bag's products in stock.
    if (
      locationId !== null &&
      !pickUpLocations(bag, world.now()).some(({ _id, inStock: hasIt }) => _id === locationId && hasIt)
    ) {
      throw new ApiError(400, 'INVALID_LOCATION', 'Please choose another store.');
    }
    bag.pickUpAt = locationId;
    return wholeBag(account, bag, world.now());
  },
  '/getCheckoutConfirmation': ({ account }) => {
    // Confirms the first order in the list, so a new one has to be put at the front.
    const [order] = account.orders;
    if (!order) throw new ApiError(404, 'NOT_FOUND', 'There is no order yet.');
    const { id, items, promos, shippingMethod, invoice, membershipUpgraded } = order;
    // An invoice without a tip is reported with 0.
    const { subtotal, credits, discount, shipping, tax, tip_amount = 0, total } = invoice;
    return {
      id,
      items,
      promos,
      shippingMethod,
      subTotal: subtotal,
      credits,
      discount,
      shipping,
      tax,
      tip_amount,
      total,
      membershipUpgraded,
    };
  },
  '/cancelOrder': ({ account, sent }) => {
    const order = account.orders.find(({ id }) => id === Number(sent.invoice_id));
    if (!order) throw new ApiError(404, 'NOT_FOUND', 'There is no such order.');
    // A canceled order no longer has either status, so canceling twice gives a 409 and giveBack
    // does not run again for it.
    if (!['pending', 'bopis_pending'].includes(order.shipping_status)) {
      throw new ApiError(409, 'TOO_LATE', 'This order can no longer be canceled.');
    }
    // The order and its invoice each hold a status, and these must change together with the
    // shipping status.
    order.order_status = order.invoice.order_status = order.shipping_status = 'canceled';
    giveBack(account, order);
  },
  '/setUseCredits': ({ account, sent }) => {
    const bag = bagOf(account);
    // Nothing but a real true turns credits on; the text "true" or a missing value turns them off.
    bag.useCredits = sent.useCredits === true;
    return pricedBag(account, bag);
  },
};
