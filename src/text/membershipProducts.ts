import { PRODUCT_CODES, productTypes } from './constants';
import { PVM } from './productConstants';

const CODES: readonly unknown[] = [PVM.CODE, PRODUCT_CODES.PLENIVO_PRO, PRODUCT_CODES.PLENIVO_PRO_PLUS];
const TYPES: readonly unknown[] = [productTypes.PVM, productTypes.COLOR_PLUS];

/** Whether a product is one of the four memberships. */
export const isItemMembership = (code?: string | null, type?: string | null) =>
  CODES.includes(code) || TYPES.includes(type);
