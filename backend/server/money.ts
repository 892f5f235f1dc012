/** Sums of dollars gather errors behind the cents. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;

export const sumOf = (amounts: number[]) => cents(amounts.reduce((sum, amount) => sum + amount, 0));
