/*
 * Calls the shop's answers directly, without a server, and checks refusals, the sums of a bag, the
 * free gift and changes to subscriptions. The tests change the account between calls and read the
 * effect from the next answer, so the order of calls within a test matters.
 */
import { product } from '../products/catalogue';
import type { ApiPath } from '../server/answer';
import { answers } from '../server/answers';
import { startWorld } from '../server/world';
import type { Subscription } from '../subscriptions/demo';

/**
 * Starts a world for each customer, and returns the account from that same world: what a test
 * changes on it is what the calls see.
 */
function customer(name: string) {
  const world = startWorld('shop');
  const account = world.findAccount(`${name}@velmora.example`)!;
  // The any lets tests read fields of an answer without narrowing its type for each path.
  const call = (path: ApiPath, sent: Record<string, unknown> = {}) =>
    answers[path]({ world, account, isSignedIn: true, token: '', sent, query: {} }) as any;
  return { world, account, call };
}

const mask = product('silk-mask').id;

// Each row holds a path, what is sent and the error code expected. The rows cover values that are
// easily let through: a fraction, a negative number, a null index, and ids that belong to somebody
// else, which are answered as if they didn't exist.
it.each<[ApiPath, Record<string, unknown>, code: string]>([
  ['/addToCart', { productId: 999_999, qty: 1 }, 'PRODUCT_NOT_FOUND'],
  ['/addToCart', { productId: product('norvessa-ebonyv2').id, qty: 1 }, 'OUT_OF_STOCK'],
  ['/addToCart', { productId: mask, qty: -1 }, 'INVALID_QUANTITY'],
  ['/addToCart', { productId: mask, qty: 1.5 }, 'INVALID_QUANTITY'],
  ['/addToCart', { productId: mask, qty: 1, subscription: -4 }, 'INVALID_FREQUENCY'],
  ['/removeItemFromCart', { index: 7 }, 'NOT_FOUND'],
  ['/removeItemFromCart', { index: null }, 'NOT_FOUND'],
  ['/updateItemSubscription', { index: 0, subscription: 3 }, 'INVALID_FREQUENCY'],
  ['/addPromoToCart', { promoCode: 'nonsense' }, 'PROMO_CODE_INVALID'],
  ['/updateCartLocation', { locationId: 999 }, 'INVALID_LOCATION'],
  // Of another customer.
  ['/getSubscriptionById', { subscriptionId: 10_080 }, 'NOT_FOUND'],
  ['/getOrderById', { orderId: 100_201 }, 'NOT_FOUND'],
  ['/updateSubscription', { subscriptionId: 10_060, changes: { payment_id: 10_080 } }, 'NOT_FOUND'],
  ['/updateSubscription', { subscriptionId: 10_060, changes: { next: '2020-01-01' } }, 'INVALID_DATE'],
  ['/updateSubscription', { subscriptionId: 10_060, changes: { products: [] } }, 'BAD_REQUEST'],
  ['/disablePaymentProfile', { paymentProfileId: 10_060 }, 'PAYMENT_IN_USE'],
  ['/removeAddress', { addressId: 10_060 }, 'ADDRESS_IN_USE'],
  ['/addOrUpdateAddress', { firstName: 'A' }, 'INVALID_ADDRESS'],
  ['/zipCodeValidation', { zip: '1234' }, 'INVALID_ZIP'],
])('%s refuses %j', (path, sent, code) => {
  // Only the code is compared, so messages can be reworded freely.
  expect(() => customer('subscriber').call(path, sent)).toThrow(expect.objectContaining({ code }));
});

it('adds up the bag: goods, discount, tax, shipping and credits', () => {
  const { account, call } = customer('plus');
  // A function, because the totals have to be asked for again after each change.
  const totals = () => call('/getCart').totals;
  // Membership makes shipping free: 53.99 - 5 + 3.92 is 52.91.
  expect(totals()).toMatchObject({ shipping: 0, grandTotal: 52.91 });

  // Without it the goods stay under 60, so shipping is charged.
  account.profile.isPlenivoPlus = false;
  // A kit on auto-delivery at 33.99 and two masks at 10, with $5 off.
  expect(totals()).toMatchObject({
    displaySubtotal: 53.99,
    discount: 5,
    shipping: 6.95,
    tax: 3.92,
    credits: 0,
    grandTotal: 59.86,
  });

  // Free shipping brings the sum due to 52.91, and credits of 25 leave 27.91. Shipping still shows
  // as 6.95.
  call('/setUseCredits', { useCredits: true });
  call('/addPromoToCart', { promoCode: 'shipfree' });
  expect(totals()).toMatchObject({ shipping: 6.95, discount: 5, credits: 25, grandTotal: 27.91 });
});

it.each(['plus', 'proplus'])('gives %s one free product, and offers no other', (name) => {
  const { call } = customer(name);
  const offer = () => call('/getSystemSettingsById', { id: 'freeGiftProducts' }).settings;
  // Asking is a needed step: it marks the gift as offered, and claimsFreeGift gives nothing before
  // that. The gloss on auto-delivery then costs 15.30 and leaves the gift open, the one-time gloss
  // takes it, and the next costs 18.
  expect(offer()).toMatchObject({ gloss: true });
  const gloss = { productId: product('gloss-clear').id, qty: 1 };
  expect(call('/addToCart', { ...gloss, subscription: 4 }).items.at(-1).price).toBe(15.3);
  expect(call('/addToCart', gloss).items.at(-1).price).toBe(0);
  expect(offer()).toEqual({});
  expect(call('/addToCart', gloss).items.at(-1).price).toBe(18);
});

it('keeps one line for a product that the next shipment takes along', () => {
  const { account, call } = customer('subscriber');
  const [subscription] = account.subscriptions as [Subscription];
  for (const productId of [mask, mask, product('gloss-caramel').id])
    call('/addToCart', { productId, qty: 2, subscriptionId: subscription.id });
  // The length of the list counts too. The masks add up to 4 on one line, while the gloss for the
  // next shipment stays apart from the one attached for good.
  expect(subscription.lines).toMatchObject([
    { code: 'chestnut-brown-5n', qty: 1 },
    { code: 'gloss-caramel', qty: 1, attachedToSubscription: true },
    { code: 'silk-mask', qty: 4 },
    { code: 'gloss-caramel', qty: 2, attachedToSubscription: false },
  ]);
});

it('changes nothing of a subscription when one of the changes is refused', () => {
  const { account, call } = customer('subscriber');
  // Taken out before the call, to compare with afterwards.
  const [{ id: subscriptionId, frequency }] = account.subscriptions as [Subscription];
  const changes = { frequency: 12, next: '2020-01-01' };
  // The frequency comes along with the refused date, so an update that applied changes one by one
  // could leave it behind.
  expect(() => call('/updateSubscription', { subscriptionId, changes })).toThrow('another date');
  expect(account.subscriptions[0]!.frequency).toBe(frequency);
});
