export * from './PromoMessages';
