/*
 * Checks, on orders cut down to the fields that matter, which membership is picked and how free
 * shipping moves into the discount.
 */
import type { Confirmation } from './confirmation';
import { boughtMembership, shippingOf } from './confirmation';

/**
 * Without a subscription_id the item stands for a membership that is still being set up.
 */
const item = (code: string, subscription_id?: number, product_type = '') => ({
  product: { code, product_type },
  subscription_id,
});
const colorPlus = item('yearly-color', 4, 'color_plus_membership');

it.each([
  [[item('silk-mask', 9)], undefined],
  [[item('plenivo_plus')], {}],
  [[colorPlus, item('plenivo_pro_memb', 2)], { subscriptionId: 2 }],
  [[item('plenivo_plus'), colorPlus], { subscriptionId: 4 }],
  [[item('trs_memb-trs_memb', 3)], { subscriptionId: 3, upgraded: true }],
])('finds the membership in %j', (items, expected) => {
  // toEqual ignores undefined fields, so {} means a membership without an id. Every case has
  // membershipUpgraded set, yet only the last may report it.
  expect(boughtMembership({ id: 1, items, membershipUpgraded: true } as Confirmation)).toEqual(expected);
});

it.each([
  [
    { code: 'standard', price: 7.95 },
    { isFree: true, isDoorDash: false, discount: 12.95 },
  ],
  [
    { code: 'SAME_DAY_DOORDASH', price: 7.95 },
    { isFree: false, isDoorDash: true, discount: 5 },
  ],
  [undefined, { isFree: false, isDoorDash: false, discount: 5 }],
])('with free standard shipping, reads %j as %j', (shippingMethod, expected) => {
  // Only "standard" matches the offer: 5 + 7.95 = 12.95. The others keep their 5.
  const promos = [{ offers: [{ type: 'freeShipping', shippingTypeCode: 'standard' }] }];
  expect(shippingOf({ id: 1, discount: 5, promos, shippingMethod } as Confirmation)).toEqual(expected);
});
