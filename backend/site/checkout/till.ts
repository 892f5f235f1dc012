/*
 * Decides whether a checkout form can become an order. openTill gathers what the bag costs and
 * what the customer must choose; the page is drawn from a till, and submit reads the form against
 * one. submit first reads address, payment and delivery and compares the bag with what the page
 * said, all without changing the account, and only then stores and orders. Problems travel as
 * Fields, keyed by the form field they belong to. The bag is priced anew for each total, so totals
 * follow the account as it is at that moment.
 */
import { cardBrand, cardProblems } from '@/text/cards';

import type { AddressEntry } from '../../addresses/demo';
import { cityOf, REGIONS } from '../../addresses/places';
import type { Account } from '../../customers/accounts';
import { phoneFrom } from '../../customers/profileChanges';
import { tierOf } from '../../memberships/tiers';
import { placeOrder, pricedFor, SAME_DAY_SHIPPING } from '../../orders/checkout';
import { startsSubscription } from '../../orders/fulfilment';
import type { PaymentMethod } from '../../payments/demo';
import { isShipped } from '../../products/catalogue';
import { cents } from '../../server/money';
import { bagOf } from '../../shop/bag';
import { pickUpLocations } from '../../shop/pickUpLocations';
import { STANDARD_SHIPPING } from '../../shop/promotions';

/** Texts by the name of a field: what was typed into it, or what is wrong with that. */
export type Fields = Partial<Record<string, string>>;

/** The choice of an address or card that is typed in. */
export const ANOTHER = 'another';
/**
 * Also the list of tips that are accepted: whatever else is sent counts as 0.
 */
export const TIPS = [0, 2, 4, 6];
/** The number to try a refusal with. */
const DECLINED_CARD = '4000000000000002';
const DECLINED = 'Your card was declined. Please use another payment method.';

/** What there is to pay and to choose for a customer's bag. */
export function openTill(account: Account, type: string | undefined, now: Date) {
  const bag = bagOf(account);
  // Standard shipping serves here to learn the items and whether they need shipping; the total for
  // a chosen delivery comes from totalOf.
  const priced = pricedFor(account, STANDARD_SHIPPING);
  const hasGoods = priced.items.some(({ product }) => isShipped(product));
  // Memberships are left out, as they need no address. An auto-delivery that starts with a
  // picked-up bag does need one for its later boxes, but it is asked for only if none is stored.
  const startsDeliveries = bag.lines.some((line) => startsSubscription(line) && !tierOf(line.code));
  return {
    ...priced,
    account,
    now,
    isPayLater: type === 'afterpay',
    salon: hasGoods ? pickUpLocations(bag, now).find(({ selected }) => selected) : undefined,
    needsAddress: priced.requiresShipping || (startsDeliveries && !account.addresses.length),
    methods: account.paymentMethods.filter(({ paymentGateway }) => paymentGateway !== 'afterpay'),
  };
}
export type Till = ReturnType<typeof openTill>;

/** How an order is delivered, and what the courier gets. Each has a total of its own. */
export interface Delivery {
  shippingCode: string;
  tip: number;
}
/**
 * Same-day delivery with a tip of 4 is tip-4, and without a tip tip-0. The script in look.ts
 * builds the same names by itself, so both must change together.
 */
export const deliveryName = ({ shippingCode, tip }: Delivery) =>
  shippingCode === STANDARD_SHIPPING ? 'standard' : `tip-${tip}`;
/**
 * Rounded after the tip is added, since this number is also written into the page and compared as
 * text.
 */
export const totalOf = ({ account }: Till, { shippingCode, tip }: Delivery) =>
  cents(pricedFor(account, shippingCode).totals.grandTotal + tip);

/** What is ordered, as the page tells it back. */
export const linesOf = ({ items }: Till) =>
  items.map(({ product, qty, frequency }) => [product.code, qty, frequency].join(' ')).join();

function chosenDelivery({ requiresShipping }: Till, typed: Fields): Delivery {
  if (!requiresShipping || typed.shipping !== SAME_DAY_SHIPPING)
    return { shippingCode: STANDARD_SHIPPING, tip: 0 };
  // Picks from the list instead of reading a number, so -50 or 3 becomes 0.
  const tip = TIPS.find((amount) => String(amount) === typed.tip) ?? 0;
  return { shippingCode: SAME_DAY_SHIPPING, tip };
}

/** The bag may have changed since the page was drawn. */
function changeSince(typed: Fields, till: Till, delivery: Delivery): Fields {
  const next = 'Please check it before you place your order.';
  // Lines are compared first, because a swap for a product of the same price leaves the total as
  // it was.
  if (typed.lines !== linesOf(till)) return { lines: `Your bag has changed. ${next}` };
  // The page wrote its total from this same totalOf, so equal amounts give equal text. A missing
  // field counts as a change.
  const isSameTotal = typed[`total-${deliveryName(delivery)}`] === String(totalOf(till, delivery));
  return isSameTotal ? {} : { total: `Your total has changed. ${next}` };
}

/**
 * expires is the first moment at which the card no longer works, so that moment itself counts as
 * expired. A method without a date does not expire.
 */
export const hasExpired = ({ expires }: PaymentMethod, now: Date) => Boolean(expires && expires <= now);

