/*
 * Creates the order history of demo customers and defines the shape that checkout's orders share.
 * Each purchase template is turned into a full order, with items priced from the catalogue, totals
 * worked out from those items and dates counted back from now. Checkout reuses orderItem for its
 * lines but then puts its own prices over them.
 */
import type { Order, OrderDetails, OrderItem } from '@/data/records/order';

import type { AddressEntry } from '../addresses/demo';
import type { Persona } from '../customers/persona';
import { isShipped, lineProduct, product } from '../products/catalogue';
import { noonIn } from '../server/days';
import { cents, sumOf, taxOn } from '../server/money';

/** An order keeps the names and prices of its day. */
export type PlacedOrder = Order &
  OrderDetails & {
    /**
     * Set at checkout; the demo history leaves it out.
     */
    membershipUpgraded?: boolean;
    /** What a gift card paid of it. */
    giftCard?: { display: string; amount: number };
  };

interface Purchase {
  /**
   * A frequency of 0 means bought once. Any other value selects the subscription price.
   */
  lines: Pick<OrderItem, 'code' | 'qty' | 'frequency'>[];
  /**
   * Relative, so the history never ages.
   */
  daysAgo: number;
  status: string;
  shippingStatus: string;
  trackingUrl?: string;
}

/**
 * Keep the newest first, as placeOrder adds at the front. The ids count down along the list: with
 * these four entries, customer 1271 gets 127104 for the first and 127101 for the last.
 */
const PURCHASES: Purchase[] = [
  {
    lines: [
      { code: 'gloss-clear', qty: 1, frequency: 0 },
      { code: 'silk-mask', qty: 2, frequency: 0 },
    ],
    daysAgo: 0,
    status: 'processing',
    shippingStatus: 'pending',
  },
  {
    lines: [{ code: 'chestnut-brown-5n', qty: 1, frequency: 6 }],
    daysAgo: 5,
    status: 'shipped',
    shippingStatus: 'shipped',
    trackingUrl: 'https://www.velmora.example/track/1Z999',
  },
  {
    lines: [{ code: 'ts_cancel_fee', qty: 1, frequency: 0 }],
    daysAgo: 40,
    status: 'completed',
    shippingStatus: 'no_shipping_required',
  },
  {
    lines: [{ code: 'chestnut-brown-5n', qty: 1, frequency: 6 }],
    daysAgo: 47,
    status: 'delivered',
    shippingStatus: 'delivered',
  },
];

export function orderItem({ code, qty, frequency }: Purchase['lines'][number]): OrderItem {
  // The code has to exist in the catalogue, even for a fee, which is then marked as not visible.
  const item = product(code);
  // This is the price of one piece, and the quantity is multiplied in only when totals are made.
  const price = frequency ? item.sub_price : item.price;
  return {
    code,
    qty,
    price,
    frequency,
    unit_price: price,
    product_id: item.id,
    isAttachment: false,
    visible: true,
    product: { ...lineProduct(item), visible: item.product_type !== 'fee' },
  };
}

export function createOrders(
  { name }: Persona,
  customerId: number,
  [address]: AddressEntry[],
  now: Date,
): PlacedOrder[] {
  // These customers start without a history, so their first order gets the number ending in 01.
  if (!name || name === 'new') return [];
  return PURCHASES.map((purchase, index) =>
    placedOrder(purchase, customerId * 100 + PURCHASES.length - index, address, now),
  );
}

/**
 * The address may be undefined for a customer who has none; the order then simply has no shipping
 * address.
 */
export function placedOrder(
  { lines, daysAgo, status, shippingStatus, trackingUrl }: Purchase,
  id: number,
  address: AddressEntry | undefined,
  now: Date,
): PlacedOrder {
  const items = lines.map(orderItem);
  // Two masks count twice here, because the item's price covers only one.
  const totalOf = (some: OrderItem[]) => sumOf(some.map(({ price, qty }) => price * qty));
  const subtotal = totalOf(items);
  // The tax gets two amounts, that of the shipped goods and the whole subtotal. An order with
  // nothing to ship passes 0 as the first.
  const tax = taxOn(totalOf(items.filter(({ code }) => isShipped(product(code)))), subtotal);
  const day = noonIn(-daysAgo, now);
  return {
    id,
    order_status: status,
    shipping_status: shippingStatus,
    items,
    paid_at: day,
    created_at: day,
    trackingUrl,
    invoice: {
      order_status: status,
      subtotal,
      tax,
      discount: 0,
      credits: 0,
      shipping: 0,
      total: cents(subtotal + tax),
    },
    promos: [],
    paymentMethods: [{ ccType: 'Visa', paymentGateway: 'braintree', displayName: 'Visa 4242' }],
    shippingAddress: address,
    shippingMethod: { code: 'standard', price: 0 },
    isBopis: false,
  };
}
