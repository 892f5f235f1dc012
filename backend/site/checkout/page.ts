/*
 * Draws the checkout page from a till: what is ordered, where it goes, how it ships, how it is
 * paid and what it costs. Without typed values it starts from firstChoices; after a refusal it
 * takes what was typed and the problems, and the sections share one set of controls made from
 * both. The pick-up, address and delivery sections appear only when the till calls for them. Field
 * names must agree with what submit in till.ts reads, and data-for values with the script in
 * look.ts.
 */
import { html, raw } from 'hono/html';

import { REGIONS } from '../../addresses/places';
import type { Account } from '../../customers/accounts';
import { SAME_DAY_SHIPPING } from '../../orders/checkout';
import { profileRecord } from '../../payments/records';
import { bagOf } from '../../shop/bag';
import { STANDARD_SHIPPING } from '../../shop/promotions';
import type { Page } from '../template';

import type { Controls } from './controls';
import { controls } from './controls';
import { script, style } from './look';
import { drawLine, drawSums, shippingPrice } from './summary';
import type { Fields, Till } from './till';
import { ANOTHER, hasExpired, linesOf, TIPS } from './till';

const HALF = { isHalf: true };
const DIGITS = { isHalf: true, isNumeric: true };

const section = (title: string, content: unknown) =>
  html`<fieldset>
    <legend>${title}</legend>
    <div class="box">${content}</div>
  </fieldset>`;

/**
 * novalidate turns off the browser's own checks, so the messages come from submit. The hidden
 * lines are taken from the till at each drawing and not from what was typed, so after a change in
 * the bag the next attempt agrees with the bag just shown.
 */
export function checkoutPage(till: Till, typed: Fields = firstChoices(till), problems: Fields = {}): Page {
  const form = controls(typed, problems);
  const { salon } = till;
  return {
    title: 'Checkout',
    body: html`<style>
        ${raw(style)}
      </style>
      <form method="post" class="checkout" novalidate>
        ${
          Object.keys(problems).length > 0 &&
          html`<p class="alert" role="alert">Nothing was ordered yet. Please check what is marked below.</p>`
        }
        <input type="hidden" name="lines" value="${linesOf(till)}" />
        ${section('Your order', [till.items.map(drawLine), form.problem('lines')])}
        ${
          salon &&
          section(
            'Pick up at',
            html`<div class="line">
              <span><b>${salon.name}</b><small>${salon.address1}, ${salon.city} ${salon.zip}</small></span>
            </div>`,
          )
        }
        ${till.needsAddress && section(salon ? 'Later deliveries go to' : 'Ship to', drawAddresses(till, form))}
        ${till.requiresShipping && section('Delivery', drawDeliveries(till, form))}
        ${section('Payment', till.isPayLater ? payLater : drawPayments(till, form))}
        ${section('Summary', [drawSums(till), form.problem('total')])}
        <button class="button">Place order</button>
        <p class="assurance">Change or cancel whatever renews, at any time.</p>
      </form>
      <script>
        ${raw(script)};
      </script>`,
  };
}

/**
 * A missing id becomes the text "undefined", which matches no radio button; submit does not look
 * at it, because it reads the typed fields when nothing is stored. Tip 0 checks None in advance,
 * ready for a change to same-day delivery.
 */
function firstChoices({ account, methods }: Till): Fields {
  const { profile } = account;
  return {
    address: String(usualAddress(account)?.id),
    payment: String((methods.find((one) => one.is_default) ?? methods[0])?.paymentProfileId),
    shipping: STANDARD_SHIPPING,
    tip: '0',
    firstName: profile.firstName ?? '',
    lastName: profile.lastName ?? '',
  };
}

