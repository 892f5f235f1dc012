/** Salon fees. An order of nothing but one of them is no purchase. */
export const feeItemCodes = ['ts_sheerflare_cancel_fee', 'ts_cancel_fee', 'ts_noshow_fee'];

const DEPRECATED_PRODUCT_TYPES: readonly string[] = ['kelvane', 'haircare'];
const DEPRECATED_PRODUCT_CODES: readonly string[] = [
  'balm-classic',
  'boar-brush',
  'color-remover-wipes',
  'curl-cream-travel',
  'dry-shampoo-mini',
  'heat-cap',
  'holiday-set-2021',
  'root-spray-brown',
  'root-spray-black',
  'silk-mask-sachet',
  'steam-towel',
];

/** Whether a product may be offered, and has a page: a retired one has none, nor has a salon's fee. */
export const isForSale = ({ code = '', type }: { code?: string; type?: string | null }) =>
  ![...DEPRECATED_PRODUCT_CODES, ...feeItemCodes].includes(code) &&
  !DEPRECATED_PRODUCT_TYPES.includes(type ?? '');
