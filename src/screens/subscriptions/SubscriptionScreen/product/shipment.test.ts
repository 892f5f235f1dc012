import { held } from '../../records.fixture';

import { recurringAfter, subtotalOf } from './shipment';

const item = (product_id: number, special: object = {}) => ({
  product_id,
  qty: 1,
  price: 10,
  isAttachment: true,
  product: {},
  ...special,
});
const subscription = held('kit', {
  items: [
    item(1, { isAttachment: false }),
    item(2, { attachedToSubscription: true, qty: 2 }),
    item(2, { attachedToSubscription: false }),
    item(2),
    item(3, { product: { product_type: 'instructions' } }),
  ],
});

it.each([
  { productId: 1, qty: 4, sent: ['4 of 1', '2 of 2', '1 of 2'] },
  { productId: 2, qty: 0, sent: ['1 of 1', '1 of 2'] },
  { productId: 2, index: 1, qty: 3, sent: ['1 of 1', '2 of 2', '3 of 2'] },
  // An earlier change has removed the other one.
  { productId: 2, index: 2, qty: 3, sent: ['1 of 1', '3 of 2', '1 of 2'] },
])('sends all that recurs and nothing else when $productId becomes $qty', ({ sent, ...change }) => {
  const products = recurringAfter(subscription, { ...change, attachedToSubscription: true });
  expect(products.map(({ qty, product_id }) => `${qty} of ${product_id}`)).toEqual(sent);
});

it('adds up the shown items where the back end names no subtotal', () => {
  expect(subtotalOf(subscription)).toBe(50);
});
