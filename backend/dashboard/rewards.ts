import type { Account } from '../customers/accounts';
import { cents } from '../server/money';

/** So many dollars of credit for so many dollars spent. */
export const REWARD = { creditReward: 10, spendTarget: 100 };

/** The count starts anew with each reward. */
export function countTowardsReward(account: Account, dollars: number) {
  account.rewardSpend = cents((account.rewardSpend + dollars) % REWARD.spendTarget);
}
