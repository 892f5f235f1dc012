import type { BundleMap } from '@/data/records/shop';
import { productTypes } from '@/text/constants';
import { PRODUCT_REPLACEMENTS } from '@/text/productConstants';

/** The code and key that lead to the shade-matching bundle, where the customer puts the product together. */
const BUNDLE: string = productTypes.TONELYX;
/** What its page starts with. */
const FIRST_CHOICES = ['shampooconditioner', 'dailyMoisture', 'none'];

export interface ProductAddress {
  code?: string;
  /** As in the address of the website's page; wins over the code. */
  key?: string;
}

export const isBundle = ({ code, key }: ProductAddress) => code === BUNDLE || key === BUNDLE;

/** Which product a page shows; none for the bundle until the map of its products is there. */
export function shownAddress(address: ProductAddress, bundleMap: BundleMap | undefined): ProductAddress {
  const { code, key } = isBundle(address) ? { code: bundleCode(bundleMap), key: undefined } : address;
  return { code: code && Object.hasOwn(PRODUCT_REPLACEMENTS, code) ? PRODUCT_REPLACEMENTS[code] : code, key };
}

/** Follows the choices through the map, and its first way on where it lacks one. */
function bundleCode(map: BundleMap = {}) {
  let level = map;
  for (const choice of FIRST_CHOICES) level = (level[choice] ?? Object.values(level)[0] ?? {}) as BundleMap;
  return level.code as string | undefined;
}