/** Places the order, unless something is wrong: then nothing at all is kept. Gives what is wrong. */
export function submit(till: Till, typed: Fields): Fields {
  const { account, now } = till;
  const shipTo = till.needsAddress ? readAddress(account, typed) : {};
  const payWith = till.isPayLater ? { value: payLater(account) } : readPayment(till, typed);
  const delivery = chosenDelivery(till, typed);
  const problems = { ...shipTo.problems, ...payWith.problems, ...changeSince(typed, till, delivery) };
  // Nothing above has changed the account, and this return has to stay ahead of the first push to
  // keep it so.
  if (Object.keys(problems).length) return problems;

  const [address, payment] = [shipTo.value, payWith.value!];
  // A chosen address is the very object from the list, so only a newly typed one is added.
  if (address && !account.addresses.includes(address)) account.addresses.push(address);
  // Pay-later is an agreement for this order alone, unless something renews.
  const isKept = !till.isPayLater || bagOf(account).lines.some(startsSubscription);
  // An Afterpay that is not kept still goes into the order. isKept has to be known before
  // placeOrder, because the bag is empty once the order is placed.
  if (isKept && !account.paymentMethods.includes(payment)) account.paymentMethods.push(payment);

  placeOrder(account, { address, payment, ...delivery }, now);
  return {};
}

/**
 * A typed address or card comes with a value even when it has problems, so the value may be used
 * only when there are none.
 */
interface Read<Value> {
  value?: Value;
  problems?: Fields;
}

/**
 * Profile 1002 gets 10020 with nothing stored, and 10022 with 10020 and 10021 stored. The first
 * argument also keeps Math.max from giving -Infinity for an empty list.
 */
const nextId = ({ profile }: Account, ids: number[]) => Math.max(profile.id * 10 - 1, ...ids) + 1;
/**
 * Counts all stored methods, including the Afterpay that the till's methods leave out, or its id
 * could be given twice.
 */
const nextPaymentId = (account: Account) =>
  nextId(
    account,
    account.paymentMethods.map(({ paymentProfileId }) => paymentProfileId),
  );

/**
 * When two checks of one field fail, the later text replaces the earlier, so the order of the
 * checks decides what is shown.
 */
const failed = (checks: [field: string, isWrong: boolean, text: string][]) =>
  Object.fromEntries(checks.filter(([, isWrong]) => isWrong).map(([field, , text]) => [field, text]));

function readAddress(account: Account, typed: Fields): Read<AddressEntry> {
  const { addresses } = account;
  // Without stored addresses the choice is ignored and the typed fields are read.
  if (addresses.length && typed.address !== ANOTHER) {
    // Searches this customer's own addresses, so the id of someone else's is refused like one that
    // does not exist.
    const value = addresses.find(({ id }) => String(id) === typed.address);
    return value ? { value } : { problems: { address: 'Please choose an address.' } };
  }
  const text = (field: string) => typed[field]?.trim() ?? '';
  const value = {
    id: nextId(
      account,
      addresses.map(({ id }) => id),
    ),
    first_name: text('firstName'),
    last_name: text('lastName'),
    street_1: text('street1'),
    street_2: text('street2'),
    city: text('city'),
    region: text('region'),
    post_code: text('zip'),
    phone: phoneFrom(text('phone')) || '',
    is_default_shipping: !addresses.length,
  };
  const problems = failed([
    ['firstName', !value.first_name, 'Please enter your first name.'],
    ['lastName', !value.last_name, 'Please enter your last name.'],
    ['street1', !value.street_1, 'Please enter your street address.'],
    ['city', !value.city, 'Please enter your city.'],
    ['region', !REGIONS.includes(value.region), 'Please choose your state.'],
    ['zip', !cityOf(value.post_code), 'Please enter a valid zip code.'],
    ['phone', !value.phone, 'Please enter a valid phone number.'],
  ]);
  return { value, problems };
}

function readPayment({ account, methods, now }: Till, typed: Fields): Read<PaymentMethod> {
  if (methods.length && typed.payment !== ANOTHER) {
    // The till's methods hold no Afterpay, so its id is refused here too.
    const value = methods.find(({ paymentProfileId }) => String(paymentProfileId) === typed.payment);
    if (!value) return { problems: { payment: 'Please choose a payment method.' } };
    if (value.isDeclined) return { problems: { payment: DECLINED } };
    if (hasExpired(value, now))
      return { problems: { payment: 'This card has expired. Please use another payment method.' } };
    return { value };
  }
  const number = typed.number?.replace(/\D/g, '') ?? '';
  const { expiration = '', securityCode = '' } = typed;
  const wrong = cardProblems({ number, expiration, securityCode }, now);
  // Date.UTC counts months from 0, so the month as typed means the first day of the one after it:
  // 12/99 becomes 1 January 2100.
  const [month, year] = expiration.split('/').map(Number);
  const [ccType, ccNum] = [cardBrand(number), number.slice(-4)];
  return {
    value: {
      paymentProfileId: nextPaymentId(account),
      paymentGateway: 'braintree',
      ccType,
      ccNum,
      displayName: `${ccType} ${ccNum}`,
      expires: new Date(Date.UTC(2000 + year!, month, 1)),
      is_default: !methods.length,
    },
    problems: failed([
      ['number', wrong.number, 'Please enter a valid card number.'],
      ['number', number === DECLINED_CARD, DECLINED],
      ['expiration', wrong.expiration, 'Please enter an expiration date that has not passed.'],
      ['securityCode', wrong.securityCode || /\D/.test(securityCode), 'Please enter the security code.'],
    ]),
  };
}

/**
 * Gives the stored agreement if there is one, so submit finds it in the list and adds no second. A
 * new one is only built here; submit decides whether to keep it.
 */
const payLater = (account: Account): PaymentMethod =>
  account.paymentMethods.find(({ paymentGateway }) => paymentGateway === 'afterpay') ?? {
    paymentProfileId: nextPaymentId(account),
    paymentGateway: 'afterpay',
    displayName: 'Afterpay',
  };
