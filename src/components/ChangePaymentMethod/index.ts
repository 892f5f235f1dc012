export * from './useChangePaymentMethod';
