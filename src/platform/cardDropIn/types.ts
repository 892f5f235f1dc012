export interface DropInOptions {
  clientToken: string;
  /** Whether a PayPal account will do as well as a card. */
  payPal: boolean;
}

/** Stands for the card or account that the customer entered: a payment credential, to be kept in memory only. */
export interface DropInResult {
  nonce: string;
  type: string;
  deviceData?: string;
}
