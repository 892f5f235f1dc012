export * from './CardDropIn';
