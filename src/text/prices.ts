/** "$12.50", "-$5.00"; nothing for a price that is missing. */
export function formatPrice(price: number | null | undefined) {
  if (typeof price !== 'number' || Number.isNaN(price)) return '';
  return `${price < 0 ? '-' : ''}$${Math.abs(price).toFixed(2)}`;
}

/** Leaves out the cents when there are none: "$25", "$25.50". */
export const formatPriceDecimals = (amount: number | string) =>
  `$${Number(amount).toFixed(2).replace(/\.00$/, '')}`;
