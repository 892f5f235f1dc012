import { MathUtils } from '@/components/MathUtils';

/** How much of the way to the next reward is done, from 0 to 1, and the dollars that are left. */
export function progressOf({ currentSpend, spendTarget }: { currentSpend: number; spendTarget: number }) {
  return {
    progress: spendTarget > 0 ? MathUtils.inRange(currentSpend / spendTarget, [0, 1]) : 1,
    toGo: Math.max(spendTarget - currentSpend, 0),
  };
}

/** Cents only where there are some: "100", "12.50". */
export function amountText(dollars: number) {
  'worklet';
  return dollars.toFixed(2).replace(/\.00$/, '');
}
