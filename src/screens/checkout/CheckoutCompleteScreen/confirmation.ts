import type { CheckoutConfirmation, OrderItem } from '@/data/records/order';
import { PRODUCT_CODES, productTypes } from '@/text/constants';
import { PVM } from '@/text/productConstants';

/** Nothing but its number is certain. */
export type Confirmation = Pick<CheckoutConfirmation, 'id'> & Partial<CheckoutConfirmation>;

const isProPlus = ({ product }: OrderItem) => product.code === PRODUCT_CODES.PLENIVO_PRO_PLUS;

/** Of several, the first is the one to show. */
const MEMBERSHIPS: ((item: OrderItem) => boolean)[] = [
  ({ product }) => product.code === PVM.CODE,
  ({ product }) => product.code === PRODUCT_CODES.PLENIVO_PRO,
  isProPlus,
  ({ product }) => product.product_type === productTypes.COLOR_PLUS,
];

/** The membership that an order bought, if any. It has no id while the back end is still setting it up. */
export function boughtMembership({ items, membershipUpgraded }: Confirmation) {
  const bought = MEMBERSHIPS.flatMap((isIt) => items?.find(isIt) ?? []);
  if (!bought.length) return undefined;
  const begun = bought.find((item) => item.subscription_id);
  return {
    subscriptionId: begun?.subscription_id,
    upgraded: begun && isProPlus(begun) ? membershipUpgraded : undefined,
  };
}

/** Shipping that a promotion paid for counts as a discount. */
export function shippingOf({ promos, shippingMethod, discount }: Confirmation) {
  const code = shippingMethod?.code;
  const isFree = Boolean(
    code &&
    promos?.some(({ offers }) =>
      offers?.some(({ type, shippingTypeCode }) => type === 'freeShipping' && shippingTypeCode === code),
    ),
  );
  return {
    isFree,
    isDoorDash: Boolean(code?.includes('DOORDASH')),
    discount: (discount ?? 0) + (isFree ? (shippingMethod?.price ?? 0) : 0),
  };
}
