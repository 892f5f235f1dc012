export const PAYMENT_GATEWAYS = {
  braintree: 'braintree',
  paypal: 'paypal',
  amazon: 'amazon',
  afterpay: 'afterpay',
  card: 'card',
  applepay: 'apple pay',
} as const;
export type PaymentGateway = (typeof PAYMENT_GATEWAYS)[keyof typeof PAYMENT_GATEWAYS];

/** Card brands as the back end writes them in a profile's `ccType`. */
export const PAYMENT_METHODS = {
  visa: 'Visa',
  master: 'MasterCard',
  americanExpress: 'American Express',
  discover: 'Discover',
  jcb: 'JCB',
  amazon: 'Amazon',
} as const;

/** Stands for pay-later among the customer's payment methods. */
export const PAYMENT_PROFILE_AFTERPAY = {
  paymentProfileId: -1,
  paymentGateway: PAYMENT_GATEWAYS.afterpay,
  displayName: 'Afterpay',
  expiresIn: null,
} as const;
