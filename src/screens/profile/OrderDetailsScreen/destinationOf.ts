import type { OrderDetails } from '@/data/records/order';

type Destined = Pick<OrderDetails, 'isBopis' | 'shippingAddress'> & {
  invoice?: Pick<OrderDetails['invoice'], 'locationData'>;
};

const words = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ');
const townLine = (city?: string, state?: string, zip?: string) =>
  [words(city, state), zip].filter(Boolean).join(', ');

/** Where an order goes, or is picked up. Nothing for one that goes nowhere, such as a membership. */
export function destinationOf({ isBopis, shippingAddress: home, invoice }: Destined) {
  const salon = invoice?.locationData;
  const [name = '', ...lines] = isBopis
    ? [salon?.name, words(salon?.address1, salon?.address2), townLine(salon?.city, salon?.state, salon?.zip)]
    : [
        home?.first_name ? words(home.first_name, home.last_name) : salon?.name,
        words(home?.street_1, home?.street_2),
        townLine(home?.city, home?.region, home?.post_code),
      ];
  const address = lines.filter(Boolean).join('\n');
  return name || address ? { name, address } : undefined;
}
