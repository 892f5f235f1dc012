/*
 * Works out what a bag costs, from the catalogue and the customer's profile, each time it is asked
 * for. Lines are priced first, then their sum passes through shipping, promotions, tax and
 * credits, in that order, since each step needs the results before it. Nothing is written back to
 * the bag or the account.
 */
import type { Bag, BagEdit, BagLine } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import { tierOf } from '../memberships/tiers';
import { isShipped, lineProduct, product } from '../products/catalogue';
import { salonName } from '../salons/demo';
import { cents, sumOf, taxOn } from '../server/money';

import type { BagContent } from './demoBags';
import { pickUpLocations } from './pickUpLocations';
import { appliedTo, paysShipping } from './promotions';

const SHIPPING = 6.95;
const FREE_SHIPPING_FROM = 60;
const PAY_LATER_FROM = 35;
/** Plus members who buy so many color kits at once save on each. */
const BULK = { qty: 3, savingEach: 6 };

/**
 * The index is the line's current place, which lineAt looks for; it shifts when an earlier line
 * goes, while the id stays.
 */
export function bagLines({ profile }: Account, { lines }: BagContent): BagLine[] {
  return lines.map(({ id, code, qty, frequency, locationId, isFree }, index) => {
    const item = product(code);
    // Counted per line: two lines of two kits each save nothing.
    const isBulk = profile.isPlenivoPlus && item.product_type === 'color_kit' && qty >= BULK.qty;
    const oneTimePrice = isBulk ? cents(item.price - BULK.savingEach) : item.price;
    const isUpgrade = profile.isPlenivoPro && tierOf(code) === 'proplus';
    const salon = locationId && salonName(locationId);
    return {
      id,
      index,
      qty,
      frequency,
      price: isFree ? 0 : frequency ? item.sub_price : oneTimePrice,
      overrideSubscriptionPrice: isUpgrade ? item.sub_price : undefined,
      oneTimePrice,
      subPrice: item.sub_price,
      product: {
        ...lineProduct(item),
        ...(isFree && { product_type_sub_frequencies: '' }),
        evnLocation: salon ? { name: salon } : undefined,
      },
    };
  });
}

/** Who joins with an order has her free shipping at once. */
const hasPlus = ({ profile }: Account, { lines }: BagContent) =>
  profile.isPlenivoPlus || lines.some(({ code }) => code === 'plenivo_plus');

const totalOf = (lines: BagLine[]) => sumOf(lines.map(({ price, qty }) => price * qty));

export function pricedBag(account: Account, bag: BagContent): BagEdit {
  const items = bagLines(account, bag);
  const goods = items.filter(({ product: one }) => isShipped(one));
  // A bag with nothing to ship, or one that is picked up, has no shipping price.
  const requiresShipping = bag.pickUpAt === null && goods.length > 0;
  const subtotal = totalOf(items);
  // The limit is held against the sum before discounts: goods for 62 with $5 off still ship free.
  const isShippedFree = subtotal >= FREE_SHIPPING_FROM || hasPlus(account, bag);
  const shipping = requiresShipping && !isShippedFree ? SHIPPING : 0;
  const appliedPromos = appliedTo(subtotal, bag.promotions, shipping);
  // Several promotions together can exceed the goods, so the cap keeps the rest from falling below
  // zero.
  const discount = Math.min(subtotal, sumOf(appliedPromos.map(({ amount }) => amount)));
  const tax = taxOn(totalOf(goods), subtotal - discount);
  // A promotion for free shipping leaves the shipping price in the totals but out of this sum.
  // Without one, 53.99 - 5 + 6.95 + 3.92 makes 59.86.
  const due = cents(subtotal - discount + (appliedPromos.some(paysShipping) ? 0 : shipping) + tax);
  // Credits come last and pay for tax and shipping too, but never more than is due.
  const credits = bag.useCredits ? Math.min(account.credits, due) : 0;
  const grandTotal = cents(due - credits);
  const { giftCard } = bag;
  return {
    items,
    requiresShipping,
    totals: {
      displaySubtotal: subtotal,
      discount,
      credits,
      creditsBalance: account.credits,
      shipping,
      tax,
      grandTotal,
      useCredits: bag.useCredits,
      appliedPromos,
      paymentDetails: giftCard && {
        giftCard: {
          display: giftCard.display,
          amount: Math.min(giftCard.balance, grandTotal),
          unused: giftCard.balance,
        },
      },
    },
  };
}

/**
 * The gift card is not taken off grandTotal, so paying later subtracts it here: 45 with 15 on the
 * card leaves 30, which is under the 35 needed.
 */
export function wholeBag(account: Account, bag: BagContent, now: Date): Bag {
  const priced = pricedBag(account, bag);
  const { grandTotal, paymentDetails } = priced.totals;
  return {
    ...priced,
    bopisLocations: pickUpLocations(bag, now),
    cartMessages: (bag.notices ?? []).map((message, index) => ({ id: index + 1, message, topics: 'cart' })),
    afterpayEligible: grandTotal - (paymentDetails?.giftCard.amount ?? 0) >= PAY_LATER_FROM,
    plenivoPlusUpsellData: hasPlus(account, bag) ? undefined : { price: product('plenivo_plus').price },
  };
}
