import { INVENTORY_STATUS_ACTIVE } from '@/text/constants';

const grayAmounts = new Map([
  ['less_than_50', 'Some Gray'],
  ['more_than_50', 'Mostly Gray'],
  ['all', 'All Gray'],
  ['no_gray', 'No gray'],
]);
export const getGrayAmount = (code?: string | null) => grayAmounts.get(code ?? '') ?? 'Not Sure';

/** Returning customer, first-time or returning visitor; exactly one is true. */
export const getCustomerType = (visitorType?: string | null) => ({
  isRC: visitorType === 'Return Buyer',
  isFTV: visitorType === 'Net New',
  isRV: visitorType !== 'Return Buyer' && visitorType !== 'Net New',
});

export const isOutOfStock = (item?: { inventory_status?: string | null } | null) =>
  Boolean(item?.inventory_status) && item?.inventory_status !== INVENTORY_STATUS_ACTIVE;

export const removeHTMLTags = (text?: string | null) => text?.replace(/<[^>]+>/g, '');
