export type SplitTips = {
  agentId: number;
  amount: number;
  name: string;
  ratio?: number | null;
  type: string;
}[];

/** What a salon visit costs. */
export interface PaymentTotals {
  total: number;
  subTotal: number;
  taxTotal: number;
  serviceTotal: number;
  tips: number;
  credits: number;
  creditsBalance: number;
  useCredits: boolean;
  discount: number;
  paymentDetails?: unknown;
  splitTips?: SplitTips;
}

export const PAYMENT_GATEWAYS = {
  braintree: 'braintree',
  paypal: 'paypal',
  amazon: 'amazon',
  afterpay: 'afterpay',
  card: 'card',
  applepay: 'apple pay',
} as const;
export type PaymentGateway = (typeof PAYMENT_GATEWAYS)[keyof typeof PAYMENT_GATEWAYS];

/** The short form that the checkout in the salon keeps of the chosen payment method. */
export interface PaymentProfile {
  id: number;
  /** For pay-later this is the text of the billing agreement. */
  gatewayPaymentId: number | string;
  paymentGateway: PaymentGateway;
  paymentProfileId: number;
}