/** The box of an auto-delivery goes where that always goes. */
function usualAddress(account: Account) {
  const { addresses, subscriptions } = account;
  const { lines } = bagOf(account);
  // Finds the first auto-delivery that has a refill in the bag. With none, shipped is undefined
  // and the search falls through to the default address, then to the first, and gives undefined
  // for an empty list.
  const shipped = subscriptions.find(({ id }) => lines.some(({ refillOf }) => refillOf === id));
  return (
    addresses.find(({ id }) => id === shipped?.addressId) ??
    addresses.find((one) => one.is_default_shipping) ??
    addresses[0]
  );
}

/**
 * The fields are drawn even when stored addresses are offered, and the script shows them once
 * Another address is chosen. Without stored addresses there are no address radio buttons, so the
 * fields stay in view.
 */
function drawAddresses({ account: { addresses } }: Till, { choice, field, select, problem }: Controls) {
  return html`${addresses.map((one) =>
      choice(
        'address',
        one.id,
        [one.street_1, one.street_2].filter(Boolean).join(', '),
        `${one.city}, ${one.region} ${one.post_code}`,
        one.is_default_shipping ? 'Default' : '',
      ),
    )}
    ${addresses.length > 0 && choice('address', ANOTHER, 'Another address')} ${problem('address')}
    <div class="fields" data-for="address=${ANOTHER}">
      ${[
        field('firstName', 'First name', 'given-name', HALF),
        field('lastName', 'Last name', 'family-name', HALF),
        field('street1', 'Street address', 'address-line1'),
        field('street2', 'Apt, suite (optional)', 'address-line2', HALF),
        field('city', 'City', 'address-level2', HALF),
        select('region', 'State', REGIONS),
        field('zip', 'Zip code', 'postal-code', DIGITS),
        field('phone', 'Phone', 'tel-national', { isNumeric: true }),
      ]}
    </div>`;
}

/**
 * Each price comes from pricing the whole bag with that shipping code. The tip is sent even while
 * its row is hidden, and chosenDelivery ignores it for standard shipping.
 */
const drawDeliveries = (till: Till, { choice }: Controls) =>
  html`${choice('shipping', STANDARD_SHIPPING, 'Standard', '2 to 4 business days', shippingPrice(till, STANDARD_SHIPPING))}
    ${choice('shipping', SAME_DAY_SHIPPING, 'Same-day delivery', 'By DoorDash', shippingPrice(till, SAME_DAY_SHIPPING))}
    <div
      class="tips"
      role="radiogroup"
      aria-label="Tip for your courier"
      data-for="shipping=${SAME_DAY_SHIPPING}"
    >
      <small>Tip for your courier</small>
      ${TIPS.map((tip) => choice('tip', tip, tip ? `$${tip}` : 'None'))}
    </div>`;

/**
 * The till's methods leave out Afterpay, which is paid through its own kind of till. An expired
 * card stays on offer with its label and is refused on submit. PayPal gets the stored display name
 * as its note, where cards show their date.
 */
function drawPayments({ account, methods, now }: Till, { choice, field, problem }: Controls) {
  return html`${methods.map((method) => {
      const { displayGoodThru: month } = profileRecord(account, method, now);
      const note = month && `${hasExpired(method, now) ? 'Expired' : 'Expires'} ${month}`;
      const title = method.paymentGateway === 'paypal' ? 'PayPal' : method.displayName!;
      return choice(
        'payment',
        method.paymentProfileId,
        title,
        method.paymentGateway === 'paypal' ? method.displayName : note,
        method.is_default ? 'Default' : '',
      );
    })}
    ${methods.length > 0 && choice('payment', ANOTHER, 'Another card')} ${problem('payment')}
    <div class="fields" data-for="payment=${ANOTHER}">
      ${[
        field('number', 'Card number', 'cc-number', { isNumeric: true }),
        field('expiration', 'Expiration (MM/YY)', 'cc-exp', DIGITS),
        field('securityCode', 'Security code', 'cc-csc', DIGITS),
      ]}
    </div>`;
}

/**
 * Has no inputs, since submit takes this payment from the till's isPayLater and not from the form.
 */
const payLater = html`<div class="line">
  <span><b>Afterpay</b><small>Four interest-free payments, one every two weeks</small></span>
</div>`;
