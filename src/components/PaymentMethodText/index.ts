export * from './PaymentMethodText';
