export * from './PriceDisplay';
