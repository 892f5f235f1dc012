/** Sums of dollars gather errors behind the cents. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;

const TAX_RATE = 0.08;

/** Goods are taxed, services and memberships are not. What is left to pay may be less than the goods cost. */
export const taxOn = (goods: number, left: number) => cents(Math.min(goods, left) * TAX_RATE);

export const sumOf = (amounts: number[]) => cents(amounts.reduce((sum, amount) => sum + amount, 0));
