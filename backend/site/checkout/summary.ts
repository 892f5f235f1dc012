/*
 * Works out and draws what the bag costs: a line for each item, and a block of sums for each
 * delivery and tip on offer. Each block prices the bag anew and carries its total in a hidden
 * field, so the form sends all totals and submit compares the one that belongs to the choice. The
 * blocks are named by deliveryName, which ties together the fields, the script and that check.
 */
import { html } from 'hono/html';

import type { BagLine } from '@/data/records/shop';
import { formatPrice } from '@/text/prices';

import { pricedFor, SAME_DAY_SHIPPING } from '../../orders/checkout';
import { cents } from '../../server/money';
import { paysShipping, STANDARD_SHIPPING } from '../../shop/promotions';

import type { Delivery, Till } from './till';
import { deliveryName, TIPS, totalOf } from './till';

/**
 * drawSum counts on exactly four entries where it treats the last one apart, so a change here
 * needs one there.
 */
const INSTALMENTS = ['Today', 'Week 2', 'Week 4', 'Week 6'];

const priceOrFree = (amount: number) => (amount ? formatPrice(amount) : 'FREE');

export const drawLine = ({ product, qty, price, frequency }: BagLine) =>
  html`<div class="line">
    <img src="${product.images.small}" alt="" />
    <span>
      <b>${product.name}</b>
      <small>Quantity: ${qty} · ${frequency ? `Every ${frequency} weeks` : 'One time'}</small>
    </span>
    <em>${priceOrFree(price * qty)}</em>
  </div>`;

/**
 * Shipping that a promotion pays for shows as FREE, even if the totals still hold an amount for
 * it.
 */
export function shippingPrice({ account }: Till, shippingCode: string) {
  const { shipping, appliedPromos } = pricedFor(account, shippingCode).totals;
  return priceOrFree(appliedPromos.some(paysShipping) ? 0 : shipping);
}

const row = (title: string, amount: string, look = '') =>
  html`<div class="amount ${look}"><span>${title}</span><span>${amount}</span></div>`;

/** The sums for every delivery and tip that can be chosen. The page shows those that belong to the choice. */
export const drawSums = (till: Till) => [
  drawSum(till, { shippingCode: STANDARD_SHIPPING, tip: 0 }),
  ...(till.requiresShipping
    ? TIPS.map((tip) => drawSum(till, { shippingCode: SAME_DAY_SHIPPING, tip }))
    : []),
];

function drawSum(till: Till, delivery: Delivery) {
  const { shippingCode, tip } = delivery;
  const { totals } = pricedFor(till.account, shippingCode);
  const giftCard = totals.paymentDetails?.giftCard;
  const total = totalOf(till, delivery);
  // A gift card lowers what is left to pay but not the total, which is the figure submit checks.
  // Without a gift card, 52.91 gives quarters of 13.23, and the last one is 52.91 - 39.69 = 13.22.
  const due = cents(total - (giftCard?.amount ?? 0));
  const quarter = Number((due / INSTALMENTS.length).toFixed(2));
  // Entries that are false or undefined draw nothing, and the nested pair for a gift card is drawn
  // in line with the rest.
  const rows = [
    row('Subtotal', formatPrice(totals.displaySubtotal)),
    ...totals.appliedPromos
      .filter(({ amount }) => amount)
      .map(({ code, displayName, amount }) => row(code ?? displayName, formatPrice(-amount), 'saving')),
    till.requiresShipping && row('Shipping', shippingPrice(till, shippingCode)),
    row('Tax', formatPrice(totals.tax)),
    totals.credits > 0 && row('Credits', formatPrice(-totals.credits), 'saving'),
    tip > 0 && row('Tip', formatPrice(tip)),
    row('Total', formatPrice(total), 'total'),
    giftCard && [
      row(giftCard.display, formatPrice(-giftCard.amount), 'saving'),
      row('Left to pay', formatPrice(due)),
    ],
  ];
  // The last instalment takes up the odd cents.
  const instalments = INSTALMENTS.map(
    (when, index) =>
      html`<li><b>${formatPrice(index < 3 ? quarter : due - 3 * quarter)}</b><small>${when}</small></li>`,
  );
  // Only the standard block starts out visible; the script corrects that when the form comes back
  // with another delivery checked.
  const name = deliveryName(delivery);
  return html`<div data-sum="${name}" ${name === 'standard' ? '' : 'hidden'}>
    <input type="hidden" name="total-${name}" value="${total}" />
    ${rows}
    ${
      till.isPayLater &&
      html`<ol class="instalments">
        ${instalments}
      </ol>`
    }
  </div>`;
}
