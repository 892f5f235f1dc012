/*
 * Runs the checkout from page to placed order: it draws the page, sends its form back and then
 * looks at what the account holds. customer() starts a world of its own and fills the bag through
 * the API, while order() goes through the website as a browser would, and both work on the same
 * account object. A form that is accepted ends in a redirect, so order() gives its location; a
 * refused one gives the page drawn again with its problems. Changes to the account or bag have to
 * come before order(), since the page and its hidden totals are drawn from them.
 */
import { product } from '../../products/catalogue';
import type { ApiPath } from '../../server/answer';
import { answers } from '../../server/answers';
import { cents } from '../../server/money';
import { startWorld } from '../../server/world';
import { webSessionOf } from '../webSession';
import { website } from '../website';

/**
 * The quotes in the street check that typed text is escaped when the page is drawn again.
 */
const ADDRESS = {
  firstName: 'Nora',
  lastName: 'Newman',
  street1: '1 "Main" St',
  city: 'Boston',
  region: 'MA',
  zip: '02108',
  phone: '617 555 0100',
};
const CARD = { number: '5555 5555 5555 4444', expiration: '12/99', securityCode: '123' };

function customer(name: string, ...added: string[]) {
  const world = startWorld('checkout');
  const account = world.findAccount(`${name}@velmora.example`)!;
  const call = (path: ApiPath, sent: Record<string, unknown> = {}) =>
    answers[path]({ world, account, isSignedIn: true, token: '', sent, query: {} }) as any;
  call('/addMultipleToCart', { products: added.map((productKey) => ({ productKey })) });
  // Ids of stored addresses and cards count up from ten times the profile id, as nextId in till.ts
  // hands them out, so this is the first: profile 1002 has 10020.
  const first = String(account.profile.id * 10);
  const visit = async (query: string, body?: URLSearchParams) => {
    const request = new Request(`https://www.velmora.example/checkout${query}`, {
      method: body ? 'POST' : 'GET',
      headers: { Cookie: `connect.sid=${webSessionOf(account)}` },
      body,
    });
    const response = await website.fetch(request, { world });
    return response.headers.get('location') ?? response.text();
  };
  const order = async (form: Record<string, string> = {}, query = '') => {
    const page = await visit(query);
    // Takes over the hidden lines and totals as the page drew them, because submit compares them
    // with the bag. The pattern relies on type, name and value standing in this order.
    const shown = [...page.matchAll(/type="hidden" name="(.*?)" value="(.*?)"/g)];
    const kept = Object.fromEntries(shown.map(([, name, value]) => [name, value]));
    // Follows the address that the page has checked. With no stored address nothing is checked,
    // and the id sent instead is ignored.
    const address = /name="address"\s+value="(\d+)"\s+checked/.exec(page)?.[1] ?? first;
    // The form given by a test comes last, so it can overwrite any field, even a hidden one.
    return visit(query, new URLSearchParams({ ...kept, address, payment: first, ...form }));
  };
  return { account, call, order };
}

it('orders a bag once, with what was chosen, and starts its auto-delivery', async () => {
  const { account, call, order } = customer('plus');
  const before = account.orders.length;
  const choices = { address: '10021', payment: '10021' };
  // Neither order waits for the other. Both must lead to the confirmation, yet together they may
  // add one order only.
  expect(await Promise.all([order(choices), order(choices)])).toEqual(['/confirmation', '/confirmation']);

  expect(account.orders).toHaveLength(before + 1);
  expect(account.orders[0]).toMatchObject({
    invoice: { total: 52.91 },
    paymentMethods: [{ paymentGateway: 'paypal' }],
    shippingAddress: { city: 'San Francisco' },
  });
  expect(call('/getSubscriptions').active).toMatchObject([
    { frequency: 6, payment_id: 10_021, shipping_address_id: 10_021, items: [{ code: 'chestnut-brown-5n' }] },
  ]);
  expect(call('/getCart').items).toEqual([]);
});

