/*
 * Turns the orders that are processing or shipped into the shipments of the home tab, and skips
 * those of any other status. Each one carries its items, the auto-delivery it seems to belong to
 * and, once shipped, a range of delivery days.
 */
import type { UpcomingShipment } from '@/data/records/customer';

import type { Account } from '../customers/accounts';
import { product } from '../products/catalogue';
import { noonIn } from '../server/days';

/** Days from an order to its door, at the soonest and at the latest. */
const DELIVERY_DAYS = { start: 6, end: 11 };

function deliveryRange(orderedAt: string) {
  // Maps start and end through the same step, 6 and 11 days from the order. The first ten
  // characters of each result serve as the text.
  const [start, end] = [DELIVERY_DAYS.start, DELIVERY_DAYS.end].map((days) =>
    noonIn(days, new Date(orderedAt)),
  ) as [string, string];
  return { start, end, startText: start.slice(0, 10), endText: end.slice(0, 10), range: DELIVERY_DAYS };
}

/** Orders that have yet to arrive. */
export const upcomingShipments = ({ orders, subscriptions }: Account): UpcomingShipment[] =>
  orders.flatMap(({ id, order_status: status, items, created_at, trackingUrl }) => {
    if (status !== 'processing' && status !== 'shipped') return [];
    // Matches by the first line of an auto-delivery only, and only against items ordered with a
    // frequency, so a single purchase of the same product doesn't count. Without a match, the
    // frequency comes from the first item.
    const subscription = subscriptions.find(
      ({ tier, lines }) => !tier && items.some(({ code, frequency }) => frequency && code === lines[0]?.code),
    );
    return {
      id,
      status,
      trackingUrl,
      subId: subscription?.id,
      frequency: subscription?.frequency ?? items[0]?.frequency,
      deliveryRange: status === 'shipped' ? deliveryRange(created_at) : null,
      updatedAt: created_at,
      items: items.map(({ code }) => {
        const { id: productId, name, product_type, image_url = '' } = product(code);
        return { id: productId, code, name, product_type, image: { url: image_url, alt_text: name } };
      }),
    };
  });
