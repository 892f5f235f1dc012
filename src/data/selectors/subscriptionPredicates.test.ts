/*
 * Checks how subscriptions are told apart by their items, when a membership offers to be taken up
 * again, and how credits and spending are summed up. Small records are built by spreading a state,
 * such as canceled, over a membership of one kind. No store is needed, as the functions under test
 * take plain objects.
 */
import {
  getAllMembershipLoyaltyInfo,
  getMembershipLoyaltyInfo,
  isCanceledSubscription,
  isProductSubscription,
  isPVMSubscription,
  shouldShowReactivationForSubscription,
} from './subscriptionPredicates';

/**
 * Everything is active unless the second argument or a later spread overrides the status.
 */
const holding = (product: object, rest = {}) => ({ items: [{ product }], status: 'active', ...rest });
const pro = holding({ code: 'plenivo_pro_memb' });
const proPlus = holding({ code: 'trs_memb-trs_memb' });
const plus = holding({ product_type: 'omni_memb' });
const colorPlus = holding({ product_type: 'color_plus_membership' });
const canceled = { status: 'canceled' };
const leaving = { pending_cancelation: true };

it('tells memberships from product subscriptions by what they hold', () => {
  expect(isProductSubscription({})).toBe(true);
  expect(isPVMSubscription({})).toBe(false);
  // Items may come grouped in inner arrays, and the membership must be found there too.
  expect(isPVMSubscription({ items: [[{ product: { product_type: 'omni_memb' } }]] })).toBe(true);
  expect(isProductSubscription(proPlus)).toBe(false);
  expect(isCanceledSubscription(undefined)).toBe(false);
});

// The first subscription is the row being shown, the other two are what the customer holds. In the
// second case the row itself says active, yet the offer is made, since the held Pro is canceled.
// In the third, an active membership of the other kind suppresses it.
it.each([
  [
    'a Pro that ends, beside a canceled Dor Oziz',
    plus,
    { ...pro, ...leaving },
    { ...proPlus, ...canceled },
    true,
  ],
  ['a canceled Pro alone', pro, { ...pro, ...canceled }, null, true],
  ['a canceled Pro, beside an active Dor Oziz', pro, { ...pro, ...canceled }, proPlus, false],
  ['a canceled Dor Oziz alone', proPlus, undefined, { ...proPlus, ...canceled }, true],
  ['a canceled Dor Oziz, beside an active Pro', proPlus, pro, { ...proPlus, ...canceled }, false],
  ['an active Pro', pro, pro, null, false],
  ['a canceled Rezev Oroz', { ...colorPlus, ...canceled }, null, null, true],
  ['a canceled Plus', { ...plus, ...canceled }, null, null, false],
])(
  'offers to take up %s: %#',
  (_, subscription, plenivoProMembership, plenivoProPlusMembership, isOffered) => {
    const subscriptions = { plenivoProMembership, plenivoProPlusMembership };
    expect(shouldShowReactivationForSubscription(subscription, subscriptions)).toBe(isOffered);
    // As long as the held memberships are unknown, nothing is offered, whatever the row.
    expect(shouldShowReactivationForSubscription(subscription, null)).toBe(false);
  },
);

it('never owes credits, nor divides by nothing', () => {
  // 10 earned less 15 used would be -5, which is raised to 0.
  expect(getMembershipLoyaltyInfo({ totalEarnedCredit: 10, totalUsedCredit: 15 })).toEqual({
    totalSavings: 0,
    allTimeCredit: 10,
    balanceCredit: 0,
  });
  // 0 / 0 is NaN, which must come out as 0.
  expect(getAllMembershipLoyaltyInfo({ spend_target: 0, current_spend: 0 }).spendProgress).toBe(0);
  expect(getAllMembershipLoyaltyInfo({ spend_target: 100, current_spend: 25 }).spendProgress).toBe(0.25);
});
