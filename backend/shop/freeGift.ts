import type { ProductDetails } from '@/data/records/shop';

import type { Account } from '../customers/accounts';
import { bundleCode } from '../products/products';

const TYPES = ['gloss', 'hair_masks', 'norvessa', 'scalp_oil'];
const BUNDLES = [bundleCode('shampoo', 'dailyMoisture', 'none'), bundleCode('shampoo', 'frizzAway', 'none')];

/** Types to choose a gift from, until it is taken; the bundle is named by its codes. */
export function offerFreeGift(account: Account) {
  const { isPlenivoPlus, isPlenivoProPlus } = account.profile;
  if (isPlenivoPlus || isPlenivoProPlus) account.freeGift ??= 'offered';
  if (account.freeGift === 'taken') return {};
  return { ...Object.fromEntries(TYPES.map((type) => [type, true])), tonelyx: BUNDLES.join() };
}

/** An add carries no mark: the gift is the first offered product that a member adds after she has seen the offer. */
export function claimsFreeGift(account: Account, { code, product_type }: ProductDetails, qty: number) {
  const isGift =
    account.freeGift === 'offered' && qty === 1 && (TYPES.includes(product_type) || BUNDLES.includes(code));
  if (isGift) account.freeGift = 'taken';
  return isGift;
}
