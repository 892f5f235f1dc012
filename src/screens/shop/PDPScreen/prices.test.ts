import { priceText, totalsOf } from './prices';

it.each([
  { price: 10, sub_price: 9, renewable: true, qty: 1, shown: 'From $9.00' },
  { price: 10, sub_price: 9, renewable: true, qty: 3, shown: 'From $27.00' },
  { price: 10, sub_price: 10, renewable: true, qty: 1, shown: '$10.00' },
  { price: 10, sub_price: 9, renewable: false, qty: 1, shown: '$10.00' },
  { price: 39.99, sub_price: 33.99, renewable: true, qty: 3, shown: 'From $101.97' },
])('shows $qty × $price, by subscription $sub_price, as "$shown"', ({ qty, shown, ...product }) => {
  expect(priceText(totalsOf({ qty, product }))).toBe(shown);
});
