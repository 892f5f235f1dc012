import { nativeModule } from '../nativeModule';

import { showSheet } from './sheet';

export { useCardSheet } from './sheet';

export interface DropInOptions {
  clientToken: string;
  /** Whether a PayPal account will do as well as a card. */
  payPal: boolean;
}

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

/** Stands for the card or account that the customer entered: a payment credential, to be kept in memory only. */
export interface DropInResult {
  nonce: string;
  type: string;
  deviceData?: string;
}

export const USER_CANCELLATION = 'USER_CANCELLATION';

interface VendorSheet {
  show: (options: DropInOptions & typeof FIXED_OPTIONS) => Promise<DropInResult>;
}

/**
 * Asks for a new card or account on the payment vendor's own sheet or, where that isn't linked, on one of the app's.
 * Rejects with the code USER_CANCELLATION when the customer closes it.
 */
export function showCardDropIn(options: DropInOptions): Promise<DropInResult> {
  const vendorSheet = nativeModule<VendorSheet>('BraintreeDropIn');
  return vendorSheet ? vendorSheet.show({ ...options, ...FIXED_OPTIONS }) : showSheet(options);
}
