import type { Account } from '../customers/accounts';
import { cents } from '../server/money';
import { bagOf } from '../shop/bag';
import { createBag } from '../shop/demoBags';
import { pricedBag } from '../shop/pricing';

import { orderItem } from './demo';

/** Turns the customer's bag into her newest order. */
export function placeOrder(account: Account, now: Date) {
  const bag = bagOf(account);
  const { items, totals } = pricedBag(account, bag);
  const day = now.toISOString();
  const [address] = account.addresses;
  account.orders.unshift({
    id: Math.max(account.profile.id * 100, ...account.orders.map(({ id }) => id)) + 1,
    order_status: 'processing',
    shipping_status: 'pending',
    items: bag.lines.map((line, index) => {
      const { price } = items[index]!;
      return { ...orderItem(line), price, unit_price: price };
    }),
    paid_at: day,
    created_at: day,
    invoice: {
      order_status: 'processing',
      subtotal: totals.displaySubtotal,
      tax: totals.tax,
      discount: totals.discount,
      credits: totals.credits,
      shipping: totals.shipping,
      total: totals.grandTotal,
    },
    promos: totals.appliedPromos,
    paymentMethods: [{ ccType: 'Visa', paymentGateway: 'braintree', displayName: 'Visa 4242' }],
    shippingAddress: address,
    shippingMethod: { code: 'standard', price: totals.shipping },
    isBopis: bag.pickUpAt !== null,
  });
  account.credits = cents(account.credits - totals.credits);
  account.bags.active = createBag({ name: '' });
}
