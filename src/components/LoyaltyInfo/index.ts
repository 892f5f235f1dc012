export * from './LoyaltyInfo';
