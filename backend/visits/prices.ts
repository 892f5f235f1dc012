import type { ReservationCartItem } from '@/data/records/appointment';
import type { PaymentTotals } from '@/data/records/payment';

import type { Account } from '../customers/accounts';
import { productWithId } from '../products/catalogue';
import { cents, sumOf, taxOn } from '../server/money';
import { appliedTo } from '../shop/promotions';

import { benefitLines } from './benefits';
import type { Visit } from './demo';

/** What a visit costs: its service with add-ons, what was bought along, and the tip. */
export function priceOf(visit: Visit, services: { price: number }[], account: Account) {
  const productItems = visit.products.map(asTicketItem);
  const serviceTotal = sumOf(services.map(({ price }) => price));
  const productTotal = sumOf(productItems.map(({ price, quantity }) => price * quantity));
  const subTotal = cents(serviceTotal + productTotal);
  const benefits = visit.benefits ? benefitLines(visit.benefits, productTotal) : [];
  const left = subTotal - sumOf(benefits.map(({ amount }) => amount));
  const appliedPromos = [...benefits, ...appliedTo(left, visit.promotions)];
  const discount = Math.min(subTotal, sumOf(appliedPromos.map(({ amount }) => amount)));
  const goods = productTotal * (1 - (visit.benefits?.productSaving ?? 0));
  const taxTotal = taxOn(goods, subTotal - discount);
  const tips = cents(visit.tips.colorist + visit.tips.assistant);
  const due = cents(subTotal - discount + taxTotal);
  const credits = visit.paidCredits ?? (visit.useCredits ? Math.min(account.credits, due) : 0);
  const totals: PaymentTotals = {
    serviceTotal,
    subTotal,
    discount,
    taxTotal,
    tips,
    credits,
    creditsBalance: account.credits,
    useCredits: visit.useCredits,
    total: cents(due - credits + tips),
    splitTips: [
      { agentId: 7, name: 'Maya', type: 'colorist', amount: visit.tips.colorist },
      { agentId: 8, name: 'Leo', type: 'assistant', amount: visit.tips.assistant },
    ],
  };
  return { productItems, appliedPromos, totals };
}

function asTicketItem({ id, quantity, isSubscription }: Visit['products'][number]): ReservationCartItem {
  const { code, name, price, description, image_url } = productWithId(id)!;
  const type = isSubscription ? 'subscription' : 'product';
  return { id, code, key: code, name, price, quantity, type, description, image: image_url };
}