it.each([
  [
    { shipping: 'standard', tip: '4' },
    { total: 52.91, tip_amount: 0, shippingMethod: { code: 'standard', price: 6.95 } },
  ],
  [
    { shipping: 'DOORDASH_SAME_DAY', tip: '4' },
    { total: 63.86, tip_amount: 4, promos: [{ code: 'GLOW5' }] },
  ],
  [
    { shipping: 'DOORDASH_SAME_DAY', tip: '-50' },
    { total: 59.86, tip_amount: 0 },
  ],
])('with free standard shipping, %j costs %j', async (form, confirmed) => {
  const { account, call, order } = customer('plus');
  // With the flag off, standard shipping has to come free through SHIPFREE. Same-day delivery then
  // costs 6.95 more: 52.91 becomes 59.86, and 63.86 with a tip of 4. A tip sent along with
  // standard shipping is dropped, and -50 is not on offer, so it counts as 0.
  account.profile.isPlenivoPlus = false;
  call('/addPromoToCart', { promoCode: 'SHIPFREE' });
  await order(form);
  expect(call('/getCheckoutConfirmation')).toMatchObject(confirmed);
});

it.each<[string, Record<string, string>, string]>([
  ['new', {}, 'Please enter your street address.'],
  ['new', ADDRESS, 'value="1 &quot;Main&quot; St"'],
  ['new', { ...ADDRESS, ...CARD, expiration: '01/20' }, 'has not passed'],
  ['new', { ...ADDRESS, ...CARD, number: '4000 0000 0000 0002' }, 'Your card was declined.'],
  ['trouble', {}, 'Your card was declined.'],
  ['trouble', { payment: '10081' }, 'This card has expired.'],
  ['pro', { payment: '10020' }, 'Please choose a payment method.'],
  ['pro', { address: '10020' }, 'Please choose an address.'],
])('refuses %s with %j and keeps nothing', async (name, form, shown) => {
  const { account, order } = customer(name, 'silk-mask');
  // The whole account as text, taken after the bag was filled, so an address or card stored before
  // the refusal would show up as a difference.
  const before = JSON.stringify(account);
  expect(await order(form)).toContain(shown);
  expect(JSON.stringify(account)).toBe(before);
});

it('asks again when the bag costs something else than the page says', async () => {
  const { account, call, order } = customer('plus');
  const before = account.orders.length;
  // Overwrites the scraped total with one that is a dollar too high. The page drawn again must
  // carry the current total in its hidden field; the s flag lets the pattern run over line breaks.
  const refused = await order({ 'total-standard': '53.91' });
  expect(refused).toMatch(/value="52.91".*Your total has changed/s);
  expect(account.orders).toHaveLength(before);
  expect(call('/getCart').items).toHaveLength(2);
});

it('orders nothing when a product was swapped for one of the same price, and shows the new one', async () => {
  const { account, call, order } = customer('new', 'silk-mask');
  const orders = account.orders.length;
  // A line reads code, quantity and weeks between deliveries, with 0 for a one-time purchase. The
  // totals stay right, so only the comparison of lines can refuse this.
  const page = order({ ...ADDRESS, ...CARD, lines: 'cool-mask 1 0' });
  expect(await page).toMatch(/Silk.*Your bag has changed/s);
  expect(account.orders).toHaveLength(orders);
  expect(call('/getCart').items).toHaveLength(1);
});

it('counts an order towards the next reward, and gives back all that paid for it when it is canceled', async () => {
  const { account, call, order } = customer('shopper');
  // Gives a deep copy, because the account changes in place and an earlier snapshot must not
  // change with it.
  const balances = () => {
    const { credits, rewardSpend, creditsEarned, bags } = account;
    return structuredClone({ credits, rewardSpend, creditsEarned, giftCard: bags.active!.giftCard });
  };
  account.credits = 20;
  call('/setUseCredits', { useCredits: true });
  const before = balances();
  await order();
  const { id: invoice_id, invoice } = account.orders[0]!;
  // All 20 credits go into the order and 10 come back as a reward, for which 100 is taken off the
  // spend counted so far.
  expect(balances()).toEqual({
    credits: 10,
    rewardSpend: cents(before.rewardSpend + invoice.subtotal - 100),
    creditsEarned: before.creditsEarned + 10,
    giftCard: undefined,
  });

  const cancel = () => call('/cancelOrder', { invoice_id });
  cancel();
  // A second cancellation has to fail, or the same credits would be given back twice.
  expect(cancel).toThrow('no longer');
  expect(balances()).toEqual(before);
});

