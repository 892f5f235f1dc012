import type { ShownProduct } from '@/data/requests/product';
import { formatPrice } from '@/text/prices';
import { strings } from '@/text/strings';

export interface Totals {
  /** Of a single purchase. */
  price: number;
  /** Of each delivery of a subscription. */
  subPrice: number;
  isSubscribable: boolean;
}

const inCents = (amount: number) => Math.round(amount * 100) / 100;

type Priced = Pick<ShownProduct, 'price' | 'sub_price' | 'renewable'>;

export function totalsOf({ qty, product }: { qty: number; product: Priced }): Totals {
  const { price, sub_price, renewable } = product;
  return {
    price: inCents(qty * price),
    subPrice: inCents(qty * sub_price),
    isSubscribable: Boolean(renewable),
  };
}

/** "From $27.00" where a subscription makes it cheaper, else "$30.00". */
export const priceText = ({ price, subPrice, isSubscribable }: Totals) =>
  isSubscribable && subPrice < price ? `${strings.FROM} ${formatPrice(subPrice)}` : formatPrice(price);
