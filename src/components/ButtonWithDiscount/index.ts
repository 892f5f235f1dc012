export * from './ButtonWithDiscount';
