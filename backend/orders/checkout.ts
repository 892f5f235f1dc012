/*
 * Turns a bag into a placed order and can later undo its payment. Placing an order prices the bag,
 * starts what was bought, files the order, and only then takes off the credits and replaces the
 * bag, because each of these steps still needs the earlier state. giveBack works from the amounts
 * stored in the order, not from current prices.
 */
import type { AddressEntry } from '../addresses/demo';
import type { Account } from '../customers/accounts';
import { countTowardsReward } from '../dashboard/rewards';
import { tierOf } from '../memberships/tiers';
import type { PaymentMethod } from '../payments/demo';
import { isShipped } from '../products/catalogue';
import { salonsAt } from '../salons/demo';
import { cents } from '../server/money';
import { bagOf } from '../shop/bag';
import { createBag } from '../shop/demoBags';
import { pricedBag } from '../shop/pricing';
import { appliedTo, paysShipping, STANDARD_SHIPPING } from '../shop/promotions';

import type { PlacedOrder } from './demo';
import { orderItem } from './demo';
import { fulfil } from './fulfilment';

export const SAME_DAY_SHIPPING = 'DOORDASH_SAME_DAY';

/** What the customer chose at checkout. */
export interface OrderChoices {
  /** None when credits and gift card cover everything. */
  payment?: PaymentMethod;
  address?: AddressEntry;
  shippingCode?: string;
  /** Dollars for the courier. */
  tip?: number;
}

/** The bag's amounts for a way of shipping: free-shipping codes don't pay for a courier. */
export function pricedFor(account: Account, shippingCode: string) {
  // The stored bag is only read here, never changed.
  const bag = bagOf(account);
  // With standard shipping every applied promotion stays. With any other code, those that pay for
  // shipping drop out.
  const promotions = appliedTo(0, bag.promotions)
    .filter((promotion) => shippingCode === STANDARD_SHIPPING || !paysShipping(promotion))
    .map(({ id }) => id);
  // Pricing a copy keeps the customer's codes in her bag, so they count again if she returns to
  // standard shipping.
  return pricedBag(account, { ...bag, promotions });
}

/** Turns the customer's bag into her newest order, and begins what she bought with it. */
export function placeOrder(account: Account, choices: OrderChoices, now: Date) {
  const { payment, address, shippingCode = STANDARD_SHIPPING, tip = 0 } = choices;
  const bag = bagOf(account);
  // Priced before fulfil touches the memberships, so the order records what applied at the moment
  // of purchase.
  const { items, totals, requiresShipping } = pricedFor(account, shippingCode);
  // A bag of memberships alone has no goods: its order is completed at once and ignores any chosen
  // salon.
  const hasGoods = items.some(({ product }) => isShipped(product));
  const salon = hasGoods ? salonsAt(now).find(({ _id }) => _id === bag.pickUpAt) : undefined;
  const giftCard = totals.paymentDetails?.giftCard;
  // Has to be read before fulfil, which clears isPlenivoPro when she joins Pro+.
  const membershipUpgraded =
    account.profile.isPlenivoPro && bag.lines.some(({ code }) => tierOf(code) === 'proplus');
  // The map is keyed by the line objects themselves, so the lookup below must use these same
  // lines, not copies.
  const subscriptionIds = fulfil(account, bag.lines, choices, now);
  const status = hasGoods ? 'processing' : 'completed';
  const day = now.toISOString();

  // One above the highest id so far: after 127104 comes 127105. With no orders yet, profile 1271
  // starts at 127101. Adding at the front keeps the newest order first.
  account.orders.unshift({
    id: Math.max(account.profile.id * 100, ...account.orders.map(({ id }) => id)) + 1,
    order_status: status,
    shipping_status: salon ? 'bopis_pending' : hasGoods ? 'pending' : 'no_shipping_required',
    items: bag.lines.map((line, index) => {
      // Relies on pricing returning one item per line in the same order. Its price replaces the
      // catalogue price from orderItem.
      const { price } = items[index]!;
      return { ...orderItem(line), price, unit_price: price, subscription_id: subscriptionIds.get(line) };
    }),
    paid_at: day,
    created_at: day,
    invoice: {
      order_status: status,
      subtotal: totals.displaySubtotal,
      tax: totals.tax,
      discount: totals.discount,
      credits: totals.credits,
      shipping: totals.shipping,
      tip_amount: tip,
      total: cents(totals.grandTotal + tip),
      locationData: salon && {
        name: salon.name,
        address1: salon.address1,
        city: salon.city,
        state: salon.state,
        zip: salon.zip,
      },
    },
    promos: totals.appliedPromos,
    paymentMethods: [
      ...(giftCard?.amount ? [{ paymentGateway: 'giftcard', displayName: giftCard.display }] : []),
      ...(payment
        ? [
            {
              ccType: payment.ccType,
              paymentGateway: payment.paymentGateway,
              displayName: payment.displayName ?? '',
            },
          ]
        : []),
    ],
    shippingAddress: requiresShipping ? address : undefined,
    shippingMethod: { code: shippingCode, price: totals.shipping },
    isBopis: Boolean(salon),
    membershipUpgraded,
    giftCard,
  });

  account.credits = cents(account.credits - totals.credits);
  countTowardsReward(account, totals.displaySubtotal);
  // A card with 50 that paid 30 keeps 20. Without a card both sides are 0.
  const balance = cents((bag.giftCard?.balance ?? 0) - (giftCard?.amount ?? 0));
  // Comes last, since the old bag is read up to here. Only a gift card with money left moves to
  // the new one.
  account.bags.active = {
    ...createBag({ name: '' }),
    giftCard: bag.giftCard && balance > 0 ? { ...bag.giftCard, balance } : undefined,
  };
}

/** Undoes what paid for a canceled order, and what it earned. */
export function giveBack(account: Account, { invoice, giftCard }: PlacedOrder) {
  account.credits = cents(account.credits + invoice.credits);
  // Takes back exactly the subtotal that placeOrder counted.
  countTowardsReward(account, -invoice.subtotal);
  if (!giftCard) return;
  const bag = bagOf(account);
  // The card may have been used up and dropped from the bag, in which case it starts again from 0.
  // With 20 left and 30 returned it holds 50 again.
  const balance = cents((bag.giftCard?.balance ?? 0) + giftCard.amount);
  bag.giftCard = { display: giftCard.display, balance };
}
