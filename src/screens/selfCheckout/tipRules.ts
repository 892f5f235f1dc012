/*
 * Holds the sums behind tips: presets from the cost of a service, the two shares of a split and
 * their steps, and the cleaning of a typed amount. All are pure functions in dollars, rounded to
 * cents where a product or a step could leave a longer fraction.
 */
import type { SplitTips } from '@/data/records/payment';

export interface Shares {
  colorist: number;
  assistant: number;
}

const PERCENTAGES = [18, 22, 25];
export const TIP_STEP = 0.5;

export const toCents = (dollars: number) => Math.round(dollars * 100) / 100;

/**
 * Cost times percentage is already in cents, so rounding comes before the division: 12.25 * 22 =
 * 269.5, then 270, then 2.7.
 */
export const presetTips = (serviceCost: number) =>
  PERCENTAGES.map((percentage) => ({ percentage, amount: Math.round(serviceCost * percentage) / 100 }));

/**
 * An agent without an entry counts as 0, so a ticket with no split gives two zero shares.
 */
export function sharesOf(splitTips: SplitTips = []): Shares {
  const amountOf = (agent: keyof Shares) => splitTips.find(({ type }) => type === agent)?.amount ?? 0;
  return { colorist: amountOf('colorist'), assistant: amountOf('assistant') };
}

export const tipOf = ({ colorist, assistant }: Shares) => colorist + assistant;

/**
 * Returns a new object and leaves the given shares alone. A step below zero stops at 0 and takes
 * nothing from the other share.
 */
export const stepped = (shares: Shares, agent: keyof Shares, change: number): Shares => ({
  ...shares,
  [agent]: Math.max(0, toCents(shares[agent] + change)),
});

/** What stays of typed text: up to four digits of dollars, one point, for which a comma will do, and two decimals. */
export function asAmountText(typed: string) {
  // Every point or comma splits, and the later pieces are joined again: "12.5.09" gives "12" and
  // "509", cut to "12.50".
  const [dollars = '', ...decimals] = typed.replace(/[^\d.,]/g, '').split(/[.,]/);
  // The lookahead spares the last digit, so "030" becomes "30" but a single "0" stays, as "0.5"
  // needs it.
  const whole = dollars.replace(/^0+(?=\d)/, '').slice(0, 4);
  return decimals.length ? `${whole}.${decimals.join('').slice(0, 2)}` : whole;
}
