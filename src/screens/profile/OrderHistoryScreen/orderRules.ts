import type { Order, OrderItem } from '@/data/records/order';
import { feeItemCodes, isForSale } from '@/text/forSale';
import { isItemMembership } from '@/text/membershipProducts';
import { SHIPMENT_STATUS } from '@/text/productConstants';

const MOST_THUMBNAILS = 5;

export const isLoneFee = ({ items }: { items: Pick<OrderItem, 'code'>[] }) =>
  items.length === 1 && feeItemCodes.includes(items[0]!.code);

export const canCancel = ({ shipping_status: status }: Pick<Order, 'shipping_status'>) =>
  status === SHIPMENT_STATUS.PENDING || status === SHIPMENT_STATUS.BOPIS_PENDING;

export const hasPage = ({ code, product_type: type }: { code?: string; product_type?: string }) =>
  !!code && isForSale({ code, type }) && !isItemMembership(code, type);

/** The first five items, as far as they can be shown. The fifth tells how many follow. */
export function thumbnailsOf<Product>(items: { visible: boolean; product?: Product }[]) {
  return items.slice(0, MOST_THUMBNAILS).flatMap(({ visible, product }, index) => {
    const more = index === MOST_THUMBNAILS - 1 ? items.length - MOST_THUMBNAILS : 0;
    return visible && product ? [{ product, more }] : [];
  });
}
