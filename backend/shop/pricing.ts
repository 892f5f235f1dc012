import type { Bag, BagEdit, BagLine } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import { lineProduct, product } from '../products/catalogue';
import { cents, sumOf } from '../server/money';

import type { BagContent } from './demoBags';
import { pickUpLocations } from './pickUpLocations';
import { appliedTo } from './promotions';

const SHIPPING = 6.95;
const FREE_SHIPPING_FROM = 60;
const TAX_RATE = 0.08;
const PAY_LATER_FROM = 35;
const NEVER_SHIPPED = ['giftcard', 'omni_memb', 'color_plus_membership', 'trs_memb', 'service_package'];

/** Plus members who buy so many color kits at once save on each. */
const BULK = { qty: 3, savingEach: 6 };

export function bagLines({ profile }: Account, { lines }: BagContent): BagLine[] {
  return lines.map(({ id, code, qty, frequency }, index) => {
    const item = product(code);
    const isBulk = profile.isPlenivoPlus && item.product_type === 'color_kit' && qty >= BULK.qty;
    const oneTimePrice = isBulk ? cents(item.price - BULK.savingEach) : item.price;
    return {
      id,
      index,
      qty,
      frequency,
      price: frequency ? item.sub_price : oneTimePrice,
      oneTimePrice,
      subPrice: item.sub_price,
      product: {
        ...lineProduct(item),
        doorDashEligible: !NEVER_SHIPPED.includes(item.product_type),
      },
    };
  });
}

export function pricedBag(account: Account, bag: BagContent): BagEdit {
  const items = bagLines(account, bag);
  const requiresShipping =
    bag.pickUpAt === null &&
    items.some(({ product: { product_type } }) => !NEVER_SHIPPED.includes(product_type));
  const subtotal = sumOf(items.map(({ price, qty }) => price * qty));
  const appliedPromos = appliedTo(subtotal, bag.promotions);
  const discount = Math.min(subtotal, sumOf(appliedPromos.map(({ amount }) => amount)));
  const isShippedFree =
    subtotal >= FREE_SHIPPING_FROM ||
    appliedPromos.some(({ offers }) => offers.some(({ type }) => type === 'freeShipping'));
  const shipping = requiresShipping && !isShippedFree ? SHIPPING : 0;
  const tax = cents((subtotal - discount) * TAX_RATE);
  const due = cents(subtotal - discount + shipping + tax);
  const credits = bag.useCredits ? Math.min(account.credits, due) : 0;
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
      grandTotal: cents(due - credits),
      useCredits: bag.useCredits,
      appliedPromos,
    },
  };
}

export function wholeBag(account: Account, bag: BagContent, now: Date): Bag {
  const priced = pricedBag(account, bag);
  const hasPlus = account.profile.isPlenivoPlus || bag.lines.some(({ code }) => code === 'plenivo_plus');
  return {
    ...priced,
    bopisLocations: pickUpLocations(now).map((location) => ({
      ...location,
      selected: location._id === bag.pickUpAt,
    })),
    cartMessages: [],
    afterpayEligible: priced.totals.grandTotal >= PAY_LATER_FROM,
    plenivoPlusUpsellData: hasPlus ? undefined : { price: product('plenivo_plus').price },
  };
}
