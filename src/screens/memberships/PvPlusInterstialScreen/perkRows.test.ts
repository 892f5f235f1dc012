import { perkRows } from './perkRows';

const premier = { credit_reward: 5, spend_target: 100 };
const REWARD = '$5 Every\n$100 Spent';

it.each([
  // Subscribes, buys once, has a membership in the bag: reward, saving on colour, welcome gift.
  [false, true, false, ['No reward', false, false]],
  [false, true, true, [REWARD, false, false]],
  [false, false, false, [REWARD, true, true]],
  [true, true, false, [REWARD, true, false]],
  [true, false, false, [REWARD, false, false]],
])('tells what she has for %s, %s, %s', (hasSubscription, isOneTimePurchase, hasMembershipInBag, plan) => {
  const rows = perkRows({ hasSubscription, isOneTimePurchase, hasMembershipInBag }, { premier });
  expect([0, 1, 5].map((row) => rows[row]!.yourPlan)).toEqual(plan);
});

it('promises nothing of programmes that it was not told', () => {
  const [rewards] = perkRows({ hasSubscription: true, isOneTimePurchase: false, hasMembershipInBag: true });
  expect(rewards).toMatchObject({ yourPlan: 'No reward', pvPlus: '$0 Every\n$0 Spent' });
});