it('keeps a typed address and card, and takes what the order cost off the credits', async () => {
  const { account, call, order } = customer('new', 'silk-mask');
  account.credits = 20.1;
  call('/setUseCredits', { useCredits: true });
  await order({ ...ADDRESS, ...CARD });
  // The order cost 17.75 of the 20.10. Plain subtraction of these floating-point numbers leaves a
  // tiny remainder, so an exact 2.35 needs rounding to cents. Address and card become the defaults
  // because they are the customer's first.
  expect(account).toMatchObject({
    credits: 2.35,
    addresses: [{ city: 'Boston', is_default_shipping: true }],
    paymentMethods: [{ displayName: 'MasterCard 4444', is_default: true }],
  });
});

it('pays later, for an order that is picked up', async () => {
  const { account, call, order } = customer('new', 'sheerflare-kit');
  call('/updateCartLocation', { locationId: 11 });
  // No address is typed: nothing is shipped and this kit starts no auto-delivery, so the till does
  // not ask for one. The query goes with both the GET and the POST, so the form is also read as a
  // pay-later one.
  await order({}, '?type=afterpay');
  expect(account.orders[0]).toMatchObject({
    shipping_status: 'bopis_pending',
    invoice: { shipping: 0, locationData: { name: 'Tressary Union Square' } },
    paymentMethods: [{ displayName: 'Afterpay' }],
  });
});

it.each([
  ['subscriber', 'plenivo_plus', { isPlenivoPlus: true }, false],
  ['pro', 'trs_memb-trs_memb', { isPlenivoPro: false, isPlenivoProPlus: true }, true],
])('makes %s a member with %s', async (name, code, flags, membershipUpgraded) => {
  const { account, call, order } = customer(name, code);
  await order();
  const confirmation = call('/getCheckoutConfirmation');
  expect(confirmation.membershipUpgraded).toBe(membershipUpgraded);
  expect(account.profile).toMatchObject(flags);
  // Arrays have to match in length too, so exactly one membership may be left after the order: the
  // one that the last confirmed item points to.
  expect(account.subscriptions.filter(({ tier }) => tier)).toMatchObject([
    { id: confirmation.items.at(-1).subscription_id, lines: [{ code }] },
  ]);
});

it('adds a service package to hers', async () => {
  const { call, order } = customer('new');
  call('/addToCart', { productId: product('roots-package').id });
  // A card is enough here, as a service is not shipped and needs no address.
  await order(CARD);
  expect(call('/getTRSAvailableServicePackages')).toMatchObject([{ name: 'Roots Package', remaining: 5 }]);
});

it('ships a refill once, with its code and to its address, moves its day and starts no second auto-delivery', async () => {
  const { account, call, order } = customer('subscriber');
  const subscription = account.subscriptions[0]!;
  const { id: addressId } = account.addresses[1]!;
  call('/addSubscriptionPromoCode', { subscriptionId: subscription.id, promoCode: 'GLOW5' });
  call('/updateSubscription', {
    subscriptionId: subscription.id,
    changes: { shipping_address_id: addressId },
  });
  const due = Date.parse(subscription.next);
  call('/shipRefillWithCart', { subscriptionId: subscription.id });
  // Asked for twice on purpose: the second call must add nothing to the bag, and the due date may
  // move only with the order itself.
  call('/shipRefillWithCart', { subscriptionId: subscription.id });
  expect(call('/getCartItemsCount').count).toBe(3);
  expect(Date.parse(subscription.next)).toBe(due);

  // Names no address, so the one checked on the page is sent: that of the auto-delivery, which
  // goes ahead of the default.
  await order();
  expect(account.orders[0]).toMatchObject({
    promos: [{ code: 'GLOW5' }],
    shippingAddress: { id: addressId },
  });
  expect(account.subscriptions).toHaveLength(2);
  // The due date moves by six weeks. It is read from the object fetched before the order, so the
  // subscription has to be changed in place.
  expect(Date.parse(subscription.next) - due).toBe(6 * 7 * 24 * 60 * 60 * 1000);
});
