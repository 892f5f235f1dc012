import { nativeModule } from '../nativeModule';
import { untilWindowsClosed } from '../window';

import { showSheet } from './sheet';
import type { DropInOptions, DropInResult } from './types';

export { USER_CANCELLATION, useCardSheet } from './sheet';
export type { DropInResult } from './types';

const FIXED_OPTIONS = {
  googlePayMerchantId: 'googlePayMerchantId',
  countryCode: 'US',
  currencyCode: 'USD',
  googlePay: false,
  orderTotal: '0',
  vaultManager: true,
  cardDisabled: false,
  darkTheme: false,
  fontFamily: 'Averta-Regular',
};

interface VendorSheet {
  show: (options: DropInOptions & typeof FIXED_OPTIONS) => Promise<DropInResult>;
}

/**
 * Asks for a new card or account on the payment vendor's own sheet or, where that isn't linked, on one of the app's.
 * Rejects with the code USER_CANCELLATION when the customer closes it, or the signal closes the app's.
 */
export async function showCardDropIn(options: DropInOptions, signal?: AbortSignal): Promise<DropInResult> {
  const vendorSheet = nativeModule<VendorSheet>('BraintreeDropIn');
  if (!vendorSheet) return showSheet(options, signal);
  await untilWindowsClosed();
  return vendorSheet.show({ ...options, ...FIXED_OPTIONS });
}
