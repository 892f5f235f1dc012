import type { Account } from '../customers/accounts';
import { cents } from '../server/money';

/** So many dollars of credit for so many dollars spent. */
export const REWARD = { creditReward: 10, spendTarget: 100 };

/** The count starts anew with each reward. A canceled order counts backwards, and may take one back. */
export function countTowardsReward(account: Account, dollars: number) {
  const { creditReward, spendTarget } = REWARD;
  const spent = account.rewardSpend + dollars;
  const rewards = Math.floor(spent / spendTarget);
  account.rewardSpend = cents(spent - rewards * spendTarget);
  account.credits = Math.max(0, cents(account.credits + rewards * creditReward));
  account.creditsEarned += rewards * creditReward;
}
